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
import { AppColors, facesOf } from '@/theme';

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

/** Takes her from one programme to the other, after a question. */
export function ProgrammeSwitch({ ref, language, closesOffline, onSwitched }: Props) {
  const isPregnant = useGlobal('userInfo')?.user_type === 'pregnant';
  const [target, setTarget] = useState<Status>('pregnant');
  const [isAsked, setAsked] = useState(false);
  const [isRefused, setRefused] = useState(false);
  const { busy, run } = useAccountCall();
  const later = useLater();
  const { w400, w700 } = facesOf(language);

  const confirm = (wanted: Status) =>
    void whenOnline(() => {
      setTarget(wanted);
      setAsked(true);
    });
  const refuse = () =>
    void whenOnline(() => {
      setRefused(true);
      later(3000, () => setRefused(false));
    });
  useImperativeHandle(ref, () => ({ ask: isPregnant ? refuse : confirm, confirm }));

  const close = () => setAsked(false);
  const toggleModalSwitchPregStatus = () => (closesOffline ? close() : void whenOnline(close));

  const _callChangePregnancyStatus = async () => {
    if (!(await run((user) => changeCourse(user, { do: 'switch', to: target })))) return;
    close();
    onSwitched();
  };

  return (
    <>
      <Dialog
        visible={isAsked}
        language={language}
        icon={<Image source={pictures.ic_warning} style={styles.icon} />}
        title={getString(language, 'switch_title')}
        onBack={toggleModalSwitchPregStatus}
        actions={[
          { label: getString(language, 'continue'), onPress: () => void _callChangePregnancyStatus() },
          { label: getString(language, 'cancel'), onPress: toggleModalSwitchPregStatus },
        ]}
        busy={busy}
      >
        <Text style={[styles.mode, { fontFamily: w700 }]}>{getString(language, `switch_to_${target}`)}</Text>
        <Text style={[styles.text, { fontFamily: w400 }]}>{getString(language, `about_${target}`)}</Text>
      </Dialog>
      <CustomToast visible={isRefused} message={getString(language, 'switch_status')} />
    </>
  );
}

const styles = StyleSheet.create({
  icon: { width: 40, height: 40 },
  mode: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: AppColors.THEME_PINK },
  text: { marginTop: 8, fontSize: 15, lineHeight: 23, textAlign: 'center', color: AppColors.DARL_GRAY },
});
