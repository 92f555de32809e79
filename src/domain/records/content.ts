import type { ContentEntry, OpinionOption } from './activities';
import type { Flag, Maybe, Num } from './envelope';
import type { Batch } from './user';

// The day's activities

export interface OpinionAnswer extends OpinionOption {
  key?: Num;
  /** Its label. */
  answers?: string;
}

export interface Opinion {
  opinion_question?: string;
  answerDetail?: Maybe<OpinionAnswer[]>;
}

export interface ReferenceVideo {
  key?: Num;
  title?: string;
  video_url?: string;
}

/** What an activity screen shows: a story, a prayer, a yoga practice, a video, a recipe… */
export interface ActivityDetailItem extends ContentEntry {
  title?: string;
  /** HTML. */
  description?: string;
  /** As shown; a practice's first word is its minutes. */
  duration?: string | null;
  suitable_time?: string | null;
  out_come?: string | null;
  data_types?: string;
  /** The item's own video or sound. */
  file_url?: string | null;
  list_thumbnail?: string;
  detail_thumbnail_image?: string;
  OpinionDetail?: Maybe<Opinion[]>;
  refrerencevideo?: Maybe<ReferenceVideo[]>;
  /** 1: belongs to the month, not only to the day. */
  is_month_activity?: Flag;
}

export interface Recipe extends ActivityDetailItem {
  /** "breakfast", "lunch", "snacks" or "dinner". */
  recipe_type?: string;
  recipe_time?: string;
}

export interface PuzzleItem extends ContentEntry {
  questions?: string;
  /** "image": the question has a picture, too. */
  data_types?: string;
  puzzle_question_image?: string;
  answers?: string;
  /** Empty: the answer is the text. */
  puzzle_answer_image?: string;
  detail_thumbnail_image?: string;
  /** On the first puzzle of the day. */
  extraBrainActivity?: Maybe<PuzzleItem[]>;
}

/** One page of the day's shloka and duzir; the links stand on the first. */
export interface ShlokaItem extends ContentEntry {
  sloka_image?: string;
  duzir_image?: string;
  sloka_url?: string | null;
  duzir_url?: string | null;
}

export interface AudioTrack {
  title?: string;
  music_icon?: string;
  music_file?: string;
  /** Only "url" can be played. */
  type?: string;
}

export interface AudioCategory {
  category_name?: string;
  musicDetail?: Maybe<AudioTrack[]>;
}

export interface DietFoodItem {
  key?: Num;
  name?: string;
  /** The quantity. */
  options?: string | null;
  thumbnail_image?: string;
}

/** A meal of the diet plan, or a group of the nutrition list. */
export interface DietPlanSection extends ContentEntry {
  title?: string;
  dietList?: Maybe<DietFoodItem[]>;
  nutritionList?: Maybe<DietFoodItem[]>;
}

/** Another day of an activity, as the list of days shows it. */
export interface ExploreDay {
  title?: string;
  list_thumbnail?: string;
  pregnancy_day?: Num;
}

export interface DiaryEntry {
  user_diary_key?: Num;
  user_course_day?: Num;
  diary_text?: string;
  created_at?: string;
}

/** What she has written about an activity stands beside its content. */
export interface WithDiary {
  diaryDetails?: Maybe<DiaryEntry[]>;
}

/** The picture story of the baby's growth beside the day's list. */
export interface BabyInfoScreen {
  top_message?: string;
  bottom_message?: string;
  fruits_image?: string;
}

export interface IntroDayItem extends BabyInfoScreen {
  /** "text" or "image"; anything else is a video. */
  type?: string;
  /** The tip of a "text", the link of a video. */
  message_video?: string;
  image?: string;
}

export interface TipItem {
  title?: string;
  /** "text", "image" or "video". */
  data_types?: string;
  media_url?: string;
  /** HTML of a "text", else a plain caption. */
  description?: string;
}

export interface PregnancyDay {
  message?: string;
  thumbnail_image?: string;
}

// A planner's habit

export interface HabitQuestion {
  assessment_key?: Num;
  question?: string;
  option_1?: string | null;
  option_2?: string | null;
  option_3?: string | null;
  isAnswerSelect?: Flag;
}

export interface HabitChoice {
  key?: Num;
  title?: string;
  is_habit_select?: Flag;
  isSelected?: Flag;
  assessmentList?: Maybe<HabitQuestion[]>;
}

export interface HabitAnswer {
  assessment_key?: Num;
  option_name: string;
}

/** What the answers to the habit's questions tell her. */
export interface AssessmentFeedbackItem {
  question?: string;
  /** HTML. */
  feedback?: string;
}

export interface HabitFeedbackQuestion {
  feedback_key?: Num;
  question?: string;
}

export interface HabitFeedbackAnswer {
  feedback_key?: Num;
  answer_text: string;
}

// Books, reports, quiz and the qualities wished for the baby

export interface BookCategoryItem {
  id?: Num;
  key?: Num;
  thumbnail_image?: string;
  header_text?: string;
  middle_text?: string | null;
  footer_text?: string | null;
}

export interface BookPageItem {
  thumbnail_image?: string;
}

