import type { NewAccount, Phone } from '@/features/signIn/signIn';

/** What the login knows of her when it has her asked for her status. */
export interface AccountParams {
  country_dial_code?: string;
  /** Without the dial code. */
  mobile_number?: string;
  full_name?: string;
  /** Missing for an account that exists already. */
  city_update?: string;
  /** Whether the number is new. */
  isFromRegistration?: boolean;
}

export const phoneOf = ({ country_dial_code = '', mobile_number = '' }: AccountParams): Phone => ({
  dial: country_dial_code,
  number: mobile_number,
});

export const newAccount = (
  params: AccountParams,
  answers: Pick<NewAccount, 'user_type' | 'lmp_date'>,
): NewAccount => ({
  phone: phoneOf(params),
  full_name: params.full_name ?? '',
  city: params.city_update,
  ...answers,
});
