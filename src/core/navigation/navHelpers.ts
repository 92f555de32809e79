import { CommonActions } from '@react-navigation/native';

import { AppKeys } from '@/domain/appKeys';

import { EventBus } from '../events';
import type { Navigation, RouteParams, Routes } from './routes';

/** A screen's navigation object, or the container's reference. */
type From = Pick<Navigation, 'dispatch'>;

/** Route names from the root stack inward. */
type Path = [keyof Routes, ...(keyof Routes)[]];

/** The rest of a path as the parameters that open it; only the innermost gets `params`. */
function inner(path: (keyof Routes)[], params?: object): object | undefined {
  const [screen, ...rest] = path;
  return screen === undefined ? params : { screen, params: inner(rest, params) };
}

/** Replaces the whole history, so that back can't return to the flow that was left. */
function replaceFlow(navigation: From, [name, ...path]: Path, params?: object) {
  navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params: inner(path, params) }] }));
}

const open = (navigation: From, [name, ...path]: Path) =>
  navigation.dispatch(CommonActions.navigate({ name, params: inner(path) }));

const home: Path = ['DashboardNavigatorNew', 'Drawer', 'Tabs', 'Home', 'HomeScreen'];

export const goToDashboardDrawer = (navigation: From, params?: RouteParams['HomeScreen']) =>
  replaceFlow(navigation, home, { isFromAction: 'home', ...params });
export const goToDashboardDrawerActual = (navigation: From) =>
  replaceFlow(navigation, home, { isFromAction: 'explore' });
export const goToLoginscreen = (navigation: From, params?: RouteParams['Loginscreen']) =>
  replaceFlow(navigation, ['AuthNavigator', 'Loginscreen'], params);
export const goToNewLanguageScreen = (navigation: From) =>
  replaceFlow(navigation, ['LanguageNavigator', 'NewLanguageScreen']);
export const goToOnBoardingChoose = (navigation: From) =>
  replaceFlow(navigation, ['IntermidiateChooseOption', 'OnboardingChooseStartScreen']);
export const goToNewLMPIntermidiate = (
  navigation: From,
  params: RouteParams['PregnancySelectionIntermidiate'],
) => replaceFlow(navigation, ['AuthNavigator', 'PregnancySelectionIntermidiate'], params);
export const goToLandingScreen = (navigation: From) =>
  replaceFlow(navigation, ['LandingNavigator', 'Drawer', 'Tabs', 'Home', 'LandingScreen']);
export const goToSTepWizardScreen = (navigation: From) =>
  replaceFlow(navigation, ['IntermidiateNavigator', 'StepWizardScreen']);

/** The story of a new registration, told before the dashboard is first seen. */
export const goToOnboardingStory = (
  navigation: From,
  story: 'OnboardingGujarati' | 'OnboardingPlanning',
  params: RouteParams[typeof story],
) => replaceFlow(navigation, ['DashboardNavigatorNew', story], params);

/** The pregnant-or-planning choice with the language choice beneath it. */
export const goToLMPPregnancyStatusSelectionChanged = (navigation: From) => {
  const state = {
    index: 1,
    routes: [{ name: 'NewLanguageScreen' }, { name: 'NewLMPPregnancySelectionScreen' }],
  };
  navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'LanguageNavigator', state }] }));
};

export const goToGeneratingPlan = (navigation: From) =>
  replaceFlow(navigation, ['IntermidiateNavigator', 'GeneratingPlanScreen'], {
    isFromScreen: 'StepWizardScreen',
  });

/** Back to the tabs that stand: without `pop` a second set of them would open over her screen. */
export function goToSessionHome(navigation: From) {
  const params = { ...inner(['Drawer', 'Tabs', 'Session']), pop: true };
  navigation.dispatch(CommonActions.navigate('DashboardNavigatorNew', params));
  EventBus.emit(AppKeys.bottom_tab_state, { tabName: 'Session' });
}

export const goToAumChanting = (navigation: From) =>
  open(navigation, ['DashboardNavigatorNew', 'AumChanting']);
export const goToPhotoMemory = (navigation: From) =>
  open(navigation, ['DashboardNavigatorNew', 'PhotoMemory']);
export const goToStepcount = (navigation: From) => open(navigation, ['DashboardNavigatorNew', 'Stepcounter']);
export const goToWaterCalculator = (navigation: From) =>
  open(navigation, ['DashboardNavigatorNew', 'WaterCalculator']);
export const goToToolsHome = (navigation: From) => open(navigation, ['DashboardNavigatorNew', 'Goodies']);
export const goToPnBookHome = (navigation: From) => open(navigation, ['DashboardNavigatorNew', 'Pnbook']);
export const goToLanguageSelectionScreen = (navigation: From) =>
  open(navigation, ['AuthNavigator', 'LanguageSelectionScreen']);
export const goToPregnancyStatusSelection = (navigation: From) =>
  open(navigation, ['AuthNavigator', 'PregnancyStatusSelection']);
export const goToRegistrationscreen = (navigation: From) =>
  open(navigation, ['AuthNavigator', 'Registerscreen']);
export const goToProminentScreen = (navigation: From) =>
  open(navigation, ['AuthNavigator', 'ProminentScreen']);
export const goToNewLMP = (navigation: From) => open(navigation, ['AuthNavigator', 'NewLMPSelectionScreen']);

/** Takes a screen away, also from under one that she has opened since. Where she has left it herself, nothing happens. */
export function leave(navigation: Navigation, { key }: { key: string }) {
  // The first screen of a flow takes the flow along.
  if (navigation.isFocused()) navigation.goBack();
  else navigation.dispatch((state) => ({ ...CommonActions.goBack(), source: key, target: state.key }));
}
