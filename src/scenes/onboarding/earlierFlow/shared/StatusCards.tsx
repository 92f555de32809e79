/*
 * Shows the two statuses as cards and, under the pregnant one, a row that opens the calendar for
 * the LMP. All the answers live in choice, which the caller owns; only the sheet's ref is kept
 * here. A press on a card calls choose, a day marked in the calendar goes to pick, and a submitted
 * one to confirm. Apart from marking a day, these steps pass through whenOnline first.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import CalendarIcon from '@/components/illustrations/CalendarIcon';
import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import { showDay, type Day } from '@/domain/day';
import type { Language } from '@/domain/language';
import type { Status } from '@/domain/pregnancy';
import { LmpSheet, type LmpLimits } from '@/features/programme/LmpSheet';
import { getString as sheetText } from '@/texts/lmpSheet';
import { getString } from '@/texts/onboardingQuestions';
import { AppColors, facesOf, normalize, scale as s } from '@/theme';
import { LanguageStyle } from '@/theme/sheets/LanguageStyle';

import type { StatusChoice } from './useStatusChoice';

interface Props {
  language: Language;
  /**
   * Holds the status, the marked day and the confirmed LMP together with the functions that change
   * them, so this component has no copy that could fall out of step.
   */
  choice: StatusChoice;
  /**
   * Spread onto the sheet as its props, so the caller decides which days it accepts.
   */
  limits: LmpLimits;
  /** How the calendar names the day that she has picked, with the place of the {{date}}. */
  pickedText?: string;
}

/** The two gradient cards; under the pregnant one, while it is chosen, the way to her LMP. */
export function StatusCards({ language, choice, limits, pickedText }: Props) {
  // The sheet stays mounted whichever card is chosen, so the ref is ready as soon as the LMP row
  // appears.
  const sheet = useRef<BottomSheetRef>(null);
  const isPregnant = choice.status === 'pregnant';

  // A plain function that returns an element, not a component. Made into a component inside this
  // one, it would be a new type on each render and its card would be mounted afresh.
  const card = (status: Status) => (
    <StatusCard
      language={language}
      status={status}
      isChosen={status === choice.status}
      onPress={() => void whenOnline(() => choice.choose(status))}
    />
  );
  // Confirming and closing sit in the same callback, so the sheet doesn't close unless the day has
  // been handed over.
  const submit = (lmp: Day) =>
    void whenOnline(() => {
      choice.confirm(lmp);
      sheet.current?.close();
    });

  // Without the LMP row the frame round the pregnant card drops its bottom padding and rounds its
  // lower corners, so that it fits the card alone.
  return (
    <View style={styles.cards}>
      <View style={[LanguageStyle.preStatusBoxViewSub, !isPregnant && styles.closed]}>
        {card('pregnant')}
        {isPregnant && (
          <LmpRow
            language={language}
            lmp={choice.lmp}
            onPress={() => void whenOnline(() => sheet.current?.show())}
          />
        )}
      </View>
      {card('planner')}
      <LmpSheet
        ref={sheet}
        {...limits}
        language={language}
        texts={{ picked: pickedText }}
        picked={choice.picked}
        onPick={choice.pick}
        onSubmit={submit}
      />
    </View>
  );
}

interface CardProps {
  language: Language;
  status: Status;
  isChosen: boolean;
  onPress(): void;
}

/**
 * Read once as the module loads, and used by the cards and by the styles at the foot, which
 * therefore have to stand below this line.
 */
const { todayText: blue, accent23: paleBlue, boxBackgroundS: veiledBlue, black_new, WHITE } = AppColors;

/**
 * One card, the planner's being the mirror image of the other: its row is reversed, its text
 * aligns left instead of right, and the 30 points of margin move to the other side.
 */
function StatusCard({ language, status, isChosen, onPress }: CardProps) {
  const { w300, w500 } = facesOf(language);
  const isPregnant = status === 'pregnant';
  // as const keeps textAlign typed as 'right' or 'left'; widened to string it wouldn't fit a text
  // style.
  const words = { color: isChosen ? WHITE : black_new, textAlign: isPregnant ? 'right' : 'left' } as const;
  // Devanagari brings its own room above the letters.
  const marginTop = language === 'hindi' || language === 'marathi' ? 0 : 5;
  // The gradient runs from the right edge towards the left. A chosen card has three evenly spaced
  // stops, blue at 0 and at 0.5 and pale blue at 1, so its right half stays solid before it fades.
  // The other card names one colour twice, which gives a flat fill without a second kind of view.
  return (
    <Pressable role="radio" aria-checked={isChosen} onPress={onPress}>
      <LinearGradient
        colors={isChosen ? [blue, blue, paleBlue] : [veiledBlue, veiledBlue]}
        start={{ x: 1, y: 0.6 }}
        end={{ x: 0.1, y: 0.5 }}
        style={[LanguageStyle.preStatusBoxView, styles.card, !isPregnant && styles.mirrored]}
      >
        <Image
          source={isPregnant ? pictures.ic_pregnant_p : pictures.ic_planner_p}
          resizeMode="contain"
          style={styles.picture}
        />
        <View style={[styles.words, isPregnant ? styles.fromRight : styles.fromLeft]}>
          <Text style={[LanguageStyle.pregStatusHeadText, words, { fontFamily: w500 }]}>
            {getString(language, `preg_status_${status}_1`)}
          </Text>
          <Text style={[LanguageStyle.pregStatusSubText, words, { fontFamily: w300, marginTop }]}>
            {getString(language, `preg_status_${status}_2`)}
          </Text>
        </View>
      </LinearGradient>
    </Pressable>
  );
}

/**
 * Shows the confirmed day between two signs, or a prompt with a calendar icon while there is none.
 * The whole row is the button in both cases, so a day already given can be changed.
 */
function LmpRow({ language, lmp, onPress }: { language: Language; lmp: Day; onPress(): void }) {
  const { w300, w500 } = facesOf(language);
  return (
    <Pressable role="button" style={[LanguageStyle.pickedLmpView, styles.row]} onPress={onPress}>
      {lmp ? (
        <>
          <Image source={pictures.ic_lmp_date} style={styles.sign} />
          <Text style={[styles.rowText, styles.lmp, { fontFamily: w500 }]}>
            LMP : {showDay(lmp, 'DD-MM-YYYY')}
          </Text>
          <Image source={pictures.ic_picked_lmp} style={styles.sign} />
        </>
      ) : (
        <>
          <CalendarIcon width={23} height={23} />
          <Text style={[styles.rowText, { fontFamily: w300 }]}>{sheetText(language, 'select_lmp_btn')}</Text>
        </>
      )}
    </Pressable>
  );
}

/**
 * The sizes passed through s follow the screen's scale; the bare numbers, such as the row's least
 * height of 44, do not.
 */
const styles = StyleSheet.create({
  cards: { gap: 25 },
  closed: { paddingBottom: 0, borderBottomLeftRadius: s(60), borderBottomRightRadius: s(60) },
  card: { alignItems: 'center' },
  mirrored: { flexDirection: 'row-reverse' },
  picture: { width: s(110), height: s(90) },
  words: { flex: 1, paddingVertical: 6 },
  fromRight: { marginRight: 30 },
  fromLeft: { marginLeft: 30 },
  row: { alignItems: 'center', gap: 8, minHeight: 44 },
  sign: { width: 25, height: 25 },
  rowText: { flex: 1, fontSize: normalize(13), color: black_new },
  lmp: { color: blue },
});
