/*
 * Tests the hook for the alert through a small component that hands out its latest result. The
 * platform modules are mocked and fetch is spied on, so the real request code runs up to the
 * network. Each test starts with everything granted, location services on and a server that
 * accepts, and then changes the one thing it is about.
 */
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { act, create } from 'react-test-renderer';

import type { Token } from '@/domain/records/token';
import { askFor } from '@/platform/permissions';
import { promptEnableGPS } from '@/platform/position';

import { useSosAlert } from './useSosAlert';

jest.mock('@/platform/permissions');
jest.mock('@/platform/position', () => ({
  promptEnableGPS: jest.fn(),
  tryFetchLocation: async () => ({ latitude: 23.02, longitude: 72.57 }),
}));
jest.mock('@/platform/connectivity', () => ({ currentConnectivity: async () => ({}), isOnline: () => true }));
jest.mock('@/platform/device', () => ({ timeZone: () => 'Asia/Kolkata' }));
jest.mock('@/platform/stores', () => ({}));
// Keeps the delayed success message from firing after a test has ended.
jest.useFakeTimers();

const server = jest.spyOn(globalThis, 'fetch');
/**
 * The HTTP status stays 200 and just the status in the body varies, since that is the one the hook
 * judges by.
 */
const answers = (status: number) =>
  server.mockResolvedValue({
    ok: true,
    status: 200,
    text: async () => JSON.stringify({ status }),
  } as Response);
const onSent = jest.fn();
let alert: ReturnType<typeof useSosAlert>;

function Screen() {
  const now = useSosAlert('her token' as Token, onSent);
  // Runs after every render, so `alert` has to be read anew after each act. `void` keeps the
  // assigned object from being returned as a cleanup.
  useEffect(() => void (alert = now));
  return null;
}

beforeEach(async () => {
  // Clears the recorded calls but not the implementations, which is why the defaults are set again
  // below.
  jest.clearAllMocks();
  jest.mocked(askFor).mockResolvedValue('granted');
  jest.mocked(promptEnableGPS).mockResolvedValue(true);
  answers(200);
  await act(async () => void create(<Screen />));
});

test('an alert without location services waits, and goes out with her position when she is back', async () => {
  // False for the first try alone; the second falls back to the true from beforeEach.
  jest.mocked(promptEnableGPS).mockResolvedValueOnce(false);
  await act(alert.onAlertPress);
  expect(alert.unsent).toMatch(/not been sent/);
  expect(server).not.toHaveBeenCalled();

  // Takes the handler that was registered last and calls it as the system would when the app comes
  // to the front.
  const [, changed] = jest.mocked(AppState.addEventListener).mock.lastCall!;
  await act(async () => changed('active'));
  const [[url, request] = []] = server.mock.calls;
  expect(url).toMatch(/v8\/send_sos_messages_api$/);
  expect(JSON.parse(request?.body as string)).toEqual({
    latitude: 23.02,
    longitude: 72.57,
    location_link: '?q=23.02,72.57',
  });
  expect([onSent.mock.calls.length, alert.unsent]).toEqual([1, '']);
});

test('an alert that the server refuses is no success', async () => {
  answers(500);
  await act(alert.onAlertPress);
  expect(alert.unsent).toMatch(/not been sent/);
  expect(onSent).not.toHaveBeenCalled();
});

test.each([
  ['sms', 'SEND_SMS', 'denied'],
  ['location', 'ACCESS_FINE_LOCATION', 'never_ask_again'],
] as const)('without the %s permission nothing is sent', async (of, refused, leave) => {
  // Refuses one permission and grants the other. In the second case SMS is granted first, so the
  // refusal comes from the second question.
  jest.mocked(askFor).mockImplementation(async (name) => (name === refused ? leave : 'granted'));
  await act(alert.onAlertPress);
  expect(alert.refusal).toEqual({ of, leave });
  expect(server).not.toHaveBeenCalled();
});
