/*
 * Lists purposes for the stored status in groups and lets her tick them before she goes on to the
 * login. The ticks live in this component alone: next looks only at whether there are some, and
 * toLogin stores a flag without them. The skip link calls the same toLogin with no tick required.
 * A floating arrow scrolls the list by fixed steps, with its direction and position kept by
 * useScrollArrow.
 */
import { useRef, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View, type NativeScrollEvent } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { goToLoginscreen } from '@/core/navigation/navHelpers';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import type { Language } from '@/domain/language';
import { keep } from '@/lib/kept';
import { getString, type EarlierText } from '@/texts/earlierOnboarding';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, facesOf, height_layout, normalize } from '@/theme';
import { LanguageStyle } from '@/theme/sheets/LanguageStyle';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import { purposes, type PurposeGroup } from './purposes';
import { StepBar } from './shared/StepPage';
import type { UnroutedProps } from './shared/unrouted';
import { useStoredAnswers } from './shared/useStoredAnswers';

/** What she wants from the programme. Her ticks only open the way to the login: nobody is told them. */
export default function PurposeScreen({ navigation }: UnroutedProps) {
  const stored = useStoredAnswers();
  // Ticks are text keys, shared by all groups in one array. A key that stood in two groups would
  // be ticked in both.
  const [ticked, setTicked] = useState<EarlierText[]>([]);
  const { list, pointsUp, onScroll, scrollOn } = useScrollArrow();
  const spoken = useSpoken();
  // Comes after the hooks, because React needs them called in the same order on every render, also
  // while the answers are still loading.
  if (!stored) return null;
  // user_type picks the groups from purposes. A value with no entry there gives undefined, and the
  // list shows "Not Available" in their place.
  const { language, user_type } = stored;

  const toggle = (item: EarlierText) =>
    setTicked(ticked.includes(item) ? ticked.filter((each) => each !== item) : [...ticked, item]);

  // The flag is awaited, so it is in the store before the login opens. It becomes "yes" on both
  // ways here, with ticks or by the skip link.
  const toLogin = async () => {
    await keep(AppKeys.purpose_screen, 'yes');
    goToLoginscreen(navigation);
  };
  // An empty list has length 0, which counts as false, so the message comes up and the page stays.
  const next = () => (ticked.length ? toLogin() : fireSnackbar(getString(language, 'purpose_missing')));
  // Does not simply go one page back: the stack is first cut down to its bottom screen, and the
  // LMP selection is opened from there. In the other order, popToTop would run after the new
  // screen had been asked for.
  const back = () => {
    navigation.popToTop();
    navigation.navigate('LanguageNavigator', { screen: 'NewLMPPregnancySelectionScreen', params: {} });
  };

  return (
    <SafeAreaView style={LanguageStyle.containerView}>
      <View style={styles.member}>
        <Text style={styles.memberText}>Already member,</Text>
        <Pressable role="link" style={styles.skip} onPress={() => void whenOnline(toLogin)}>
          <Text style={styles.skipText}>skip</Text>
        </Pressable>
      </View>
      <Text
        style={[LoginStyle.purposeSubText, styles.heading, { fontFamily: facesOf(language).w500 }]}
        role="heading"
      >
        {getString(language, 'preg_purpose_head_2')}
      </Text>
      <View style={styles.fill}>
        <ScrollView
          ref={list}
          contentContainerStyle={styles.groups}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => onScroll(nativeEvent)}
        >
          {purposes[user_type]?.map((group) => (
            <Group key={group.head} {...group} language={language} ticked={ticked} onToggle={toggle} />
          )) ?? (
            <View style={LoginStyle.purposeMainEmptyContainer}>
              <Text style={LoginStyle.textNodata}>Not Available</Text>
            </View>
          )}
        </ScrollView>
        <Pressable
          role="button"
          aria-label={spoken(pointsUp ? 'Scroll up' : 'Scroll down')}
          style={[LoginStyle.arrowBottomView, styles.arrow]}
          onPress={scrollOn}
        >
          <Image source={pictures.ic_top} style={[styles.arrowSign, !pointsUp && styles.down]} />
        </Pressable>
      </View>
      <StepBar onBack={back} onNext={next} />
    </SafeAreaView>
  );
}

