import { REFERRAL_HOST } from '@/api/endpoints';
import { SharedKeys } from '@/domain/appKeys';
import { codeFromLink, codeFromReferrer, codeTarget } from '@/domain/linkCodes';
import { wait } from '@/lib/wait';
import { installReferrer, openingLink } from '@/platform/links';
import { LocalStore } from '@/platform/stores';

/** The store tells the same referrer at every launch: it is asked once, and its code counts once, whatever it means. */
async function fromReferrer(): Promise<string | null> {
  if ((await LocalStore.get(SharedKeys.hasReadInstallReferrer)) === 'yes') return null;
  const code = codeFromReferrer(await installReferrer());
  await LocalStore.set(SharedKeys.hasReadInstallReferrer, 'yes');
  return code;
}

/** The code of the link that opened the app or, once an installation, of the store's referrer. */
async function findCode(): Promise<string | null> {
  try {
    const link = await openingLink();
    if (link) return codeFromLink(link);
    await wait(1000);
  } catch {
    await wait(500);
  }
  return fromReferrer().catch(() => null);
}

/** Keeps a code for the screens that act on it or send it; who sent her is remembered for good. */
export async function keepCode(code: string) {
  await LocalStore.set(SharedKeys.ref_code, code);
  if (codeTarget(code, '') === 'referral') {
    await LocalStore.set(SharedKeys.hasReadInstallReferrer, 'yes');
    await LocalStore.set(SharedKeys.referal_imagee, `${REFERRAL_HOST}/uploads/logo/${code}.png`);
  }
}

/** Keeps the code that came with this launch, and gives it back. */
export async function captureCode(): Promise<string | null> {
  const code = await findCode();
  if (code) await keepCode(code);
  return code;
}
