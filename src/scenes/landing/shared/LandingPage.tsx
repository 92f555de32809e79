/*
 * Frames the landing pages: header, guest strip, banner, the page's own content, menu and
 * signature stand in one scroll view, with the live strip and the loader beside it. The page name
 * picks the banner's texts, colour and pictures from a fixed table, and the user record decides
 * between the planner and the pregnant variant and sets the language. The record comes in as a
 * prop and is handed down unchanged; nothing here keeps state of its own. While the first load
 * runs, the scroll view is left out and the header, live strip and loader remain.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Loader } from '@/components/overlays/Loader';
import { Text } from '@/components/Text';
import type { Navigation } from '@/core/navigation/routes';
import { askSignIn } from '@/core/session/guest';
import { asLanguage } from '@/domain/language';
import type { UserContextParams } from '@/domain/records/user';
import { TopNavigationNew } from '@/features/header/TopNavigationNew';
import { LiveNowStripList } from '@/features/live/LiveNowStripList';
import BottomSignature from '@/features/support/BottomSignature';
import { getString } from '@/texts/landing';
import { useSpoken } from '@/texts/spoken';
import { AppColors, facesOf, scale } from '@/theme';
import { SmartToolsStyle } from '@/theme/sheets/SmartToolsStyle';

import { LandingMenu } from './LandingMenu';
import type { LandingPageName } from './openFromLanding';
import { RotatingTextWithLogin } from './RotatingTextWithLogin';

/**
 * Banner content by page name. The keys must cover every LandingPageName, or heads[page] in Banner
 * no longer type-checks. The two title keys are halves of one heading and are joined with a space.
 * Only SmartTools has a text of its own for planners, landing_planner_7; the other two name the
 * same key twice so that Banner can look up head.text[status] without a special case. `as const`
 * keeps the keys as literal types.
 */
const heads = {
  LiveWorkshop: {
    title: ['landing_preg_3', 'landing_preg_3_1'],
    text: { pregnant: 'landing_preg_4', planner: 'landing_preg_4' },
    ground: '#EDE3F9',
    pregnant: pictures.ic_workshop_banner_lan_pregnant,
    planner: pictures.ic_workshop_banner_lan_planner,
  },
  ProblemLanding: {
    title: ['landing_preg_8', 'landing_preg_8_1'],
    text: { pregnant: 'landing_preg_10', planner: 'landing_preg_10' },
    ground: '#FFE3D6',
    pregnant: pictures.ic_prob_banner_lan_pregnant,
    planner: pictures.ic_prob_banner_lan_planner,
  },
  SmartTools: {
    title: ['landing_preg_6', 'landing_preg_6_1'],
    text: { pregnant: 'landing_preg_7', planner: 'landing_planner_7' },
    ground: '#DDF2E6',
    pregnant: pictures.ic_tool_banner_lan_pregnant,
    planner: pictures.ic_tools_banner_lan_planner,
  },
} as const;

interface Props {
  page: LandingPageName;
  /**
   * Read for guest state, language and user type, and also spread whole into BottomSignature as
   * its props.
   */
  her: UserContextParams;
  navigation: Navigation;
  /** The first load: there is nothing to show yet. */
  isLoading?: boolean;
  /** Something that she has pressed is on its way. */
  busy?: boolean;
  /**
   * Placed between the banner and the menu, and not mounted while isLoading is true.
   */
  children: ReactNode;
}

/** A page about one thing that we offer, with the ways on to the others. */
export function LandingPage({ page, her, navigation, isLoading = false, busy = false, children }: Props) {
  // isLoading and busy both turn the loader on, but only isLoading takes the scroll view out of
  // the tree. Use busy for work begun from a page already on show: the content stays mounted and
  // keeps its state and scroll position.
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={SmartToolsStyle.MainConatiner}>
      <TopNavigationNew navigation={navigation} />
      {!isLoading && (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
          {her.isGuestUser && (
            <RotatingTextWithLogin
              language={her.user_lang}
              user_type={her.user_type}
              onLoginPress={() => void askSignIn()}
            />
          )}
          <Banner page={page} her={her} onBack={navigation.goBack} />
          {children}
          <LandingMenu page={page} her={her} />
          <BottomSignature {...her} />
        </ScrollView>
      )}
      <LiveNowStripList parentScreen="LandingScreen" replays={false} />
      <Loader isLoading={isLoading || busy} />
    </SafeAreaView>
  );
}

function Banner({ page, her, onBack }: Pick<Props, 'page' | 'her'> & { onBack(): void }) {
  // Only the label of the back button comes from here, since its icon has no text to read out; the
  // visible texts go through getString.
  const spoken = useSpoken();
  const head = heads[page];
  // Whatever is not exactly 'planner', a missing user_type included, counts as pregnant, so the
  // lookups below find an entry in either case. On SmartTools a planner gets landing_planner_7 and
  // the planner picture, and an undefined type gets landing_preg_7 and the pregnant one.
  const status = her.user_type === 'planner' ? 'planner' : 'pregnant';
  const language = asLanguage(her.user_lang);
  const { w400, w700 } = facesOf(language);
  return (
    <View style={[styles.banner, { backgroundColor: head.ground }]}>
      <Image source={head[status]} style={styles.picture} />
      <Pressable role="button" aria-label={spoken('Back')} style={styles.back} onPress={onBack}>
        <LineIcon name="left" size={20} color={AppColors.headerColorP} />
      </Pressable>
      <Text role="heading" aria-level={1} style={[styles.title, { fontFamily: w700 }]}>
        {head.title.map((key) => getString(language, key)).join(' ')}
      </Text>
      <Text style={[styles.text, { fontFamily: w400 }]}>{getString(language, head.text[status])}</Text>
    </View>
  );
}

/**
 * The banner's measures depend on each other. The back button ends at 10 + 44 = 54, so the top
 * padding of 62 leaves 8 between it and the title. The right padding of 42% keeps the words clear
 * of the picture, which lies outside the layout flow in the bottom right corner. Longer text makes
 * the banner grow beyond its minimum height, while the picture stays at the bottom and is clipped
 * to the rounded corners.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 24 },
  banner: {
    justifyContent: 'flex-end',
    minHeight: scale(150),
    marginHorizontal: 15,
    marginTop: 12,
    padding: 16,
    paddingTop: 62,
    paddingRight: '42%',
    overflow: 'hidden',
    borderRadius: 20,
  },
  picture: { position: 'absolute', right: 0, bottom: 0, width: scale(330), height: scale(150) },
  back: {
    position: 'absolute',
    top: 10,
    left: 10,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: AppColors.white_pure,
  },
  title: { fontSize: scale(18), lineHeight: scale(26), color: AppColors.headerColorP },
  text: { marginTop: 2, fontSize: scale(12.5), lineHeight: scale(19), color: AppColors.borderP },
});
