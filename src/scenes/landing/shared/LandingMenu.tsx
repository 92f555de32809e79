/*
 * Draws a sideways scrolling row of cards that lead on from a landing page. The cards come from
 * landingEntries without the page she is on, and a fixed last one leads to the dashboard. Texts
 * and typefaces follow her language, except the heading and the last card, which are in English.
 * Presses pass through whenOnline before a page is opened.
 */
import type { ReactNode } from 'react';
import {
  Image,
  ImageBackground,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
  type ImageSourcePropType,
} from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import { asLanguage } from '@/domain/language';
import type { UserContextParams } from '@/domain/records/user';
import { getString } from '@/texts/landing';
import { AppColors, AppFonts, facesOf, scale } from '@/theme';
import { LandingScreenStyle } from '@/theme/sheets/LandingScreenStyle';

import { landingEntries } from './landingEntries';
import { explore, openFromLanding, type LandingPageName } from './openFromLanding';
import { Paused } from './Paused';

/** The ways on from a landing page: the course, the other pages and the dashboard. */
export function LandingMenu({ page, her }: { page: LandingPageName; her: UserContextParams }) {
  // Decides both the texts and the faces, so the letters of a language get a typeface meant for
  // it.
  const language = asLanguage(her.user_lang);
  // This `bold` hides the one of the same name further down the module within this component; the
  // two can be different faces.
  const { w400, bold } = facesOf(language);
  // The filter compares routes, so `page` has to be the route name of the page shown, or its own
  // card would stay in the row. What remains of an entry in `keys` are names of texts, not the
  // texts themselves.
  return (
    <View style={styles.section}>
      <Text role="heading" style={LandingScreenStyle.headerText}>
        HAVEN&apos;T EXPLORED YET?
      </Text>
      <Text style={[styles.text, { fontFamily: w400 }]}>{getString(language, 'landing_preg_20')}</Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {landingEntries
          .filter(({ route }) => route !== page)
          .map(({ route, image, icon, ...keys }) => {
            // Used twice: as the first line of the card and as the title handed to the page it
            // opens.
            const title = getString(language, keys.title);
            // The sign of a pause appears on the course card alone, and only for the exact value
            // 'Pause'. It doesn't change what a press does.
            return (
              <Card
                key={route}
                image={image}
                onPress={() => void whenOnline(() => openFromLanding(route, her, title))}
              >
                <Image source={icon} style={styles.icon} />
                <View>
                  <Text style={[styles.title, { fontFamily: w400 }]}>{title}</Text>
                  <Text style={[styles.title, { fontFamily: bold }]}>
                    {getString(language, keys.title_2)}
                  </Text>
                </View>
                {route === 'DodadorCourse' && her.is_app_stop === 'Pause' && <Paused style={styles.paused} />}
              </Card>
            );
          })}
        <Card image={pictures.ic_landing_explore} onPress={() => void whenOnline(explore)}>
          <Text style={[styles.title, styles.explore]}>EXPLORE MORE</Text>
          <Image source={pictures.ic_explore_m} style={[styles.icon, styles.centred]} />
        </Card>
      </ScrollView>
    </View>
  );
}

/**
 * The card gives ground and press; what stands on it is up to the caller, as the last card has its
 * text above the icon and the others below.
 */
interface CardProps {
  image: ImageSourcePropType;
  onPress(): void;
  children: ReactNode;
}

/**
 * While not pressed the style function gives false, which React Native takes as no style. The
 * picture is stretched because a longer text can make the card taller than its minimum height.
 */
const Card = ({ image, onPress, children }: CardProps) => (
  <Pressable role="button" style={({ pressed }) => pressed && styles.pressed} onPress={onPress}>
    <ImageBackground source={image} resizeMode="stretch" style={styles.card} imageStyle={styles.ground}>
      {children}
    </ImageBackground>
  </Pressable>
);

/**
 * Serves the styles below, which are made once for the module and can't know her language; that
 * suits the fixed English words 'EXPLORE MORE'.
 */
const { FONT_FAMILY_EN_700: bold } = AppFonts;

/**
 * The paused sign is placed absolutely, or the card's space-between would count it as a third item
 * and move icon and text.
 */
const styles = StyleSheet.create({
  section: { marginTop: 28 },
  text: {
    marginTop: 4,
    marginHorizontal: 20,
    fontSize: scale(13),
    lineHeight: scale(20),
    textAlign: 'center',
    color: AppColors.LIGHT_GRAY,
  },
  cards: { gap: 12, paddingHorizontal: 15, paddingTop: 14 },
  card: { width: scale(152), minHeight: scale(100), justifyContent: 'space-between', padding: scale(11) },
  ground: { width: '100%', height: '100%', borderRadius: 16 },
  pressed: { opacity: 0.75 },
  icon: { width: scale(38), height: scale(38) },
  title: { fontSize: scale(13), lineHeight: scale(19), color: AppColors.headerColorP },
  explore: { fontFamily: bold, textAlign: 'center' },
  centred: { alignSelf: 'center' },
  paused: {
    position: 'absolute',
    top: 8,
    right: 8,
  },
});
