/*
 * Draws a batch as a gradient card with a tickable head, a button that unfolds it and, when open,
 * the classes given as children. It holds no state: the screen passes isTicked and isOpen and
 * changes them in onPress and onToggle. The sheet comes in as a prop too, so screens with
 * different sheets can share the same structure. ClassLines draws one class and is meant to be
 * passed as a child.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { TapArea } from '@/components/TapArea';
import { Text } from '@/components/Text';
import { AppColors } from '@/theme';
import type { ChnageBatchStyle } from '@/theme/sheets/ChnageBatchStyle';
import type { YogaScheduleBatchStyle } from '@/theme/sheets/YogaScheduleBatchStyle';

/**
 * Read-only and of two entries, so a plain string array of unknown length is refused by the type.
 */
type Gradient = readonly [top: string, bottom: string];

/**
 * The colours that set one batch apart, kept as a type of their own so that data can carry them
 * and be spread into the card.
 */
export interface BatchColors {
  /**
   * Colours the header text, the border of the tick box and, once ticked, its filling.
   */
  headerColor: string;
  /** Of the card, and of its button. */
  color: Gradient;
  /**
   * Fills the button that unfolds the classes.
   */
  linerColor: Gradient;
}

/**
 * The last two hex digits of color are the opacity: 61 is 97 of 255, about 38%, and 14 is 20 of
 * 255, about 8%, so the card fades downwards.
 */
export const morningColors: BatchColors = {
  headerColor: AppColors.accent14,
  color: ['#FDD84961', '#FDD84914'],
  linerColor: ['#FEA858', '#F78F2E'],
};

/**
 * A union, so the components can use only style names that both sheets have.
 */
type Sheet = typeof ChnageBatchStyle | typeof YogaScheduleBatchStyle;

interface Props extends BatchColors {
  sheet: Sheet;
  header: string;
  isTicked: boolean;
  isOpen: boolean;
  /** Of the button that unfolds the classes, and folds them again. */
  toggleText: string;
  /**
   * Goes to the card and to its head alike. The innermost pressable takes a touch, so a tap on the
   * head calls it once.
   */
  onPress(): void;
  /**
   * The button lies inside the card's tap area but takes its own touches, so unfolding does not
   * tick the batch.
   */
  onToggle(): void;
  /** Its classes. */
  children: ReactNode;
}

/** A batch to tick, by a tap anywhere on it; its classes unfold beneath. */
export function BatchCard({ sheet, header, headerColor, isTicked, isOpen, onPress, ...props }: Props) {
  // The head carries the radio role and the checked state, which gives screen readers a control to
  // name; the tap area around it merely widens the target.
  return (
    <TapArea onPress={onPress}>
      <LinearGradient colors={props.color} style={[sheet.MorningConatiner, styles.card]}>
        <Pressable
          role="radio"
          aria-checked={isTicked}
          style={[sheet.MorningHeader, styles.head]}
          onPress={onPress}
        >
          <Text style={[sheet.Header, styles.header, { color: headerColor }]}>{header}</Text>
          <View
            style={[styles.box, { borderColor: headerColor }, isTicked && { backgroundColor: headerColor }]}
          >
            {isTicked && <LineIcon name="check" size={16} strokeWidth={3} color={AppColors.white_pure} />}
          </View>
        </Pressable>
        <Pressable
          role="button"
          aria-expanded={isOpen}
          style={[sheet.ScheduleButton, styles.toggle]}
          onPress={props.onToggle}
        >
          <LinearGradient colors={props.linerColor} style={styles.fill}>
            <Text style={sheet.ScheduleButtonText}>{props.toggleText}</Text>
          </LinearGradient>
        </Pressable>
        {isOpen && <View style={sheet.ScheduleDetailsContainer}>{props.children}</View>}
      </LinearGradient>
    </TapArea>
  );
}

interface LinesProps {
  sheet: Sheet;
  name?: string;
  /**
   * Left out or empty, it draws nothing: the double negation yields false, where a bare empty
   * string would land outside a Text.
   */
  weekday?: string;
  /**
   * Missing and empty entries are dropped before drawing, so ['Trainer', undefined] makes one line
   * and no gap.
   */
  details: (string | undefined)[];
  time: string;
}

/** One class of a batch. */
export const ClassLines = ({ sheet, name, weekday, details, time }: LinesProps) => (
  <View style={sheet.ScheduleDetailsTextContainer}>
    <View style={sheet.listHeader}>
      <Text style={[sheet.scheduleHeader, styles.header]}>{name}</Text>
      {!!weekday && <Text style={sheet.scheduleWeek}>{weekday}</Text>}
    </View>
    {details.filter(Boolean).map((detail, place) => (
      <Text key={place} style={sheet.scheduleDetail}>
        {detail}
      </Text>
    ))}
    <Text style={sheet.scheduleTime}>{time}</Text>
  </View>
);

/**
 * In toggle, overflow has to be hidden, or the square corners of the gradient inside would cover
 * the rounded ones.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 0 },
  head: { minHeight: 44, gap: 8, marginTop: 10 },
  header: { flexShrink: 1 },
  box: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 8,
  },
  toggle: { overflow: 'hidden', marginTop: 2, marginBottom: 14, borderRadius: 16 },
  fill: { alignSelf: 'stretch', minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
