/*
 * Sends analytics to the reporting platform: screen views and plain events directly, funnel steps
 * through a queue that logs each step once for a user. A funnel step has its name and parameters
 * cleaned first, and is then looked up in a set of user and event pairs that is kept in memory and
 * written back to local storage. Logging and forgetting the user share that queue, because both
 * depend on the user id held here.
 */
import { AppKeys } from '@/domain/appKeys';
import { quietly } from '@/platform/quietly';
import { logEvent, logScreenView, setUserId } from '@/platform/reporting';
import { LocalStore, TokenStore } from '@/platform/stores';

const EVENT_NAME_MAX = 40;
const PARAM_KEY_MAX = 40;
const PARAM_VALUE_MAX = 100;
const PARAM_COUNT_MAX = 25;
const USER_ID_MAX = 256;
const reserved = /^(firebase_|google_|ga_)/;

/** Records that a screen was seen; the platform's name goes behind both names. */
export const analyticsForScreen = (screenClass: string, name: string, platform: string) =>
  quietly(() =>
    logScreenView({ screen_class: `${screenClass}_${platform}`, screen_name: `${name}_${platform}` }),
  );

/** Records that something was done, and where; the platform's name goes behind the event's. */
export const analyticsForEvent = (name: string, source_name: string, platform: string) =>
  quietly(() => logEvent(`${name}_${platform}`, { source_name }));

const identifier = (text: string, max: number) => {
  const clean = text
    .trim()
    .replace(/[^A-Za-z0-9_]/g, '_')
    .slice(0, max);
  // The underscore lengthens the name, so it is cut again: 40 digits become "_" and the first 39.
  return /^\d/.test(clean) ? `_${clean}`.slice(0, max) : clean;
};

export function cleanEventName(name: string | undefined): string {
  const clean = identifier((name ?? '').toLowerCase(), EVENT_NAME_MAX) || 'unnamed_event';
  // Cut after the prefix, too: "google_" with 40 letters is first cut to 40 characters, then keeps
  // 26 of its letters behind "custom_".
  return reserved.test(clean) ? `custom_${clean}`.slice(0, EVENT_NAME_MAX) : clean;
}

function cleanValue(value: unknown): string | number {
  if (typeof value === 'boolean') return value ? 1 : 0;
  if (typeof value === 'number') return Number.isFinite(value) ? value : 0;
  return String(value ?? '')
    .trim()
    .slice(0, PARAM_VALUE_MAX);
}

export function cleanParams(params: Record<string, unknown>): Record<string, string | number> {
  const entries = Object.entries(params)
    .map(([key, value]) => [identifier(key, PARAM_KEY_MAX), cleanValue(value)] as const)
    .filter(([key]) => key !== '');
  // Keys that clean to the same text, such as "a b" and "a_b", end as one entry with the later
  // value.
  return Object.fromEntries(entries.slice(0, PARAM_COUNT_MAX));
}

let userId = '';
let fired: Promise<Set<string>> | undefined;
let last: Promise<unknown> = Promise.resolve();

const keyOf = (record: string): string => {
  try {
    return String(JSON.parse(record)?.user_key || '');
  } catch {
    return '';
  }
};

async function identify() {
  if (userId) return;
  const found =
    (await LocalStore.get('user_key')) ||
    keyOf(await LocalStore.get(AppKeys.REGISTER_RESPONSE)) ||
    keyOf(await TokenStore.get(AppKeys.REGISTER_RESPONSE));
  const id = found.trim().slice(0, USER_ID_MAX);
  if (!id) return;
  // The id is kept only once the platform has taken it; after a failure the next event tries
  // again.
  await setUserId(id);
  userId = id;
}

const loadFired = () =>
  LocalStore.get('bq_fired_events')
    .then((text) => new Set(Object.keys(text ? JSON.parse(text) : {})))
    .catch(() => new Set<string>());

async function logOnce(name: string, params: Record<string, unknown>) {
  const known = await (fired ??= loadFired());
  await quietly(identify);
  const event = cleanEventName(name);
  // The cleaned name is compared, so "Tab Viewed" and "tab_viewed" are one step. What was logged
  // as anonymous counts anew once a user id is known.
  const pair = `${userId || 'anonymous'}::${event}`;
  if (known.has(pair)) return;
  // The pair is added only after logging succeeds, so a failed step can be sent later.
  await logEvent(event, cleanParams(params));
  known.add(pair);
  await LocalStore.set(
    'bq_fired_events',
    JSON.stringify(Object.fromEntries([...known].map((each) => [each, true]))),
  );
}

/** Logs a step of the funnel, once for each user on this phone; calls wait for one another, so that once means once. */
export function bqLogEvent(name: string, params: Record<string, unknown> = {}): Promise<unknown> {
  last = last.then(() => quietly(() => logOnce(name, params)));
  return last;
}

/** The next event finds out anew who she is. */
export function forgetAnalyticsUser() {
  // The reset waits its turn, so events queued before it still go out under the old user.
  last = last.then(() => {
    userId = '';
    return quietly(() => setUserId(null));
  });
}
