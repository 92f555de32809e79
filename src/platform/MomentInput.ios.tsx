/*
 * Picks a date or a time on iOS in a panel over the whole app. A press on the children copies
 * `value` into `picked`, and the picker changes only this copy: "OK" hands it to `onPick`,
 * "Cancel" drops it. The same state decides whether the panel is shown. The limits for day and
 * minute pass to the picker as they are.
 */
import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import { AppColors, AppFonts } from '@/theme';

import type { MomentInputProps } from './MomentInput';

export type { MomentInputProps } from './MomentInput';

/** Opens a calendar or the wheels of a clock over the app; closed without a choice, it changes nothing. */
export function MomentInput({
  mode,
  label,
  value,
  mayOpen,
  onPick,
  style,
  children,
  ...limits
}: MomentInputProps) {
  /** null: closed. */
  const [picked, setPicked] = useState<Date | null>(null);
  // `mayOpen` is asked at each press, and its absence counts as leave. Without a value the picker
  // starts at the present moment, so an immediate "OK" picks that.
  const open = () => (!mayOpen || mayOpen()) && setPicked(value ?? new Date());
  const close = () => setPicked(null);
  // Closing first loses nothing: the new state comes with the next render, while `picked` in this
  // call still holds the chosen moment.
  const choose = () => {
    close();
    if (picked) onPick(picked);
  };
  return (
    <>
      <Pressable role="button" aria-label={label} style={style} onPress={open}>
        {children}
      </Pressable>
      {picked && (
        <FullWindowOverlay>
          <View style={styles.veil}>
            <View style={styles.panel} aria-label={label}>
              <DateTimePicker
                {...limits}
                mode={mode}
                value={picked}
                display={mode === 'date' ? 'inline' : 'spinner'}
                // Only a country's custom tells the wheels to count 24 hours.
                locale={mode === 'time' ? 'en-GB' : undefined}
                accentColor={AppColors.THEME_PINK}
                onValueChange={(_event, moment) => setPicked(moment)}
              />
              <View style={styles.buttons}>
                <Button title="Cancel" onPress={close} />
                <Button title="OK" onPress={choose} />
              </View>
            </View>
          </View>
        </FullWindowOverlay>
      )}
    </>
  );
}

/**
 * `Button` and `styles` may stand below their use, since they are read only on rendering, when the
 * module has run to its end.
 */
const Button = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Pressable role="button" style={styles.button} onPress={onPress}>
    <Text style={styles.title}>{title}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: AppColors.veil },
  panel: { padding: 16, borderRadius: 20, backgroundColor: AppColors.white_pure },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end' },
  button: { minWidth: 64, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  title: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 16, color: AppColors.THEME_PINK },
});
