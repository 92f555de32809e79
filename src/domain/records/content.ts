import { contentEntry, opinionOption } from './activities';
import type { Num } from './envelope';
import { flag, list, num, onlyText, record, text, yesOrNo, type Read } from './shape';
import { token } from './token';
import { batch } from './user';

// The day's activities

export const opinionAnswer = record({
  ...opinionOption.fields,
  key: num,
  /** Its label. */
  answers: text,
});

export const opinion = record({
  opinion_question: text,
  answerDetail: list(opinionAnswer),
});
export type Opinion = Read<typeof opinion>;

export const referenceVideo = record({
  key: num,
  title: text,
  video_url: text,
});
export type ReferenceVideo = Read<typeof referenceVideo>;

/** What an activity screen shows: a story, a prayer, a yoga practice, a video, a recipe… */
export const activityDetailItem = record({
  ...contentEntry.fields,
  title: text,
  /** HTML. */
  description: text,
  /** As shown; a practice's first word is its minutes. */
  duration: onlyText,
  suitable_time: text,
  out_come: text,
  data_types: text,
  /** The item's own video or sound. */
  file_url: text,
  list_thumbnail: text,
  detail_thumbnail_image: text,
  OpinionDetail: list(opinion),
  refrerencevideo: list(referenceVideo),
  /** 1: belongs to the month, not only to the day. */
  is_month_activity: flag,
});
export type ActivityDetailItem = Read<typeof activityDetailItem>;

export const recipe = record({
  ...activityDetailItem.fields,
  /** "breakfast", "lunch", "snacks" or "dinner". */
  recipe_type: text,
  recipe_time: text,
});
export type Recipe = Read<typeof recipe>;

const puzzle = record({
  ...contentEntry.fields,
  questions: text,
  /** "image": the question has a picture, too. */
  data_types: text,
  puzzle_question_image: text,
  answers: text,
  /** Empty: the answer is the text. */
  puzzle_answer_image: text,
  detail_thumbnail_image: text,
});

export const puzzleItem = record({
  ...puzzle.fields,
  /** On the first puzzle of the day. */
  extraBrainActivity: list(puzzle),
});
export type PuzzleItem = Read<typeof puzzleItem>;

/** One page of the day's shloka and duzir; the links stand on the first. */
export const shlokaItem = record({
  ...contentEntry.fields,
  sloka_image: text,
  duzir_image: text,
  sloka_url: text,
  duzir_url: text,
});
export type ShlokaItem = Read<typeof shlokaItem>;

export const audioTrack = record({
  title: text,
  music_icon: text,
  music_file: text,
  /** Only "url" can be played. */
  type: text,
});
export type AudioTrack = Read<typeof audioTrack>;

export const audioCategory = record({
  category_name: text,
  musicDetail: list(audioTrack),
});
export type AudioCategory = Read<typeof audioCategory>;

export const dietFoodItem = record({
  key: num,
  name: text,
  /** The quantity. */
  options: text,
  thumbnail_image: text,
});
export type DietFoodItem = Read<typeof dietFoodItem>;

/** A meal of the diet plan, or a group of the nutrition list. */
export const dietPlanSection = record({
  ...contentEntry.fields,
  title: text,
  dietList: list(dietFoodItem),
  nutritionList: list(dietFoodItem),
});
export type DietPlanSection = Read<typeof dietPlanSection>;

/** Another day of an activity, as the list of days shows it. */
export const exploreDay = record({
  title: text,
  list_thumbnail: text,
  pregnancy_day: num,
});
export type ExploreDay = Read<typeof exploreDay>;

export const diaryEntry = record({
  user_diary_key: num,
  user_course_day: num,
  diary_text: text,
  created_at: text,
});
export type DiaryEntry = Read<typeof diaryEntry>;

/** What she has written about an activity stands beside its content. */
export const withDiary = record({
  diaryDetails: list(diaryEntry),
});
export type WithDiary = Read<typeof withDiary>;

/** The picture story of the baby's growth beside the day's list. */
export const babyInfoScreen = record({
  top_message: text,
  bottom_message: text,
  fruits_image: text,
});
export type BabyInfoScreen = Read<typeof babyInfoScreen>;

