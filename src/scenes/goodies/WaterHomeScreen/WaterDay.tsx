/*
 * Brings the day together: the server's records through useWaterDay, the goal, the advice, and a
 * glass size kept on the phone. Adding a glass sends the current size, and the total that comes
 * back decides whether to congratulate her. One dialog state says which of the three dialogs is
 * open. The glass and goal dialogs check their input themselves and return only accepted amounts,
 * which are stored here.
 */
import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { LineIcon, type LineIconName } from '@/components/illustrations/LineIcon';
import { Dialog } from '@/components/overlays/Dialog';
import { Loader } from '@/components/overlays/Loader';
import { fireToast } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import type { Token } from '@/domain/records/token';
import { glassError } from '@/domain/water';
import { usePersistenceState } from '@/features/tools/usePersistenceState';
import { AppColors, AppFonts, lifted } from '@/theme';

import { Suggestion, Tips } from './Advice';
import { GlassDialog } from './GlassDialog';
import { GoalDialog } from './GoalDialog';
import { IntakeCircle } from './IntakeCircle';
import { Records } from './Records';
import { useAdvice } from './useAdvice';
import { useWaterDay } from './useWaterDay';
import { mayCongratulate, useWaterGoal } from './useWaterGoal';
import { WaterColors } from '../shared/water/colors';

interface Props {
  token: Token;
  onViewAll: () => void;
}

/** Her goal and how far she has come, a tip, and the glasses of today. */
export function WaterDay({ token, onViewAll }: Props) {
  const day = useWaterDay(token);
  const { tips, suggestion } = useAdvice(token);
  const { goal, saveGoal } = useWaterGoal();
  // A stored size is accepted only if glassError has nothing against it, the same check the dialog
  // uses.
  const [glass, setGlass] = usePersistenceState('glassAmount', 200, 'number', (ml) => !glassError(ml));
  // A single value instead of three flags, so two dialogs can't be open together.
  const [dialog, setDialog] = useState<'glass' | 'goal' | 'reached' | null>(null);
  const close = () => setDialog(null);

  const drink = async () => {
    // The returned total is used because day.drunk in this closure still dates from the render
    // before the press. With a goal of 2000 ml, 1900 plus a glass of 200 gives 2100 and passes.
    // Without a total nothing follows.
    const drunk = await day.add(glass);
    // The order matters: mayCongratulate is asked only once the goal is reached, so smaller totals
    // never get that far.
    if (drunk && drunk >= goal && (await mayCongratulate())) setDialog('reached');
  };

  // The glass and goal dialogs are mounted only while open, so each opening starts from the
  // current values without old input or messages. The goal dialog closes only when saveGoal
  // reports success; after a failure her input is still there. The loader covers the time in which
  // the day is busy.
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        {!!suggestion && <Suggestion text={suggestion} />}
        <IntakeCircle drunk={day.drunk} goal={goal} />
        <View style={styles.buttons}>
          <SmallButton
            icon="flask"
            label="Glass size"
            text={`${glass} ml`}
            onPress={() => setDialog('glass')}
          />
          <SmallButton icon="target" label="Goal" text={`${goal} ml`} onPress={() => setDialog('goal')} />
        </View>
        <AddGlass ml={glass} onPress={() => void drink()} />
        {!!tips && <Tips text={tips} />}
        <Records {...day} onViewAll={onViewAll} />
      </ScrollView>
      {dialog === 'glass' && (
        <GlassDialog
          glass={glass}
          onClose={close}
          onSet={(ml) => {
            // The size goes to storage on the phone, so unlike the goal there is no result to wait
            // for before closing.
            setGlass(ml);
            close();
            fireToast('Success', 'Set Glass Size successfully!');
          }}
        />
      )}
      {dialog === 'goal' && (
        <GoalDialog
          goal={goal}
          drunk={day.drunk ?? 0}
          onClose={close}
          onSet={(ml) => void saveGoal(ml).then((isSaved) => isSaved && close())}
        />
      )}
      <Dialog
        visible={dialog === 'reached'}
        icon={<Image source={pictures.water_achievement} style={styles.trophy} />}
        title="Goal reached!"
        text={`You have had your ${goal} ml for today. Well done!`}
        onClose={close}
        actions={[{ label: 'OK', onPress: close }]}
      />
      <Loader isLoading={day.busy} />
    </>
  );
}

/**
 * Names the amount on the button, so she sees what a press will add before the server is asked.
 */
const AddGlass = ({ ml, onPress }: { ml: number; onPress: () => void }) => (
  <Pressable role="button" style={({ pressed }) => [styles.add, pressed && styles.pressed]} onPress={onPress}>
    <Image source={pictures.glass} style={styles.addPicture} resizeMode="contain" />
    <Text style={styles.addText}>Add a glass of {ml} ml</Text>
  </Pressable>
);

interface ButtonProps {
  icon: LineIconName;
  label: string;
  text: string;
  onPress: () => void;
}

/**
 * Only the value is visible, so the spoken label puts its meaning in front, as in "Goal, 2000 ml".
 */
const SmallButton = ({ icon, label, text, onPress }: ButtonProps) => (
  <Pressable role="button" aria-label={`${label}, ${text}`} style={styles.small} onPress={onPress}>
    <View style={styles.round}>
      <LineIcon name={icon} size={22} color={WaterColors.primary} />
    </View>
    <Text style={styles.smallText}>{text}</Text>
  </Pressable>
);

/**
 * round is a circle because its radius is half of its 48 points.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 18, paddingHorizontal: 18, paddingTop: 8, paddingBottom: 32 },
  buttons: { flexDirection: 'row', gap: 48 },
  small: { alignItems: 'center', gap: 6 },
  round: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: AppColors.white_pure,
    ...lifted(4),
  },
  smallText: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: 14, color: AppColors.LIGHT_GRAY },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 52,
    paddingHorizontal: 24,
    borderRadius: 26,
    backgroundColor: WaterColors.primary,
  },
  addPicture: { width: 28, height: 28 },
  addText: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 16, color: AppColors.white_pure },
  pressed: { opacity: 0.85 },
  trophy: { width: 110, height: 110 },
});
