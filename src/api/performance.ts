/*
 * Sends a GET or POST and measures it with a trace and an HTTP metric. `traced` starts both, waits
 * for `exchange`, writes the outcome on them, stops them and returns the answer that `exchange`
 * gave. The measuring runs inside `quietly`, apart from the request, which is sent even when there
 * is nothing to measure with.
 */
import type { Answer } from '@/domain/records/envelope';
import { quietly } from '@/platform/quietly';
import {
  PERFORMANCE_TRACE_SCHEMA,
  startHttpMetric,
  startManagedTrace,
  type HttpMetric,
  type Trace,
} from '@/platform/tracing';

import { exchange, type Exchange, type HeaderSet } from './request';

interface TracedCall {
  url: string;
  headers: HeaderSet;
  apiName: string;
}

type Method = 'GET' | 'POST';

/**
 * The metric is started as the last step, so that its time begins just before the request.
 * `traced` finalizes only if it gets the pair back.
 */
const startTracing = (method: Method, { url, apiName }: TracedCall) =>
  quietly(async () => {
    const attributes = { api_name: apiName };
    const trace = await startManagedTrace({
      type: PERFORMANCE_TRACE_SCHEMA.api.type,
      name: apiName,
      attributes: { ...attributes, method },
    });
    const metric = await startHttpMetric({ url, method, attributes });
    await metric.start();
    return { trace, metric };
  });

/**
 * A missing header gives 0 and an unreadable one NaN, so both fall through to the length of the
 * body written as JSON again: `{ a: 1 }` counts 7. Without a body the size stays undefined and is
 * not recorded.
 */
const getPayloadSize = (headers: Headers, body: unknown) =>
  Number(headers.get('content-length')) || (body === undefined ? undefined : JSON.stringify(body).length);

const safeFinalizePerformance = (
  { trace, metric }: { trace: Trace; metric: HttpMetric },
  { success, response }: Exchange,
) =>
  quietly(async () => {
    const attributes = { status: success ? 'success' : 'error' };
    const statusCode = response?.status;
    const contentType = response?.headers.get('content-type') ?? undefined;
    const payloadSize = response && getPayloadSize(response.headers, response.data);
    if (statusCode !== undefined) trace.putMetric('response_code', statusCode);
    if (payloadSize !== undefined) trace.putMetric('response_bytes', payloadSize);
    // Both stops are waited for even if one rejects; `Promise.all` would go on at the first
    // rejection.
    await Promise.allSettled([
      trace.stop({ attributes }),
      metric.stop({ statusCode, contentType, payloadSize, attributes }),
    ]);
  });

async function traced(method: Method, call: TracedCall, data?: object): Promise<Answer> {
  const tracing = await startTracing(method, call);
  const result = await exchange(method, call.url, call.headers, data);
  if (tracing) await safeFinalizePerformance(tracing, result);
  return result.answer;
}

export const getWithPerformance = (call: TracedCall) => traced('GET', call);

export const postWithPerformance = ({ data, ...call }: TracedCall & { data: object }) =>
  traced('POST', call, data);
