/*
 * Draws one section of food: a heading with a heart, and below it a strip of dishes that scrolls
 * sideways. One inner component draws all of that for both exported cards, which add just the
 * frame: a gradient with its own heading colour, or a plain white box. Nothing is stored here; the
 * heart shows what the section says, and a press goes to the caller.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { FlatList, View } from 'react-native';

import { LikeHeart } from '@/components/LikeHeart';
import { Text } from '@/components/Text';
import type { DietFoodItem, DietPlanSection } from '@/domain/records/content';
import { isOn } from '@/domain/records/values';
import { DietPlanStyles as styles } from '@/theme/sheets/DietPlanStyles';

import { FoodPicture } from './FoodPicture';
import type { Coloured } from './palette';

interface Fonts {
  regularFont: string;
  boldFont: string;
}

/**
 * Generic so that the gradient card can demand a section with colours while the white one takes
 * any section. All else is equal, which lets FoodCard swap the two without changing the props.
 */
interface Props<Section> extends Fonts {
  item: Section;
  /** The foods of the section. */
  arrKey?: DietFoodItem[];
  /**
   * The caller has to bring a section with a new is_love_it; until then the heart stays as it was.
   */
  pressLove(): void;
}

/** A drag that begins on a food scrolls its strip: the tabs around it don't get it. */
const keepsDrag = { onStartShouldSetResponder: () => true, onResponderTerminationRequest: () => false };

/** As large as a finger, without making its row higher. */
const heart = { margin: -9 };

function Food({ food, regularFont }: { food: DietFoodItem; regularFont: string }) {
  const name = food.name?.trim();
  // Options of ' ' trim to an empty string. The double negation below turns that into false,
  // because React Native can't draw a bare string inside a View.
  const quantity = food.options?.trim();
  return (
    <View style={styles.viewDetail} {...keepsDrag}>
      <FoodPicture address={food.thumbnail_image} style={styles.imgDetail} />
      <View style={styles.viewTitle}>
        <Text style={[styles.detailTitle, { fontFamily: regularFont }]}>{name}</Text>
      </View>
      {!!quantity && <Text style={[styles.detailQty, { fontFamily: regularFont }]}>{quantity}</Text>}
    </View>
  );
}

/**
 * Without a titleColor the heading keeps the colour of the sheet. A missing arrKey gives an empty
 * strip under the heading, and a food without a key is told apart by its place.
 */
function Content({
  item,
  arrKey,
  pressLove,
  regularFont,
  boldFont,
  titleColor,
}: Props<DietPlanSection> & { titleColor?: string }) {
  // The trimmed title serves three times: as the heading, as the name of what the heart likes, and
  // as the label of the strip for screen readers.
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
        <LikeHeart of={title} isLiked={isOn(item.is_love_it)} size={25} style={heart} onPress={pressLove} />
      </View>
      <FlatList
        horizontal
        tabIndex={0}
        role="group"
        aria-label={title}
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
        data={arrKey}
        keyExtractor={(food, i) => String(food.key ?? i)}
        renderItem={({ item: food }) => <Food food={food} regularFont={regularFont} />}
      />
    </>
  );
}

/** A section of the diet plan or the nutrition list, on its own colours. */
export function DietPlanItemNew(props: Props<Coloured<DietPlanSection>>): ReactNode {
  // The colours travel with the section, so this card needs entries that were coloured beforehand;
  // a section without gradientColor would throw here.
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
