/*
 * Collects the status and LMP of someone who has not signed in and writes them to the kept store
 * before the login opens. useStatusChoice holds the picked status, while StatusPage draws the
 * choice and calls toLogin for Next. The login link calls the same toLogin through whenOnline, so
 * both ways out write the same keys.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { goToLoginscreen } from '@/core/navigation/navHelpers';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import { localDay } from '@/domain/day';
import { keep } from '@/lib/kept';
import { useStoredLanguage } from '@/lib/language';
import { LanguageStyle } from '@/theme/sheets/LanguageStyle';

import { StatusPage } from './shared/StatusPage';
import type { UnroutedProps } from './shared/unrouted';
import { useStatusChoice } from './shared/useStatusChoice';

/** Status and LMP before the sign-in: both stay on the phone, and the login sends them. */
export default function PregnancySelection({ navigation }: UnroutedProps) {
  const language = useStoredLanguage();
  const choice = useStatusChoice({ onLmp: (lmp) => keep(AppKeys.lmpDate, lmp) });
  if (!language) return null;

  /** Hands on as much as she has answered. */
  const toLogin = async () => {
    // A planner is given today as her LMP, written over a date kept earlier on this page. With no
    // status picked, both of these writes are skipped.
    if (choice.status === 'planner') await keep(AppKeys.lmpDate, localDay(new Date()));
    if (choice.status) await keep(AppKeys.selected_pregnancy_status, choice.status);
    // The flags are awaited like the answers, so goToLoginscreen runs only after the writes have
    // finished.
    await Promise.all([keep(AppKeys.purpose_screen, 'no'), keep(AppKeys.intro_screen, 'no')]);
    goToLoginscreen(navigation);
  };

  return (
    <StatusPage language={language} choice={choice} onBack={navigation.goBack} onNext={toLogin}>
      <View style={LanguageStyle.alreadyAccountLeftMenuView}>
        <Text style={LanguageStyle.alreadyAccountText}>Already have an account?</Text>
        <Pressable role="link" style={styles.link} onPress={() => void whenOnline(toLogin)}>
          <Text style={LanguageStyle.alreadyAccountLoginText}>Log in</Text>
        </Pressable>
      </View>
    </StatusPage>
  );
}

const styles = StyleSheet.create({ link: { minHeight: 44, paddingHorizontal: 16 } });
