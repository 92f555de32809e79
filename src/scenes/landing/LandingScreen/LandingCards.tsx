/*
 * Builds the landing page's offers twice from one list: a grid of four cards with the logo over
 * its middle, and below it a sideways row of pictures with bullet points. menuOf merges the local
 * table of routes with landingEntries and fills in what depends on the user: language, planner
 * texts and stickers, the pause mark and the press handler. MainCard and MenuEntry then only draw
 * the finished items, so both views of an offer share its title, its paused state and where a
 * press leads.
 */
import { Image, ImageBackground, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import { asLanguage } from '@/domain/language';
import type { UserContextParams } from '@/domain/records/user';
import { getString } from '@/texts/landing';
import { AppColors, facesOf, lifted, scale } from '@/theme';
import { LandingScreenStyle as sheet } from '@/theme/sheets/LandingScreenStyle';

import { landingEntries } from '../shared/landingEntries';
import { openFromLanding } from '../shared/openFromLanding';
import { Paused } from '../shared/Paused';

/** In the order of this page, with the number of their stickers and of their arrow's colour. */
const places = [
  { route: 'LiveWorkshop', number: 1, ground: pictures.cardTR },
  { route: 'ProblemLanding', number: 3, ground: pictures.cardTL },
  { route: 'SmartTools', number: 2, ground: pictures.cardBR },
  { route: 'DodadorCourse', number: 4, ground: pictures.cardBL },
] as const;

/**
 * Works anew from the user's record at each render, so a change of language or user type reaches
 * both views together. The result keeps the order of places, on which the grid's layout depends.
 */
function menuOf(her: UserContextParams) {
  const language = asLanguage(her.user_lang);
  const isPlanner = her.user_type === 'planner';
  return places.map(({ route, number, ground }) => {
    // Each route in places must also stand in landingEntries: the "!" only quiets the compiler,
    // and a route without an entry would throw at entry.title just below.
    const entry = landingEntries.find((one) => one.route === route)!;
    const title = `${getString(language, entry.title)} ${getString(language, entry.title_2)}`;
    // The spread comes first so that the translated title and points replace the text keys of the
    // same names. For a planner, ProblemLanding with number 3 takes the sticker
    // landing_planner_stick_3, for others landing_stick_3; the arrow colour is landing_3 for both.
    // Only the point landing_preg_7 has a planner text of its own here.
    return {
      ...entry,
      ground,
      title,
      faces: facesOf(language),
      points: entry.points.map((key) =>
        getString(language, isPlanner && key === 'landing_preg_7' ? 'landing_planner_7' : key),
      ),
      sticker_image:
        pictures[
          isPlanner ? (`landing_planner_stick_${number}` as const) : (`landing_stick_${number}` as const)
        ],
      arrow_back: AppColors[`landing_${number}`],
      isPaused: route === 'DodadorCourse' && her.is_app_stop === 'Pause',
      // Navigation is handed to whenOnline as a callback instead of being called directly. A
      // paused offer keeps this same handler; isPaused changes only what is drawn.
      open: () => void whenOnline(() => openFromLanding(route, her, title)),
    };
  });
}

type LandingMenuItem = ReturnType<typeof menuOf>[number];

/** What we offer, twice: at a glance around our sign, and as pictures that say more. */
export function LandingCards({ her }: { her: UserContextParams }) {
  const menu = menuOf(her);
  // The place in the list decides the corner: 0 and 2 are left, 1 and 3 right, 2 and 3 low.
  // SmartTools at place 2 is therefore narrow, at the left and low. Reordering places moves the
  // cards as well as the pictures in the row.
  return (
    <>
      <View style={styles.grid}>
        {menu.map((entry, place) => (
          <MainCard key={entry.route} entry={entry} isRight={place % 2 === 1} isLow={place > 1} />
        ))}
        <View style={styles.middle}>
          <Image source={pictures.logo_pn} style={[sheet.CardLogoImage, styles.logo]} />
        </View>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.menu}>
        {menu.map((entry) => (
          <MenuEntry key={entry.route} entry={entry} />
        ))}
      </ScrollView>
    </>
  );
}

