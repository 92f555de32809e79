/*
 * Draws one session entry over a background picture, with its title, host, time, date, main button
 * and badge. What the entry is decides the picture, the wording and the colour of the button, and
 * whether a second button for changing the time appears. Both presses are left to the parent, so
 * this card never decides where they lead.
 */
import { Image, ImageBackground, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { scale } from '@/theme';
import { LandingScreenStyle as sheet } from '@/theme/sheets/LandingScreenStyle';

import { Badge, CardButton, When } from './pieces';
import { actionOf, canChangeTime, type SessionEntry } from './sessions';

interface Props {
  entry: SessionEntry;
  isPlanner: boolean;
  /**
   * Written after the start time with a space between, and left out together with it.
   */
  zone: string;
  /** Of the main button. */
  onAct(): void;
  /**
   * Can be called only while canChangeTime accepts the entry, since the button is not drawn
   * otherwise.
   */
  onChangeTime(): void;
}

/** A workshop or a class on a large picture. */
export function PictureCard({ entry, isPlanner, zone, onAct, onChangeTime }: Props) {
  const { kind, start, isLive, isBooked, isOff } = entry;
  // Picked by kind, so a new kind needs a picture here too. Only the yoga picture depends on
  // whether she is a planner.
  const picture = {
    workshop: pictures.ic_workshop_new_session,
    yoga: isPlanner ? pictures.ic_session_two : pictures.ic_yoga_planner_session,
    weekly: pictures.ic_expert_new_session,
  }[kind];

  // Being live outranks being booked: a booked workshop has a green button until it is live, then
  // a pink one that says "Click to join". Live classes keep the wording of actionOf. On a day off,
  // or without a start, the clock gets an empty text while the date is still passed on.
  return (
    <ImageBackground source={picture} style={styles.card} imageStyle={styles.ground}>
      <View role="group" aria-label={entry.title} style={sheet.EventViewConatiner}>
        <Text style={sheet.EventHeaderText}>{entry.title}</Text>
        <Text style={sheet.EventSubHeaderText}>{entry.by}</Text>
        <View style={sheet.EventScheduleContainer}>
          <When sign="clock" text={isOff || !start ? '' : `${start} ${zone}`} />
          <When sign="calendar" text={entry.date} />
        </View>
        <View style={[sheet.EventButtonContiner, styles.buttons]}>
          <CardButton
            title={kind === 'workshop' && isLive ? 'Click to join' : actionOf(entry)}
            ground={isBooked && !isLive ? 'green' : 'pink'}
            style={styles.main}
            onPress={onAct}
          />
          {canChangeTime(entry) && (
            <Pressable
              role="button"
              aria-label="Change Time"
              style={[sheet.EventEditTimeButton, styles.change]}
              onPress={onChangeTime}
            >
              <Image source={pictures.EditTime} style={sheet.EventEditTimeIcon} />
            </Pressable>
          )}
        </View>
      </View>
      <Badge text={entry.badge} />
    </ImageBackground>
  );
}

/**
 * The large top padding keeps the upper part of the picture free of text.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 15, marginTop: 16, padding: 8, paddingTop: scale(112) },
  ground: { width: '100%', height: '100%', borderRadius: 12 },
  buttons: { gap: 6 },
  main: { flex: 1 },
  change: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
