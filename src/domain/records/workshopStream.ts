import { list, named, num, record, recordOr, text, type Read } from './shape';

/** A line of the workshop's script: it shows in the chat at its time. */
export const scriptedMessage = record({
  /** Since the start, "HH:mm:ss". */
  time: text,
  send_time: text,
  name: text,
  message: text,
  text: text,
  label: text,
  url: text,
  /** In UTC. */
  timestamp: text,
  createdAt: text,
});
export type ScriptedMessage = Read<typeof scriptedMessage>;

/** By its name: a button of the workshop, the time since the start at which it shows, and where it leads. */
export const workshopLinks = named(record({ time: text, url: text }));
export type WorkshopLinks = Read<typeof workshopLinks>;

/** A workshop or class that plays as a recording to everyone at once. Its times are in UTC. */
export const workshopData = record({
  chat_room_number: num,
  workshop_videos: list(record({ url: text, messages: list(scriptedMessage) })),
  track_user: text,
  track_server: text,
  live_status_tag: text,
  start_date_time: text,
  actual_end_date_time: text,
  category: text,
  chat_status: text,
  admin_chat_messages: list(scriptedMessage),
  workshop_link: recordOr(workshopLinks, text),
});
export type WorkshopData = Read<typeof workshopData>;

export const workshopExtras = record({
  /** Added to the number of those who watch. */
  default_count: (sent) => Number(num(sent)) || 0,
  /** The clip that welcomes those who come early. */
  lirona_baby: record({ url: text }),
});

export const pollFollowUp = record({
  /** The answer that leads here. */
  condition: text,
  question: text,
  options: list(text),
});
export type PollFollowUp = Read<typeof pollFollowUp>;

export const pollQuestion = record({
  id: num,
  question: text,
  options: list(text),
  followUps: list(pollFollowUp),
  followups: list(pollFollowUp),
});
export type PollQuestion = Read<typeof pollQuestion>;
