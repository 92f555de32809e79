import { isWebAddress, mayOpenOutside, type Opening } from './outsideLinks';

/** The page's own address; one without a path is no link. */
export const openingLink = async (): Promise<string | null> =>
  /[^/]/.test(location.pathname) ? location.href : null;

export const onLink =
  (_listener: (url: string) => void): (() => void) =>
  () =>
    undefined;

export const installReferrer = async (): Promise<string> => '';

/** What another app makes of an address a browser doesn't say. */
export async function tryOutside(url: string): Promise<Opening> {
  if (!mayOpenOutside(url)) return 'refused';
  try {
    if (!isWebAddress(url)) {
      location.assign(url);
      return 'opened';
    }
    const page = window.open(url, '_blank');
    if (page) page.opener = null;
    return page ? 'opened' : 'refused';
  } catch {
    return 'failed';
  }
}

/** Tells whether the address was opened. */
export const openOutside = async (url: string) => (await tryOutside(url)) === 'opened';
