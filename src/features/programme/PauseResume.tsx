import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Dialog } from '@/components/overlays/Dialog';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { getGlobal, setGlobal, useGlobal } from '@/core/globalState';
import { useAccountCall } from '@/core/session/session';
import { whenOnline } from '@/core/whenOnline';
import { utcDay, type Day } from '@/domain/day';
import { asLanguage } from '@/domain/language';
import { getString } from '@/texts/menu';
import { AppColors, facesOf } from '@/theme';

import { changeCourse, type CourseChange } from './courseChange';
import { LmpSheet } from './LmpSheet';

interface Props {
  visible: boolean;
  /** Of the course in question, where that is not the one she follows. */
  isPaused?: boolean;
  /** Otherwise the question stays until the connection is back. */
  closesOffline?: boolean;
  /** Its title is the side menu's entry. */
  isInMenu?: boolean;
  /** The calendar stays until the course goes on, for another try after a refusal. */
  keepsSheet?: boolean;
  onClose(): void;
  /** The course now rests, or goes on. */
  onChanged?(): void;
}

const paragraphs = {
  pause: ['pause_dialog_one', 'pause_dialog_two', 'pause_dialog_three'],
  resume: ['resume_dialog_one', 'resume_dialog_two'],
} as const;

/** Pauses her course after a question; to resume it she gives the first day of her last period anew. */
export function PauseResume({
  visible,
  isPaused,
  closesOffline,
  isInMenu,
  keepsSheet,
  onClose,
  onChanged,
}: Props) {
  const info = useGlobal('userInfo');
  const lmpSheet = useRef<BottomSheetRef>(null);
  const { busy, run } = useAccountCall();
  const language = asLanguage(info?.user_lang);
  const now: keyof typeof paragraphs = (isPaused ?? info?.is_app_stop === 'Pause') ? 'resume' : 'pause';
  const [what, setWhat] = useState<keyof typeof paragraphs>(now);
  // While the dialog fades out it still says what it asked.
  if (visible && what !== now) setWhat(now);
  const toggleModalPauseApp = () => (closesOffline ? onClose() : void whenOnline(onClose));

  const change = async (wanted: CourseChange) => {
    const answer = await run((user) => changeCourse(user, wanted));
    if (!answer) return;
    lmpSheet.current?.close();
    onClose();
    // The next press must not turn the course back before the server's news arrives.
    setGlobal({
      userInfo: { ...getGlobal('userInfo'), is_app_stop: wanted.do === 'pause' ? 'Pause' : 'No' },
    });
    onChanged?.();
    // Shown over whichever screen she is led to.
    setTimeout(() => fireSnackbar(answer.message, AppColors.GREEN), 500);
  };

  const confirm = () => {
    if (what === 'pause') void change({ do: 'pause' });
    else void whenOnline(() => lmpSheet.current?.show());
  };

  const resume = (lmp: Day) =>
    void whenOnline(() => {
      if (!keepsSheet) lmpSheet.current?.close();
      onClose();
      void change({ do: 'resume', lmp, type: info?.user_type === 'planner' ? 'planner' : 'pregnant' });
    });

  return (
    <>
      <Dialog
        visible={visible}
        title={what === 'resume' && !isInMenu ? 'Resume App' : `${what} app`}
        onClose={toggleModalPauseApp}
        actions={[
          { label: 'Yes', onPress: confirm },
          { label: 'No', onPress: toggleModalPauseApp },
        ]}
        busy={busy}
      >
        <View style={styles.paragraphs}>
          {paragraphs[what].map((key) => (
            <Text key={key} style={[styles.text, { fontFamily: facesOf(language).w400 }]}>
              {getString(language, key)}
            </Text>
          ))}
        </View>
      </Dialog>
      <LmpSheet ref={lmpSheet} language={language} today={utcDay} shift={-1} busy={busy} onSubmit={resume} />
      <Loader isLoading={busy && !visible && !keepsSheet} />
    </>
  );
}

const styles = StyleSheet.create({
  paragraphs: { gap: 8, marginTop: 4 },
  text: { fontSize: 15, lineHeight: 23, color: AppColors.DARL_GRAY },
});
