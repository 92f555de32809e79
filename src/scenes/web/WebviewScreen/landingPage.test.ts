/*
 * Pins down that a query may follow the landing address, while www or another language fails.
 */
import { isLandingPage } from './landingPage';

test.each([
  ['https://tavomi.example/pregnant/gujarati?from=quiz', true],
  ['https://www.tavomi.example/pregnant/gujarati', false],
  ['https://tavomi.example/pregnant/hindi', false],
])('%s ends the visit: %s', (address, ends) => expect(isLandingPage(address)).toBe(ends));
