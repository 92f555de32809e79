/*
 * Loads the categories of qualities, lets her tick some and sends her choice on. The answer of
 * useAnswer gives the categories; toggleSelectionQuality turns saved ids into picks, useWishes
 * holds the picks, and the cards change them through toggleSelection. Done turns the picks back
 * into ids with choiceOf, saves them and opens the next screen. Where she came from decides about
 * saved picks, the Cancel button and the hardware back button.
 */
import { useRef, useState } from 'react';
import { FlatList, Pressable, StyleSheet, View, type NativeScrollEvent } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { getDesireBabyListAPI } from '@/api';
import { GradientButton } from '@/components/GradientButton';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { PinkButton } from '@/components/PinkButton';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { unlessAnswered, useAnswer } from '@/core/useAnswer';
import { whenOnline } from '@/core/whenOnline';
import { ProgressRing } from '@/features/programme/qualities/ProgressRing';
import { useWishes } from '@/features/programme/qualities/useWishes';
import { saveWishes } from '@/features/programme/qualities/wishes';
import { useStoredLanguage } from '@/lib/language';
import { useHardwareBack } from '@/lib/useHardwareBack';
import { getString } from '@/texts/babyQuality';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, facesOf, height_layout } from '@/theme';

import { CategoryCard } from './CategoryCard';
import { choiceOf, toggleSelectionQuality } from './qualities';

/** The qualities that she wishes for her baby. */
export default function BabyQualitySelectionNew({
  navigation,
  route,
}: ScreenProps<'BabyQualitySelectionNew'>) {
  const spoken = useSpoken();
  const isFromScreen = route.params?.isFromScreen;
  const language = useStoredLanguage() ?? 'english';
  const { w400, w700 } = facesOf(language);
  // An answer without data counts as no value, which leaves categories empty and brings up the
  // list's Try Again button.
  const offer = useAnswer(
    (token) => getDesireBabyListAPI(token),
    (answer) => answer.data && answer,
    { opening: 300, say: unlessAnswered },
  );
  const answer = offer.value;
  const categories = answer?.data ?? [];
  // Asking again counts as loading too, so a retry takes the list away and shows the loader until
  // the answer is there.
  const isLoading = offer.state === 'loading' || offer.isAsking;
  // Only from the menu does she go on from her saved choice; from elsewhere no saved ids are
  // passed.
  const saved = isFromScreen === 'menu' ? answer?.desire_baby_activitys_guns : '';
  // The rest of what useWishes returns goes to ProgressRing as it is. Its taps also decide the
  // count: before the first tap the ring gets 0, even when saved picks are already ticked in the
  // list.
  const { picks, toggleSelection, ...mood } = useWishes(toggleSelectionQuality(categories, saved));
  const { list, pointsUp, handleScroll, scroll } = useScrollArrow();

  // Without a list there is nothing to choose, and she may leave.
  useHardwareBack(() => isFromScreen === 'dashboard' && (isLoading || categories.length > 0));

  const _submitQualityValidation = () =>
    void whenOnline(() => {
      // The ids are worked out at the press, in the order of the list and not of her taps.
      const choice = choiceOf(categories, picks);
      // Without a pick the joined category ids are an empty string, so she gets the hint and stays
      // on this screen.
      if (!choice.desire_baby_activity) return fireSnackbar('Please select quality in your baby');
      // Not awaited: the next screen opens without waiting for the save to end.
      void saveWishes(choice);
      navigation.navigate('IntermidiateScreen', { user_lang: language });
    });

  return (
    <SafeAreaView style={styles.screen}>
      {!isLoading && (
        <>
          <Text role="heading" style={[styles.heading, { fontFamily: w700 }]}>
            {getString(language, 'heading')}
          </Text>
          <Text style={[styles.subheading, { fontFamily: w400 }]}>{getString(language, 'subheading')}</Text>
          <ProgressRing
            label={getString(language, 'heading')}
            picked={mood.taps ? picks.length : 0}
            {...mood}
          />
          <FlatList
            ref={list}
            data={categories}
            keyExtractor={(category, at) => String(category.id ?? at)}
            renderItem={({ item, index }) => (
              <CategoryCard
                category={item}
                at={index}
                language={language}
                picks={picks}
                onToggle={toggleSelection}
              />
            )}
            ListEmptyComponent={
              <View style={styles.none}>
                <Text style={styles.subheading}>Not Available</Text>
                <GradientButton title={spoken('Try Again')} onPress={() => void offer.retry()} />
              </View>
            }
            contentContainerStyle={styles.list}
            showsVerticalScrollIndicator={false}
            scrollEventThrottle={16}
            onScroll={({ nativeEvent }) => handleScroll(nativeEvent)}
          />
        </>
      )}
      {categories.length > 0 && (
        <Pressable
          role="button"
          aria-label={pointsUp ? spoken('Scroll up') : spoken('Scroll down')}
          style={styles.arrow}
          onPress={scroll}
        >
          <View style={pointsUp && styles.up}>
            <LineIcon name="down" color={AppColors.white_pure} strokeWidth={2.5} />
          </View>
        </Pressable>
      )}
      <View style={styles.bar}>
        {isFromScreen === 'menu' && (
          <PinkButton plain style={styles.button} title="Cancel" onPress={() => navigation.goBack()} />
        )}
        <PinkButton plain style={styles.button} title="Done" onPress={_submitQualityValidation} />
      </View>
      <Loader isLoading={isLoading} />
    </SafeAreaView>
  );
}

