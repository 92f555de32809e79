/*
 * Makes the calls of the app's API module against a local server, once as a pregnant user and once
 * as a planner, and expects content from each. The modules that need a device are mocked, and
 * fetch is replaced so that requests reach the test server with the name of a world in a header.
 * One function lays out the calls in order for a given user; the test awaits them one by one,
 * because later calls use what earlier ones have left on the server. Answers that are wrong or
 * empty are gathered and shown together at the end.
 */
import * as api from '@/api';
import type { Token } from '@/domain/records/token';
import type { UserRecord } from '@/domain/records/user';

import { startServer, type Running } from './server';
import { serverControl } from './testClient';

// Jest lifts these mocks above the imports, so the API module already finds them when it loads.
jest.mock('@/platform/device', () => ({
  getDeviceIdPn: async () => 'phone',
  timeZone: () => 'Asia/Kolkata',
}));
// Puts a small blob in place of the file, of which only name and type are used. The uri that a
// call gives is not opened, so it need not exist.
jest.mock('@/platform/formFile', () => ({
  appendFile: async (form: FormData, field: string, file: { name: string; type: string }) =>
    form.append(field, new Blob(['picture'], { type: file.type }), file.name),
}));
// Keeps nothing: what is set here does not come back from a later get, so each call has to be
// given its token and keys.
jest.mock('@/platform/stores', () => ({ LocalStore: { get: async () => '', set: async () => undefined } }));
jest.mock('@/platform/tracing', () => ({ PERFORMANCE_TRACE_SCHEMA: { api: {} } }));

let server: Running;
/**
 * Read at each request, not when fetch is replaced, so a test can choose its world after beforeAll
 * has run.
 */
let world = '';
/**
 * Kept from before the replacement: the new fetch would otherwise call itself without end, and
 * afterAll could not put the old one back.
 */
const realFetch = fetch;
beforeAll(async () => {
  // Port 0 lets the system choose a free port, so the address is known only from the running
  // server.
  server = await startServer({ port: 0 });
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  global.fetch = (url, init) =>
    realFetch(String(url).replace(/^https:\/\/[^/]+/, server.url), {
      ...init,
      headers: { ...init?.headers, 'x-world': world },
    });
});
afterAll(async () => {
  global.fetch = realFetch;
  await server.close();
});

/**
 * The names left out need no entry in the table below. Any other new export of the API module
 * without an entry there fails the type check, so a call cannot be forgotten.
 */
type Call = Exclude<
  keyof typeof api,
  'FRESH' | 'forgetDayContent' | 'forgetUserInfo' | 'isNewestUserInfo' | 'getDynamicLocation'
>;

