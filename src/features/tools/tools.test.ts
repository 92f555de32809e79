import { fireSnackbar } from '@/components/overlays/snackbar';
import { openOverDashboard } from '@/core/navigation/navigationRef';
import type { OsName } from '@/domain/osName';
import type { UserContextParams } from '@/domain/records/user';

import { pressTool } from './pressTool';
import { hasCard, toolsFor } from './tools';

let mockOs: OsName;
jest.mock('@/platform/device', () => ({
  get osName() {
    return mockOs;
  },
}));
jest.mock('@/components/overlays/snackbar', () => ({ fireSnackbar: jest.fn() }));
jest.mock('@/core/navigation/navigationRef', () => ({ openOverDashboard: jest.fn() }));
jest.mock('@/core/session/guest', () => ({}));
jest.mock('@/core/session/user', () => ({ readUser: async () => null }));
jest.mock('@/core/whenOnline', () => ({ whenOnline: (work: () => unknown) => work() }));

test.each<[type: string, os: OsName, cards: number[]]>([
  ['pregnant', 'android', [1, 2, 3, 4, 5, 6]],
  ['planner', 'android', [3, 4, 5, 6]],
  ['pregnant', 'ios', [1, 2, 4, 6]],
  ['planner', 'ios', [4, 6]],
])('the cards of all tools: %s, %s', (type, os, cards) => {
  expect([1, 2, 3, 4, 5, 6].filter((id) => hasCard(id, type, os))).toEqual(cards);
});

test('every tool opens, but an iPhone has no photo diary yet', async () => {
  const unopened = async (os: OsName) => {
    mockOs = os;
    jest.clearAllMocks();
    const pressed = toolsFor('pregnant');
    const opener = { her: {} as UserContextParams, parentScreen: 'HomeScreen' } as const;
    for (const tool of pressed) await pressTool(tool, opener);
    const opened = jest.mocked(openOverDashboard).mock.calls.map(([route]) => route);
    return pressed.map(({ route }) => route).filter((route) => !opened.includes(route));
  };
  expect(await unopened('android')).toEqual([]);
  expect(await unopened('ios')).toEqual(['PhotoMemory']);
  expect(jest.mocked(fireSnackbar).mock.calls).toEqual([['Will be available soon.']]);
});
