// Messages that stand as they are in every language.

export const NO_INTERNET = 'Please check your internet connection';
export const SOMETHING_WENT_WRONG = 'Something went wrong';
export const OVER_NINE_MONTHS = 'This app is only for 9 months (280 days). Please select date accordinglly';
export const dodador = 'डोडादोर';

/** Why we ask for the notifications' permission, for who has refused it before. */
export const notificationRationale = {
  title: 'Notification Permission',
  message: 'Allow Tavomi to send you notifications.',
  buttonPositive: 'OK',
};