/** Every call of the app in an order in which each finds what it needs; the last ones end her account. */
function callsOf(
  { token, user_key, user_type = '', user_lang = '', mobile_number }: UserRecord,
  control: ReturnType<typeof serverControl>,
) {
  // The day whose content is asked for; it is also the last day of the reports, which run from 50
  // to 57.
  const day = 57;
  // The number of the newcomer. No entry before registerNewDataAPI registers it, and the one-time
  // codes are looked up under it.
  const fresh = '919811111111';
  const phone = { device_type: 'android', device_id: 'new', fcm_token: '', app_version: '1.0.0' };
  // 86,400,000 ms are one day. The first ten characters of the ISO text are the date, in UTC.
  const tomorrow = new Date(Date.now() + 86_400_000).toISOString().slice(0, 10);
  // Sixty days back: 60 / 7 is about 8.6, so she is in the ninth week.
  const lmp = new Date(Date.now() - 60 * 86_400_000).toISOString().slice(0, 10);
  const isPlanner = user_type === 'planner';
  // Each kind of user asks for an activity of her own kind; a record without a type is treated
  // like that of a pregnant user.
  const activity = isPlanner ? 'reading' : 'story';
  // As a constant this is a tuple, not a loose array, so it can be spread over the parameters of a
  // call and still be checked by type. For a pregnant user it reads: her key, 57, 'story', her
  // token, her language.
  const content = [user_key, day, activity, token, user_lang] as const;
  const range = [user_key, 1, activity, token, 9] as const;
  // The cast promises data even where an answer has none; a helper that then reads from it throws
  // and ends the test at that call.
  const data = async <T>(answer: Promise<{ data?: T }>) => (await answer).data as T;
  // The community calls take the token from this login, not the one the user was created with.
  // Each logs in anew, so none depends on another's token.
  const member = async () =>
    (await api.authLogin({ phone: mobile_number, country_code: '91', name: 'Asha' })) as { token: Token };
  // Takes the first question of her own, so the entries that use it have to stand after
  // postYogaQuestionAPI.
  const question = async () => (await data(api.getYogaQuestionList('0', '9', 'owned', token)))[0]?.key;
  const form = (fields: Record<string, string>) => {
    const filled = new FormData();
    Object.entries(fields).forEach(([name, value]) => filled.append(name, value));
    return filled;
  };
  // Asks the server each time instead of keeping an answer, because the partner requests read from
  // it change between the calls.
  const info = () => data(api.userInfoAPI(token, '', '', 'no', ''));
  // Registers the newcomer and gives the key and token with which her code is sent and checked.
  // Three entries do this with the same number, so the server has to accept a repeated
  // registration.
  const pending = async () => {
    const answer = await api.registerNewDataAPI({
      ...{ ...phone, full_name: 'Mira', mobile_number: fresh, country_code: '91', user_lang: 'hindi' },
      ...{ ref_code: '', send_to: 'sms', user_type: 'pregnant', lmp_date: lmp, city: 'Pune' },
    });
    return answer.data as { token: Token; user_key: string };
  };

  // The order of the entries is the order of the calls, since an object keeps its text keys as
  // they were written. Each entry is a function, so building the table sends nothing. Move an
  // entry only after checking what it reads from the server and what later ones expect of it.
  const calls: Record<Call, () => Promise<unknown>> = {
    getLanguageAPI: () => api.getLanguageAPI(),
    getCityListBySearch: () => api.getCityListBySearch('pun'),
    // Stands before the registration, so it tries the login with a number that no call has
    // registered yet.
    loginNewDataAPI: () =>
      api.loginNewDataAPI({ ...phone, mobile_number: fresh, country_code: '91', user_lang: 'hindi' }),
    checkUserNameAPI: () => api.checkUserNameAPI('', fresh),
    checkDeviceIdExists: () => api.checkDeviceIdExists('new', ''),
    registerNewDataAPI: () => pending(),
    // Has a number of its own, so that it does not take the one with which verifyOtpDataAPI still
    // has to register.
    registerAPI: () =>
      api.registerAPI({
        ...{ ...phone, full_name: 'Mira', email: 'm@tavomi.example', country_code: '91' },
        ...{ mobile_number: '9822222222', password: 'secret', city: 'Pune' },
      }),
    sendOtpDataAPI: async () => {
      const { token: waiting, user_key: key } = await pending();
      return api.sendOtpDataAPI(key, fresh, 'whatsapp', waiting);
    },
    // The code is looked up only after the registration has been answered; asked for earlier, it
    // could be missing or belong to the registration before.
    verifyOtpDataAPI: async () => {
      const { token: waiting } = await pending();
      return api.verifyOtpDataAPI(
        {
          ...{ ...phone, mobile_number: fresh, otp_number: await control.codeFor(fresh) },
          ...{ country_code: '91', ref_code: '', meta_event_id: 'e' },
        },
        waiting,
      );
    },
    // The later device_id replaces the 'new' of the shared fields, so the guest is on a device of
    // her own.
    guestRegister: () =>
      api.guestRegister({
        ...{ ...phone, device_id: 'guest' },
        ...{ user_lang: 'english', user_type: 'pregnant', lmp_date: lmp },
      }),
    sendForgotOtpDataAPI: () => api.sendForgotOtpDataAPI(user_key, 'sms'),
    // Needs the code that the call before has sent to her number.
    verifyForgotOtpDataAPI: async () =>
      api.verifyForgotOtpDataAPI(user_key, await control.codeFor(String(mobile_number))),

    userInfoAPI: () => api.userInfoAPI(token, 'CLINIC', 'Asia/Kolkata', 'no', 'push'),
    userInfoAPI2: () => api.userInfoAPI2(token, '', '', 'no', '?eventLang=hindi'),
    userInfoAPIOnboard: () => api.userInfoAPIOnboard(token, '', '', 'no', ''),
    updateProfileAPI: () =>
      api.updateProfileAPI(
        {
          ...{ full_name: 'Asha P', country_code: '', countryName: '', stateCode: '', stateName: '' },
          cityName: 'Pune',
        },
        token,
      ),
    // The content calls below still ask in the language she was created with, because user_lang
    // was taken from her record at the start.
    changeLanguageAPI: () => api.changeLanguageAPI(token, 'gujarati'),
    changePasswordAPI: () => api.changePasswordAPI('', 'new', 'new', token),
    // Signs in with the password that the call before has set, so the two have to stay in this
    // order.
    loginDataAPI: () =>
      api.loginDataAPI({
        ...{ ...phone, device_id: 'phone', user_name: String(mobile_number), password: 'new' },
        country_code: '91',
      }),
    rateReviewAPI: () => api.rateReviewAPI(user_key, 4, 'Good', token),
    getDesireBabyListAPI: () => api.getDesireBabyListAPI(token),
    saveDesireBabyAPI: () => api.saveDesireBabyAPI('1', '10,12', token),

    // Both kinds of user make all the calls for content, so a pregnant user asks for
    // plannerVideoAPI too, and a planner for storyPaidAPI. The server has to answer either.
    appModuleAPI: () => api.appModuleAPI(user_key, day, token, ''),
    dearMomAPILocal: () => api.dearMomAPILocal(...content),
    veduvasamvadAPILocal: () => api.veduvasamvadAPILocal(...content),
    storyPaidAPILocal: () => api.storyPaidAPILocal(...content),
    biographyAPILocal: () => api.biographyAPILocal(...content),
    brainActivityAPILocal: () => api.brainActivityAPILocal(...content),
    activityAPILocal: () => api.activityAPILocal(...content),
    yogaAPILocal: () => api.yogaAPILocal(...content),
    prayerAPILocal: () => api.prayerAPILocal(...content),
    slokasaviaAPI: () => api.slokasaviaAPI(...content),
    videoAPI: () => api.videoAPI(...content),
    veduvasatsangAPILocal: () => api.veduvasatsangAPILocal(...content),
    coupleActivityAPI: () => api.coupleActivityAPI(...content),
    guidedMeditationAPI: () => api.guidedMeditationAPI(...content),
    readingAPI: () => api.readingAPI(...content),
    plannerVideoAPI: () => api.plannerVideoAPI(...content),
    plannerYogaAPI: () => api.plannerYogaAPI(...content),
    dietAPI: () => api.dietAPI(user_key, day, 'diet', token),
    receipeAPI: () => api.receipeAPI(user_key, day, 'diet', token),
    nutritionAPI: () => api.nutritionAPI(user_key, day, 'diet', token),
    plannerDietAPI: () => api.plannerDietAPI(user_key, day, 'diet', token),
    plannerReceipeAPI: () => api.plannerReceipeAPI(user_key, day, 'diet', token),
    plannerNutritionAPI: () => api.plannerNutritionAPI(user_key, day, 'diet', token),
    audioListAPI: () => api.audioListAPI(user_key, day, 'video', token),
    randomVideoYoutube: () => api.randomVideoYoutube(user_key, day, 'video', token),
    getTutorialListAPI: () => api.getTutorialListAPI(user_key, day, activity, token),
    // These name the activity themselves, where the Local ones above take it from the user's type:
    // a planner asks for 'story' here, but for 'reading' there.
    veduvasamvadAPI: () => api.veduvasamvadAPI(user_key, day, 'samvad', token),
    storyPaidAPI: () => api.storyPaidAPI(user_key, day, 'story', token),
    brainActivityAPI: () => api.brainActivityAPI(user_key, day, 'puzzle', token),
    activityAPI: () => api.activityAPI(user_key, day, 'activity', token),
    biographyAPI: () => api.biographyAPI(user_key, day, 'biography', token),
    yogaAPI: () => api.yogaAPI(user_key, day, 'yoga', token),
    prayerAPI: () => api.prayerAPI(user_key, day, 'prayer', token),
    veduvasatsangAPI: () => api.veduvasatsangAPI(user_key, day, 'satsang', token),
    storyExplorerListAPI: () => api.storyExplorerListAPI(...range),
    activityExplorerListAPI: () => api.activityExplorerListAPI(...range),
    biographyExplorerListAPI: () => api.biographyExplorerListAPI(...range),
    paryerExplorerListAPI: () => api.paryerExplorerListAPI(...range),
    veduvasatsangExplorerListAPI: () => api.veduvasatsangExplorerListAPI(...range),
    coupleActivityExplorerAPI: () => api.coupleActivityExplorerAPI(...range),
    readingExplorerAPI: () => api.readingExplorerAPI(...range),
    // Marks day 57 as done before the two reports below are read, and that day lies within their
    // range.
    completeActivityAPI: () =>
      api.completeActivityAPI(
        {
          ...{ user_key, completedKey: '', current_day: day, module_key: activity, isLoveIt: '0', key: 'k' },
          ...{ answerId: 0, is_done: '1', type: '', data_categories: 'EQ', module_name: 'pregnant_story' },
        },
        token,
      ),
    pregnantActivityReport: () => api.pregnantActivityReport(user_key, 50, 57, token),
    plannerActivityReport: () => api.plannerActivityReport(user_key, 50, 57, token),
    paidTipsDetailsAPI: () => api.paidTipsDetailsAPI(user_key, day, token),
    fruitsImageAPi: () => api.fruitsImageAPi(user_key, day, token),
    getPregnancyDayInfo: () => api.getPregnancyDayInfo(token, day),
    getBabySizeAPI: () => api.getBabySizeAPI(token, 9),
    habitImprovmentListAPI: () => api.habitImprovmentListAPI(user_key, day, 'habit', token),
    // Chooses the habit that the next calls read, rate and skip, all under the key habit_sleep.
    selectUserImprovmentHabitAPI: () =>
      api.selectUserImprovmentHabitAPI(user_key, day, 'habit', 'habit_sleep', token, [
        { assessment_key: 'habit_sleep_1', option_name: 'option_2' },
      ]),
    userHabitImprovmentData: () => api.userHabitImprovmentData(user_key, day, 'habit', token, 1),
    habitFeedbackListAPI: () => api.habitFeedbackListAPI('habit_sleep', token),
    userHabitFeedbackAPI: () =>
      api.userHabitFeedbackAPI('habit_sleep', [{ feedback_key: 'feedback_1', answer_text: 'Yes' }], token),
    userHabitFeedbackAPIForSkip: () => api.userHabitFeedbackAPIForSkip('habit_sleep', token),
    // Writes the note that the next three calls list, change and remove, under the same activity.
    saveUserModuleDiary: () => api.saveUserModuleDiary(day, activity, 'Dear baby', token),
    getUserModuleDiary: () => api.getUserModuleDiary(0, 10, activity, token),
    // The key of the note is made by the server, so it is read from the list first. With an empty
    // list the call throws here.
    updateDiaryData: async () => {
      const [note] = (await data(api.getUserModuleDiary(0, 10, activity, token))) as {
        user_diary_key: string;
      }[];
      return api.updateDiaryData(note!.user_diary_key, 'Dearest baby', token);
    },
    // Comes last of the four, because the list and the change need the note to be there still.
    removeDiaryData: async () => {
      const [note] = (await data(api.getUserModuleDiary(0, 10, activity, token))) as {
        user_diary_key: string;
      }[];
      return api.removeDiaryData(note!.user_diary_key, token);
    },

    allScheduledClassesAndEvent: () =>
      api.allScheduledClassesAndEvent(
        {
          ...{ is_paid: 'paid', list_type: 'event', timester: 1 },
          required_fetch_data: ['event', 'yoga', 'expert_class'],
        },
        token,
        'no',
      ),
    liveYogaClassAPI: () => api.liveYogaClassAPI(user_key, 1, token, 'no'),
    weeklyClassAPI: () => api.weeklyClassAPI(token, 'no'),
    getLandingScreenInfo: () => api.getLandingScreenInfo(token, 'no'),
    eventBannerAPI: () => api.eventBannerAPI(token, 'paid', 'no'),
    eventBannerSessionAPI: () => api.eventBannerSessionAPI(token, 0, 'event'),
    getWorkshopData: () => api.getWorkshopData('calm'),
    getPollData: () => api.getPollData('calm'),
    bookSeatAPIMain: () => api.bookSeatAPIMain(token, 'workshop_bond'),
    getRecordedEventSlots: () => api.getRecordedEventSlots('workshop_recorded', tomorrow, token),
    // Books a slot on the day whose slots were just listed. Late in the UTC day that date has
    // already begun in Asia/Kolkata, but 10:00 PM is still to come there.
    bookEventSlots: () =>
      api.bookEventSlots(
        {
          ...{ user_key, event_key: 'workshop_recorded', slot_date: tomorrow, slot_time: '10:00 PM' },
          recorded_event_key: '',
        },
        token,
      ),
    getRecordedEventForNow: () => api.getRecordedEventForNow(token, 'marathi'),
    trackRecordedEventAPI: () => api.trackRecordedEventAPI('00:01:00', token),
    sessionCategoryAPI: () => api.sessionCategoryAPI(token),
    sessionDetailsAPI: () => api.sessionDetailsAPI(token, 'sessions_yoga'),
    getScheduleOfBatchAPI: () => api.getScheduleOfBatchAPI(user_key, token),
    changeScheduleOfBatchAPI: () => api.changeScheduleOfBatchAPI(user_key, 'yoga_evening', '', token),
    classWatchAPi: () => api.classWatchAPi('live_yoga', 'laptop', 'k', '', '', token),
    getYogaExpertList: () => api.getYogaExpertList(token),
    // Sends a picture along, so the request goes through the mocked appendFile.
    postYogaQuestionAPI: () =>
      api.postYogaQuestionAPI(
        {
          ...{ teacher_key: 'teacher_1', yoga_question: 'May I bend?', is_public: '0' },
          media_file: { uri: 'file:///a.png', name: 'a.png', type: 'image/png' },
        },
        token,
      ),
    getYogaQuestionList: () => api.getYogaQuestionList('0', '100', 'owned', token),
    // The key is fetched before the comment is sent; the call after it reads the comments of that
    // same first question.
    addCommentForYogaQuestion: async () => api.addCommentForYogaQuestion(await question(), 'Forwards', token),
    getCommentOfYogaQuestionList: async () =>
      api.getCommentOfYogaQuestionList(await question(), '0', '9', token),

    dataNotFoundAPI: () => api.dataNotFoundAPI(day, 'story', token),
    notificationListAPI: () => api.notificationListAPI(token),
    readNotificationAPI: () => api.readNotificationAPI(token, 1),
    getPlanningQuizeList: () => api.getPlanningQuizeList(token),
    getPlanningQuizResult: () =>
      api.getPlanningQuizResult(token, { quiz_detail: [{ quiz_key: 'quiz_1', answer_key: 'answer_2' }] }),
    getReferalAboutUs: () => api.getReferalAboutUs(token, 'agent_1'),
    getAppoinmentScheduleList: () => api.getAppoinmentScheduleList('agent_1', tomorrow, '', token),
    userBookAppoinment: () => api.userBookAppoinment(user_key, 'agent_1', tomorrow, '10:30 AM', '', token),
    getMyBookingList: () => api.getMyBookingList(token),
    // Cancels the first booking in her list, so userBookAppoinment has to come before it.
    cancelAppoinmentAPI: async () =>
      api.cancelAppoinmentAPI((await data(api.getMyBookingList(token)))[0]?.user_appointment_key, token),
    // Hands on only the inner data, so the test looks for status and content one level deeper than
    // in the other answers.
    connectWithCounsellor: async () => (await api.connectWithCounsellor(token)).data,
    appUserMediaReviewAPI: () => api.appUserMediaReviewAPI(token),
    getAboutdodadorapi: () => api.getAboutdodadorapi(token),
    DodadorBookAPI: () => api.DodadorBookAPI(token, 'hindi', user_type),
    dodadorBookDetailsAPI: () => api.dodadorBookDetailsAPI(token, 'book_start', 'hindi', user_type),

    authLogin: member,
    getCommunityCatagories: async () => api.getCommunityCatagories((await member()).token),
    // Goes out as a form, unlike the comment and the like below, which are plain objects.
    addPost: async () =>
      api.addPost(
        form({ image_path: '', category_key: 'category_moms', content: 'Hello' }),
        (await member()).token,
      ),
    getAllPost: async () => api.getAllPost((await member()).token, 1),
    getPostCatagories: async () => api.getPostCatagories('category_moms', (await member()).token, 1),
    getYourPost: () => api.getYourPost(user_key, 1),
    addComment: async () => api.addComment((await member()).token, { content: 'Nice', post_key: 'post_1' }),
    getPostComment: async () => api.getPostComment('post_1', (await member()).token, 1),
    addlike: async () =>
      api.addlike((await member()).token, { reactable_key: 'post_1', reactable_type: 'post', type: 'like' }),
    // Looks for the post among her own, not by a fixed key such as post_1, which the comment and
    // like calls use. It stands last of these, so addPost has run by then.
    delPost: async () => {
      const mine = await data(api.getYourPost(user_key, 1));
      return api.delPost(mine.data?.[0]?.post_key ?? '', (await member()).token);
    },

    sendPartnerRequestAPI: () => api.sendPartnerRequestAPI('919833333333', token),
    savePartnerAPI: () => api.savePartnerAPI('Arjun', '9833333333', '91', token),
    // Withdraws the request that the calls before have sent; its key is known only from her user
    // info, which is read anew.
    cancelSavePartnerAPI: async () => {
      const sent = (await info()).myRequest as { key: string };
      return api.cancelSavePartnerAPI(sent.key, token);
    },
    // No call above sends her a request. It has to be there from the start, which is why the test
    // creates her with invited set.
    acceptRejectParentRequestAPI: async () => {
      const received = (await info()).request_received as { key: string };
      return api.acceptRejectParentRequestAPI(received.key, 'Completed', token);
    },

    pauseResumeAppAPI: () => api.pauseResumeAppAPI(token, user_key),
    changeLMPDate: () => api.changeLMPDate(user_key, lmp, token, 0, 'pregnant'),
    // Makes her a planner, so that the next call has someone to upgrade. Both stand behind the
    // calls for content, which expect the type she was created with.
    changePregnancyStatus: () => api.changePregnancyStatus('planner', token),
    upgradeToPregnant: () => api.upgradeToPregnant('pregnant', token),
    completeAppAPI: () => api.completeAppAPI(user_key, 'external_link', '', '', '', token),
    // Logs out another user, made for this alone, so that the token of the first still serves for
    // the deletion below.
    logoutAPI: async () => api.logoutAPI((await control.createUser()).token),
    deleteUserProfileAccount: () => api.deleteUserProfileAccount(token, user_key),
  };
  // Pairs of name and function, so that a failure can be reported by the name of its call.
  return Object.entries(calls);
}

