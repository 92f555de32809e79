/*
 * Shows the code across separate inputs without keeping it: the parent owns `code`, and each box
 * draws the digit at its own index. Edits pass through `typed` or `erased`, and `goOn` hands the
 * result up and moves the focus. The ref `end` lets the focus handler know the code's new length
 * before the next render.
 */
import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextInput, type TextInputRef } from '@/components/Text';
import type { Language } from '@/domain/language';
import { takeFocus } from '@/platform/takeFocus';
import { getLangString } from '@/texts/auth';
import { AppColors, AppFonts, normalize } from '@/theme';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import { CODE_LENGTH, erased, typed, type Entry } from './codeEntry';

export interface CodeBoxesRef {
  focus(): void;
}

interface Props {
  ref?: Ref<CodeBoxesRef>;
  language: Language;
  code: string;
  onChange(code: string): void;
  onSubmit(): void;
}

/** One box for each digit of the code, which may also be pasted or filled in as a whole. */
export function CodeBoxes({ ref, language, code, onChange, onSubmit }: Props) {
  const inputs = useRef<(TextInputRef | null)[]>([]);
  // Index of the box to highlight, undefined when none has the focus.
  const [focused, setFocused] = useState<number>();
  /** Where the code ends, also while the boxes still show it without its last digit. */
  const end = useRef(0);
  // Covers changes from outside, such as a code read from a message or cleared after a refusal.
  // `void` keeps the effect from returning a number as its cleanup.
  useEffect(() => void (end.current = code.length), [code]);
  const focus = (box: number) => inputs.current[box]?.focus();
  // Goes to the first empty box, or to the last when the code is full: '12' gives box 2, '1234'
  // gives min(4, 3) = 3.
  useImperativeHandle(ref, () => ({
    focus: () => takeFocus(inputs.current[Math.min(code.length, CODE_LENGTH - 1)]),
  }));

  // `end` has to move before the focus does. After the first digit the focus goes to box 1; were
  // `end` still 0, `onFocus` would send it back to box 0.
  const goOn = ({ code: next, box }: Entry) => {
    onChange(next);
    end.current = next.length;
    focus(box);
  };

  return (
    <View style={styles.row}>
      {Array.from({ length: CODE_LENGTH }, (_, box) => (
        <TextInput
          key={box}
          ref={(input) => void (inputs.current[box] = input)}
          style={[LoginStyle.underlineStyleBase, styles.box, focused === box && styles.focused]}
          value={code[box] ?? ''}
          onChangeText={(text) => goOn(typed(code, box, text))}
          onKeyPress={({ nativeEvent }) => {
            // In a full box `erased` gives null, and the deletion arrives through `onChangeText`
            // instead. For '12' in box 2 it gives '1' and box 1.
            const entry = nativeEvent.key === 'Backspace' && erased(code, box);
            if (entry) goOn(entry);
          }}
          // Digits leave no gap: who taps too far behind goes on where the code ends.
          onFocus={() => (box > end.current ? focus(end.current) : setFocused(box))}
          onBlur={() => setFocused(undefined)}
          onSubmitEditing={onSubmit}
          aria-label={getLangString(language, 'digit', { number: box + 1 })}
          keyboardType="number-pad"
          returnKeyType="done"
          maxLength={CODE_LENGTH}
          selectTextOnFocus
          selectionColor={AppColors.BLACK}
          autoComplete="one-time-code"
          textContentType="oneTimeCode"
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', alignSelf: 'stretch', marginTop: 20 },
  box: {
    width: 50,
    height: 50,
    borderWidth: 1,
    borderColor: '#E3DAE1',
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: normalize(18),
  },
  focused: { borderColor: AppColors.THEME_PINK, backgroundColor: '#FFF3F7' },
});
