/*
 * Shows the languages as a wrapping grid of tiles and reports the alies_name of the tapped one. It
 * keeps no state: the caller says through chosen whether the tiles act at once or only mark a
 * choice. The Marathi tile also carries a badge that explains itself in a snackbar.
 */
import { Image, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { pictures } from '@/assets/pictures';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text, type TextProps } from '@/components/Text';
import { AppColors, AppFonts } from '@/theme';

/**
 * Both names may be missing. Without alies_name the tile is keyed by its place, and a tap reports
 * "".
 */
export interface LanguageItem {
  alies_name?: string;
  /** Its name in its own script. */
  display_language?: string;
}

interface Props {
  languages: LanguageItem[];
  /** Where a tap only marks one: the marked one, or "". */
  chosen?: string;
  /**
   * The tile's size comes from here; the grid only wraps, so this width decides how many fit in a
   * row.
   */
  tileStyle: StyleProp<ViewStyle>;
  labelStyle: TextProps['style'];
  onPress(language: string): void;
}

/** The languages, two in a row. */
export function LanguageGrid({ languages, chosen, tileStyle, labelStyle, onPress }: Props) {
  // Leaving chosen undefined makes the tiles plain buttons with no checked state. Any string, even
  // "", makes them radios, and the one whose alies_name equals it is marked in pink.
  return (
    <View style={styles.grid}>
      {languages.map(({ alies_name = '', display_language }, place) => (
        <View key={alies_name || place}>
          <Pressable
            role={chosen === undefined ? 'button' : 'radio'}
            aria-checked={chosen === undefined ? undefined : chosen === alies_name}
            style={tileStyle}
            onPress={() => onPress(alies_name)}
          >
            <Text style={[labelStyle, chosen === alies_name && styles.chosen]}>{display_language}</Text>
          </Pressable>
          {alies_name === 'marathi' && <Beta />}
        </View>
      ))}
    </View>
  );
}

/**
 * Stands beside the tile's Pressable and not inside it, so a tap on the badge shows the note and
 * doesn't choose the language.
 */
function Beta() {
  return (
    <Pressable
      role="button"
      style={styles.corner}
      onPress={() => fireSnackbar('Preliminary Release, improvements ongoing')}
    >
      <View style={styles.badge}>
        <Text style={styles.badgeText}>BETA</Text>
        <Image source={pictures.ic_package_info} style={styles.info} />
      </View>
    </Pressable>
  );
}

/**
 * The badge is placed against the View that wraps each tile, so it sits in the tile's lower right
 * corner.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 16, marginVertical: 24 },
  chosen: { color: AppColors.THEME_PINK },
  // As high as the tile, or Android would draw it beneath.
  corner: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    minHeight: 44,
    justifyContent: 'flex-end',
    elevation: 5,
  },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: AppColors.DARL_GRAY,
  },
  badgeText: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 11, color: AppColors.white_pure },
  info: { width: 15, height: 15 },
});
