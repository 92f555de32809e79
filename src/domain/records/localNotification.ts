/** What the app asks of the phone's notification service for one reminder. */
export interface LocalNotificationRequest {
  id?: string | number;
  date: Date | string | number;
  channelId?: string;
  title?: string;
  message?: string;
  bigText?: string;
  /** Comes back with the press; its `type` says where the press leads. */
  userInfo?: Record<string, string>;
  allowWhileIdle?: boolean;
  smallIcon?: string;
  soundName?: string;
  priority?: string;
  repeatType?: string;
}