export const introDayItem = record({
  ...babyInfoScreen.fields,
  /** "text" or "image"; anything else is a video. */
  type: text,
  /** The tip of a "text", the link of a video. */
  message_video: text,
  image: text,
});
export type IntroDayItem = Read<typeof introDayItem>;

export const tipItem = record({
  title: text,
  /** "text", "image" or "video". */
  data_types: text,
  media_url: text,
  /** HTML of a "text", else a plain caption. */
  description: text,
});
export type TipItem = Read<typeof tipItem>;

export const pregnancyDay = record({
  message: text,
  thumbnail_image: text,
});
export type PregnancyDay = Read<typeof pregnancyDay>;

// A planner's habit

export const habitQuestion = record({
  assessment_key: num,
  question: text,
  option_1: text,
  option_2: text,
  option_3: text,
  isAnswerSelect: flag,
});
export type HabitQuestion = Read<typeof habitQuestion>;

export const habitChoice = record({
  key: num,
  title: text,
  is_habit_select: flag,
  isSelected: flag,
  assessmentList: list(habitQuestion),
});
export type HabitChoice = Read<typeof habitChoice>;

export interface HabitAnswer {
  assessment_key?: Num;
  option_name: string;
}

/** What the answers to the habit's questions tell her. */
export const assessmentFeedbackItem = record({
  question: text,
  /** HTML. */
  feedback: text,
});
export type AssessmentFeedbackItem = Read<typeof assessmentFeedbackItem>;

export const habitFeedbackQuestion = record({
  feedback_key: num,
  question: text,
});
export type HabitFeedbackQuestion = Read<typeof habitFeedbackQuestion>;

export interface HabitFeedbackAnswer {
  feedback_key?: Num;
  answer_text: string;
}

// Books, reports, quiz and the qualities wished for the baby

export const bookCategoryItem = record({
  id: num,
  key: num,
  thumbnail_image: text,
  header_text: text,
  middle_text: text,
  footer_text: text,
});
export type BookCategoryItem = Read<typeof bookCategoryItem>;

export const bookPageItem = record({
  thumbnail_image: text,
});
export type BookPageItem = Read<typeof bookPageItem>;

export const activityReport = record({
  totalActivityCount: num,
  userTotalDoneActivityCount: num,
  /** Of a pregnant user, in this order: IQ, PQ, EQ, SQ. */
  reportArray: list(record({ activity_persentage: num })),
  /** Of a planner. */
  activityPercentage: num,
});
export type ActivityReport = Read<typeof activityReport>;

export const planningQuizAnswer = record({
  answer_key: num,
  answer: text,
});
export type PlanningQuizAnswer = Read<typeof planningQuizAnswer>;

export const planningQuizQuestion = record({
  quiz_key: num,
  quiz_question: text,
  answerDetail: list(planningQuizAnswer),
});
export type PlanningQuizQuestion = Read<typeof planningQuizQuestion>;

export interface QuizAnswers {
  quiz_detail: { quiz_key?: Num; answer_key?: Num }[];
}

export const quizResultItem = record({
  quiz_keyword: text,
  /** "good", "bad" or "low". */
  type: text,
  /** HTML. */
  description: text,
});
export type QuizResultItem = Read<typeof quizResultItem>;

export const babyQuality = record({
  id: num,
  gun_name: text,
});
export type BabyQuality = Read<typeof babyQuality>;

export const babyQualityCategory = record({
  id: num,
  activity_id: num,
  name: text,
  /** "PQ", "IQ", "SQ" or "EQ". */
  category_name: text,
  gundetail: list(babyQuality),
});
export type BabyQualityCategory = Read<typeof babyQualityCategory>;

// Notifications, the referral agent and the counsellor

export const notificationItem = record({
  id: num,
  /** "text", "text_with_image", "text_with_video" or "url". */
  type: text,
  title: text,
  short_description: text,
  /** HTML; of a "url" the address. */
  description: text,
  image_url: text,
  video_url: text,
  created_date: text,
  is_read: flag,
});
export type NotificationItem = Read<typeof notificationItem>;

export const notificationLists = record({
  userAnnouncement: list(notificationItem),
  /** Only of a user with a referral agent. */
  referralAnnouncement: list(notificationItem),
  agentname: text,
});
export type NotificationLists = Read<typeof notificationLists>;

