/*
 * Draws a referral agent as a round picture with the name and a column of short lines beside it.
 * It only displays what it is given.
 */
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { MenuIcon, type MenuIconName } from '@/components/illustrations/MenuIcon';
import { Text } from '@/components/Text';
import { AppColors, AppFonts } from '@/theme';

/**
 * A missing, null or empty `picture` falls back to the bundled profile image.
 */
interface Props {
  picture?: string | null;
  name?: string;
  /**
   * Lines without text are left out, so callers may pass optional values as they are. The text is
   * also the React key, so it must differ from line to line.
   */
  lines: { icon?: MenuIconName; text?: string }[];
}

/** Her referral agent, and what there is to know beside the picture. */
export const AgentCard = ({ picture, name, lines }: Props) => (
  <View style={styles.row}>
    <Image source={picture ? { uri: picture } : pictures.profile_img} style={styles.picture} />
    <View style={styles.texts}>
      <Text style={styles.name}>{name}</Text>
      {lines.map(
        ({ icon, text }) =>
          !!text && (
            <View key={text} style={styles.line}>
              {icon && <MenuIcon name={icon} size={18} color={AppColors.THEME_PINK} />}
              <Text style={styles.text}>{text}</Text>
            </View>
          ),
      )}
    </View>
  </View>
);

/**
 * A radius of 33 is just over half of 65 (32.5), which makes the picture a circle. `flexShrink`
 * lets a long text wrap beside its icon.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 12 },
  picture: { width: 65, height: 65, borderRadius: 33, backgroundColor: AppColors.LIGHT_PINK },
  texts: { flex: 1, gap: 4 },
  name: { fontFamily: AppFonts.FONT_FAMILY_EN_700, fontSize: 16, color: AppColors.black_new },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: {
    flexShrink: 1,
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 14,
    lineHeight: 20,
    color: AppColors.LIGHT_GRAY,
  },
});
