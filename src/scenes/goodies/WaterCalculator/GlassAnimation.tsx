import { View, type StyleProp, type ViewStyle } from 'react-native';

import { NamedAnimation } from '@/components/motion/NamedAnimation';
import { ModalLayer } from '@/components/overlays/ModalLayer';
import { Text } from '@/components/Text';
import { scaleSize } from '@/theme';
import { WaterCalculatorStyle as sheet } from '@/theme/sheets/WaterCalculatorStyle';

/** A glass that fills, or empties, once. */
export const GlassAnimationLottie = ({
  isIncreasing,
  style,
}: {
  isIncreasing: boolean;
  style: StyleProp<ViewStyle>;
}) => (
  <NamedAnimation name={isIncreasing ? 'glass_fills' : 'glass_empties'} autoPlay speed={1.5} style={style} />
);

/** The same over the whole screen, with a word for her; its owner takes it away again. No screen shows it. */
export function GlassAnimationModal({ open, isIncreasing }: { open: boolean; isIncreasing: boolean }) {
  const text = isIncreasing
    ? 'You have had one more glass of water'
    : 'One glass has been taken off your count';
  return (
    <ModalLayer visible={open} label={text}>
      <View style={sheet.modalStyle}>
        <GlassAnimationLottie
          isIncreasing={isIncreasing}
          style={{ width: scaleSize(240), height: scaleSize(240) }}
        />
        <View style={sheet.modalTextWrapper}>
          {isIncreasing && <Text style={sheet.modalText}>Congratulations!</Text>}
          <Text style={sheet.modalText}>{text}</Text>
        </View>
      </View>
    </ModalLayer>
  );
}
