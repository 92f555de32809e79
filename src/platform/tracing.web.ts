/*
 * Offers the same functions as the native tracing, but gathers the data in plain objects and hands
 * it to `report` once, at the stop. A trace that is never stopped therefore leaves nothing behind,
 * and starting an HTTP metric does nothing.
 */
import { report } from './browser/reports';
import type { HttpCall, HttpMetric, Trace, TraceData, TraceRequest } from './tracing';

export type { HttpCall, HttpMetric, HttpOutcome, Trace, TraceData, TraceRequest } from './tracing';

export const PERFORMANCE_TRACE_SCHEMA = { api: { type: 'api' } } as const;

export async function startScreenPerformanceTrace(
  name: string,
  { attributes, metrics }: TraceData = {},
): Promise<Trace> {
  // Copies, because later metrics are written into them and the caller's own objects must stay as
  // they are.
  const all = { attributes: { ...attributes }, metrics: { ...metrics } };
  return {
    putMetric: (metric, value) => void (all.metrics[metric] = value),
    async stop(last = {}) {
      // Values given at the stop replace earlier ones of the same name.
      Object.assign(all.attributes, last.attributes);
      Object.assign(all.metrics, last.metrics);
      report('trace', name, all);
    },
  };
}

export const startManagedTrace = ({ type, name, attributes }: TraceRequest) =>
  startScreenPerformanceTrace(`${type}_${name}`, { attributes });

export const startHttpMetric = async (call: HttpCall): Promise<HttpMetric> => ({
  start: async () => undefined,
  stop: async (outcome) => report('http', call.url, { ...call, ...outcome }),
});
