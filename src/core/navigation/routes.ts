/*
 * Maps each screen's route name to the parameters it is opened with, and derives the app's other
 * navigation types from that map. The list of signed-in screens is checked against it, and both
 * feed the nested types for tabs, drawer and root flows. Those are merged into one set of names
 * that can be opened, from which come the arguments for opening a route, the navigation object and
 * the props of a screen. At run time only the list exists; the rest is checked by the compiler. A
 * new signed-in screen needs its parameters in the map and its name in the list.
 */
import type { NavigationProp, NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { Language } from '@/domain/language';
import type { ModuleLaunchParams } from '@/domain/records/activities';
import type {
  AssessmentFeedbackItem,
  CommunityUser,
  HabitFeedbackQuestion,
  HabitQuestion,
} from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import type { Token } from '@/domain/records/token';
import type {
  OnboardingWeekEntry,
  PackageTestimonial,
  UserContextParams,
  UserInfo,
} from '@/domain/records/user';

import type {
  AccountParams,
  AppointmentParams,
  BatchParams,
  BookingParams,
  BookParams,
  ChangeDayParams,
  DetailsParams,
  EmailForm,
  LastStep,
  NoticeParams,
  PlanParams,
  QuizResultParams,
  ReportParams,
  SessionsParams,
  ShownCategory,
  SolutionParams,
  StreamParams,
  WebPageParams,
  WorkshopChoiceParams,
} from './params';

/** What a screen is told about her. */
type Her<Field extends keyof UserContextParams> = Pick<UserContextParams, Field>;

/** Every screen by its route name, with what it is opened with. */
export interface RouteParams {
  // The start
  Splashscreen: undefined;
  /**
   * Together with Splashscreen this is a screen that RootRoutes takes over directly; the other
   * screens it offers are wrapped in a navigator.
   */
  SplashScreenNew: undefined;
  NewLanguageScreen: undefined;
  /**
   * The form of the type decides how a route may be opened. With "| undefined" the parameters can
   * be left out altogether, so the screen must cope with having none, and the question mark on a
   * field means that it can be missing even when parameters are there.
   */
  NewLMPPregnancySelectionScreen: { selectedLanguage?: Language } | undefined;
  NewLMPDateSelectionScreen: { user_type?: 'pregnant' } | undefined;
  /**
   * isFromLmp comes in two forms, the text 'yes' and the boolean true. A test for truth covers
   * both, while a comparison with 'yes' would miss the other.
   */
  Loginscreen: (Partial<LastStep> & { isFromLmp?: 'yes' | true }) | undefined;
  OtpVerificationScreen: { chat_number?: Num } | undefined;
  PregnancySelectionIntermidiate: AccountParams | undefined;
  PregnancySelectionIntermidiateLMPNew: AccountParams | undefined;
  StepWizardScreen: undefined;
  OnboardingChooseStartScreen: undefined;
  OnboardingGujarati: { noboarding_week_info?: OnboardingWeekEntry[] } | undefined;
  OnboardingPlanning: { noboarding_week_info?: OnboardingWeekEntry[] } | undefined;
  EditGoalScreen: { user_lang?: string; user_type?: string; isFromEdit?: string } | undefined;
  GeneratingPlanScreen: PlanParams | undefined;
  /**
   * Takes the same parameters as GeneratingPlanScreen but has a name of its own: this one stands
   * in dashboardRoutes, the other in the flows IntermidiateNavigator and AuthNavigator.
   */
  GeneratingPlanScreenDash: PlanParams | undefined;

  // The earlier onboarding
  Registerscreen: undefined;
  /**
   * The parameters may be missing as a whole, but whoever passes them must include
   * masked_star_monumber, which has no question mark.
   */
  ProminentScreen: (EmailForm & { masked_star_monumber: string }) | undefined;
  LanguageSelectionScreen: undefined;
  PregnancyStatusSelection: undefined;
  NewLMPSelectionScreen: undefined;
  ProblemSeletion: undefined;

  // Home and menus
  HomeScreen: { isFromAction?: string; fromScreen?: string; redirectionFrom?: string } | undefined;
  DashboardHome: undefined;
  TodaysActivityDash: undefined;
  MoreScreen: undefined;
  ShopScreen: undefined;
  /**
   * The signed-in stack registers this name, while ShopScreen belongs to the Shop tab and takes no
   * parameters.
   */
  ShopScreenTop: UserContextParams | undefined;
  TodayTipsScreen: Her<'user_key' | 'current_day' | 'user_lang'> | undefined;
  WebviewScreen: WebPageParams | undefined;
  WebviewScreenQuize: WebPageParams | undefined;

  // The day's activities
  ModuleLandingScreen: ModuleLaunchParams;
  DeaMomScreen: ModuleLaunchParams;
  PuzzleScreen: ModuleLaunchParams;
  ModuleDetailsScreen: DetailsParams;
  ModuleDetailsScreenOuter: DetailsParams;
  ModuleDetailsScreenExplore: DetailsParams;
  TabStackShlokaDuzir: Partial<ModuleLaunchParams> | undefined;
  TabStackVideoAudio: Partial<ModuleLaunchParams> | undefined;
  DietHome: Partial<ModuleLaunchParams> | undefined;
  TabStackDiet: Partial<ModuleLaunchParams> | undefined;
  TabStackDietPlanner: Partial<ModuleLaunchParams> | undefined;
  /**
   * There is no "| undefined" here, so the launch parameters must be passed. The two lists of
   * fields are joined, and only the added ones are certain to be optional.
   */
  HabitImpromentAssesment: ModuleLaunchParams & { habitImrovmentKey?: Num; assessmentList?: HabitQuestion[] };
  HabitImprovmentFeedback: ModuleLaunchParams & { feedbackList?: AssessmentFeedbackItem[] };
  /**
   * Both fields are optional but the object itself is not: a caller has to pass at least {}. For
   * the same reason PlainRoute leaves this route out.
   */
  GiveHabitFeedback: { feedbackList?: HabitFeedbackQuestion[]; habitFeebackMainKey?: Num };

  // Programmes
  CourseScreen: undefined;
  DodadorCourse: UserContextParams | undefined;
  /**
   * Registered in two places, the dashboard's stack and the flow IntermidiateChooseOption, so a
   * change to these parameters touches both ways in. The same holds for BookWorkshopNew and
   * BookRequestedRecording.
   */
  ChangeDayScreen: ChangeDayParams | undefined;
  LMPChangeScreen: ChangeDayParams | undefined;
  /** "dashboard": she has to choose before she goes on. "menu": she changes her choice. */
  BabyQualitySelectionNew: { isFromScreen?: string } | undefined;
  IntermidiateScreen: Her<'user_lang'> | undefined;
  GeneratingActivityScreen: Her<'user_lang'> | undefined;
  QuizPlannerScreen: Her<'user_lang'> | undefined;
  IntermidiateOptionFirst: WorkshopChoiceParams | undefined;
  IntermidiateOptionScreen: WorkshopChoiceParams | undefined;
  QuizResultScreen: QuizResultParams | undefined;
  ReportScreen: ReportParams | undefined;

  // Learning and information
  LearnTabBottom: undefined;
  Pnbook: { module_name?: string } | undefined;
  IntroductionScreen: undefined;
  PnBookDetailsSlider: BookParams | undefined;
  SessionVideo: StreamParams | undefined;
  /** The pictures that the screen before has already shown. */
  StoriesExplore:
    { images?: PackageTestimonial[]; videoUrls?: { uri: string; thumbnailUri: string }[] } | undefined;
  QuickSolutions: SolutionParams | undefined;
  ParentingScreen: UserContextParams | undefined;

  // Classes
  LiveClassesDash: undefined;
  YogaModule: undefined;
  YogaCommunity: (Her<'user_key' | 'user_type' | 'current_day'> & { token?: Token }) | undefined;
  AskYogaCommunityQuestion: undefined;
  LiveDailyYoga: UserInfo | undefined;
  YogaSchedule: UserInfo | undefined;
  WeeklyExpertSession: UserInfo | undefined;
  TabStackLiveYoga: UserInfo | undefined;
  TabStackWeeklyClass: UserInfo | undefined;
  LiveYogaClassScreen: UserInfo | undefined;
  WeeklyLiveClassScreen: UserInfo | undefined;
  ChnageBatch: BatchParams | undefined;
  ScheduleBatchListingScreen: BatchParams | undefined;
  /**
   * As with GiveHabitFeedback, an object is required although question_key may be missing from it,
   * so the screen still has to handle an undefined key.
   */
  ViewCommunityQuetionDetail: { question_key?: Num };

  // Workshops and sessions
  SessionHome: undefined;
  SessionHomeDetails: SessionsParams | undefined;
  BookWorkshopNew: (UserContextParams & { isFromOnboardingChoose?: string }) | undefined;
  BookWorkshopDetail: Her<'user_lang'> | undefined;
  EventDetailScreen: { event_key?: string; user_lang?: string; list_type?: string } | undefined;
  BookRequestedRecording: BookingParams | undefined;
  RecordedEventDetails: { video_url_event?: string } | undefined;
  LiveDemoClassVideoPreview: { video_url_event?: string } | undefined;

  // Community
  CommunityHome: undefined;
  CommunityScreenBottom: undefined;
  /** Missing when a notification opens the screen. */
  Community: (CommunityUser & ShownCategory) | undefined;
  /** Without a category she chooses one here. */
  MakePost: (CommunityUser & { category_key?: Num }) | undefined;

  // Account and support
  AccountProfileScreen: undefined;
  ChatHome: undefined;
  NotificationScreen: UserContextParams | undefined;
  TestNotificationScreen: undefined;
  SuggestThisApp: undefined;
  BookAppoinmentHistory: AppointmentParams | undefined;
  NotificationDetails: NoticeParams | undefined;
  ReferalAboutUs: { agent_key?: string } | undefined;
  BookAppoinmentHome: AppointmentParams | undefined;
  FullScreenImage: { image_url?: string; type?: string } | undefined;

  // Tools
  Goodies: undefined;
  WaterCalculator: undefined;
  SetRemiderScreen: undefined;
  PhotoMemory: undefined;
  CameraScreen: undefined;
  MyStories: undefined;
  GamesScreen: undefined;
  GameHome: Her<'user_lang'> | undefined;
  ChooseScreen: undefined;
  BellySize: undefined;
  Ovulation: Her<'user_key' | 'current_day'> | undefined;
  HistoryScreen: undefined;
  WaterHomeScreen: { token?: Token } | undefined;
  WaterHomeScreenV2: { token?: Token } | undefined;
  AnalyticScreen: { token?: Token } | undefined;
  Stepcounter: { token?: Token } | undefined;
  Analytics: { token?: Token } | undefined;
  AumChanting: Her<'user_lang'> | undefined;
  PregnancyDay: Her<'user_key' | 'current_day' | 'user_lang'> | undefined;
  BabySize: Her<'user_key' | 'current_week' | 'current_day' | 'user_lang' | 'lmp_label'> | undefined;
  FiltersScreen: { image?: string } | undefined;
  SudokuPuzzle: { gameLevel?: string } | undefined;
  SlidingPuzzleGame: { difficulty?: string } | undefined;
  DetaileScreen: { isFromScreen?: 'edit' | 'home' } | undefined;

  // The landing pages
  LandingScreen: undefined;
  HealthHubdashborad: undefined;
  /**
   * Stands both in the Home tab and in dashboardRoutes, as ProblemLanding does, whereas SmartTools
   * is a screen of the Home tab only.
   */
  LiveWorkshop: UserContextParams | undefined;
  SmartTools: UserContextParams | undefined;
  ProblemLanding: UserContextParams | undefined;
}

/**
 * Derived from the keys, so renaming a route in RouteParams makes the compiler point at each typed
 * use of the old name.
 */
export type RouteName = keyof RouteParams;

/** The signed-in screens, in the order in which their navigator registers them. */
export const dashboardRoutes = [
  'SessionHomeDetails',
  'ModuleLandingScreen',
  'ModuleDetailsScreen',
  'LiveDemoClassVideoPreview',
  'HabitImpromentAssesment',
  'EventDetailScreen',
  'RecordedEventDetails',
  'QuizResultScreen',
  'WebviewScreen',
  'WebviewScreenQuize',
  'OnboardingGujarati',
  'OnboardingPlanning',
  'NotificationScreen',
  'NotificationDetails',
  'LiveDailyYoga',
  'YogaCommunity',
  'WeeklyExpertSession',
  'AskYogaCommunityQuestion',
  'ViewCommunityQuetionDetail',
  'YogaModule',
  'WaterCalculator',
  'AumChanting',
  'PregnancyDay',
  'BabySize',
  'Stepcounter',
  'Analytics',
  'AnalyticScreen',
  'SetRemiderScreen',
  'PhotoMemory',
  'CameraScreen',
  'FiltersScreen',
  'MyStories',
  'IntermidiateScreen',
  'DeaMomScreen',
  'Pnbook',
  'PnBookDetailsSlider',
  'IntermidiateOptionScreen',
  'IntermidiateOptionFirst',
  'Goodies',
  'ModuleDetailsScreenOuter',
  'ModuleDetailsScreenExplore',
  'TabStackWeeklyClass',
  'TabStackLiveYoga',
  'TabStackDietPlanner',
  'TabStackDiet',
  'DietHome',
  'TabStackShlokaDuzir',
  'TabStackVideoAudio',
  'ScheduleBatchListingScreen',
  'BabyQualitySelectionNew',
  'CommunityHome',
  'Community',
  'ChangeDayScreen',
  'StoriesExplore',
  'SessionVideo',
  'GamesScreen',
  'SlidingPuzzleGame',
  'ChooseScreen',
  'BellySize',
  'WaterHomeScreen',
  'WaterHomeScreenV2',
  'Ovulation',
  'HistoryScreen',
  'DetaileScreen',
  'ChnageBatch',
  'IntroductionScreen',
  'EditGoalScreen',
  'SuggestThisApp',
  'ReferalAboutUs',
  'DashboardHome',
  'ChatHome',
  'BookAppoinmentHistory',
  'BookRequestedRecording',
  'GeneratingActivityScreen',
  'HabitImprovmentFeedback',
  'LiveYogaClassScreen',
  'WeeklyLiveClassScreen',
  'BookAppoinmentHome',
  'GiveHabitFeedback',
  'FullScreenImage',
  'TestNotificationScreen',
  'TodayTipsScreen',
  'AccountProfileScreen',
  'ReportScreen',
  'BookWorkshopDetail',
  'ShopScreenTop',
  'BookWorkshopNew',
  'CommunityScreenBottom',
  'DodadorCourse',
  'ParentingScreen',
  'LiveWorkshop',
  'ProblemLanding',
  'LiveClassesDash',
  'MakePost',
  'QuickSolutions',
  'QuizPlannerScreen',
  'TodaysActivityDash',
  'YogaSchedule',
  'GameHome',
  'SudokuPuzzle',
  'PuzzleScreen',
  'HealthHubdashborad',
  'GeneratingPlanScreenDash',
  'LMPChangeScreen',
] as const satisfies RouteName[];

/**
 * Read off the array itself, so a name added there counts at once in PlainRoute, Destination and
 * DashboardNavigatorNew. The check on the array refuses unknown names, but it does not notice one
 * that is left out or listed twice.
 */
export type DashboardRoute = (typeof dashboardRoutes)[number];

/** The dashboard's screens that can be opened without being told anything. */
export type PlainRoute = {
  /**
   * Each name is mapped to itself or to never, and the lookup by DashboardRoute then gathers the
   * results into a union, from which never vanishes. WaterCalculator is undefined and stays;
   * BabySize allows undefined and stays; HabitImpromentAssesment demands an object and drops out.
   */
  [Name in DashboardRoute]: undefined extends RouteParams[Name] ? Name : never;
}[DashboardRoute];

/** What opens a navigator at one of its screens, or of the navigators inside it. */
type Inside<Names extends RouteName, Nested = unknown> =
  NavigatorScreenParams<Pick<RouteParams, Names> & Nested> | undefined;

/** The five bottom tabs, of the dashboard and of the landing pages alike. */
export type TabRoutes = {
  /**
   * A tab holds a navigator of its own, so its parameters name a screen inside it: { screen:
   * 'LandingScreen' } opens that one within Home. Nested is left at unknown here, which adds
   * nothing to the intersection.
   */
  Home: Inside<'HomeScreen' | 'LandingScreen' | 'LiveWorkshop' | 'SmartTools' | 'ProblemLanding'>;
  Shop: Inside<'LearnTabBottom' | 'ShopScreen'>;
  Course: Inside<'CourseScreen'>;
  Session: Inside<'SessionHome'>;
  More: Inside<'MoreScreen'>;
};
/**
 * The names of the tabs themselves, not of the screens inside them: 'Course' belongs here,
 * 'CourseScreen' does not.
 */
export type TabRoute = keyof TabRoutes;

/**
 * One layer of nesting for each navigator. From the root, the course screen is reached through
 * DashboardNavigatorNew with screen 'Drawer', then 'Tabs', then 'Course', then 'CourseScreen',
 * each step sitting in the params of the one before.
 */
type TabsRoute = { Tabs: NavigatorScreenParams<TabRoutes> | undefined };
type DrawerRoute = { Drawer: NavigatorScreenParams<TabsRoute> | undefined };

/** Each root route is a whole flow; a change of flow replaces the root stack. */
export type RootRoutes = Pick<RouteParams, 'Splashscreen' | 'SplashScreenNew'> & {
  LanguageNavigator: Inside<
    'NewLanguageScreen' | 'NewLMPPregnancySelectionScreen' | 'NewLMPDateSelectionScreen'
  >;
  IntermidiateNavigator: Inside<'StepWizardScreen' | 'GeneratingPlanScreen'>;
  /**
   * These screens are open to this flow without the dashboard around them, so they cannot count on
   * a drawer or tabs above them.
   */
  IntermidiateChooseOption: Inside<
    'OnboardingChooseStartScreen' | 'ChangeDayScreen' | 'BookWorkshopNew' | 'BookRequestedRecording'
  >;
  AuthNavigator: Inside<
    | 'Loginscreen'
    | 'Registerscreen'
    | 'LanguageSelectionScreen'
    | 'PregnancyStatusSelection'
    | 'GeneratingPlanScreen'
    | 'OtpVerificationScreen'
    | 'ProminentScreen'
    | 'NewLMPSelectionScreen'
    | 'PregnancySelectionIntermidiate'
    | 'PregnancySelectionIntermidiateLMPNew'
  >;
  /**
   * The drawer is a sibling of the signed-in screens in this stack, not their parent. That is why
   * DrawerRoute is joined to the names from dashboardRoutes instead of wrapping them.
   */
  DashboardNavigatorNew: Inside<DashboardRoute, DrawerRoute>;
  /**
   * Goes straight to the tabs with no drawer between: { screen: 'Tabs', params: { screen: 'Home' }
   * }. The path for DashboardNavigatorNew needs one layer more.
   */
  LandingNavigator: NavigatorScreenParams<TabsRoute> | undefined;
  ProblemListNavigator: undefined;
};

/** Everything that can be opened by name: screens, flows and tabs. */
export type Routes = Pick<RouteParams, RouteName> & RootRoutes & DrawerRoute & TabsRoute & TabRoutes;

/** What follows a route's name in a call that opens it. */
export type Told<Name extends keyof Routes> = undefined extends Routes[Name]
  ? [params?: Routes[Name]]
  : [params: Routes[Name]];

/** One of the dashboard's screens with its own parameters, as a table holds it. */
export type Destination = { [Name in DashboardRoute]: [route: Name, ...Told<Name>] }[DashboardRoute];

/** For hooks and widgets: what the navigation object of any screen can do, and that of `useNavigation` too. */
export type Navigation = Pick<
  NavigationProp<Routes>,
  'navigate' | 'goBack' | 'dispatch' | 'isFocused' | 'addListener'
> & {
  /** Missing where no side menu holds the screen. */
  openDrawer?(): void;
  /**
   * Optional like openDrawer, so a caller must test for it or write closeDrawer?.().
   */
  closeDrawer?(): void;
};

/** What a screen is given. A screen that serves several routes names them all. */
export interface ScreenProps<Name extends RouteName> {
  /**
   * These four actions belong to a stack, so only the props of a screen offer them; a hook or
   * widget that uses Navigation cannot rely on them. The stack type wants a parameter list that
   * fits an index signature, which an interface does not, and the Pick in Routes turns RouteParams
   * into a type that does.
   */
  navigation: Navigation & Pick<NativeStackNavigationProp<Routes>, 'push' | 'replace' | 'popTo' | 'popToTop'>;
  /**
   * When Name is a union, name and params are two separate unions: testing route.name does not
   * narrow route.params, so a screen that serves several routes must check the fields themselves.
   */
  route: { key: string; name: Name; params: RouteParams[Name] };
}

/**
 * Merges Routes into the library's global parameter list, which useNavigation and its like fall
 * back on when given no type of their own. It has to be an interface, since type aliases do not
 * merge, and it applies to the whole program without being imported by name.
 */
declare global {
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends Routes {}
  }
}
