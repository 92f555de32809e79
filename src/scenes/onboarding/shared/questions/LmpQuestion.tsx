/*
 * Takes an LMP from the calendar sheet or from the week and day pickers, and keeps both in one
 * answer state. A day tapped in the sheet goes through pickDate and is settled on submit, while
 * the pickers hand their answer straight to take. Both ways end in goOn, called by the page's
 * button or half a second after the sheet is submitted. It stores the answer and then calls
 * onContinue.
 */
import { useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { ErrorLine } from '@/components/fields/ErrorLine';
import CalendarIcon from '@/components/illustrations/CalendarIcon';
import { LineIcon } from '@/components/illustrations/LineIcon';
import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import { localDay, showDay, utcDay, type Day } from '@/domain/day';
import type { Language } from '@/domain/language';
import { storeAnswers } from '@/features/programme/courseChange';
import { LmpSheet, SELECTED_LMP, type PickedLmp } from '@/features/programme/LmpSheet';
import { keep } from '@/lib/kept';
import { useLater } from '@/lib/useLater';
import { getString } from '@/texts/onboardingQuestions';
import { AppColors, AppFonts, facesOf } from '@/theme';

import { noAnswer, pickDate, settle, type LmpAnswer } from './lmpAnswer';
import { QuestionPage } from './QuestionPage';
import { WeekDayPickers } from './WeekDayPickers';

interface Props {
  language: Language;
  /** Before the sign-in the steps are counted. */
  counted?: boolean;
  onBack(): void;
  /** Her answer is stored. `week` is the one that she has said or that the date gives. */
  onContinue(lmp: Day, week: number): void;
}

/**
 * Text keys of the reasons shown, in this order; they also serve as React keys.
 */
const reasons = ['lmp_selection_new_3', 'lmp_selection_new_4', 'lmp_selection_new_5'] as const;

/** Asks for the first day of her last period: the date, or how far along she is. */
export function LmpQuestion({ language, counted, onBack, onContinue }: Props) {
  const [answer, setAnswer] = useState(noAnswer);
  // Raised by goOn when there is no picked date; cleared by take, by opening the sheet and by
  // opening a picker.
  const [missing, setMissing] = useState(false);
  // The sheet is opened and closed through this ref, not through state.
  const sheet = useRef<BottomSheetRef>(null);
  const later = useLater();
  const { w400, w500, w700 } = facesOf(language);
  // A picked date goes before a settled one. If showDay has no text for the result, the button
  // shows its prompt instead.
  const shown = answer.picked?.lmp ?? answer.settled;

  // Takes over a complete answer from the pickers or a submitted sheet and clears the error. The
  // write is not awaited, so the screen doesn't wait for storage. Taps inside the sheet bypass
  // this, so a day that is merely tapped is not kept here.
  const take = (next: LmpAnswer) => {
    setAnswer(next);
    setMissing(false);
    if (next.picked) void keep(AppKeys.lmpDate, next.picked.lmp);
  };

  // Only a picked date lets her go on; without one the error line appears and nothing is stored.
  // The answer is always stored with the status 'pregnant'.
  const goOn = async () => {
    if (!answer.picked) return setMissing(true);
    setAnswer(settle(answer));
    // Awaited so that onContinue runs only after storing has finished; if storing fails, it isn't
    // called.
    await storeAnswers('pregnant', answer.picked.lmp);
    onContinue(answer.picked.lmp, answer.week);
  };

  const openSheet = () =>
    whenOnline(() => {
      // Cleared inside the callback, so the error stays until the sheet really opens.
      setMissing(false);
      sheet.current?.show();
    });

  const submitDate = () =>
    whenOnline(() => {
      take(settle(answer));
      sheet.current?.close();
      // The delay lets the sheet close before the page moves on. This goOn belongs to the render
      // in which she submitted and still sees the answer from before take, which is why it matters
      // that it calls settle itself. Without a picked date it shows the error on the page.
      later(500, goOn);
    });

  // The two ways to answer get different days: the pickers are given today's local day, the sheet
  // utcDay with a shift of 1 while answer.byWeeks is set. The sheet's onPick updates from the
  // previous state, so pickDate works on the latest answer even if several updates come in
  // together.
  return (
    <QuestionPage
      language={language}
      title={getString(language, 'lmp_selection_new_1')}
      steps={counted ? { step: 3, steps: 4, growing: [3] } : undefined}
      onBack={onBack}
      onContinue={goOn}
      footer={getString(language, 'lmp_selection_new_9')}
      footerIcon={<LineIcon name="bulb" size={18} color="#FBC02D" />}
    >
      <View style={styles.info}>
        <Text style={[styles.infoHead, { fontFamily: w500 }]}>
          {getString(language, 'lmp_selection_new_2')}
        </Text>
        <View style={styles.infoBody}>
          <View style={styles.reasons}>
            {reasons.map((reason) => (
              <View key={reason} style={styles.reason}>
                <LineIcon name="check" size={16} strokeWidth={2.6} color={AppColors.THEME_PINK} />
                <Text style={[styles.reasonText, { fontFamily: w400 }]}>{getString(language, reason)}</Text>
              </View>
            ))}
          </View>
          <Image source={pictures.lan_preg_tracker} style={styles.picture} />
        </View>
      </View>

      <View>
        <Pressable role="button" onPress={openSheet} style={[styles.date, missing && styles.wrong]}>
          <CalendarIcon width={22} height={22} />
          <Text style={[styles.dateText, { fontFamily: w500 }]}>
            {showDay(shown, 'DD-MM-YYYY') || getString(language, 'lmp_selection_new_6')}
          </Text>
        </Pressable>
        {missing && <ErrorLine text={getString(language, 'choose_lmp')} fontFamily={w400} />}
      </View>

      <View style={styles.or}>
        <View style={styles.line} />
        <Text style={styles.orText}>OR</Text>
        <View style={styles.line} />
      </View>

      <Text style={[styles.prompt, { fontFamily: w700 }]}>{getString(language, 'lmp_selection_new_7')}</Text>
      <WeekDayPickers
        language={language}
        answer={answer}
        today={() => localDay(new Date())}
        onOpen={() => setMissing(false)}
        onPick={take}
      />

      <LmpSheet
        ref={sheet}
        language={language}
        today={utcDay}
        shift={answer.byWeeks ? 1 : 0}
        texts={{
          picked: SELECTED_LMP,
          submit: 'Looks good!',
        }}
        picked={answer.picked}
        onPick={(picked: PickedLmp | null) => setAnswer((before) => pickDate(before, picked))}
        onSubmit={submitDate}
      />
    </QuestionPage>
  );
}

/**
 * wrong changes only the border colour and must follow date in the style array to win. The border
 * is 1 wide in both cases, so the error doesn't move the layout.
 */
const styles = StyleSheet.create({
  info: { padding: 16, gap: 8, borderRadius: 16, backgroundColor: AppColors.white_pure },
  infoHead: { fontSize: 14, lineHeight: 22, color: AppColors.black_new },
  infoBody: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  reasons: { flex: 1, gap: 6 },
  picture: { width: 92, height: 92 },
  reason: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  reasonText: { flexShrink: 1, fontSize: 14, lineHeight: 22, color: AppColors.LIGHT_GRAY },
  date: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    minHeight: 52,
    borderWidth: 1,
    borderColor: '#E0E0E0',
    borderRadius: 26,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  wrong: { borderColor: AppColors.red_color },
  dateText: { fontSize: 16, lineHeight: 24, color: AppColors.black_new },
  or: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  line: { width: 48, height: 1, backgroundColor: AppColors.VERY_LIGHT_GRAY },
  orText: {
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 13,
    lineHeight: 20,
    color: AppColors.LIGHT_GRAY,
  },
  prompt: { textAlign: 'center', fontSize: 15, lineHeight: 23, color: AppColors.black_new },
});
