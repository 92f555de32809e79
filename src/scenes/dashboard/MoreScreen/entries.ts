/*
 * Lists the rows of the two cards on the last tab in the order they are drawn, mixing entries
 * shared with other menus and a few that just open a screen.
 */
import { entries, type MenuEntry } from '../shared/entries';

export const basicInfoList: MenuEntry[] = [
  entries.account,
  entries.community,
  {
    label: 'What is Dodador?',
    icon: 'question',
    forGuests: true,
    press: ({ open }) => open('IntroductionScreen'),
  },
  {
    label: 'Dodador Book',
    icon: 'book',
    forGuests: true,
    press: ({ open }) => open('Pnbook', { module_name: 'Dodador Book' }),
  },
  entries.blessings,
];

export const helpSupportList: MenuEntry[] = [
  { label: 'Support', icon: 'support', forGuests: true, press: ({ open }) => open('ChatHome') },
  entries.about,
  entries.contact,
  entries.suggest,
  entries.rating,
];
