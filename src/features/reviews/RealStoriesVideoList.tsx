/*
 * Shows a sideways list of film cards in which one card at a time plays, with a closing card that
 * shows a spinner or the call to action. `current` is the card whose turn it is; it moves on by a
 * timer through `goOn`, or follows her own scrolling through `scrolled`. The ref `movedByHer`
 * tells these two kinds of movement apart. Tapping a card sets `open`, which shows the large
 * player and halts the list.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  FlatList,
  Pressable,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { PlayCircleIcon } from '@/components/illustrations/PlayCircleIcon';
import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import { useInView } from '@/lib/useInView';
import { AppColors, AppFonts, scale, width_layout } from '@/theme';

import { videosOf } from './pages';
import { ReviewPreview } from './ReviewPreview';
import { StoryPlayer } from './StoryPlayer';
import { useMoving } from './useMoving';
import { useRatio } from './useRatio';
import type { ReviewPages } from './useReviewPages';

interface Props {
  pages: ReviewPages;
  /** Of the card after the last film. */
  ctaText: string;
  onPressCta(): void;
}

// Two and a half cards fill the window.
const gap = scale(12);
/**
 * For a window of 390 and a gap of 12: (390 - 24) / 2.5 = 146.4, so 146 wide, and a stride of 158.
 */
const cardWidth = Math.floor((width_layout(100) - 2 * gap) / 2.5);
const stride = cardWidth + gap;
const usualRatio = 2 / 3;
/**
 * Milliseconds that each card has before the next one's turn.
 */
const turn = 10_000;

/** Films of mothers who were with us, side by side; one after the other plays without sound, a tap opens it large. */
export function RealStoriesVideoList({ pages, ctaText, onPressCta }: Props) {
  const section = useRef<View>(null);
  const list = useRef<FlatList>(null);
  const [current, setCurrent] = useState(0);
  const { isMoving, moved } = useMoving();
  const [open, setOpen] = useState<number | null>(null);
  const isInView = useInView(section);
  const videos = videosOf(pages.items);
  // The closing card is at least as high as the last film's card. The hook must run on each
  // render, so it stands above the early return and copes with an empty list.
  const endHeight = cardWidth / (useRatio(videos.at(-1)?.thumbnailUri ?? '') ?? usualRatio);
  // One condition for both the timer and the playing card, so neither goes on while she scrolls,
  // looks elsewhere or has a film open.
  const isRunning = isInView && !isMoving && open === null;

  // An effect event reads the latest `current` and `videos` without being a dependency of the
  // timer. After the last film it starts over: with five, (4 + 1) % 5 = 0.
  const goOn = useEffectEvent(() => {
    const next = (current + 1) % videos.length;
    // Must come before the scroll, whose own events would otherwise be taken for hers and change
    // `current`.
    movedByHer.current = false;
    setCurrent(next);
    list.current?.scrollToOffset({ offset: next * stride });
  });
  const hasNext = videos.length > 1;
  // `current` as a dependency starts the next turn. `hasNext` stands in for the length, so that a
  // newly loaded page does not restart a turn already under way.
  useEffect(() => {
    if (!isRunning || !hasNext) return;
    const timer = setTimeout(() => goOn(), turn);
    return () => clearTimeout(timer);
  }, [isRunning, hasNext, current]);

  /** Where the list goes by itself, the card whose turn it is may not reach its beginning. */
  const movedByHer = useRef(true);
  const scrolled = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // With a stride of 158, an offset of 320 gives 2.03 and so card 2.
    const place = Math.round(nativeEvent.contentOffset.x / stride);
    moved(() => {
      // The clamp is needed because a bounce at the start gives a negative place and the closing
      // card one past the last film.
      if (movedByHer.current) setCurrent(Math.min(Math.max(place, 0), videos.length - 1));
      movedByHer.current = true;
    });
  };

  if (videos.length === 0) {
    return (
      <View style={styles.waiting}>
        <Spinner />
      </View>
    );
  }
  return (
    <View ref={section} collapsable={false}>
      <FlatList
        ref={list}
        horizontal
        data={videos}
        extraData={[current, isRunning]}
        keyExtractor={({ uri }) => uri}
        getItemLayout={(_, index) => ({ length: stride, offset: stride * index, index })}
        initialNumToRender={3}
        maxToRenderPerBatch={2}
        windowSize={5}
        snapToInterval={stride}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={scrolled}
        onEndReachedThreshold={0.6}
        onEndReached={pages.atEnd}
        renderItem={({ item, index }) => (
          <ReviewPreview
            video={item}
            place={index}
            width={cardWidth}
            usualRatio={usualRatio}
            isPlaying={isRunning && index === current}
            style={styles.card}
            onPress={() => setOpen(index)}
          />
        )}
        ListFooterComponent={
          !pages.hasEnded && !pages.moreFailure ? (
            <View style={[styles.card, styles.more, { minHeight: endHeight }]}>
              <Spinner />
            </View>
          ) : (
            <Pressable
              role="button"
              style={[styles.card, styles.more, { minHeight: endHeight }]}
              onPress={onPressCta}
            >
              <PlayCircleIcon width={34} height={34} />
              <Text style={styles.moreText}>{ctaText}</Text>
            </Pressable>
          )
        }
      />
      <StoryPlayer videos={videos} index={open} onIndex={setOpen} />
    </View>
  );
}

/**
 * The gap is a margin of each card, so that card and margin together make the `stride` used for
 * layout and snapping.
 */
const styles = StyleSheet.create({
  waiting: { height: cardWidth / usualRatio, alignItems: 'center', justifyContent: 'center' },
  card: { marginRight: gap, borderRadius: scale(12) },
  more: {
    width: cardWidth,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    padding: 10,
    borderWidth: 1,
    borderColor: '#FBCFE8',
    backgroundColor: AppColors.white_pure,
  },
  moreText: {
    fontFamily: AppFonts.FONT_FAMILY_EN_700,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'center',
    color: AppColors.THEME_PINK,
  },
});
