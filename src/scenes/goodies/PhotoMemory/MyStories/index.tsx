import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { IconButton } from '@/components/IconButton';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Vacant } from '@/components/pages/Vacant';
import { Spinner } from '@/components/Spinner';
import type { ScreenProps } from '@/core/navigation/routes';
import { useSpoken } from '@/texts/spoken';
import { AppColors } from '@/theme';
import { PhotoMemoryStyle as sheet } from '@/theme/sheets/PhotoMemoryStyle';

import { ImagePreviewModal } from '../ImagePreviewModal';
import { readPhotos, sharePhoto, storePhotos, type StoredPhoto } from '../photos';
import { SavedPhoto } from '../SavedPhoto';
import { usePhotoTexts } from '../usePhotoTexts';

const isShown = ({ image, shareImageUri }: StoredPhoto) => !!image && !!shareImageUri?.endsWith('.png');

/** All saved photos: to look at, to share and to delete. */
export default function MyStories({ navigation }: ScreenProps<'MyStories'>) {
  const spoken = useSpoken();
  const { say } = usePhotoTexts();
  const [photos, setPhotos] = useState<StoredPhoto[] | null>(null);
  const [selected, select] = useState<StoredPhoto | null>(null);
  const isDeleting = useRef(false);
  useEffect(() => void readPhotos().then((stored) => setPhotos(stored ?? [])), []);

  const deleteImage = async (position: number) => {
    if (isDeleting.current) return;
    isDeleting.current = true;
    const left = (photos ?? []).filter((_, index) => index !== position);
    const isGone = await storePhotos(left);
    isDeleting.current = false;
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
      {photos.length === 0 && <Vacant text={say('noImageFound')} />}
      {photos.length > 0 && (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={sheet.allImageContainer}>
          {photos.map(
            (photo, index) =>
              isShown(photo) && (
                <View key={index} style={[sheet.imageContainerStories, styles.tile]}>
                  <Pressable
                    role="button"
                    aria-label={spoken('Photo {{number}}', { number: index + 1 })}
                    style={StyleSheet.absoluteFill}
                    onPress={() => select(photo)}
                  >
                    <SavedPhoto image={photo.image} />
                  </Pressable>
                  <View style={styles.actions}>
                    <IconButton
                      disc={sheet.buttonIconStories}
                      icon="bin"
                      label={spoken('Delete photo')}
                      onPress={() => void deleteImage(index)}
                    />
                    <IconButton
                      disc={sheet.buttonIconStories}
                      icon="share"
                      label={spoken('Share photo')}
                      onPress={() => void sharePhoto(photo)}
                    />
                  </View>
                </View>
              ),
          )}
        </ScrollView>
      )}
      <ImagePreviewModal photo={selected} onClose={() => select(null)} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  tile: { overflow: 'hidden', borderWidth: 0.6, borderColor: '#bfbdbd', borderRadius: 14 },
  actions: { position: 'absolute', right: 4, bottom: 4, flexDirection: 'row' },
});
