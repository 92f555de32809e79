/*
 * Lets her mark the activity as done and move on to another, above a bar with the day's progress.
 * Whether the activity is done comes from the activity context, while the numbers come from the
 * day's list, which is shared with other parts of the app. Those numbers also feed the
 * congratulation: once the day is complete, the second button congratulates instead of opening the
 * sheet of next activities.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { ModalLayer } from '@/components/overlays/ModalLayer';
import { Text } from '@/components/Text';
import { activityAt, progress } from '@/domain/activities';
import { asLanguage } from '@/domain/language';
import type { ModuleLaunchParams } from '@/domain/records/activities';
import { useDayList } from '@/features/activities/dayList';
import { getString } from '@/texts/activity';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, facesOf } from '@/theme';

import { useActivity } from './ActivityProvider';
import { PickNextActivityBottomSheet } from './PickNextActivityBottomSheet';
import { useCongratulation } from './useCongratulation';

/** What waits for her tomorrow. */
function nextMessage({ user_type, user_lang, screenPosition }: ModuleLaunchParams) {
  // Undefined when there is no activity at this position or it names no key, which differs from a
  // key that is deliberately empty.
  const key = activityAt(user_type, screenPosition)?.noteKey;
  // An empty key means no message at all; a missing one falls back to the general message. Hence
  // `??`, as `||` would treat both alike.
  return key === '' ? '' : getString(user_lang, key ?? 'module_note_msg');
}

interface Props {
  /** Tabs other than an activity's first say nothing about tomorrow. */
  hasNote?: boolean;
  /**
   * Applied last, so it can override the bar's own look, its bottom padding included.
   */
  style?: StyleProp<ViewStyle>;
}

/** The bar under an activity: done for today, what comes next, and how far the day has come. */
export function ActivityFooter({ hasNote = true, style }: Props) {
  const spoken = useSpoken();
  // `markDone` may be called when the activity is done already: it then just says so. That is why
  // the button stays pressable after turning green.
  const { launch, isDone, markDone } = useActivity();
  // Counts the list of `list_day`, whereas the provider marks activities as done in the list of
  // `current_day`. The bar moves with her press when both name the same day.
  const { done, total } = progress(useDayList(launch.list_day).items);
  const { isComplete, isShown, congratulate } = useCongratulation({ done, total });
  // The sheet is opened through this ref, so its visibility is no state of the footer.
  const sheet = useRef<BottomSheetRef>(null);
  // Added to the bar's own padding of 10, to keep the text clear of the system's home area: an
  // inset of 34 gives 44.
  const { bottom } = useSafeAreaInsets();

  // Every user type other than "planner" reads as pregnancy, for example "Pregnancy Day: 12".
  const day = `${launch.user_type === 'planner' ? 'Planning' : 'Pregnancy'} Day: ${launch.current_day}`;
  // Is false without a note and may be an empty text; in both cases the line below shows the day
  // alone, without the dot.
  const note = hasNote && nextMessage(launch);

  // The width of the filled track is a share of the day: 3 of 4 gives 75%. `total &&` turns an
  // empty or unloaded list into 0% instead of dividing by zero, and the cap at 1 holds the bar at
  // 100% should `done` exceed `total`.
  return (
    <View style={[styles.bar, { paddingBottom: 10 + bottom }, style]}>
      <View style={styles.buttons}>
        <Pressable
          role="button"
          style={({ pressed }) => [
            styles.button,
            isDone ? styles.isDone : styles.toDo,
            pressed && styles.pressed,
          ]}
          onPress={markDone}
        >
          <Text style={styles.doneLabel}>{isDone ? 'Done for today' : 'Mark as done'}</Text>
        </Pressable>
        <Pressable
          role="button"
          style={({ pressed }) => [styles.button, styles.next, pressed && styles.pressed]}
          onPress={() => (isComplete ? congratulate() : sheet.current?.show())}
        >
          <Text style={styles.nextLabel}>Pick next activity</Text>
        </Pressable>
      </View>
      <View style={styles.track}>
        <View style={[styles.filled, { width: `${total && Math.min(done / total, 1) * 100}%` }]} />
      </View>
      <View style={styles.line}>
        <Text style={styles.count}>
          {done}/{total} today
        </Text>
        <Text
          style={[styles.note, { fontFamily: facesOf(asLanguage(launch.user_lang)).w400 }]}
          numberOfLines={2}
        >
          {note ? `${day} • ${note}` : day}
        </Text>
      </View>

      <PickNextActivityBottomSheet ref={sheet} />
      <ModalLayer label={spoken('Completed')} visible={isShown}>
        <View style={styles.veil}>
          <View style={styles.card} role="alert">
            <Text style={styles.title}>Wow, congratulations ..! 🎉</Text>
            <Text style={styles.text}>All activities are done for today</Text>
          </View>
        </View>
      </ModalLayer>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    gap: 10,
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopLeftRadius: 18,
    borderTopRightRadius: 18,
    backgroundColor: AppColors.white_pure,
    boxShadow: '0 -3px 14px rgba(67, 60, 74, 0.10)',
  },
  buttons: { flexDirection: 'row', gap: 12 },
  button: {
    flex: 1,
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 14,
    borderWidth: 1,
  },
  toDo: { borderColor: AppColors.THEME_PINK, backgroundColor: AppColors.THEME_PINK },
  isDone: { borderColor: AppColors.GREEN, backgroundColor: AppColors.GREEN },
  next: { borderColor: AppColors.THEME_PINK },
  pressed: { opacity: 0.8 },
  doneLabel: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 15, color: AppColors.white_pure },
  nextLabel: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 15, color: AppColors.THEME_PINK },
  track: { height: 5, borderRadius: 3, overflow: 'hidden', backgroundColor: AppColors.OFF_WHITE },
  filled: { height: 5, borderRadius: 3, backgroundColor: AppColors.THEME_PINK },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  count: {
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 12,
    lineHeight: 18,
    color: AppColors.LIGHT_GRAY,
  },
  note: { flex: 1, fontSize: 12, lineHeight: 18, textAlign: 'right', color: AppColors.LIGHT_GRAY },
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: AppColors.modelBackground,
  },
  card: {
    alignItems: 'center',
    gap: 8,
    paddingVertical: 28,
    paddingHorizontal: 24,
    borderRadius: 20,
    backgroundColor: AppColors.white_pure,
  },
  title: {
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: 19,
    lineHeight: 26,
    textAlign: 'center',
    color: AppColors.DARL_GRAY,
  },
  text: {
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: 15,
    lineHeight: 22,
    textAlign: 'center',
    color: AppColors.LIGHT_GRAY,
  },
});
