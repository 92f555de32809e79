/*
 * Lets her put stickers on a photo and turns the result into one jpg. The parent holds the list of
 * stickers as JSON text: adding, dropping or clearing writes a new text, which comes back as a
 * prop and is parsed again at the next render. During a drag a sticker keeps its position to
 * itself and reports it when the finger lets go. The snapshot takes in the photo area alone, so
 * the strip and the buttons stay out of the picture.
 */
import { useRef, useState } from 'react';
import { FlatList, Image, Pressable, StyleSheet, View } from 'react-native';

import { stickers, type StickerName } from '@/assets/stickers';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { snapshot } from '@/platform/snapshot';
import { useSpoken } from '@/texts/spoken';
import { AppColors, scaleSize } from '@/theme';
import { PhotoMemoryStyle as sheet } from '@/theme/sheets/PhotoMemoryStyle';

import { usePhotoTexts } from '../usePhotoTexts';
import { barHeight } from './FilterActionButtons';
import { Holder } from './Holder';
import { newSticker, readStickers, shownAt, stickerNames, type PlacedSticker } from './stickerList';

interface Props {
  imagePath: string;
  /** The stickers on the photo, as they are stored. */
  imageArr: string;
  setImageArr(text: string): void;
  onFinish(photo: string): void;
}

/** The photo with its stickers, and all the others to choose from. */
export function StickerPicker({ imagePath, imageArr, setImageArr, onFinish }: Props) {
  const spoken = useSpoken();
  const { say, faces } = usePhotoTexts();
  const area = useRef<View>(null);
  const placed = readStickers(imageArr);
  // Writes the whole list anew, built from the entries that could be read; stored entries that
  // were filtered out are gone after the first change.
  const place = (list: PlacedSticker[]) => setImageArr(JSON.stringify(list));

  const finish = () => {
    if (!area.current) return;
    // The second handler covers a failed snapshot and not an error thrown in onFinish. After a
    // failure the picker stays open with its stickers in place.
    snapshot(area.current, 'jpg').then(onFinish, () => fireSnackbar('Failed to capture image'));
  };

  return (
    <View style={styles.screen}>
      <View ref={area} collapsable={false} style={styles.area}>
        <Image source={{ uri: imagePath }} style={StyleSheet.absoluteFill} resizeMode="cover" />
        {placed.map((sticker) => (
          <Sticker
            key={sticker.uid}
            {...sticker}
            onDrop={(xpos, ypos) =>
              place(placed.map((each) => (each.uid === sticker.uid ? { ...each, xpos, ypos } : each)))
            }
          />
        ))}
      </View>
      <FlatList
        horizontal
        data={stickerNames}
        keyExtractor={(name) => name}
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={{ alignItems: 'center' }}
        renderItem={({ item }) => (
          <Pressable
            role="button"
            aria-label={spoken('Sticker {{name}}', { name: item })}
            style={({ pressed }) => ({ marginHorizontal: scaleSize(10), opacity: pressed ? 0.6 : 1 })}
            onPress={() => place([...placed, newSticker(item)])}
          >
            <Image source={stickers[item]} style={styles.preview} />
          </Pressable>
        )}
      />
      <Pressable
        role="button"
        hitSlop={sheet.hitSlop}
        style={({ pressed }) => [sheet.resetButton, styles.button, pressed && styles.pressed]}
        onPress={() => place([])}
      >
        <Text style={[sheet.stickerActionTitle, { fontFamily: faces.w700, color: AppColors.white_pure }]}>
          {say('resetPictureText')}
        </Text>
      </Pressable>
      <Pressable
        role="button"
        hitSlop={sheet.hitSlop}
        style={({ pressed }) => [sheet.saveButton, styles.button, styles.finish, pressed && styles.pressed]}
        onPress={finish}
      >
        <Text style={[sheet.stickerActionTitle, { fontFamily: faces.w700, color: AppColors.BLACK }]}>
          {say('savePictureText')}
        </Text>
      </Pressable>
    </View>
  );
}

interface StickerProps {
  image: StickerName;
  xpos: number;
  ypos: number;
  /**
   * Gets the summed offsets from the middle, which may lie beyond the limits within which the
   * sticker is drawn.
   */
  onDrop(x: number, y: number): void;
}

function Sticker({ image, xpos, ypos, onDrop }: StickerProps) {
  const spoken = useSpoken();
  // The stored position is read at mount only. Later the sticker moves itself, and its key, the
  // uid, keeps this state while the list is rewritten.
  const [at, setAt] = useState({ x: xpos, y: ypos });
  /** She may let go before her last movement is drawn. */
  const newest = useRef(at);
  // Limits the drawing, not the sum. With a limit of 108, a sticker pulled to x 150 is drawn at
  // 108, and the finger has to come back 42 before it moves again.
  const { x, y } = shownAt(at.x, at.y);
  return (
    <Holder
      label={spoken('Placed sticker {{name}}', { name: image })}
      style={[styles.sticker, { transform: [{ translateX: x }, { translateY: y }] }]}
      onMove={(dx, dy) => {
        // Adds to the ref because the state may lag behind: two moves of 5 before a render give
        // 10, where adding to the rendered position would give 5.
        newest.current = { x: newest.current.x + dx, y: newest.current.y + dy };
        setAt(newest.current);
      }}
      onEnd={() => onDrop(newest.current.x, newest.current.y)}
    >
      <Image source={stickers[image]} style={styles.picture} />
    </Holder>
  );
}

/**
 * Shared by the dragged box and its picture, so the touch area matches what is drawn.
 */
const side = scaleSize(120);

const styles = StyleSheet.create({
  screen: { position: 'absolute', inset: 0, backgroundColor: AppColors.BLACK },
  area: { flex: 1, overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  strip: { flexGrow: 0, height: barHeight, backgroundColor: AppColors.white_pure },
  preview: { width: scaleSize(60), height: scaleSize(60) },
  sticker: { position: 'absolute', width: side, height: side },
  picture: { width: side, height: side },
  button: {
    minWidth: 80,
    width: 'auto',
    paddingHorizontal: 12,
    borderWidth: 0.5,
    borderColor: AppColors.white_pure,
  },
  finish: { borderColor: AppColors.DARL_GRAY },
  pressed: { opacity: 0.7 },
});
