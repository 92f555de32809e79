import type { Answer, Num, ResponseEnvelope, TransportError } from '@/domain/records/envelope';
import { isRecord, num, onlyText } from '@/domain/records/shape';
import type { Token } from '@/domain/records/token';
import { getDeviceIdPn, timeZone } from '@/platform/device';

import { failureText } from './failureText';

/** A value of a body as the caller has it; `undefined` leaves its field out. */
export type Field = Num | null | undefined;

/** The zone in which the app was started, until its next start. */
export const user_timezones = timeZone();

export type HeaderSet = Record<string, string>;

export const jsonHeaders = {
  Accept: 'application/json; charset=utf-8',
  'Access-Control-Allow-Origin': '*',
  e_platform: 'mobile',
};

export const bearerHeaders = (token: Token) => ({ ...jsonHeaders, Authorization: `Bearer ${token}` });

export const deviceBearerHeaders = async (token: Token) => ({
  ...bearerHeaders(token),
  uuid: await getDeviceIdPn(),
});

/** The phone itself would wait for ever. */
const LONGEST_WAIT = 60_000;
const LONGEST_UPLOAD = 300_000;

export interface HttpResponse {
  status: number;
  headers: Headers;
  data: unknown;
}

export interface Exchange {
  answer: Answer;
  success: boolean;
  /** Missing when the server did not answer. */
  response?: HttpResponse;
}

function parsed(text: string): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return text;
  }
}

/** The platform sets the content type of a form itself: it alone knows the boundary. */
const content = (headers: HeaderSet, data?: object): RequestInit => {
  if (!data) return { headers };
  if (data instanceof FormData) return { headers, body: data };
  return { headers: { ...headers, 'Content-Type': 'application/json' }, body: JSON.stringify(data) };
};

async function failure(response: HttpResponse): Promise<TransportError> {
  const said = isRecord(response.data) ? response.data.message : undefined;
  return { message: typeof said === 'string' && said ? said : await failureText('unanswered'), response };
}

/** The two fields that every answer has; the call that asked reads the rest. */
function envelopeOf(body: Record<string, unknown>) {
  const envelope = { ...body };
  if ('status' in body) envelope.status = Number(num(body.status)) || undefined;
  if ('message' in body) envelope.message = onlyText(body.message);
  return envelope as ResponseEnvelope;
}

/** One request. It never throws; only an HTTP status of 200 to 299 with a record as body is a success. */
export async function exchange(
  method: 'GET' | 'POST' | 'DELETE',
  url: string,
  headers: HeaderSet,
  data?: object,
): Promise<Exchange> {
  try {
    const wait = data instanceof FormData ? LONGEST_UPLOAD : LONGEST_WAIT;
    const reply = await fetch(url, { method, ...content(headers, data), signal: AbortSignal.timeout(wait) });
    const response = { status: reply.status, headers: reply.headers, data: parsed(await reply.text()) };
    return reply.ok && isRecord(response.data)
      ? { answer: envelopeOf(response.data), success: true, response }
      : { answer: await failure(response), success: false, response };
  } catch {
    return { answer: { message: await failureText('unreachable') }, success: false };
  }
}

export const get = async (url: string, headers: HeaderSet) => (await exchange('GET', url, headers)).answer;

export const post = async (url: string, headers: HeaderSet, data?: object) =>
  (await exchange('POST', url, headers, data)).answer;

export const remove = async (url: string, headers: HeaderSet) =>
  (await exchange('DELETE', url, headers)).answer;

/** Sends a form, which may hold files. */
export const upload = (url: string, token: Token, form: FormData) => {
  const { Accept, Authorization } = bearerHeaders(token);
  return post(url, { Accept, Authorization }, form);
};

/** An endpoint followed by values, each of them one segment of the path whatever it holds. */
export const path = (endpoint: string, ...values: Num[]) =>
  [endpoint, ...values.map(encodeURIComponent)].join('/');
