import { Image, ImageBackground, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import { asLanguage } from '@/domain/language';
import type { UserContextParams } from '@/domain/records/user';
import { getString } from '@/texts/landing';
import { AppColors, AppFonts, facesOf, lifted, scale } from '@/theme';

import { landingEntries } from '../shared/landingEntries';
import { openFromLanding } from '../shared/openFromLanding';

const places = ['LiveWorkshop', 'ProblemLanding', 'SmartTools', 'DodadorCourse'] as const;

/** What we offer, as four cards around our sign. */
export function LandingCards({ her }: { her: UserContextParams }) {
  const language = asLanguage(her.user_lang);
  const { w400, w700 } = facesOf(language);
  return (
    <View style={styles.grid}>
      {places.map((place, index) => {
        const { route, title, title_2, points, image, icon } = landingEntries.find((e) => e.route === place)!;
        const name = `${getString(language, title)} ${getString(language, title_2)}`;
        return (
          <Pressable
            key={route}
            role="button"
            aria-label={name}
            style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
            onPress={() => void whenOnline(() => openFromLanding(route, her, name))}
          >
            <ImageBackground
              source={image}
              resizeMode="stretch"
              style={[styles.card, index > 1 && styles.lower]}
              imageStyle={styles.ground}
            >
              <View style={styles.texts}>
                <View style={styles.head}>
                  <Text style={[styles.title, { fontFamily: w700 }]}>{name}</Text>
                  {route === 'DodadorCourse' && <Image source={pictures.ic_crown} style={styles.crown} />}
                </View>
                {points.map((point) => {
                  const forPlanner = point === 'landing_preg_7' && her.user_type === 'planner';
                  return (
                    <Text key={point} style={[styles.point, { fontFamily: w400 }]}>
                      • {getString(language, forPlanner ? 'landing_planner_7' : point)}
                    </Text>
                  );
                })}
              </View>
              <View style={[styles.foot, index % 2 === 1 && styles.right]}>
                <Image source={icon} style={styles.icon} />
                {route === 'DodadorCourse' && her.is_app_stop === 'Pause' && (
                  <Text style={styles.paused}>Paused</Text>
                )}
              </View>
            </ImageBackground>
          </Pressable>
        );
      })}
      <View style={styles.middle}>
        <Image source={pictures.logo_pn} style={styles.logo} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginHorizontal: 15, marginTop: 18 },
  cell: { flexBasis: '47%', flexGrow: 1, height: scale(158) },
  pressed: { opacity: 0.8 },
  card: { flex: 1, justifyContent: 'space-between', padding: 12 },
  // The sign in the middle covers the corners: there stand no words.
  lower: { flexDirection: 'column-reverse' },
  ground: { width: '100%', height: '100%', borderRadius: 18 },
  texts: { gap: 2 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  crown: { width: 14, height: 14 },
  title: { flexShrink: 1, fontSize: scale(14), lineHeight: scale(20), color: AppColors.headerColorP },
  point: { fontSize: scale(11), lineHeight: scale(16), color: AppColors.borderP },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  right: { flexDirection: 'row-reverse' },
  icon: { width: scale(34), height: scale(34) },
  paused: {
    paddingVertical: 3,
    paddingHorizontal: 9,
    overflow: 'hidden',
    borderRadius: 10,
    fontFamily: AppFonts.FONT_FAMILY_EN_700,
    fontSize: 11,
    color: AppColors.white_pure,
    backgroundColor: AppColors.THEME_PINK,
  },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  logo: {
    width: 52,
    height: 52,
    borderRadius: 26,
    backgroundColor: AppColors.white_pure,
    ...lifted(3),
  },
});
