import type { Token } from '@/domain/records/token';
import { LocalStore } from '@/platform/stores';

import * as calls from './index';

jest.mock('@/platform/device', () => ({
  getDeviceIdPn: async () => 'device-1',
  timeZone: () => 'Asia/Kolkata',
}));
jest.mock('@/platform/formFile', () => ({
  appendFile: async (form: FormData, field: string, file: { name: string }) => form.append(field, file.name),
}));
jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@/platform/stores', () => jest.requireActual('@/platform/localStore'));
const traces: unknown[][] = [];
jest.mock('@/platform/tracing', () => ({
  PERFORMANCE_TRACE_SCHEMA: { api: { type: 'api' } },
  startManagedTrace: async ({ name }: { name: string }) => ({
    putMetric: (metric: string, value: number) => traces.push([name, metric, value]),
    stop: async ({ attributes }: { attributes: { status: string } }) =>
      void traces.push([name, attributes.status]),
  }),
  startHttpMetric: async () => ({ start: async () => undefined, stop: async () => undefined }),
}));

const api = { ...calls };
const T = 'T' as Token;

const JSON_HEADERS = {
  Accept: 'application/json; charset=utf-8',
  'Access-Control-Allow-Origin': '*',
  e_platform: 'mobile',
};
const HEADERS = {
  json: JSON_HEADERS,
  bearer: { ...JSON_HEADERS, Authorization: 'Bearer T' },
  device: { ...JSON_HEADERS, Authorization: 'Bearer T', uuid: 'device-1' },
  form: { Accept: JSON_HEADERS.Accept, Authorization: 'Bearer T' },
  open: { Accept: 'application/json', e_platform: 'mobile' },
};

const fetchMock = jest.fn<Promise<Response>, [string, RequestInit]>();
const answers = (body: unknown, status = 200) =>
  fetchMock.mockImplementation(
    async () => new Response(typeof body === 'string' ? body : JSON.stringify(body), { status }),
  );
const GOOD = { status: 200, message: 'Fine', data: [{ key: 'k1' }] };

beforeEach(() => {
  global.fetch = fetchMock as unknown as typeof fetch;
  fetchMock.mockReset();
  answers(GOOD);
  traces.length = 0;
});

type Case = [args: unknown[], request: string, headers: keyof typeof HEADERS, body?: object];
type Name = {
  [K in keyof typeof api]: (typeof api)[K] extends (...args: never[]) => unknown ? K : never;
}[keyof typeof api];

const call = (name: Name, args: unknown[]) =>
  (api[name] as unknown as (...args: unknown[]) => Promise<unknown>)(...args);

const user_timezones = 'Asia/Kolkata';
const PHONE = { device_type: 'android', device_id: 'D', fcm_token: 'F', app_version: '1.0' };
const DAY = { user_key: 'U', current_day: 57, module_key: 'M' };
const dayContent = (path: string): Case => [['U', 57, 'M', 'T', 'hindi'], `POST v11/${path}`, 'bearer', DAY];
const explorer = (path: string): Case => [
  ['U', 40, 'M', 'T', 48],
  `POST v11/${path}`,
  'bearer',
  { user_key: 'U', from_day: 40, module_key: 'M', to_day: 48 },
];
const SECTIONS = [
  ...['babyInfo', 'partnerInfo', 'request_received', 'myRequest', 'dailyProblem', 'oppositeStatusDetail'],
  ...['trustFactors', 'eventDetail', 'liveYogaDetail', 'weeklyExpertDetail'],
];