/**
 * Adds to the plain group data what the page knows: the language and the shared ticks. The group
 * reports a tap by its key and leaves the change to the page.
 */
interface GroupProps extends PurposeGroup {
  language: Language;
  ticked: EarlierText[];
  onToggle(item: EarlierText): void;
}

/**
 * Each item is a pair of text key and picture name. The text key does three jobs: it finds the
 * label, identifies the element for React, and is the value looked up in ticked.
 */
function Group({ head, items, language, ticked, onToggle }: GroupProps) {
  const { bold, regular } = facesOf(language);
  return (
    <View style={styles.group}>
      <Text style={[LoginStyle.catTextHeading, styles.groupHead, { fontFamily: bold }]} role="heading">
        {getString(language, head)}
      </Text>
      <View style={styles.grid}>
        {items.map(([item, picture]) => (
          <Pressable
            key={item}
            role="checkbox"
            aria-checked={ticked.includes(item)}
            style={
              ticked.includes(item) ? LoginStyle.itemPurposeMainViewSelected : LoginStyle.itemPurposeMainView
            }
            onPress={() => onToggle(item)}
          >
            <Image source={pictures[picture]} style={LoginStyle.purposeImage} />
            <Text style={[LoginStyle.purposeCateName, styles.label, { fontFamily: regular }]}>
              {getString(language, item)}
            </Text>
          </Pressable>
        ))}
      </View>
      <View style={LoginStyle.underline} />
    </View>
  );
}

/**
 * How far one press of the arrow moves the list, in the same units as the scroll offset.
 */
const stride = 250;

/** The arrow leads down until the list's end is reached, and from there up until its top is. */
function useScrollArrow() {
  const list = useRef<ScrollView>(null);
  // A ref, because the offset changes with every scroll event and only scrollOn reads it; as state
  // it would render the whole list again each time.
  const offset = useRef(0);
  const [pointsUp, setPointsUp] = useState(false);

  // Between the two ends neither branch applies and the direction stays as it was, so the arrow
  // does not flip halfway. With content 1000 high in a view of 600, the end is at y = 400: 1000 -
  // 400 - 600 = 0 turns it up. At y = 150 the rest is 250 and nothing changes.
  const onScroll = ({ contentOffset: { y }, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    offset.current = y;
    // The top is tested first, so a list that fits the view, which is at its top and its end at
    // once, keeps the arrow pointing down. The limit of 1 in the other branch lets a fractional
    // offset count as the end: at 399.5 the rest is 0.5.
    if (y === 0) setPointsUp(false);
    else if (contentSize.height - y - layoutMeasurement.height < 1) setPointsUp(true);
  };
  // Counts from the last reported offset. Going up from 100 gives -150, which Math.max raises to
  // 0; going down from 100 gives 350. Only the top is bounded here.
  const scrollOn = () =>
    list.current?.scrollTo({ y: Math.max(offset.current + (pointsUp ? -stride : stride), 0) });
  return { list, pointsUp, onScroll, scrollOn };
}

/**
 * The arrow lies over the list, and the bottom padding of 150 lets the last group scroll clear of
 * it. Its picture points up, so down turns it by 180 degrees.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  member: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', marginTop: 4 },
  memberText: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: normalize(14), color: AppColors.BLACK },
  skip: { minWidth: 44, minHeight: 44, justifyContent: 'center', paddingLeft: 3, paddingRight: 10 },
  skipText: {
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: normalize(16),
    color: AppColors.THEME_PINK,
    textDecorationLine: 'underline',
  },
  heading: { marginTop: height_layout(1.5), marginBottom: 10, marginHorizontal: 15 },
  groups: { alignSelf: 'center', width: '95%', paddingBottom: 150 },
  group: { marginTop: 12 },
  groupHead: { marginLeft: 6 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 8 },
  label: { flex: 0, flexBasis: 'auto' },
  arrow: { position: 'absolute', right: 0, bottom: 10 },
  arrowSign: { width: 20, height: 20 },
  down: { transform: [{ rotate: '180deg' }] },
});
