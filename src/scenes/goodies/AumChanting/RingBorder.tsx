import { View } from 'react-native';

import { ease } from '@/components/motion/motion';
import { Repeating } from '@/components/motion/Repeating';
import { useOpening } from '@/lib/useOpening';
import { AumChantingStyle as sheet } from '@/theme/sheets/AumChantingStyle';

import { speeds, type Speed } from './speeds';

const rings = [0, 1, 2, 3];
/** How many times its size a ring grows to. */
const growth = 6;
/** How far a ring has come at even steps of its round: it starts and ends slowly. */
const way = Array.from({ length: 41 }, (_, step) => ease(step / 40));
const scale = way.map((part) => part * growth);
/** Unseen again at four fifths of its way. */
const opacity = way.map((part) => Math.max(0.8 - part, 0));

/** Rings that leave the middle at the pace of the chant. */
export function RingBorder({ speed }: { speed: Speed }) {
  const { period, step } = speeds[speed];
  return (
    <View style={[sheet.ringContainer, { pointerEvents: 'none' }]} aria-hidden>
      {rings.map((place) => (
        <Ring key={place} style={sheet.ring} period={period} delay={place * step} />
      ))}
      {rings.map((place) => (
        <Ring key={place} style={sheet.ring2} period={period} delay={(place + 0.5) * step} />
      ))}
    </View>
  );
}

interface RingProps {
  style: object;
  period: number;
  delay: number;
}

function Ring({ style, period, delay }: RingProps) {
  const isWaiting = useOpening(delay);
  return isWaiting ? null : <Repeating duration={period} scale={scale} opacity={opacity} style={style} />;
}
