/** "refused": nothing on the phone takes such an address. "failed": the attempt itself went wrong. */
export type Opening = 'opened' | 'refused' | 'failed';

const outside = /^(https?|tel|mailto|whatsapp|market):/i;

/** Addresses come from messages and from the server: only these kinds leave the app. */
export const mayOpenOutside = (url: string): boolean => outside.test(url);

/** Only these are shown inside the app. */
export const isWebAddress = (url: string): boolean => /^https?:/i.test(url);
