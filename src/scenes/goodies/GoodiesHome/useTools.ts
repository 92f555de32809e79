import { useRef, useState } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { loadUserInfo } from '@/core/session/session';
import { readUser } from '@/core/session/user';
import type { UserInfo } from '@/domain/records/user';
import { ToolKeys } from '@/features/tools/toolStore';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';
import { osName } from '@/platform/device';
import { LocalStore } from '@/platform/stores';
import { NO_INTERNET } from '@/texts/messages';
import { AppColors } from '@/theme';

import { toolCards, type Counters, type ToolCard } from './cards';

const stored = (key: string) => LocalStore.get(key).catch(() => '');

const readCounters = async (): Promise<Counters> => {
  const [steps, glassCompleted, targetWater] = await Promise.all(
    [ToolKeys.STEP_COMPLETED, ToolKeys.WATER_TARGET_COMPLETED, ToolKeys.WATER_TARGET].map(stored),
  );
  return { steps: steps!, glassCompleted: glassCompleted!, targetWater: targetWater! };
};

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
    setTools(toolCards(known.current, counters, osName, record?.token));
  };
  useReloadOnFocus(() => void load());

  return { user, tools, isLoading };
}
