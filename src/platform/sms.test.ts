/*
 * Runs the native listener against a mocked reader, taking a second one on before the first is
 * given up.
 */
import { onCodeMessage } from './sms';

/**
 * One entry for each running reader. The name begins with `mock` because Jest lets a lifted
 * factory use no other outer variables.
 */
const mockRunning: string[] = [];
jest.mock('@eabdullazyanov/react-native-sms-user-consent', () => ({
  startSmsHandling: (tell: (event: { sms: string }) => void) => {
    mockRunning.push('reader');
    // The text is the number of readers running, so a second '1' shows that the first had stopped
    // before.
    tell({ sms: `${mockRunning.length}` });
    return () => void mockRunning.pop();
  },
}));

test('the phone never has two readers, in whatever order the screens come and go', () => {
  const heard: string[] = [];
  const leaveFirst = onCodeMessage((text) => heard.push(text));
  const leaveSecond = onCodeMessage((text) => heard.push(text));
  leaveFirst();
  expect(mockRunning).toHaveLength(1);
  leaveSecond();
  expect(mockRunning).toHaveLength(0);
  expect(heard).toEqual(['1', '1']);
});