export interface ActivityReport {
  totalActivityCount?: Num;
  userTotalDoneActivityCount?: Num;
  /** Of a pregnant user, in this order: IQ, PQ, EQ, SQ. */
  reportArray?: Maybe<{ activity_persentage?: Num }[]>;
  /** Of a planner. */
  activityPercentage?: Num;
}

export interface PlanningQuizAnswer {
  answer_key?: Num;
  answer?: string;
}

export interface PlanningQuizQuestion {
  quiz_key?: Num;
  quiz_question?: string;
  answerDetail?: Maybe<PlanningQuizAnswer[]>;
}

export interface QuizAnswers {
  quiz_detail: { quiz_key?: Num; answer_key?: Num }[];
}

export interface QuizResultItem {
  quiz_keyword?: string;
  /** "good", "bad" or "low". */
  type?: string;
  /** HTML. */
  description?: string;
}

export interface BabyQuality {
  id?: Num;
  gun_name?: string;
}

export interface BabyQualityCategory {
  id?: Num;
  activity_id?: Num;
  name?: string;
  /** "PQ", "IQ", "SQ" or "EQ". */
  category_name?: string;
  gundetail?: Maybe<BabyQuality[]>;
}

// Notifications, the referral agent and the counsellor

export interface NotificationItem {
  id?: Num;
  /** "text", "text_with_image", "text_with_video" or "url". */
  type?: string;
  title?: string;
  short_description?: string;
  /** HTML; of a "url" the address. */
  description?: string;
  image_url?: string | null;
  video_url?: string | null;
  created_date?: string;
  is_read?: Flag;
}

export interface NotificationLists {
  userAnnouncement?: Maybe<NotificationItem[]>;
  /** Only of a user with a referral agent. */
  referralAnnouncement?: Maybe<NotificationItem[]>;
  agentname?: string | null;
}

export interface AgentPage {
  banner_image?: string | null;
  /** HTML. */
  description?: string;
}

export interface AppointmentSlot {
  appointment_key?: Num;
  appointment_time?: string;
}

export interface BookedAppointment {
  user_appointment_key?: Num;
  logo_name?: string | null;
  full_name?: string;
  /** "YYYY-MM-DD". */
  appointment_date?: string;
  appointment_time?: string;
  /** "Accepted", "Cancelled" or another word. */
  status?: string;
}

export interface Counsellor {
  full_name?: string;
  profile_image?: string | null;
  mobile_number?: Num | null;
  is_whatsapp_counselor?: Flag;
  is_counselor_online?: Flag;
}

// Media about the programme and its users

export interface AboutMediaItem {
  id?: Num;
  key?: Num;
  /** "video" or "image". */
  data_types?: string;
  title?: string;
  short_description?: string;
  /** The picture, or a video's thumbnail. */
  media_file?: string | null;
  video_url?: string | null;
  url?: string | null;
  order?: Num | null;
}

export interface MediaReview {
  review_key?: Num;
  /** "video" or "image". */
  review_media_type?: string;
  review_caption?: string | null;
  thumbnail_media_v2?: string | null;
  app_user_media_url_reviews?: Maybe<{ media_url_v1?: string; thumbnail_media_v2?: string | null }[]>;
}

// Yoga classes, batches, recorded sessions and questions to yoga experts

/** Of the groups only the first counts. */
export interface BatchSchedule {
  yoga_schedule?: Batch[] | null;
  weekly_class_schedule?: Batch[] | null;
}

export interface SessionCategory {
  key?: Num;
  title?: string;
  /** An SVG picture. */
  thumbnail_image?: string;
}

export interface SessionItem {
  key?: Num;
  title?: string;
  sub_title?: string;
  thumbnail_image?: string;
  /** Empty: nothing to play. */
  url?: string | null;
}

export interface YogaExpertItem {
  teacher_key?: Num;
  full_name?: string;
}

export interface YogaQuestion {
  key?: Num;
  /** Of the user who asks. */
  user_key?: Num;
  full_name?: string;
  is_public?: Flag;
  createdAt?: string;
  yoga_question?: string;
  media_file?: string | null;
  total_replay?: Num;
}

export interface YogaQuestionComment {
  /** Empty on a comment of the user who asks. */
  teacher_name?: string | null;
  full_name?: string;
  createdAt?: string;
  comments?: string;
}

// Community

/** Her identity in the community, at the top level of the sign-in's answer. */
export interface CommunityUser {
  /** The community's own bearer token. */
  token?: string;
  username?: string;
  user_key?: Num;
}

export interface CommunityCategory {
  id?: Num;
  category_key?: Num;
  alias?: string;
  category_name?: string;
  title?: string;
  cardTitle?: string;
  cardSubtitle?: string;
  description?: string;
  category_image?: string;
  safety_note?: string | null;
}

export interface CommunityPost {
  post_key?: Num;
  user_name?: string;
  category_name?: string;
  image_path?: string | null;
  post_content?: string | null;
  is_reacted?: boolean | Flag;
  total_reactions?: Num;
  total_comments?: Num;
  created_at?: string;
}

export interface CommunityComment {
  comment_key?: Num;
  username?: string;
  content?: string;
  is_reacted?: boolean | Flag;
  totalReactions?: Num;
  created_at?: string;
  profile_image?: string | null;
}

export interface ReactionRequest {
  /** Key of the post or the comment. */
  reactable_key: Num;
  reactable_type: 'post' | 'comment';
  type: 'like';
}
