import { SITE_HOST } from '@/api/endpoints';
import { isWebAddress } from '@/platform/outsideLinks';

const site = isWebAddress(SITE_HOST) ? SITE_HOST : 'https://www.tavomi.example';

/** What we show on the web. */
export const webPages = {
  home: `${site}/`,
  contact: `${site}/contact-us`,
  terms: `${site}/terms-condition`,
  privacy: `${site}/privacy-policy`,
  /** Five free evenings with our experts; she keeps a seat there. */
  workshop: `${site}/join-workshop`,
  /** The programme for those who teach. */
  trainers: `${site}/trainer-programme`,
  /** Told that the app shows it, the shop leaves out its own menu. */
  shop: `${site.replace('//www.', '//shop.')}/?view_mode=webview`,
  /** Leads to the shop that fits her phone. */
  parentingApp: 'https://www.kindora.example/download',
  instagram: 'https://www.instagram.com/tavomi.app',
  facebook: 'https://www.facebook.com/tavomi.app',
  youtube: 'https://www.youtube.com/@tavomi.app',
};
