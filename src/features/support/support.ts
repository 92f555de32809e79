import { fireSnackbar } from '@/components/overlays/snackbar';
import { whenOnline } from '@/core/whenOnline';
import { chatAddress } from '@/domain/contact';
import type { Num } from '@/domain/records/envelope';
import { osName } from '@/platform/device';
import { openOutside, tryOutside } from '@/platform/links';

/** Answers who has not signed in yet; later the server names the number. */
export const loginSupport = '919000000001';
/** Answers who would like to become a trainer. */
export const trainerChat = {
  number: '919000000002',
  text: "I'm exploring TTT Program in Pn app and have Some questions",
};
export const supportAddress = 'care@tavomi.example';

/** Leads every phone to the newest version of the app. */
export const downloadPage = 'https://www.tavomi.example/download';
export const storePage = 'https://play.google.com/store/apps/details?id=com.tavomi.app';

/** Opens a chat with this number, her first message written already; without a connection it waits there. */
export async function chatNow(number: Num | null | undefined, text: string) {
  const address = chatAddress(number, text, osName);
  if (address && !(await openOutside(address))) fireSnackbar('Make sure WhatsApp installed on your device');
}

/** The same where a press needs a connection. */
export const openChat = (number: Num | null | undefined, text: string) =>
  whenOnline(() => chatNow(number, text));

const troubles = {
  mail: {
    refused: 'Unable to open the email client.',
    failed: 'An error occurred while trying to open the email client.',
  },
  dialer: {
    refused: 'Unable to open the dialer.',
    failed: 'An error occurred while trying to open the dialer.',
  },
  website: {
    refused: 'Unable to open the website.',
    failed: 'An error occurred while trying to open the website.',
  },
};

async function open(app: keyof typeof troubles, address: string) {
  const opening = await tryOutside(address);
  if (opening !== 'opened') fireSnackbar(troubles[app][opening]);
}

export const openMail = (to: string, subject: string, body: string) =>
  open('mail', `mailto:${to}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`);

export const openPhone = (number: Num) => open('dialer', `tel:${number}`);

export const openWebsite = (address: string) => open('website', address);
