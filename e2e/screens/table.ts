// Every screen of the app: how it is reached, and one thing that stands on it only when it works.
// The journeys walk this table in a browser, and the phone run on the phone.
import type { RouteName } from '@/core/navigation/routes';
import { ACTIVITIES, type Activity } from '@/domain/activities';

import { open, openFlow, type, type Her, type Step, type Words } from './steps';

/** The newcomer starts on an empty phone, the other two on their home screen. */
export type Visitor = 'newcomer' | 'pregnant' | 'planner';

/**
 * Walk plays a way in three parts: it brings the visitor to the row that `from` names, takes the
 * steps in order, then checks the route and the words. `from` means the first row of that route
 * which the same visitor has, so the plain way to a screen must stand before the ways that build
 * on it. A way that starts from its own route, such as the diary of DeaMomScreen, must not be that
 * first one, or it would look for itself without end. If she has no row for `from`, the walk
 * starts her at home without complaint.
 */
interface Way {
  /** Without it, the pregnant user and the planner. */
  who?: Visitor;
  /** Tells the ways to one route apart. */
  about?: string;
  /** Where the steps begin: where her first way to that route ends. Without it, where she starts. */
  from?: RouteName;
  /**
   * Text and patterns are pressed; a function is called instead, with the app, the server and her.
   * An empty list means that the screen comes without a press, as with HomeScreen or after a
   * splash. Walk.open runs a test's `beforeLast` just ahead of the last step, so the step that
   * brings the screen belongs at the end, and with an empty list that callback does not run at
   * all. No user is created for the newcomer, so `her` is undefined in her function steps and they
   * can use only the app and the server.
   */
  steps: Step[];
  /**
   * Looked for once the route is found in front. That check accepts the route's name at any depth
   * of the navigation path, and several ways can end on one route, so these words are what tells a
   * dialog from the screen beneath it: 'No diary entries yet' stands for the diary, while the name
   * DeaMomScreen fits both. Words that the previous screen already shows would let a press without
   * effect pass.
   */
  shows: Words;
}

/**
 * Ten digits, as she types them, without the country code. The server is asked for her code under
 * 919812300001, which is why OnboardingGujarati puts 91 in front. OtpVerificationScreen looks for
 * the same digits on the screen, so the typing, the check and the code have to share this one
 * constant.
 */
const newNumber = '9812300001';

/**
 * Two presses from home, the Tools entry and then the tool's label. The result is a complete list
 * of steps, so a row takes it as it is or spreads it ahead of more, as DetaileScreen does before
 * 'Fill the details'. The rows that use it have no `from`, because Tools is pressed where the
 * visitor starts.
 */
const tool = (name: string) => ['Tools', name];
/**
 * Both presses go by the beginning of a label, so whatever follows the name does not matter:
 * activity('Yoga') gives /^Activities/ and /^Yoga/. A name must therefore be long enough not to
 * begin another label on that screen. It enters the pattern unescaped, so a dot, a bracket or a
 * question mark in it would act as pattern syntax; the names in this table are made of letters and
 * spaces.
 */
const activity = (name: string) => [/^Activities/, new RegExp(`^${name}`)];
/**
 * Opens AuthNavigator directly at one of its inner screens. React Navigation reads `screen` from
 * the parameters of a nested navigator to choose the screen inside it; the Loginscreen rows leave
 * it out and get the navigator's own starting screen. The names are listed one by one so that a
 * misspelt one fails the type check and not the walk.
 */
const earlier = (
  screen:
    | 'Registerscreen'
    | 'ProminentScreen'
    | 'LanguageSelectionScreen'
    | 'PregnancyStatusSelection'
    | 'NewLMPSelectionScreen',
) => openFlow('AuthNavigator', () => ({ screen }));
/**
 * Parameters for LiveDemoClassVideoPreview. They are a function of her and not a fixed value
 * because the link comes out of the server's answer about her, which exists only after Walk.start
 * has created the user. If her information holds no recorded event, `video_url_event` is undefined
 * and nothing throws here.
 */
