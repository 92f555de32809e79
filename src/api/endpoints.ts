// Read literally, so that the bundler puts the values into the build.
export const API_HOST = process.env.EXPO_PUBLIC_API_HOST || 'https://api.tavomi.example';
/**
 * `||` instead of `??` makes a variable that is set but empty fall back to the default too. The
 * host must not end in a slash, as the paths below add their own. The community and the workshop
 * recordings are served from here, not from `API_HOST`.
 */
export const SITE_HOST = process.env.EXPO_PUBLIC_SITE_HOST || 'https://www.tavomi.example';
/** Where those who watch a workshop together talk. */
export const CHAT_HOST = process.env.EXPO_PUBLIC_CHAT_HOST || 'https://chat.tavomi.example';
/** Holds the logos of those who refer a user. */
export const REFERRAL_HOST = process.env.EXPO_PUBLIC_REFERRAL_HOST || 'https://refer.tavomi.example';

/**
 * The version is part of more than the request: the URL begins the keys of kept days, and
 * `dayCache` finds those keys by `/v11/`. Raising the version here without changing the pattern
 * there would leave kept days out of the clean-up and out of `forgetDaysAfter`.
 */
const api = (path: string) => `${API_HOST}/v11/${path}`;
/**
 * Has its own host and version, so a new version of the main API leaves these URLs as they are.
 */
const community = (path: string) => `${SITE_HOST}/community/v1/${path}`;

/** Endpoints whose path is their own name. */
function named<Name extends string>(...names: Name[]) {
  // `named('login')` gives an object whose `login` ends in `/v11/login`. `Object.fromEntries`
  // forgets which keys it was given, so the cast puts them back; through it a misspelt name in a
  // call is a type error instead of an undefined URL.
  return Object.fromEntries(names.map((name) => [name, api(name)])) as Record<Name, string>;
}

/**
 * Names that equal their path go through `named`; the others are written out. `send_otp`, for one,
 * asks for `send_opt`. The string is what the server sees, so its spelling must stay even where
 * the name reads differently.
 */
const signIn = {
  ...named('login', 'register', 'verify_otp', 'check_username_api', 'send_forgot_otp_api'),
  ...named('forgot_verify_otp_api', 'save_password_api', 'language', 'search_city'),
  send_otp: api('send_opt'),
  guest_register: api('guest-register'),
  check_device_id_exist: api('check-device-id-exist'),
};

/**
 * Here, too, the written-out entries differ from their path, as `desirebaby` does from
 * `desire_baby`. Moving one of them into `named` would change its URL.
 */
const account = {
  ...named('userinfo', 'updateprofile', 'changelanguage', 'change_pregnancy_status', 'change_lmp_date_api'),
  ...named('update_user_pregnancy_status', 'class_watch_request_api', 'logoutapi', 'change_password_api'),
  ...named('pause_app_api', 'complete_app_api', 'review_api'),
  delete_user_profile: api('delete-user-profile'),
  desirebaby: api('desire_baby'),
  savedesirebaby: api('save_desire_baby'),
};

/**
 * Each name here is also its path, so one call of `named` is enough. An endpoint with a different
 * path needs an entry of its own, as in `account`.
 */
const partnerAndSupport = named(
  'send_partner_request_api',
  'save_partner_api',
  'cancel_request',
  'accept_reject_request_api',
  'agent_about_us_api',
  'get_book_appointment_list_api',
  'user_book_appointment_api',
  'my_book_appointment_api',
  'cancel_book_appointment_api',
  'notification_list_api',
  'read_notification_api',
  'connect_with_counselor_api',
  'data_not_found_request_api',
);

/** One endpoint for each activity of the day; its URL is also the stem of the stored answer's key. */
export const dayContentEndpoints = {
  ...named('dear_mom_api', 'veduvasamvad_api', 'story_paid_api', 'brain_activity_api', 'activity_api'),
  ...named('biography_api', 'yoga_api', 'diet_api', 'prayer_api', 'slokasavia_api', 'video_api'),
  ...named('veduvasatsang_api', 'couple_activity_api', 'guidedmeditation_api', 'reading_api'),
  ...named('habit_improvement_list_api', 'planner_yoga_api', 'planner_diet_api', 'planner_video_api'),
};

/**
 * These answer for a span of days, not for one, so they stay out of `dayContentEndpoints`, whose
 * URLs begin the keys of stored days.
 */
const explorerLists = named(
  'story_explorer_list',
  'activity_explorer_list',
  'biography_explorer_list',
  'prayer_explorer_list',
  'veduvasatsang_explorer_list',
  'couple_activity_explorer_list',
  'reading_explorer_list',
);

/**
 * What belongs to the course but is not in `dayContentEndpoints`. The recipe and nutrition
 * endpoints are here although they are asked per day: `content.ts` calls them without the store.
 * The last three entries differ from their paths, `appmoduleapi` by one underscore.
 */
