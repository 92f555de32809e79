/*
 * Bundles the titles, heading, card and footer of one appearance of the batch page into a single
 * object, so the page can swap the whole look without knowing its parts. The card adapts a batch
 * to the shared BatchCard and keeps for itself only whether it is open; ticks and submission go
 * back to the page through callbacks.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { GradientButton } from '@/components/GradientButton';
import { Text } from '@/components/Text';
import { scale } from '@/theme';
import { ChnageBatchStyle as sheet } from '@/theme/sheets/ChnageBatchStyle';

import { classTimes } from './classTimes';
import type { BatchLook, CardProps } from './look';
import { BatchCard, ClassLines, morningColors } from '../shared/BatchCard';

const Heading = ({ title }: { title: string }) => (
  <View style={[sheet.HeaderConatiner, styles.heading]}>
    <Text style={sheet.title} role="heading">
      {title}
    </Text>
    <Text style={sheet.Description}>( Select any one batch )</Text>
  </View>
);

/**
 * `hours` arrives with its own leading space and brackets, or empty, so it is simply appended. A
 * yoga class is headed by its teacher and a weekly one by its description, with the teacher moved
 * into the details. `classTimes` gets no weekday here: an undated class shows just its hours, and
 * a yoga class's weekday travels separately.
 */
function Card({ kind, name, hours, classes, isTicked, onPress }: CardProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <BatchCard
      {...morningColors}
      sheet={sheet}
      header={name.toUpperCase() + hours}
      isTicked={isTicked}
      isOpen={isOpen}
      toggleText={isOpen ? 'Close' : 'View schedule'}
      onPress={onPress}
      onToggle={() => setOpen(!isOpen)}
    >
      {classes.map((item, index) => (
        <ClassLines
          key={index}
          sheet={sheet}
          time={classTimes(item)}
          {...(kind === 'yoga'
            ? { name: item.teacher_name, weekday: item.day_name, details: [item.designation] }
            : { name: item.description, details: [item.teacher_name, item.designation] })}
        />
      ))}
    </BatchCard>
  );
}

const Footer = ({ onSubmit }: { onSubmit(): void }) => (
  <View style={sheet.FooterConatiner}>
    <GradientButton
      title="Submit"
      style={[sheet.DoneButton, styles.submit]}
      textStyle={sheet.DoneText}
      onPress={onSubmit}
    />
  </View>
);

/** Yellow cards, each with a box to tick. */
export const changeLook: BatchLook = {
  titles: { yoga: 'Daily Live Yoga Class', weekly: 'Weekly Expert Session' },
  Heading,
  Card,
  Footer,
};

/**
 * `submit` comes after the sheet's button style and so overrides its padding; the minimum height
 * and centring then set the button's size.
 */
const styles = StyleSheet.create({
  // In line with the cards.
  heading: { marginHorizontal: scale(12) },
  submit: { minHeight: 44, minWidth: 160, justifyContent: 'center', paddingVertical: 0 },
});
