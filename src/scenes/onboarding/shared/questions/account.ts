/*
 * Turns the account's navigation parameters, joined with her answers, into the data for a new
 * account.
 */
import type { AccountParams } from '@/core/navigation/params';
import type { NewAccount, Phone } from '@/features/signIn/signIn';

export const phoneOf = ({ country_dial_code = '', mobile_number = '' }: AccountParams): Phone => ({
  dial: country_dial_code,
  number: mobile_number,
});

/**
 * The answers are spread last; a missing name becomes '', while the city passes unchanged.
 */
export const newAccount = (
  params: AccountParams,
  answers: Pick<NewAccount, 'user_type' | 'lmp_date'>,
): NewAccount => ({
  phone: phoneOf(params),
  full_name: params.full_name ?? '',
  city: params.city_update,
  ...answers,
});
