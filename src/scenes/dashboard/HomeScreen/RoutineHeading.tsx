/*
 * Heads the daily routine with a sentence about the shown day, and puts the links that belong to
 * it underneath. The status picks the sentence and decides whether the framework link appears,
 * while `isGuest` decides on `EditGoals`. The framework sheet is mounted for every status, but
 * only the link for pregnant users opens it, through the ref held here.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Text } from '@/components/Text';
import { getLangString, getString } from '@/texts/home';
import { AppColors, AppFonts, scale, verticalScale } from '@/theme';

import { BoldHeading } from './BoldHeading';
import { EditGoals } from './EditGoals';
import FrameworkSheet from './VorozaDuviDizuzaRizaz';
import type { DaySectionProps } from '../shared/sections';

/** Whose day the page shows; a pregnant user can read what her routine is based on. */
export function RoutineHeading({ user, navigation, shownDay }: DaySectionProps) {
  const { language, status } = user;
  const framework = useRef<BottomSheetRef>(null);
  // One string serves both the sentence and the list of bold words, so the two can't differ: day
  // 12 is "12" in both.
  const day = String(shownDay);
  return (
    <View style={styles.block}>
      <BoldHeading
        text={getLangString(language, `routine_${status}`, { day })}
        boldWords={[day, getString(language, 'routine_word')]}
        language={language}
      />
      <View style={styles.links}>
        {status === 'pregnant' && (
          <Pressable
            role="button"
            style={({ pressed }) => [styles.basis, pressed && styles.pressed]}
            onPress={() => framework.current?.show()}
          >
            <Text style={styles.text}>
              Based on <Text style={styles.name}>Vizira Framework</Text>
            </Text>
            <LineIcon name="info" color={AppColors.THEME_PINK} size={scale(14)} />
          </Pressable>
        )}
        {!user.isGuest && <EditGoals user={user} navigation={navigation} />}
      </View>
      <FrameworkSheet ref={framework} language={language} />
    </View>
  );
}

/**
 * The links wrap onto a second line where the two don't fit side by side. The small text alone
 * would make a low target, so `minHeight` keeps the link 44 high for a finger.
 */
const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    marginTop: verticalScale(3),
    marginHorizontal: scale(15),
  },
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  basis: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(5),
    minHeight: 44,
    paddingHorizontal: scale(10),
  },
  pressed: { opacity: 0.6 },
  text: { fontFamily: AppFonts.FONT_FAMILY_EN_400, fontSize: scale(11), color: AppColors.textColorS },
  name: { fontFamily: AppFonts.FONT_FAMILY_EN_700, color: AppColors.THEME_PINK },
});