/**
 * The low cards reverse their column, so the icon line stands above the title, while the upper
 * cards have it below. In both rows the icons thus face the middle of the grid. The right column
 * also aligns its content and text to the right edge.
 */
function MainCard({ entry, isRight, isLow }: { entry: LandingMenuItem; isRight: boolean; isLow: boolean }) {
  return (
    <Pressable role="button" style={isRight ? styles.wide : styles.narrow} onPress={entry.open}>
      <ImageBackground
        source={entry.ground}
        resizeMode="stretch"
        style={sheet.CardBackgroundImage}
        imageStyle={styles.ground}
      >
        <View style={[sheet.CardimageContent, styles.content, isRight && styles.right, isLow && styles.low]}>
          <View style={styles.line}>
            <Text
              style={[
                sheet.CardHeaderText,
                styles.title,
                { fontFamily: entry.faces.w700 },
                isRight && styles.rightText,
              ]}
            >
              {entry.title}
            </Text>
            {entry.route === 'DodadorCourse' && <Image source={pictures.ic_crown} style={styles.crown} />}
          </View>
          <View style={styles.line}>
            {entry.isPaused && <Paused />}
            <Image source={entry.icon} style={styles.icon} />
          </View>
        </View>
      </ImageBackground>
    </Pressable>
  );
}

/**
 * The point's text serves as its key, so two points of one entry must not read the same in any
 * language.
 */
function MenuEntry({ entry }: { entry: LandingMenuItem }) {
  return (
    <Pressable role="button" onPress={entry.open}>
      <ImageBackground
        source={entry.image}
        resizeMode="stretch"
        style={[sheet.MenuImages, styles.entry]}
        imageStyle={styles.ground}
      >
        <View style={sheet.menuStickerContainer}>
          <Image source={entry.sticker_image} style={sheet.menuStickerImg} />
        </View>
        <View>
          <Text style={[sheet.MenuText, { fontFamily: entry.faces.w400 }]}>{entry.title}</Text>
          {entry.points.map((point) => (
            <Text key={point} style={[sheet.MenuTextDescription, { fontFamily: entry.faces.w500 }]}>
              • {point}
            </Text>
          ))}
        </View>
        <View style={[sheet.iconBackground, styles.arrow, { backgroundColor: entry.arrow_back }]}>
          <Image source={pictures.arrow_right} style={sheet.icons} />
        </View>
        {entry.isPaused && <Paused style={styles.badge} />}
      </ImageBackground>
    </Pressable>
  );
}

/**
 * Shared by the grid's spacing, its width and the logo's position, which must change together.
 */
const gap = 8;

/**
 * The grid is just wide enough for one narrow and one wide card: 125 + 180 scaled, the gap of 8
 * and 1 to spare, so that rounding does not push the second card to a new line. The logo's left
 * edge lies its radius of 31 before the middle of the gap; with a scale of 1 that is 125 + 4 - 31
 * = 98. Since it lies over the cards, pointerEvents "none" lets presses through to them.
 */
const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'center',
    gap,
    width: scale(305) + gap + 1,
    marginTop: 18,
  },
  narrow: { width: scale(125) },
  wide: { width: scale(180) },
  ground: { width: '100%', height: '100%', borderRadius: 14 },
  content: { alignItems: 'flex-start', paddingVertical: 6, paddingHorizontal: 8 },
  right: { alignItems: 'flex-end' },
  low: { flexDirection: 'column-reverse' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  title: { flexShrink: 1, fontSize: scale(13), lineHeight: scale(18) },
  rightText: { textAlign: 'right' },
  crown: { width: 14, height: 14 },
  icon: { width: scale(32), height: scale(32) },
  middle: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: scale(125) + gap / 2 - scale(31),
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  logo: { borderRadius: scale(31), backgroundColor: AppColors.white_pure, ...lifted(3) },
  menu: { paddingHorizontal: 8, paddingTop: 16 },
  // Its words are longer in some languages than in others.
  entry: { flexGrow: 1, height: 'auto', minHeight: scale(150), gap: 12 },
  arrow: { alignSelf: 'flex-end', marginBottom: 0 },
  badge: { position: 'absolute', top: -10, right: 8 },
});
