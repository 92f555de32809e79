/*
 * Shows review pictures as a grid of stacked cards and opens a card's set in a pager.
 * useReviewPages supplies the reviews and ReviewList deals with paging and with the empty and
 * failed states. The sets handed in as `known` stand in during the loading state and are then
 * replaced by what the pages hold. One piece of state, the open set with its index, drives the
 * pager.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { ImagePager } from '@/components/pictures/ImagePager';
import { Text } from '@/components/Text';
import { pictureSetsOf, type PictureSet } from '@/features/reviews/pictures';
import { useReviewPages } from '@/features/reviews/useReviewPages';
import { scale as s, verticalScale as vs, width_layout } from '@/theme';
import { COLORS, FONTS, RADIUS } from '@/theme/sheets/LearnStyle';

import { ReviewList } from './ReviewList';

/** Other mothers' pictures, a card for each review; a tap shows them one by one. `known` fill the wait. */
export function ImageTab({ known }: { known: PictureSet[] }) {
  const pages = useReviewPages('image');
  // Keeps the images themselves and not a position in the grid, so the open set stays the same
  // when the list behind it grows or is replaced.
  const [shown, setShown] = useState<{ images: string[]; index: number } | null>(null);

  // `onIndex` passes null through, so an index reported after closing cannot open the pager again.
  // `known` gives way once the state is no longer loading, even if the pages then hold nothing.
  return (
    <>
      <ReviewList
        data={pages.state === 'loading' ? known : pictureSetsOf(pages.items)}
        pages={pages}
        empty="No images found"
        numColumns={3}
        columnWrapperStyle={styles.row}
        keyExtractor={({ id }) => id}
        initialNumToRender={12}
        maxToRenderPerBatch={6}
        windowSize={7}
        renderItem={({ item }) => (
          <StoryImageCard {...item} onPress={() => setShown({ images: item.images, index: 0 })} />
        )}
      />
      <ImagePager
        visible={shown !== null}
        title="Stories"
        images={shown?.images ?? []}
        index={shown?.index ?? 0}
        onIndex={(index) => setShown((set) => set && { ...set, index })}
        onClose={() => setShown(null)}
      />
    </>
  );
}

/** The first picture, with the next two looking out behind it. */
function StoryImageCard({ label, images, onPress }: PictureSet & { onPress(): void }) {
  // With four pictures, the first is the front, two of the other three show behind it, and the
  // badge still says 4. A single picture gets no badge.
  const [first, ...behind] = images;
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.cell, pressed && { opacity: 0.85 }]}
      onPress={onPress}
    >
      {behind
        .slice(0, 2)
        .map((uri, place) => {
          // With a scale of 1, the second picture is moved by -5 and the third by -10, up and to
          // the left. Later siblings are drawn on top, hence the `reverse`: the third comes first,
          // the second covers it, and the front goes over both.
          const shift = -s(5) * (place + 1);
          return (
            <View key={place} style={[styles.layer, { top: shift, left: shift }]}>
              <Image source={{ uri }} style={StyleSheet.absoluteFill} />
              <View style={[StyleSheet.absoluteFill, styles.veil]} />
            </View>
          );
        })
        .reverse()}
      <View style={[styles.layer, styles.front]}>
        <Image source={{ uri: first }} style={StyleSheet.absoluteFill} />
        <LinearGradient colors={['transparent', 'rgba(0,0,0,0.62)']} style={styles.band}>
          <Text numberOfLines={1} style={styles.label}>
            {label}
          </Text>
          {images.length > 1 && <Text style={styles.count}>{images.length}</Text>}
        </LinearGradient>
      </View>
    </Pressable>
  );
}

/**
 * The s(56) is what the row uses besides cards: the list's side padding of s(16) twice and two
 * gaps of s(12). At a width of 360 and a scale of 1 that gives (360 - 56) / 3, about 101. Change
 * the padding in ReviewList or the gap, and this must follow.
 */
const size = (width_layout(100) - s(56)) / 3;

/**
 * The layers are absolute and lend the cell no size, so it sets its own.
 */
const styles = StyleSheet.create({
  row: { gap: s(12), marginBottom: vs(12) },
  cell: { width: size, height: size },
  layer: {
    position: 'absolute',
    width: size,
    height: size,
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: '#FFFFFF99',
    borderRadius: RADIUS.md,
    backgroundColor: COLORS.gray100,
  },
  front: { borderWidth: 2.5, borderColor: '#FFFFFFD9' },
  veil: { backgroundColor: '#00000047' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingTop: s(16),
    paddingBottom: s(6),
    paddingHorizontal: s(7),
  },
  label: { flex: 1, fontFamily: FONTS.bold, fontSize: s(11), lineHeight: s(16), color: COLORS.white },
  count: {
    paddingHorizontal: 7,
    borderRadius: 9,
    overflow: 'hidden',
    fontFamily: FONTS.bold,
    fontSize: s(11),
    lineHeight: 18,
    color: COLORS.gray900,
    backgroundColor: '#FFFFFFE6',
  },
});
