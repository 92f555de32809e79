import dayjs from 'dayjs';
import type { CSSProperties, MouseEvent } from 'react';
import { View } from 'react-native';

import type { MomentInputProps } from './MomentInput';

export type { MomentInputProps } from './MomentInput';

const over: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  opacity: 0,
  cursor: 'pointer',
};

const forms = { date: 'YYYY-MM-DD', time: 'HH:mm' };

/** The browser's own input lies unseen over what it is opened by. */
export function MomentInput({
  mode,
  label,
  value,
  minimumDate,
  maximumDate,
  minuteInterval,
  mayOpen,
  onPick,
  style,
  children,
}: MomentInputProps) {
  const open = (event: MouseEvent<HTMLInputElement>) => {
    if (mayOpen && !mayOpen()) return event.preventDefault();
    try {
      event.currentTarget.showPicker();
    } catch {
      // An older browser opens it by itself.
    }
  };
  const pick = (text: string) => {
    const day = mode === 'time' ? dayjs(value ?? undefined).format(forms.date) : text;
    const moment = dayjs(mode === 'time' ? `${day}T${text}` : `${day}T00:00`);
    if (text && moment.isValid()) onPick(moment.toDate());
  };
  return (
    <View style={style}>
      {children}
      <input
        type={mode}
        aria-label={label}
        value={value ? dayjs(value).format(forms[mode]) : ''}
        min={minimumDate && dayjs(minimumDate).format(forms[mode])}
        max={maximumDate && dayjs(maximumDate).format(forms[mode])}
        step={minuteInterval && minuteInterval * 60}
        style={over}
        onClick={open}
        onChange={({ target }) => pick(target.value)}
      />
    </View>
  );
}
