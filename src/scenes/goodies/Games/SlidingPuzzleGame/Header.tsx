/*
 * Provides the puzzle's top bar, with back, hint and help, and the small counter used for moves
 * and time. Both only display and call back; the state lies with the game's screen.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { IconButton } from '@/components/IconButton';
import { LineIcon, type LineIconName } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

interface Props {
  onBack(): void;
  onHint(): void;
  onHelp(): void;
}

/**
 * The empty view after the back button is a spacer: two places of 48 on the left balance the two
 * icon buttons on the right, so the title stays in the middle. A title too long for its line is
 * shrunk instead of wrapped.
 */
export const Header = ({ onBack, onHint, onHelp }: Props) => {
  const spoken = useSpoken();
  return (
    <View style={styles.header}>
      <Pressable role="button" aria-label={spoken('Back')} style={styles.button} onPress={onBack}>
        <Image source={pictures.arrow_left} style={styles.arrow} />
      </Pressable>
      <View style={styles.button} />
      <Text style={styles.title} role="heading" numberOfLines={1} adjustsFontSizeToFit>
        Sliding Puzzle
      </Text>
      <IconButton
        color={AppColors.THEME_PINK}
        size={22}
        disc={styles.disc}
        icon="bulb"
        label={spoken('Hint')}
        onPress={onHint}
      />
      <IconButton
        color={AppColors.THEME_PINK}
        size={22}
        disc={styles.disc}
        icon="info"
        label={spoken('Help')}
        onPress={onHelp}
      />
    </View>
  );
};

/**
 * The value arrives as finished text. With the role and the joined label, a screen reader gets one
 * phrase such as "Moves: 12" instead of an icon and a bare number.
 */
export const Counter = ({ icon, label, value }: { icon: LineIconName; label: string; value: string }) => (
  <View style={styles.counter} role="img" aria-label={`${label}: ${value}`}>
    <LineIcon name={icon} color={AppColors.THEME_PINK} size={22} />
    <Text style={styles.value}>{value}</Text>
  </View>
);

/**
 * The disc's 40 and its margin of 4 on both sides add up to 48, the width of the back button.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', padding: 6 },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  arrow: { width: 24, height: 24 },
  disc: { width: 40, height: 40, margin: 4, borderRadius: 20, backgroundColor: AppColors.white_pure },
  title: {
    flex: 1,
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: 18,
    textAlign: 'center',
    color: AppColors.DARL_GRAY,
  },
  counter: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    width: 130,
    height: 48,
    borderRadius: 24,
    backgroundColor: AppColors.white_pure,
  },
  value: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 19, color: AppColors.DARL_GRAY },
});
