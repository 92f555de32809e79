/*
 * Asks for a status and, for 'pregnant' only, a date, then keeps both and opens the purposes. One
 * state object holds status, date and a tap counter, so that a tap on a status changes all three
 * in one update. Going on hands the choice to completeAnswers and keeps just what that returns, so
 * a choice it turns down leaves the stored answers as they were.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { AppKeys } from '@/domain/appKeys';
import type { Day } from '@/domain/day';
import type { Status } from '@/domain/pregnancy';
import { keep } from '@/lib/kept';
import { getString } from '@/texts/earlierOnboarding';
import { AppColors, AppFonts, facesOf, normalize } from '@/theme';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import { LmpButton } from './shared/LmpButton';
import { knownPregnancy } from './shared/lmpLimits';
import { StatusBoxes } from './shared/StatusBoxes';
import { StepPage } from './shared/StepPage';
import type { UnroutedProps } from './shared/unrouted';
import { completeAnswers } from './shared/useStatusChoice';
import { useStoredAnswers } from './shared/useStoredAnswers';

/**
 * One line for each status. They stay English, while the headings follow the stored language.
 */
const lines = { pregnant: 'We are pregnant', planner: 'We are trying to conceive' };

/** Status and LMP before the purposes. Every tap on a status asks for the date anew. */
export default function NewLMPPregnancySelectionScreen({ navigation, open }: UnroutedProps) {
  const stored = useStoredAnswers();
  // The counter is the key of the date block. Tapping 'pregnant' twice takes it from 1 to 2, and
  // React then mounts a new LmpButton, so that nothing the old one held outlives the cleared date.
  const [choice, setChoice] = useState({ status: null as Status | null, lmp: '' as Day, taps: 0 });
  if (!stored) return null;
  const { language } = stored;
  const bold = { fontFamily: facesOf(language).bold };

  const next = async () => {
    const answers = completeAnswers(language, choice.status, choice.lmp);
    // Without complete answers the page stays open and nothing is written.
    if (!answers) return;
    // The two writes run one after the other, and the purposes open after both. If one rejects,
    // the steps after it don't run.
    await keep(AppKeys.selected_pregnancy_status, answers.user_type);
    await keep(AppKeys.lmpDate, answers.lmp_date);
    open('PurposeScreen');
  };

  return (
    <StepPage onBack={navigation.goBack} onNext={next}>
      <Text style={[LoginStyle.purposeHeadText, bold]} role="heading">
        {getString(language, 'pregnancy_status_head')}
      </Text>
      <Text style={styles.why}>This help us to provide relevant experiance as per your current stage.</Text>
      <StatusBoxes
        stored={stored}
        plannerWord="planner"
        lines={lines}
        chosen={choice.status}
        onChoose={(status) => setChoice({ status, lmp: '', taps: choice.taps + 1 })}
      />
      {choice.status === 'pregnant' && (
        <View key={choice.taps} style={styles.lmp}>
          <View style={LoginStyle.underlinePregLmp} />
          <Text style={[LoginStyle.lmpHeadtext, styles.label, bold]}>
            {getString(language, 'select_lmp_label')}
          </Text>
          <LmpButton
            language={language}
            limits={knownPregnancy}
            lmp={choice.lmp}
            onLmp={(lmp) => setChoice({ ...choice, lmp })}
          />
        </View>
      )}
    </StepPage>
  );
}

const styles = StyleSheet.create({
  why: {
    marginTop: 6,
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: normalize(12),
    color: AppColors.VERY_LIGHT_GRAY,
  },
  lmp: { marginTop: 10 },
  label: { marginTop: 20 },
});
