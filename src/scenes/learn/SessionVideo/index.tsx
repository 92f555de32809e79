/*
 * Puts the page of a streamed session together. useWorkshop brings the workshop, its failure and
 * its end, and the category found there goes on to the intro, the poll and the chat. The player is
 * mounted only once the workshop is there and the intro has no layer left; its progress runs
 * through checkNearEnd, which reports the end and opens the dialog. Leaving by Back before the end
 * hands the position and the chat's socket to the small player.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { LightStatusBar } from '@/components/bars/LightStatusBar';
import { ToolBarMainBook } from '@/components/bars/ToolBarMainBook';
import { Outline } from '@/components/illustrations/LineIcon';
import { AboveKeyboard } from '@/components/pages/AboveKeyboard';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { elapsedSince, streamOrigin } from '@/domain/playback';
import { miniPlayerRef } from '@/features/video/miniPlayerRef';
import { expandOutline, muteOutline, soundOutline } from '@/features/video/outlines';
import { StreamNotice } from '@/features/video/StreamNotice';
import { StreamPlayer, type StreamPlayerHandle } from '@/features/video/StreamPlayer';
import { useHardwareBack } from '@/lib/useHardwareBack';
import { useIsInFront } from '@/lib/useIsInFront';
import { useNow } from '@/lib/useNow';
import { openOutside } from '@/platform/links';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

import { ChatPanel } from './ChatPanel';
import { EndedDialog } from './EndedDialog';
import { IntroVideoPlayer } from './IntroVideoPlayer';
import { Poll } from './Poll';
import { useChat } from './useChat';
import { useFullScreen } from './useFullScreen';
import { useIntro } from './useIntro';
import { usePoll } from './usePoll';
import { useWorkshop } from './useWorkshop';
import { VideoButton } from './VideoButton';
import { helpline, utcTime } from './workshopRules';

const people =
  'M9 11A3.3 3.3 0 1 0 9 4.4A3.3 3.3 0 0 0 9 11ZM2.8 19.5C2.8 16.2 5.5 14 9 14S15.2 16.2 15.2 19.5M15.6 11A3.1 3.1 0 1 0 14.8 5M17.4 14.3C19.7 14.9 21.2 16.8 21.2 19.5';
const headset =
  'M4.5 15V12A7.5 7.5 0 0 1 19.5 12V15M4.5 13H7.5V18.5H4.5V13M16.5 13H19.5V18.5H16.5V13M18 18.5Q18 21 13 21';
const chatOutline = 'M4 5H20V16.5H11L6.5 20V16.5H4V5M8 10.7H8.1M12 10.7H12.1M16 10.7H16.1';

/** A workshop or class that plays as if it were live: everybody sees the same moment of it. */
export default function SessionVideo({ navigation, route }: ScreenProps<'SessionVideo'>) {
  const spoken = useSpoken();
  const { title = '', starttime, userLeadKey, resumeTime, ...params } = route.params ?? {};
  const { workshop, failure, load, ended, streamEnded } = useWorkshop(
    params.externalRecordedWorkshopCategory,
  );
  // The loaded workshop's category wins; until it is there, or when it is empty, the one from the
  // route serves.
  const category = workshop?.category || params.externalRecordedWorkshopCategory || '';
  const intro = useIntro(workshop, category, starttime);
  // While the clip or the poll is up, handleBackPress does nothing.
  const hasLayer = intro.layer === 'clip' || intro.layer === 'poll';
  // The first argument turns true once loading has brought either a workshop or a failure.
  const poll = usePoll(!!workshop || !!failure, category);
  const chat = useChat(workshop, category, !!ended, userLeadKey);
  const { isFull, isWide, handleFullScreen } = useFullScreen();

  // What lies over the page would lie over any that she has opened since.
  const isInFront = useIsInFront();

  const player = useRef<StreamPlayerHandle>(null);
  const [muted, setMuted] = useState(false);
  const [isChatOpen, setChatOpen] = useState(true);
  // Kept apart from ended, so that she can hide the dialog and stay on the page of a finished
  // session.
  const [isDialogOpen, setDialogOpen] = useState(false);
  // Each new time renders the page again, so that writing and the helpline can open or close
  // without a touch. Without a running workshop no interval is asked for.
  const now = useNow(workshop && !ended ? 2000 : null).getTime();

  const url = workshop?.workshop_videos?.[0]?.url ?? '';
  const origin = starttime && streamOrigin(starttime);

  // What played in the small window goes on here.
  useEffect(() => {
    // Waits for the workshop, so the small window isn't told to hide while this page is still
    // loading.
    if (workshop) miniPlayerRef.current.hideMiniPlayer();
  }, [workshop]);

  const checkNearEnd = (position: number, duration: number) => {
    // A duration below 1 isn't a usable length: at 0 of 0 the rest would be 0 and would count as
    // the end. With a duration of 3600, position 3598.5 leaves 1.5 and goes on, while 3599.2
    // leaves 0.8 and ends it. Once ended is "stream", further reports are ignored, so a dialog
    // that she has hidden doesn't open again.
    if (duration < 1 || duration - position > 1 || ended === 'stream') return;
    streamEnded();
    setDialogOpen(true);
  };

  const handleBackPress = () => {
    if (hasLayer) return;
    // Without an address there is nothing to play on, and after the end nothing is left to play;
    // in both cases she just goes back.
    if (url && !ended) {
      const due = origin ? elapsedSince(origin, Date.now()) : null;
      // The player's own position comes first. A position of 0 counts as none, as before playback
      // has begun, and then the time since the start is used, then resumeTime, then 0. So 312 from
      // the player is passed on as it is, while 0 with 754 due becomes 754. capturedAtMs records
      // the moment to which the position belongs.
      miniPlayerRef.current.showMiniPlayer({
        videoUrl: url,
        positionSec: player.current?.getCurrentTime() || (due ?? resumeTime ?? 0),
        capturedAtMs: Date.now(),
        starttime: starttime ?? '',
        externalRecordedWorkshopCategory: category,
        socket: chat.handOver(),
        videoTitle: title,
        redirectionType: 'actual',
      });
    }
    // Comes last: once the page is unmounted, the player's ref is empty and its position can't be
    // read any more.
    navigation.goBack();
  };
  // Another page may lie over it. It listens on all the same, so that its dialogs stay the newer ones.
  useHardwareBack(() => isInFront && handleBackPress());

  // Hiding the chat unmounts the panel, but the messages stay, since useChat belongs to the page.
  const isChatShown = !!workshop && !ended && isChatOpen;
  const help = workshop && !ended ? helpline(workshop, now) : undefined;
  // Needs both the workshop's "Yes" and its start: with a start at 10:00:00 it is false at
  // 09:59:59 and true from 10:00:00 on. A start that can't be read counts as 0, so then
  // chat_status alone decides.
  const canWrite = workshop?.chat_status === 'Yes' && now >= (utcTime(workshop.start_date_time) ?? 0);

  // The clip, the poll and the dialog are shown only while this page is in front. The bar
  // disappears at the end, but the player stays mounted behind the dialog.
  return (
    <SafeAreaView style={[styles.fill, isFull ? styles.dark : styles.page]}>
      {isFull && <LightStatusBar />}
      {!isFull && (
        <ToolBarMainBook
          titleName={title}
          leftImage={pictures.arrow_left}
          onLeftImagePress={handleBackPress}
        />
      )}
      <AboveKeyboard style={[styles.fill, isWide && styles.beside]}>
        <View style={(isFull || !isChatShown) && styles.stage}>
          <View style={[styles.video, isFull && styles.fill]}>
            {workshop && intro.layer === 'none' && (
              <>
                <StreamPlayer
                  ref={player}
                  sourceUri={url}
                  muted={muted}
                  startTimeUtc={origin}
                  resumePolicy="prefer-start"
                  isFullScreen={isFull}
                  onProgressSec={checkNearEnd}
                />
                <View style={styles.chips}>
                  {!!workshop.live_status_tag && (
                    <View style={[styles.chip, styles.live]}>
                      <View style={styles.dot} />
                      <Text style={styles.chipText}>{workshop.live_status_tag}</Text>
                    </View>
                  )}
                  <View
                    style={styles.chip}
                    role="img"
                    aria-label={spoken('{{count}} viewers', { count: chat.viewers })}
                  >
                    <Outline d={people} size={14} color={AppColors.white_pure} />
                    <Text style={styles.chipText}>{chat.viewers}</Text>
                  </View>
                </View>
              </>
            )}
            <StreamNotice error={failure} waiting={!workshop && 'Buffering…'} onRetry={load} />
          </View>
          {!ended && (
            <View style={styles.bar}>
              {title === 'Dodador Workshop' && (
                <>
                  {help && (
                    <VideoButton
                      isNamed
                      label="Helpline"
                      d={headset}
                      onPress={() => void openOutside(help)}
                    />
                  )}
                  <VideoButton
                    isNamed
                    label="Chat"
                    d={chatOutline}
                    onPress={() => setChatOpen(!isChatOpen)}
                  />
                </>
              )}
              <View style={styles.fill} />
              <VideoButton
                label={muted ? spoken('Unmute') : spoken('Mute')}
                d={muted ? muteOutline : soundOutline}
                onPress={() => setMuted(!muted)}
              />
              <VideoButton
                label={isFull ? spoken('Leave full screen') : spoken('Full screen')}
                d={expandOutline}
                onPress={handleFullScreen}
              />
            </View>
          )}
        </View>
        {isChatShown && (
          <ChatPanel {...chat} canWrite={canWrite} style={isWide ? styles.chatBeside : styles.chatBelow} />
        )}
      </AboveKeyboard>
      {isInFront && intro.layer === 'clip' && (
        <IntroVideoPlayer url={workshop?.clip ?? ''} onEnd={intro.clipEnded} />
      )}
      {isInFront && intro.layer === 'poll' && (
        <Poll {...poll} onSubmit={intro.submit} onClose={intro.close} />
      )}
      <EndedDialog
        visible={isInFront && isDialogOpen}
        onHide={() => setDialogOpen(false)}
        onLeave={() => {
          // Closes the dialog itself and goes back directly, not through handleBackPress, so
          // nothing is handed to the small player.
          setDialogOpen(false);
          navigation.goBack();
        }}
      />
    </SafeAreaView>
  );
}

/**
 * stage lets the video's side take the free height and centre itself when the chat is hidden or
 * the screen is full. The chips lie over the player but let touches through to it. In the wide
 * layout the chat takes 37% of the row.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { backgroundColor: AppColors.WHITE },
  dark: { backgroundColor: AppColors.BLACK },
  beside: { flexDirection: 'row' },
  stage: { flex: 1, justifyContent: 'center' },
  video: { width: '100%', minHeight: 200, justifyContent: 'center', backgroundColor: AppColors.BLACK },
  chips: { position: 'absolute', top: 10, left: 10, flexDirection: 'row', gap: 8, pointerEvents: 'none' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  live: { backgroundColor: 'rgba(214, 20, 50, 0.75)' },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: AppColors.white_pure },
  chipText: { fontFamily: AppFonts.FONT_FAMILY_EN_700, fontSize: 12, color: AppColors.white_pure },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 10 },
  chatBelow: { flex: 1, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  chatBeside: { width: '37%' },
});
