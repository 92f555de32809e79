/*
 * Lists the programme cards and carries out what is pressed on them. useProgrammes supplies her
 * details; offeredCourseList and offerOf turn them into cards, and Unready stands in until the
 * details are there. A press passes through whenOnline and is then looked up in one table of
 * actions. Switching and resuming run in two overlays mounted beside the list: a switch reloads
 * her details, a resume leads to the Home tab.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { bqLogEvent } from '@/core/analytics';
import { EventBus } from '@/core/events';
import { openOverDashboard } from '@/core/navigation/navigationRef';
import type { ScreenProps } from '@/core/navigation/routes';
import { userContext } from '@/core/session/userContext';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import { chatAddress } from '@/domain/contact';
import { asLanguage } from '@/domain/language';
import { Unready } from '@/features/content/Unready';
import { TopNavigationNew } from '@/features/header/TopNavigationNew';
import { LiveNowStripList } from '@/features/live/LiveNowStripList';
import { PauseResume } from '@/features/programme/PauseResume';
import { ProgrammeSwitch, type ProgrammeSwitchRef } from '@/features/programme/ProgrammeSwitch';
import { trainerChat } from '@/features/support/support';
import { webPages } from '@/features/support/webPages';
import { useLater } from '@/lib/useLater';
import { osName } from '@/platform/device';
import { openOutside } from '@/platform/links';
import { getString } from '@/texts/programmes';
import { facesOf } from '@/theme';
import { HomeScreenStyle as sheet } from '@/theme/sheets/HomeScreenStyle';

import { faceOf, offeredCourseList, offerOf, type CourseAction, type CourseType } from './cards';
import { CourseCard } from './CourseCard';
import { useProgrammes } from './useProgrammes';

/** The Programs tab: what we offer from planning to parenting, her own programme first. */
export default function CourseScreen({ navigation }: ScreenProps<'CourseScreen'>) {
  const { info, isGuestUser, asked, reload } = useProgrammes();
  const [isPauseAppModalVisible, setPauseAppModal] = useState(false);
  const programmeSwitch = useRef<ProgrammeSwitchRef>(null);
  // Delays the move to Home by 500 ms after PauseResume reports a change. Focus is checked when
  // the delay ends, so she is not pulled to Home if she has left this tab in the meantime.
  const later = useLater();
  // Runs before info has arrived too, because ProgrammeSwitch is mounted from the start and needs
  // a language.
  const language = asLanguage(info?.user_lang);
  const { w400, w700 } = facesOf(language);
  // The course under her other status. Its pause state decides between 'resume' and 'switch' and
  // also travels to the detail screen.
  const other = info?.oppositeStatusDetail;
  const is_app_stop_previous = other?.is_app_stop;

  // The braceless arrow would return the call's result, which React would take for a cleanup; void
  // prevents that. With no dependencies the event is logged once per mount, not on each return to
  // the tab.
  useEffect(() => void bqLogEvent('tab_viewed_programs', { flow_name: 'dash_flow' }), []);

  // The shared user context is spread first so that the keys below win. user_type must be the
  // course that was tapped: a planner who opens the pregnancy card sends 'pregnant'.
  const _redirectToDetailScreen = (screen: 'ParentingScreen' | 'DodadorCourse', type: CourseType) =>
    openOverDashboard(screen, {
      ...userContext(info ?? {}, isGuestUser),
      user_type: type,
      screenTitle: getString(language, faceOf[type].offer_title),
      isFromLandingBox: 'no',
      isFromWhichScreen: 'no',
      is_app_stop_previous,
    });

  // A missing address and a link that openOutside reports as not opened end in the same message.
  const _openExternalUrl = async (address: string | null) => {
    if (!address || !(await openOutside(address))) fireSnackbar('Unable to open link');
  };

  // Serves both the dashboard button and the end of a resume. The route and the tabName in the
  // event must name the same tab.
  const _redirectToActualGuestDash = () => {
    navigation.navigate('Home');
    EventBus.emit(AppKeys.bottom_tab_state, { tabName: 'Home' });
  };

  // The trainer programme has no screen in the app and opens a web page. Planner and pregnancy
  // share DodadorCourse, which tells them apart by the user_type it is given.
  const explore = (type: CourseType) => {
    if (type === 'ttt_program') return _openExternalUrl(webPages.trainers);
    return _redirectToDetailScreen(type === 'parenting' ? 'ParentingScreen' : 'DodadorCourse', type);
  };

  // The Record type makes the compiler ask for a handler whenever a CourseAction is added.
  // 'download' appears only on the parenting card, so running explore for it opens
  // ParentingScreen.
  const actions: Record<CourseAction, (type: CourseType) => unknown> = {
    explore,
    download: explore,
    dashboard: _redirectToActualGuestDash,
    resume: () => setPauseAppModal(true),
    // 'switch' is offered only on the planner and pregnancy cards, so the fallback to 'pregnant'
    // stands for just that one card.
    switch: (type) => programmeSwitch.current?.ask(type === 'planner' ? 'planner' : 'pregnant'),
    helpline: () => _openExternalUrl(chatAddress(trainerChat.number, trainerChat.text, osName)),
  };
  const compressiveOfferingRedirection = (type: CourseType, action: CourseAction) =>
    void whenOnline(() => actions[action](type));

  // With four cards, indexes 0 and 1 stand alone, 2 is joined below and 3 is joined above, so the
  // last two read as one panel. The dashed line follows index 0 only.
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={sheet.safeAreaViewMain}>
      <TopNavigationNew navigation={navigation} />
      {!info && <Unready of={asked} />}
      {info && (
        <ScrollView contentContainerStyle={styles.page}>
          <View style={sheet.offeringTextMainView}>
            <Text
              role="heading"
              style={[sheet.offeringTextHeadingNormal, styles.heading, { fontFamily: w400 }]}
            >
              {getString(language, 'course_home_1')}{' '}
              <Text style={{ fontFamily: w700 }}>{getString(language, 'course_home_2')}</Text>
            </Text>
            <Text style={[sheet.offeringTextSubNormal, styles.subheading, { fontFamily: w400 }]}>
              {getString(language, 'course_home_3')}
            </Text>
          </View>
          {offeredCourseList(info.user_type).map((type, index, { length }) => (
            <View key={type}>
              <CourseCard
                type={type}
                language={language}
                isOwn={index === 0}
                offer={offerOf(type, index === 0, {
                  isGuestUser,
                  user_type: info.user_type,
                  is_app_stop: info.is_app_stop,
                  user_type_previous: other?.user_type,
                  is_app_stop_previous,
                })}
                joins={{ above: index > 2, below: index > 1 && index < length - 1 }}
                onPress={(action) => compressiveOfferingRedirection(type, action)}
              />
              {index === 0 && <View style={[sheet.dashedLine, styles.separator]} />}
            </View>
          ))}
        </ScrollView>
      )}
      <LiveNowStripList parentScreen="HomeScreen" />
      <ProgrammeSwitch ref={programmeSwitch} language={language} closesOffline onSwitched={reload} />
      <PauseResume
        visible={isPauseAppModalVisible}
        isPaused
        closesOffline
        onClose={() => setPauseAppModal(false)}
        onChanged={() => later(500, () => navigation.isFocused() && _redirectToActualGuestDash())}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 40 },
  heading: { fontSize: 18, lineHeight: 27, textAlign: 'center' },
  subheading: { fontSize: 13, lineHeight: 20 },
  separator: { marginTop: 18, marginBottom: 4 },
});
