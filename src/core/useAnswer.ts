import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { localDay } from '@/domain/day';
import type { Answer } from '@/domain/records/envelope';
import { noToken, type Token } from '@/domain/records/token';
import type { UserRecord } from '@/domain/records/user';
import { useForeground } from '@/lib/useForeground';
import { useReturnOnline } from '@/lib/useReturnOnline';
import { currentConnectivity, isOnline } from '@/platform/connectivity';
import { reportError } from '@/platform/reporting';
import { NO_INTERNET, SOMETHING_WENT_WRONG } from '@/texts/messages';
import { AppColors } from '@/theme';

import { readUser } from './session/user';

export interface Failure {
  /** "unanswered": no answer of the API came. "refused": its status is not 200. "unusable": it lacks what is read. */
  why: 'offline' | 'unanswered' | 'refused' | 'unusable';
  /** The server's own words where it gave some, else ours. */
  message: string;
}

export type LoadState = 'loading' | 'failed' | 'empty' | 'ready';

export interface Loaded<Value> {
  /** What the screen shows. Once ready it stays so, also while it asks again and when that fails. */
  state: LoadState;
  /** The last answer that could be read; null before it. */
  value: Value | null;
  /** Of the last request. */
  failure: Failure | null;
  /** A request is under way, a first or a later one. */
  isAsking: boolean;
  /** Asks anew. Gives what it has read; null when it failed or a newer request has taken its place. */
  retry(): Promise<Value | null>;
  /** For what she has changed herself since the answer came; an answer asked for before gets it too, unless `once`. */
  change(update: (value: Value) => Value, once?: boolean): void;
}

export interface AnswerOptions<Value> {
  /** Milliseconds before the first request: the screen's own coming in goes first. */
  opening?: number;
  /** Asks anew whenever she comes back to the screen: at once, or after so many milliseconds. */
  onFocus?: boolean | number;
  /** While false, nothing is asked unless `retry` is called. */
  isWanted?: boolean;
  /** What the answer is about. When it changes, the old answer goes and a new one is asked for. */
  about?: string | number;
  /** For calls that can answer from what the phone has kept. */
  alsoOffline?: boolean;
  /** Has to end before the server is asked, whose answer then knows of it. */
  after?(): Promise<unknown>;
  /** The snackbar's text for a failure; without one, only the page tells of it. */
  say?(failure: Failure): string | false | undefined;
  /** Runs for every answer that is shown. */
  onValue?(value: Value): void;
}

type Success<Result> = Extract<Result, { status: number }>;
type Ask<Result> = (token: Token, user: UserRecord | null) => Promise<Result>;
/** Gives what the screen shows: null or an empty list when there is nothing, undefined when the answer is of no use. */
type Read<Result, Value> = (answer: Success<Result>) => Value | null | undefined;
type Outcome<Value> = { value: Value | null; failure?: undefined } | { failure: Failure };

/** For `say`: every failure is told in its own words. */
export const itsMessage = ({ message }: Failure) => message;
/** For `say`: only a missing connection or answer is told. */
export const unlessAnswered = ({ why, message }: Failure) =>
  (why === 'offline' || why === 'unanswered') && message;
/** For `say`: only a missing connection is told. */
export const whenOffline = ({ why, message }: Failure) => why === 'offline' && message;

/** For `ask`, where an answer counts whatever its status says, as long as it `holds` what was asked for. */
export const byContent = <Result extends Answer>(
  answer: Result,
  holds: (body: Success<Result>) => unknown,
): Result => (holds(answer as Success<Result>) ? { ...answer, status: 200 } : answer);

const failed = (why: Failure['why'], message?: string) => ({
  failure: { why, message: message || SOMETHING_WENT_WRONG },
});

/** One request and what became of it. It never throws. */
export async function request<Result extends Answer, Value>(
  ask: Ask<Result>,
  read: Read<Result, Value>,
  alsoOffline = false,
): Promise<Outcome<Value>> {
  try {
    const online = isOnline(await currentConnectivity());
    if (!online && !alsoOffline) return failed('offline', NO_INTERNET);
    const user = await readUser();
    const answer = await ask(user?.token ?? noToken, user);
    if (answer.status === undefined) {
      return online ? failed('unanswered', answer.message) : failed('offline', NO_INTERNET);
    }
    if (answer.status !== 200) return failed('refused', answer.message);
    const value = read(answer as Success<Result>);
    return value === undefined ? failed('unusable') : { value };
  } catch (error) {
    reportError(error);
    return failed('unusable');
  }
}