const CASES: Record<Exclude<Name, 'forgetDayContent' | 'forgetUserInfo' | 'isNewestUserInfo'>, Case> = {
  loginNewDataAPI: [
    [{ ...PHONE, mobile_number: '9198', country_code: '91', user_lang: 'hindi', ref_code: 'R' }],
    'POST v11/login',
    'json',
    {
      ...{
        mobile_number: '9198',
        device_type: 'android',
        device_id: 'D',
        fcm_token: 'F',
        app_version: '1.0',
      },
      ...{ user_timezones, country_code: '91', user_lang: 'hindi', ref_code: 'R' },
    },
  ],
  registerNewDataAPI: [
    [
      {
        ...{ ...PHONE, full_name: 'N', mobile_number: '9198', country_code: '91', user_lang: 'hindi' },
        ...{ ref_code: 'R', send_to: 'sms', user_type: '', lmp_date: '2025-01-31', city: undefined },
      },
    ],
    'POST v11/register',
    'json',
    {
      ...{ full_name: 'N', mobile_number: '9198', device_type: 'android', device_id: 'D', fcm_token: 'F' },
      ...{ app_version: '1.0', user_timezones, country_code: '91', user_lang: 'hindi', ref_code: 'R' },
      ...{ send_to: 'sms', user_type: 'pregnant', lmp_date: '2025-01-31' },
    },
  ],
  sendOtpDataAPI: [
    ['U', '9198', 'whatsapp', 'T'],
    'POST v11/send_opt',
    'bearer',
    { user_key: 'U', mobile_number: '9198', send_to: 'whatsapp' },
  ],
  verifyOtpDataAPI: [
    [
      {
        ...{ ...PHONE, mobile_number: '9198', otp_number: '1234', country_code: '91' },
        ...{ ref_code: 'R', meta_event_id: 'E' },
      },
      'T',
    ],
    'POST v11/verify_otp',
    'bearer',
    {
      ...{
        mobile_number: '9198',
        otp_number: '1234',
        device_type: 'android',
        device_id: 'D',
        fcm_token: 'F',
      },
      ...{ app_version: '1.0', country_code: '91', ref_code: 'R', user_timezones, meta_event_id: 'E' },
      ...{ madid: '', application_tracking_enabled: 0, advertiser_tracking_enabled: 0, os_version: '' },
      ...{ model_name: '', locale: '', screen_width: '', screen_height: '', screen_density: '' },
      ...{ external_storage_gb: '', free_space_external_storage: '' },
    },
  ],
  guestRegister: [
    [{ ...PHONE, user_lang: 'hindi', user_type: 'planner', lmp_date: '' }],
    'POST v11/guest-register',
    'json',
    {
      ...{ user_lang: 'hindi', user_type: 'planner', lmp_date: '', device_id: 'D', app_version: '1.0' },
      ...{ user_timezones, fcm_token: 'F', device_type: 'android' },
    },
  ],
  registerAPI: [
    [
      {
        ...{ ...PHONE, full_name: 'N', email: 'n@x.in', country_code: '91', mobile_number: '98' },
        ...{ password: 'P', city: 'Surat' },
      },
    ],
    'POST v11/register',
    'json',
    {
      ...{ full_name: 'N', email: 'n@x.in', mobile_number: '9198', password: 'P', city: 'Surat' },
      ...{ device_type: 'android', device_id: 'D', fcm_token: 'F', app_version: '1.0', country_code: '91' },
      user_timezones,
    },
  ],
  loginDataAPI: [
    [{ ...PHONE, user_name: 'N', password: 'P', country_code: '91' }],
    'POST v11/login',
    'json',
    {
      ...{ user_name: 'N', password: 'P', device_type: 'android', device_id: 'D', fcm_token: 'F' },
      ...{ app_version: '1.0', country_code: '91', user_timezones },
    },
  ],
  checkUserNameAPI: [
    ['n@x.in', '98'],
    'POST v11/check_username_api',
    'json',
    { email: 'n@x.in', mobile_number: '98' },
  ],
  sendForgotOtpDataAPI: [
    ['U', 'sms'],
    'POST v11/send_forgot_otp_api',
    'json',
    { user_key: 'U', send_to: 'sms' },
  ],
  verifyForgotOtpDataAPI: [
    ['U', '1234'],
    'POST v11/forgot_verify_otp_api',
    'json',
    { user_key: 'U', otp_number: '1234' },
  ],
  checkDeviceIdExists: [
    ['D', 'R'],
    'POST v11/check-device-id-exist',
    'json',
    { device_id: 'D', ref_code: 'R' },
  ],
  getDynamicLocation: [['https://where.example/me'], 'GET https://where.example/me', 'json'],
  getLanguageAPI: [[], 'GET v11/language', 'json'],
  getCityListBySearch: [['New Delhi/1?'], 'GET v11/search_city/New%20Delhi%2F1%3F', 'json'],

  userInfoAPI: [
    ['T', 'R', 'Z', 'no', 'F'],
    'POST v11/userinfo',
    'device',
    { ref_code: 'R', user_timezones: 'Z', response_request: SECTIONS, fcm_token: 'F' },
  ],
  userInfoAPI2: [
    ['T', 'R', 'Z', 'no', '?eventLang=hindi'],
    'POST v11/userinfo?eventLang=hindi',
    'device',
    { ref_code: 'R', user_timezones: 'Z', response_request: SECTIONS },
  ],
  userInfoAPIOnboard: [
    ['T', '', '', 'no', ''],
    'POST v11/userinfo',
    'device',
    { ref_code: '', user_timezones: '', response_request: ['eventDetail'], fcm_token: '' },
  ],

  updateProfileAPI: [
    [
      {
        ...{
          full_name: 'N',
          country_code: '91',
          countryName: 'India',
          stateCode: 'GJ',
          stateName: 'Gujarat',
        },
        ...{ cityName: 'Surat', is_declaration_accept: 1, declaration_accept_details: { device_id: 'D' } },
      },
      'T',
    ],
    'POST v11/updateprofile',
    'bearer',
    {
      ...{ full_name: 'N', country_code: '91', countryName: 'India', stateCode: 'GJ', stateName: 'Gujarat' },
      ...{ cityName: 'Surat', user_timezones, is_declaration_accept: 1 },
      declaration_accept_details: { device_id: 'D' },
    },
  ],
  changeLanguageAPI: [['T', 'marathi'], 'GET v11/changelanguage/marathi', 'bearer'],
  changePasswordAPI: [
    ['O', 'N', 'C', 'T'],
    'POST v11/change_password_api',
    'bearer',
    { old_password: 'O', new_password: 'N', confirm_password: 'C' },
  ],
  logoutAPI: [['T'], 'POST v11/logoutapi', 'bearer'],
  deleteUserProfileAccount: [['T', 'U'], 'POST v11/delete-user-profile', 'bearer', { user_key: 'U' }],
  rateReviewAPI: [
    ['U', 4, 'Good', 'T'],
    'POST v11/review_api',
    'bearer',
    { user_key: 'U', rating: 4, review_text: 'Good' },
  ],
  changePregnancyStatus: [
    ['planner', 'T'],
    'POST v11/change_pregnancy_status',
    'bearer',
    { user_type: 'planner' },
  ],
  upgradeToPregnant: [['pregnant', 'T'], 'GET v11/update_user_pregnancy_status/pregnant', 'bearer'],
  changeLMPDate: [
    ['U', '2025-01-31', 'T', 0, 'pregnant', 'hindi'],
    'POST v11/change_lmp_date_api',
    'bearer',
    {
      ...{ user_key: 'U', lmp_date: '2025-01-31', is_change_free_app_lmp: 0 },
      ...{ user_type: 'pregnant', user_lang: 'hindi' },
    },
  ],
  pauseResumeAppAPI: [['T', 'U'], 'GET v11/pause_app_api/U', 'bearer'],
  completeAppAPI: [
    ['U', 'upgrade_pregnant', '2025-01-31', '', '', 'T'],
    'POST v11/complete_app_api',
    'bearer',
    { user_key: 'U', request_type: 'upgrade_pregnant', lmp_date: '2025-01-31', rating: '', review_text: '' },
  ],
  getDesireBabyListAPI: [['T'], 'GET v11/desire_baby', 'bearer'],
  saveDesireBabyAPI: [
    ['1,2', '11,21', 'T'],
    'POST v11/save_desire_baby',
    'bearer',
    { desire_baby_activity: '1,2', desire_baby_activity_guns: '11,21' },
  ],
  pregnantActivityReport: [
    ['U', 1, 57, 'T'],
    'POST v11/pregnant_activity_report_api',
    'bearer',
    { user_key: 'U', from_day: 1, to_day: 57 },
  ],
  plannerActivityReport: [
    ['U', 1, 57, 'T'],
    'POST v11/planner_activity_report_api',
    'bearer',
    { user_key: 'U', from_day: 1, to_day: 57 },
  ],
  sendPartnerRequestAPI: [
    ['9198', 'T'],
    'POST v11/send_partner_request_api',
    'bearer',
    { mobile_number: '9198' },
  ],
  savePartnerAPI: [
    ['N', '98', '91', 'T'],
    'POST v11/save_partner_api',
    'bearer',
    { full_name: 'N', mobile_number: '9198', country_code: '91' },
  ],
  cancelSavePartnerAPI: [['K', 'T'], 'GET v11/cancel_request/K', 'bearer'],
  acceptRejectParentRequestAPI: [
    ['K', 'Rejected', 'T'],
    'POST v11/accept_reject_request_api',
    'bearer',
    { key: 'K', status: 'Rejected' },
  ],

  appModuleAPI: [
    ['U', 57, 'T', ''],
    'POST v11/appmodule_api',
    'bearer',
    { user_key: 'U', current_day: 57, response_request: '' },
  ],
  dearMomAPILocal: dayContent('dear_mom_api'),
  veduvasamvadAPILocal: dayContent('veduvasamvad_api'),
  storyPaidAPILocal: dayContent('story_paid_api'),
  biographyAPILocal: dayContent('biography_api'),
  brainActivityAPILocal: dayContent('brain_activity_api'),
  activityAPILocal: dayContent('activity_api'),
  yogaAPILocal: dayContent('yoga_api'),
  prayerAPILocal: dayContent('prayer_api'),
  slokasaviaAPI: dayContent('slokasavia_api'),
  videoAPI: dayContent('video_api'),
  veduvasatsangAPILocal: dayContent('veduvasatsang_api'),
  coupleActivityAPI: dayContent('couple_activity_api'),
  guidedMeditationAPI: dayContent('guidedmeditation_api'),
  readingAPI: dayContent('reading_api'),
  plannerVideoAPI: dayContent('planner_video_api'),
  plannerYogaAPI: dayContent('planner_yoga_api'),
  dietAPI: dayContent('diet_api'),
  receipeAPI: dayContent('recipe_api'),
  nutritionAPI: dayContent('nutrition_api'),
  plannerDietAPI: dayContent('planner_diet_api'),
  plannerReceipeAPI: dayContent('planner_recipe_api'),
  plannerNutritionAPI: dayContent('planner_nutrition_api'),
  audioListAPI: dayContent('audio_list_api'),
  randomVideoYoutube: dayContent('random_video_api'),
  getTutorialListAPI: dayContent('tutorial_list_api'),
  veduvasamvadAPI: dayContent('veduvasamvad_api'),
  storyPaidAPI: dayContent('story_paid_api'),
  brainActivityAPI: dayContent('brain_activity_api'),
  activityAPI: dayContent('activity_api'),
  biographyAPI: dayContent('biography_api'),
  yogaAPI: dayContent('yoga_api'),
  prayerAPI: dayContent('prayer_api'),
  veduvasatsangAPI: dayContent('veduvasatsang_api'),
  storyExplorerListAPI: explorer('story_explorer_list'),
  activityExplorerListAPI: explorer('activity_explorer_list'),
  biographyExplorerListAPI: explorer('biography_explorer_list'),
  paryerExplorerListAPI: explorer('prayer_explorer_list'),
  veduvasatsangExplorerListAPI: explorer('veduvasatsang_explorer_list'),
  coupleActivityExplorerAPI: explorer('couple_activity_explorer_list'),
  readingExplorerAPI: explorer('reading_explorer_list'),
  completeActivityAPI: [
    [
      {
        ...{ ...DAY, completedKey: '', isLoveIt: '1', key: 'K', answerId: 3, is_done: '0', type: 'diet' },
        ...{ data_categories: 'IQ', module_name: 'diet_plan' },
      },
      'T',
    ],
    'POST v11/complete_activity',
    'bearer',
    {
      ...{ ...DAY, completedKey: '', isLoveIt: '1', key: 'K', answerId: 3, is_done: '0', type: 'diet' },
      ...{ data_categories: 'IQ', module_name: 'diet_plan' },
    },
  ],
  paidTipsDetailsAPI: [
    ['U', 57, 'T'],
    'POST v11/paid_tips_api',
    'bearer',
    { user_key: 'U', current_day: 57 },
  ],
  fruitsImageAPi: [
    ['U', 57, 'T'],
    'POST v11/fruits_images_api',
    'bearer',
    { user_key: 'U', current_day: 57 },
  ],
  getPregnancyDayInfo: [['T', 57], 'GET v11/getpregnancydaysapi/57', 'bearer'],
  getBabySizeAPI: [['T', 9], 'GET v11/getbabysizeapi/9', 'bearer'],
  DodadorBookAPI: [['T', 'hindi', 'planner'], 'GET v11/dodadorbookapi?lang=hindi', 'bearer'],
  dodadorBookDetailsAPI: [
    ['T', 'B', 'hindi', 'planner'],
    'POST v11/dodadorbookinfoapi?lang=hindi',
    'bearer',
    { book_key: 'B' },
  ],

  habitImprovmentListAPI: [['U', 57, 'M', 'T'], 'POST v11/habit_improvement_list_api', 'bearer', DAY],
  selectUserImprovmentHabitAPI: [
    ['U', 57, 'M', 'K', 'T', [{ assessment_key: 'A', option_name: 'option_2' }]],
    'POST v11/select_user_improvement_habit_api',
    'bearer',
    { ...DAY, key: 'K', assessment_detail: [{ assessment_key: 'A', option_name: 'option_2' }] },
  ],
  userHabitImprovmentData: [
    ['U', 57, 'M', 'T', 2],
    'POST v11/user_improvement_habit_data_api',
    'bearer',
    { ...DAY, habit_day: 2 },
  ],
  habitFeedbackListAPI: [['K', 'T'], 'POST v11/habit_feedback_list_api', 'bearer', { key: 'K' }],
  userHabitFeedbackAPI: [
    ['K', [{ feedback_key: 'F', answer_text: 'Yes' }], 'T'],
    'POST v11/user_habit_feedback_api',
    'bearer',
    { key: 'K', feedback_detail: [{ feedback_key: 'F', answer_text: 'Yes' }] },
  ],
  userHabitFeedbackAPIForSkip: [['K', 'T'], 'POST v11/user_habit_feedback_api', 'bearer', { key: 'K' }],
  saveUserModuleDiary: [
    [57, 'M', 'Text', 'T'],
    'POST v11/save_user_module_diary_api',
    'bearer',
    { user_course_day: 57, app_module_key: 'M', diary_text: 'Text' },
  ],
  getUserModuleDiary: [
    [10, 20, 'M', 'T'],
    'POST v11/get_user_module_diary_api',
    'bearer',
    { offset: 10, limit: 20, app_module_key: 'M' },
  ],
  updateDiaryData: [
    ['K', 'Text', 'T'],
    'POST v11/update_user_module_diary_api',
    'bearer',
    { user_diary_key: 'K', diary_text: 'Text' },
  ],
  removeDiaryData: [['K', 'T'], 'GET v11/delete_user_module_diary_api/K', 'bearer'],

  allScheduledClassesAndEvent: [
    [
      { is_paid: 'paid', list_type: 'event', timester: 2, required_fetch_data: ['event', 'yoga'] },
      ...['T', 'no', '?eventLang=hindi'],
    ],
    'POST v11/live_class_schedule_api?eventLang=hindi',
    'bearer',
    { is_paid: 'paid', list_type: 'event', timester: 2, required_fetch_data: ['event', 'yoga'] },
  ],
  liveYogaClassAPI: [['U', 2, 'T', 'no'], 'POST v11/live_yoga_api', 'bearer', { user_key: 'U', timester: 2 }],
  weeklyClassAPI: [['T', 'no'], 'GET v11/Weekly_expertclass_api', 'bearer'],
  getLandingScreenInfo: [['T', 'no'], 'GET v11/landing-screen-detail-api', 'device'],
  eventBannerAPI: [['T'], 'POST v11/eventbannerapi', 'bearer', { is_paid: 0 }],
  eventBannerSessionAPI: [
    ['T', 'paid', 'event'],
    'POST v11/eventbannerapi',
    'bearer',
    { is_paid: 'paid', list_type: 'event' },
  ],
  bookSeatAPIMain: [['T', 'E'], 'POST v11/bookseat_api', 'bearer', { event_key: 'E' }],
  getRecordedEventSlots: [
    ['E', '2025-01-31', 'T'],
    'POST v11/get_event_slot',
    'bearer',
    { event_key: 'E', slot_date: '2025-01-31' },
  ],
  bookEventSlots: [
    [
      {
        ...{ user_key: 'U', event_key: 'E', slot_date: '2025-01-31', slot_time: '10:00 AM' },
        recorded_event_key: 'B',
      },
      ...['T', '?eventLang=english'],
    ],
    'POST v11/book_event_slot?eventLang=english',
    'bearer',
    {
      ...{ user_key: 'U', event_key: 'E', slot_date: '2025-01-31', slot_time: '10:00 AM' },
      recorded_event_key: 'B',
    },
  ],
  getRecordedEventForNow: [['T', 'hindi'], 'GET v11/now_recoded_event_api/hindi', 'bearer'],
  trackRecordedEventAPI: [[90, 'T'], 'POST v11/track_recorded_event', 'bearer', { watched_time: 90 }],
  sessionCategoryAPI: [['T'], 'GET v11/sessionscategoryapi', 'bearer'],
  sessionDetailsAPI: [['T', 'C'], 'POST v11/sessiosndetailapi', 'bearer', { sessions_category_key: 'C' }],
  getScheduleOfBatchAPI: [['U', 'T'], 'POST v11/get_schedule_batch', 'bearer', { user_key: 'U' }],
  changeScheduleOfBatchAPI: [
    ['U', 'Y', '', 'T'],
    'POST v11/change_batch',
    'bearer',
    { user_key: 'U', yoga_batch_key: 'Y', weekly_batch_key: '' },
  ],
  classWatchAPi: [
    ['event', 'laptop', 'C', 'E', 'R', 'T'],
    'POST v11/class_watch_request_api',
    'bearer',
    {
      ...{ class_type: 'event', watch_in: 'laptop' },
      requestData: { class_key: 'C', event_key: 'E', recoded_category: 'R' },
    },
  ],
  getYogaExpertList: [['T'], 'GET v11/list_yoga_expert', 'bearer'],
  getYogaQuestionList: [
    ['0', '100', 'owned', 'T'],
    'POST v11/list_yoga_question',
    'bearer',
    { offset: '0', limit: '100', list_type: 'owned' },
  ],
  getCommentOfYogaQuestionList: [
    ['K', '0', '100', 'T'],
    'POST v11/list_yoga_question_comment',
    'bearer',
    { key: 'K', offset: '0', limit: '100' },
  ],
  addCommentForYogaQuestion: [
    ['K', 'Thanks', 'T'],
    'POST v11/add_yoga_question_comment',
    'bearer',
    { key: 'K', comments: 'Thanks' },
  ],
  postYogaQuestionAPI: [
    [
      {
        ...{ teacher_key: 'E', yoga_question: 'How?', is_public: '1' },
        media_file: { uri: 'file:///a.jpg', name: 'a.jpg', type: 'image/jpeg' },
      },
      'T',
    ],
    'POST v11/post_yoga_question',
    'form',
    { teacher_key: 'E', yoga_question: 'How?', is_public: '1', media_file: 'a.jpg' },
  ],

  dataNotFoundAPI: [
    [57, 'puzzle', 'T'],
    'POST v11/data_not_found_request_api',
    'bearer',
    { current_day: 57, segment_name: 'puzzle' },
  ],
  notificationListAPI: [['T'], 'GET v11/notification_list_api', 'bearer'],
  readNotificationAPI: [['T', 7], 'GET v11/read_notification_api/7', 'bearer'],
  getPlanningQuizeList: [['T'], 'GET v11/planing_quiz_list', 'bearer'],
  getPlanningQuizResult: [
    ['T', { quiz_detail: [] }],
    'POST v11/planing_quiz_result',
    'bearer',
    { quiz_detail: [] },
  ],
  getReferalAboutUs: [['T', 'A'], 'GET v11/agent_about_us_api/A', 'bearer'],
  getAppoinmentScheduleList: [
    ['A', '2025-01-31', 'B', 'T'],
    'POST v11/get_book_appointment_list_api',
    'bearer',
    { agent_key: 'A', appointment_date: '2025-01-31', user_appointment_key: 'B' },
  ],
  userBookAppoinment: [
    ['U', 'A', '2025-01-31', 'S', 'B', 'T'],
    'POST v11/user_book_appointment_api',
    'bearer',
    {
      ...{ user_key: 'U', agent_key: 'A', appointment_date: '2025-01-31' },
      ...{ appointment_key: 'S', user_appointment_key: 'B' },
    },
  ],
  cancelAppoinmentAPI: [
    ['B', 'T'],
    'POST v11/cancel_book_appointment_api',
    'bearer',
    { appointment_key: 'B' },
  ],
  getMyBookingList: [['T'], 'GET v11/my_book_appointment_api', 'bearer'],
  connectWithCounsellor: [['T'], 'GET v11/connect_with_counselor_api', 'bearer'],
  appUserMediaReviewAPI: [
    ['T'],
    'POST v11/app_user_media_review_api',
    'bearer',
    { offset: 0, limit: 10, review_media_type: 'video' },
  ],
  getAboutdodadorapi: [['T'], 'GET v11/get_about_dodador_api', 'bearer'],

  authLogin: [
    [{ phone: '9198', country_code: '91', name: 'N' }],
    'POST community/v1/community-mobile-app-login',
    'json',
    { phone: '9198', country_code: '91', name: 'N' },
  ],
  getCommunityCatagories: [['T'], 'GET community/v1/user-subscribed-categories', 'bearer'],
  getAllPost: [['T', 2], 'GET community/v1/posts?page=2', 'bearer'],
  getPostCatagories: [['C', 'T', 2], 'GET community/v1/posts/category/C?page=2', 'bearer'],
  getYourPost: [['U', 2], 'GET community/v1/community-user/U?page=2', 'json'],
  getPostComment: [['P', 'T', 2], 'GET community/v1/posts/P/comments?page=2', 'bearer'],
  addComment: [
    ['T', { content: 'Hi', post_key: 'P' }],
    'POST community/v1/community-comments',
    'bearer',
    { content: 'Hi', post_key: 'P' },
  ],
  addlike: [
    ['T', { reactable_key: 'P', reactable_type: 'post', type: 'like' }],
    'POST community/v1/community-reactions',
    'bearer',
    { reactable_key: 'P', reactable_type: 'post', type: 'like' },
  ],
  addPost: [[new FormData(), 'T'], 'POST community/v1/community-posts', 'form', {}],
  delPost: [['P', 'T'], 'POST community/v1/community-posts/P', 'bearer'],
  getWorkshopData: [['calm'], 'GET workshop/v1/get-workshops/calm', 'open'],
  getPollData: [['calm'], 'GET workshop/v1/get-workshop-poll/calm/1', 'open'],
};

