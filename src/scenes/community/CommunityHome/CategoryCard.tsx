/*
 * Draws one category as a pressable card with picture, name, description and arrow. It holds no
 * state: the side of the picture and the action both come from the parent, which lets neighbouring
 * rows mirror each other.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import type { CommunityCategory } from '@/domain/records/content';
import { AppColors } from '@/theme';
import { CommunityHomeStyle as sheet } from '@/theme/sheets/CommunityHomeStyle';

interface Props {
  category: CommunityCategory;
  /**
   * The list passes index % 2 === 0: rows 0, 2 and 4 have the picture on the left, rows 1 and 3 on
   * the right.
   */
  isPictureLeft: boolean;
  onPress(): void;
}

export function CategoryCard({ category, isPictureLeft, onPress }: Props) {
  // A missing or empty category_image is replaced by a bundled picture, so the card keeps its
  // shape.
  const { category_image, category_name, description } = category;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        sheet.listConatiner,
        !isPictureLeft && styles.turned,
        pressed && styles.pressed,
      ]}
    >
      <Image
        source={category_image ? { uri: category_image } : pictures.Community_one}
        style={sheet.listImage}
      />
      <View style={sheet.listTextConatiner}>
        <Text style={sheet.listTextHeader}>{category_name}</Text>
        <Text style={sheet.listTextDescripation}>{description}</Text>
        <View style={sheet.ButtonBackground}>
          <LineIcon
            name="right"
            size={sheet.ButtonImage.width}
            strokeWidth={3}
            color={AppColors.LinerSecound}
          />
        </View>
      </View>
    </Pressable>
  );
}

/**
 * turned reverses the order on screen only; the picture stays first in the element tree. Both
 * styles come after the base style in the array, because later entries win.
 */
const styles = StyleSheet.create({ turned: { flexDirection: 'row-reverse' }, pressed: { opacity: 0.8 } });
