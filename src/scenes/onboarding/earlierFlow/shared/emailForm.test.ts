/*
 * Rows lay their changes over a form that passes both modes, and check the first message that
 * problemOf gives in each.
 */
import { problemOf } from './emailForm';

/**
 * The space after the name must make no difference, since problemOf trims each value before
 * testing it.
 */
const form = {
  full_name: 'Asha Patel ',
  email: 'asha@example.org',
  country_dial_code: '91',
  mobile_number: '9812345678',
  passowrd: 'x',
  city: 'Surat',
};

test.each([
  [{}, undefined, undefined],
  [{ full_name: ' ', email: '' }, 'please enter full name', 'please enter full name'],
  [{ full_name: 'Asha  P.' }, 'please enter valid full name', 'please enter valid full name'],
  [{ email: 'asha@example' }, 'wrong e-mail', 'wrong e-mail'],
  [{ country_dial_code: '00', passowrd: '' }, 'Enter the valid mobile number', 'please enter password'],
  [{ city: 'Surat 2' }, 'please enter valid city', undefined],
])('%j: the form says %j, the disclosure %j', (change, strict, lenient) => {
  // true comes first, so that the two results line up with [strict, lenient].
  const said = [true, false].map((isStrict) =>
    problemOf({ ...form, ...change }, { emailWrong: 'wrong e-mail', isStrict }),
  );
  expect(said).toEqual([strict, lenient]);
});
