import type { MenuIconName } from '@/components/illustrations/MenuIcon';
import { fireSnackbar } from '@/components/overlays/snackbar';
import type { GuestIntents } from '@/core/globalState';
import type { openOverDashboard } from '@/core/navigation/navigationRef';
import type { UserInfo } from '@/domain/records/user';
import { webPages } from '@/features/support/webPages';

/** What opens over a menu. */
export type MenuDialog = 'rating' | 'logout' | 'partner' | 'booking' | 'pause' | 'completion';

/** What an entry can do. */
export interface Menu {
  info: UserInfo;
  open: typeof openOverDashboard;
  show(dialog: MenuDialog): void;
}

export interface MenuEntry {
  label: string;
  icon: MenuIconName;
  /** Without it the entry is for everybody. `kept` is what the phone itself has noted. */
  isFor?(info: UserInfo, kept: { update_quality: string }): boolean;
  /** What it is about just now, under the label. */
  detail?(info: UserInfo): string;
  /** Small marks under the label. */
  marks?(info: UserInfo): string[];
  /** A guest may press it too; otherwise she is asked to sign in. */
  forGuests?: true;
  /** What a guest gets as soon as she has signed in. */
  intent?: Partial<GuestIntents>;
  /** The side menu stays open behind what the entry does. */
  staysOpen?: true;
  /** What it opens asks for the connection itself. */
  alsoOffline?: true;
  /** Without it the entry only tells something. */
  press?(menu: Menu): void;
}

export const webPage = (module_name: string, redirect_url: string) => (menu: Menu) =>
  menu.open('WebviewScreen', { module_id: '00', module_name, redirect_url });

/** The entries that the side menu and the More tab have in common. */
export const entries = {
  account: { label: 'Account', icon: 'profile', press: ({ open }) => open('AccountProfileScreen') },
  community: {
    label: 'Community',
    icon: 'community',
    intent: { isFromCommunityAction: { parentScreen: 'LandingScreen' } },
    press: ({ open }) => open('CommunityHome'),
  },
  blessings: {
    label: 'Earn & Blessings',
    icon: 'gift',
    forGuests: true,
    staysOpen: true,
    press: () => fireSnackbar('Will be available soon.'),
  },
  rating: {
    label: 'Rate & Review',
    icon: 'rating',
    forGuests: true,
    press: ({ show }) => show('rating'),
  },
  suggest: {
    label: 'Suggest This App',
    icon: 'share',
    forGuests: true,
    press: ({ open }) => open('SuggestThisApp'),
  },
  about: { label: 'About Us', icon: 'info', forGuests: true, press: webPage('About us', webPages.home) },
  contact: {
    label: 'Contact Us',
    icon: 'call',
    forGuests: true,
    press: webPage('Contact us', webPages.contact),
  },
} satisfies Record<string, MenuEntry>;
