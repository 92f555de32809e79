/*
 * Supplies one look for the choice of a batch: a heading, a card per batch and a submit footer,
 * handed out together as a single object. The choice itself lives with the caller. A card is told
 * through isTicked whether it is chosen and reports a press through onPress, and the footer passes
 * its press on in the same way. The one state kept here is whether a card's classes are unfolded.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { LineIcon, type LineIconName } from '@/components/illustrations/LineIcon';
import { PinkButton } from '@/components/PinkButton';
import { TapArea } from '@/components/TapArea';
import { Text } from '@/components/Text';
import { AppColors, AppFonts } from '@/theme';
import { NotificationStyle as sheet } from '@/theme/sheets/NotificationStyle';

import { classTimes } from './classTimes';
import type { BatchLook, CardProps } from './look';

/**
 * The hint borrows the heading's text style and then overrides its font and size. In a style array
 * the later entry wins, so styles.hint has to come second.
 */
const Heading = ({ title }: { title: string }) => (
  <View style={[sheet.personalInfoBox, styles.heading]}>
    <Text style={sheet.headLableText} role="heading">
      {title}
    </Text>
    <Text style={[sheet.headLableText, styles.hint]}>(select any one batch)</Text>
  </View>
);

/**
 * The name and the hours are joined without a separator because the hours bring their own leading
 * space. The button that unfolds the classes is a sibling of the TapArea, not a child, so pressing
 * it doesn't choose the batch. For her own batch the tag replaces the tick image, but onPress
 * stays attached, so the caller decides what such a press does.
 */
function Card({ name, hours, classes, isOwn, isTicked, onPress }: CardProps) {
  // Held per card, so several batches can stand open at once. A card starts folded, and forgets
  // that it was open when it is unmounted.
  const [isOpen, setOpen] = useState(false);
  return (
    <View>
      <TapArea
        style={[sheet.batchItemMainTouchView, styles.card, isTicked && styles.ticked]}
        onPress={onPress}
      >
        <Pressable
          role="radio"
          aria-checked={isTicked}
          style={[sheet.batchLabelContainer, styles.head]}
          onPress={onPress}
        >
          <Text style={[sheet.batchHeadTextNotification, styles.fill]}>{name + hours}</Text>
          {isOwn ? (
            <View style={sheet.selectedBatchTag}>
              <Text style={[sheet.selectedText, styles.small]}>selected</Text>
            </View>
          ) : (
            <Image
              source={pictures.ic_selected_language}
              style={sheet.selectViaImg}
              tintColor={isTicked ? AppColors.GREEN : AppColors.VERY_LIGHT_GRAY}
            />
          )}
        </Pressable>
        {isOpen &&
          classes.map((item, index) => (
            <View
              key={index}
              style={[
                sheet.scheduleItemMainTouchView,
                styles.lines,
                index === classes.length - 1 && styles.last,
              ]}
            >
              <Line icon="book" text={item.description} isBold />
              <Line icon="meditation" text={item.teacher_name} />
              <Line icon="star" text={item.designation} />
              <Line icon="clock" text={classTimes(item, item.day_name)} />
            </View>
          ))}
      </TapArea>
      <Pressable role="button" aria-expanded={isOpen} style={styles.toggle} onPress={() => setOpen(!isOpen)}>
        <View style={[sheet.showScheduleDropDown, styles.pill]}>
          <Text style={sheet.showScheduleText}>{isOpen ? 'close' : 'view schedule'}</Text>
        </View>
      </Pressable>
    </View>
  );
}

/**
 * A missing or empty text draws nothing, so no icon stands alone. The !! matters: without it an
 * empty string would reach React Native outside a Text instead of false.
 */
const Line = ({ icon, text, isBold }: { icon: LineIconName; text?: string; isBold?: boolean }) =>
  !!text && (
    <View style={sheet.batchSubView}>
      <LineIcon name={icon} size={16} strokeWidth={1.6} color={AppColors.DARL_GRAY} />
      <Text style={[sheet.liveYogaSubText, styles.line, isBold && styles.bold]}>{text}</Text>
    </View>
  );

/**
 * The button isn't disabled while nothing is ticked, so onSubmit has to cope with a press that
 * comes before a choice.
 */
const Footer = ({ onSubmit }: { onSubmit(): void }) => (
  <View style={[sheet.submitButtonBottomView, styles.footer]}>
    <PinkButton title="Submit" style={sheet.submitButton} textStyle={sheet.welcomeText} onPress={onSubmit} />
  </View>
);

/** Plain cards under pink headings; her own batch carries a tag. */
export const listingLook: BatchLook = {
  titles: { yoga: 'Daily live yoga', weekly: 'Weekly Expert Session' },
  Heading,
  Card,
  Footer,
};

/**
 * Used twice below: the card gets 22 of padding at its foot and the button is pulled up by 22,
 * which puts the button's middle on the card's edge. It must stand above the styles, as they read
 * it while the module loads.
 */
const toggleHeight = 44;

const styles = StyleSheet.create({
  heading: { marginBottom: 4, paddingLeft: 12, borderRadius: 10 },
  hint: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: 12 },
  card: { marginBottom: 0, paddingBottom: toggleHeight / 2 },
  ticked: { backgroundColor: AppColors.THEME_LIGHT },
  head: { alignItems: 'center', gap: 10, minHeight: 48, paddingHorizontal: 12 },
  fill: { flex: 1 },
  small: { fontSize: 12 },
  lines: { marginHorizontal: 12, paddingHorizontal: 0 },
  last: { borderBottomWidth: 0 },
  line: { flex: 1, color: AppColors.Search },
  bold: { fontFamily: AppFonts.FONT_FAMILY_BOLD },
  // Astride the card's lower edge, and on Android above it only while it is lifted higher.
  toggle: {
    alignSelf: 'center',
    height: toggleHeight,
    justifyContent: 'center',
    marginTop: -toggleHeight / 2,
    elevation: 4,
    boxShadow: 'none',
  },
  pill: { width: 'auto', minWidth: 112 },
  footer: { alignItems: 'center' },
});
