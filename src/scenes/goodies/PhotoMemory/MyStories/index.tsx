/*
 * Loads the saved photos once at mount and shows a spinner, an empty notice or the grid. The list
 * held here feeds the grid, and a tapped photo is kept apart as the selection for the preview.
 * Deleting writes the shortened list to storage first and then updates the screen.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Vacant } from '@/components/pages/Vacant';
import { Spinner } from '@/components/Spinner';
import type { ScreenProps } from '@/core/navigation/routes';
import { AppColors } from '@/theme';
import { PhotoMemoryStyle as sheet } from '@/theme/sheets/PhotoMemoryStyle';

import { ImagePreviewModal } from '../ImagePreviewModal';
import { readPhotos, sharePhoto, storePhotos, type StoredPhoto } from '../photos';
import { MyStoriesImages } from './MyStoriesImages';
import { usePhotoTexts } from '../usePhotoTexts';

const shareImage = (photo: StoredPhoto) => void sharePhoto(photo, ' ');

/** All saved photos: to look at, to share and to delete. */
export default function MyStories({ navigation }: ScreenProps<'MyStories'>) {
  const { say } = usePhotoTexts();
  // Null means still reading; an empty list means there is nothing to show.
  const [photos, setPhotos] = useState<StoredPhoto[] | null>(null);
  const [selected, select] = useState<StoredPhoto | null>(null);
  // A ref takes effect at once, before a render. Two quick deletions from A, B, C would both start
  // from that list, and the second write would bring back the first photo.
  const isDeleting = useRef(false);
  // With void the effect returns nothing; React would take a returned value for a cleanup
  // function.
  useEffect(() => void readPhotos().then((stored) => setPhotos(stored ?? [])), []);

  const deleteImage = async (position: number) => {
    if (isDeleting.current) return;
    isDeleting.current = true;
    const left = (photos ?? []).filter((_, index) => index !== position);
    const isGone = await storePhotos(left);
    isDeleting.current = false;
    // When storing did not succeed, the photo stays on the screen.
    if (!isGone) return;
    setPhotos(left);
    fireSnackbar('Image Deleted Successfully');
  };

  if (!photos)
    return (
      <View style={[sheet.storiesContainer, { justifyContent: 'center' }]}>
        <Spinner size="large" color={AppColors.BLACK} />
      </View>
    );
  return (
    <SafeAreaView style={sheet.storiesContainer}>
      <ToolBarNew titleName="MY MEMORIES" onLeftImagePress={() => navigation.goBack()} />
      {photos.length === 0 ? (
        <Vacant text={say('noImageFound')} />
      ) : (
        <MyStoriesImages
          imageArray={photos}
          onSelect={select}
          deleteImage={(position) => void deleteImage(position)}
          shareImage={shareImage}
        />
      )}
      <ImagePreviewModal photo={selected} shareImage={shareImage} onClose={() => select(null)} />
    </SafeAreaView>
  );
}
