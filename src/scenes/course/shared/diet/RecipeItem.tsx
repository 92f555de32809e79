/*
 * Draws a recipe as a gradient card with its picture, title, meal and time, and a heart in the
 * corner. The card is one large button, and the heart is its sibling laid on top, so a press on
 * the heart likes the recipe without opening it. Fonts and both actions come from the caller, and
 * the heart follows the recipe's is_love_it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { LikeHeart } from '@/components/LikeHeart';
import { Text } from '@/components/Text';
import type { Recipe } from '@/domain/records/content';
import { isOn } from '@/domain/records/values';
import { RecipeStyle as styles } from '@/theme/sheets/RecipeStyle';
import { TabPalette } from '@/theme/sheets/TabPalette';

import { FoodPicture } from './FoodPicture';
import type { Coloured } from './palette';

interface Props {
  /**
   * The recipe must have been given its colours before it comes here, as the gradient reads them
   * without a check.
   */
  item: Coloured<Recipe>;
  onPress(): void;
  pressLove(): void;
  regularFont: string;
  boldFont: string;
}

/** A recipe at a glance: the dish, its meal and how long it takes. */
export function RecipeItem({ item, onPress, pressLove, regularFont, boldFont }: Props) {
  const title = item.title?.trim();
  // A missing or blank time ends up falsy, and then the clock goes together with its text.
  const time = item.recipe_time?.trim();
  // This outer View is the frame that the heart's absolute position counts from. The heart comes
  // after the card so that it is drawn above it; nested in the Pressable, it would be a button
  // within a button.
  return (
    <View>
      <Pressable role="button" onPress={onPress}>
        <LinearGradient colors={item.gradientColor.color} style={styles.viewBoxNewRecipe}>
          <View style={styles.viewFirst}>
            <FoodPicture address={item.list_thumbnail} style={styles.imgRecipe} />
          </View>
          <View style={styles.viewSecond}>
            <Text style={[styles.txtRecipe, { fontFamily: boldFont }]}>{title}</Text>
            <Text style={[styles.txtTag, { fontFamily: boldFont }]}>{item.recipe_type}</Text>
            {!!time && (
              <View style={styles.viewTime}>
                <LineIcon name="clock" size={styles.imgTime.width} color={TabPalette.BLACK} />
                <Text style={[styles.txtTime, { fontFamily: regularFont }]}>{time}</Text>
              </View>
            )}
          </View>
          <View style={styles.viewThird} />
        </LinearGradient>
      </Pressable>
      <LikeHeart of={title} isLiked={isOn(item.is_love_it)} size={25} style={heart} onPress={pressLove} />
    </View>
  );
}

// Over the card's last column, but no part of its button.
const heart = { position: 'absolute', top: 2, right: 2 } as const;