const recording = ({ info }: Her) => ({ video_url_event: info.recodedEvent?.recorded_link_1 });
/**
 * Takes an image that the server already knows, so that the rows for FullScreenImage and
 * FiltersScreen need no photo from a camera or a gallery. Each wraps it under the parameter name
 * its own screen reads, `image_url` or `image`. Without a recorded event the result is undefined.
 */
const picture = ({ info }: Her) => info.recodedEvent?.large_image;
/**
 * For the class screens that are opened with the whole information object as their parameters,
 * such as YogaSchedule and WeeklyLiveClassScreen. The counterpart `her` passes everything except
 * this object and the token, so the two are not interchangeable.
 */
const herself = ({ info }: Her) => info;
/**
 * Walk.start builds her from the fields of userContext plus `info` and `token`; this takes the two
 * away again, so a screen gets just the context fields as parameters. `_info` and `_token` are
 * named only to keep them out of the rest object. Analytics, which does need the token, picks it
 * by itself in its row.
 */
const her = ({ info: _info, token: _token, ...context }: Her) => context;
/** What an activity of her day is opened with. */
const launch = (code: Activity['code']) => (user: Her) => {
  // The code is typed by the activities themselves, so a misspelt one does not compile, and the
  // `!` relies on the list having an entry for it. Were there none, the destructuring would throw
  // when the step is taken, not when the table is loaded.
  const { position, endpoint } = ACTIVITIES.find((each) => each.code === code)!;
  // The `!` only quiets the compiler. An account without a current day would pass undefined on as
  // both days below, so this suits a user whose information carries one.
  const day = user.info.current_day!;
  // The context is spread first, so the four named parameters win over fields of the same name in
  // it. Both days get the same value, which opens the activity as one of the current day and not
  // of an earlier list. The position and the endpoint come from the entry in ACTIVITIES, so the
  // row for 'biography' follows when that entry changes.
  return { ...her(user), current_day: day, list_day: day, screenPosition: position, caching_key: endpoint };
};

/**
 * The Record type demands an entry for each route name, so a route added to the app does not
 * compile here until it has a way. The order counts within a list, where the first way of a
 * visitor is the one that `from` finds. It also counts for the newcomer: each of her rows begins
 * where her previous one ended, from SplashScreenNew to HomeScreen. Walk keeps no home state for
 * her, so it cannot put her back to replay an earlier row, as it can with the other two.
 */
