/*
 * Draws the bottom sheet for writing a note to an appointment. The text lives with the parent:
 * each keystroke goes out through onType and comes back as note. Saving passes no text, because
 * the parent already has it.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { GradientButton } from '@/components/GradientButton';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Text, TextInput } from '@/components/Text';

import { sheet } from './sheet';
import { useHubTexts } from './useHubTexts';

interface Props {
  /**
   * Handed on to BottomSheetNew; the parent opens and closes the sheet with it.
   */
  ref: Ref<BottomSheetRef>;
  note: string;
  onType: (note: string) => void;
  onSave: () => void;
}

export function NoteSheet({ ref, note, onType, onSave }: Props) {
  const { say, faces } = useHubTexts();
  return (
    <BottomSheetNew label={say('note_title')} ref={ref} height={330} radius={24}>
      <View style={styles.content}>
        <Text role="heading" style={[sheet.heading, { fontFamily: faces.bold }]}>
          {say('note_title')}
        </Text>
        <TextInput
          multiline
          aria-label={say('note_title')}
          placeholder={say('note_hint')}
          value={note}
          onChangeText={onType}
          style={[sheet.text, sheet.box, styles.input, { fontFamily: faces.regular }]}
        />
        <GradientButton title={say('save')} textStyle={{ fontFamily: faces.bold }} onPress={onSave} />
      </View>
    </BottomSheetNew>
  );
}

/**
 * The input is several lines high, so textAlignVertical starts the text at the top on Android,
 * where it would otherwise be centred.
 */
const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
  input: { height: 120, paddingVertical: 12, textAlignVertical: 'top' },
});
