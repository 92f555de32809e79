import type { EmailForm } from '@/core/navigation/params';
import { AppKeys } from '@/domain/appKeys';
import { NUMBER_WRONG } from '@/domain/dialCodes';
import { isValidPhone } from '@/domain/phone';

export const emptyForm: EmailForm = {
  full_name: '',
  email: '',
  country_dial_code: '',
  mobile_number: '',
  passowrd: '',
  city: '',
};

interface Checks {
  emailWrong: string;
  /** Also whether the number exists and the city is a name; the disclosure takes both as they come. */
  isStrict: boolean;
}

/** The first thing that she has still to put right. */
export function problemOf(form: EmailForm, { emailWrong, isStrict }: Checks): string | undefined {
  const value = (field: keyof EmailForm) => form[field].trim();
  const problems: [isThere: boolean, message: string][] = [
    [!value('full_name'), 'please enter full name'],
    [!AppKeys.NAME.test(value('full_name')), 'please enter valid full name'],
    [!value('email'), 'please enter email'],
    [!AppKeys.regExpValidEmailID.test(value('email')), emailWrong],
    [!value('country_dial_code'), 'please enter country code'],
    [!value('mobile_number'), 'please enter mobile number'],
    [isStrict && !isValidPhone(value('country_dial_code'), value('mobile_number')), NUMBER_WRONG],
    [!value('passowrd'), 'please enter password'],
    [!value('city'), 'please enter city'],
    [isStrict && !AppKeys.NAME.test(value('city')), 'please enter valid city'],
  ];
  return problems.find(([isThere]) => isThere)?.[1];
}
