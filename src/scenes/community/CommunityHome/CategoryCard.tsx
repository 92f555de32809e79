import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import type { CommunityCategory } from '@/domain/records/content';
import { AppColors, AppFonts, lifted, scale } from '@/theme';

interface Props {
  category: CommunityCategory;
  isPictureLeft: boolean;
  onPress(): void;
}

export function CategoryCard({ category, isPictureLeft, onPress }: Props) {
  const { category_image, category_name, description } = category;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        { flexDirection: isPictureLeft ? 'row' : 'row-reverse' },
        pressed && styles.pressed,
      ]}
    >
      <Image
        source={category_image ? { uri: category_image } : pictures.trust_badge}
        style={styles.picture}
        resizeMode="cover"
      />
      <View style={styles.texts}>
        <Text style={styles.title}>{category_name}</Text>
        <Text style={styles.text}>{description}</Text>
        <View style={styles.arrow}>
          <LineIcon name="right" size={16} color={AppColors.LinerSecound} />
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: AppColors.white_pure,
    ...lifted(2),
  },
  pressed: { opacity: 0.8 },
  picture: { width: '42%', height: scale(104), borderRadius: 12 },
  texts: { flex: 1, alignItems: 'center' },
  title: {
    textAlign: 'center',
    textTransform: 'uppercase',
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: scale(14),
    lineHeight: scale(22),
    color: AppColors.headerColorP,
  },
  text: {
    marginVertical: 4,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: scale(12),
    lineHeight: scale(18),
    color: AppColors.textColorS,
  },
  arrow: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: '#F6CAD6',
  },
});
