/*
 * Shows her current dates and lets her correct them through two bottom sheets, one for the LMP and
 * one for the EDD. A new LMP goes through changeCourse, and after an answer the screen is left and
 * the message shown. A new EDD is only handed to useDueDate, and she stays. The rule given by the
 * caller decides which LMP days the sheet offers and how the request is made.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, type ComponentProps } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { GradientButton } from '@/components/GradientButton';
import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { leave } from '@/core/navigation/navHelpers';
import type { ScreenProps } from '@/core/navigation/routes';
import { useAccountCall } from '@/core/session/session';
import { whenOnline } from '@/core/whenOnline';
import type { Day } from '@/domain/day';
import { asLanguage } from '@/domain/language';
import { changeCourse } from '@/features/programme/courseChange';
import { LmpSheet } from '@/features/programme/LmpSheet';
import { vibrate } from '@/platform/vibration';
import { getString } from '@/texts/changeDay';
import { AppColors, facesOf } from '@/theme';
import { ChangeDayStyle as sheet } from '@/theme/sheets/ChangeDayStyle';

import { EddSheet } from './EddSheet';
import { useDueDate } from './useDueDate';

/**
 * Two routes share this component; what differs between them comes in through rule.
 */
type ChangeDayProps = ScreenProps<'ChangeDayScreen' | 'LMPChangeScreen'>;

/** Which days she may choose. */
export type LmpRule = Pick<ComponentProps<typeof LmpSheet>, 'today' | 'max' | 'shift' | 'texts'> & {
  /** The request carries `is_change_free_app_lmp` 0. */
  free?: boolean;
  /** The phone buzzes when she submits a day. */
  vibrates?: boolean;
};

/**
 * Text keys for the bulleted lines, in the order shown. The keys lmp_sub_4 and lmp_sub_5 are used
 * apart from these, as heading and text of the closing note.
 */
const notes = ['lmp_sub_1', 'lmp_sub_2', 'lmp_sub_3'] as const;

