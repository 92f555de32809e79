import { loadUserInfo } from '@/core/session/session';
import { AppKeys } from '@/domain/appKeys';
import { inTurn } from '@/lib/inTurn';
import { kept } from '@/lib/kept';

/** The language in which workshops are asked for: the one chosen for them, else her own. None is held in Marathi. */
export async function workshopLanguage(): Promise<string> {
  const chosen = (await kept(AppKeys.specific_workshop_language)) || (await kept(AppKeys.SELECTED_LANGUAGE));
  return chosen === 'marathi' ? 'hindi' : chosen || 'english';
}

/** After she has changed something about them: only an answer in their language renews those that are shown as live. */
export const renewWorkshops = () =>
  inTurn('workshops', async () =>
    loadUserInfo({ memory: 'no', endsOn: [], suffix: `?eventLang=${await workshopLanguage()}` }),
  );
