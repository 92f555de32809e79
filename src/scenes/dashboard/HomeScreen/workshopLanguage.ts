import { AppKeys } from '@/domain/appKeys';
import { LocalStore } from '@/platform/stores';

const read = (key: string) => LocalStore.get(key).catch(() => '');

/** The language in which workshops are asked for: the one chosen for them, else her own. None is held in Marathi. */
export async function workshopLanguage(): Promise<string> {
  const chosen = (await read(AppKeys.specific_workshop_language)) || (await read(AppKeys.SELECTED_LANGUAGE));
  return chosen === 'marathi' ? 'hindi' : chosen || 'english';
}
