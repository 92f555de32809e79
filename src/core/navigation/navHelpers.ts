import { CommonActions } from '@react-navigation/native';

import type { AnyNavigation, Params } from './routes';

/** Route names from the root stack inward, as the parameters that open them; only the innermost gets `params`. */
function inner(path: string[], params?: Params): object | undefined {
  const [screen, ...rest] = path;
  return screen === undefined ? params : { screen, params: inner(rest, params) };
}

/** Replaces the whole history, so that back can't return to the flow that was left. */
function replaceFlow(navigation: AnyNavigation, [name, ...path]: [string, ...string[]], params?: Params) {
  navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params: inner(path, params) }] }));
}

const open = (navigation: AnyNavigation, [name, ...path]: [string, ...string[]]) =>
  navigation.dispatch(CommonActions.navigate({ name, params: inner(path) }));

const home: [string, ...string[]] = ['DashboardNavigatorNew', 'Drawer', 'Tabs', 'Home', 'HomeScreen'];

export const goToDashboardDrawer = (navigation: AnyNavigation, params?: Params) =>
  replaceFlow(navigation, home, { isFromAction: 'home', ...params });
export const goToDashboardDrawerActual = (navigation: AnyNavigation) =>
  replaceFlow(navigation, home, { isFromAction: 'explore' });
export const goToLoginscreen = (navigation: AnyNavigation, params?: Params) =>
  replaceFlow(navigation, ['AuthNavigator', 'Loginscreen'], params);
export const goToNewLanguageScreen = (navigation: AnyNavigation) =>
  replaceFlow(navigation, ['LanguageNavigator', 'NewLanguageScreen']);
export const goToOnBoardingChoose = (navigation: AnyNavigation) =>
  replaceFlow(navigation, ['IntermidiateChooseOption', 'OnboardingChooseStartScreen']);
export const goToNewLMPIntermidiate = (navigation: AnyNavigation) =>
  replaceFlow(navigation, ['AuthNavigator', 'PregnancySelectionIntermidiate']);
export const goToLandingScreen = (navigation: AnyNavigation) =>
  replaceFlow(navigation, ['LandingNavigator', 'Drawer', 'Tabs', 'Home', 'LandingScreen']);
export const goToSTepWizardScreen = (navigation: AnyNavigation) =>
  replaceFlow(navigation, ['IntermidiateNavigator', 'StepWizardScreen']);

/** The story of a new registration, told before the dashboard is first seen. */
export const goToOnboardingStory = (
  navigation: AnyNavigation,
  story: 'OnboardingGujarati' | 'OnboardingPlanning',
  params: Params,
) => replaceFlow(navigation, ['DashboardNavigatorNew', story], params);

/** The pregnant-or-planning choice with the language choice beneath it. */
export const goToLMPPregnancyStatusSelectionChanged = (navigation: AnyNavigation) => {
  const state = {
    index: 1,
    routes: [{ name: 'NewLanguageScreen' }, { name: 'NewLMPPregnancySelectionScreen' }],
  };
  navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'LanguageNavigator', state }] }));
};

export const goToGeneratingPlan = (navigation: AnyNavigation) =>
  navigation.dispatch(
    CommonActions.navigate({
      name: 'IntermidiateNavigator',
      params: inner(['GeneratingPlanScreen'], { isFromScreen: 'StepWizardScreen' }),
    }),
  );

export const goToAumChanting = (navigation: AnyNavigation) =>
  open(navigation, ['DashboardNavigatorNew', 'AumChanting']);
export const goToPhotoMemory = (navigation: AnyNavigation) =>
  open(navigation, ['DashboardNavigatorNew', 'PhotoMemory']);
export const goToStepcount = (navigation: AnyNavigation) =>
  open(navigation, ['DashboardNavigatorNew', 'Stepcounter']);
export const goToWaterCalculator = (navigation: AnyNavigation) =>
  open(navigation, ['DashboardNavigatorNew', 'WaterCalculator']);
export const goToToolsHome = (navigation: AnyNavigation) =>
  open(navigation, ['DashboardNavigatorNew', 'Goodies']);
export const goToPnBookHome = (navigation: AnyNavigation) =>
  open(navigation, ['DashboardNavigatorNew', 'Pnbook']);
export const goToSessionHome = (navigation: AnyNavigation) =>
  open(navigation, ['DashboardNavigatorNew', 'Drawer', 'Tabs', 'Session']);
export const goToLanguageSelectionScreen = (navigation: AnyNavigation) =>
  open(navigation, ['AuthNavigator', 'LanguageSelectionScreen']);
export const goToPregnancyStatusSelection = (navigation: AnyNavigation) =>
  open(navigation, ['AuthNavigator', 'PregnancyStatusSelection']);