const bodyOf = (body: RequestInit['body']) =>
  body instanceof FormData
    ? Object.fromEntries(body as unknown as Iterable<[string, unknown]>)
    : typeof body === 'string'
      ? JSON.parse(body)
      : undefined;

test.each(Object.entries(CASES) as [keyof typeof CASES, Case][])(
  '%s sends its request and gives back the answer',
  async (name, [args, request, headers, body]) => {
    const said = { status: 200, message: 'Fine', beside: 'k1' };
    answers(said);
    const answer = await call(name, args);

    expect(fetchMock).toHaveBeenCalledTimes(1);
    const [url, sent] = fetchMock.mock.calls[0]!;
    const host = / (community|workshop)\//.test(request)
      ? 'https://www.tavomi.example/'
      : 'https://api.tavomi.example/';
    expect(`${sent.method} ${url.replace(host, '')}`).toBe(request);
    expect(bodyOf(sent.body)).toEqual(body);
    const type = body && headers !== 'form' ? { 'Content-Type': 'application/json' } : {};
    expect(sent.headers).toEqual({ ...HEADERS[headers], ...type });
    expect(answer).toEqual(name === 'connectWithCounsellor' ? { statusCode: 200, data: said } : said);
  },
);

test('changeLMPDate leaves out what it is not given', async () => {
  await api.changeLMPDate('U', '2025-01-31', T);
  expect(bodyOf(fetchMock.mock.calls[0]![1].body)).toEqual({ user_key: 'U', lmp_date: '2025-01-31' });
});

