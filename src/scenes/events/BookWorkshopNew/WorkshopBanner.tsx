/*
 * Draws a gradient banner with a title, a text and a picture, and under it two badges: the number
 * of moms joining and a notice about seats. It keeps no state; the number is shown just as the
 * parent hands it in. The language picks the banner's words and typefaces, while the badges are
 * fixed English. Both parts come in a fragment, so the parent's container lays them out.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Repeating } from '@/components/motion/Repeating';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import { getString } from '@/texts/workshops';
import { AppColors, AppFonts, facesOf, scale } from '@/theme';
import { OnboardingChooseStyle as badges } from '@/theme/sheets/OnboardingChooseStyle';

/** What the workshop is, and how many come. */
export function WorkshopBanner({ language, joinedMom }: { language: Language; joinedMom: number }) {
  // The faces must come from the same language as the words, since the title and text styles name
  // no font family. Further down, the dot's opacity runs through 1, 0.2 and 1: it ends where it
  // began, so the blink repeats without a jump.
  const { w400, w700 } = facesOf(language);
  return (
    <>
      <LinearGradient
        colors={['#FFE3EC', '#F9C9DA']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.banner}
      >
        <View style={styles.texts}>
          <Text style={[styles.title, { fontFamily: w700 }]}>{getString(language, 'banner_title')}</Text>
          <Text style={[styles.text, { fontFamily: w400 }]}>{getString(language, 'banner_text')}</Text>
        </View>
        <Image source={pictures.expert_badge} style={styles.picture} />
      </LinearGradient>
      <View style={[badges.badgesRowWorkshopScreen, styles.badges]}>
        <View style={styles.badge}>
          <Repeating duration={1200} opacity={[1, 0.2, 1]}>
            <View style={badges.dot} />
          </Repeating>
          <Text style={badges.badgeTextWorkshopScreen}>
            <Text style={styles.number}>{joinedMom}</Text> moms joining today
          </Text>
        </View>
        <View style={styles.badge}>
          <LineIcon name="clock" size={15} color={AppColors.ERROR_COLOR} />
          <Text style={[badges.badgeTextWorkshopScreen, styles.limited]}>Limited seats left</Text>
        </View>
      </View>
    </>
  );
}

/**
 * The banner has a least height and no fixed one, so a longer translation can make it grow. The
 * texts take the width that the picture leaves, and both go through scale, so they change size
 * together.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: scale(128),
    paddingVertical: 14,
    paddingLeft: 18,
    paddingRight: 10,
    borderRadius: 14,
  },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: scale(20), lineHeight: scale(29), color: AppColors.headerColorP },
  text: { fontSize: scale(13), lineHeight: scale(20), color: AppColors.borderP },
  picture: { width: scale(104), height: scale(104) },
  badges: { gap: 6, marginTop: 12 },
  badge: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  number: { fontFamily: AppFonts.FONT_FAMILY_EN_700, color: AppColors.GREEN_DARK },
  limited: { color: AppColors.ERROR_COLOR },
});
