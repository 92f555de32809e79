/*
 * Lays out the photos it is given as pressable thumbnails in one sideways scroll and opens the
 * pressed one in a preview. The parent decides how many photos come in and where the closing link
 * leads; the row itself holds nothing but the photo that is open.
 */
import { useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';

import { Text } from '@/components/Text';
import { useSpoken } from '@/texts/spoken';
import { PhotoMemoryStyle as sheet } from '@/theme/sheets/PhotoMemoryStyle';

import { ImagePreviewModal } from './ImagePreviewModal';
import { sharePhoto, type StoredPhoto } from './photos';
import { SavedPhoto } from './SavedPhoto';
import { usePhotoTexts } from './usePhotoTexts';

/**
 * Kept outside the component, so the modal gets the same function on each render. The line break
 * puts the link on a line of its own in the shared message.
 */
const shareImage = (photo: StoredPhoto) => void sharePhoto(photo, '\n');

/** The first photos in a row; the way to all of them stands at its end. */
export function ShowImagesRow({ photos, onViewMore }: { photos: StoredPhoto[]; onViewMore(): void }) {
  const spoken = useSpoken();
  const { say, faces } = usePhotoTexts();
  // One modal serves the whole row: a photo here is the one it previews, and null, set again by
  // `onClose`, means none.
  const [selected, select] = useState<StoredPhoto | null>(null);
  return (
    <View style={sheet.imageMainContainer}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={sheet.ScrollView}>
        <View style={sheet.rowImagesContainer}>
          {photos.map((photo, index) => (
            <Pressable
              key={index}
              role="button"
              aria-label={spoken('Photo {{number}}', { number: index + 1 })}
              style={({ pressed }) => [sheet.imageContainer, pressed && { opacity: 0.9 }]}
              onPress={() => select(photo)}
            >
              <SavedPhoto image={photo.image} />
            </Pressable>
          ))}
          <Pressable role="button" onPress={onViewMore}>
            <Text style={[sheet.viewMoreText, { fontFamily: faces.w700 }]}>{say('viewmore')}</Text>
          </Pressable>
        </View>
      </ScrollView>
      <ImagePreviewModal photo={selected} shareImage={shareImage} onClose={() => select(null)} />
    </View>
  );
}
