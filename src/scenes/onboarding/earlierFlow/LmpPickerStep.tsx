/*
 * Holds the picked LMP in state and sends it when she goes on. useLmpChange supplies the account's
 * info, the sending and the busy flag for the page, while the user type in that info chooses the
 * limits of the date button.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { pictures } from '@/assets/pictures';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { ImageComponent } from '@/components/pictures/ImageComponent';
import { Text } from '@/components/Text';
import type { Day } from '@/domain/day';
import { LMP_MISSING } from '@/features/programme/LmpSheet';
import { useStoredLanguage } from '@/lib/language';
import { getString } from '@/texts/earlierOnboarding';
import { AppColors, facesOf, normalize } from '@/theme';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import { LmpButton } from './shared/LmpButton';
import { knownPregnancy, withinNineMonths } from './shared/lmpLimits';
import { StepPage } from './shared/StepPage';
import { useLmpChange } from './shared/useLmpChange';

/** Asks an account for its LMP and sends it. Until the server has told her status, she counts as pregnant. */
export default function NewLMPSelectionScreen() {
  const language = useStoredLanguage();
  // info can be missing at first, and the button then gets the limits of a known pregnancy. They
  // change to withinNineMonths once a render finds the type 'planner'.
  const { info, busy, send } = useLmpChange();
  const [lmp, setLmp] = useState<Day>('');
  // Comes after the hooks, whose order must not depend on whether the language has been read.
  if (!language) return null;

  // send is called with a picked date only; without one the press shows LMP_MISSING and she stays
  // here.
  return (
    <StepPage busy={busy} onNext={() => (lmp ? send(lmp) : fireSnackbar(LMP_MISSING))}>
      <Text style={LoginStyle.pregHeadText} role="heading">
        Last Menstrual Period
      </Text>
      <ImageComponent source={pictures.pu_23} style={[LoginStyle.lmpHeadImg, styles.picture]} />
      <Text style={[styles.question, { fontFamily: facesOf(language).regular }]}>
        {getString(language, 'lmp_head')}
      </Text>
      <LmpButton
        language={language}
        limits={info?.user_type === 'planner' ? withinNineMonths : knownPregnancy}
        recentText={getString(language, 'valMsg28')}
        lmp={lmp}
        onLmp={setLmp}
      />
    </StepPage>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginVertical: 60 },
  question: { fontSize: normalize(16), color: AppColors.BLACK },
});
