/*
 * Lays out a session as a white card: texts at the left, picture at the right, and an optional
 * button and badge. The upper part is built once and then wrapped either in a pressable or in a
 * plain view, depending on whether the parent gave an onPress. The parent formats the date and
 * hours, which are shown as they come.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { AppColors, scale } from '@/theme';
import { LandingScreenStyle as sheet } from '@/theme/sheets/LandingScreenStyle';

import { Badge, CardButton, When, type ButtonProps } from './pieces';

/**
 * Callers may spread a whole session entry into these props; fields not named here are ignored.
 */
interface Props {
  title: string;
  date: string;
  hours: string;
  picture: ImageSourcePropType;
  badge?: string;
  /** Tells her that a press on the card leads to other times. */
  offersOtherTime?: boolean;
  /**
   * Handed on whole to CardButton; without it the card ends after its face.
   */
  button?: ButtonProps;
  /** Of the card above its button. */
  onPress?(): void;
  /** The lines under the title. */
  children: ReactNode;
}

/** A session on a white card, with its picture at the right. */
export function SessionCard({ title, badge, button, onPress, ...session }: Props) {
  // "Change Time" is only a hint without a handler of its own: a press on it counts as a press on
  // the card, so offersOtherTime makes sense only together with onPress.
  const face = (
    <>
      <View style={styles.texts}>
        <Text style={sheet.SessionName} numberOfLines={2}>
          {title}
        </Text>
        <Text style={sheet.SessionDetails} numberOfLines={3}>
          {session.children}
        </Text>
        <View style={styles.day}>
          <When sign="calendar" text={session.date} />
          {session.offersOtherTime && (
            <View style={sheet.EventTimeContainer}>
              <LineIcon name="clock" size={14} color={AppColors.THEME_PINK} />
              <Text style={[sheet.EventTimeText, styles.change]}>Change Time</Text>
            </View>
          )}
        </View>
        <When sign="clock" text={session.hours} />
      </View>
      <Image source={session.picture} style={sheet.SessionImage} />
    </>
  );
  // The button stands beside the pressable face, not inside it, so the two can lead to different
  // places. Without onPress the face is a plain view and is not announced as a button.
  return (
    <View role="group" aria-label={title} style={[sheet.SessionsConatiner, styles.card]}>
      {onPress ? (
        <Pressable role="button" style={styles.face} onPress={onPress}>
          {face}
        </Pressable>
      ) : (
        <View style={styles.face}>{face}</View>
      )}
      {button && <CardButton {...button} />}
      <Badge text={badge} />
    </View>
  );
}

/**
 * These come after the sheet's style and win wherever both set the same key. The fixed width keeps
 * cards equal in a sideways row, and the growing face pushes the buttons of cards of unequal text
 * to the same height.
 */
const styles = StyleSheet.create({
  card: {
    flex: undefined,
    flexBasis: 'auto',
    flexDirection: 'column',
    width: scale(300),
    gap: 10,
    padding: 12,
  },
  face: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1 },
  day: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 },
  change: { color: AppColors.THEME_PINK, textDecorationLine: 'underline' },
});