test('the one-time password goes with what is known of the phone', async () => {
  await LocalStore.set('@pn_advertising_id', 'AD');
  await LocalStore.set('application_tracking_enabled', '1');
  await call('verifyOtpDataAPI', CASES.verifyOtpDataAPI[0]);
  expect(bodyOf(fetchMock.mock.calls[0]![1].body)).toMatchObject({
    madid: 'AD',
    application_tracking_enabled: 1,
    advertiser_tracking_enabled: 0,
  });
});

describe('a request that fails', () => {
  const PLAIN = () => api.bookSeatAPIMain(T, 'E');
  const TRACED = () => api.appModuleAPI('U', 57, T);

  test.each([
    ["HTTP 500 with the server's words", { status: 500, message: 'Try later' }, 500, 'Try later'],
    ['HTTP 401', { status: 401 }, 401, expect.any(String)],
    ['a page instead of JSON', '<html>Sign in to this network</html>', 200, expect.any(String)],
    ['an empty body', '', 200, expect.any(String)],
    ['a list', [], 200, expect.any(String)],
  ])('%s: no status of its own', async (_, body, status, message) => {
    answers(body, status);
    for (const ask of [PLAIN, TRACED]) {
      const answer = await ask();
      expect(answer.status).toBeUndefined();
      expect(answer).toMatchObject({ message, response: { status } });
    }
    expect(traces).toContainEqual(['app_module_api', 'response_code', status]);
    expect(traces).toContainEqual(['app_module_api', 'error']);
  });

  test('no connection: a message and no response', async () => {
    fetchMock.mockRejectedValue(new TypeError('Network request failed'));
    expect(await PLAIN()).toEqual({ message: expect.any(String) });
    expect(await TRACED()).toEqual({ message: expect.any(String) });
    expect(traces).toEqual([['app_module_api', 'error']]);
    expect(await api.connectWithCounsellor(T)).toEqual({
      statusCode: 0,
      error: { message: expect.any(String) },
    });
  });

  test('the message is in her language', async () => {
    await LocalStore.set('selected_language', 'gujarati');
    fetchMock.mockRejectedValue(new TypeError('Network request failed'));
    expect((await PLAIN()).message).toContain('ઇન્ટરનેટ');
  });

  test('a slow answer is waited for, up to a minute', async () => {
    const minute = new AbortController();
    const wait = jest.spyOn(AbortSignal, 'timeout').mockReturnValue(minute.signal);
    const answerAfter = (ms: number) =>
      fetchMock.mockImplementation(
        (_, { signal }) =>
          new Promise((resolve, reject) => {
            setTimeout(() => resolve(new Response(JSON.stringify(GOOD))), ms);
            signal!.addEventListener('abort', () => reject(signal!.reason));
          }),
      );
    answerAfter(100);
    expect(await PLAIN()).toEqual(GOOD);

    answerAfter(1000);
    const lost = PLAIN();
    minute.abort();
    expect(await lost).toEqual({ message: expect.any(String) });
    expect(wait).toHaveBeenCalledWith(60_000);
    wait.mockRestore();
  });
});

