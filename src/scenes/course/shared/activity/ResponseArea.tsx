/*
 * Decides between the writing box, a note that an answer exists, and nothing at all. The
 * activity's link code selects the kind of text, and the diary provider knows whether an answer is
 * there. A successful save sets that flag, so the next render swaps the box for the note.
 */
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { activityAt } from '@/domain/activities';
import { AppColors, AppFonts } from '@/theme';

import { useActivity } from './ActivityProvider';
import { useDiary } from './DiaryProvider';
import { ModuleResponseWrite, type ResponseKind } from './ModuleResponseWrite';

/** The activities that invite her to write, by link code. */
const kinds: Partial<Record<string, ResponseKind>> = {
  dear_mom: 'dearmom',
  story: 'story',
  biography: 'biography',
  diet: 'diet',
  diet_planner: 'diet',
};

/** The box for her answer; once she has answered, the way to her diary. Other activities have none. */
export function ResponseArea({ style }: { style?: StyleProp<ViewStyle> }) {
  const { launch, isDone, markDone } = useActivity();
  const { isAnswered, setAnswered, openDiary } = useDiary();
  // An activity that is not found falls back to '', which has no entry in kinds, so it is treated
  // like one without writing and draws nothing.
  const kind = kinds[activityAt(launch.user_type, launch.screenPosition)?.code ?? ''];
  if (!kind) return null;

  // Runs after the save has succeeded. An activity already done is not marked a second time.
  const saved = () => {
    fireSnackbar('Response sent successfully');
    setAnswered(true);
    if (!isDone) void markDone();
  };

  if (!isAnswered) return <ModuleResponseWrite kind={kind} launch={launch} onSuccess={saved} style={style} />;
  // Both diet codes share one kind, so neither gets the diary link here.
  return (
    <View style={[styles.answered, style]}>
      <Text style={styles.text}>Response already submitted</Text>
      {kind !== 'diet' && (
        <Pressable role="link" style={styles.link} onPress={openDiary}>
          <Text style={styles.linkText}>View diary</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  answered: { alignItems: 'center', paddingVertical: 12 },
  text: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 14, lineHeight: 20, color: AppColors.DARL_GRAY },
  link: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  linkText: {
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 14,
    textDecorationLine: 'underline',
    color: AppColors.THEME_PINK,
  },
});
