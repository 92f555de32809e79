import type { ScreenProps } from '@/core/navigation/routes';
import type { Language } from '@/domain/language';

import type { Load } from '../navigation/lazyScreen';

/** What a row's component is given. Its navigation also opens the dashboard's screens by their names. */
export interface UnconnectedProps {
  navigation: ScreenProps<'Goodies'>['navigation'];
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
  IntroductionTab: {
    title: 'Introduction as a tab',
    load: () => import('@/scenes/info/IntroductionScreen/LearnTabBottom'),
  },
};
