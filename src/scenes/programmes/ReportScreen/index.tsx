/*
 * Shows two reports on her activities, one for today and one overall, each with a count of those
 * done and with percentage rings. useReport supplies the figures of both and a filter for the
 * overall one, which the sheet behind the toolbar button calls with two days. In a pregnancy there
 * are four rings, one for each area; otherwise a single ring shows the total percentage.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarMainSvgNew } from '@/components/bars/ToolBarMainSvgNew';
import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Loader } from '@/components/overlays/Loader';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import { useGlobal } from '@/core/globalState';
import type { ScreenProps } from '@/core/navigation/routes';
import { refreshUserInfo } from '@/core/session/session';
import type { ActivityReport } from '@/domain/records/content';
import { wholeNumber } from '@/domain/records/values';
import { Unready } from '@/features/content/Unready';
import { useForeground } from '@/lib/useForeground';
import { osName } from '@/platform/device';
import { AppColors, AppFonts } from '@/theme';
import { ReportStyle as sheet } from '@/theme/sheets/ReportStyle';

import { FilterSheet } from './FilterSheet';
import { PercentRing } from './PercentRing';
import { useReport, type Figures } from './useReport';

/** How much of her activities she has done, today and so far. */
export default function ReportScreen({ navigation, route }: ScreenProps<'ReportScreen'>) {
  const { user_key, user_type, current_day, user_enetr_pregnancy_day, user_enter_day } = route.params ?? {};
  const isPregnant = user_type === 'pregnant';
  const info = useGlobal('userInfo');
  // Left open overnight, the page would tell of yesterday.
  useForeground(() => refreshUserInfo(new Date().setHours(0, 0, 0, 0)));
  // The first day comes from a different param for each kind of user. The present day prefers the
  // global user info, which is refreshed when the app returns, to the param, which stays as it was
  // when the screen was opened.
  const days = {
    entry: wholeNumber(isPregnant ? user_enetr_pregnancy_day : user_enter_day),
    current: wholeNumber(info?.current_day ?? current_day),
  };
  const { today, overall, isLoadingFilter, filter } = useReport(user_key, isPregnant, days);
  // True only while both are loading. As soon as one has settled the page appears, and each report
  // then stands for its own state.
  const isLoading = today.state === 'loading' && overall.state === 'loading';
  const filterSheet = useRef<BottomSheetRef>(null);
  // Used both when the sheet asks to be closed and after a filter that succeeded.
  const close = () => filterSheet.current?.close();

  useEffect(() => void analyticsForScreen('reportscreen', 'reportscreen', osName), []);

  // The sheet closes only if the filter reports success; otherwise it stays open with the days she
  // typed.
  const submit = async (from: string, to: string) => {
    if (await filter(from, to)) close();
  };

  return (
    <SafeAreaView style={sheet.containerArticle}>
      <ToolBarMainSvgNew
        titleName="report"
        leftImage={pictures.arrow_left}
        onLeftImagePress={() => navigation.goBack()}
        rightFirstImage={pictures.ic_filter}
        rightFirstLabel="Filter the report"
        onRightFirstImagePress={() => filterSheet.current?.show()}
      />
      {!isLoading && (
        <ScrollView
          style={sheet.bgContainer}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.page}
        >
          <Report isPregnant={isPregnant} heading="Today's activity report" figures={today} isToday />
          <Report isPregnant={isPregnant} heading="Overall activity report" figures={overall} />
        </ScrollView>
      )}
      <FilterSheet
        ref={filterSheet}
        days={days}
        busy={isLoadingFilter}
        onClose={close}
        onSubmit={(from, to) => void submit(from, to)}
      />
      <Loader isLoading={isLoading} />
    </SafeAreaView>
  );
}

/**
 * The heading and the figures stay with Report; the two flags are handed on to Counts.
 */
interface ReportProps {
  heading: string;
  figures: Figures;
  isPregnant: boolean;
  isToday?: boolean;
}

/** `place`: where the server puts the area in its list. */
const areas = {
  iq: { place: 0, label: 'Cognitive Skills' },
  eq: { place: 2, label: 'Emotional Development' },
  pq: { place: 1, label: 'Physical Quotient' },
  sq: { place: 3, label: 'Social and Spiritual Quotient' },
};
/**
 * Taken from the keys above, so that a row naming an unknown area does not compile.
 */
type Area = keyof typeof areas;
/**
 * The order on the screen, which differs from the server's: "eq" is drawn second but read from
 * place 2, and "pq" is drawn third but read from place 1. Today's four small rings share one line,
 * the larger overall ones stand two by two.
 */
const rows: { today: Area[][]; overall: Area[][] } = {
  today: [['iq', 'eq', 'pq', 'sq']],
  overall: [
    ['iq', 'eq'],
    ['pq', 'sq'],
  ],
};

/**
 * Unready is given the whole state of the figures, while the counts wait for a value. One report
 * can therefore fail or load without hiding the other.
 */
function Report({ heading, figures, ...look }: ReportProps) {
  return (
    <View style={[sheet.boxTodayReport, look.isToday && styles.today]}>
      <Text role="heading" style={sheet.todayActivityHeadText}>
        {heading}
      </Text>
      <Unready of={figures} isSection />
      {figures.value && <Counts report={figures.value} {...look} />}
    </View>
  );
}

/**
 * The report is required here, as Report renders the counts only once it has one.
 */
type CountsProps = Omit<ReportProps, 'heading' | 'figures'> & { report: ActivityReport };

/**
 * Prints the done and total counts as they come, then the rings. The flag for today picks the
 * smaller size: 70 across with text of 14, against 110 and 20 for the overall report.
 */
function Counts({ report, isPregnant, isToday }: CountsProps) {
  // A missing list, area or percentage gives undefined, for which PercentRing draws neither ring
  // nor label. A percentage of 0 is a value and does get its ring.
  const percentOf = (area: Area) => report.reportArray?.[areas[area].place]?.activity_persentage;
  return (
    <>
      <View style={sheet.activityCountView}>
        <Text style={sheet.countTodayText}>{report.userTotalDoneActivityCount}</Text>
        <Text style={styles.slash}>/</Text>
        <Text style={sheet.countTodayText}>{report.totalActivityCount}</Text>
      </View>
      <Text style={styles.completed}>activity completed</Text>
      {isPregnant ? (
        rows[isToday ? 'today' : 'overall'].map((row) => (
          <View key={row.join()} style={sheet.percentageView}>
            {row.map((area) => (
              <PercentRing
                key={area}
                percent={percentOf(area)}
                diameter={isToday ? 70 : 110}
                widths={[10, 6]}
                textSize={isToday ? 14 : 20}
                label={areas[area].label}
                labelStyle={!isToday && styles.large}
              />
            ))}
          </View>
        ))
      ) : (
        <View style={sheet.percentageView}>
          <PercentRing percent={report.activityPercentage} diameter={170} widths={[20, 10]} textSize={26} />
        </View>
      )}
    </>
  );
}

/**
 * The narrow side padding of today's box leaves more width for its four rings in one line.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 30 },
  today: { paddingHorizontal: 4, backgroundColor: AppColors.THEME_LIGHT },
  slash: { fontSize: 20, color: AppColors.accent26 },
  completed: {
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'center',
    color: AppColors.accent26,
  },
  large: { fontSize: 13, lineHeight: 19 },
});
