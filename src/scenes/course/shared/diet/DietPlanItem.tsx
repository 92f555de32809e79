import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { FlatList, View } from 'react-native';

import { Text } from '@/components/Text';
import type { DietFoodItem, DietPlanSection } from '@/domain/records/content';
import type { Maybe } from '@/domain/records/envelope';
import { listOf } from '@/domain/records/listOf';
import { DietPlanStyles as styles } from '@/theme/sheets/DietPlanStyles';

import { FoodPicture } from './FoodPicture';
import { Heart } from './Heart';
import type { Coloured } from './palette';

interface Fonts {
  regularFont: string;
  boldFont: string;
}

interface Props<Section> extends Fonts {
  item: Section;
  /** The foods of the section. */
  arrKey?: Maybe<DietFoodItem[]>;
  pressLove(): void;
}

function Food({ food, regularFont }: { food: DietFoodItem; regularFont: string }) {
  const name = food.name?.trim();
  const quantity = food.options?.trim();
  return (
    <View style={styles.viewDetail}>
      <FoodPicture address={food.thumbnail_image} style={styles.imgDetail} />
      <View style={styles.viewTitle}>
        <Text style={[styles.detailTitle, { fontFamily: regularFont }]}>{name}</Text>
      </View>
      {!!quantity && <Text style={[styles.detailQty, { fontFamily: regularFont }]}>{quantity}</Text>}
    </View>
  );
}

function Content({
  item,
  arrKey,
  pressLove,
  regularFont,
  boldFont,
  titleColor,
}: Props<DietPlanSection> & { titleColor?: string }) {
  const title = item.title?.trim();
  return (
    <>
      <View style={styles.viewBoxTitle}>
        <Text
          role="heading"
          style={[styles.titleTxt, { fontFamily: boldFont }, titleColor ? { color: titleColor } : null]}
        >
          {title}
        </Text>
        <Heart of={title} isLoved={item.is_love_it} onPress={pressLove} />
      </View>
      <FlatList
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
        data={listOf(arrKey)}
        keyExtractor={(food, i) => String(food.key ?? i)}
        renderItem={({ item: food }) => <Food food={food} regularFont={regularFont} />}
      />
    </>
  );
}

/** A section of the diet plan or the nutrition list, on its own colours. */
export function DietPlanItemNew(props: Props<Coloured<DietPlanSection>>): ReactNode {
  const { color, textColor } = props.item.gradientColor;
  return (
    <LinearGradient colors={color} style={styles.dietPlanViewBox}>
      <Content {...props} titleColor={textColor} />
    </LinearGradient>
  );
}

/** The same section on a plain white card. */
export function DietPlanItem(props: Props<DietPlanSection>): ReactNode {
  return (
    <View style={styles.viewBox}>
      <Content {...props} />
    </View>
  );
}
