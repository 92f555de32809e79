/*
 * Shows the live sessions above a grid of recorded categories, and opens a category's page on a
 * press. useSessionCategories brings the categories with their loading state, from which one flag
 * is made that swaps the whole page for the Loader. The live list is part of that page, so it is
 * unmounted while the flag is true. The user information gives the typeface of the titles and the
 * language for the next screen, and decides whether the disclaimer appears.
 */
import { useEffect } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SvgUri } from 'react-native-svg';

import { Loader } from '@/components/overlays/Loader';
import { PointedHeading } from '@/components/PointedHeading';
import { Text } from '@/components/Text';
import { analyticsForScreen, bqLogEvent } from '@/core/analytics';
import { useGlobal } from '@/core/globalState';
import type { ScreenProps } from '@/core/navigation/routes';
import { asLanguage } from '@/domain/language';
import type { SessionCategory } from '@/domain/records/content';
import { Unready } from '@/features/content/Unready';
import { TopNavigationNew } from '@/features/header/TopNavigationNew';
import { SessionLiveList } from '@/features/live/SessionLiveList';
import { osName } from '@/platform/device';
import { vibrate } from '@/platform/vibration';
import { AppColors, AppFonts, facesOf, lifted, scale } from '@/theme';

import { useSessionCategories } from './useSessionCategories';

/** The Session tab: what is live now, and the recorded sessions by category. */
export default function SessionHome({ navigation }: ScreenProps<'SessionHome'>) {
  // May be missing: the page still renders then, without the disclaimer.
  const info = useGlobal('userInfo');
  // The flag below hides the page on a first load, when the state is 'loading' and no failure is
  // set. With a failure still set, a retry leaves the page up, and Unready reports inside it. A
  // change of language hides the page in either case.
  const categories = useSessionCategories();
  // A second try keeps the page around it.
  const isLoadingSession =
    (categories.state === 'loading' && !categories.failure) || categories.isChangingLanguage;
  const { w700 } = facesOf(asLanguage(info?.user_lang));

  // Sent once per mount, so coming back to a screen that stayed mounted does not count as another
  // view.
  useEffect(() => {
    void analyticsForScreen('session_home', 'session_home', osName);
    void bqLogEvent('tab_viewed_session', { flow_name: 'dash_flow' });
  }, []);

  // The target lies in a nested navigator, so the outer call names that navigator and its params
  // name the screen with the screen's own params.
  const open = ({ key, title }: SessionCategory) => {
    vibrate(50);
    navigation.navigate('DashboardNavigatorNew', {
      screen: 'SessionHomeDetails',
      params: {
        sessions_category_key: key,
        title,
        redirection_from: 'home',
        user_lang: info?.user_lang ?? '',
      },
    });
  };

  // A missing or empty thumbnail becomes null, and a picture that fails to load is passed over
  // quietly; the pink circle behind it keeps the card's shape. The bottom edge is left out of the
  // safe area, so no inset is added there. While there are no categories the grid renders nothing,
  // and Unready holds the words for an empty list.
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
      <TopNavigationNew navigation={navigation} />
      {!isLoadingSession && (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
          <SessionLiveList />
          <PointedHeading style={styles.heading}>recorded sessions</PointedHeading>
          <View style={styles.grid}>
            {categories.value?.map((category, index) => (
              <Pressable
                key={String(category.key ?? index)}
                role="button"
                style={styles.card}
                onPress={() => open(category)}
              >
                <View style={styles.picture}>
                  <SvgUri
                    uri={category.thumbnail_image || null}
                    width={70}
                    height={70}
                    onError={() => undefined}
                  />
                </View>
                <Text style={styles.kind}>sessions</Text>
                <Text style={[styles.title, { fontFamily: w700 }]}>{category.title}</Text>
              </Pressable>
            ))}
          </View>
          <Unready of={categories} empty="Data Not Available" isSection />
          {info?.app_content === 'Yes' && (
            <Text style={styles.disclaimer}>
              <Text style={styles.strong}>Disclaimer :</Text> Before following any advice, consult your
              doctor. The views expressed are those of the speaker and should not be considered as medical
              advice.
            </Text>
          )}
        </ScrollView>
      )}
      <Loader isLoading={isLoadingSession} />
    </SafeAreaView>
  );
}

const { FONT_FAMILY_EN_400: regular, FONT_FAMILY_EN_700: bold } = AppFonts;

/**
 * The page grows to at least the height of the scroll view, so the disclaimer's automatic top
 * margin pushes it to the bottom when there are few cards; on a long page it simply follows them.
 * A basis of 45% puts two cards in a row, as three would need 135%. They grow to fill the row, but
 * the limit of 48.5% keeps a lone last card from stretching across it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  page: { flexGrow: 1, paddingBottom: 32 },
  heading: { marginTop: 24, marginHorizontal: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 16 },
  card: {
    flexGrow: 1,
    flexBasis: '45%',
    maxWidth: '48.5%',
    alignItems: 'center',
    paddingVertical: 18,
    paddingHorizontal: 10,
    borderRadius: 20,
    backgroundColor: AppColors.white_pure,
    ...lifted(2),
  },
  picture: {
    width: 70,
    height: 70,
    overflow: 'hidden',
    borderRadius: 35,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  kind: { marginTop: 12, fontFamily: regular, fontSize: 12, color: AppColors.LIGHT_GRAY },
  title: {
    fontSize: scale(15),
    lineHeight: scale(23),
    textAlign: 'center',
    color: AppColors.headerColorP,
  },
  disclaimer: {
    marginTop: 'auto',
    marginHorizontal: 20,
    fontFamily: regular,
    fontSize: 12,
    lineHeight: 18,
    color: AppColors.LIGHT_GRAY,
  },
  strong: { fontFamily: bold },
});
