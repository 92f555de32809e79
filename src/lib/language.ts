import { AppKeys } from '@/domain/appKeys';
import { asLanguage, type Language } from '@/domain/language';

import { keep, kept } from './kept';
import { LiveValue, useLive } from './liveValue';

const chosen = new LiveValue<{ language?: Language }>({});

/** The app's language, for what is told none by its screen; English until hers is known. */
export const useLanguage = (): Language => useLive(chosen).language ?? 'english';

/** The same; nothing until the phone has told what she chose. */
export const useStoredLanguage = (): Language | null => useLive(chosen).language ?? null;

/** The same for what is said outside a screen. */
export const currentLanguage = (): Language => chosen.get().language ?? 'english';

/** She has chosen it, or the server has named it as hers. */
export function keepLanguage(language: string): Promise<void> {
  chosen.set({ language: asLanguage(language) });
  return keep(AppKeys.SELECTED_LANGUAGE, language);
}

/** At the start: the language of her last visit. */
export async function recallLanguage() {
  const stored = asLanguage(await kept(AppKeys.SELECTED_LANGUAGE));
  chosen.set({ language: chosen.get().language ?? stored });
}
