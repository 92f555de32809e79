/** "refused": nothing on the phone takes such an address. "failed": the attempt itself went wrong. */
export type Opening = 'opened' | 'refused' | 'failed';

const outside = /^(https?|tel|mailto|whatsapp|market):/i;

/** Addresses come from messages and from the server: only these kinds leave the app, and from the shop a payment. */
export const mayOpenOutside = (url: string, isShop = false): boolean =>
  outside.test(url) || (isShop && /^upi:/i.test(url));

/** Only these are shown inside the app. */
export const isWebAddress = (url: string): boolean => /^https?:/i.test(url);
