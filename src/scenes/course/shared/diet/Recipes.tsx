/*
 * Loads the recipes, puts them under an activity provider of their own and shows those that fit
 * the chosen meal and the search text. The clock picks the first meal; after that she chooses by
 * the row of meals, and a return to the app may move the choice on. The menu sits beneath the
 * inner provider, so its entries and likes are those of the recipes and not of the diet plan. A
 * press on a card opens the recipe on the details screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { plannerReceipeAPI, receipeAPI } from '@/api';
import { TextInputWithSearch } from '@/components/fields/TextInputWithSearch';
import { Text } from '@/components/Text';
import { asLanguage } from '@/domain/language';
import type { Recipe } from '@/domain/records/content';
import { useForeground } from '@/lib/useForeground';
import { useSpoken } from '@/texts/spoken';
import { facesOf } from '@/theme';
import { DietStyle } from '@/theme/sheets/DietStyle';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import { CardList } from './CardList';
import { arrMenu, mealAt, recipesOf, type Meal } from './meals';
import type { Coloured } from './palette';
import { RecipeItem } from './RecipeItem';
import { Slider } from './Slider';
import { TabPage } from './TabPage';
import type { DietTabProps } from './tabs';
import { useCards } from './useCards';
import { useTab } from './useTab';
import { ActivityProvider, useActivity } from '../activity/ActivityProvider';

/** What to cook, beginning with the meal that comes next. */
export function Recipes({ plan, isPlain }: DietTabProps) {
  const { launch } = useActivity();
  const recipes = useCards(launch, launch.user_type === 'planner' ? plannerReceipeAPI : receipeAPI);
  // As in the nutrition tab, a retry on the plain page also renews the diet plan, but only the
  // promise of the recipes is handed back.
  const isBusy = useTab('receipetab', isPlain, () => {
    if (isPlain) void plan.retry();
    return recipes.retry();
  });

  return (
    <TabPage isBusy={isBusy} content={recipes} hasDoneBar={isPlain}>
      <ActivityProvider launch={launch} content={recipes} type="recipe">
        <Menu isPlain={isPlain} />
      </ActivityProvider>
    </TabPage>
  );
}

/**
 * The launch is spread first, so the three fields after it win: the screen gets the recipe's title
 * in place of the module's name, the recipe itself as itemData, and an empty user_enter_day. Put
 * last, the launch would overwrite them.
 */
function useOpenRecipe() {
  const { launch } = useActivity();
  const navigation = useNavigation();
  return (recipe: Recipe) =>
    navigation.navigate('ModuleDetailsScreenOuter', {
      ...launch,
      module_name: recipe.title,
      itemData: recipe,
      user_enter_day: '',
    });
}

/**
 * Uses the local hour of the device, from 0 to 23.
 */
const nextMeal = () => mealAt(new Date().getHours());

function Menu({ isPlain }: { isPlain: boolean }) {
  const spoken = useSpoken();
  const { launch, entries, like } = useActivity<Coloured<Recipe>>();
  // What the clock last proposed, kept apart from what she chose, so that a return to the app can
  // tell whether the proposal has moved. The function itself is passed, so React calls it for the
  // first render only.
  const [offered, setOffered] = useState(nextMeal);
  const [meal, setMeal] = useState<Meal>(offered);
  const [search, setSearch] = useState('');
  const open = useOpenRecipe();
  const { regular, bold } = facesOf(asLanguage(launch.user_lang));
  // Filtered on every render from the current entries, so there is no second list to keep in step
  // when entries, meal or search text change.
  const shown = recipesOf(entries, meal, search);

  // Left open since yesterday's dinner, the page begins with breakfast.
  useForeground(() => {
    const next = nextMeal();
    // While the clock still proposes the same meal, her own choice stays: if lunch was offered and
    // she went to dinner, a short trip to another app leaves her at dinner. Once the proposal
    // changes, it replaces her choice, but the search text is kept.
    if (next === offered) return;
    setOffered(next);
    setMeal(next);
  });
  // A newly chosen meal starts with an empty search field, so the old words don't go on filtering
  // its recipes.
  const choose = (key: Meal) => {
    setMeal(key);
    setSearch('');
  };

  // The search field stands in the head and not among the cards, so it remains when nothing
  // matches, and the "not available" line appears right below it.
  return (
    <CardList
      items={shown}
      isBoxed={!isPlain}
      hasDoneBar={isPlain}
      above={
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          role="radiogroup"
          aria-label={spoken('Meal')}
          contentContainerStyle={[DietStyle.recipeTypeView, DietStyle.recipeMainView]}
        >
          {arrMenu.map(({ key, title }) => (
            <Slider key={key} item={{ title, isSelected: key === meal }} onPress={() => choose(key)} />
          ))}
        </ScrollView>
      }
      head={
        <>
          <TextInputWithSearch
            placeHolder="search"
            value={search}
            onChangeText={setSearch}
            styleMain={[LoginStyle.inputViewSearch, field]}
            styleTextInput={LoginStyle.inputText}
            styleImageView={LoginStyle.rightImageView}
            passImageStyle={LoginStyle.shoHidePassImg}
          />
          {shown.length === 0 && (
            <View style={DietStyle.headerNoHome}>
              <Text style={DietStyle.textNodata}>Recipe Not Available</Text>
            </View>
          )}
        </>
      }
      card={(recipe) => (
        <RecipeItem
          item={recipe}
          onPress={() => open(recipe)}
          pressLove={() => void like(recipe)}
          regularFont={regular}
          boldFont={bold}
        />
      )}
    />
  );
}

/**
 * Comes after the sheet's style for the search box, so these margins replace the ones set there.
 */
const field = { marginTop: 0, marginBottom: 14 };