const course = {
  ...named('complete_activity', 'recipe_api', 'nutrition_api', 'planner_recipe_api', 'planner_nutrition_api'),
  ...named(
    'audio_list_api',
    'paid_tips_api',
    'tutorial_list_api',
    'fruits_images_api',
    'getpregnancydaysapi',
  ),
  ...named('getbabysizeapi', 'select_user_improvement_habit_api', 'user_improvement_habit_data_api'),
  ...named('habit_feedback_list_api', 'user_habit_feedback_api', 'save_user_module_diary_api'),
  ...named('get_user_module_diary_api', 'update_user_module_diary_api', 'delete_user_module_diary_api'),
  ...named('pregnant_activity_report_api', 'planner_activity_report_api', 'planing_quiz_list'),
  ...named('planing_quiz_result', 'random_video_api', 'app_user_media_review_api', 'dodadorbookapi'),
  ...named('dodadorbookinfoapi'),
  appmoduleapi: api('appmodule_api'),
  getaboutdodadorapi: api('get_about_dodador_api'),
  landing_screen_detail_api: api('landing-screen-detail-api'),
};

/**
 * Capitals and odd spellings such as `Weekly_expertclass_api` and `sessiosndetailapi` are part of
 * the path, since `named` builds the URL from the name. Correcting a letter would ask for another
 * address. `live_class_schedule_api` and `book_event_slot` may get a language suffix from the
 * caller, so nothing should be appended to them here.
 */
const classes = {
  ...named('eventbannerapi', 'sessionscategoryapi', 'sessiosndetailapi', 'live_class_schedule_api'),
  ...named('Weekly_expertclass_api', 'live_yoga_api', 'get_schedule_batch', 'change_batch', 'get_event_slot'),
  ...named('book_event_slot', 'track_recorded_event', 'now_recoded_event_api', 'user_attend_meeting'),
  ...named('list_yoga_expert', 'post_yoga_question', 'list_yoga_question', 'add_yoga_question_comment'),
  ...named('list_yoga_question_comment'),
  bookseatapi: api('bookseat_api'),
};

/** The water counter speaks an older version. */
const water = {
  save_water_count_api: `${API_HOST}/v8/save_water_count_api`,
  water_count_report_api: `${API_HOST}/v8/water_count_report_api`,
  water_counter_info_api: `${API_HOST}/v8/water_counter_info_api`,
  delete_water_count_api: `${API_HOST}/v8/delete_water_count_api`,
};

/** The step counter, too. */
const steps = {
  step_counter_info_api: `${API_HOST}/v8/step_counter_info_api`,
  step_counter_info_api_v7: `${API_HOST}/v7/step_counter_info_api`,
  save_user_step_count_api: `${API_HOST}/v7/save_user_step_count_api`,
  step_counter_report_api: `${API_HOST}/v7/step_counter_report_api`,
  save_sos_number_api: `${API_HOST}/v8/save_sos_number_api`,
  delete_sos_number_api: `${API_HOST}/v7/delete_sos_number_api`,
  send_sos_messages_api: `${API_HOST}/v8/send_sos_messages_api`,
};

/** And the health hub. */
const healthHub = {
  get_health_hubs_api: `${API_HOST}/v8/get_health_hubs_api`,
  delete_health_hub_api: `${API_HOST}/v8/delete_health_hub_api`,
  add_health_hub_appointment_api: `${API_HOST}/v8/add_health_hub_appointment_api`,
};

/**
 * Several names share one path and differ in how they are called. `getallpost` and `showcommet`
 * both start from `posts`, but the second goes on with the key and `comments`, so post 5 gives
 * `posts/5/comments`. `addpost` and `getyourpostdelete` share `community-posts`, where a key at
 * the end makes the call a deletion.
 */
const communityEndpoints = {
  AuthLogin: community('community-mobile-app-login'),
  getcommunitycategories: community('user-subscribed-categories'),
  getpostcatagories: community('posts/category'),
  getallpost: community('posts'),
  showcommet: community('posts'),
  getyourpost: community('community-user'),
  addpost: community('community-posts'),
  getyourpostdelete: community('community-posts'),
  addcomment: community('community-comments'),
  addReactions: community('community-reactions'),
};

/** What belongs to a workshop that plays as a recording. */
const workshopStream = {
  get_workshops: `${SITE_HOST}/workshop/v1/get-workshops`,
  get_workshop_poll: `${SITE_HOST}/workshop/v1/get-workshop-poll`,
};

/** The full URL of every call. */
export const endpoints = {
  ...signIn,
  ...account,
  ...partnerAndSupport,
  ...dayContentEndpoints,
  ...explorerLists,
  ...course,
  ...classes,
  ...water,
  ...steps,
  ...healthHub,
  ...communityEndpoints,
  ...workshopStream,
} as const;

/**
 * Follows the table, so an endpoint added to one of the groups above is a valid name at once. The
 * groups are spread into one object, so a name used in two of them would silently take the URL of
 * the later one; names must be unique across the groups.
 */
export type EndpointName = keyof typeof endpoints;
