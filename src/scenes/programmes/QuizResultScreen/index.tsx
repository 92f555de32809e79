/*
 * Shows a quiz result as coloured sections, one for each status. The route's dataType decides
 * where it comes from: "local" reads the text handed over in the params, anything else sends the
 * answers to the server, adds the BMI as one more item and groups the lot. A fresh result is
 * stored as JSON and the quiz is then taken out of the navigation history. Both ways end in the
 * same list of sections.
 */
import { CommonActions, useNavigation, useRoute, type NavigationState } from '@react-navigation/native';
import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { getPlanningQuizResult } from '@/api';
import { pictures } from '@/assets/pictures';
import { ToolBarMain } from '@/components/bars/ToolBarMain';
import { Loader } from '@/components/overlays/Loader';
import CustomWebView from '@/components/pages/CustomWebView';
import { Vacant } from '@/components/pages/Vacant';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import { leave } from '@/core/navigation/navHelpers';
import type { QuizResultParams } from '@/core/navigation/params';
import type { ScreenProps } from '@/core/navigation/routes';
import { itsMessage, useAnswer } from '@/core/useAnswer';
import { AppKeys } from '@/domain/appKeys';
import { asLanguage, type Language } from '@/domain/language';
import { keep } from '@/lib/kept';
import { useOpening } from '@/lib/useOpening';
import { osName } from '@/platform/device';
import { SOMETHING_WENT_WRONG } from '@/texts/messages';
import { getString } from '@/texts/quiz';
import { AppColors, facesOf } from '@/theme';
import { QuizPlannerStyle as sheet } from '@/theme/sheets/QuizPlannerStyle';

import { readSections, sectionsOf, type QuizResultSection } from './sections';

/** What the quiz tells a planner, grouped by how well she does. */
export default function QuizResultScreen({ navigation, route }: ScreenProps<'QuizResultScreen'>) {
  // The params may be missing altogether; the screen then takes the path of a fresh evaluation
  // with an empty list of answers.
  const params = route.params ?? {};
  const language = asLanguage(params.user_lang);
  // The void keeps the effect from returning the call's result, which React would take for a
  // cleanup function. The empty list makes it run on mounting only.
  useEffect(() => void analyticsForScreen('planner_quiz_result', 'planner_quiz_result', osName), []);

  return (
    <SafeAreaView style={sheet.container}>
      <ToolBarMain
        titleName="Your result"
        leftImage={pictures.ic_back}
        onLeftImagePress={() => navigation.goBack()}
      />
      {params.dataType === 'local' ? (
        <Earlier stored={params.itemResultList} language={language} />
      ) : (
        <Evaluation {...params} language={language} />
      )}
    </SafeAreaView>
  );
}

/** What the phone has kept of her last quiz. */
function Earlier({ stored, language }: { stored?: string; language: Language }) {
  // Missing or unreadable text comes back as an empty list, so it ends in the message below and
  // not in an exception.
  const sections = readSections(stored);
  if (useOpening()) return <Loader isLoading />;
  return sections.length > 0 ? (
    <Sections sections={sections} language={language} />
  ) : (
    <Vacant text={SOMETHING_WENT_WRONG} />
  );
}

/** Back from the result leads to the dashboard. */
function withoutQuiz(state: NavigationState) {
  // The index has to be worked out anew because the list may be shorter. With a dashboard, the
  // quiz and this result, two routes remain and the index falls from 2 to 1; the old one would
  // point past the end.
  const routes = state.routes.filter(({ name }) => name !== 'QuizPlannerScreen');
  return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
}