/** Corrects the first day of her last period, from which her course counts, and notes when her baby is due. */
export function ChangeDay({ navigation, route, rule }: ChangeDayProps & { rule: LmpRule }) {
  // The screen may be opened without params; then both values are undefined and the line for the
  // current LMP has no date.
  const { user_lang, lmp_label } = route.params ?? {};
  const language = asLanguage(user_lang);
  const { w400, w500 } = facesOf(language);
  // Both sheets are rendered outside the loading condition, so they stay mounted, and these refs
  // stay filled, while a request hides the page.
  const lmpSheet = useRef<BottomSheetRef>(null);
  const eddSheet = useRef<BottomSheetRef>(null);
  // Without a label the EDD line is left out and the button reads Add EDD; with one it reads
  // Update EDD.
  const { edd_label, note } = useDueDate();
  // While busy is true, the page and its footer give way to the loader, so the Change LMP button
  // cannot be pressed during a request.
  const { busy: isLoading, run } = useAccountCall();
  // These two steer the submit below; the remaining fields, today, max, shift and texts, go to
  // LmpSheet unchanged.
  const { free, vibrates, ...days } = rule;

  const _openLMPSheet = () => void whenOnline(() => lmpSheet.current?.show());
  const _openEDDSheet = () => void whenOnline(() => eddSheet.current?.show());

  const _callChangeLMPDate = async (lmp: Day) => {
    // The free flag travels with the day, so the same call serves both kinds of rule.
    const answer = await run((user) => changeCourse(user, { do: 'lmp', lmp, free }));
    // Without an answer she stays on this screen, with the LMP label as it was.
    if (!answer) return;
    // Leaving comes first, and the timer below is not tied to this component: it must outlive the
    // screen, so clearing it on unmount would lose the message.
    leave(navigation, route);
    // Shown over the screen to which she returns.
    setTimeout(() => fireSnackbar(answer.message), 500);
  };
  // Buzz, closing and request all wait for whenOnline. If it does not run them, the sheet stays
  // open with the day she chose.
  const _submitLMPDate = (lmp: Day) =>
    void whenOnline(() => {
      if (vibrates) vibrate();
      // Closed before the request starts, so that the sheet does not stand over the loader.
      lmpSheet.current?.close();
      return _callChangeLMPDate(lmp);
    });

  // Unlike a new LMP, this makes no changeCourse call and does not leave the screen; the new label
  // comes back through useDueDate.
  const _goButtonEdd = (due: Day) =>
    void whenOnline(() => {
      eddSheet.current?.close();
      note(due);
    });

  return (
    <SafeAreaView style={sheet.MainConatiner}>
      <ToolBarNew titleName="Change Day" onLeftImagePress={() => navigation.goBack()} />
      {!isLoading && (
        <>
          <ScrollView contentContainerStyle={styles.page}>
            <View style={sheet.DateChnageNotes}>
              <Text role="heading" style={[sheet.DateChnageNotesHeader, styles.line, { fontFamily: w500 }]}>
                {getString(language, 'lmp_head')}
              </Text>
              {notes.map((key) => (
                <View key={key} style={styles.note}>
                  <Text style={sheet.bulletColor}>• </Text>
                  <Text
                    style={[
                      sheet.DateChnageNotesDescripation,
                      styles.line,
                      styles.fill,
                      { fontFamily: w400 },
                    ]}
                  >
                    {getString(language, key)}
                  </Text>
                </View>
              ))}
            </View>
            <View style={[sheet.DateShowConatiner, styles.card]}>
              <DateLine label="Current LMP :" date={lmp_label} />
              {!!edd_label && <DateLine label="Pregnancy EDD :" date={edd_label} />}
              <Pressable
                role="button"
                onPress={_openEDDSheet}
                style={({ pressed }) => [styles.edd, pressed && styles.pressed]}
              >
                <LinearGradient colors={['#FEBE66', '#F7952E']} style={StyleSheet.absoluteFill} />
                <Text style={styles.eddText}>{edd_label ? 'Update EDD' : 'Add EDD'}</Text>
              </Pressable>
            </View>
            <View style={styles.picture}>
              <Image source={pictures.pregnancy_chart} style={styles.chart} />
            </View>
            <View style={[sheet.NoteTextConatiner, styles.closing]}>
              <Text role="heading" style={[sheet.NoteTextHeader, { fontFamily: w500 }]}>
                {getString(language, 'lmp_sub_4')}
              </Text>
              <Text style={[sheet.DateChnageNotesDescripation, styles.line, { fontFamily: w400 }]}>
                {getString(language, 'lmp_sub_5')}
              </Text>
            </View>
          </ScrollView>
          <View style={sheet.FooterConatiner}>
            <GradientButton title="Change LMP" style={styles.change} onPress={_openLMPSheet} />
          </View>
        </>
      )}
      <LmpSheet ref={lmpSheet} language={language} {...days} onSubmit={_submitLMPDate} />
      <EddSheet ref={eddSheet} lmp_label={lmp_label} onSubmit={_goButtonEdd} />
      <Loader isLoading={isLoading} />
    </SafeAreaView>
  );
}

/**
 * The date may be missing; the label is then shown with nothing beside it.
 */
const DateLine = ({ label, date }: { label: string; date?: string }) => (
  <View style={sheet.DateShowTextConatiner}>
    <Text style={sheet.DateShowText}>{label}</Text>
    <Text style={sheet.DateShowDate}>{date}</Text>
  </View>
);

/**
 * The picture's height follows from its width at 330 to 190: a screen 375 wide less two margins of
 * 20 gives 335, and so a height of about 193. The EDD button hides its overflow to cut the
 * gradient to its rounded corners.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 16 },
  note: { flexDirection: 'row', marginTop: 6 },
  line: { lineHeight: 22 },
  fill: { flex: 1 },
  card: { paddingVertical: 8 },
  edd: {
    minHeight: 44,
    justifyContent: 'center',
    marginVertical: 12,
    paddingHorizontal: 28,
    overflow: 'hidden',
    borderRadius: 16,
  },
  eddText: { color: AppColors.white_pure, fontSize: 14, fontFamily: facesOf('english').w500 },
  pressed: { opacity: 0.85 },
  picture: { aspectRatio: 330 / 190, marginHorizontal: 20, marginTop: 20 },
  chart: { width: '100%', height: '100%' },
  closing: { marginVertical: 20, gap: 6 },
  change: { marginVertical: 12 },
});
