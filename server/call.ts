/*
 * Shapes one request and its answer, with small builders for replies and readers that turn fields
 * of unknown type into trimmed text or numbers. A handler takes a Call and gives back a Reply, at
 * once or as a promise; `member` lets its inner answer run only when the call has a user.
 */
import type { User } from './user';
import type { World } from './world';

export type Fields = Record<string, unknown>;

/** One request of the app, as the answers read it. */
export type Call = {
  world: World;
  user?: User;
  token: string;
  method: string;
  /** the path segments after the endpoint's own path */
  rest: string[];
  query: URLSearchParams;
  body: Fields;
};

export type Reply = { status: number; message?: string } & Fields;
export type Handler = (call: Call) => Reply | Promise<Reply>;

/**
 * `more` is spread last, so its keys win over `status`, `message` and `data`.
 */
export const ok = (data: unknown = '', more: object = {}): Reply => ({
  status: 200,
  message: 'Success',
  data,
  ...more,
});
export const done = (message: string, data: unknown = ''): Reply => ({ status: 200, message, data });
export const refuse = (message: string, status = 400): Reply => ({ status, message, data: '' });

/** An answer for signed-in users only. */
export function member(answer: (user: User, call: Call) => Reply | Promise<Reply>): Handler {
  return (call) =>
    call.user
      ? answer(call.user, call)
      : refuse('Your sign-in is no longer valid. Please sign in again.', 401);
}

export const text = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value).trim() : '';
export const digits = (value: unknown) => text(value).replace(/\D/g, '');
/**
 * Empty text and text such as '12 kg' both end as 0, so a caller can't tell them from a real 0.
 */
export const number = (value: unknown) => Number(text(value)) || 0;
