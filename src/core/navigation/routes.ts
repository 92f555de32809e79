import type { NavigationProp, NavigatorScreenParams } from '@react-navigation/native';

/** One plain record a screen; a screen narrows what it reads when it is built. */
export type Params = Record<string, unknown> | undefined;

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
] as const;

export type DashboardRoute = (typeof dashboardRoutes)[number];

export type TabRoutes = {
  Home: NavigatorScreenParams<{ HomeScreen: Params }> | undefined;
  Shop: NavigatorScreenParams<{ LearnTabBottom: Params }> | undefined;
  Course: NavigatorScreenParams<{ CourseScreen: Params }> | undefined;
  Session: NavigatorScreenParams<{ SessionHome: Params }> | undefined;
  More: NavigatorScreenParams<{ MoreScreen: Params }> | undefined;
};
export type TabRoute = keyof TabRoutes;

export type DashboardRoutes = {
  Drawer: NavigatorScreenParams<{ Tabs: NavigatorScreenParams<TabRoutes> }> | undefined;
} & {
  [Name in DashboardRoute]: Params;
};

export type AuthRoutes = {
  Loginscreen: Params;
  Registerscreen: Params;
  LanguageSelectionScreen: Params;
  PregnancyStatusSelection: Params;
  GeneratingPlanScreen: Params;
  OtpVerificationScreen: Params;
  ProminentScreen: Params;
  NewLMPSelectionScreen: Params;
  PregnancySelectionIntermidiate: Params;
  PregnancySelectionIntermidiateLMPNew: Params;
};

export type LanguageRoutes = {
  NewLanguageScreen: Params;
  NewLMPPregnancySelectionScreen: Params;
  NewLMPDateSelectionScreen: Params;
};

export type SetupRoutes = { StepWizardScreen: Params; GeneratingPlanScreen: Params };

export type StartChooserRoutes = {
  OnboardingChooseStartScreen: Params;
  ChangeDayScreen: Params;
  BookWorkshopNew: Params;
  BookRequestedRecording: Params;
};

export type LandingTabRoutes = {
  Home:
    | NavigatorScreenParams<{
        LandingScreen: Params;
        LiveWorkshop: Params;
        SmartTools: Params;
        ProblemLanding: Params;
      }>
    | undefined;
  Shop: NavigatorScreenParams<{ ShopScreen: Params }> | undefined;
  Course: TabRoutes['Course'];
  Session: TabRoutes['Session'];
  More: TabRoutes['More'];
};

/** Each root route is a whole flow; a change of flow replaces the root stack. */
export type RootRoutes = {
  Splashscreen: undefined;
  SplashScreenNew: undefined;
  LanguageNavigator: NavigatorScreenParams<LanguageRoutes> | undefined;
  IntermidiateNavigator: NavigatorScreenParams<SetupRoutes> | undefined;
  IntermidiateChooseOption: NavigatorScreenParams<StartChooserRoutes> | undefined;
  AuthNavigator: NavigatorScreenParams<AuthRoutes> | undefined;
  DashboardNavigatorNew: NavigatorScreenParams<DashboardRoutes> | undefined;
  LandingNavigator: NavigatorScreenParams<{ Tabs: NavigatorScreenParams<LandingTabRoutes> }> | undefined;
  ProblemListNavigator: undefined;
};

/** The navigation object of any screen, at any depth. */
export type AnyNavigation = Pick<NavigationProp<RootRoutes>, 'dispatch'>;
