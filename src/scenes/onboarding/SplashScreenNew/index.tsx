/*
 * Shows the opening page with its promises and leaves it for the language choice, either when the
 * countdown runs out or when the button is pressed. Both use the same handler, which also marks
 * the page as seen. The logos depend on whether a partner picture is known; the rest is fixed
 * content put together from the small components further down.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { pictures } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { SafePage } from '@/components/pages/SafePage';
import { Text } from '@/components/Text';
import { goToNewLanguageScreen } from '@/core/navigation/navHelpers';
import type { ScreenProps } from '@/core/navigation/routes';
import { SharedKeys } from '@/domain/appKeys';
import { keep } from '@/lib/kept';
import { useHardwareBack } from '@/lib/useHardwareBack';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, lifted } from '@/theme';

import { useCountdown } from './useCountdown';
import { usePartnerLogo } from './usePartnerLogo';
import { ContinueButton } from '../shared/questions/ContinueButton';

/**
 * The gradient starts with this colour and ends in white; LinearGradient runs from top to bottom
 * unless told otherwise.
 */
const blush = '#FFF5F7';

/** The first page of a new installation: what the programme promises, for five seconds or until she goes on. */
export default function SplashScreenNew({ navigation }: Pick<ScreenProps<'SplashScreenNew'>, 'navigation'>) {
  // Given to the countdown and to the button alike. The mark is written without being awaited, so
  // a slow write does not hold up the navigation.
  const handleRedirection = () => {
    void keep(SharedKeys.HAS_SEEN_FIRST_SPLASH, 'yes');
    goToNewLanguageScreen(navigation);
  };
  // Starts at 5; the value it returns is the number shown in the round badge at the top right.
  const timer = useCountdown(5, handleRedirection);
  // An empty value means that there is no partner to show, and the page then has its own logo
  // alone.
  const partnerLogo = usePartnerLogo();
  // Returning true tells Android that the press has been dealt with, so the back button does not
  // leave this page.
  useHardwareBack(() => true);

  // The countdown sits outside the ScrollView, so it keeps its place while the content scrolls,
  // and it comes after it, so it is drawn on top.
  return (
    <LinearGradient colors={[blush, AppColors.white_pure]} style={styles.page}>
      <SafePage style={styles.page}>
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          <Logos partner={partnerLogo} />
          <View>
            <Text style={styles.title} role="heading">
              {'Stress-Free Pregnancy\n& Planning'}
            </Text>
            <View style={styles.for}>
              <View style={styles.line} />
              <Text style={styles.forText}>for</Text>
              <View style={styles.line} />
            </View>
            <Text style={styles.promise}>Happy, Healthy Child</Text>
          </View>

          <View style={styles.sources}>
            <Source icon="day" text="Daily Activities from" />
            <View style={styles.pair}>
              <Source icon="book" text="Ancient Scriptures" strong />
              <Text style={styles.plus}>+</Text>
              <Source icon="flask" text="Scientific Research" strong />
            </View>
            <Text style={styles.source}>Live Yoga Classes & Expert Sessions</Text>
          </View>

          <View style={styles.benefits}>
            <Benefit picture={pictures.trust_badge} text={'Trusted by\n2 Million+'} />
            <Benefit picture={pictures.expert_badge} text={'Curated by\n100+ Experts'} />
          </View>

          <View style={styles.foot}>
            <ContinueButton title="Begin Your Journey" onPress={handleRedirection} />
            <View style={styles.quick}>
              <LineIcon name="clock" size={16} color="#757575" />
              <Text style={styles.quickText}>Takes just 30 seconds</Text>
            </View>
          </View>
        </ScrollView>
        <View style={styles.countdown} role="timer">
          <Text style={styles.countdownText}>you will redirect in</Text>
          <Text style={styles.seconds}>{timer}</Text>
        </View>
      </SafePage>
    </LinearGradient>
  );
}

/**
 * Without a partner there is one large logo; with one, the partner's picture comes first, then a
 * thin line and the page's own logo at the smaller size. The partner picture is loaded from a URI
 * and may have any proportions, so "contain" fits it in its box uncropped.
 */
function Logos({ partner }: { partner: string }) {
  // Called before the early return, because hooks must run in the same order at every render, also
  // when the partner becomes known later.
  const spoken = useSpoken();
  if (!partner) return <Image source={pictures.logo_pn} style={styles.logo} aria-label="Tavomi" />;
  return (
    <View style={styles.logos}>
      <Image
        source={{ uri: partner }}
        style={styles.smallLogo}
        resizeMode="contain"
        aria-label={spoken('Partner')}
      />
      <View style={styles.divider} />
      <Image source={pictures.logo_pn} style={styles.smallLogo} aria-label="Tavomi" />
    </View>
  );
}

