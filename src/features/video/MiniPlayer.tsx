/*
 * Goes on playing a handed stream in a small window that can be dragged about over the screen. The
 * gesture and the window's place and size come from useMiniWindow, while useStream decides where
 * playing starts and supplies what VideoView and StreamNotice show. Positions come back as whole
 * seconds, and each new second makes useRecord store a fresh record. Both buttons hide the window
 * through miniPlayerRef, and the expanding one then opens the session's screen.
 */
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';

import { Outline } from '@/components/illustrations/LineIcon';
import type { HandedStream } from '@/core/globalState';
import { openOverDashboard } from '@/core/navigation/navigationRef';
import { elapsedSince } from '@/domain/playback';
import { keep } from '@/lib/kept';
import { VideoView } from '@/platform/VideoView';
import { useSpoken } from '@/texts/spoken';
import { AppColors, scaleSize } from '@/theme';

import { MINI_PLAYER_STATE, miniPlayerRef } from './miniPlayerRef';
import { expandOutline } from './outlines';
import { StreamNotice } from './StreamNotice';
import { useMiniWindow } from './useMiniWindow';
import { useStream } from './useStream';

/** Writes down what plays in the window, once a second. */
function useRecord(stream: HandedStream, currentTime: number) {
  // A new second or another stream cancels the write that is still waiting. The same happens when
  // the window goes, so a second reached less than 250 ms before that is not stored and the record
  // before it stays.
  useEffect(() => {
    const { videoUrl, starttime, externalRecordedWorkshopCategory, videoTitle, redirectionType } = stream;
    // The handed position and its time of capture are left out, because the record carries its own
    // currentTime and updatedAt.
    const shown = { videoUrl, starttime, externalRecordedWorkshopCategory, videoTitle, redirectionType };
    const timer = setTimeout(() => {
      const record = { ...shown, currentTime, hasShownOnce: true, updatedAt: Date.now() };
      void keep(MINI_PLAYER_STATE, JSON.stringify(record));
    }, 250);
    return () => clearTimeout(timer);
  }, [stream, currentTime]);
}

/** A small window in which a class or workshop goes on while she looks at something else. */
export default function MiniPlayer({ stream }: { stream: HandedStream }) {
  const spoken = useSpoken();
  const { videoUrl, positionSec, capturedAtMs, starttime } = stream;
  const { area, size, pan, drag, shaped } = useMiniWindow();
  // Starts at the handed position, so a record written before the first report holds that and not
  // 0.
  const [second, setSecond] = useState(positionSec);
  useRecord(stream, second);
  const playing = useStream({
    uri: videoUrl,
    policy: 'furthest',
    clock: () => elapsedSince(starttime, Date.now()),
    // Counts the time since the capture as played. With 120 handed over and 3,700 ms gone by, it
    // gives 120 + 3 = 123. A phone clock that was set back would make the difference negative,
    // which counts as 0.
    handed: () => positionSec + Math.max(Math.floor((Date.now() - capturedAtMs) / 1000), 0),
    keepsPosition: false,
    retries: false,
    // Reports within the same second, such as 12.3 and 12.8, both set 12. React then sees no
    // change, and no further record is written for them.
    onPosition: (position) => setSecond(Math.floor(position)),
  });

  const { hideMiniPlayer } = miniPlayerRef.current;
  // The position isn't passed on to the screen; the last one written is in the kept record.
  const handleExpand = () => {
    hideMiniPlayer();
    const { videoTitle, externalRecordedWorkshopCategory } = stream;
    openOverDashboard('SessionVideo', { title: videoTitle, starttime, externalRecordedWorkshopCategory });
  };

  // A new playing.load changes the key, so React mounts a fresh VideoView. Until the picture may
  // be seen it is only made transparent, because leaving it out would unmount it.
  return (
    <View style={[styles.layer, area]}>
      <GestureDetector gesture={drag}>
        <Animated.View
          role="region"
          aria-label={spoken('Mini player')}
          style={[styles.window, size, { transform: pan.getTranslateTransform() }]}
        >
          <VideoView
            key={playing.load}
            {...playing.view}
            sharesSound
            onShape={shaped}
            style={[StyleSheet.absoluteFill, { opacity: playing.isShown ? 1 : 0 }]}
          />
          <StreamNotice
            isSmall
            error={playing.error}
            waiting={playing.isWaiting && 'Reconnecting....'}
            onRetry={playing.retry}
          />
          <RoundButton
            label={spoken('Close player')}
            d="M6 6L18 18M18 6L6 18"
            onPress={hideMiniPlayer}
            style={{ left: 4 }}
          />
          <RoundButton
            label={spoken('Expand player')}
            d={expandOutline}
            onPress={handleExpand}
            style={{ right: 4 }}
          />
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

interface ButtonProps {
  label: string;
  d: string;
  onPress(): void;
  style: { left: number } | { right: number };
}

/**
 * hitSlop widens the touch area by 8 on every side, so a button of 29 answers to touches over 45.
 */
const RoundButton = ({ label, d, onPress, style }: ButtonProps) => (
  <Pressable role="button" aria-label={label} hitSlop={8} onPress={onPress} style={[styles.button, style]}>
    <Outline d={d} size={16} color={AppColors.BLACK} />
  </Pressable>
);

/**
 * With box-none the layer takes no touches itself, so those beside the window reach the screen
 * beneath.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  window: {
    position: 'absolute',
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: AppColors.BLACK,
    boxShadow: '0 4px 14px rgba(0, 0, 0, 0.35)',
  },
  button: {
    position: 'absolute',
    top: 4,
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(29),
    height: scaleSize(29),
    borderRadius: scaleSize(15),
    backgroundColor: AppColors.white_pure,
  },
});
