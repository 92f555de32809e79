/*
 * Measures screens, operations and HTTP calls with Firebase Performance. Every call to the service
 * goes through `quietly`, and the trace or metric it should give may be missing, so later steps
 * allow for undefined. A caller awaits the start function, keeps the handle it gives, and ends the
 * measurement with `stop`, which can still add data.
 */
import { getPerformance, httpMetric, trace } from '@react-native-firebase/perf';

import { quietly } from './quietly';

type Attributes = Record<string, string>;

export interface TraceData {
  attributes?: Attributes;
  metrics?: Record<string, number>;
}

export interface TraceRequest {
  type: string;
  name: string;
  attributes?: Attributes;
}

export interface Trace {
  putMetric(name: string, value: number): void;
  stop(data?: TraceData): Promise<void>;
}

export interface HttpOutcome {
  statusCode?: number;
  contentType?: string;
  payloadSize?: number;
  attributes?: Attributes;
}

export interface HttpMetric {
  start(): Promise<void>;
  stop(outcome?: HttpOutcome): Promise<void>;
}

export interface HttpCall {
  url: string;
  method: 'GET' | 'POST';
  attributes?: Attributes;
}

export const PERFORMANCE_TRACE_SCHEMA = { api: { type: 'api' } } as const;

/**
 * Firebase takes attribute values of up to 100 characters, so longer ones are cut rather than
 * refused.
 */
const putAttributes = (
  target: { putAttribute(name: string, value: string): void },
  attributes: Attributes = {},
) => Object.entries(attributes).forEach(([name, value]) => target.putAttribute(name, value.slice(0, 100)));

/** Without the service the trace measures nothing; neither it nor its operations ever fail. */
export async function startScreenPerformanceTrace(name: string, data: TraceData = {}): Promise<Trace> {
  const running = await quietly(() => trace(getPerformance(), name));
  // Serves the data given at the start, single metrics and the data given at the end alike. A
  // metric put twice keeps the later value.
  const put = ({ attributes, metrics = {} }: TraceData) =>
    quietly(() => {
      if (running) putAttributes(running, attributes);
      Object.entries(metrics).forEach(([metric, value]) => running?.putMetric(metric, value));
    });
  await quietly(() => running?.start());
  await put(data);
  return {
    // Nobody waits for this, so a caller can put a metric in the middle of synchronous work.
    putMetric: (metric, value) => void put({ metrics: { [metric]: value } }),
    async stop(last = {}) {
      // The last data must be in before the trace stops, since stopping sends it off.
      await put(last);
      await quietly(() => running?.stop());
    },
  };
}

/**
 * Type 'api' and name 'login' make the trace 'api_login'.
 */
export const startManagedTrace = ({ type, name, attributes }: TraceRequest) =>
  startScreenPerformanceTrace(`${type}_${name}`, { attributes });

export async function startHttpMetric({ url, method, attributes }: HttpCall): Promise<HttpMetric> {
  const metric = await quietly(() => httpMetric(getPerformance(), url, method));
  return {
    start: () => quietly(() => metric?.start()),
    stop: ({ statusCode, contentType, payloadSize, attributes: last } = {}) =>
      quietly(() => {
        if (!metric) return;
        // Attributes of the call and of its outcome go in together; under the same name the
        // outcome's value wins.
        putAttributes(metric, { ...attributes, ...last });
        // Null stands for what the caller doesn't know, as when a request ended without a
        // response.
        metric.setHttpResponseCode(statusCode ?? null);
        metric.setResponseContentType(contentType ?? null);
        metric.setResponsePayloadSize(payloadSize ?? null);
        metric.stop();
      }),
  };
}
