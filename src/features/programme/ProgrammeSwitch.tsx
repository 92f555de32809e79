/*
 * Lets a screen start a change of programme through a ref, asks the user to confirm it and then
 * has the server make it. `ask` and `confirm` both lead to the same dialog, except that `ask`
 * answers a pregnant user with a passing toast. The wanted programme is kept in `target`, which
 * supplies the dialog's words as well as the request.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { Image, StyleSheet } from 'react-native';

import { pictures } from '@/assets/pictures';
import CustomToast from '@/components/overlays/CustomToast';
import { Dialog } from '@/components/overlays/Dialog';
import { Text } from '@/components/Text';
import { useGlobal } from '@/core/globalState';
import { useAccountCall } from '@/core/session/session';
import { whenOnline } from '@/core/whenOnline';
import type { Language } from '@/domain/language';
import type { Status } from '@/domain/pregnancy';
import { useLater } from '@/lib/useLater';
import { getString } from '@/texts/programmes';
import { AppColors, AppFonts } from '@/theme';

import { changeCourse } from './courseChange';

export interface ProgrammeSwitchRef {
  /** Who is pregnant can't go back to planning this way: she is told so. */
  ask(target: Status): void;
  /** Asks whoever she is. */
  confirm(target: Status): void;
}

interface Props {
  ref: Ref<ProgrammeSwitchRef>;
  language: Language;
  /** Otherwise the question stays until the connection is back. */
  closesOffline?: boolean;
  /** The server has changed her programme. */
  onSwitched(): void;
}

const modes = {
  pregnant: { name: 'Pregnant', meant: 'designed for expectant mothers' },
  planner: { name: 'Planner', meant: 'for couples planning a pregnancy' },
};

/** Takes her from one programme to the other, after a question. */
export function ProgrammeSwitch({ ref, language, closesOffline, onSwitched }: Props) {
  const isPregnant = useGlobal('userInfo')?.user_type === 'pregnant';
  // The first value is merely a placeholder for the hidden dialog: `confirm` sets the real one
  // before each question.
  const [target, setTarget] = useState<Status>('pregnant');
  const [isAsked, setAsked] = useState(false);
  /** Counts the refusals that are still shown: each stays its whole time. */
  const [refusals, setRefusals] = useState(0);
  const { busy, run } = useAccountCall();
  const later = useLater();
  const { name, meant } = modes[target];

  // Both values are set in the same callback, so the dialog doesn't open with the words of an
  // earlier target.
  const confirm = (wanted: Status) =>
    void whenOnline(() => {
      setTarget(wanted);
      setAsked(true);
    });
  // Refusals at 0 s and 1 s take the count to 2; it drops to 1 at 3 s and to 0 at 4 s, when the
  // toast goes. A plain boolean would be cleared at 3 s, cutting the second one short.
  const refuse = () =>
    void whenOnline(() => {
      setRefusals((count) => count + 1);
      later(3000, () => setRefusals((count) => count - 1));
    });
  // Has no dependency list, so the handle is renewed with each render and `ask` follows the
  // current `user_type`. For a pregnant user it refuses whatever the target is.
  useImperativeHandle(ref, () => ({ ask: isPregnant ? refuse : confirm, confirm }));

  // Leaves `target` alone, so the wording doesn't change as the dialog goes.
  const close = () => setAsked(false);
  const toggleModalSwitchPregStatus = () => (closesOffline ? close() : void whenOnline(close));

  const _callChangePregnancyStatus = async () => {
    // Without a result the question stays open for another try or a cancel, and `onSwitched` isn't
    // called.
    if (!(await run((user) => changeCourse(user, { do: 'switch', to: target })))) return;
    close();
    onSwitched();
  };

  return (
    <>
      <Dialog
        visible={isAsked}
        icon={<Image source={pictures.ic_warning} style={styles.icon} />}
        title="Warnings!"
        onBack={toggleModalSwitchPregStatus}
        actions={[
          { label: 'Cancel', plain: true, onPress: toggleModalSwitchPregStatus },
          { label: 'Continue', plain: false, onPress: () => void _callChangePregnancyStatus() },
        ]}
        busy={busy}
      >
        <Text style={styles.mode}>Switching to {name} Mode</Text>
        <Text style={styles.text}>{`You're about to enter ${name} Mode. This mode is ${meant}.`}</Text>
      </Dialog>
      <CustomToast visible={refusals > 0} message={getString(language, 'switch_status')} />
    </>
  );
}

const styles = StyleSheet.create({
  icon: { width: 40, height: 40 },
  mode: {
    fontFamily: AppFonts.FONT_FAMILY_EN_700,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
    color: AppColors.headerColorP,
  },
  text: {
    marginTop: 8,
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 15,
    lineHeight: 23,
    textAlign: 'center',
    color: AppColors.DARL_GRAY,
  },
});