const table: Record<RouteName, Way | Way[]> = {
  // A new user's way in, in its order
  SplashScreenNew: { who: 'newcomer', steps: [], shows: 'Begin Your Journey' },
  NewLanguageScreen: {
    who: 'newcomer',
    from: 'SplashScreenNew',
    // The first splash leads on by itself after five seconds, sooner than a slow look at it may end.
    steps: [],
    shows: 'English',
  },
  NewLMPPregnancySelectionScreen: {
    who: 'newcomer',
    from: 'NewLanguageScreen',
    steps: ['English', 'Continue'],
    shows: 'We are Pregnant',
  },
  NewLMPDateSelectionScreen: {
    who: 'newcomer',
    from: 'NewLMPPregnancySelectionScreen',
    steps: ['We are Pregnant', 'Continue'],
    shows: 'Select the date',
  },
  Loginscreen: [
    {
      who: 'newcomer',
      from: 'NewLMPDateSelectionScreen',
      steps: ['Tell us your week of pregnancy', /^Week:/, 'Week 12', /^Day:/, 'Day 3', 'Continue'],
      shows: /content for Week 12/,
    },
    {
      who: 'pregnant',
      about: 'the countries',
      steps: [openFlow('AuthNavigator'), /\+91/],
      shows: 'Afghanistan',
    },
    {
      who: 'pregnant',
      about: 'a message',
      steps: [openFlow('AuthNavigator'), type('Mobile Number', '98123'), 'Login'],
      shows: /valid mobile number/,
    },
  ],
  OtpVerificationScreen: {
    who: 'newcomer',
    from: 'Loginscreen',
    steps: [
      type('Mobile Number', newNumber),
      'Login',
      type('Name', 'Asha Patel'),
      type('City', 'sur'),
      'Surat',
      'Next',
      'Request OTP',
    ],
    shows: new RegExp(newNumber),
  },
  OnboardingGujarati: {
    who: 'newcomer',
    from: 'OtpVerificationScreen',
    steps: [type(/^Digit 1/, (server) => server.codeFor(`91${newNumber}`)), 'Tap to verify OTP'],
    shows: 'Every day with you shapes your baby',
  },
  HomeScreen: [
    {
      who: 'newcomer',
      from: 'OnboardingGujarati',
      steps: [
        'Let us begin',
        'Choose goals for my baby',
        'A bright mind (IQ)',
        'Make my plan',
        'Start my journey',
      ],
      shows: '11:00 AM - 11:45 AM',
    },
    { steps: [], shows: /Tap to start/ },
    {
      who: 'pregnant',
      about: 'the small player',
      from: 'SessionVideo',
      steps: ['Back', 'Close player'],
      shows: /Tap to start/,
    },
  ],

  // Other ways in
  Splashscreen: { steps: [openFlow('Splashscreen')], shows: /Companion for stress free pregnancy/ },
  OnboardingPlanning: {
    who: 'planner',
    steps: [open('OnboardingPlanning')],
    shows: 'A good beginning starts before pregnancy',
  },
  PregnancySelectionIntermidiate: {
    who: 'pregnant',
    steps: [
      openFlow('AuthNavigator'),
      type('Mobile Number', newNumber),
      'Login',
      type('Name', 'Asha Patel'),
      type('City', 'Zankhvav'),
      'Next',
    ],
    shows: 'We are Pregnant',
  },
  PregnancySelectionIntermidiateLMPNew: {
    who: 'pregnant',
    from: 'PregnancySelectionIntermidiate',
    steps: ['We are Pregnant', 'Continue'],
    shows: 'Select the date',
  },
  StepWizardScreen: {
    steps: [openFlow('IntermidiateNavigator')],
    shows: /^Yoga (and gentle exercise|for the two of us)$/,
  },
  GeneratingPlanScreen: {
    steps: [
      openFlow('IntermidiateNavigator', () => ({
        screen: 'GeneratingPlanScreen',
        params: { isFromScreen: 'StepWizardScreen' },
      })),
    ],
    shows: /^We are preparing a plan/,
  },
  OnboardingChooseStartScreen: {
    steps: [openFlow('IntermidiateChooseOption')],
    shows: /^Asha Patel, welcome/,
  },
  EditGoalScreen: { steps: ['Edit my goals'], shows: /^A (bright and curious mind|regular cycle)$/ },
  GeneratingPlanScreenDash: {
    from: 'EditGoalScreen',
    steps: [/^A (cheerful nature|closer bond)$/, 'Submit'],
    shows: /^We are preparing a plan/,
  },

  // The earlier onboarding
  Registerscreen: { who: 'pregnant', steps: [earlier('Registerscreen')], shows: 'Show password' },
  ProminentScreen: { who: 'pregnant', steps: [earlier('ProminentScreen')], shows: 'Prominent Disclosure' },
  LanguageSelectionScreen: { who: 'pregnant', steps: [earlier('LanguageSelectionScreen')], shows: 'ગુજરાતી' },
  PregnancyStatusSelection: {
    who: 'pregnant',
    steps: [earlier('PregnancyStatusSelection')],
    shows: 'A counsellor who listens',
  },
  NewLMPSelectionScreen: {
    who: 'pregnant',
    steps: [earlier('NewLMPSelectionScreen')],
    shows: 'Choose your LMP',
  },
  ProblemSeletion: { steps: [openFlow('ProblemListNavigator')], shows: 'Swollen feet' },

  // Home and menus
  DashboardHome: [
    { steps: [open('DashboardHome')], shows: /^your today.s \d+\/\d+ activities$/ },
    {
      who: 'pregnant',
      about: 'her wishes',
      from: 'DashboardHome',
      steps: ['Choose qualities for your baby'],
      shows: 'Tap on the box',
    },
    {
      who: 'pregnant',
      about: 'the languages',
      from: 'DashboardHome',
      steps: [/^Language/],
      shows: 'Choose your language',
    },
  ],
  TodaysActivityDash: { steps: [open('TodaysActivityDash')], shows: /^Your \d+ activities for day/ },
  MoreScreen: { steps: ['More'], shows: 'Log Out' },
  ShopScreen: { from: 'LandingScreen', steps: ['Learn'], shows: /view_mode=/ },
  ShopScreenTop: { steps: ['Shop'], shows: /view_mode=/ },
  TodayTipsScreen: { steps: [/^Activities/, "Today's Tip!"], shows: 'Tip of the day' },
  WebviewScreen: { from: 'MoreScreen', steps: ['About Us'], shows: /^https?:/ },
  WebviewScreenQuize: {
    steps: [
      open('WebviewScreenQuize', () => ({
        module_name: 'Quiz',
        redirect_url: 'https://www.tavomi.example/quiz',
      })),
    ],
    shows: 'https://www.tavomi.example/quiz',
  },

  // The day's activities
  DeaMomScreen: [
    { who: 'pregnant', steps: activity('Dear Mom'), shows: /^I heard your heart all night/ },
    {
      who: 'pregnant',
      about: 'her diary',
      from: 'DeaMomScreen',
      steps: ['Diary'],
      shows: 'No diary entries yet',
    },
    {
      who: 'pregnant',
      about: 'what comes next',
      from: 'DeaMomScreen',
      steps: ['Pick next activity'],
      shows: 'NEXT',
    },
  ],
  ModuleLandingScreen: [
    { who: 'pregnant', steps: activity('Yoga'), shows: 'Cat and cow' },
    { who: 'pregnant', about: 'the talks', steps: activity('Veduva Samvad'), shows: 'Month focus' },
    { who: 'planner', steps: activity('Guided meditation'), shows: 'The invitation' },
  ],
  PuzzleScreen: { who: 'pregnant', steps: activity('Puzzle'), shows: /^Which word of five letters/ },
  ModuleDetailsScreenOuter: [
    { who: 'pregnant', steps: activity('Story'), shows: 'The cracked pot' },
    { who: 'planner', steps: activity('Reading'), shows: 'Ninety days that matter' },
    {
      who: 'pregnant',
      about: 'a recipe',
      from: 'DietHome',
      steps: ['Recipe', 'Dinner', 'Vegetable khichdi'],
      shows: 'Watch how it is done',
    },
    {
      who: 'pregnant',
      about: 'a practice',
      from: 'ModuleLandingScreen',
      steps: ['Cat and cow'],
      shows: '00 : 00',
    },
  ],
  ModuleDetailsScreenExplore: [
    {
      who: 'pregnant',
      from: 'ModuleDetailsScreenOuter',
      steps: ['The lamp and the night'],
      shows: /^The sun was tired/,
    },
    {
      who: 'planner',
      from: 'ModuleDetailsScreenOuter',
      steps: ['Folic acid, simply told'],
      shows: /^The baby's spine takes shape/,
    },
  ],
  ModuleDetailsScreen: {
    who: 'pregnant',
    steps: [open('ModuleDetailsScreen', launch('biography'))],
    shows: 'Anandibai Joshi',
  },
  TabStackShlokaDuzir: { who: 'pregnant', steps: activity('Shloka'), shows: 'Shloka 1' },
  TabStackVideoAudio: [
    { who: 'pregnant', steps: activity('Video and music'), shows: 'Breathing with the lotus' },
    { who: 'planner', steps: activity('Music and video'), shows: 'A walk in the rain' },
  ],
  DietHome: [
    { steps: activity('Diet'), shows: /^(Soaked almonds|Walnuts)$/ },
    {
      who: 'pregnant',
      about: 'with its tips',
      from: 'DietHome',
      steps: ['How to do this activity'],
      shows: 'Soaked almonds',
    },
  ],
  TabStackDiet: { who: 'pregnant', from: 'DashboardHome', steps: [/^Diet/], shows: 'Soaked almonds' },
  TabStackDietPlanner: {
    who: 'planner',
    from: 'DashboardHome',
    steps: [/^Diet/],
    shows: 'Walnuts',
  },
  HabitImpromentAssesment: {
    who: 'planner',
    steps: [...activity('Habit'), 'Sleep before eleven', 'Submit'],
    shows: 'Around midnight',
  },
  HabitImprovmentFeedback: {
    who: 'planner',
    from: 'HabitImpromentAssesment',
    steps: ['Around midnight', 'Next', 'In another room', 'Submit'],
    shows: /Sleep before eleven is ready to go/,
  },
  GiveHabitFeedback: {
    who: 'planner',
    steps: [
      open('GiveHabitFeedback', () => ({
        habitFeebackMainKey: 'habit_sleep',
        feedbackList: [{ feedback_key: 'week', question: 'How did the week go?' }],
      })),
    ],
    shows: /How did the week go/,
  },

  // Programmes
  CourseScreen: { steps: ['Programs'], shows: 'Access Plan Dashboard' },
  DodadorCourse: { from: 'CourseScreen', steps: ['Explore'], shows: 'See the activities' },
  ChangeDayScreen: { who: 'pregnant', steps: ['Menu', 'Change Day'], shows: /^\d\d-\d\d-\d{4}$/ },
  LMPChangeScreen: { who: 'pregnant', steps: [open('LMPChangeScreen', her)], shows: /^\d\d-\d\d-\d{4}$/ },
  BabyQualitySelectionNew: { who: 'pregnant', steps: ['Menu', 'Change baby quality'], shows: 'Curious' },
  IntermidiateScreen: {
    who: 'pregnant',
    from: 'BabyQualitySelectionNew',
    steps: ['Curious', 'Done'],
    shows: /Preparing Your Systematic Course/,
  },
  GeneratingActivityScreen: {
    steps: [open('GeneratingActivityScreen', her)],
    shows: /^Your customized course/,
  },
  QuizPlannerScreen: { who: 'planner', steps: ['Begin Evaluation'], shows: 'How much do you weigh?' },
  QuizResultScreen: {
    who: 'planner',
    from: 'QuizPlannerScreen',
    steps: [
      type('kgs*', '60'),
      'Next',
      type('cm*', '160'),
      'Next',
      'Less than five',
      'Next',
      'Almost daily',
      'Next',
      'Four or more',
      'Next',
      'Restless',
      'Submit',
    ],
    shows: 'This needs your attention',
  },
  IntermidiateOptionFirst: {
    steps: [
      open('IntermidiateOptionFirst', ({ info, user_key, user_lang }) => ({
        user_key,
        user_lang,
        filteredEvents: info.eventDetail,
        recordedEvent: info.recodedEvent,
      })),
    ],
    shows: /Hey Mom/,
  },
  IntermidiateOptionScreen: { from: 'IntermidiateOptionFirst', steps: [], shows: /11:00 AM To 01:00 PM/ },
  ReportScreen: { steps: ['Menu', 'Report'], shows: 'Overall activity report' },

  // Learning and information
  LearnTabBottom: { steps: ['Learn'], shows: /^Now playing : Two minutes/ },
  Pnbook: { from: 'MoreScreen', steps: ['Dodador Book'], shows: 'For Dad' },
  PnBookDetailsSlider: { from: 'Pnbook', steps: ['First steps'], shows: 'Picture 1' },
  IntroductionScreen: [
    { from: 'MoreScreen', steps: ['What is Dodador?'], shows: 'What a day looks like' },
    {
      about: 'a picture',
      from: 'IntroductionScreen',
      steps: ['Image Journey', 'Show over the whole screen'],
      shows: 'Close',
    },
  ],
  SessionVideo: {
    who: 'pregnant',
    steps: [
      open('SessionVideo', () => ({ title: 'Live yoga class', externalRecordedWorkshopCategory: 'yoga' })),
    ],
    shows: /^\d+ viewers$/,
  },
  StoriesExplore: [
    { from: 'LearnTabBottom', steps: ['See 1000+ Reviews'], shows: 'Story 4' },
    { who: 'pregnant', about: 'a film', from: 'StoriesExplore', steps: ['Story 1'], shows: 'Controls' },
  ],
  QuickSolutions: { who: 'pregnant', steps: [/^Problems/, 'Morning sickness'], shows: 'Play video 1' },
  ParentingScreen: { from: 'CourseScreen', steps: ['Download App'], shows: 'Download Now' },

  // Classes
  LiveClassesDash: [
    { steps: [open('LiveClassesDash')], shows: /^Next class : \d/ },
    {
      who: 'pregnant',
      about: 'on a television',
      from: 'LiveClassesDash',
      steps: ['Watch on TV/Laptop'],
      shows: /^\d{6}$/,
    },
  ],
  LiveDailyYoga: { who: 'planner', steps: [/^Live Classes/, 'View Class Schedule'], shows: 'I agree' },
  WeeklyExpertSession: {
    who: 'pregnant',
    steps: [/^Live Classes/, 'View Class Schedule'],
    shows: 'Understanding your scans',
  },
  YogaSchedule: { who: 'pregnant', steps: [open('YogaSchedule', herself)], shows: 'Kavita Joshi' },
  TabStackLiveYoga: { who: 'pregnant', steps: [open('TabStackLiveYoga', herself)], shows: 'Kavita Joshi' },
  TabStackWeeklyClass: {
    from: 'DashboardHome',
    steps: [/^Live Classes/, 'weekly expert class'],
    shows: 'Understanding your scans',
  },
  LiveYogaClassScreen: { steps: [open('LiveYogaClassScreen', herself)], shows: 'Kavita Joshi' },
  WeeklyLiveClassScreen: {
    steps: [open('WeeklyLiveClassScreen', herself)],
    shows: 'Understanding your scans',
  },
  YogaModule: { steps: [open('YogaModule')], shows: 'prenatal yoga' },
  YogaCommunity: { from: 'ChatHome', steps: ['Chat with yoga expert'], shows: /sun salutation/ },
  AskYogaCommunityQuestion: {
    from: 'YogaCommunity',
    steps: ['Ask a question'],
    shows: 'Select yoga instructor',
  },
  ViewCommunityQuetionDetail: { from: 'YogaCommunity', steps: [/\?$/], shows: /^Yes, in a gentle form/ },
  ChnageBatch: { steps: ['Menu', 'Change batch schedule'], shows: /^LATE MORNING/ },
  ScheduleBatchListingScreen: {
    steps: [open('ScheduleBatchListingScreen', () => ({ from_screen: 'menu', isShow: 'all' }))],
    shows: /^Late morning/,
  },

  // Workshops and sessions
  SessionHome: { steps: ['Session'], shows: 'Mind and mood' },
  SessionHomeDetails: { from: 'SessionHome', steps: ['Mind and mood'], shows: 'When worry visits at night' },
  BookWorkshopNew: { from: 'LearnTabBottom', steps: ['Book Free Seat'], shows: /11:00 AM To 01:00 PM/ },
  BookWorkshopDetail: { steps: [open('BookWorkshopDetail', her)], shows: /11:00 AM To 01:00 PM/ },
  EventDetailScreen: {
    from: 'BookWorkshopDetail',
    steps: ['View Details'],
    shows: 'Bonding with your baby before birth',
  },
  BookRequestedRecording: { from: 'BookWorkshopDetail', steps: ['Book Slot'], shows: 'NOW' },
  RecordedEventDetails: {
    from: 'BookRequestedRecording',
    steps: ['NOW', 'SUBMIT'],
    shows: /welcome-workshop/,
  },
  LiveDemoClassVideoPreview: {
    steps: [open('LiveDemoClassVideoPreview', recording)],
    shows: /welcome-workshop/,
  },

  // Community
  CommunityHome: { from: 'MoreScreen', steps: ['Community'], shows: 'Healthy kitchen' },
  CommunityScreenBottom: { steps: [open('CommunityScreenBottom')], shows: 'Healthy kitchen' },
  Community: [
    { from: 'CommunityHome', steps: ['Mom to mom'], shows: /^Felt the first kick/ },
    {
      who: 'pregnant',
      about: 'the comments',
      from: 'Community',
      steps: [/^Comments/],
      shows: /Mine answers/,
    },
    {
      who: 'pregnant',
      about: 'the yoga questions',
      from: 'CommunityHome',
      steps: ['Yoga questions'],
      shows: /sun salutation/,
    },
  ],
  MakePost: { from: 'Community', steps: ['New post'], shows: 'Write your caption' },

  // Account and support
  AccountProfileScreen: [
    { from: 'MoreScreen', steps: ['Account'], shows: 'asha@tavomi.example' },
    {
      who: 'pregnant',
      about: 'deleting',
      from: 'AccountProfileScreen',
      steps: ['Delete Account'],
      shows: 'Warnings!',
    },
  ],
  ChatHome: { from: 'MoreScreen', steps: ['Support'], shows: 'Hello Asha Patel' },
  SuggestThisApp: { from: 'MoreScreen', steps: ['Suggest This App'], shows: 'DOCTORS' },
  NotificationScreen: { steps: [/^Notifications/], shows: 'A workshop for you' },
  NotificationDetails: {
    from: 'NotificationScreen',
    steps: ['Welcome to Tavomi'],
    shows: /Everything that you finish stays ticked/,
  },
  FullScreenImage: {
    steps: [open('FullScreenImage', (user) => ({ type: 'image', image_url: picture(user) }))],
    shows: 'Viewed image',
  },
  TestNotificationScreen: { steps: ['Menu', 'Notification Settings'], shows: 'Connected' },
  ReferalAboutUs: { steps: ['Menu', 'connect with us'], shows: 'Banner' },
  BookAppoinmentHome: { steps: ['Menu', 'Book appoinment', 'book appoinment'], shows: 'Book now' },
  BookAppoinmentHistory: { steps: ['Menu', 'Book appoinment', 'view appoinments'], shows: /10:30 AM/ },

  // Tools
  Goodies: { from: 'DashboardHome', steps: ['All tools'], shows: 'sudoku' },
  PregnancyDay: { who: 'pregnant', steps: tool('Pregnancy Tracker'), shows: '223 days' },
  BabySize: { who: 'pregnant', steps: tool('Baby Size'), shows: '2.3 cm' },
  Stepcounter: [
    { steps: tool('Steps'), shows: /^Recommended Steps : \d/ },
    { who: 'pregnant', about: 'her goal', from: 'Stepcounter', steps: ['Set Goal'], shows: 'More steps' },
    {
      who: 'pregnant',
      about: 'a reminder',
      from: 'Stepcounter',
      steps: ['Set Reminder'],
      shows: 'Select Time',
    },
  ],
  Analytics: { steps: [open('Analytics', ({ token }) => ({ token }))], shows: 'Total Steps : 0' },
  WaterHomeScreen: [
    { steps: tool('Water'), shows: '2000 ml to go' },
    {
      who: 'pregnant',
      about: 'her glass',
      from: 'WaterHomeScreen',
      steps: [/^Glass size/, 'customize'],
      shows: 'Glass size in ml',
    },
  ],
  WaterHomeScreenV2: { steps: [open('WaterHomeScreenV2')], shows: '2000 ml to go' },
  AnalyticScreen: { from: 'WaterHomeScreen', steps: [/View all/i], shows: '0 ml' },
  SetRemiderScreen: { from: 'WaterHomeScreen', steps: ['Reminder', 'Set Reminder', '7:00'], shows: /^Save/ },
  WaterCalculator: { from: 'Goodies', steps: ['water'], shows: '8 glass' },
  PhotoMemory: { who: 'pregnant', steps: tool('Baby Bumps'), shows: /^No photos yet/ },
  CameraScreen: { who: 'pregnant', from: 'PhotoMemory', steps: [/camera|photo/i], shows: 'Take photo' },
  FiltersScreen: [
    {
      who: 'pregnant',
      steps: [open('FiltersScreen', (user) => ({ image: picture(user) }))],
      shows: 'Stickers',
    },
    { who: 'pregnant', about: 'cropping', from: 'FiltersScreen', steps: ['Crop'], shows: 'Done' },
    { who: 'pregnant', about: 'stickers', from: 'FiltersScreen', steps: ['Stickers'], shows: 'Done' },
    { who: 'pregnant', about: 'writing', from: 'FiltersScreen', steps: ['Text'], shows: 'Finish text' },
  ],
  MyStories: { who: 'pregnant', steps: [open('MyStories')], shows: 'No photos saved yet' },
  AumChanting: [
    { steps: tool('Om Chanter'), shows: 'Start' },
    { who: 'pregnant', about: 'how to', from: 'AumChanting', steps: ['How to chant'], shows: /^How to use/ },
  ],
  DetaileScreen: {
    who: 'planner',
    steps: [...tool('Ovulation'), 'Fill the details'],
    shows: 'Your Average Cycle Length',
  },
  // The planner's entry stays on her phone, so the form's row comes first.
  Ovulation: [
    {
      who: 'planner',
      from: 'DetaileScreen',
      steps: ['LMP Date', '1', 'Submit', type(/^Your average cycle/, '35'), 'Submit'],
      shows: '35 Days',
    },
    {
      who: 'pregnant',
      about: 'without an entry',
      steps: [open('Ovulation')],
      shows: 'Missing Ovulation Data',
    },
  ],
  HistoryScreen: [
    { who: 'planner', from: 'Ovulation', steps: ['See History'], shows: 'Periods Date' },
    { who: 'pregnant', about: 'empty', steps: [open('HistoryScreen')], shows: /^The cycles that you save/ },
  ],
  GamesScreen: { steps: tool('Games'), shows: 'Imagesilder' },
  GameHome: { from: 'GamesScreen', steps: ['Sudoku'], shows: 'Very hard' },
  SudokuPuzzle: { from: 'GameHome', steps: [/easy/i], shows: 'Check Answer' },
  ChooseScreen: { from: 'GamesScreen', steps: ['Imagesilder'], shows: 'Medium' },
  SlidingPuzzleGame: [
    { from: 'ChooseScreen', steps: ['Easy'], shows: 'Tile 15' },
    { who: 'pregnant', about: 'its rules', from: 'SlidingPuzzleGame', steps: ['Help'], shows: 'How to play' },
  ],
  BellySize: { who: 'pregnant', steps: tool('Belly Size'), shows: 'MONTH 2' },
  HealthHubdashborad: [
    { from: 'SmartTools', steps: ['Health Hub'], shows: 'Dr. Meera Shah' },
    { who: 'pregnant', about: 'an appointment', from: 'HealthHubdashborad', steps: [/^Book/], shows: 'Save' },
  ],

  // The landing pages
  LandingScreen: { steps: [openFlow('LandingNavigator')], shows: 'Free Live Workshops' },
  LiveWorkshop: { from: 'LandingScreen', steps: ['Free Live Workshops'], shows: /11:00 AM To 01:00 PM/ },
  SmartTools: { from: 'LandingScreen', steps: ['Smart Tools'], shows: 'Om Chanter' },
  ProblemLanding: {
    from: 'LandingScreen',
    steps: ['Problems & Solutions'],
    shows: /^(Morning sickness|Irregular periods)$/,
  },
};

