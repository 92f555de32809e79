import dayjs from 'dayjs';
import type { CSSProperties, MouseEvent } from 'react';
import { View } from 'react-native';

import { hoursMinutesSeconds } from '@/domain/clock';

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

const dayForm = 'YYYY-MM-DD';

type InputProps = Omit<MomentInputProps, 'mode' | 'style' | 'children'>;

/** The browser's own input lies unseen over what it is opened by. */
export const MomentInput = ({ mode, style, children, ...props }: MomentInputProps) => (
  <View style={style}>
    {children}
    {mode === 'date' ? <DayInput {...props} /> : <TimeInput {...props} />}
  </View>
);

function DayInput({ label, value, minimumDate, maximumDate, mayOpen, onPick }: InputProps) {
  const open = (event: MouseEvent<HTMLInputElement>) => {
    if (mayOpen && !mayOpen()) return event.preventDefault();
    try {
      event.currentTarget.showPicker();
    } catch {
      // An older browser opens it by itself.
    }
  };
  const pick = (day: string) => {
    const moment = dayjs(`${day}T00:00`);
    if (day && moment.isValid()) onPick(moment.toDate());
  };
  return (
    <input
      type="date"
      aria-label={label}
      value={value ? dayjs(value).format(dayForm) : ''}
      min={minimumDate && dayjs(minimumDate).format(dayForm)}
      max={maximumDate && dayjs(maximumDate).format(dayForm)}
      style={over}
      onClick={open}
      onChange={({ target }) => pick(target.value)}
    />
  );
}

/** Some browsers have no clock to open, but each has a list. */
function TimeInput({ label, value, minuteInterval, onPick }: InputProps) {
  const moment = dayjs(value ?? undefined);
  const time = moment.format('HH:mm');
  const step = minuteInterval ?? 1;
  const times = Array.from({ length: 1440 / step }, (_, place) =>
    hoursMinutesSeconds(place * step * 60).slice(0, 5),
  );
  // To pick what a list stands on changes nothing: until she has picked one of its times, it stands on its label.
  const isPicked = !!value && times.includes(time);
  const earlier = times.filter((each) => each < time);
  const lines = isPicked ? times : [...earlier, '', ...times.slice(earlier.length)];
  return (
    <select
      aria-label={label}
      value={isPicked ? time : ''}
      style={over}
      onChange={({ target }) => onPick(new Date(`${moment.format(dayForm)}T${target.value}`))}
    >
      {lines.map((each) => (
        <option key={each} value={each} disabled={!each}>
          {each || label}
        </option>
      ))}
    </select>
  );
}
