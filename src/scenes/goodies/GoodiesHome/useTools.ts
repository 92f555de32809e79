import { useRef, useState } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { loadUserInfo } from '@/core/session/session';
import { readUser } from '@/core/session/user';
import type { UserInfo } from '@/domain/records/user';
import { readCounters, toolCards, type ToolCard } from '@/features/tools/toolCards';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';
import { osName } from '@/platform/device';
import { NO_INTERNET } from '@/texts/messages';
import { AppColors } from '@/theme';

/** Of her course, and able to work on this phone. */
function isOffered({ id }: ToolCard, user: UserInfo) {
  if (id === 1 || id === 2) return user.user_type === 'pregnant';
  return osName === 'android' || (id !== 3 && id !== 5);
}

/** The tool cards; a return from a tool shows its new figures, as a rule without asking the server. */
export function useTools() {
  const [user, setUser] = useState<UserInfo | null>(null);
  const [tools, setTools] = useState<ToolCard[]>([]);
  const [isLoading, setLoading] = useState(true);
  const known = useRef<UserInfo>(null);

  const load = async () => {
    const asked = loadUserInfo({ memory: known.current ? 'yes' : 'no', endsOn: [302] });
    const [counters, record, answer] = await Promise.all([readCounters(), readUser(), asked]);
    if (answer === 'ended') return;
    setLoading(false);
    if (answer === 'offline') fireSnackbar(NO_INTERNET, AppColors.red_color);
    else if (answer.status === 200 && answer.data) known.current = answer.data;
    if (!known.current) return;
    setUser(known.current);
    const info = known.current;
    setTools(toolCards(info, counters, record?.token).filter((card) => isOffered(card, info)));
  };
  useReloadOnFocus(() => void load());

  return { user, tools, isLoading };
}