/**
 * `strong` is laid over the base style and changes only font and colour, so size and line height
 * stay the same in all the rows.
 */
function Source({ icon, text, strong }: { icon: 'day' | 'book' | 'flask'; text: string; strong?: boolean }) {
  return (
    <View style={styles.sourceRow}>
      <LineIcon name={icon} size={18} strokeWidth={1.8} color={AppColors.THEME_PINK} />
      <Text style={[styles.source, strong && styles.strong]}>{text}</Text>
    </View>
  );
}

/**
 * The text brings its own line break; the card does not decide where the two lines part.
 */
function Benefit({ picture, text }: { picture: ImageSourcePropType; text: string }) {
  return (
    <View style={styles.benefit}>
      <Image source={picture} style={styles.badge} />
      <Text style={styles.benefitText}>{text}</Text>
    </View>
  );
}

/**
 * The styles below choose a weight through its font family and set no fontWeight.
 */
const { FONT_FAMILY_EN_400, FONT_FAMILY_EN_500, FONT_FAMILY_EN_700 } = AppFonts;

/**
 * flexGrow lets the content fill a tall screen, where space-evenly spreads the blocks; on a short
 * one it outgrows the page and scrolls, with the gap of 16 still between them. Two benefits of 48
 * percent leave 4 percent between them. The countdown's radius of 32 is half of its 64, which
 * makes it a circle, and with pointerEvents 'none' it lets touches through to what lies beneath.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: {
    flexGrow: 1,
    justifyContent: 'space-evenly',
    paddingHorizontal: 20,
    paddingVertical: 16,
    gap: 16,
  },

  logo: { alignSelf: 'center', width: 130, height: 130 },
  logos: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 14 },
  smallLogo: { width: 100, height: 100 },
  divider: { width: 1, height: 70, backgroundColor: AppColors.THEME_LIGHT },

  title: {
    textAlign: 'center',
    fontFamily: FONT_FAMILY_EN_500,
    fontSize: 24,
    lineHeight: 32,
    color: AppColors.DARL_GRAY,
  },
  for: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10, marginVertical: 6 },
  line: { width: 28, height: 1, backgroundColor: AppColors.light_gray },
  forText: { fontFamily: FONT_FAMILY_EN_400, fontSize: 15, lineHeight: 20, color: AppColors.LIGHT_GRAY },
  promise: {
    textAlign: 'center',
    fontFamily: FONT_FAMILY_EN_700,
    fontSize: 26,
    lineHeight: 34,
    color: AppColors.THEME_PINK,
  },

  sources: { alignItems: 'center', gap: 8 },
  pair: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 6 },
  sourceRow: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  source: { fontFamily: FONT_FAMILY_EN_400, fontSize: 14, lineHeight: 20, color: AppColors.LIGHT_GRAY },
  strong: { fontFamily: FONT_FAMILY_EN_500, color: AppColors.DARL_GRAY },
  plus: { fontFamily: FONT_FAMILY_EN_700, fontSize: 16, color: AppColors.THEME_PINK },

  benefits: { flexDirection: 'row', justifyContent: 'space-between' },
  benefit: {
    width: '48%',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 14,
    borderRadius: 16,
    backgroundColor: AppColors.white_pure,
    ...lifted(4),
  },
  badge: { width: 64, height: 64 },
  benefitText: {
    textAlign: 'center',
    fontFamily: FONT_FAMILY_EN_500,
    fontSize: 14,
    lineHeight: 20,
    color: AppColors.DARL_GRAY,
  },

  foot: { gap: 10 },
  quick: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  quickText: { fontFamily: FONT_FAMILY_EN_400, fontSize: 13, lineHeight: 18, color: '#757575' },

  countdown: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: AppColors.LIGHT_GRAY,
    pointerEvents: 'none',
  },
  countdownText: {
    width: 52,
    textAlign: 'center',
    fontFamily: FONT_FAMILY_EN_400,
    fontSize: 9.5,
    lineHeight: 12,
    color: AppColors.white_pure,
  },
  seconds: { fontFamily: FONT_FAMILY_EN_700, fontSize: 18, lineHeight: 22, color: AppColors.white_pure },
});
