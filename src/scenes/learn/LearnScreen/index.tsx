/*
 * Lays out the Learn tab as one refreshable page and holds the presses that lead away from it.
 * useLearner supplies the learner, her language, the masterclass and an `edition` number, while
 * useQuestion supplies the question press and the busy flag that drives the Loader. The sections
 * sit under a View keyed by `edition`, so a new number unmounts them and mounts fresh ones without
 * their old local state. Refreshing, reserving a seat and the member presses go through
 * whenOnline, with tellOffline as the other path.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Refreshable } from '@/components/pages/Refreshable';
import { Text } from '@/components/Text';
import { bqLogEvent } from '@/core/analytics';
import { goToDashboardDrawer } from '@/core/navigation/navHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { ScreenProps } from '@/core/navigation/routes';
import { openLogin } from '@/core/session/guest';
import { userContext } from '@/core/session/userContext';
import { whenOnline } from '@/core/whenOnline';
import { TopNavigationNew } from '@/features/header/TopNavigationNew';
import { webPages } from '@/features/support/webPages';
import { openOutside } from '@/platform/links';
import { getString } from '@/texts/learn';
import { AppFonts, scale } from '@/theme';
import { COLORS, sharedStyles } from '@/theme/sheets/LearnStyle';

import { CommunityTab } from './CommunityTab';
import { GuidedLearningTab } from './GuidedLearningTab';
import { Chip, SectionTitle } from './kit';
import { GoCommunityButton } from './links';
import { tellOffline } from './offline';
import { SelfLearnTab } from './SelfLearnTab';
import { useLearner } from './useLearner';
import { useQuestion } from './useQuestion';

/** The Learn tab: by herself, with our experts, and with other mothers. */
export default function LearnScreen({ navigation }: ScreenProps<'LearnTabBottom'>) {
  // The same `isGuestUser` goes to useQuestion, so asking a question and the member presses below
  // agree on who is sent to the login.
  const { info, isGuestUser, language, masterclass, edition, reload } = useLearner();
  const { isAskQuestionLoading, handleAskQuestion } = useQuestion(isGuestUser, navigation);
  const [isRefreshing, setRefreshing] = useState(false);

  // An effect may return only a cleanup function or nothing, so `void` drops the call's result.
  // The empty list ties the event to mounting, not to each return to the tab.
  useEffect(() => void bqLogEvent('tab_viewed_learn', { flow_name: 'dash_flow' }), []);

  const onRefreshLearn = () =>
    void whenOnline(async () => {
      // Set inside the callback and not before whenOnline, so a pull that ends in tellOffline
      // never turns the spinner on.
      setRefreshing(true);
      await reload();
      setRefreshing(false);
    }, tellOffline);

  // Open to guests too: unlike the presses built on `asMember`, it does not look at `isGuestUser`.
  const handleReserveSeat = () =>
    void whenOnline(async () => {
      if (!(await openOutside(webPages.workshop))) fireSnackbar('Unable to open link');
    }, tellOffline);

  // The connection comes first, so a guest who is offline gets the snackbar and not the login. A
  // guest who is online goes to openLogin; `open` is neither run nor passed on, so she has to
  // press again afterwards.
  const asMember = (open: () => void) =>
    void whenOnline(() => (isGuestUser ? openLogin() : open()), tellOffline);
  // `user_lang` is laid over the one in `info`, because the language shown here can come from the
  // kept choice or an event and differ from her record. The spread stands first, so the params
  // named after it win over equal keys.
  const handleJoinSession = () =>
    asMember(() =>
      navigation.navigate('BookWorkshopNew', {
        ...userContext({ ...info, user_lang: language }, isGuestUser),
        isFromOnboardingChoose: 'no',
        screenTitle: 'Book Masterclass',
      }),
    );
  const handleGoCommunity = () => asMember(() => navigation.navigate('CommunityHome'));

  // The header and the Loader stand outside the keyed View, so a new edition leaves them mounted.
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={sharedStyles.screenBg}>
      <TopNavigationNew navigation={navigation} />
      <Refreshable
        refreshing={isRefreshing}
        onRefresh={onRefreshLearn}
        contentContainerStyle={sharedStyles.scrollContent}
      >
        <View key={edition}>
          <Quote text={getString(language, 'quote')} />
          <Way title={getString(language, 'way_1_title')} label={getString(language, 'way_1')} />
          <SelfLearnTab navigation={navigation} />
          <Way title={getString(language, 'way_2_title')} label={getString(language, 'way_2')} />
          <GuidedLearningTab
            masterclass={masterclass}
            onReserveSeat={handleReserveSeat}
            onJoinSession={handleJoinSession}
          />
          <SectionTitle right={<GoCommunityButton onPress={handleGoCommunity} />}>
            <Text role="heading" style={sharedStyles.sectionTitleText}>
              Mom‑to‑Mom help
            </Text>
          </SectionTitle>
          <CommunityTab
            navigation={navigation}
            language={language}
            packageTestimonial={info.packageTestimonial}
            onAskQuestion={handleAskQuestion}
            onSeeRoutine={() => goToDashboardDrawer(navigationRef)}
          />
        </View>
      </Refreshable>
      <Loader isLoading={isAskQuestionLoading} />
    </SafeAreaView>
  );
}

/** The programme's name stands out in the sentence. */
const Quote = ({ text }: { text: string }) => (
  <View style={styles.quoteBox}>
    <Text style={styles.quote}>
      {text.split(/(Dodador)/).map((piece, place) => (
        <Text key={place} style={piece === 'Dodador' && styles.name}>
          {piece}
        </Text>
      ))}
    </Text>
    <View style={styles.line} />
  </View>
);

/**
 * The community heading is built without this helper, as it carries a button at its right end and
 * no chip.
 */
const Way = ({ title, label }: { title: string; label: string }) => (
  <SectionTitle>
    <Text role="heading" style={sharedStyles.sectionTitleText}>
      {title}
    </Text>
    <Chip tone="blue">{label}</Chip>
  </SectionTitle>
);

/**
 * `name` changes only face and colour within the sentence. The split in Quote has a capture group,
 * which keeps the separator: a sentence with the name in its middle gives three pieces, and only
 * the second equals the name and takes this style.
 */
const styles = StyleSheet.create({
  quoteBox: { alignItems: 'center', paddingHorizontal: scale(24), paddingTop: 14 },
  quote: {
    fontFamily: AppFonts.FONT_FAMILY_EN_300,
    fontSize: 16,
    lineHeight: 25,
    textAlign: 'center',
    color: COLORS.gray900,
  },
  name: { fontFamily: AppFonts.FONT_FAMILY_EN_700, color: COLORS.pink600 },
  line: { width: '70%', height: 1, marginTop: 12, backgroundColor: COLORS.gray200 },
});
