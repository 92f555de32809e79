/*
 * Shows three conditions for receiving notifications (network, permission and battery
 * optimization), each as a card with its state and, where the page can help, a button. The states
 * come from `useChecks`, which reads them again when the page regains focus, so the buttons mostly
 * just open the phone's settings and leave the result to the next check. The exception is a
 * permission granted through a direct question, which is written into the state here.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { openBatterySettings, openNotificationSettings, requestPermission } from '@/platform/notifications';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';
import { NotificationStyle } from '@/theme/sheets/NotificationStyle';

import { useChecks } from './useChecks';
import { Page } from '../shared/Page';

/** Whether our notifications reach her, and what to change if they don't. */
export default function TestNotificationScreen({ navigation }: ScreenProps<'TestNotificationScreen'>) {
  const spoken = useSpoken();
  // Mind the sense of `isBatteryEnable`: true means that the phone does optimize battery use,
  // which is the unwanted case. It is null until the phone has answered, while the other two start
  // as false.
  const { isNetworkEnable, isPushNotificationEnable, isBatteryEnable, setPushNotificationEnable } =
    useChecks();

  // Tries the settings page first and stops there if it opened. Otherwise it asks for the
  // permission, and a yes is set directly, so the card changes without waiting for another check.
  // A no leads to the hint about the browser's settings.
  const _openSettingForNotificationEnable = async () => {
    if (await openNotificationSettings()) return;
    // Where there are no such settings, a browser's own question is the only way.
    if (await requestPermission()) setPushNotificationEnable(true);
    else fireSnackbar(spoken('Please allow notifications in the settings of your browser'));
  };

  // The cards wait for the battery answer, since `!null` would be true and the third card would
  // briefly claim that optimization is off. That card negates its value for the same reason of
  // sense: `isBatteryEnable` true gives `isMet` false, and so the warning and the button.
  return (
    <Page
      name="notification_setting"
      toolbar={<ToolBarNew titleName="Notification settings" onLeftImagePress={() => navigation.goBack()} />}
    >
      {isBatteryEnable !== null && (
        <ScrollView contentContainerStyle={styles.content}>
          <Text style={NotificationStyle.testNotiHeadText} role="heading">
            Checking all settings
          </Text>
          <Text style={[NotificationStyle.testNotiSubText, styles.text]}>
            {"Let's make sure you'r receiving notifications"}
          </Text>
          <Check
            title="Network Connectivity"
            isMet={isNetworkEnable}
            met="Connected"
            unmet="Please check your internet connection. If it is disable then enable it."
          />
          <Check
            title="Notifications Settings"
            isMet={isPushNotificationEnable}
            met="Notifications are enabled"
            unmet="Notifications are disabled"
            button="Open setting"
            onPress={() => void _openSettingForNotificationEnable()}
          />
          <Check
            title="Battery Optimization"
            isMet={!isBatteryEnable}
            met="Power saving and battery optimization is disabled"
            unmet="Please disable battery optimization"
            button="Disable Now"
            onPress={() => void openBatterySettings()}
          />
          <Text style={styles.note}>
            <Text style={styles.noteHead}>Note : </Text>
            Please complete all the required settings to get proper notifications based on above given steps.
          </Text>
        </ScrollView>
      )}
    </Page>
  );
}

/**
 * One condition with both of its texts; `isMet` decides which one shows.
 */
interface CheckProps {
  title: string;
  isMet: boolean;
  met: string;
  unmet: string;
  /** Leads to where she can change it. */
  button?: string;
  /**
   * Reached only through the button, so it has no effect without a `button` label or while the
   * condition is met.
   */
  onPress?(): void;
}

/**
 * Keeps no state: text, icon, colour and button all follow from `isMet`. The network card passes
 * no `button`, so even when unmet it shows only its advice.
 */
const Check = ({ title, isMet, met, unmet, button, onPress }: CheckProps) => (
  <View style={styles.card}>
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.text}>{isMet ? met : unmet}</Text>
      </View>
      <LineIcon
        name={isMet ? 'check' : 'alert'}
        size={28}
        strokeWidth={isMet ? 2.6 : 2}
        color={isMet ? AppColors.GREEN : AppColors.ROYAL_GOLD}
      />
    </View>
    {!isMet && button && (
      <Pressable
        role="button"
        onPress={onPress}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Text style={styles.buttonLabel}>{button}</Text>
      </Pressable>
    )}
  </View>
);

/**
 * `texts` takes the width that the icon leaves, so long advice wraps instead of pushing the icon
 * out. `alignSelf` keeps the button as wide as its label.
 */
const styles = StyleSheet.create({
  content: { padding: 20, paddingBottom: 32 },
  card: { marginTop: 14, padding: 16, borderRadius: 16, backgroundColor: AppColors.WHITE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  texts: { flex: 1, gap: 4 },
  title: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 16, color: AppColors.black_new },
  text: {
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 14,
    lineHeight: 21,
    color: AppColors.LIGHT_GRAY,
  },
  button: {
    alignSelf: 'flex-start',
    minHeight: 44,
    justifyContent: 'center',
    marginTop: 12,
    paddingHorizontal: 20,
    borderRadius: 14,
    backgroundColor: AppColors.THEME_PINK,
  },
  pressed: { opacity: 0.8 },
  buttonLabel: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 14, color: AppColors.white_pure },
  note: {
    marginTop: 24,
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 14,
    lineHeight: 22,
    color: AppColors.LIGHT_GRAY,
  },
  noteHead: { fontFamily: AppFonts.FONT_FAMILY_BOLD, color: AppColors.black_new },
});
