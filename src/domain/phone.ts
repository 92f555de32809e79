import { parsePhoneNumberFromString } from 'libphonenumber-js/max';

/** Whether "+", dial code and number make a valid number just as they are sent. Loads the numbering plans. */
export function isValidPhone(dial: string, number: string): boolean {
  const sent = `+${dial}${number}`;
  const phone = parsePhoneNumberFromString(sent);
  return phone?.number === sent && phone.isValid();
}
