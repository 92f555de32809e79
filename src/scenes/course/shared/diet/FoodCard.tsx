/*
 * Joins a section with the activity around it: the launch gives the language and so the fonts, and
 * a press on the heart likes the section in that activity.
 */
import { asLanguage } from '@/domain/language';
import type { DietFoodItem, DietPlanSection } from '@/domain/records/content';
import { facesOf } from '@/theme';

import { DietPlanItem, DietPlanItemNew } from './DietPlanItem';
import type { Coloured } from './palette';
import { useActivity } from '../activity/ActivityProvider';

interface Props {
  section: Coloured<DietPlanSection>;
  /**
   * Passed apart from the section because the tabs read different fields: the diet plan takes
   * dietList, the nutrition tab nutritionList.
   */
  foods?: DietFoodItem[];
  isPlain: boolean;
}

/** A section of the day's content in her language, which she can like. */
export function FoodCard({ section, foods, isPlain }: Props) {
  const { launch, like } = useActivity();
  const { regular, bold } = facesOf(asLanguage(launch.user_lang));
  // The two cards are different component types, so a change of isPlain mounts the card anew and
  // its strip starts from the left again.
  const Card = isPlain ? DietPlanItem : DietPlanItemNew;
  return (
    <Card
      item={section}
      arrKey={foods}
      pressLove={() => void like(section)}
      regularFont={regular}
      boldFont={bold}
    />
  );
}
