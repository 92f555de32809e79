const allowed = /^(https?|tel|mailto|whatsapp|market):/i;

/** Addresses come from messages and from the server: only these kinds leave the app. */
export const mayOpenOutside = (url: string): boolean => allowed.test(url);
