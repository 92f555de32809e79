import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { videosOf, type ReviewVideo } from '@/features/reviews/pages';
import { ReviewPreview } from '@/features/reviews/ReviewPreview';
import { StoryPlayer } from '@/features/reviews/StoryPlayer';
import { useReviewPages } from '@/features/reviews/useReviewPages';
import { useSpoken } from '@/texts/spoken';
import { scale as s, width_layout } from '@/theme';
import { RADIUS } from '@/theme/sheets/LearnStyle';

import { ReviewList } from './ReviewList';
import { useTurn } from './useTurn';

/** Films of other mothers in two columns. One in view plays without sound, a tap opens it large. */
export function VideoTab() {
  const pages = useReviewPages('video');
  const [open, setOpen] = useState<number | null>(null);
  const { playing, seen, scrolled } = useTurn(useIsFocused() && open === null);
  const videos = videosOf(pages.items);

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
          <Card video={item} place={index} isPlaying={index === playing} onPress={() => setOpen(index)} />
        )}
      />
      <StoryPlayer videos={videos} index={open} onIndex={setOpen} />
    </>
  );
}

const inView = { itemVisiblePercentThreshold: 45, minimumViewTime: 120 };

const usualRatio = 0.625;
/** What the pictures seen so far measure, width by height. */
const ratios = new Map<string, number>();

function useRatio(picture: string) {
  const [ratio, setRatio] = useState(ratios.get(picture) ?? usualRatio);
  useEffect(() => {
    if (!picture || ratios.has(picture)) return;
    let isWanted = true;
    const measured = (width: number, height: number) => {
      if (!(width > 0 && height > 0)) return;
      ratios.set(picture, width / height);
      if (isWanted) setRatio(width / height);
    };
    Image.getSize(picture, measured, () => undefined);
    return () => {
      isWanted = false;
    };
  }, [picture]);
  return ratio;
}

interface CardProps {
  video: ReviewVideo;
  place: number;
  isPlaying: boolean;
  onPress(): void;
}

function Card({ video, place, isPlaying, onPress }: CardProps) {
  const spoken = useSpoken();
  const height = cardWidth / useRatio(video.thumbnail);
  return (
    <ReviewPreview
      video={video}
      label={spoken('Story {{number}}', { number: place + 1 })}
      isPlaying={isPlaying}
      style={[styles.card, { height }]}
      onPress={onPress}
    />
  );
}

const cardWidth = (width_layout(100) - s(48)) / 2;

const styles = StyleSheet.create({
  row: { gap: s(16), alignItems: 'flex-start' },
  card: { width: cardWidth, marginBottom: s(16), borderRadius: RADIUS.lg },
});
