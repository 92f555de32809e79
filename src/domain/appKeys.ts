/**
 * The names that several screens share: keys of the two stores, events and the codes that a link may carry.
 * "Token store" is the protected store: its records hold the bearer token. All other keys are in the general store.
 */
export const AppKeys = {
  // The signed-in user
  ISLOG: 'islog', // "Yes" while signed in
  REGISTER_RESPONSE: 'register_response', // token store: the UserRecord
  SELECTED_LANGUAGE: 'selected_language',
  SELECTEDLANGUAGE: 'selected_language', // also an event
  selected_pregnancy_status: 'pregnancy_status',
  lmpDate: 'lmpdate', // "YYYY-MM-DD"
  edd_date: 'edd_date', // "DD-MM-YYYY"

  // Onboarding and start: set only when "yes"
  intermidiate_new: 'intermidiatenew',
  onboardingchoose_option: 'onboardingchoose_option',
  onboardnew_register: 'onboardnew_register',
  selected_pregnancy_status_intermidiate: 'selected_pregnancy_status_intermidiate',
  purpose_screen: 'purpose_screen',
  intro_screen: 'intro_screen',
  landingscreen: 'landingscreen',
  intermidiate_option: 'intermidiate_option',
  call_dash: 'call_dash',

  specific_workshop_language: 'workshop_language',
  QUIZ_DATA: 'quiz_data', // JSON of the planning quiz's result; not empty once it is completed
  UPDATE_QUALITY: 'update_quality',
  noti_set_dialog: 'noti_set_dialog',

  // Token store: records that a screen leaves for the one it opens
  MODULE_DETAIL: 'module_detail',
  YOGA_LIVE: 'yoga_live',
  WEEKLY_LIVE: 'weekly_live',
  YOGA_COMMUNITY: 'yoga_community',

  // Events; the table in `core/events.ts` says what each tells
  REFRESHDASH: 'refresh_dashboard',
  RELOAD_LEFTMENU: 'reload_left_menu',
  userlang_schema: 'userlang_schema',
  usertype_schema: 'usertype_schema',
  change_language: 'change_language',
  change_status: 'change_status',
  update_top_nav: 'update_top_nav',
  bottom_tab_state: 'bottom_tab_state',
  live_indicator: 'live_indicator',
  live_class_events: 'live_class_events',
  NAME_UPDATE: 'name_update',
  NOTI_COUNT: 'noticount',
  REFRESH_MODULE: 'refresh_module', // not in use
  GENERATED_ACTIVITY: 'generated_activity',
  STOP_VIDEO: 'stop_video',
  TRACK_EVENT: 'track_event',

  // Link codes: activities of pregnant users
  dear_mom: 'dear_mom',
  veduva_samvad: 'veduva_samvad',
  story: 'story',
  puzzle: 'puzzle',
  activity: 'activity',
  biography: 'biography',
  yoga: 'yoga',
  diet: 'diet',
  prayer: 'prayer',
  shloka_duzir: 'shloka_duzir',
  video_audio: 'video_audio',
  veduva_satsang: 'veduva_satsang',

  // Link codes: activities of planners
  couple_activity: 'couple_activity',
  guided_meditation: 'guided_meditation',
  reading: 'reading',
  habit: 'habit',
  yoga_planner: 'yoga_planner',
  diet_planner: 'diet_planner',
  music_video: 'music_video',

  // Link codes: areas of the app
  book: 'book',
  sessions: 'sessions',
  book_event: 'book_event',
  book_recorded_event: 'book_recorded_event',
  live_yoga_class: 'live_yoga_class',
  weekly_yoga_class: 'weekly_yoga_class',
  tools: 'tools',
  pn_info: 'pn_info',
  pnworkshop: 'pnworkshop',
  problem_solution: 'problem_solution',

  /** Words of plain letters with one space between them. Trim first. */
  NAME: /^[A-Za-z]+(\s[A-Za-z]+)*$/,
  /** An e-mail address. Trim first. */
  regExpValidEmailID: /^\w+([.-]\w+)*@\w+([.-]\w+)*(\.\w{2,})+$/,
} as const;

/** Further keys of the general store that several areas of the app use, and events between them. */
export const SharedKeys = {
  ref_code: 'ref_code', // the code of an opened link; "" once it is used up
  hasReadInstallReferrer: 'hasReadInstallReferrer',
  referal_imagee: 'referal_imagee', // address of the referral agent's logo
  HAS_SEEN_FIRST_SPLASH: 'HAS_SEEN_FIRST_SPLASH',
  suppress_setup_orientation_sheet: 'suppress_setup_orientation_sheet',
  fcmToken: 'fcmToken',
  info_for_pnbook: 'info_for_pnbook', // user type, comma, language
  newactivity: 'newactivity_', // followed by the course day
  bq_fired_events: 'bq_fired_events',
  user_key: 'user_key',
  last_user_key: 'last_user_key', // who signed in last on this phone
  chatMessagesBackup: 'chatMessagesBackup', // JSON of what she has seen of a workshop's chat

  // What a pressed notification leaves for the screen that acts on it
  action: 'action', // "Accept" or "Reject"
  text_local_noti: 'text_local_noti',
  communityPost: 'communityPost',
  notificationClassRedirectType: 'notificationClassRedirectType', // "weekly" or "yoga"
  is_web_event: 'is_web_event',
  is_web_event_data: 'is_web_event_data',
  notifee_initial_notification: 'notifee_initial_notification',

  // Since when the home screen has shown which banner
  when_to_show_status: 'when_to_show_status',
  when_to_show_time: 'when_to_show_time',

  // Facts of the device, sent when a one-time password is checked
  pn_advertising_id: '@pn_advertising_id',
  application_tracking_enabled: 'application_tracking_enabled',
  advertiser_tracking_enabled: 'advertiser_tracking_enabled',
  os_version: 'os_version',
  model_name: 'model_name',
  locale: 'locale',
  screen_width: 'screen_width',
  screen_height: 'screen_height',
  screen_density: 'screen_density',
  external_storage_gb: 'external_storage_gb',
  free_space_external_storage: 'free_space_external_storage',

  // Events
  navigateToHomeAndScroll: 'navigateToHomeAndScroll', // not in use
  Shloka: 'Shloka',
  Duzir: 'Duzir',
  open_care_card: 'open_care_card',
} as const;
