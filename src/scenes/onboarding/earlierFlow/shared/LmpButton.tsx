/*
 * Shows the chosen LMP on a button and lets her change it in a calendar sheet. The confirmed day
 * belongs to the parent and arrives as lmp; the day merely marked in the calendar is kept here. A
 * pick updates the mark and the note, and only a submit calls onLmp and closes the sheet.
 */
import { useRef, useState } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';

import { pictures } from '@/assets/pictures';
import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Text } from '@/components/Text';
import { showDay, type Day } from '@/domain/day';
import type { Language } from '@/domain/language';
import { LmpSheet, type LmpLimits, type PickedLmp } from '@/features/programme/LmpSheet';
import { getString } from '@/texts/earlierOnboarding';
import { AppColors, facesOf, normalize } from '@/theme';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

interface Props {
  language: Language;
  limits: LmpLimits;
  /** What she is told of a day that is too recent. */
  recentText?: string;
  /**
   * An empty day makes the button show its prompt, because showDay then gives nothing to display.
   */
  lmp: Day;
  onLmp(lmp: Day): void;
}

/** Shows her LMP and opens the calendar. A refused day leaves the date as it was; one too recent also leaves a note. */
export function LmpButton({ language, limits, recentText, lmp, onLmp }: Props) {
  const sheet = useRef<BottomSheetRef>(null);
  // Kept apart from lmp, so marking a day in the calendar doesn't alter the date on the button
  // before she submits.
  const [picked, setPicked] = useState<PickedLmp | null>(null);
  const [wasTooRecent, setTooRecent] = useState(false);

  return (
    <>
      <Pressable role="button" style={LoginStyle.chooseDateBtn} onPress={() => sheet.current?.show()}>
        <Image source={pictures.ic_booking_seat} style={styles.sign} />
        <Text style={LoginStyle.chooseDateText}>{showDay(lmp, 'DD-MM-YYYY') || 'Choose your LMP'}</Text>
      </Pressable>
      {wasTooRecent && (
        <Text style={[styles.note, { fontFamily: facesOf(language).regular }]}>
          Note : {getString(language, 'ValMsgShow')}
        </Text>
      )}
      <LmpSheet
        ref={sheet}
        {...limits}
        language={language}
        texts={{ recent: recentText }}
        picked={picked}
        onPick={(day, refusal) => {
          // Stores whatever the sheet reports, and leaves the parent untouched.
          setPicked(day);
          // Set anew by each pick: a day refused as 'recent' brings the note up, and the next pick
          // clears it unless it is refused for the same reason.
          setTooRecent(refusal === 'recent');
        }}
        onSubmit={(day) => {
          // The parent has the day before the sheet begins to close, so the button can show it as
          // the sheet leaves.
          onLmp(day);
          sheet.current?.close();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  sign: { width: 35, height: 35 },
  note: { marginTop: 10, fontSize: normalize(14), color: AppColors.red_color },
});
