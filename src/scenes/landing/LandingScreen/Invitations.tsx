import { Pressable, StyleSheet, View } from 'react-native';

import { GradientButton } from '@/components/GradientButton';
import { LineIcon, type LineIconName } from '@/components/illustrations/LineIcon';
import { NamedAnimation } from '@/components/motion/NamedAnimation';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { openOverDashboard } from '@/core/navigation/navigationRef';
import { whenOnline } from '@/core/whenOnline';
import { asLanguage } from '@/domain/language';
import type { UserInfo } from '@/domain/records/user';
import { messages } from '@/features/support/invitations';
import { openChat } from '@/features/support/support';
import { openOutside } from '@/platform/links';
import { shareText } from '@/platform/share';
import { getLangString, getString } from '@/texts/landing';
import { AppColors, facesOf, scale } from '@/theme';
import { LandingScreenStyle } from '@/theme/sheets/LandingScreenStyle';

import { explore } from '../shared/openFromLanding';

/** What she can do next: get to know us, ask, tell others, and begin. */
export function Invitations({ info }: { info: UserInfo }) {
  const language = asLanguage(info.user_lang);
  const { w500, w700 } = facesOf(language);
  const isPlanner = info.user_type === 'planner';

  const bookCounselling = () => {
    const her = { name: info.full_name ?? '', type: info.user_type ?? '' };
    return openChat(info.chat_number, getLangString(language, 'book_councelling_msg', her));
  };
  const openGroup = (address: string) =>
    whenOnline(async () => {
      if (!(await openOutside(address))) fireSnackbar('Url not found...!');
    });
  const line = (icon: LineIconName, key: 'counselling' | 'share_app' | 'group', onPress: () => unknown) => (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.line, pressed && styles.pressed]}
      onPress={() => void onPress()}
    >
      <LineIcon name={icon} size={20} color={AppColors.THEME_PINK} />
      <Text style={[styles.lineText, { fontFamily: w500 }]}>{getString(language, key)}</Text>
      <LineIcon name="right" size={16} color={AppColors.LIGHT_GRAY} />
    </Pressable>
  );

  return (
    <View style={styles.section}>
      <Pressable
        role="button"
        style={({ pressed }) => [styles.film, pressed && styles.pressed]}
        onPress={() => void whenOnline(() => openOverDashboard('IntroductionScreen'))}
      >
        <View style={styles.animation}>
          <NamedAnimation name="LandingPlayAnimation" autoPlay loop style={styles.animation} />
        </View>
        <Text style={[styles.lineText, { fontFamily: w500 }]}>{getString(language, 'introduction')}</Text>
      </Pressable>
      {line('chat', 'counselling', bookCounselling)}
      {line('share', 'share_app', () => whenOnline(() => shareText(messages.doctor)))}
      {!!info.group_link && line('megaphone', 'group', () => openGroup(info.group_link!))}
      <Text style={[LandingScreenStyle.letsStartText, styles.start, { fontFamily: w700 }]}>
        {getString(language, isPlanner ? 'lets_start_text_planner' : 'lets_start_text_preg')}
      </Text>
      <GradientButton title="Let's Start" onPress={() => void whenOnline(explore)} />
      <Pressable
        role="button"
        style={[LandingScreenStyle.ExpolerButtonConatinerMain, styles.today]}
        onPress={() => void whenOnline(explore)}
      >
        <Text style={LandingScreenStyle.expolertext}>Today&apos;s Schedule</Text>
        <LineIcon name="right" size={14} color={AppColors.white_pure} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10, marginHorizontal: 15, marginTop: 14 },
  film: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingRight: 14,
    borderRadius: 18,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  animation: { width: scale(142), height: scale(80) },
  pressed: { opacity: 0.7 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 54,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: AppColors.white_pure,
  },
  lineText: { flex: 1, fontSize: scale(14), lineHeight: scale(21), color: AppColors.headerColorP },
  start: { marginTop: 16, lineHeight: scale(20) },
  today: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 6,
    minHeight: 44,
    backgroundColor: AppColors.borderP,
  },
});
