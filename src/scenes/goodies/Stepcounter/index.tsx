/*
 * Puts the step counter screen together and joins its hooks to each other. `useStepCounting`
 * watches the steps and calls back when the goal is reached; the screen then saves the goal, marks
 * the achievement and has the walk timer hand the count to the server. Stopping the walk takes the
 * same road to the server, and in both cases the cards are loaded again once it has taken the
 * steps. One `dialog` state decides which dialog is open, and the notices come from the counting
 * hook.
 */
import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarMainSvgNew } from '@/components/bars/ToolBarMainSvgNew';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { Unready } from '@/features/content/Unready';
import { osName } from '@/platform/device';
import { useSpoken } from '@/texts/spoken';
import { AppColors } from '@/theme';

import { Achievement } from './Achievement';
import { ExerciseDays } from './ExerciseDays';
import { GoalDialog } from './GoalDialog';
import { GoalRing } from './GoalRing';
import { Notices } from './Notices';
import { Recommendation } from './Recommendation';
import { ReminderDialog } from './ReminderDialog';
import { SetTimer } from './SetTimer';
import { pink, sheet } from './sheet';
import { Sos } from './Sos';
import { TimerCount } from './TimerCount';
import { useAchievement } from './useAchievement';
import { shownFor, useStepCounting } from './useStepCounting';
import { useStepGoal } from './useStepGoal';
import { useStepInfo } from './useStepInfo';
import { countAnew, stopWalk } from './walkTimer';
import { useToken } from '../shared/useToken';

/**
 * Decides both whether `opensSos` may open the dialog and whether the snackbar appears in its
 * place.
 */
const hasSos = osName === 'android';

interface Props extends ScreenProps<'Stepcounter'> {
  /** Nothing in the app opens the SOS dialog: the development page does, with this. */
  opensSos?: boolean;
}

/** Her steps on a walk, towards a goal. */
export default function Stepcounter({ navigation, route, opensSos }: Props) {
  const spoken = useSpoken();
  const token = useToken(route.params?.token);
  const { info, recommendation, week, lastWalk, reloadWalks } = useStepInfo(token);
  const goal = useStepGoal();
  const { achieved, achieve } = useAchievement();
  // React reads this starting value on the first render only, so a later change of `opensSos`
  // opens no dialog. As one state serves all three, opening one closes another.
  const [dialog, setDialog] = useState<'goal' | 'reminder' | 'sos' | null>(opensSos && hasSos ? 'sos' : null);

  // Both `countAnew` and `stopWalk` end here. On false the server has confirmed no new walk, so
  // the cards stay as they are.
  const saved = (isTaken: boolean) => void (isTaken && reloadWalks());
  const { notice, closeNotice } = useStepCounting({
    goal: goal.goal,
    // `goal.save()` makes the goal just reached the one on the ring. `start` goes along as the
    // beginning of the walk that is sent, in place of the stored start. Counting rests for
    // `shownFor`, 5000 ms, as long as the notice stands.
    onGoal: (start) => {
      goal.save();
      achieve();
      void countAnew(token, start, shownFor).then(saved);
    },
  });
  const close = () => setDialog(null);
  useEffect(() => {
    if (opensSos && !hasSos) fireSnackbar('Will be available soon');
  }, [opensSos]);

  // The goal and SOS dialogs stay mounted and are told whether they are visible. The reminder
  // dialog is mounted only while it is open, so any state inside it begins afresh each time.
  return (
    <SafeAreaView style={sheet.page}>
      <ToolBarMainSvgNew
        titleName="Today"
        leftImage={pictures.arrow_left}
        onLeftImagePress={() => navigation.goBack()}
        rightFirstImage={pictures.ic_noti_setting}
        rightFirstLabel={spoken('Set Reminder')}
        onRightFirstImagePress={() => setDialog('reminder')}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <GoalRing goal={goal.saved} />
        <SetGoalButton onPress={() => setDialog('goal')} />
        {recommendation && <Recommendation recommendation={recommendation} goal={goal} />}
        <SetTimer onStop={() => void stopWalk(token).then(saved)} />
        {!!lastWalk?.steps && (
          <TimerCount walk={lastWalk} onViewAll={() => navigation.navigate('Analytics', { token })} />
        )}
        <Unready isSection of={info} />
        {week && <ExerciseDays week={week} />}
        {achieved > 0 && <Achievement achieved={achieved} />}
      </ScrollView>
      <GoalDialog visible={dialog === 'goal'} goal={goal} onClose={close} />
      {dialog === 'reminder' && <ReminderDialog onClose={close} />}
      <Sos visible={dialog === 'sos'} token={token} info={info} onClose={close} />
      <Notices notice={notice} onClose={closeNotice} />
    </SafeAreaView>
  );
}

const SetGoalButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable role="button" style={styles.goal} onPress={onPress}>
    <View style={styles.goalDisc}>
      <LineIcon name="target" size={24} color={pink} />
    </View>
    <Text style={sheet.label}>Set Goal</Text>
  </Pressable>
);

/**
 * The content's gap of 20 and the goal button's margin of -48 add up to -28: the button reaches 28
 * up over the foot of the ring, at the right.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 20, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 32 },
  goal: { alignSelf: 'flex-end', alignItems: 'center', gap: 4, marginTop: -48 },
  goalDisc: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: AppColors.LIGHT_PINK,
  },
});