/**
 * Undefined, null, {} and [] are empty. Numbers, texts and booleans are not, so an is_newuser of
 * false counts as an answer.
 */
const isEmpty = (value: unknown): boolean =>
  value === undefined || (typeof value === 'object' && Object.keys(value ?? {}).length === 0);

test.each(['pregnant', 'planner'] as const)(
  'every call of the app finds an answer for a %s user',
  async (type) => {
    // Each kind of user has a world of its own, because both runs use the same fixed numbers and
    // keys. It is set before the first request goes out.
    world = type;
    const control = serverControl(server.url, world);
    const user = await control.createUser({ type, invited: true });
    const failed: unknown[] = [];
    // One after another on purpose: sent together, a note could be removed before it is written.
    for (const [name, call] of callsOf(user, control)) {
      const answer = (await call()) as {
        status?: number;
        data?: unknown;
        token?: string;
        categories?: unknown;
        questions?: unknown;
        is_newuser?: unknown;
      };
      // Takes the first field that is neither null nor undefined, since the calls put their
      // content in different places. An empty list in data is still taken, and then counts as
      // empty even if a token stands beside it.
      const content =
        answer?.data ?? answer?.categories ?? answer?.token ?? answer?.questions ?? answer?.is_newuser;
      // Some answers carry no status, so a missing one is accepted; a 404 is not. A call that
      // gives nothing at all is caught by the check for content.
      if (![undefined, 200, 201].includes(answer?.status) || isEmpty(content)) failed.push([name, answer]);
    }
    // Comparing the whole list prints each failed call with its answer, not just the first.
    expect(failed).toEqual([]);
  },
);
