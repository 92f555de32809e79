/*
 * Filters samples through the two shared patterns: doubled or trailing spaces, digits in names and
 * one-letter domain endings must all drop out.
 */
import { AppKeys } from './appKeys';

test('names and e-mail addresses', () => {
  const names = ['Asha', 'Asha Ben Patel', 'Asha  Patel', 'Asha2', 'Asha ', ''];
  expect(names.filter((name) => AppKeys.NAME.test(name))).toEqual(['Asha', 'Asha Ben Patel']);
  const addresses = ['a.b-c@mail-x.co.in', 'a@b', 'a@b.c', 'a..b@c.in', 'a b@c.in'];
  expect(addresses.filter((address) => AppKeys.regExpValidEmailID.test(address))).toEqual([
    'a.b-c@mail-x.co.in',
  ]);
});
