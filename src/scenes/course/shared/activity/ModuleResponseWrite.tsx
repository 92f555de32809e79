/*
 * Draws a titled card with a text field and saves what is written there as a diary entry. The
 * outer component renders the title and hands the rest of its props to the form, which sits inside
 * a boundary so that an error line can take its place while the title stays. The form keeps the
 * draft, the folded state and one error line. Sending trims the draft, then checks the text and
 * the launch data, then saves, and tells the owner only when the answer has status 200.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { saveUserModuleDiary } from '@/api';
import { Boundary } from '@/components/pages/Boundary';
import { Spinner } from '@/components/Spinner';
import { Text, TextInput } from '@/components/Text';
import { readUser } from '@/core/session/user';
import { usePress } from '@/core/usePress';
import { asLanguage } from '@/domain/language';
import type { ModuleLaunchParams } from '@/domain/records/activities';
import { noToken } from '@/domain/records/token';
import { getString } from '@/texts/activity';
import { SOMETHING_WENT_WRONG } from '@/texts/messages';
import { AppColors, AppFonts, facesOf } from '@/theme';

import { Counter, maxLength } from './Counter';

/**
 * Each value is built into text keys, so 'story' reads module_response_story_1, _2 and _3. A new
 * kind needs those three texts as well.
 */
export type ResponseKind = 'dearmom' | 'story' | 'biography' | 'diet';

interface Props {
  kind: ResponseKind;
  launch: ModuleLaunchParams;
  onSuccess(): void;
}

/** Where she answers the letter, the story or the day's meals; what she writes goes into her diary. */
export function ModuleResponseWrite({ style, ...props }: Props & { style?: StyleProp<ViewStyle> }) {
  const { user_lang } = props.launch;
  return (
    <View style={[styles.card, style]}>
      <Text style={[styles.title, { fontFamily: facesOf(asLanguage(user_lang)).w700 }]}>
        {getString(user_lang, `module_response_${props.kind}_1`)}
      </Text>
      <Boundary instead={() => <Problem text={SOMETHING_WENT_WRONG} />}>
        <Form {...props} />
      </Boundary>
    </View>
  );
}

const Problem = ({ text }: { text: string }) => (
  <Text style={styles.error} role="alert">
    {text}
  </Text>
);

function Form({ kind, launch, onSuccess }: Props) {
  const { current_day, module_key, user_lang } = launch;
  // The draft is kept as typed, with its outer blanks, and the counter is given this same
  // untrimmed text.
  const [text, setText] = useState('');
  // Set by the first focus and never set back, so a diet field that has unfolded stays unfolded
  // after it loses focus.
  const [isWriting, setWriting] = useState(false);
  const [error, setError] = useState('');
  // A connection failure goes into the same error line as the other messages, so one message shows
  // at a time.
  const { busy, press } = usePress(() => setError('No internet connection.'));
  const { w400, w500 } = facesOf(asLanguage(user_lang));
  // Part 1 is the card's title and also the field's spoken label, part 2 the placeholder, part 3
  // the button.
  const label = (part: 1 | 2 | 3) => getString(user_lang, `module_response_${kind}_${part}`);

  // Above the diet plan it leaves room for the food until she begins to write.
  const isFolded = kind === 'diet' && !isWriting;

  // Blanks alone trim to an empty string, so "   " stops here with a message and no request, while
  // "  hello " is saved as "hello". A valid text clears the old error before the request starts.
  const send = async () => {
    const message = text.trim();
    setError(message ? '' : 'Please write a message before sending.');
    if (!message) return;
    await press(async () => {
      // Both values identify the entry to be saved. An empty one counts as missing, and the error
      // is shown before the user is read or anything is sent.
      if (!current_day || !module_key) return setError('Missing required data (current_day/module_key).');
      const user = await readUser();
      // The user is read anew at every sending, not once at mount; with no stored user the call
      // goes out with noToken.
      const answer = await saveUserModuleDiary(current_day, module_key, message, user?.token ?? noToken);
      // Compared as text, so 200 and '200' both count as success.
      if (String(answer.status) !== '200') {
        // The server's own message comes first; the fixed sentence is used when that message is
        // empty or absent.
        return setError(answer.message || 'Failed to save. Please try again.');
      }
      onSuccess();
    });
  };

  return (
    <>
      <View style={[styles.paper, isFolded && styles.thin]}>
        <TextInput
          style={[styles.field, isFolded && styles.folded, { fontFamily: w400 }]}
          value={text}
          onFocus={() => setWriting(true)}
          onChangeText={(next) => {
            // An edit also drops the error, since it spoke of the text as it was before.
            setText(next);
            setError('');
          }}
          placeholder={label(2)}
          placeholderTextColor={AppColors.PAYMENT_HEAD_TEXT}
          aria-label={label(1)}
          maxLength={maxLength}
          editable={!busy}
          multiline
        />
        {!isFolded && <Counter text={text} />}
      </View>
      {!isFolded && (
        <Pressable
          role="button"
          aria-label={label(3)}
          aria-busy={busy}
          style={[styles.button, (busy || !text.trim()) && styles.grey]}
          onPress={send}
        >
          {busy ? (
            <Spinner />
          ) : (
            <Text style={[styles.label, !text.trim() && styles.onGrey, { fontFamily: w500 }]}>
              {label(3)}
            </Text>
          )}
        </Pressable>
      )}
      {!!error && <Problem text={error} />}
    </>
  );
}

/**
 * Later entries of a style array win, so folded brings the field from a minimum of 96 down to 44,
 * and grey replaces the button's pink.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 18, backgroundColor: AppColors.LIGHT_PINK },
  title: { fontSize: 16, lineHeight: 26, color: AppColors.DARL_GRAY },
  paper: { padding: 12, paddingBottom: 8, borderRadius: 12, backgroundColor: AppColors.white_pure },
  thin: { paddingTop: 8, paddingBottom: 0 },
  field: {
    minHeight: 96,
    textAlignVertical: 'top',
    fontSize: 15,
    lineHeight: 23,
    color: AppColors.DARL_GRAY,
  },
  folded: { minHeight: 44, height: 44 },
  button: {
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: AppColors.THEME_PINK,
  },
  grey: { backgroundColor: AppColors.THEME_LIGHT },
  onGrey: { color: AppColors.accent26 },
  label: { fontSize: 15, lineHeight: 24, color: AppColors.white_pure },
  error: {
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'center',
    color: AppColors.ERROR_COLOR,
  },
});
