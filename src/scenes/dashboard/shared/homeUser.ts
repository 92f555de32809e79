import { fireSnackbar } from '@/components/overlays/snackbar';
import { asLanguage, type Language } from '@/domain/language';
import type { Status } from '@/domain/pregnancy';
import type { UserInfo } from '@/domain/records/user';
import { wholeNumber } from '@/domain/records/values';
import { getString } from '@/texts/home';
import { AppColors } from '@/theme';

/** The signed-in user as one answer of the server tells her; every section of the home screen is given it. */
export interface HomeUser {
  info: UserInfo;
  language: Language;
  status: Status;
  /** Her day of the course. */
  day: number;
  isGuest: boolean;
}

export const homeUser = (info: UserInfo, isGuest: boolean): HomeUser => ({
  info,
  language: asLanguage(info.user_lang),
  status: info.user_type === 'planner' ? 'planner' : 'pregnant',
  day: wholeNumber(info.current_day),
  isGuest,
});

/** A text that speaks to her by her name, where she has given one. */
export const withName = (name: string | undefined, text: string) => (name ? `${name}, ${text}` : text);

/** Answers a tap on a day that is yet to come. */
export const tellLocked = ({ language, status }: HomeUser) =>
  fireSnackbar(getString(language, `day_locked_${status}`), AppColors.red_color);