test('a traced call reports its name, the HTTP status and the size of the answer', async () => {
  await api.appModuleAPI('U', 57, T);
  expect(traces).toEqual([
    ['app_module_api', 'response_code', 200],
    ['app_module_api', 'response_bytes', JSON.stringify(GOOD).length],
    ['app_module_api', 'success'],
  ]);
});

describe('an answer is remembered', () => {
  const LATER = { status: 200, message: 'Later' };
  let now = 0;
  beforeEach(async () => {
    jest.spyOn(Date, 'now').mockImplementation(() => now);
    now += 1_000_000;
    await api.weeklyClassAPI(T, 'no');
    answers(LATER);
  });
  afterEach(() => jest.restoreAllMocks());

  test.each([
    ['"yes" within two minutes', 119_999, T, 'yes', GOOD],
    ['"yes" after two minutes', 120_000, T, 'yes', LATER],
    ['"no"', 0, T, 'no', LATER],
    ['another user', 0, 'T2' as Token, 'yes', LATER],
  ] as const)('%s', async (_, passed, token, memo, expected) => {
    now += passed;
    expect(await api.weeklyClassAPI(token, memo)).toEqual(expected);
  });

  test('a failure leaves it as it is; a refusal replaces it', async () => {
    answers('', 500);
    await api.weeklyClassAPI(T, 'no');
    expect(await api.weeklyClassAPI(T, 'yes')).toEqual(GOOD);
    answers({ status: 401 });
    await api.weeklyClassAPI(T, 'no');
    answers(LATER);
    expect(await api.weeklyClassAPI(T, 'yes')).toEqual({ status: 401 });
  });
});

