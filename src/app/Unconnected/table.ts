import {
  goToLanguageSelectionScreen,
  goToNewLMP,
  goToPregnancyStatusSelection,
  goToProminentScreen,
  goToRegistrationscreen,
} from '@/core/navigation/navHelpers';
import type { Navigation, ScreenProps } from '@/core/navigation/routes';
import type { Language } from '@/domain/language';

import type { Load } from '../navigation/lazyScreen';

/** What a row's component is given. Its navigation also opens the dashboard's screens by their names. */
export interface UnconnectedProps {
  navigation: ScreenProps<'Goodies'>['navigation'];
  route: { key: string };
  /** The one that is picked above the list. */
  language: Language;
  /** Opens another row over this one. */
  open(name: string): void;
}

export interface Row {
  /** Its button in the list. */
  title: string;
  /** A screen as it is, or a small file in this folder that gives a widget its properties. */
  load: Load<UnconnectedProps>;
}

/** What is built, but has no way to it in the app. */
export const unconnected: Record<string, Row> = {
  ChangePassword: { title: 'Change password', load: () => import('./ChangePassword') },
  Counsellor: { title: 'Counsellor button', load: () => import('./Counsellor') },
  HomeCards: { title: 'Cards for the home screen', load: () => import('./HomeCards') },
  LetterNotice: { title: "The letter's call for notifications", load: () => import('./LetterNotice') },
  IntroductionTab: {
    title: 'Introduction as a tab',
    load: () => import('@/scenes/info/IntroductionScreen/LearnTabBottom'),
  },

  // Yoga
  YogaScheduleBatch: { title: 'Yoga batch picker', load: () => import('@/scenes/classes/YogaScheduleBatch') },
  TabStackYogaCommunity: {
    title: 'Yoga questions in three tabs',
    load: () => import('@/scenes/classes/TabStackYogaCommunity'),
  },
  SliderBox: { title: 'Banner slider with events', load: () => import('./EventBanners') },
  LiveStream: { title: 'Player of a live class', load: () => import('./LiveStream') },

  // The tools
  StepCount: { title: 'Step count tool', load: () => import('@/scenes/goodies/StepCount') },
  SosContacts: { title: 'SOS contacts', load: () => import('./SosContacts') },
  ToolWidgets: { title: 'Widgets of the tools', load: () => import('./ToolWidgets') },
  MusicList: {
    title: 'List of the walking music',
    load: () => import('@/scenes/goodies/Stepcounter/Music/MusicList'),
  },

  // The earlier onboarding
  EarlierLanguage: {
    title: 'Earlier language choice',
    load: () => import('@/scenes/onboarding/earlierFlow/NewLanguageScreen'),
  },
  EarlierStatus: {
    title: 'Status and LMP before the login',
    load: () => import('@/scenes/onboarding/earlierFlow/PregnancySelection'),
  },
  EarlierStatusAndLmp: {
    title: 'Status and LMP before the purposes',
    load: () => import('@/scenes/onboarding/earlierFlow/NewLMPPregnancySelectionScreen'),
  },
  EarlierStatusAlone: {
    title: 'Status before the purposes',
    load: () => import('@/scenes/onboarding/earlierFlow/PregnancyStatusSelectionChanged'),
  },
  PurposeScreen: { title: 'Purposes', load: () => import('@/scenes/onboarding/earlierFlow/PurposeScreen') },
  EarlierLmpCalendar: {
    title: 'LMP on a calendar',
    load: () => import('@/scenes/onboarding/earlierFlow/LmpCalendarStep'),
  },
  IntroSlider: {
    title: 'Introduction slides',
    load: () => import('@/scenes/onboarding/earlierFlow/IntroSlider'),
  },
  MummyChoiceCard: {
    title: 'Masterclass card',
    load: () => import('@/scenes/onboarding/earlierFlow/MummyChoiceCard'),
  },
  StatusOfKnownNumber: {
    title: 'Status and LMP of an account',
    load: async () => ({ default: (await import('./StatusAfterPhone')).ForKnownNumber }),
  },
  StatusOfNewNumber: {
    title: 'Status and LMP of a new number',
    load: async () => ({ default: (await import('./StatusAfterPhone')).ForNewNumber }),
  },
};

/** Routes outside the dashboard that are registered, but that nothing opens; by the titles of their buttons. */
export const unopened: Record<string, (navigation: Navigation) => void> = {
  'Registration by e-mail': goToRegistrationscreen,
  'Prominent disclosure': goToProminentScreen,
  "The server's languages": goToLanguageSelectionScreen,
  'Status and LMP, sent at once': goToPregnancyStatusSelection,
  'LMP of an account': goToNewLMP,
  'Problem selection': (navigation) => navigation.navigate('ProblemListNavigator'),
};
