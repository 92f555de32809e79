/*
 * Shows the slide at the given index in a modal layer, with a button on either side to step and
 * one to close. It holds neither the index nor the visibility: each press reports through onIndex
 * or onClose, and the picture changes only when the owner passes new props back. Going back from
 * the layer takes the same path as the close button.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ModalLayer } from '@/components/overlays/ModalLayer';
import { Text } from '@/components/Text';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, height_layout } from '@/theme';
import { COLORS, FONTS } from '@/theme/sheets/LearnStyle';

export interface Slide {
  id?: string;
  title?: string;
}

interface Props {
  visible: boolean;
  slides: Slide[];
  /**
   * Counted from 0, while the screen shows it plus one: index 0 reads "Slide 1".
   */
  index: number;
  onIndex(index: number): void;
  onClose(): void;
}

/** One slide at a time over the whole screen. */
export function SlideViewer({ visible, slides, index, onIndex, onClose }: Props) {
  const spoken = useSpoken();
  // Builds the button for one direction. `next in slides` asks whether the array has that
  // position, which covers both ends at once: with five slides, -1 fails at index 0 and 5 fails at
  // index 4. The button is then disabled and dimmed but keeps its place, so the slide in the
  // middle does not shift. There is no wrapping round from the last slide to the first.
  const step = (by: 1 | -1) => {
    const next = index + by;
    const isThere = next in slides;
    return (
      <Pressable
        role="button"
        aria-label={by > 0 ? spoken('Next') : spoken('Previous')}
        disabled={!isThere}
        style={[styles.step, !isThere && { opacity: 0.3 }]}
        onPress={() => onIndex(next)}
      >
        <Text style={styles.arrow}>{by > 0 ? '>' : '<'}</Text>
      </Pressable>
    );
  };
  // A slide without a title, or an index with no slide behind it, shows only the sign and the
  // number.
  return (
    <ModalLayer label={spoken('Slides')} visible={visible} animation="slide" onBack={onClose}>
      <SafeAreaView style={styles.screen}>
        <Pressable role="button" style={styles.close} onPress={onClose}>
          <Text style={styles.closeText}>Close</Text>
        </Pressable>
        <View style={styles.row}>
          {step(-1)}
          <View style={styles.slide}>
            <Text style={styles.sign}>🖼️</Text>
            <Text style={styles.title}>Slide {index + 1}</Text>
            {!!slides[index]?.title && <Text style={styles.title}>{slides[index].title}</Text>}
          </View>
          {step(1)}
        </View>
      </SafeAreaView>
    </ModalLayer>
  );
}

const middle = { alignItems: 'center', justifyContent: 'center' } as const;
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000000E6' },
  close: { ...middle, alignSelf: 'flex-end', minHeight: 44, paddingHorizontal: 20, marginTop: 10 },
  closeText: { fontFamily: FONTS.bold, fontSize: 18, color: COLORS.white },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  step: { ...middle, width: 50, height: 60 },
  arrow: { fontFamily: FONTS.bold, fontSize: 30, color: COLORS.white },
  slide: {
    ...middle,
    flex: 1,
    gap: 10,
    height: height_layout(60),
    padding: 16,
    backgroundColor: AppColors.DARL_GRAY,
  },
  sign: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: 50 },
  title: { fontFamily: FONTS.medium, fontSize: 16, textAlign: 'center', color: COLORS.white },
});
