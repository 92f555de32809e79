/*
 * Makes Linking.openURL reject with two different reasons and checks which message she is told by
 * the dialer and the mail helpers.
 */
import { Linking } from 'react-native';

import { fireSnackbar } from '@/components/overlays/snackbar';

import { openMail, openPhone } from './support';

jest.mock('@/platform/device', () => ({ osName: 'android' }));
jest.mock('@/components/overlays/snackbar', () => ({ fireSnackbar: jest.fn() }));
// An empty module is enough, since neither helper under test calls whenOnline.
jest.mock('@/core/whenOnline', () => ({}));

test.each([
  ['No Activity found to handle Intent', ['Unable to open the dialer.', 'Unable to open the email client.']],
  [
    'Permission Denial: starting Intent',
    [
      'An error occurred while trying to open the dialer.',
      'An error occurred while trying to open the email client.',
    ],
  ],
])('a missing app is told from a failed opening: %s', async (reason, told) => {
  // Both rows share one mock, so the calls of the row before must go first.
  jest.mocked(fireSnackbar).mockClear();
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error(`Could not open URL: ${reason}`));
  await openPhone('1');
  await openMail('a@b.example', '', '');
  // Flattening gives one list of texts in call order, dialer before mail.
  expect(jest.mocked(fireSnackbar).mock.calls.flat()).toEqual(told);
});
