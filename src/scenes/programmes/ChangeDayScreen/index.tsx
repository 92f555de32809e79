import { utcDay } from '@/domain/day';

import { ChangeDay, type ChangeDayProps, type LmpRule } from './ChangeDay';

const rule: LmpRule = { today: utcDay, shift: -1 };

/** Opened from the side menu; she can change her day once. */
export default function ChangeDayScreen(props: ChangeDayProps) {
  return <ChangeDay {...props} rule={rule} />;
}
