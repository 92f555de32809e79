/*
 * Maps each route name to the module that holds its screen and hands out one lazy component per
 * name. Navigators ask `screenOf`, which wraps the table's loader with `lazyScreen` on the first
 * request and returns the same component afterwards. Nothing is fetched until a screen is shown or
 * `fetchAhead` is called for it. The types tie the table to the route list, so a route without a
 * loader, or a screen that wants other properties than its route gives, fails the type check.
 */
import type { ComponentType } from 'react';

import type { RouteName, ScreenProps } from '@/core/navigation/routes';
import type { DayPageProps, DayPages } from '@/features/activities/dayPages';

import { lazyScreen, type Load } from './lazyScreen';

/** The two splash screens come with the app's first code. */
export type ScreenName = Exclude<RouteName, 'Splashscreen' | 'SplashScreenNew'>;

/** What a navigator hands these screens beside their route. */
interface Handed {
  /**
   * Required, so whoever registers `HomeScreen` must pass them; the dashboard's `withDayPages`
   * wrapper does.
   */
  HomeScreen: { dayPages: DayPages };
  /**
   * Partial, because the same component can be drawn under the home screen's day strip or opened
   * as a plain route, where a navigator passes none of these.
   */
  TodaysActivityDash: Partial<DayPageProps>;
  LiveClassesDash: Partial<DayPageProps>;
}

/**
 * `unknown` adds nothing to an intersection. `Loginscreen` therefore gets just its `ScreenProps`,
 * while `HomeScreen` gets them together with `dayPages`.
 */
type PropsOf<Name extends ScreenName> = ScreenProps<Name> &
  (Name extends keyof Handed ? Handed[Name] : unknown);

/**
 * Several screens come from this one module as named exports. The import sits inside a function so
 * that it runs on demand; later calls get the module that is already loaded.
 */
const earlierFlow = () => import('@/scenes/onboarding/earlierFlow/routes');
/**
 * Taken from the module itself, so `earlier` accepts only names that it really exports.
 */
type EarlierFlow = Awaited<ReturnType<typeof earlierFlow>>;

/**
 * `lazyScreen` expects a module with a `default`, so this puts a named export in that place:
 * `earlier('Registerscreen')` gives a loader that resolves to `{ default: module.Registerscreen
 * }`. Opening one of these screens brings the code of the whole module.
 */
const earlier =
  <Name extends keyof EarlierFlow>(name: Name) =>
  async () => ({ default: (await earlierFlow())[name] });