function tell({ why }: Failure, text: string | false | undefined) {
  if (!text) return;
  if (why === 'offline') fireSnackbar(text, AppColors.red_color);
  // After the busy overlay has gone.
  else setTimeout(() => fireSnackbar(text), 200);
}

const isNothing = (value: unknown) => value === null || (Array.isArray(value) && value.length === 0);

/** The focus that comes with the opening is no return. */
const returnsAfter = 400;

/** What a screen loads from the server. The newest request wins, and a failed one is made anew once the connection returns. */
export function useAnswer<Result extends Answer, Value>(
  ask: Ask<Result>,
  read: Read<Result, Value>,
  {
    opening = 0,
    onFocus = false,
    isWanted = true,
    about,
    alsoOffline,
    after,
    say,
    onValue,
  }: AnswerOptions<Value> = {},
): Loaded<Value> {
  const fresh = { about, value: null as Value | null, failure: null as Failure | null, isAnswered: false };
  const [last, setLast] = useState(fresh);
  const [isAsking, setAsking] = useState(false);
  const newest = useRef({ number: 0, at: 0 });
  /** What she has changed since the newest request: its answer may not know of it. */
  const changes = useRef<((value: Value) => Value)[]>([]);
  const navigation = use(NavigationContext);

  const retry = async () => {
    const number = newest.current.number + 1;
    newest.current = { number, at: Date.now() };
    setAsking(true);
    if (after) await after();
    changes.current = [];
    const outcome = await request(ask, read, alsoOffline);
    if (number !== newest.current.number) return null;
    setAsking(false);
    const { failure } = outcome;
    if (failure) {
      setLast((before) => ({ ...(before.about === about ? before : fresh), failure }));
      tell(failure, say?.(failure));
      return null;
    }
    let { value } = outcome;
    for (const update of changes.current) if (value !== null) value = update(value);
    setLast({ ...fresh, value, isAnswered: true });
    if (value !== null) onValue?.(value);
    return value;
  };

  const start = useEffectEvent(() => void retry());
  useEffect(() => {
    if (!isWanted) return;
    const isFirst = newest.current.number === 0;
    if (!isFirst || opening === 0) return start();
    const timer = setTimeout(() => start(), opening);
    return () => clearTimeout(timer);
  }, [isWanted, about, opening]);

  useEffect(() => {
    if (!onFocus || !isWanted) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stop = navigation?.addListener('focus', () => {
      const { number, at } = newest.current;
      if (number === 0 || Math.abs(Date.now() - at) < returnsAfter) return;
      clearTimeout(timer);
      if (onFocus === true) start();
      else timer = setTimeout(() => start(), onFocus);
    });
    return () => {
      stop?.();
      clearTimeout(timer);
    };
  }, [navigation, onFocus, isWanted]);

  // Left open overnight, the page shows yesterday.
  useForeground(
    () => {
      const { number, at } = newest.current;
      const isOld = number > 0 && localDay(new Date(at)) !== localDay(new Date());
      if (isOld && navigation?.isFocused()) void retry();
    },
    onFocus !== false && isWanted,
  );

  // An answer that comes after the screen has gone is nobody's.
  useEffect(
    () => () => {
      if (newest.current.number > 0) newest.current.number += 1;
    },
    [],
  );

  const { value, failure, isAnswered } = last.about === about ? last : fresh;
  useReturnOnline(failure !== null, retry);

  const stateOf = (): LoadState => {
    if (!isNothing(value)) return 'ready';
    if (failure) return isAsking ? 'loading' : 'failed';
    return isAnswered ? 'empty' : 'loading';
  };

  return {
    state: stateOf(),
    value,
    failure,
    isAsking,
    retry,
    change: (update, once = false) => {
      if (!once) changes.current.push(update);
      setLast((before) => (before.value === null ? before : { ...before, value: update(before.value) }));
    },
  };
}
