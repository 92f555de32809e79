/** A notification as the app asks for it; the phone and the browser each show it in their own way. */
export interface AppNotification {
  /** One with the id of an earlier one takes its place; without an id every one is added. */
  id?: string;
  title: string;
  body: string;
  /** Stands in the place of the body when the notification is opened out. */
  bigText?: string;
  /** Comes back with the press. */
  data?: Record<string, string>;
  channelId: string;
  actions?: { id: string; title: string }[];
  importance?: 'high' | 'default';
  smallIcon?: string;
  sound?: string;
}

export type Repeat = 'hourly' | 'daily' | 'weekly';

export interface Trigger {
  /** Milliseconds since 1970. */
  at: number;
  repeat?: Repeat;
  /** Also while the phone sleeps. */
  allowWhileIdle?: boolean;
}

export interface PendingNotification extends Pick<AppNotification, 'title' | 'body' | 'data'> {
  id: string;
  at: number;
  repeat?: Repeat;
}

/** A notification as the service gives it back with a press. */
export type PressedNotification = Partial<Pick<AppNotification, 'id' | 'title' | 'body' | 'data'>>;
