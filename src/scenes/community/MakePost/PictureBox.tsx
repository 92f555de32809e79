/*
 * Lets a member choose, replace or remove one picture. The picture belongs to the parent and
 * changes through onPick, while this component keeps only the text of its message. A press picks a
 * file, checks its type, shrinks it and only then reports it, so the parent gets no file that
 * skipped a step. Cancelling, a wrong type or an error opens the message box instead and leaves
 * the earlier picture in place.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { GradientButton } from '@/components/GradientButton';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { ModalLayer } from '@/components/overlays/ModalLayer';
import { Text } from '@/components/Text';
import type { PickedFile } from '@/platform/formFile';
import { pickImage } from '@/platform/pickImage';
import { shrinkImage } from '@/platform/shrinkImage';
import { useSpoken } from '@/texts/spoken';
import { AppColors, verticalScale } from '@/theme';
import { MakePostStyle as sheet } from '@/theme/sheets/MakePostStyle';

interface Props {
  picture: PickedFile | null;
  /**
   * null means that the picture was removed; a cancelled or refused choice does not call this.
   */
  onPick(picture: PickedFile | null): void;
}

const longestSide = 800;
/**
 * Serves both as the visible hint and as part of the spoken label. The pattern in
 * handleImageUpload and its message name the same types, so they have to change together.
 */
const allowed = 'Only images allowed.\n(.jpg, .jpeg, .png)';

/** Her picture, or the place where she chooses one. */
export function PictureBox({ picture, onPick }: Props) {
  const spoken = useSpoken();
  // Empty means closed: the box is visible for every other text, so no separate flag can fall out
  // of step with it.
  const [message, setMessage] = useState('');

  const handleImageUpload = async () => {
    try {
      const picked = await pickImage();
      if (!picked) return setMessage('Image selection cancelled.');
      // Anchored at both ends, so the whole type must match: image/jpg, image/jpeg and image/png
      // pass, while image/gif and image/heic are refused.
      if (!/^image\/(jpe?g|png)$/.test(picked.type))
        return setMessage('Invalid file type. Only .jpg, .jpeg, and .png files are allowed.');
      // Awaited inside the try, so that a failure while shrinking also ends in the message box and
      // not as an unhandled rejection.
      onPick(await shrinkImage(picked, longestSide));
    } catch (error) {
      // A thrown value that is no Error leaves just the prefix, which is still not empty, so the
      // box opens all the same.
      setMessage(`Error: ${error instanceof Error ? error.message : ''}`);
    }
  };

  return (
    <View style={styles.place}>
      <Pressable
        role="button"
        aria-label={`${spoken('Choose a picture')}. ${allowed}`}
        style={sheet.UploadImageConatiner}
        onPress={() => void handleImageUpload()}
      >
        {picture ? (
          <Image source={{ uri: picture.uri }} style={sheet.UploadImageFull} />
        ) : (
          <>
            <LineIcon
              name="picture"
              size={sheet.UploadImageIcon.width}
              color={AppColors.LinerFirst}
              strokeWidth={1.6}
            />
            <Text style={sheet.UploadImageText}>{allowed}</Text>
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
          <View style={sheet.CloseButton}>
            <LineIcon name="close" size={sheet.CloseIcon.width} color={AppColors.white_pure} />
          </View>
        </Pressable>
      )}
      <MessageBox message={message} onClose={() => setMessage('')} />
    </View>
  );
}

/**
 * Going back and pressing Close do the same: both call onClose, which empties the message and
 * thereby hides the layer.
 */
const MessageBox = ({ message, onClose }: { message: string; onClose(): void }) => (
  <ModalLayer visible={message !== ''} label={message} animation="slide" onBack={onClose}>
    <View style={sheet.modalOverlay}>
      <View style={sheet.modalContainer}>
        <Text style={sheet.modalMessage}>{message}</Text>
        <GradientButton
          title="Close"
          style={sheet.modalButton}
          textStyle={sheet.modalButtonText}
          onPress={onClose}
        />
      </View>
    </View>
  </ModalLayer>
);

/**
 * The remove button reaches 20 above and 13 to the right of this place, so its 44 by 44 touch area
 * covers less of the picture, where a press would start a new choice.
 */
const styles = StyleSheet.create({
  place: { marginTop: verticalScale(10) },
  remove: {
    position: 'absolute',
    top: -20,
    right: -13,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
