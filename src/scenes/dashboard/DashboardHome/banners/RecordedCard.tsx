/*
 * Lays the state of the recorded workshop over its picture. recordedPhase gives a phase and the
 * time left from the record and a ticking clock, and the three phases checked here have their own
 * button: to book, to change the slot or to watch. No phase is stored, so the card can go from
 * waiting to running by the clock alone, without a new answer. In another phase only the dimmed
 * picture shows.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { PinkButton } from '@/components/PinkButton';
import { Text } from '@/components/Text';
import { wordedClock } from '@/domain/live';
import type { RecordedEvent } from '@/domain/records/classes';
import { recordedPhase } from '@/domain/workshops';
import { useNow } from '@/lib/useNow';
import { getString } from '@/texts/workshops';
import { AppColors, facesOf, normalize } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

import { BannerPicture } from './BannerSlide';
import { useBannerActions } from './useBannerActions';
import type { HomeUser } from '../../shared/homeUser';
import { LiveBadge } from '../pieces';

/** The recorded workshop: she books a time, waits for it, and watches. */
export function RecordedCard({ user, recorded }: { user: HomeUser; recorded: RecordedEvent }) {
  // msLeft is shown as the time until the recording opens while 'waiting', and as the time until
  // it expires while 'running'.
  const { phase, msLeft } = recordedPhase(recorded, useNow(1000));
  // openSlots gets 'No' for a first booking and 'Yes' for a change of slot. watch gets the trimmed
  // link, which is undefined when the record has none.
  const { openSlots, watch } = useBannerActions(user);
  const line = (key: 'request_recording_3' | 'request_recording_unlock_1') => (
    <Text style={[HomeStyle.eventStartText, { fontFamily: facesOf(user.language).w700 }]}>
      {getString(user.language, key)}
    </Text>
  );

  // The countdown comes as one string and is cut at ' : ' to give each part its own box: '01 : 05
  // : 09' makes three boxes with two colons between them. The separator has to match that of
  // wordedClock, spaces included, or the whole text lands in one box.
  return (
    <>
      <BannerPicture uri={recorded.small_image} />
      <View style={styles.layer}>
        {phase === 'unbooked' && (
          <>
            {line('request_recording_3')}
            <PinkButton title="Book now" onPress={() => void openSlots(recorded, 'No')} />
          </>
        )}
        {phase === 'waiting' && (
          <>
            {line('request_recording_unlock_1')}
            <View role="timer" style={styles.boxes}>
              {wordedClock(msLeft)
                .split(' : ')
                .map((part, index) => (
                  <Fragment key={index}>
                    {index > 0 && <Text style={[HomeStyle.timerColonTextRecordedEvent, styles.part]}>:</Text>}
                    <Text style={[HomeStyle.timerTextRecordedEvent, styles.part]}>{part}</Text>
                  </Fragment>
                ))}
            </View>
            <PinkButton title="Change Slot" onPress={() => void openSlots(recorded, 'Yes')} />
          </>
        )}
        {phase === 'running' && (
          <>
            <LiveBadge text="⦿ Live now" style={styles.live} />
            <PinkButton title="Click here to watch" onPress={() => watch(recorded.recorded_link_1?.trim())} />
            <Text style={HomeStyle.expireEventText}>Expire in {wordedClock(msLeft)}</Text>
          </>
        )}
      </View>
    </>
  );
}

/**
 * BLACK has to be a six-digit hex colour, since the 99 added to it is read as the alpha: 153 of
 * 255, or 60 per cent.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 14,
    paddingHorizontal: 14,
    backgroundColor: `${AppColors.BLACK}99`,
  },
  boxes: { flexDirection: 'row', alignItems: 'center' },
  part: { fontSize: normalize(13), color: AppColors.white_pure },
  live: { position: 'absolute', top: 6, right: 6 },
});