describe('the content of a day is kept on the phone', () => {
  const key = 'https://api.tavomi.example/v11/yoga_api_9_hindi';
  const open = (user = 'U', lang = 'hindi') => api.yogaAPILocal(user, 9, 'M', T, lang);
  beforeEach(() => LocalStore.set(key, ''));

  test('until it is forgotten, and only for the user and language that fetched it', async () => {
    await open();
    fetchMock.mockRejectedValue(new Error('offline'));
    expect(await open()).toEqual(GOOD);
    expect((await open('U', 'english')).status).toBeUndefined();
    expect((await open('V')).status).toBeUndefined();
    await api.forgetDayContent('https://api.tavomi.example/v11/yoga_api', 9, 'hindi');
    expect((await open()).status).toBeUndefined();
  });

  test('unless she has changed it while it was on its way', async () => {
    let arrives = (_: Response) => {};
    fetchMock.mockReturnValueOnce(new Promise((resolve) => (arrives = resolve)));
    const opened = open();
    await new Promise(setImmediate);
    await api.forgetDayContent('https://api.tavomi.example/v11/yoga_api', 9, 'hindi');
    arrives(new Response(JSON.stringify(GOOD)));
    expect(await opened).toEqual(GOOD);
    expect(await LocalStore.get(key)).toBe('');
  });

  test('until her course moves', async () => {
    await open();
    answers({ status: 400 });
    await api.changeLMPDate('U', '2026-01-17', T);
    expect(await open()).toEqual(GOOD);
    answers({ status: 200 });
    await api.changeLMPDate('U', '2026-01-17', T);
    expect(await open()).toEqual({ status: 200 });
  });

  test('for a month; after that it serves offline until another day is kept', async () => {
    await open();
    const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 31 * 86_400_000);
    fetchMock.mockRejectedValueOnce(new Error('offline'));
    expect(await open()).toEqual(GOOD);
    answers({ ...GOOD, message: 'Newer' });
    await api.yogaAPILocal('U', 10, 'M', T, 'hindi');
    await new Promise(setImmediate);
    expect(await LocalStore.get(key)).toBe('');
    expect(await LocalStore.get(key.replace('9', '10'))).toContain('Newer');
    later.mockRestore();
  });

  test('only when it is good', async () => {
    for (const stored of ['{"status":200}', 'not JSON', 'null']) {
      await LocalStore.set(key, stored);
      answers({ status: 401 });
      expect(await open()).toEqual({ status: 401 });
    }
    for (const data of [undefined, null, [], '', {}, [null]]) {
      answers({ status: 200, data });
      expect((await open()).data ?? []).toEqual([]);
    }
    answers({ status: 200, data: [{ title: null, file_url: null, OpinionDetail: null, is_like: null }] });
    expect((await open()).data).toHaveLength(1);
    answers(GOOD);
    expect(await open()).toEqual(GOOD);
  });

  test('but a letter or a story is always asked for', async () => {
    await api.storyPaidAPILocal('U', 9, 'M', T, 'hindi');
    await api.storyPaidAPILocal('U', 9, 'M', T, 'hindi');
    expect(fetchMock).toHaveBeenCalledTimes(2);
  });

  test('a book likewise, for its reader, her language and programme', async () => {
    const read = (token: Token, type: string) => api.dodadorBookDetailsAPI(token, 'B2', 'hindi', type);
    answers({ status: 200, data: [{ thumbnail_image: 'a.png' }, { thumbnail_image: null }] });
    expect((await read(T, 'planner')).data).toEqual([{ thumbnail_image: 'a.png' }]);
    await read(T, 'planner');
    expect(fetchMock).toHaveBeenCalledTimes(1);
    await read(T, 'pregnant');
    await read('T2' as Token, 'planner');
    expect(fetchMock).toHaveBeenCalledTimes(3);
  });
});
