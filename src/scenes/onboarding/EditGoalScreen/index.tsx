/*
 * Lets the user change her stored goals and then sends her through the plan screen to the
 * dashboard. The stored ids are turned into a choice among the options for her language and type,
 * the cards toggle that choice, and Submit stores it. Until the stored ids are read there is no
 * choice, and only the toolbar shows.
 */
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { GradientButton } from '@/components/GradientButton';
import { fireSnackbar } from '@/components/overlays/snackbar';
import type { ScreenProps } from '@/core/navigation/routes';
import { whenOnline } from '@/core/whenOnline';
import { useHardwareBack } from '@/lib/useHardwareBack';
import { AppColors } from '@/theme';
import { StepWizardStyle as styles } from '@/theme/sheets/StepWizardStyle';

import { choiceOf, goalOptions, goalsToStore, toggleOption } from '../shared/goalOptions';
import { storedGoalIds, storeGoals } from '../shared/goals';
import { OptionCards } from '../shared/OptionCards';

/** Changes the goals that the home screen shows. */
export default function EditGoalScreen({ navigation, route }: ScreenProps<'EditGoalScreen'>) {
  const { user_lang = 'english', user_type, isFromEdit = 'no' } = route.params ?? {};
  const options = goalOptions(user_lang, user_type);
  // Undefined means not read yet, while an empty list means that nothing is chosen. The second
  // shows the cards, with Submit disabled.
  const [selected, setSelected] = useState<string[]>();

  useEffect(() => {
    void storedGoalIds(user_type).then((ids) =>
      setSelected(choiceOf(goalOptions(user_lang, user_type), ids)),
    );
  }, [user_lang, user_type]);
  // Answering true marks the hardware back press as handled, so it doesn't leave the screen. This
  // also holds when the route says nothing, as isFromEdit is then 'no'.
  useHardwareBack(() => true, isFromEdit === 'no');

  const submit = (choice: string[]) =>
    whenOnline(async () => {
      try {
        // Awaited before moving on: if storing fails, she stays here with her choice intact and
        // can submit again.
        await storeGoals(user_type, goalsToStore(options, choice));
      } catch {
        return fireSnackbar('Something went wrong. Please try again.', AppColors.red_color);
      }
      // The name in isFromScreen makes the plan screen go straight to the dashboard, without
      // marking any onboarding step.
      navigation.navigate('GeneratingPlanScreenDash', {
        isFromScreen: 'EditGoalScreen',
        user_type,
        user_lang,
      });
    });

  return (
    <SafeAreaView style={styles.page}>
      <ToolBarNew
        titleName={selected ? 'Select Your Goal' : 'Edit Goal'}
        onLeftImagePress={navigation.goBack}
      />
      {selected && (
        <>
          <ScrollView
            bounces={false}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.list}
          >
            <OptionCards
              options={options}
              selected={selected}
              onToggle={(id) => setSelected(toggleOption(options, selected, id))}
            />
          </ScrollView>
          <View style={styles.bottom}>
            <View style={styles.buttons}>
              <GradientButton
                fillsRow
                style={styles.main}
                textStyle={styles.mainText}
                title="Submit"
                disabled={!selected.length}
                onPress={() => void submit(selected)}
              />
            </View>
          </View>
        </>
      )}
    </SafeAreaView>
  );
}
