/*
 * Asks for the first day of the last period and the cycle length, then submits both. useCycleForm
 * holds the values, checks and saves them; this screen adds the calendar sheet, the loader and the
 * way back. A day tapped in the sheet stays in `picked` and reaches the form only when the sheet
 * is submitted, after which the focus moves on to the length field.
 */
import { useNavigationState } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Loader } from '@/components/overlays/Loader';
import { AboveKeyboard } from '@/components/pages/AboveKeyboard';
import { Text, TextInput } from '@/components/Text';
import { goToDashboardDrawer, leave } from '@/core/navigation/navHelpers';
import type { ScreenProps } from '@/core/navigation/routes';
import { daysBetween, localDay, showDay, type Day } from '@/domain/day';
import { LmpSheet, type PickedLmp } from '@/features/programme/LmpSheet';
import { useLater } from '@/lib/useLater';
import { useSpoken } from '@/texts/spoken';
import { AppFonts } from '@/theme';

import { CycleToolColors } from '../cycleColors';
import { useCycleForm } from './useCycleForm';

/** After the sheet has gone; until then it holds the focus. */
const sheetCloses = 750;

/** Her last period and the usual length of her cycle. */
export default function DetaileScreen({ navigation, route }: ScreenProps<'DetaileScreen'>) {
  const spoken = useSpoken();
  // The callback runs only after a successful save, so a failed one keeps her on this screen with
  // her entry.
  const { lmp, setLmp, cycleDay, isSaving, lengthInput, handleInputChange, handleCalculatePress } =
    useCycleForm(() => leave(navigation, route));
  const sheet = useRef<BottomSheetRef>(null);
  /** Marked on the calendar: what the form holds, until she taps another day. */
  const [picked, setPicked] = useState<PickedLmp | null>(null);
  // Opened from the landing pages, the tool has no dashboard beneath it.
  const isOverHome = useNavigationState(({ routes }) => routes[0]?.name === 'Drawer');
  // Delays the focus change until the sheet has closed.
  const later = useLater();

  // Sets the mark anew from the form at each opening, so a day tapped but not submitted last time
  // is forgotten. The cycle day counts from 1: an lmp of today gives 0 + 1 = 1. With no lmp
  // nothing is marked.
  const showDatepicker = () => {
    setPicked(lmp ? { lmp, day: daysBetween(lmp, localDay(new Date())) + 1 } : null);
    sheet.current?.show();
  };
  // Runs when the sheet is submitted. The day goes into the form first, then the sheet closes, and
  // the length field is focused 750 ms later; focusing it at once would compete with the sheet,
  // which still holds the focus.
  const onChange = (day: Day) => {
    setLmp(day);
    sheet.current?.close();
    later(sheetCloses, () => lengthInput.current?.focus());
  };
  // Three ways back. If the route wasn't opened from 'home', it goes back one screen. From 'home'
  // it pops to the root when that is the Drawer, and otherwise goes to the dashboard by
  // goToDashboardDrawer, since popping would end on a different root.
  const back = () => {
    if (route.params?.isFromScreen !== 'home') return navigation.goBack();
    if (isOverHome) navigation.popToTop();
    else goToDashboardDrawer(navigation);
  };

  // The sheet and the loader stand outside the scroll view, so they don't scroll with the form.
  // The date button falls back to 'LMP Date' when showDay returns an empty text. opensOn takes
  // undefined rather than null, hence `lmp ?? undefined`. The length field is controlled, so it
  // shows only what handleInputChange has accepted.
  return (
    <SafeAreaView style={styles.page}>
      <ToolBarNew titleName="Fill the details" onLeftImagePress={back} />
      <AboveKeyboard style={styles.page}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <Text style={styles.title} role="heading">
            When did your last period start
          </Text>
          <Text style={styles.text}>Select your LMP date for personalized cycle insights</Text>
          <View style={styles.row}>
            <Image source={pictures.cycle_welcome} style={styles.picture} />
            <View style={styles.column}>
              <Pressable role="button" style={styles.button} onPress={showDatepicker}>
                <Image source={pictures.cycle_history} style={styles.icon} />
                <Text style={styles.buttonText}>{showDay(lmp, 'DD-MM-YYYY') || 'LMP Date'}</Text>
              </Pressable>
              <Text style={[styles.title, styles.second]}>Your Average Cycle{'\n'}Length</Text>
              <Text style={styles.text}>
                Choose your cycle days{'\n'}for personalized tracking{'\n'}and insights.
              </Text>
              <TextInput
                ref={lengthInput}
                aria-label={spoken('Your average cycle length in days')}
                value={cycleDay}
                placeholder="Days"
                placeholderTextColor={CycleToolColors.textSecondary}
                inputMode="numeric"
                maxLength={2}
                style={styles.input}
                onChangeText={handleInputChange}
              />
            </View>
          </View>
          <Pressable role="button" style={styles.button} onPress={() => void handleCalculatePress()}>
            <Text style={styles.buttonText}>Submit</Text>
          </Pressable>
        </ScrollView>
      </AboveKeyboard>
      <LmpSheet
        ref={sheet}
        language="english"
        today={localDay}
        max={Infinity}
        opensOn={lmp ?? undefined}
        texts={{ recent: 'Please select a date that is today or in the past.' }}
        picked={picked}
        onPick={setPicked}
        onSubmit={onChange}
      />
      <Loader isLoading={isSaving} />
    </SafeAreaView>
  );
}

/**
 * The picture keeps its fixed 140 by 280, and the column beside it takes the remaining width.
 * `second` is applied after `title`, so its size of 16 replaces the 18. The date button and Submit
 * share one button style.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: CycleToolColors.background },
  content: { flexGrow: 1, gap: 8, padding: 20 },
  title: {
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: 18,
    lineHeight: 25,
    color: CycleToolColors.primary,
  },
  second: { marginTop: 16, fontSize: 16 },
  text: {
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 13,
    lineHeight: 20,
    color: CycleToolColors.textSecondary,
  },
  row: { flexDirection: 'row', gap: 16, marginVertical: 20 },
  picture: { width: 140, height: 280 },
  column: { flex: 1, gap: 8 },
  button: {
    flexDirection: 'row',
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 14,
    backgroundColor: CycleToolColors.primary,
  },
  icon: { width: 24, height: 24 },
  buttonText: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 15, color: CycleToolColors.textTertiary },
  input: {
    height: 48,
    marginTop: 6,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: CycleToolColors.border,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 16,
    color: CycleToolColors.textPrimary,
  },
});
