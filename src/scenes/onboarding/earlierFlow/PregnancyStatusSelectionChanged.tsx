/*
 * Asks for the status and stores it before opening PurposeScreen. Nothing is drawn until
 * useStoredAnswers has a value, since the language of the texts comes from it. StatusBoxes reports
 * a pick into local state, and only next carries that pick into the kept store.
 */
import { useState } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { AppKeys } from '@/domain/appKeys';
import type { Status } from '@/domain/pregnancy';
import { keep } from '@/lib/kept';
import { getString } from '@/texts/earlierOnboarding';
import { facesOf } from '@/theme';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import { StatusBoxes } from './shared/StatusBoxes';
import { StepPage } from './shared/StepPage';
import type { UnroutedProps } from './shared/unrouted';
import { useStoredAnswers } from './shared/useStoredAnswers';

/** Her status alone, before the purposes. */
export default function PregnancyStatusSelectionChanged({ navigation, open }: UnroutedProps) {
  const stored = useStoredAnswers();
  // Starts at null even when the stored answers hold a status, so she has to pick one on this
  // visit before she can go on.
  const [status, setStatus] = useState<Status | null>(null);
  if (!stored) return null;
  const { language } = stored;

  const next = async () => {
    // Without a pick the message is shown and nothing is stored or opened.
    if (!status) return fireSnackbar(getString(language, 'toast_val_msg'));
    // Awaited before the next page opens, because that page reads the stored answers to decide
    // which purposes it lists.
    await keep(AppKeys.selected_pregnancy_status, status);
    open('PurposeScreen');
  };

  return (
    <StepPage onBack={navigation.goBack} onNext={next}>
      <Text style={LoginStyle.pregHeadText} role="heading">
        Pregnancy Status
      </Text>
      <Text style={[LoginStyle.pregSubText, { fontFamily: facesOf(language).regular, marginTop: 10 }]}>
        {getString(language, 'pregnancy_status_head')}
      </Text>
      <StatusBoxes stored={stored} plannerWord="pregnancy_planner" chosen={status} onChoose={setStatus} />
    </StepPage>
  );
}
