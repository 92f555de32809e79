import type { ScreenProps } from '@/core/navigation/routes';
import { localDay } from '@/domain/day';
import { OVER_NINE_MONTHS } from '@/texts/messages';

import { ChangeDay, type LmpRule } from './ChangeDay';

const rule: LmpRule = {
  today: localDay,
  max: 280,
  free: true,
  vibrates: true,
  texts: { old: OVER_NINE_MONTHS },
};

/** The same page with the phone's own day, a limit of 280 days and no line about day and month. */
export default function LMPChangeScreen(props: ScreenProps<'LMPChangeScreen'>) {
  return <ChangeDay {...props} rule={rule} />;
}
