import { SITE_HOST } from '@/api/endpoints';

const landingPage = `${SITE_HOST.replace('//www.', '//')}/pregnant/gujarati`;

/** Where the web site ends a visit that began in the app. The same path on a host below the site's is another page. */
export const isLandingPage = (address: string): boolean => address.includes(landingPage);
