/*
 * Edits the daily goal as text and checks it only on saving, together with the amount already
 * drunk. A message from goalError keeps the dialog open; otherwise the number goes to onSet, and
 * the caller decides when to close.
 */
import { useState } from 'react';

import { ErrorLine } from '@/components/fields/ErrorLine';
import { Dialog } from '@/components/overlays/Dialog';
import { goalError } from '@/domain/water';
import { useSpoken } from '@/texts/spoken';
import { AppFonts } from '@/theme';

import { MlInput } from './MlInput';

interface Props {
  goal: number;
  drunk: number;
  onSet: (ml: number) => void;
  onClose: () => void;
}

/** How much she wants to drink in a day. */
export function GoalDialog({ goal, drunk, onSet, onClose }: Props) {
  const spoken = useSpoken();
  // Read from goal on mounting only, so each opening needs a fresh mount, which WaterDay provides.
  const [value, setValue] = useState(String(goal));
  const [error, setError] = useState('');
  const save = () => {
    const wrong = goalError(Number(value), drunk);
    if (wrong) setError(wrong);
    else onSet(Number(value));
  };
  return (
    <Dialog visible title="Goal of the day" onClose={onClose} actions={[{ label: 'Save', onPress: save }]}>
      <MlInput label={spoken('Goal in ml')} value={value} step={100} onChange={setValue} />
      {!!error && <ErrorLine text={error} fontFamily={AppFonts.FONT_FAMILY_REGULAR} />}
    </Dialog>
  );
}
