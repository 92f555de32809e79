import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Dialog } from '@/components/overlays/Dialog';
import { Text } from '@/components/Text';
import type { PickedFile } from '@/platform/formFile';
import { pickImage } from '@/platform/pickImage';
import { shrinkImage } from '@/platform/shrinkImage';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, scale } from '@/theme';

interface Props {
  picture: PickedFile | null;
  onPick(picture: PickedFile | null): void;
}

const longestSide = 800;
const allowed = 'Only images allowed.\n(.jpg, .jpeg, .png)';

/** Her picture, or the place where she chooses one. */
export function PictureBox({ picture, onPick }: Props) {
  const spoken = useSpoken();
  const [message, setMessage] = useState('');

  const handleImageUpload = async () => {
    try {
      const picked = await pickImage();
      if (!picked) return setMessage('Image selection cancelled.');
      if (!/^image\/(jpe?g|png)$/.test(picked.type))
        return setMessage('Invalid file type. Only .jpg, .jpeg, and .png files are allowed.');
      onPick(await shrinkImage(picked, longestSide));
    } catch (error) {
      setMessage(`Error: ${error instanceof Error ? error.message : ''}`);
    }
  };

  return (
    <View>
      <Pressable
        role="button"
        aria-label={`${spoken('Choose a picture')}. ${allowed}`}
        style={styles.box}
        onPress={() => void handleImageUpload()}
      >
        {picture ? (
          <Image source={{ uri: picture.uri }} style={styles.picture} resizeMode="contain" />
        ) : (
          <>
            <LineIcon name="picture" size={34} color={AppColors.LinerFirst} strokeWidth={1.6} />
            <Text style={styles.text}>{allowed}</Text>
          </>
        )}
      </Pressable>
      {picture && (
        <Pressable
          role="button"
          aria-label={spoken('Remove the picture')}
          style={styles.remove}
          onPress={() => onPick(null)}
        >
          <View style={styles.mark}>
            <LineIcon name="close" size={16} color={AppColors.white_pure} />
          </View>
        </Pressable>
      )}
      <Dialog
        visible={!!message}
        title={message}
        onBack={() => setMessage('')}
        actions={[{ label: 'Close', onPress: () => setMessage('') }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 120,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    padding: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: AppColors.LinerFirst,
    borderRadius: 16,
  },
  text: {
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 13,
    lineHeight: 20,
    color: AppColors.headerColorP,
  },
  picture: { width: '100%', height: scale(160) },
  remove: {
    position: 'absolute',
    top: -14,
    right: -12,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  mark: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: AppColors.LinerSecound,
  },
});
