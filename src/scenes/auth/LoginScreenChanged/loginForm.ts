import { AppKeys } from '@/domain/appKeys';
import { INDIA, NUMBER_WRONG, typedNumber, type DialCode } from '@/domain/dialCodes';
import { isValidPhone } from '@/domain/phone';

export interface LoginForm {
  country: DialCode;
  number: string;
  /** Nobody has this number yet: she is asked for her name and city too. */
  isNew: boolean;
  name: string;
  city: string;
}

export const emptyForm: LoginForm = { country: INDIA, number: '', isNew: false, name: '', city: '' };

export type Change =
  | { type: 'number'; text: string }
  | { type: 'country'; country: DialCode }
  | { type: 'name' | 'city'; text: string }
  /** The server doesn't know the number. */
  | { type: 'unknown' }
  /** Her account is made; what is left is the code. */
  | { type: 'registered' }
  | { type: 'startOver' };

const isSame = (a: DialCode, b: DialCode) => a.dial === b.dial && a.country === b.country;

export function changed(form: LoginForm, change: Change): LoginForm {
  switch (change.type) {
    case 'number':
      return { ...form, number: typedNumber(change.text, form.country.dial) };
    case 'country':
      return isSame(form.country, change.country) ? form : { ...form, country: change.country, number: '' };
    case 'name':
    case 'city':
      return { ...form, [change.type]: change.text };
    case 'unknown':
      return { ...form, isNew: true };
    case 'registered':
      return { ...form, isNew: false, name: '' };
    case 'startOver':
      return { ...form, isNew: false, name: '', number: '' };
  }
}

const wordProblem = (text: string, field: 'name' | 'city') => {
  if (!text.trim()) return field === 'name' ? 'Please enter your name' : 'Please enter city';
  return AppKeys.NAME.test(text.trim()) ? null : `Please enter valid ${field}`;
};

/** The first thing that she has still to put right. */
export function problemOf({ country, number, isNew, name, city }: LoginForm) {
  if (!number) return 'Enter mobile number';
  if (!isValidPhone(country.dial, number)) return NUMBER_WRONG;
  return isNew ? (wordProblem(name, 'name') ?? wordProblem(city, 'city')) : null;
}
