import type { Num } from './envelope';

/** A line of the workshop's script: it shows in the chat at its time. */
export interface ScriptedMessage {
  /** Since the start, "HH:mm:ss". */
  time?: string;
  send_time?: string;
  name?: string;
  message?: string;
  text?: string;
  label?: string;
  url?: string;
  /** In UTC. */
  timestamp?: string;
  createdAt?: string;
}

/** By its name: a button of the workshop, the time since the start at which it shows, and where it leads. */
export type WorkshopLinks = Partial<Record<string, { time?: string; url?: string }>>;

/** A workshop or class that plays as a recording to everyone at once. Its times are in UTC. */
export interface WorkshopData {
  chat_room_number?: Num;
  workshop_videos?: { url?: string; messages?: ScriptedMessage[] }[];
  track_user?: string;
  track_server?: string;
  live_status_tag?: string;
  start_date_time?: string;
  actual_end_date_time?: string;
  category?: string;
  chat_status?: string;
  admin_chat_messages?: ScriptedMessage[];
  workshop_link?: string | WorkshopLinks;
}

export interface WorkshopExtras {
  /** Added to the number of those who watch. */
  default_count?: number;
  /** The clip that welcomes those who come early. */
  lirona_baby?: { url?: string };
}

export interface PollQuestion {
  id?: Num;
  question?: string;
  options?: string[];
  followUps?: PollFollowUp[];
  followups?: PollFollowUp[];
}

export interface PollFollowUp {
  /** The answer that leads here. */
  condition?: string;
  question?: string;
  options?: string[];
}
