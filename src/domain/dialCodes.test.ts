/*
 * Checks the country list for dial codes, the flag beside a code, the search with its marked
 * matches, and the cleaning of a typed number.
 */
import { countries, findCountries, flagOf, matches, typedNumber } from './dialCodes';

test('the list begins with the row for any code, then India, and names each country once', () => {
  // The count includes the nameless first row, so adding or removing a country means changing both
  // counts.
  expect(countries).toHaveLength(243);
  expect(countries.slice(0, 2)).toEqual([
    { name: '', dial_code: 'Other', emoji: '🇿🇼', code: 'ZW' },
    { name: 'India', dial_code: '+91', emoji: '🇮🇳', code: 'IN' },
  ]);
  expect(new Set(countries.map(({ name }) => name)).size).toBe(243);
  expect(countries.filter(({ dial_code }) => !/^(\+\d{1,4}|Other)$/.test(dial_code))).toEqual([]);
});

// A known country decides the flag; without one the code alone does, so 1, which Canada shares,
// shows the United States. An unknown code shows a globe.
test.each([
  ['CA', '1', '🇨🇦'],
  ['AN', '599', '🇧🇶'],
  ['', '1', '🇺🇸'],
  ['', '44', '🇬🇧'],
  ['', '262', '🇾🇹'],
  ['', '999', '🌍'],
])('country "%s" with code %s shows %s', (country, dial, flag) =>
  expect(flagOf({ country, dial })).toBe(flag),
);

// The nameless row stays in each result, even where no country matches, so "Other" can still be
// chosen.
test.each([
  ['ind', ['', 'India', 'British Indian Ocean Territory', 'Indonesia']],
  [' +445 ', ['']],
  ['india i', ['', 'India']],
])('searching "%s" finds %j', (search, names) =>
  expect(findCountries(countries, search).map(({ name }) => name)).toEqual(names),
);

test('a match is marked wherever it stands, whatever its case and its signs', () => {
  expect(matches('Indonesia (IN)', 'in')).toEqual([
    { text: 'In', found: true },
    { text: 'donesia (', found: false },
    { text: 'IN', found: true },
    { text: ')', found: false },
  ]);
  // A plus has a special meaning in patterns, so it must be searched for literally.
  expect(matches('+91', '+')[0]).toEqual({ text: '+', found: true });
  expect(matches('India', ' ')).toEqual([{ text: 'India', found: false }]);
});

// The dial code is dropped after a "+" or when a full number follows: twelve digits from 91 lose
// it, eleven keep it and are cut to ten. "+9" stays, as it may still become "+91", while "+4"
// can't and loses its plus.
test.each([
  ['98765a43', '91', '9876543'],
  ['98765432109', '91', '9876543210'],
  ['+91 98765 43210', '91', '9876543210'],
  ['+9', '91', '+9'],
  ['+91', '91', ''],
  ['+4', '91', '4'],
  ['919876543210', '91', '9876543210'],
  ['098765-43210', '91', '9876543210'],
  ['91987654321', '91', '9198765432'],
  ['12345678901234', '44', '1234567890123'],
  ['+44 7700 900123', '44', '7700900123'],
])('"%s" after +%s is the number %s', (text, dial, number) => expect(typedNumber(text, dial)).toBe(number));
