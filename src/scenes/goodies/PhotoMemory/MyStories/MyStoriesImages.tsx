/*
 * Lays out the saved photos as a grid of tiles, each with buttons to delete and to share. It
 * changes nothing itself: taps are passed to the parent, with the photo for opening and sharing,
 * and with its position for deleting.
 */
import { FlatList, Pressable, StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/IconButton';
import { useSpoken } from '@/texts/spoken';
import { PhotoMemoryStyle as sheet } from '@/theme/sheets/PhotoMemoryStyle';

import type { StoredPhoto } from '../photos';
import { SavedPhoto } from '../SavedPhoto';

interface Props {
  imageArray: StoredPhoto[];
  onSelect(photo: StoredPhoto): void;
  /**
   * The position counts in the full imageArray, not among the visible tiles.
   */
  deleteImage(position: number): void;
  shareImage(photo: StoredPhoto): void;
}

/**
 * An entry needs an image and a share address ending in lower-case ".png"; without an address the
 * test gives false.
 */
const isShown = ({ image, shareImageUri }: StoredPhoto) => !!image && !!shareImageUri?.endsWith('.png');

/** The photos in two columns. They are large: only those near the window are drawn. */
export function MyStoriesImages({ imageArray, onSelect, deleteImage, shareImage }: Props) {
  const spoken = useSpoken();
  // Positions are attached before entries are left out. Of A, B and C with B not shown, the second
  // tile is C with position 2, so deleting it removes C and not B.
  return (
    <FlatList
      data={imageArray.flatMap((photo, position) => (isShown(photo) ? { photo, position } : []))}
      keyExtractor={({ position }) => String(position)}
      numColumns={2}
      initialNumToRender={5}
      windowSize={5}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={sheet.allImageContainer}
      renderItem={({ item: { photo, position } }) => (
        <View style={[sheet.imageContainerStories, styles.tile]}>
          <Pressable
            role="button"
            aria-label={spoken('Photo {{number}}', { number: position + 1 })}
            style={StyleSheet.absoluteFill}
            onPress={() => onSelect(photo)}
          >
            <SavedPhoto image={photo.image} />
          </Pressable>
          <View style={styles.actions}>
            <IconButton
              disc={sheet.buttonIconStories}
              icon="bin"
              label={spoken('Delete photo')}
              onPress={() => deleteImage(position)}
            />
            <IconButton
              disc={sheet.buttonIconStories}
              icon="share"
              label={spoken('Share photo')}
              onPress={() => shareImage(photo)}
            />
          </View>
        </View>
      )}
    />
  );
}

/**
 * The actions are drawn after the photo's own press area and lie above it.
 */
const styles = StyleSheet.create({
  tile: { overflow: 'hidden', borderWidth: 0.6, borderColor: '#bfbdbd', borderRadius: 14 },
  actions: { position: 'absolute', right: 4, bottom: 4, flexDirection: 'row' },
});
