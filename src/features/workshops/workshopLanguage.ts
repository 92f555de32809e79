import { AppKeys } from '@/domain/appKeys';
import { kept } from '@/lib/kept';

/** The language in which workshops are asked for: the one chosen for them, else her own. None is held in Marathi. */
export async function workshopLanguage(): Promise<string> {
  const chosen = (await kept(AppKeys.specific_workshop_language)) || (await kept(AppKeys.SELECTED_LANGUAGE));
  return chosen === 'marathi' ? 'hindi' : chosen || 'english';
}
