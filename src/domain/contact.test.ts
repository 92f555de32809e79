/*
 * Covers the way from a stored time zone to a dial code, the validity of a number under that code,
 * and the support chat's address and greeting.
 */
import { chatAddress, dialCodeOfZone, supportText } from './contact';
import { isValidPhone } from './phone';

// The stored zone is tried by name, then by its offset, and only then the phone's zone by name
// alone. So "GMT+08:00" gives 65 when stored, but nothing as the phone's zone.
test.each([
  ['Asia/Calcutta', '', '91'],
  ['ist', '', '91'],
  [' Asia/Tokyo ', '', '81'],
  ['America/New York', '', '1'],
  ['GMT+08:00', '', '65'],
  ['GMT+02:00', 'Europe/Berlin', '49'],
  ['', 'Asia/Calcutta', '91'],
  [undefined, 'GMT+08:00', ''],
  ['Etc/UTC', 'Etc/UTC', ''],
])('the dial code of zone %p on a phone in %p is "%s"', (stored, device, code) => {
  expect(dialCodeOfZone(stored, device)).toBe(code);
});

// The dial code matters: seven digits pass under 1876, while eight are too few under 91.
test.each([
  ['91', '98765', false],
  ['91', '12345678', false],
  ['91', '9825012345', true],
  ['1876', '2101234', true],
  ['1876', '8762101234', false],
  ['91', '09825012345', false],
  ['91', '', false],
  ['', '', false],
])('+%s %s is a valid number: %s', (dial, number, valid) => {
  expect(isValidPhone(dial, number)).toBe(valid);
});

test('a chat opens with number and text, or not at all', () => {
  const address = 'whatsapp://send?text=A%20%26%20B&phone=%2B919000000001';
  // Punctuation, spaces and the number type make no difference, as only digits are kept.
  for (const number of ['919000000001', '+91 90000-00001', 919000000001]) {
    expect(chatAddress(number, 'A & B', 'android')).toBe(address);
    expect(chatAddress(number, 'A & B', 'ios')).toBe(address.replace('%2B', ''));
  }
  expect(chatAddress('', 'A', 'android')).toBeNull();
  expect(chatAddress(null, 'A', 'android')).toBeNull();
  expect(chatAddress('91', '', 'ios')).toBeNull();
});

test('support is greeted in her language, else in English', () => {
  // The pattern checks only the opening and the ending, where name and type are filled in.
  expect(supportText('marathi', 'Asha', 'pregnant')).toMatch(/^नमस्कार, माझे नाव Asha आहे.*मी pregnant आहे\.$/);
  expect(supportText('tamil', 'Asha', 'planner')).toBe(
    'Hi, I am Asha, and I have some query related to Tavomi app. I am planner',
  );
});
