/*
 * Walks through two multiple-choice steps on one mounted screen and then hands over to the plan
 * preparation. The outer component shows the wizard once the user record has a value and gives the
 * whole answer to Unready beside it. Wizard holds the step index and the selections of both steps,
 * so going back loses nothing; the press on the second step stores the goals before it navigates.
 * Both steps share one ScrollView, for which useScrollMemory remembers an offset per step.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { GradientButton } from '@/components/GradientButton';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import type { Navigation, ScreenProps } from '@/core/navigation/routes';
import { whenOnline } from '@/core/whenOnline';
import type { UserInfo } from '@/domain/records/user';
import { Unready } from '@/features/content/Unready';
import { useHardwareBack } from '@/lib/useHardwareBack';
import { SOMETHING_WENT_WRONG } from '@/texts/messages';
import { AppColors } from '@/theme';
import { COLORS, StepWizardStyle as styles } from '@/theme/sheets/StepWizardStyle';

import { buildSteps, chosenGoals, type Selections } from './steps';
import { toggleOption } from '../shared/goalOptions';
import { storeGoals } from '../shared/goals';
import { OptionCards } from '../shared/OptionCards';
import { isWorkshopBooked, useOnboardInfo } from '../shared/useOnboardInfo';

/** Two questions before her plan is prepared: what interests her, and her goals. */
export default function StepWizardScreen({ navigation }: ScreenProps<'StepWizardScreen'>) {
  const info = useOnboardInfo();
  return (
    <SafeAreaView style={styles.page}>
      {info.value && <Wizard info={info.value} navigation={navigation} />}
      <Unready of={info} />
    </SafeAreaView>
  );
}

/**
 * One bar per step, in step order; the bar of the current step is opaque and the other one fades
 * to 0.35.
 */
const barColours = [COLORS.teal, COLORS.purple];

function Wizard({ info, navigation }: { info: UserInfo; navigation: Navigation }) {
  // The default covers undefined only, so a null would pass on as it is. A missing user_type is
  // fine for buildSteps, which treats it like any type other than 'planner'.
  const { user_type, user_lang = 'english' } = info;
  const steps = buildSteps(user_lang, user_type);
  const [stepIndex, setStepIndex] = useState<0 | 1>(0);
  // Indexed by stepIndex: interests first, goals second.
  const [selections, setSelections] = useState<Selections>([[], []]);
  const list = useScrollMemory(stepIndex);
  const step = steps[stepIndex];
  const selected = selections[stepIndex];

  const goPrev = () => setStepIndex(0);
  // The flag is false on the first step, where goPrev would change nothing.
  useHardwareBack(goPrev, stepIndex > 0);

  const onToggle = (id: string) => {
    const changed = toggleOption(step.options, selected, id);
    // Builds a new tuple so that React sees the change, and carries the other step's array over
    // untouched.
    setSelections(stepIndex === 0 ? [changed, selections[1]] : [selections[0], changed]);
  };

  // The order matters: an empty selection stops with a message, the first step just advances, and
  // the second awaits the store before it navigates. If storing rejects, the navigation is skipped
  // and she stays on the step with her selections.
  const goNext = () =>
    whenOnline(async () => {
      if (!selected.length) return fireSnackbar('Please select at least one option to proceed.');
      if (stepIndex === 0) return setStepIndex(1);
      await storeGoals(user_type, chosenGoals(steps, selections));
      navigation.navigate('GeneratingPlanScreen', {
        isWorkshopBooked: isWorkshopBooked(info),
        isFromScreen: 'StepWizardScreen',
        user_type,
        user_lang,
      });
    }).catch(() => fireSnackbar(SOMETHING_WENT_WRONG, AppColors.red_color));

  return (
    <>
      <View style={styles.header}>
        <View style={styles.stepper} aria-hidden>
          {barColours.map((backgroundColor, index) => (
            <View
              key={index}
              style={[styles.bar, { backgroundColor, opacity: index === stepIndex ? 1 : 0.35 }]}
            />
          ))}
        </View>
        <Text style={styles.title} role="heading">
          {step.title}
        </Text>
        {step.subtitle ? <Text style={styles.subtitle}>{step.subtitle}</Text> : null}
      </View>
      <ScrollView
        {...list}
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      >
        <OptionCards options={step.options} selected={selected} onToggle={onToggle} />
      </ScrollView>
      <View style={styles.bottom}>
        <View style={styles.buttons}>
          <Pressable
            role="button"
            aria-label="Previous"
            disabled={stepIndex === 0}
            style={[styles.previous, stepIndex === 0 && { opacity: 0.45 }]}
            onPress={goPrev}
          >
            <LineIcon name="left" size={22} color={stepIndex === 0 ? '#B9C0C8' : AppColors.LinerSecound} />
          </Pressable>
          <GradientButton
            fillsRow
            style={styles.main}
            textStyle={styles.mainText}
            title={stepIndex === 0 ? 'Next Step' : 'Finish'}
            isFaded={!selected.length}
            onPress={() => void goNext()}
          />
        </View>
      </View>
    </>
  );
}

/** Each step comes back where it was left. */
function useScrollMemory(stepIndex: 0 | 1) {
  const ref = useRef<ScrollView>(null);
  // A ref and not state, because a state update for each scroll event would render the whole
  // wizard again.
  const offsets = useRef([0, 0]);
  useEffect(() => {
    // Read before the frame is requested, so that a scroll event from the newly shown list can't
    // overwrite the offset first. Leave the first step at 240 and the second opens at 0; going
    // back scrolls to 240 again.
    const y = offsets.current[stepIndex];
    const frame = requestAnimationFrame(() => ref.current?.scrollTo({ y, animated: false }));
    return () => cancelAnimationFrame(frame);
  }, [stepIndex]);
  return {
    ref,
    scrollEventThrottle: 16,
    // Made anew on each render, so it writes to the slot of the step that is on display.
    onScroll: ({ nativeEvent }: { nativeEvent: { contentOffset: { y: number } } }) => {
      offsets.current[stepIndex] = nativeEvent.contentOffset.y;
    },
  };
}
