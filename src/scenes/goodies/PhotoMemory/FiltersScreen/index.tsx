/*
 * Runs the editing of one photo, from opening to saving. The editor's mode decides what lies over
 * the photo: the cropper, the sticker picker, or nothing. Both hand back the address of a new
 * picture, which replaces the shown one and closes them. Texts are live boxes above the photo and
 * become part of a picture when the area is captured for saving. A successful save empties the
 * sticker list, remounts the editor and goes on to the stories.
 */
import { useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { LightStatusBar } from '@/components/bars/LightStatusBar';
import { SafePage } from '@/components/pages/SafePage';
import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { MAIN_LOGO } from '@/features/tools/images';
import { usePersistenceState } from '@/features/tools/usePersistenceState';
import { useHardwareBack } from '@/lib/useHardwareBack';
import { AppColors, scaleSize, width_layout } from '@/theme';
import { PhotoMemoryStyle as sheet } from '@/theme/sheets/PhotoMemoryStyle';

import { usePhotoTexts } from '../usePhotoTexts';
import { CameraPermission } from './CameraPermission';
import { CropPhoto } from './CropPhoto';
import { DragTextEdit } from './DragTextEdit';
import { FilterActionButtons } from './FilterActionButtons';
import { saveImage } from './saveImage';
import { StickerPicker } from './StickerPicker';

/** Crops a photo, puts texts and stickers on it and saves it. After a save it starts again from the opened photo. */
export default function FiltersScreen({ navigation, route }: ScreenProps<'FiltersScreen'>) {
  // Serves as the editor's key: raising it mounts a new editor, which drops the cropped photo and
  // the texts of the one before.
  const [saves, setSaves] = useState(0);
  const onSaved = () => {
    setSaves(saves + 1);
    navigation.navigate('MyStories');
  };
  return (
    <SafePage style={sheet.filterScreenContainer}>
      <LightStatusBar />
      <PhotoEditor key={saves} image={route.params?.image ?? ''} onSaved={onSaved} />
      <CameraPermission />
    </SafePage>
  );
}

/** The texts on the photo, by their ids, and the one she writes in. */
function useTextBoxes() {
  const [ids, setIds] = useState<string[]>([]);
  const [active, activate] = useState<string | null>(null);
  return {
    ids,
    active,
    activate,
    add() {
      const id = `id${Date.now()}`;
      setIds([...ids, id]);
      // The new box is active at once, which also takes that role from the box she wrote in
      // before.
      activate(id);
    },
    // Filters the newest list, not the one from the render that made this callback, so two
    // removals in a row both count.
    remove: (id: string) => setIds((all) => all.filter((each) => each !== id)),
    removeAll: () => setIds([]),
  };
}

/**
 * The image prop is read at mount and on reset; a changed prop alone does not replace the photo
 * being edited.
 */
function PhotoEditor({ image, onSaved }: { image: string; onSaved(): void }) {
  const { say, faces } = usePhotoTexts();
  const area = useRef<View>(null);
  // What is shown, stickers included. Take an opened photo A: finishing the stickers makes this S
  // while the ground stays A, so a second visit to the picker puts the stored stickers on A again
  // and not on top of S. Cropping S to C then sets both to C.
  const [photo, setPhoto] = useState(image);
  /** What the stickers go onto: the opened photo, or what her last crop has left. */
  const [ground, setGround] = useState(image);
  const [mode, setMode] = useState<'photo' | 'crop' | 'stickers' | 'saving'>('photo');
  const [imageArr, setImageArr] = usePersistenceState('STICKER_IMAGES', '[]');
  const texts = useTextBoxes();

  // The back button leaves a mode before it leaves the photo.
  useHardwareBack(() => setMode('photo'), mode === 'crop' || mode === 'stickers');

  // No text stays active under the cropper or the picker, nor while the photo is captured.
  const open = (next: typeof mode) => {
    texts.activate(null);
    setMode(next);
  };
  const show = (next: string) => {
    setPhoto(next);
    setMode('photo');
  };
  // If the shown photo is still the ground, no stickers have been drawn into it, and the stored
  // list is kept for use on the cropped photo.
  const crop = (cropped: string) => {
    // Stickers that were cut out with the photo are a part of it now.
    if (photo !== ground) setImageArr('[]');
    setGround(cropped);
    show(cropped);
  };
  // Entering the saving mode comes first: it disables the button and deactivates the texts before
  // the area is captured. The mode is reset before the result is looked at, so she can try again
  // after a failure with photo, texts and stickers unchanged. The sticker list is emptied only
  // after a success.
  const save = async () => {
    if (!area.current) return;
    open('saving');
    const isSaved = await saveImage(area.current);
    setMode('photo');
    if (!isSaved) return;
    setImageArr('[]');
    onSaved();
  };

  return (
    <View style={styles.editor}>
      <View ref={area} collapsable={false} style={styles.area}>
        {photo ? (
          <Image source={{ uri: photo }} style={StyleSheet.absoluteFill} resizeMode="cover" />
        ) : (
          <View style={styles.none}>
            <Text style={{ color: '#888' }}>No image selected</Text>
          </View>
        )}
        <Image source={MAIN_LOGO} style={[sheet.imageOverlay, styles.logo]} resizeMode="contain" />
        {texts.ids.map((id) => (
          <DragTextEdit
            key={id}
            uid={id}
            isActive={id === texts.active}
            onActivate={texts.activate}
            removeTextComponent={texts.remove}
          />
        ))}
      </View>
      <FilterActionButtons
        imageCropper={() => photo && open('crop')}
        toggleStickerPicker={() => open('stickers')}
        addText={texts.add}
        resetImage={() => {
          // The ground has to go back as well, or the next stickers would be put on the cropped
          // photo.
          setGround(image);
          show(image);
          texts.removeAll();
        }}
      />
      <Pressable
        role="button"
        aria-label={say('saveText')}
        disabled={mode === 'saving'}
        hitSlop={sheet.hitSlop}
        style={({ pressed }) => [sheet.saveButton, styles.save, pressed && { opacity: 0.7 }]}
        onPress={() => void save()}
      >
        {mode === 'saving' ? (
          <Spinner size="small" color={AppColors.DARL_GRAY} />
        ) : (
          <Text style={[sheet.saveButtonText, { fontFamily: faces.w700 }]}>{say('saveText')}</Text>
        )}
      </Pressable>
      {mode === 'crop' && <CropPhoto image={photo} onCrop={crop} onClose={() => setMode('photo')} />}
      {mode === 'stickers' && (
        <StickerPicker imagePath={ground} imageArr={imageArr} setImageArr={setImageArr} onFinish={show} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  editor: { flex: 1 },
  area: { flex: 1, overflow: 'hidden' },
  none: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#e0e0e0',
  },
  logo: { margin: scaleSize(8) },
  // Left of the middle, where neither the logo nor a colour lies under it.
  save: {
    right: width_layout(50) + scaleSize(15),
    width: 'auto',
    minWidth: scaleSize(80),
    paddingHorizontal: 10,
    borderWidth: 0.5,
    borderColor: AppColors.DARL_GRAY,
  },
});
