/*
 * Shows the whole photo under a frame that can be moved and resized, and hands back the part
 * inside it. Three measures meet here: the photo's own `size`, the `area` it has on the screen,
 * and `shown`, the place it takes up within that area. The frame is kept in the area's coordinates
 * with `shown` as its bounds, and is converted to the photo's own measure only on saving. Until
 * size and area are both known there is no frame, and saving does nothing.
 */
import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { cropImage, imageSize } from '@/platform/cropImage';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

import {
  corners,
  fitted,
  moveFrame,
  regionOf,
  resizeFrame,
  type Corner,
  type Frame,
  type Size,
} from './frames';
import { Holder } from './Holder';
import { usePhotoTexts } from '../usePhotoTexts';

interface Props {
  image: string;
  /**
   * Gets the cropped image, not the one passed in.
   */
  onCrop(image: string): void;
  /**
   * Called when she cancels, and also when cropping fails.
   */
  onClose(): void;
}

/** The whole photo under a frame, which keeps what it holds. */
export function CropPhoto({ image, onCrop, onClose }: Props) {
  const spoken = useSpoken();
  const { say } = usePhotoTexts();
  const [size, setSize] = useState<Size | null>(null);
  const [area, setArea] = useState<Size | null>(null);
  // Null until the first drag; until then the frame is the whole photo.
  const [dragged, setFrame] = useState<Frame | null>(null);
  // `void` keeps the effect from returning the promise, which React would take for a cleanup
  // function. If the size can't be read it stays null, and no frame appears.
  useEffect(() => void imageSize(image).then(setSize, () => undefined), [image]);

  const shown = size && area && fitted(size, area);
  const frame = dragged ?? shown;
  const crop = () => {
    // `onClose` is the second argument of `then`, so it answers a failed crop but not an error
    // thrown by `onCrop` itself.
    if (size && shown && frame) cropImage(image, regionOf(frame, shown, size)).then(onCrop, onClose);
  };
  // Works from the last frame instead of the rendered one, so that several moves between two
  // renders add up. The first move starts from `shown`, which also serves as the limit for each
  // change.
  const change = (next: (frame: Frame, bounds: Frame) => Frame) =>
    setFrame((last) => shown && next(last ?? shown, shown));

  // The corners come after the frame and so lie above it: where they overlap, a touch resizes the
  // frame instead of moving it.
  return (
    <View style={styles.screen}>
      <View style={styles.bar}>
        <BarButton label={say('cancelButton')} onPress={onClose} />
        <Text role="heading" style={styles.title}>
          Crop Image
        </Text>
        <BarButton label={say('savePictureText')} onPress={crop} />
      </View>
      <View style={styles.area} onLayout={(event) => setArea(event.nativeEvent.layout)}>
        <Image source={{ uri: image }} style={StyleSheet.absoluteFill} resizeMode="contain" />
        {frame && (
          <Holder
            label={spoken('Crop frame')}
            style={[styles.frame, { left: frame.x, top: frame.y, width: frame.width, height: frame.height }]}
            onMove={(dx, dy) => change((last, bounds) => moveFrame(last, dx, dy, bounds))}
          />
        )}
        {frame &&
          corners.map((corner) => (
            <Holder
              key={corner}
              label={spoken(`Crop corner ${corner}`)}
              style={[styles.corner, cornerOf(frame, corner)]}
              onMove={(dx, dy) => change((last, bounds) => resizeFrame(last, corner, dx, dy, bounds))}
            >
              <View style={styles.knob} />
            </Holder>
          ))}
      </View>
    </View>
  );
}

/**
 * Side of the square that takes the touch for a corner; the knob seen inside it is only 20 wide.
 */
const reach = 44;

/**
 * Centres that square on the corner. With x 10 and width 200, a right corner lies at 210 and its
 * square starts at 210 - 22 = 188. This relies on corner names that begin with the vertical side
 * and end with the horizontal one.
 */
const cornerOf = ({ x, y, width, height }: Frame, corner: Corner) => ({
  left: (corner.endsWith('left') ? x : x + width) - reach / 2,
  top: (corner.startsWith('top') ? y : y + height) - reach / 2,
});

function BarButton({ label, onPress }: { label: string; onPress(): void }) {
  const { faces } = usePhotoTexts();
  return (
    <Pressable role="button" style={styles.button} onPress={onPress}>
      <Text style={[styles.buttonText, { fontFamily: faces.w700 }]}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  screen: { position: 'absolute', inset: 0, zIndex: 3, backgroundColor: AppColors.BLACK },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 56 },
  title: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 16, color: AppColors.white_pure },
  button: { minWidth: 80, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: 15, color: AppColors.white_pure },
  // A drag that begins at the window's side would be Android's gesture for going back.
  area: { flex: 1, marginVertical: 20, marginHorizontal: 48 },
  frame: {
    position: 'absolute',
    borderWidth: 2,
    borderColor: AppColors.white_pure,
    backgroundColor: '#ffffff1f',
  },
  corner: {
    position: 'absolute',
    width: reach,
    height: reach,
    alignItems: 'center',
    justifyContent: 'center',
  },
  knob: { width: 20, height: 20, borderRadius: 10, backgroundColor: AppColors.white_pure },
});