/**
 * A way together with the key it had in the table, which makes each row complete in itself. Walk
 * and the tests can then take single rows and need not know whether the table held one way or a
 * list.
 */
export interface Row extends Way {
  /**
   * Serves twice: Walk.reach expects this name somewhere on the path from the root navigator to
   * the front, and Walk.open compares it with another row's `from` to find the starting point.
   */
  route: RouteName;
  /**
   * Walk compares titles to see whether the visitor already stands where a row begins, and then
   * skips the way there. Two rows of one visitor must not share a title, or the walk would take
   * one for the other, so a second way to a route needs an `about`. Rows of different visitors may
   * share one: ModuleLandingScreen is the title of a row for the pregnant user and of one for the
   * planner, and a walk sees the rows of a single visitor.
   */
  title: string;
}

/**
 * Wrapping and flattening lets a single way and a list go through the same code, and the order of
 * the table is kept. DeaMomScreen becomes three rows, titled 'DeaMomScreen', 'DeaMomScreen, her
 * diary' and 'DeaMomScreen, what comes next'. Object.entries types its keys as plain strings,
 * hence the cast; it holds because the table's own type admits only route names.
 */
export const rows: Row[] = Object.entries(table).flatMap(([route, ways]) =>
  [ways].flat().map((way) => ({
    ...way,
    route: route as RouteName,
    title: way.about ? `${route}, ${way.about}` : route,
  })),
);

/**
 * A row without `who` belongs to the pregnant user and the planner but not to the newcomer, who
 * has to be named. Of the three ways to HomeScreen the newcomer gets the first, the planner the
 * second, and the pregnant user the second and the third. Filtering keeps the table's order, on
 * which Walk relies when it takes the first match for `from`.
 */
export const rowsOf = (visitor: Visitor) =>
  rows.filter(({ who }) => (who ? who === visitor : visitor !== 'newcomer'));
