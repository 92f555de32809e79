import type { ScreenProps } from '@/core/navigation/routes';
import { localDay } from '@/domain/day';

import { ChangeDay, type LmpRule } from './ChangeDay';

const rule: LmpRule = {
  today: localDay,
  max: 280,
  free: true,
  texts: { old: 'This app is only for 9 months (280 days). Please select date accordinglly' },
};

/** The same page for a change that leaves her own one open. */
export default function LMPChangeScreen(props: ScreenProps<'LMPChangeScreen'>) {
  return <ChangeDay {...props} rule={rule} />;
}
