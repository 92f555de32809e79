/*
 * Draws one workshop as a card whose main button depends on two facts: whether it is live and
 * whether a seat is held. The card keeps no state and loads nothing; presses go back to the parent
 * through onBook and onJoin. A live workshop sends the main button to onJoin, otherwise it calls
 * onBook.
 */
import { Image, ImageBackground, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { showDay } from '@/domain/day';
import type { WorkshopEvent } from '@/domain/records/classes';
import { hasSeat } from '@/domain/workshops';
import { scale } from '@/theme';
import { LandingScreenStyle as sheet } from '@/theme/sheets/LandingScreenStyle';

import { Badge, ButtonFace, When } from './pieces';

/**
 * The parent decides isLive and zone; the card works out for itself only whether a seat is held.
 */
interface Props {
  workshop: WorkshopEvent;
  isLive: boolean;
  zone: string;
  onBook(): void;
  /** Also the way to another time. */
  onJoin(): void;
}

/** The next workshop on a large picture. */
export function WorkshopPicture({ workshop, isLive, zone, onBook, onJoin }: Props) {
  // Live wins over booked: with a seat held and the workshop running this is false, so the button
  // is pink and says 'Click to join'. It also hides the button for another time, which needs a
  // workshop neither live nor booked.
  const isBooked = hasSeat(workshop) && !isLive;
  // The empty default keeps the text for When a string: without a start time the && yields '' and
  // the line is left out, instead of showing the zone alone.
  const { event_start_time = '' } = workshop;
  return (
    <ImageBackground source={pictures.ic_workshop_new_session} style={styles.card} imageStyle={styles.ground}>
      <View style={sheet.EventViewConatiner}>
        <Text style={sheet.EventHeaderText}>{workshop.title}</Text>
        <Text style={sheet.EventSubHeaderText}>By Tavomi</Text>
        <View style={sheet.EventScheduleContainer}>
          <When sign="clock" text={event_start_time && `${event_start_time}  ${zone}`} />
          <When sign="day" text={showDay(workshop.start_date, 'DD/MM/YYYY')} />
        </View>
        <View style={sheet.EventButtonContiner}>
          <Pressable role="button" style={sheet.EventBookButtonContiner} onPress={isLive ? onJoin : onBook}>
            <ButtonFace
              title={isLive ? 'Click to join' : isBooked ? 'Seat booked' : 'Book Now'}
              ground={isBooked ? 'green' : 'pink'}
            />
          </Pressable>
          {!isLive && !isBooked && (
            <Pressable
              role="button"
              aria-label="Change Time"
              style={[sheet.EventEditTimeButton, styles.change]}
              onPress={onJoin}
            >
              <Image source={pictures.EditTime} style={sheet.EventEditTimeIcon} />
            </Pressable>
          )}
        </View>
      </View>
      <Badge text={isLive ? '⦿ Live Now' : ''} />
    </ImageBackground>
  );
}

/**
 * The top padding grows with scale, which keeps the texts below the upper part of the picture.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 15, marginTop: 16, padding: 8, paddingTop: scale(112) },
  ground: { width: '100%', height: '100%', borderRadius: 12 },
  change: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
