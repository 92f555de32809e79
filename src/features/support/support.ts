import { fireSnackbar } from '@/components/overlays/snackbar';
import { whenOnline } from '@/core/whenOnline';
import { chatAddress } from '@/domain/contact';
import type { Language } from '@/domain/language';
import type { Num } from '@/domain/records/envelope';
import { openOutside } from '@/platform/links';
import { getString } from '@/texts/support';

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

/** Opens a chat with this number, her first message written already. */
export const openChat = (number: Num | null | undefined, text: string, language: Language) =>
  whenOnline(async () => {
    const address = chatAddress(number, text);
    if (address && !(await openOutside(address))) fireSnackbar(getString(language, 'no_whatsapp'));
  });

export async function openMail(to: string, subject: string, body: string, language: Language) {
  const address = `mailto:${to}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`;
  if (!(await openOutside(address))) fireSnackbar(getString(language, 'no_mail'));
}

export async function openPhone(number: Num, language: Language) {
  if (!(await openOutside(`tel:${number}`))) fireSnackbar(getString(language, 'no_dialer'));
}
