import type { ScreenProps } from '@/core/navigation/routes';
import { utcDay } from '@/domain/day';

import { ChangeDay, type LmpRule } from './ChangeDay';

const rule: LmpRule = { today: utcDay, shift: -1 };

/** Opened from the side menu; she can change her day once. */
export default function ChangeDayScreen(props: ScreenProps<'ChangeDayScreen'>) {
  return <ChangeDay {...props} rule={rule} />;
}
