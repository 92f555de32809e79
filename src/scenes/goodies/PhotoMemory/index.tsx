/*
 * Shows the entry screen of the photo memories: a camera button, the bump section and a short row
 * of saved photos, or a line of text when there are none. The list is read from storage each time
 * the screen gains focus, and its first entries go to `ShowImagesRow`. New photos and the full
 * list live on other routes, so coming back from them is what refreshes this one.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { Loader } from '@/components/overlays/Loader';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/routes';
import { useOpening } from '@/lib/useOpening';
import { osName } from '@/platform/device';
import { useSpoken } from '@/texts/spoken';
import { PhotoMemoryStyle as sheet } from '@/theme/sheets/PhotoMemoryStyle';

import { BabyBump } from './BabyBump';
import { PhotoIcon } from './icons';
import { readPhotos, type StoredPhoto } from './photos';
import { ShowImagesRow } from './ShowImagesRow';
import { usePhotoTexts } from './usePhotoTexts';

/**
 * `readPhotos` gives the oldest first, so with ten stored photos the row shows the eight oldest
 * and the last two are found under `MyStories`.
 */
const inTheRow = 8;

/** The photos as they are whenever she comes to the screen; a list that can't be read changes nothing. */
function useSavedPhotos() {
  const [photos, setPhotos] = useState<StoredPhoto[]>([]);
  const isFocused = useIsFocused();
  useEffect(() => {
    // Tied to focus and not to mounting, because a screen stays mounted beneath the one opened
    // over it. Null, an unreadable list, keeps the photos already shown; an empty array is truthy
    // and does clear them.
    if (isFocused) void readPhotos().then((stored) => stored && setPhotos(stored));
  }, [isFocused]);
  return photos;
}

/** Photos of her growing bump: the way to a new one, and those she has saved. */
export default function PhotoMemory({ navigation }: ScreenProps<'PhotoMemory'>) {
  const spoken = useSpoken();
  const { say, faces } = usePhotoTexts();
  const photos = useSavedPhotos();
  const isOpening = useOpening(1000);

  // `void` makes the effect return undefined; React would take another returned value for a
  // cleanup function.
  useEffect(() => void analyticsForScreen('baby_bump_tools', 'baby_bump_tools', osName), []);

  // This early return has to stay below all the hooks, since React needs them called in the same
  // order on each render. The photos are already being read while the loader shows.
  if (isOpening)
    return (
      <SafeAreaView style={sheet.container}>
        <Loader isLoading />
      </SafeAreaView>
    );
  return (
    <SafeAreaView style={sheet.container}>
      <ToolBarNew titleName={say('photoMemoryHeaderTitle')} onLeftImagePress={() => navigation.goBack()} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[sheet.contentContainer, styles.content]}
      >
        <Text style={[sheet.titleText, styles.title, { fontFamily: faces.w700 }]}>
          {say('photoMemoryTitle')}
        </Text>
        <Pressable
          role="button"
          aria-label={spoken('Take a photo')}
          style={({ pressed }) => [sheet.cameraButton, pressed && { opacity: 0.45 }]}
          onPress={() => navigation.navigate('CameraScreen')}
        >
          <PhotoIcon name="camera" size={35} color="#DBAC36" />
        </Pressable>
        <BabyBump />
        {photos.length > 0 ? (
          <ShowImagesRow
            photos={photos.slice(0, inTheRow)}
            onViewMore={() => navigation.navigate('MyStories')}
          />
        ) : (
          <Text style={[sheet.noMemoryText, styles.none, { fontFamily: faces.w400 }]}>
            {say('noMemoryText')}
          </Text>
        )}
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24 },
  title: { paddingHorizontal: 32, lineHeight: 28 },
  none: { marginTop: 16, paddingHorizontal: 40, lineHeight: 22 },
});
