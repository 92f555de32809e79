/*
 * Shows one saved photo in a layer over the screen, with buttons to close and to share it. It has
 * no state of its own: the parent opens it by passing a photo and closes it by passing null again
 * from onClose, which serves both the back action and the close button.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { LineIcon, type LineIconName } from '@/components/illustrations/LineIcon';
import { ModalLayer } from '@/components/overlays/ModalLayer';
import { Text } from '@/components/Text';
import { useSpoken } from '@/texts/spoken';
import { AppColors } from '@/theme';

import type { StoredPhoto } from './photos';
import { SavedPhoto } from './SavedPhoto';
import { usePhotoTexts } from './usePhotoTexts';

interface Props {
  photo: StoredPhoto | null;
  shareImage(photo: StoredPhoto): void;
  onClose(): void;
}

/** One photo, large, to look at and to share. */
export function ImagePreviewModal({ photo, shareImage, onClose }: Props) {
  const spoken = useSpoken();
  const { say, faces } = usePhotoTexts();
  // The first colour is for the label and its icon, the second for the surface behind them.
  const button = (icon: LineIconName, label: string, onPress: () => void, color: string, ground: string) => (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.button, { backgroundColor: ground, opacity: pressed ? 0.8 : 1 }]}
      onPress={onPress}
    >
      <Text style={[styles.label, { color, fontFamily: faces.w500 }]}>{label}</Text>
      <LineIcon name={icon} size={18} color={color} />
    </Pressable>
  );
  // The layer is rendered without a photo too, merely not visible. That is why the image is read
  // with a null check and sharing tests the photo first.
  return (
    <ModalLayer label={spoken('Photo')} visible={!!photo} onBack={onClose}>
      <View style={styles.veil}>
        <View style={styles.photo} role="img" aria-label={spoken('Photo')}>
          <SavedPhoto image={photo?.image} />
        </View>
        <View style={styles.buttons}>
          {button('close', say('closeButton'), onClose, AppColors.BLACK, AppColors.white_pure)}
          {button(
            'share',
            say('shareButton'),
            () => photo && shareImage(photo),
            AppColors.white_pure,
            AppColors.THEME_PINK,
          )}
        </View>
      </View>
    </ModalLayer>
  );
}

/**
 * Two buttons of at least 38% take 76% of their row and leave up to 24% between them; a longer
 * label may widen its button.
 */
const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 18, backgroundColor: '#000000CC' },
  photo: {
    width: '85%',
    height: '75%',
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: AppColors.white_pure,
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', width: '80%' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minWidth: '38%',
    minHeight: 44,
    paddingHorizontal: 14,
    borderRadius: 10,
  },
  label: { fontSize: 16 },
});
