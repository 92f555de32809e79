/*
 * Lays out the form in which she writes her concern: who answers and whether they are online, the
 * text box, a line for errors and two buttons. It keeps no state of its own. What she types goes
 * out through onMessage and comes back as message, and the parent sets error and isSubmitting too.
 * onConnect and onCancel just report the presses, so checking the text is up to the parent.
 */
import { Pressable, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { TextInputRound } from '@/components/fields/TextInputRound';
import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import { getString } from '@/texts/counsellor';
import { AppColors, AppFonts, facesOf } from '@/theme';

import { Portrait, statusColour } from './Portrait';

/**
 * A text left undefined takes its default in ConcernForm, so the widget can spread on whatever it
 * was given. An empty string is not undefined and would show as empty.
 */
export interface FormTexts {
  timeLabel?: string;
  sheetTitle?: string;
  placeholder?: string;
  connectBtnText?: string;
  cancelBtnText?: string;
}

interface Props extends FormTexts {
  name: string;
  picture: ImageSourcePropType;
  /**
   * Chooses the colour of the dot and of the word beside it, and which of two descriptions stands
   * under the heading.
   */
  isOnline: boolean;
  language: Language;
  message: string;
  /**
   * Empty when there is nothing to report. The line is drawn even then, and its minHeight of 20
   * keeps the buttons from jumping when a message of one line appears.
   */
  error: string;
  /**
   * Disables both buttons and puts a spinner in place of the connect text, so a second press
   * cannot start another request meanwhile.
   */
  isSubmitting: boolean;
  onMessage(message: string): void;
  onConnect(): void;
  onCancel(): void;
}

/** Who will answer, and room for what is on her mind. */
export function ConcernForm({
  name,
  picture,
  isOnline,
  language,
  message,
  error,
  isSubmitting,
  onMessage,
  onConnect,
  onCancel,
  timeLabel = '10am - 6pm',
  sheetTitle = "What's on your mind today?",
  placeholder = 'Type your concern here...',
  connectBtnText = 'Connect on WhatsApp',
  cancelBtnText = 'Cancel',
}: Props) {
  // Comes after styles.small in the style arrays and so replaces its English face for the status
  // word and the description, whose texts come in her language. The text she types uses it as
  // well.
  const font = { fontFamily: facesOf(language).w400 };
  const colour = statusColour(isOnline);
  return (
    <>
      <View style={styles.row}>
        <Portrait source={picture} size={48} />
        <View style={styles.who}>
          <Text style={styles.strong}>{name}</Text>
          <Text style={styles.small}>Working hours: {timeLabel}</Text>
        </View>
        <View style={[styles.dot, { backgroundColor: colour }]} />
        <Text style={[styles.small, font, { color: colour }]}>
          {getString(language, isOnline ? 'support_active' : 'support_offline')}
        </Text>
      </View>
      <Text role="heading" style={[styles.strong, styles.title]}>
        {sheetTitle}
      </Text>
      <Text style={[styles.small, font]}>
        {getString(language, isOnline ? 'support_description' : 'support_description_offline')}
      </Text>
      <TextInputRound
        multiline
        value={message}
        onChangeText={onMessage}
        placeHolder={placeholder}
        placeholderTextColor={AppColors.LIGHT_GRAY}
        styleMain={styles.box}
        styleTextInput={[styles.input, font]}
      />
      <Text role="alert" style={[styles.small, styles.error]}>
        {error}
      </Text>
      <View style={styles.row}>
        <Pressable
          role="button"
          disabled={isSubmitting}
          style={[styles.button, styles.connect]}
          onPress={onConnect}
        >
          {isSubmitting ? (
            <Spinner color={AppColors.white_pure} />
          ) : (
            <Text style={[styles.strong, styles.connectText]}>{connectBtnText}</Text>
          )}
        </Pressable>
        <Pressable role="button" disabled={isSubmitting} style={styles.button} onPress={onCancel}>
          <Text style={styles.strong}>{cancelBtnText}</Text>
        </Pressable>
      </View>
    </>
  );
}

/**
 * Some of these numbers work together. The dot's marginRight of -5 takes back half of the row's
 * gap of 10, which leaves 5 between the dot and its word. connect has flex 2 against 1 for the
 * other button, so it gets two thirds of the width beside the gap. title stands after strong and
 * raises the font size from 15 to 18.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  who: { flex: 1 },
  dot: { width: 8, height: 8, marginRight: -5, borderRadius: 4 },
  strong: { fontFamily: AppFonts.FONT_FAMILY_EN_700, fontSize: 15, color: AppColors.headerColorP },
  small: {
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 13,
    lineHeight: 20,
    color: AppColors.LIGHT_GRAY,
  },
  title: { marginTop: 16, marginBottom: 2, fontSize: 18 },
  box: { marginTop: 12, borderRadius: 14, backgroundColor: AppColors.accent25 },
  input: {
    minHeight: 90,
    maxHeight: 150,
    paddingHorizontal: 14,
    fontSize: 15,
    textAlignVertical: 'top',
    color: AppColors.DARL_GRAY,
  },
  error: { minHeight: 20, marginVertical: 6, color: AppColors.ERROR_COLOR },
  button: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: AppColors.accent25,
  },
  connect: { flex: 2, backgroundColor: '#11A75C' },
  connectText: { color: AppColors.white_pure },
});