export const agentPage = record({
  banner_image: text,
  /** HTML. */
  description: text,
});
export type AgentPage = Read<typeof agentPage>;

export const appointmentSlot = record({
  appointment_key: num,
  appointment_time: text,
});
export type AppointmentSlot = Read<typeof appointmentSlot>;

export const bookedAppointment = record({
  user_appointment_key: num,
  logo_name: text,
  full_name: text,
  /** "YYYY-MM-DD". */
  appointment_date: text,
  appointment_time: text,
  /** "Accepted", "Cancelled" or another word. */
  status: text,
});
export type BookedAppointment = Read<typeof bookedAppointment>;

export const counsellor = record({
  full_name: text,
  profile_image: text,
  mobile_number: flag,
  is_whatsapp_counselor: flag,
  is_counselor_online: flag,
});
export type Counsellor = Read<typeof counsellor>;

// Media about the programme and its users

export const aboutMediaItem = record({
  id: num,
  key: num,
  /** "video" or "image". */
  data_types: text,
  title: text,
  short_description: text,
  /** The picture, or a video's thumbnail. */
  media_file: text,
  video_url: text,
  url: text,
  order: flag,
});
export type AboutMediaItem = Read<typeof aboutMediaItem>;

export const mediaReview = record({
  review_key: num,
  /** "video" or "image". */
  review_media_type: text,
  review_caption: text,
  thumbnail_media_v2: text,
  app_user_media_url_reviews: list(record({ media_url_v1: text, thumbnail_media_v2: text })),
});
export type MediaReview = Read<typeof mediaReview>;

// Yoga classes, batches, recorded sessions and questions to yoga experts

/** Of the groups only the first counts. */
export const batchSchedule = record({
  yoga_schedule: list(batch),
  weekly_class_schedule: list(batch),
});
export type BatchSchedule = Read<typeof batchSchedule>;

export const sessionCategory = record({
  key: num,
  title: text,
  /** An SVG picture. */
  thumbnail_image: text,
});
export type SessionCategory = Read<typeof sessionCategory>;

export const sessionItem = record({
  key: num,
  title: text,
  sub_title: text,
  thumbnail_image: text,
  /** Empty: nothing to play. */
  url: text,
});
export type SessionItem = Read<typeof sessionItem>;

export const yogaExpertItem = record({
  teacher_key: num,
  full_name: text,
});
export type YogaExpertItem = Read<typeof yogaExpertItem>;

export const yogaQuestion = record({
  key: num,
  /** Of the user who asks. */
  user_key: num,
  full_name: text,
  is_public: flag,
  createdAt: text,
  yoga_question: text,
  media_file: text,
  total_replay: num,
});
export type YogaQuestion = Read<typeof yogaQuestion>;

export const yogaQuestionComment = record({
  /** Empty on a comment of the user who asks. */
  teacher_name: text,
  full_name: text,
  createdAt: text,
  comments: text,
});
export type YogaQuestionComment = Read<typeof yogaQuestionComment>;

// Community

/** Her identity in the community, at the top level of the sign-in's answer. */
export const communityUser = record({
  /** The community's own bearer token. */
  token,
  username: text,
  user_key: num,
});
export type CommunityUser = Read<typeof communityUser>;

export const communityCategory = record({
  id: num,
  category_key: num,
  alias: text,
  category_name: text,
  title: text,
  cardTitle: text,
  cardSubtitle: text,
  description: text,
  subtitle: text,
  category_image: text,
  safety_note: text,
});
export type CommunityCategory = Read<typeof communityCategory>;

export const communityPost = record({
  post_key: num,
  user_name: text,
  category_name: text,
  image_path: text,
  post_content: text,
  is_reacted: yesOrNo,
  total_reactions: num,
  total_comments: num,
  created_at: text,
});
export type CommunityPost = Read<typeof communityPost>;

export const communityComment = record({
  comment_key: num,
  username: text,
  content: text,
  is_reacted: yesOrNo,
  totalReactions: num,
  created_at: text,
  profile_image: text,
});
export type CommunityComment = Read<typeof communityComment>;

export interface ReactionRequest {
  /** Key of the post or the comment. */
  reactable_key: Num;
  reactable_type: 'post' | 'comment';
  type: 'like';
}
