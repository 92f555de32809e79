// Messages that stand as they are in every language.

export const NO_INTERNET = 'Please check your internet connection';
export const SOMETHING_WENT_WRONG = 'Something went wrong';
export const dodador = 'डोडादोर';
