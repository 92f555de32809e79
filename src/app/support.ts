import { chatAddress } from '@/domain/contact';
import type { Language } from '@/domain/language';
import type { Num } from '@/domain/records/envelope';
import { openOutside } from '@/platform/links';

import { fireSnackbar } from './snackbar';
import { getString } from './texts/support';
import { whenOnline } from './whenOnline';

/** Answers who has not signed in yet; later the server names the number. */
export const loginSupport = '919000000001';

/** Opens a chat with this number, her first message written already. */
export const openChat = (number: Num | null | undefined, text: string, language: Language) =>
  whenOnline(async () => {
    const address = chatAddress(number, text);
    if (address && !(await openOutside(address))) fireSnackbar(getString(language, 'no_whatsapp'));
  });
