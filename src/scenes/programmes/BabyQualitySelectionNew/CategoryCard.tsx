/*
 * Draws one category as a tinted card with a picture head and a checkbox chip for each of its
 * qualities. The card holds no selection of its own: the picks come from the screen, and a press
 * hands the chip's pick back through onToggle. The category's name chooses the colours and the
 * picture, and the language chooses the typefaces.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ImageBackground, Pressable, StyleSheet, View } from 'react-native';

import { pictures, type PictureName } from '@/assets/pictures';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import type { BabyQualityCategory } from '@/domain/records/content';
import { AppColors, facesOf, height_layout, lifted } from '@/theme';

import { qualitiesOf, type Pick } from './qualities';

/**
 * The card colour ends in an alpha pair, so the tint lets the white screen through. The picked
 * pair colours a chip's gradient, which ends at y = 2, twice the chip's height: at the bottom edge
 * the blend is only halfway to the second colour.
 */
interface Look {
  card: string;
  picked: readonly [string, string];
  picture: PictureName;
}

/**
 * The look for a category whose name has no entry in looks, or that has no name.
 */
const heart: Look = { card: '#E9A4EE2B', picked: ['#E9A4EE', '#BA71F3'], picture: 'bq_1' };
const looks: Partial<Record<string, Look>> = {
  PQ: { card: '#84D4E62B', picked: ['#84D4E6', '#33C0C0'], picture: 'bq_4' },
  IQ: { card: '#FEA4BD2B', picked: ['#FEA4BDAB', '#E44672AB'], picture: 'bq_2' },
  SQ: { card: '#F3B6B62B', picked: ['#F3B6B6CF', '#E48672'], picture: 'bq_3' },
};

interface Props {
  category: BabyQualityCategory;
  /** Its place in the list. */
  at: number;
  language: Language;
  picks: Pick[];
  onToggle(pick: Pick): void;
}

/** One side of a child, and the qualities that belong to it. */
export function CategoryCard({ category, at, language, picks, onToggle }: Props) {
  // An empty category draws nothing but still counts in the list: if the second of three is empty,
  // the third keeps at = 2.
  const qualities = qualitiesOf(category);
  if (!qualities.length) return null;
  const { card, picked, picture } = looks[category.category_name ?? ''] ?? heart;
  const { w400, w700 } = facesOf(language);
  return (
    <View style={[styles.card, { backgroundColor: card }]}>
      <ImageBackground
        source={pictures[picture]}
        resizeMode="stretch"
        style={styles.head}
        imageStyle={styles.headPicture}
      >
        <Text role="heading" aria-level={2} style={[styles.name, { fontFamily: w700 }]}>
          {category.name}
        </Text>
      </ImageBackground>
      <View style={styles.chips}>
        {qualities.map(({ gun_name }, index) => {
          // Must be built just as in qualities.ts, from the place in the whole list and the place
          // in the category. Sorting or filtering the chips here would make a pick point at
          // another quality.
          const pick: Pick = `${at}/${index}`;
          // Compared by place and not by id, so a press on a quality that stands in two categories
          // ticks only the chip pressed.
          const isSelected = picks.includes(pick);
          return (
            <Pressable
              key={pick}
              role="checkbox"
              aria-checked={isSelected}
              style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
              onPress={() => onToggle(pick)}
            >
              {isSelected && (
                <LinearGradient
                  colors={picked}
                  start={{ x: 0.5, y: 0 }}
                  end={{ x: 0.5, y: 2 }}
                  style={StyleSheet.absoluteFill}
                />
              )}
              <Text style={[styles.label, { fontFamily: w400 }, isSelected && styles.pickedLabel]}>
                {gun_name}
              </Text>
            </Pressable>
          );
        })}
      </View>
      <View style={styles.rule} />
    </View>
  );
}

/**
 * The chip's hidden overflow cuts the gradient, which fills it absolutely, to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { width: '95%', alignSelf: 'center', marginBottom: 16, borderRadius: 15, paddingBottom: 12 },
  head: { height: height_layout(14), justifyContent: 'center', paddingLeft: 20 },
  headPicture: { width: '100%', height: '100%', borderRadius: 20 },
  name: { maxWidth: '52%', fontSize: 19, lineHeight: 28, color: AppColors.white_pure },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 14, paddingBottom: 6 },
  rule: {
    height: StyleSheet.hairlineWidth,
    marginTop: 8,
    marginHorizontal: 14,
    backgroundColor: AppColors.borderS,
  },
  chip: {
    minWidth: 60,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    paddingHorizontal: 14,
    borderRadius: 10,
    backgroundColor: AppColors.white_pure,
    ...lifted(3, '#00000055'),
  },
  pressed: { opacity: 0.7 },
  label: { fontSize: 14, lineHeight: 21, textAlign: 'center', color: AppColors.BLACK },
  pickedLabel: { color: AppColors.white_pure },
});
