/*
 * Shows review films in two columns, plays one of those in view as a preview, and opens a tapped
 * one in StoryPlayer. ReviewList reports visibility and scrolling to useTurn, which answers with
 * the index that plays. The grid and the player share one `videos` array, so an index means the
 * same film in both.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { videosOf, type ReviewVideo } from '@/features/reviews/pages';
import { ReviewPreview } from '@/features/reviews/ReviewPreview';
import { StoryPlayer } from '@/features/reviews/StoryPlayer';
import { useReviewPages } from '@/features/reviews/useReviewPages';
import { scale as s, width_layout } from '@/theme';
import { RADIUS } from '@/theme/sheets/LearnStyle';

import { ReviewList } from './ReviewList';
import { useTurn } from './useTurn';

/** Films of other mothers in two columns. One in view plays without sound, a tap opens it large. `known` fill the wait. */
export function VideoTab({ known = [] }: { known?: ReviewVideo[] }) {
  const pages = useReviewPages('video');
  const [open, setOpen] = useState<number | null>(null);
  // Previews stop while the player is open or the screen has lost focus.
  const { playing, seen, scrolled } = useTurn(useIsFocused() && open === null);
  const videos = pages.state === 'loading' ? known : videosOf(pages.items);

  return (
    <>
      <ReviewList
        data={videos}
        pages={pages}
        empty="No videos found"
        numColumns={2}
        columnWrapperStyle={styles.row}
        extraData={playing}
        keyExtractor={({ uri }) => uri}
        initialNumToRender={6}
        maxToRenderPerBatch={4}
        windowSize={5}
        viewabilityConfig={inView}
        onViewableItemsChanged={seen}
        onScroll={scrolled}
        renderItem={({ item, index }) => (
          <ReviewPreview
            video={item}
            place={index}
            width={cardWidth}
            usualRatio={0.625}
            style={styles.card}
            isPlaying={index === playing}
            onPress={() => setOpen(index)}
          />
        )}
      />
      <StoryPlayer videos={videos} index={open} onIndex={setOpen} />
    </>
  );
}

/**
 * A card counts as in view once 45 percent of it has been visible for 120 ms. It stands outside
 * the component because a list does not allow this setting to change.
 */
const inView = { itemVisiblePercentThreshold: 45, minimumViewTime: 120 };

/**
 * Side padding of s(16) twice plus the gap of s(16) makes s(48); at a width of 360 and a scale of
 * 1, a card is 156 wide.
 */
const cardWidth = (width_layout(100) - s(48)) / 2;

const styles = StyleSheet.create({
  row: { gap: s(16), alignItems: 'flex-start' },
  card: { marginBottom: s(16), borderRadius: RADIUS.lg },
});
