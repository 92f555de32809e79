/*
 * Checks how measures.ts keeps the units of one measure in step, and how it turns kilograms and
 * centimetres into a BMI with a status. The conversions compare whole records, so the typed text
 * must come back exactly as it was entered.
 */
import { calculateBMI, noHeight, noWeight, reflectHeight, reflectWeight } from './measures';

test('the other units follow what she types', () => {
  expect(reflectWeight('weight', '60')).toEqual({ weight: '60', w_lbs: '132.28', w_stone: '9.45' });
  expect(reflectWeight('w_lbs', '150')).toEqual({ weight: '68.04', w_lbs: '150', w_stone: '10.71' });
  expect(reflectWeight('w_stone', '10')).toEqual({ weight: '63.50', w_lbs: '140.00', w_stone: '10' });
  expect(reflectHeight('h_cm', '160')).toEqual({ h_cm: '160', h_ft: '5.25', h_in: '62.99' });
  expect(reflectHeight('h_ft', '5')).toEqual({ h_cm: '152.40', h_ft: '5', h_in: '60.00' });
  expect(reflectHeight('h_in', '64')).toEqual({ h_cm: '162.56', h_ft: '5.33', h_in: '64' });
  expect(reflectHeight('h_in', '')).toEqual(noHeight);
});

// The status is judged on the rounded figure, so both limits are exact: 47.36 kg gives 18.50,
// still "bad", and 64 kg gives 25.00, already "low".
test.each([
  ['60', '23.44', 'good'],
  ['45', '17.58', 'bad'],
  ['64', '25.00', 'low'],
  ['63.9', '24.96', 'good'],
  ['47.36', '18.50', 'bad'],
])('%s kg at 160 cm: %s, %s', (weight, bmi, bmiStatus) => {
  expect(calculateBMI({ ...noWeight, weight }, { ...noHeight, h_cm: '160' })).toEqual({ bmi, bmiStatus });
});
