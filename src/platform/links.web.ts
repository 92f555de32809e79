import { isWebAddress, mayOpenOutside } from './outsideLinks';

/** The page's own address; one without a path is no link. */
export const openingLink = async (): Promise<string | null> =>
  /[^/]/.test(location.pathname) ? location.href : null;

export const onLink =
  (_listener: (url: string) => void): (() => void) =>
  () =>
    undefined;

export const installReferrer = async (): Promise<string> => '';

/** Tells whether the address was opened; what another app makes of it a browser doesn't say. */
export async function openOutside(url: string): Promise<boolean> {
  if (!mayOpenOutside(url)) return false;
  if (!isWebAddress(url)) {
    location.assign(url);
    return true;
  }
  const page = window.open(url, '_blank');
  if (page) page.opener = null;
  return page !== null;
}