/** Asks the server about her answers, and keeps what it says. Until then the quiz waits beneath, for another try. */
function Evaluation({
  answeredList = { quiz_detail: [] },
  bmiStatus,
  bmiDescription,
  language,
}: QuizResultParams & { language: Language }) {
  const navigation = useNavigation();
  const route = useRoute();
  // Shaped like an item of the server, so that sectionsOf can file it under its status among the
  // others.
  const bmi = { quiz_keyword: 'BMI', type: bmiStatus, description: bmiDescription };
  // The answer counts only if at least one item has a status that can be drawn. The BMI is added
  // after that test and so cannot satisfy it by itself.
  const { value: sections, failure } = useAnswer(
    (token) => getPlanningQuizResult(token, answeredList),
    // With nothing to show but her BMI it would read as the whole result, and be kept for good.
    ({ data }) => (data?.some(({ type = '' }) => isKnown(type)) ? sectionsOf([...data, bmi]) : undefined),
    {
      opening: 500,
      say: itsMessage,
      // Runs with the grouped sections, not with the raw answer, so what is stored has the shape
      // that readSections expects. The navigation does not wait for the storing to finish.
      onValue: (result) => {
        void keep(AppKeys.QUIZ_DATA, JSON.stringify(result));
        navigation.dispatch(withoutQuiz);
      },
    },
  );
  // Leaving is done in an effect because navigation must not be changed while rendering. The route
  // is passed along to say which screen is to be left.
  useEffect(() => {
    if (failure) leave(navigation, route);
  }, [failure, navigation, route]);

  // There are no sections while the request runs, nor after a failure, so the loader stays up
  // until the screen is left.
  return sections ? <Sections sections={sections} language={language} /> : <Loader isLoading />;
}

/**
 * The keys are the statuses that the screen can draw. They also serve as text keys for getString,
 * so a new status needs a colour here and a text there.
 */
const bands = {
  low: { colour: '#f0d128', text: AppColors.DARL_GRAY },
  bad: { colour: AppColors.red_color, text: AppColors.white_pure },
  good: { colour: AppColors.GREEN, text: AppColors.white_pure },
};
/**
 * Looks at own keys only: with the `in` operator a title such as "toString" would pass and then
 * find no colours. It also narrows the title to a key of the bands.
 */
const isKnown = (title: string): title is keyof typeof bands => Object.hasOwn(bands, title);

/**
 * Titles can serve as keys because sectionsOf makes one section for each distinct status.
 */
const Sections = ({ sections, language }: { sections: QuizResultSection[]; language: Language }) => (
  <FlatList
    tabIndex={0}
    data={sections}
    keyExtractor={({ title }) => title}
    renderItem={({ item }) => <Section {...item} language={language} />}
    showsVerticalScrollIndicator={false}
    contentContainerStyle={styles.list}
  />
);

/**
 * Draws the band with the translated status, then one block for each item with its keyword and its
 * description as HTML. The index is enough as a key, since the items are neither reordered nor
 * removed while shown.
 */
function Section({ title, listdata, language }: QuizResultSection & { language: Language }) {
  // An item without a status, or with one that has no band, is still in the sections but is
  // skipped here.
  if (!isKnown(title)) return null;
  const { colour, text } = bands[title];
  const { w700 } = facesOf(language);
  return (
    <View style={sheet.resultItemViewMain}>
      <View style={[styles.band, { backgroundColor: colour }]}>
        <Text role="heading" style={[styles.bandText, { color: text, fontFamily: w700 }]}>
          {getString(language, title)}
        </Text>
      </View>
      {listdata.map(({ quiz_keyword, description }, index) => (
        <View key={index} style={sheet.resultItemViewSub}>
          <View style={sheet.resultTextHeadView}>
            <Text role="heading" aria-level={2} style={[sheet.resultTextHead, { fontFamily: w700 }]}>
              {quiz_keyword}
            </Text>
          </View>
          <View style={sheet.resultDescriptionView}>
            <CustomWebView html={description ?? ''} />
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { padding: 16, paddingBottom: 40 },
  band: { paddingVertical: 12, paddingHorizontal: 16, borderRadius: 14 },
  bandText: { fontSize: 16, lineHeight: 24, textAlign: 'center' },
});
