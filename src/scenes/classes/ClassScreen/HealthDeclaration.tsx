/*
 * Asks for consent to a health declaration and saves the answer to her profile. The dialog opens
 * by what the schedule's extras say and has no way to close other than the button. That button
 * sends the consent with her contact details and the device's; once an answer has come, the dialog
 * is hidden here and the consent is noted outside the component as well.
 */
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';

import { updateProfileAPI } from '@/api';
import { DialogCard } from '@/components/overlays/DialogCard';
import { Text } from '@/components/Text';
import { useAccountCall } from '@/core/session/session';
import { asLanguage } from '@/domain/language';
import type { YogaClassExtras } from '@/domain/records/classes';
import type { UserInfo } from '@/domain/records/user';
import { keepDeclaration } from '@/features/classes/classSchedule';
import { deviceFacts, getDeviceIdPn } from '@/platform/device';
import { getString } from '@/texts/classSchedule';
import { AppColors, AppFonts, facesOf, height_layout } from '@/theme';
import { ModuleLandingStyle as sheet } from '@/theme/sheets/ModuleLandingStyle';

interface Props {
  info: UserInfo;
  extras: YogaClassExtras;
}

/** What she confirms about her health before her first yoga class. Only her consent closes it. */
export function HealthDeclaration({ info, extras }: Props) {
  const { declaration, is_declaration_accept } = extras;
  const [isDone, setDone] = useState(false);
  // The initialiser runs once, on mounting, so the time sent is that of the mounting and not that
  // of the press.
  const [openedAt] = useState(() => new Date());
  const [deviceId, setDeviceId] = useState('');
  const { busy, run } = useAccountCall();
  const language = asLanguage(info.user_lang);
  // The lookup isn't awaited by the button, and a failure is swallowed, so consent never has to
  // wait for the device id. "void" keeps the promise from being returned, as React would take a
  // returned value for a clean-up function.
  useEffect(() => void getDeviceIdPn().then(setDeviceId, () => undefined), []);

  const accept = async () => {
    const answer = await run(({ token }) =>
      updateProfileAPI(
        {
          full_name: '',
          country_code: '',
          countryName: '',
          stateCode: '',
          stateName: '',
          cityName: '',
          is_declaration_accept: 1,
          declaration_accept_details: {
            full_name: info.full_name,
            email: info.email,
            mobile_number: info.mobile_number,
            device_id: deviceId,
            device_model: deviceFacts().modelName,
            today_datetime: dayjs(openedAt).format('YYYY-MM-DD HH:mm:ss'),
          },
        },
        token,
      ),
    );
    // Without an answer neither step below runs: the dialog stays open and the button can be
    // pressed again.
    if (!answer) return;
    // Also when she has left by then, so that nothing asks her again.
    setTimeout(() => {
      setDone(true);
      keepDeclaration();
    }, 800);
  };

  // Number(null) is 0, so without the null check an unknown answer would count as a refusal. With
  // a text present, 0 and "0" open the dialog, while 1, null and undefined don't.
  const isWanted = !!declaration && is_declaration_accept != null && Number(is_declaration_accept) === 0;
  // The children are built even while the dialog is hidden, hence the fallback for a missing
  // declaration. Each line of the text becomes a bullet of its own, so a blank line would show as
  // a bare bullet.
  return (
    <DialogCard visible={isWanted && !isDone} label="Declaration" busy={busy} style={styles.card}>
      <Text role="heading" style={[sheet.modalTitle, styles.title]}>
        Declaration
      </Text>
      <ScrollView tabIndex={0} style={styles.box}>
        {(declaration ?? '').split('\n').map((line, place) => (
          <Text key={place} style={styles.line}>
            • {line}
          </Text>
        ))}
      </ScrollView>
      <Pressable
        role="button"
        style={[sheet.modalDeclarationButton, styles.button]}
        onPress={() => void accept()}
      >
        <Text style={[sheet.modalButtonText, { fontFamily: facesOf(language).w500 }]}>
          {getString(language, 'declaration_button')}
        </Text>
      </Pressable>
    </DialogCard>
  );
}

/**
 * The capped height makes a long declaration scroll inside its box, which leaves the button below
 * within reach.
 */
const styles = StyleSheet.create({
  card: { padding: 15 },
  title: { textAlign: 'center' },
  box: { maxHeight: height_layout(35), marginHorizontal: 10 },
  line: {
    marginBottom: 10,
    textAlign: 'justify',
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 14,
    lineHeight: 22,
    color: AppColors.LIGHT_GRAY,
  },
  button: { height: 44, borderRadius: 12 },
});
