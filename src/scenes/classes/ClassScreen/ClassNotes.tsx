/*
 * Draws the notes for a class screen in one of three forms: a dark box, a panel that unfolds, or
 * an open card. The last two share the same body, while the dark box makes a shorter one of its
 * own. All of them take their text keys by the kind of class and look them up in the user's
 * language. What happens on a press for the video or for support is handed in by the caller.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { LineIcon, type LineIconName } from '@/components/illustrations/LineIcon';
import { PointedHeading } from '@/components/PointedHeading';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import type { Kind } from '@/domain/liveClasses';
import { getString } from '@/texts/classSchedule';
import { AppColors, AppFonts, facesOf, lifted, scale } from '@/theme';
import { WeeklyScheduleStyle } from '@/theme/sheets/WeeklyScheduleStyle';
import { YogaScheduleStyle as sheet } from '@/theme/sheets/YogaScheduleStyle';

import type { ClassPage } from './pages';

/**
 * These are keys for getString, in the order in which they are shown. The dark box takes the first
 * two, so whatever matters there has to lead the list. "as const" keeps the keys as literal types
 * instead of plain strings.
 */
const lines = {
  yoga: ['yoga_header_one', 'yoga_header_two', 'yoga_header_three', 'yoga_header_four'],
  weekly: ['weekly_header_one', 'weekly_header_two'],
} as const;
const lineStyles = { yoga: sheet.TextCoantiner, weekly: WeeklyScheduleStyle.InfoHeaderText };
/**
 * The second shade also colours the arrows before the lines, so changing it alters more than the
 * gradient.
 */
const orange = ['#FEA858', '#F78F2E'] as const;
const blue = ['#3F7BB0', '#2F6496'] as const;

interface Props {
  kind: Kind;
  language: Language;
  /** Absent without a video. */
  onWatch?(): void;
  /**
   * Offered only beside the video button, so without onWatch this is never called from the notes.
   */
  onSupport(): void;
}

/** What she should know before her first class. */
export function ClassNotes({ form, ...props }: Props & { form: ClassPage['notes'] }) {
  // Two forms are named here, and whatever else the page asks for ends in the open card below. A
  // new form therefore needs its own branch ahead of that return.
  if (form === 'important') return <ImportantNote {...props} />;
  if (form === 'folded') return <HowToAttend {...props} />;
  return (
    <View style={[sheet.Continer, styles.card]}>
      <Notes {...props} />
    </View>
  );
}

/**
 * Starts folded, and the notes are mounted only while it is open. The "Class schedule" heading
 * stands outside the card, so it stays in view either way; the other two forms don't draw it.
 */
function HowToAttend(props: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <View style={[sheet.Continer, styles.card]}>
        <Pressable role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
          <LinearGradient colors={orange} style={styles.bar}>
            <Text style={[styles.heading, { fontFamily: facesOf(props.language).w500 }]}>
              {getString(props.language, 'how_to_attend')}
            </Text>
            <View style={isOpen && styles.turned}>
              <LineIcon name="down" size={20} color={AppColors.white_pure} />
            </View>
          </LinearGradient>
        </Pressable>
        {isOpen && <Notes {...props} />}
      </View>
      <PointedHeading style={styles.schedule}>Class schedule</PointedHeading>
    </>
  );
}

/**
 * The lines are always drawn, but the question and both buttons depend on onWatch: without a video
 * the support button goes too. The font faces are chosen by language like the texts, and stand
 * after the sheet's styles so that they win. The button labels are fixed English and don't follow
 * the language.
 */
function Notes({ kind, language, onWatch, onSupport }: Props) {
  const { w400, w500 } = facesOf(language);
  return (
    <View style={styles.content}>
      {lines[kind].map((key) => (
        <View key={key} style={styles.line}>
          <LineIcon name="right" size={16} color={orange[1]} />
          <Text style={[lineStyles[kind], styles.text, { fontFamily: w400 }]}>
            {getString(language, key)}
          </Text>
        </View>
      ))}
      {onWatch && (
        <>
          <Text style={[sheet.watchVideoTitleText, { fontFamily: w500 }, styles.question]}>
            {getString(language, 'watch_video_text')}
          </Text>
          <View style={styles.buttons}>
            <Choice icon="play" label="Watch Video" onPress={onWatch} />
            <Choice icon="chat" label="Yoga Support" onPress={onSupport} />
          </View>
        </>
      )}
    </View>
  );
}

/**
 * Shows at most two lines: of the four for yoga the last two are dropped, while weekly classes
 * have just two and lose none. It leaves onWatch and onSupport unused, so this form has no
 * buttons.
 */
const ImportantNote = ({ kind, language }: Props) => (
  <View style={[styles.card, styles.content, styles.dark]}>
    <Text role="heading" style={styles.tag}>
      Important Note
    </Text>
    {lines[kind].slice(0, 2).map((key) => (
      <Text key={key} style={[styles.light, { fontFamily: facesOf(language).w400 }]}>
        ○ {getString(language, key)}
      </Text>
    ))}
  </View>
);

/**
 * The share of the row sits on the Pressable, not on the gradient inside, so two of these split
 * the width evenly whatever the length of their labels.
 */
const Choice = ({ icon, label, onPress }: { icon: LineIconName; label: string; onPress(): void }) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.half, pressed && styles.pressed]}
  >
    <LinearGradient colors={blue} style={styles.button}>
      <LineIcon name={icon} size={18} color={AppColors.white_pure} />
      <Text style={[sheet.DemoButtonText, styles.label]}>{label}</Text>
    </LinearGradient>
  </Pressable>
);

/**
 * overflow: 'hidden' on the card clips the square gradient bar to the rounded corners. The bar and
 * the buttons have a minimum height, not a fixed one, so they can grow when a text wraps.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: scale(20), borderRadius: scale(16), overflow: 'hidden', ...lifted(2) },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: scale(16),
  },
  heading: { flexShrink: 1, fontSize: scale(15), lineHeight: scale(23), color: AppColors.white_pure },
  turned: { transform: [{ rotate: '180deg' }] },
  schedule: { marginTop: scale(18), marginHorizontal: scale(20) },
  content: { gap: 10, padding: scale(16) },
  line: { flexDirection: 'row' },
  text: { flex: 1, marginTop: -3, lineHeight: scale(22) },
  question: { fontSize: scale(14), lineHeight: scale(22), marginTop: 4 },
  buttons: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
  button: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 16,
  },
  pressed: { opacity: 0.75 },
  label: { marginLeft: 0, fontSize: scale(13) },
  dark: { marginTop: 12, backgroundColor: AppColors.borderP },
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 8,
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: scale(12),
    color: AppColors.borderP,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  light: { fontSize: scale(13), lineHeight: scale(21), color: AppColors.WHITE },
});