/**
 * The distance of one press on the arrow, in layout units.
 */
const STEP = 250;

/** Leads down the list until its end has been reached, then up again. */
function useScrollArrow() {
  const list = useRef<FlatList>(null);
  // Kept in a ref because it changes with every scroll event and only the next press reads it; as
  // state it would render the whole list again each time.
  const offset = useRef(0);
  const [pointsUp, setPointsUp] = useState(false);

  // Between the two ends the direction stays as it was. With content 1000 high in a window of 600,
  // the end is at 400: there 1000 - 400 - 600 = 0 turns the arrow up, and only the top turns it
  // down again.
  const handleScroll = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    offset.current = contentOffset.y;
    // The top is tested first, so a list too short to scroll keeps its arrow down. The margin of 1
    // in the test for the end allows for fractional offsets: 399.5 still counts as the end.
    if (contentOffset.y <= 0) setPointsUp(false);
    else if (contentSize.height - contentOffset.y - layoutMeasurement.height < 1) setPointsUp(true);
  };
  // Going up from 400, the presses aim at 150 and then at 0, since 150 - 250 would be negative and
  // is held at 0.
  const scroll = () =>
    list.current?.scrollToOffset({
      offset: Math.max(0, offset.current + (pointsUp ? -STEP : STEP)),
      animated: true,
    });
  return { list, pointsUp, handleScroll, scroll };
}

/**
 * The bar's automatic top margin keeps it at the bottom even while loading, when no list fills the
 * space above. The arrow is placed absolutely and so takes no room from the list.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white_pure },
  heading: {
    marginTop: 14,
    marginHorizontal: 16,
    fontSize: 18,
    lineHeight: 27,
    textAlign: 'center',
    color: AppColors.THEME_PINK,
  },
  subheading: {
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: AppColors.LIGHT_GRAY,
  },
  list: { paddingTop: 6, paddingBottom: 80 },
  none: { alignItems: 'center', gap: 16, paddingTop: 30 },
  arrow: {
    position: 'absolute',
    right: 12,
    bottom: height_layout(15),
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    opacity: 0.8,
    backgroundColor: AppColors.THEME_PINK,
  },
  up: { transform: [{ rotate: '180deg' }] },
  bar: {
    flexDirection: 'row',
    gap: 12,
    marginTop: 'auto',
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: AppColors.OFFWHITE,
    backgroundColor: AppColors.white_pure,
  },
  button: { flex: 1, minHeight: 46 },
});