/** Where each route's screen lives. */
const screens: { [Name in ScreenName]: Load<PropsOf<Name>> } = {
  // Keep each path a literal string inside its own `import()`, because the bundler finds the
  // modules by reading these calls.
  Loginscreen: () => import('@/scenes/auth/LoginScreenChanged'),
  OtpVerificationScreen: () => import('@/scenes/auth/OtpVerificationScreen'),
  NewLanguageScreen: () => import('@/scenes/onboarding/LanguageSelection'),
  NewLMPPregnancySelectionScreen: () => import('@/scenes/onboarding/NewPregnancySelection'),
  NewLMPDateSelectionScreen: () => import('@/scenes/onboarding/NewLMPDateSelection'),
  PregnancySelectionIntermidiate: () => import('@/scenes/onboarding/PregnancySelectionIntermidiateNew'),
  PregnancySelectionIntermidiateLMPNew: () =>
    import('@/scenes/onboarding/PregnancySelectionIntermidiateLMPNew'),
  Registerscreen: earlier('Registerscreen'),
  ProminentScreen: earlier('ProminentScreen'),
  LanguageSelectionScreen: earlier('LanguageSelectionScreen'),
  PregnancyStatusSelection: earlier('PregnancyStatusSelection'),
  NewLMPSelectionScreen: earlier('NewLMPSelectionScreen'),
  ProblemSeletion: earlier('ProblemSeletion'),
  // Two routes can share a module. Each still gets its own lazy component, as `screenOf` keeps
  // them by route name, and the screen can read which one it is from its `route`.
  WebviewScreen: () => import('@/scenes/web/WebviewScreen'),
  WebviewScreenQuize: () => import('@/scenes/web/WebviewScreen'),
  LandingScreen: () => import('@/scenes/landing/LandingScreen'),
  LiveWorkshop: () => import('@/scenes/landing/LiveWorkshop'),
  ProblemLanding: () => import('@/scenes/landing/ProblemLanding'),
  SmartTools: () => import('@/scenes/landing/SmartTools'),
  // Registered in the dashboard's tabs and in the landing tabs, as are `CourseScreen` and
  // `MoreScreen`. Both places share one lazy component, so code loaded in one is ready in the
  // other.
  SessionHome: () => import('@/scenes/events/SessionHome'),
  SessionHomeDetails: () => import('@/scenes/events/SessionHomeDetails'),
  BookWorkshopNew: () => import('@/scenes/events/BookWorkshopNew'),
  BookWorkshopDetail: () => import('@/scenes/events/BookWorkshopDetail'),
  EventDetailScreen: () => import('@/scenes/events/EventDetailScreen'),
  DashboardHome: () => import('@/scenes/dashboard/DashboardHome'),
  HomeScreen: () => import('@/scenes/dashboard/HomeScreen'),
  LearnTabBottom: () => import('@/scenes/learn/LearnScreen'),
  SessionVideo: () => import('@/scenes/learn/SessionVideo'),
  Pnbook: () => import('@/scenes/learn/PnBookHome'),
  PnBookDetailsSlider: () => import('@/scenes/learn/PnBookDetailsSlider'),
  // The home screen has this code fetched early through `fetchAhead`, so heavy imports added to
  // this module are paid for soon after the start.
  TodaysActivityDash: () => import('@/scenes/dashboard/TodaysActivityDash'),
  TodayTipsScreen: () => import('@/scenes/dashboard/TodayTipsScreen'),
  MoreScreen: () => import('@/scenes/dashboard/MoreScreen'),
  ShopScreen: () => import('@/scenes/dashboard/ShopScreen'),
  ShopScreenTop: () => import('@/scenes/dashboard/ShopScreen/ShopScreenTop'),
  OnboardingGujarati: () => import('@/scenes/onboarding/OnboardingGujarati'),
  OnboardingPlanning: () => import('@/scenes/onboarding/OnboardingPlanning'),
  StepWizardScreen: () => import('@/scenes/onboarding/StepWizardScreen'),
  EditGoalScreen: () => import('@/scenes/onboarding/EditGoalScreen'),
  // Both the sign-in stack and the step wizard's stack register this name.
  GeneratingPlanScreen: () => import('@/scenes/onboarding/GeneratingPlanScreen'),
  GeneratingPlanScreenDash: () => import('@/scenes/onboarding/GeneratingPlanScreen'),
  // The dashboard lists this route in `needParams`: opened without parameters it shows `Unopened`
  // instead, and this loader does not run.
  ModuleLandingScreen: () => import('@/scenes/course/ModuleLanding'),
  DeaMomScreen: () => import('@/scenes/course/DeaMomScreen'),
  OnboardingChooseStartScreen: () => import('@/scenes/onboarding/OnboardingChooseStartScreen'),
  PuzzleScreen: () => import('@/scenes/course/PuzzleScreen'),
  // The `TabStack` prefix has an effect: `DashboardNavigatorNew` leaves such screens out of
  // `withNavigationStateParams`, so renaming a route changes what its screen receives.
  TabStackShlokaDuzir: () => import('@/scenes/course/TabStackShlokaDuzir'),
  TabStackVideoAudio: () => import('@/scenes/course/TabStackVideoAudio'),
  DietHome: () => import('@/scenes/course/DietHome'),
  TabStackDiet: () => import('@/scenes/course/DietTabStack'),
  TabStackDietPlanner: () => import('@/scenes/course/DietTabStack'),
  LiveClassesDash: () => import('@/scenes/classes/LiveClassesDash'),
  // This route and the six after it load the same module, so a change to `ClassScreen` reaches all
  // seven, and its properties have to fit each of them.
  LiveDailyYoga: () => import('@/scenes/classes/ClassScreen'),
  YogaSchedule: () => import('@/scenes/classes/ClassScreen'),
  WeeklyExpertSession: () => import('@/scenes/classes/ClassScreen'),
  TabStackLiveYoga: () => import('@/scenes/classes/ClassScreen'),
  TabStackWeeklyClass: () => import('@/scenes/classes/ClassScreen'),
  LiveYogaClassScreen: () => import('@/scenes/classes/ClassScreen'),
  WeeklyLiveClassScreen: () => import('@/scenes/classes/ClassScreen'),
  YogaModule: () => import('@/scenes/classes/YogaModule'),
  BookRequestedRecording: () => import('@/scenes/classes/BookRequestedRecording'),
  // In the dashboard stack this name has a fixed id, so opening another recording reuses the
  // player that is there. The id goes with the route name, not with the module.
  RecordedEventDetails: () => import('@/scenes/classes/RecordedEventDetails'),
  LiveDemoClassVideoPreview: () => import('@/scenes/classes/RecordedEventDetails'),
  AskYogaCommunityQuestion: () => import('@/scenes/classes/AskYogaCommunityQuestion'),
  ViewCommunityQuetionDetail: () => import('@/scenes/classes/ViewCommunityQuetionDetail'),
  YogaCommunity: () => import('@/scenes/classes/YogaCommunity'),
  CommunityHome: () => import('@/scenes/community/CommunityHome'),
  CommunityScreenBottom: () => import('@/scenes/community/CommunityHome/CommunityScreenBottom'),
  Community: () => import('@/scenes/community/Community'),
  MakePost: () => import('@/scenes/community/MakePost'),
  ChnageBatch: () => import('@/scenes/classes/ChnageBatch'),
  ScheduleBatchListingScreen: () => import('@/scenes/classes/ChnageBatch'),
  // The three module detail routes share one screen but are separate entries in a stack, each with
  // its own parameters.
  ModuleDetailsScreen: () => import('@/scenes/course/ModuleDetails'),
  ModuleDetailsScreenOuter: () => import('@/scenes/course/ModuleDetails'),
  ModuleDetailsScreenExplore: () => import('@/scenes/course/ModuleDetails'),
  HabitImpromentAssesment: () => import('@/scenes/course/HabitImpromentAssesment'),
  HabitImprovmentFeedback: () => import('@/scenes/course/HabitImprovmentFeedback'),
  GiveHabitFeedback: () => import('@/scenes/course/GiveHabitFeedback'),
  CourseScreen: () => import('@/scenes/programmes/CourseScreen'),
  ChangeDayScreen: () => import('@/scenes/programmes/ChangeDayScreen'),
  LMPChangeScreen: () => import('@/scenes/programmes/ChangeDayScreen/LMPChangeScreen'),
  BabyQualitySelectionNew: () => import('@/scenes/programmes/BabyQualitySelectionNew'),
  IntermidiateScreen: () => import('@/scenes/programmes/Preparing/IntermidiateScreen'),
  IntermidiateOptionFirst: () => import('@/scenes/programmes/Preparing/IntermidiateOptionFirst'),
  GeneratingActivityScreen: () => import('@/scenes/programmes/Preparing/GeneratingActivityScreen'),
  QuizPlannerScreen: () => import('@/scenes/programmes/QuizPlannerScreen'),
  QuizResultScreen: () => import('@/scenes/programmes/QuizResultScreen'),
  ReportScreen: () => import('@/scenes/programmes/ReportScreen'),
  DodadorCourse: () => import('@/scenes/programmes/DodadorCourse'),
  IntermidiateOptionScreen: () => import('@/scenes/programmes/IntermidiateOptionScreen'),
  Goodies: () => import('@/scenes/goodies/GoodiesHome'),
  AccountProfileScreen: () => import('@/scenes/account/AccountProfileScreen'),
  ChatHome: () => import('@/scenes/account/ChatHome'),
  NotificationScreen: () => import('@/scenes/account/NotificationScreen'),
  NotificationDetails: () => import('@/scenes/account/NotificationDetails'),
  TestNotificationScreen: () => import('@/scenes/account/TestNotificationScreen'),
  SuggestThisApp: () => import('@/scenes/account/SuggestThisApp'),
  ReferalAboutUs: () => import('@/scenes/account/ReferalAboutUs'),
  BookAppoinmentHome: () => import('@/scenes/account/BookAppoinmentHome'),
  BookAppoinmentHistory: () => import('@/scenes/account/BookAppoinmentHistory'),
  FullScreenImage: () => import('@/scenes/account/FullScreenImage'),
  PhotoMemory: () => import('@/scenes/goodies/PhotoMemory'),
  CameraScreen: () => import('@/scenes/goodies/PhotoMemory/CameraScreen'),
  FiltersScreen: () => import('@/scenes/goodies/PhotoMemory/FiltersScreen'),
  MyStories: () => import('@/scenes/goodies/PhotoMemory/MyStories'),
  PregnancyDay: () => import('@/scenes/goodies/PregnancyDayGoodie'),
  BabySize: () => import('@/scenes/goodies/BabySizeGoodie'),
  AumChanting: () => import('@/scenes/goodies/AumChanting'),
  QuickSolutions: () => import('@/scenes/info/QuickSolutions'),
  IntroductionScreen: () => import('@/scenes/info/IntroductionScreen'),
  WaterCalculator: () => import('@/scenes/goodies/WaterCalculator'),
  WaterHomeScreen: () => import('@/scenes/goodies/WaterHomeScreen'),
  WaterHomeScreenV2: () => import('@/scenes/goodies/WaterHomeScreen'),
  AnalyticScreen: () => import('@/scenes/goodies/AnalyticScreen'),
  SetRemiderScreen: () => import('@/scenes/goodies/SetRemiderScreen'),
  GamesScreen: () => import('@/scenes/goodies/Games/GamesScreen'),
  GameHome: () => import('@/scenes/goodies/Games/GameHome'),
  SudokuPuzzle: () => import('@/scenes/goodies/Games/SudokuPuzzle'),
  ChooseScreen: () => import('@/scenes/goodies/Games/ChooseScreen'),
  SlidingPuzzleGame: () => import('@/scenes/goodies/Games/SlidingPuzzleGame'),
  BellySize: () => import('@/scenes/goodies/BellyBump/BellySize'),
  Ovulation: () => import('@/scenes/goodies/Ovulation/Ovulation'),
  HistoryScreen: () => import('@/scenes/goodies/Ovulation/HistoryScreen'),
  DetaileScreen: () => import('@/scenes/goodies/Ovulation/DetaileScreen'),
  Stepcounter: () => import('@/scenes/goodies/Stepcounter'),
  Analytics: () => import('@/scenes/goodies/Stepcounter/Analytics'),
  ParentingScreen: () => import('@/scenes/info/ParentingScreen'),
  HealthHubdashborad: () => import('@/scenes/landing/HealthHub'),
  StoriesExplore: () => import('@/scenes/info/StoriesExplore'),
};

/**
 * Filled on demand and never emptied; it can hold at most one component per route name.
 */
const made = new Map<ScreenName, ComponentType<object>>();

/** The component of a route: one for the life of the app. */
export function screenOf(name: ScreenName): ComponentType<object> {
  // The same name must give the same component, or React would remount the screen and its loaded
  // code would be forgotten. For example, `dayPages` asks for `TodaysActivityDash` first and
  // `fetchAhead` asks again later: the second call finds the first component, so the code it
  // fetches is what the home screen draws.
  const known = made.get(name);
  if (known) return known;
  // Making the component loads nothing yet. The cast is needed because a lookup by a general name
  // yields a union of loaders with different properties.
  const screen = lazyScreen(screens[name] as Load);
  made.set(name, screen);
  return screen;
}

/** Has a screen's code come before it is shown. */
export function fetchAhead(name: ScreenName) {
  // `screenOf` promises only a plain component, so the type is widened here to reach the method
  // that `lazyComponent` attaches.
  const screen: ComponentType<object> & { fetchAhead?(): void } = screenOf(name);
  // Returns at once. A failed fetch is swallowed there, and the screen loads again when it is
  // shown.
  screen.fetchAhead?.();
}
