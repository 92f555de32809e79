import { hoursMinutesSeconds } from '@/domain/clock';
import type { Num } from '@/domain/records/envelope';
import { isRecord, num, text as asText } from '@/domain/records/shape';
import type { ScriptedMessage, WorkshopData } from '@/domain/records/workshopStream';

import { offsetOf, utcTime } from './workshopRules';

export interface ChatMessage {
  id: string;
  socketId?: string;
  sender?: string;
  name?: string;
  text?: string;
  /** Its links open at a touch. */
  isClickable?: boolean;
  roomNumber?: Num;
  channel?: string;
  visitorId?: string;
  replyTo?: { sender?: string; text?: string } | null;
  type?: string;
  url?: string;
  label?: string;
  /** In milliseconds, or as a text in UTC. */
  timestamp?: Num;
  createdAt?: Num;
  self?: boolean;
  receivedAt?: number;
}

const longest = 100;
/** A message that is there already isn't added again. */
export const added = (list: ChatMessage[], message: ChatMessage) =>
  list.some(({ id }) => id === message.id) ? list : [...list, message].slice(-longest);

export const newMessageId = () => `${Date.now()}-${Math.random().toString(36).slice(2, 11).padEnd(9, '0')}`;

/** The start of the workshop's minute in which she came: what was said before it isn't shown to her. */
export function joinPoint({ start_date_time }: WorkshopData, joinedAt: number): number | null {
  const start = utcTime(start_date_time);
  return start === null ? null : start + Math.trunc((joinedAt - start) / 60_000) * 60_000;
}

const textOf = (sent: unknown) => (typeof sent === 'string' ? sent : undefined);

/** Any viewer can send anything: of a message only what has the right kind is kept. */
export function asMessage(payload: unknown): ChatMessage {
  const sent = isRecord(payload) ? payload : {};
  const [timestamp, createdAt, socketId] = [num(sent.timestamp), num(sent.createdAt), textOf(sent.socketId)];
  const saidAt = timestamp || createdAt;
  const { replyTo } = sent;
  return {
    id: asText(sent.id) || (saidAt ? `${saidAt}-${socketId}` : newMessageId()),
    socketId,
    sender: textOf(sent.sender),
    name: textOf(sent.name),
    text: textOf(sent.text),
    isClickable: !!sent.isClickable,
    roomNumber: num(sent.roomNumber),
    replyTo: isRecord(replyTo) ? { sender: textOf(replyTo.sender), text: textOf(replyTo.text) } : null,
    type: textOf(sent.type),
    url: textOf(sent.url),
    timestamp,
    createdAt,
    self: sent.self === true,
  };
}

/** A message as the server sent it, or nothing when it isn't for her or already there. */
export function received(payload: unknown, list: ChatMessage[], from: number | null, own?: string) {
  const sent = asMessage(Array.isArray(payload) ? payload[0] : payload);
  const at = utcTime(sent.timestamp || sent.createdAt) ?? Date.now();
  if (from === null || at < from || list.some(({ id }) => id === sent.id)) return null;
  return { ...sent, self: !!own && sent.socketId === own, receivedAt: Date.now() };
}

/** Begins the id of each scripted line: a room has other sessions on other days. */
const scriptOf = ({ start_date_time }: WorkshopData) => `script-${start_date_time}-`;
export const isOfOtherScript = ({ id }: ChatMessage, data: WorkshopData) =>
  id.startsWith('script-') && !id.startsWith(scriptOf(data));

/** The workshop's own messages that are still to come for her, each with its time. */
export function scripted(data: WorkshopData, joinedAt: number): { at: number; message: ChatMessage }[] {
  const start = utcTime(data.start_date_time);
  const from = joinPoint(data, joinedAt);
  if (start === null || from === null) return [];
  const isOld = ({ timestamp, createdAt }: ScriptedMessage) =>
    (utcTime(timestamp || createdAt) ?? joinedAt) < joinedAt;
  // By its session, list and place a line is known again when she comes back to the workshop.
  const named = (list: string, lines: ScriptedMessage[] = []) =>
    lines.map((line, place) => ({ ...line, id: `${scriptOf(data)}${list}-${place}` }));
  return [...named('admin', data.admin_chat_messages), ...named('video', data.workshop_videos?.[0]?.messages)]
    .filter((entry) => /^\d+:\d+:\d+/.test(entry.time || entry.send_time || '') && !isOld(entry))
    .map(({ id, time, send_time, name, message, text, label, url }) => ({
      at: start + offsetOf(time || send_time),
      message: {
        id,
        sender: name || 'System',
        text: message || text || '',
        isClickable: true,
        roomNumber: data.chat_room_number,
        replyTo: null,
        label,
        url,
      },
    }))
    .filter(({ at }) => at >= from);
}

const address = /(https?:\/\/\S+)/i;

/** A text cut at its links; every second piece is one. */
export const linkParts = (text = '') => text.split(address);

/** Where a touch on a message leads. */
export const linkOf = ({ type, url, isClickable, text }: ChatMessage) =>
  type === 'button' && isClickable && url ? url : address.exec(text ?? '')?.[1];

/** "01:02:05"; the hours go on beyond a day. */
export const formatDuration = (ms: number): string => hoursMinutesSeconds(ms / 1000);

/** How long a workshop takes, as a time of day. */
export function calculateExpiryTime({ start_date_time, actual_end_date_time }: WorkshopData): string {
  const [start, end] = [utcTime(start_date_time), utcTime(actual_end_date_time)];
  return start === null || end === null ? '' : new Date(end - start).toISOString().slice(11, 19);
}
