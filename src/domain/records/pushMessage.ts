/** What a push message carries; a pressed notification gives the same map back. Every value is text. */
export interface PushMessageData {
  /** What the message is about: it decides where a press leads. */
  type?: string;
  title?: string;
  /** May hold HTML, like the long text below. */
  short_description?: string;
  /** The long text; for the type "url" the address to open. */
  description?: string;
  /** "Pending" while a partner's request waits for an answer. */
  status?: string;
  notification_id?: string;
  image_url?: string;
  image_name?: string;
  video_url?: string;
  /** The question of a "yoga_communities" message. */
  key?: string;
  event_key?: string;
  event_link?: string;
  category_key?: string;
  /** "yes" when a "promotional" message leads somewhere: into the app for "inapp", else to its address. */
  redirection_type?: string;
  redirection_to?: string;
  redirection_url?: string;
  sessions_detail_key?: string;
  sessions_category_key?: string;
  session_category_title?: string;
  /** Picks the animation of the dashboard's reminder: "1", "2" or "3". */
  status_id?: string;
}
