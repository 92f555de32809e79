/*
 * Shows one programme and picks its buttons from the route parameters: mainWay and lastWay name a
 * way, and the page maps that name to a label and an action. The actions end in a dashboard, in
 * the PauseResume dialog or in ProgrammeSwitch, which is driven through a ref and answers through
 * onSwitched. The course shown is worked out apart from the ways, which read the raw parameters.
 * Button actions go through whenOnline, while openings and departures that follow something on
 * screen are put off by later.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { GradientButton } from '@/components/GradientButton';
import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { EventBus } from '@/core/events';
import { setIsFromAction, useGlobal } from '@/core/globalState';
import { goToDashboardDrawer, goToDashboardDrawerActual, leave } from '@/core/navigation/navHelpers';
import type { ScreenProps } from '@/core/navigation/routes';
import { openLogin } from '@/core/session/guest';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import { asLanguage } from '@/domain/language';
import type { Status } from '@/domain/pregnancy';
import { PauseResume } from '@/features/programme/PauseResume';
import { ProgrammeSwitch, type ProgrammeSwitchRef } from '@/features/programme/ProgrammeSwitch';
import BottomSignature from '@/features/support/BottomSignature';
import { useLater } from '@/lib/useLater';
import { getString } from '@/texts/coursePage';
import { AppColors, facesOf, scale as s, width_layout } from '@/theme';
import { DodadorCourseStyle as sheet } from '@/theme/sheets/DodadorCourseStyle';

import { ActivitiesSheet } from './ActivitiesSheet';
import { CoursePage } from './CoursePage';
import { lastWay, mainWay, type CourseWay } from './ways';

/**
 * No entry for 'courses_btn_cta': that title comes translated from getString, and the check on
 * main in the JSX keeps the key from being looked up here.
 */
const labels = {
  resume: 'Resume app',
  member: 'Become a Member',
  explore: 'Explore',
  dashboard: 'Access Plan Dashboard',
};

/** The page about one of the two programmes, hers or the other one, and the way into it. */
export default function DodadorCourse({ navigation, route }: ScreenProps<'DodadorCourse'>) {
  // Without parameters the page still works: course becomes 'pregnant', both user types are
  // undefined and so equal, main is 'dashboard' and last is null.
  const params = route.params ?? {};
  const { isGuestUser } = params;
  // Anything but 'planner', a missing value included, shows the pregnancy programme.
  const course: Status = params.user_type === 'planner' ? 'planner' : 'pregnant';
  const language = asLanguage(params.user_lang);
  const { w500 } = facesOf(language);
  const hasPdf = useGlobal('isCoursePdf') !== null;
  const activities = useRef<BottomSheetRef>(null);
  const programmeSwitch = useRef<ProgrammeSwitchRef>(null);
  const [isPauseAppModalVisible, setPauseAppModal] = useState(false);
  const later = useLater();

  const _openActivityBottomSheet = () => later(500, () => activities.current?.show());

  // The global is set before navigating, so that what the navigation opens can already read
  // 'explore'.
  const _redirectToActualGuestDash = () => {
    setIsFromAction('explore');
    goToDashboardDrawerActual(navigation);
  };
  const _redirectToActualGuestDashMain = () => {
    goToDashboardDrawer(navigation);
    EventBus.emit(AppKeys.bottom_tab_state, { tabName: 'Home' });
  };
  // Straight to the confirmation, without the question that ask puts first for a signed-in member.
  const _changePregStatus = () => programmeSwitch.current?.confirm(course);

  // The Record type demands an action for every CourseWay, so a new way in ways.ts doesn't compile
  // until it is handled here.
  const actions: Record<CourseWay, () => void> = {
    resume: () => setPauseAppModal(true),
    // A guest skips ask and goes to confirm, the same step that the last button takes for
    // 'switch'.
    member: () => (isGuestUser ? _changePregStatus() : programmeSwitch.current?.ask(course)),
    courses_btn_cta: _redirectToActualGuestDash,
    explore: _redirectToActualGuestDash,
    dashboard: _redirectToActualGuestDashMain,
  };
  const main = mainWay(params);
  const last = lastWay(params);

  // Focus is looked up after the 300 ms and not at the moment of the switch, so a guest who has
  // moved on meanwhile isn't sent to the login from a page she no longer sees.
  const switched = () =>
    later(300, () => (isGuestUser && navigation.isFocused() ? openLogin() : leave(navigation, route)));

  return (
    <SafeAreaView style={sheet.MainConatiner}>
      <ToolBarNew titleName={params.screenTitle} onLeftImagePress={() => navigation.goBack()} />
      <ScrollView>
        <CoursePage course={course} language={language} onActivities={_openActivityBottomSheet} />
        {last && (
          <GradientButton
            title={getString(language, 'course_head_30')}
            style={[styles.button, styles.last]}
            textStyle={[sheet.letBeginBtnText, { fontFamily: w500 }]}
            onPress={() =>
              void whenOnline(last === 'switch' ? _changePregStatus : _redirectToActualGuestDash)
            }
          />
        )}
        <BottomSignature {...params} whichScreen={hasPdf ? 'pncourse' : undefined} />
      </ScrollView>
      <View style={styles.bar}>
        <GradientButton
          title={main === 'courses_btn_cta' ? getString(language, main) : labels[main]}
          style={styles.button}
          textStyle={main === 'courses_btn_cta' && { fontFamily: w500 }}
          onPress={() => void whenOnline(actions[main])}
        />
      </View>

      <ActivitiesSheet
        ref={activities}
        course={course}
        language={language}
        onClose={() => activities.current?.close()}
      />
      <ProgrammeSwitch ref={programmeSwitch} language={language} onSwitched={switched} />
      <PauseResume
        visible={isPauseAppModalVisible}
        isPaused
        keepsSheet
        onClose={() => setPauseAppModal(false)}
        onChanged={() => later(500, () => leave(navigation, route))}
      />
    </SafeAreaView>
  );
}

/**
 * Both buttons share one width, the screen less s(30); only the one inside the scrolling content
 * adds a top margin.
 */
const styles = StyleSheet.create({
  button: { width: width_layout(100) - s(30), minHeight: 48, marginVertical: 0, borderRadius: 12 },
  last: { marginTop: s(30) },
  bar: { paddingVertical: 10, backgroundColor: AppColors.white_pure },
});
