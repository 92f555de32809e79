/*
 * Shows the day's puzzles and a way to the games, and asks before it opens an answer. One load of
 * the content serves the whole screen: the provider, the Unready view and the list of puzzles all
 * read it. Puzzles keeps two positions in that list, the answer that is open and the one being
 * asked about. A press on a closed card sets the second, and "yes" in the dialog copies it to the
 * first; hiding an answer needs no question.
 */
import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { brainActivityAPILocal } from '@/api';
import { pictures } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Dialog } from '@/components/overlays/Dialog';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { warnIfOffline, whenOnline } from '@/core/whenOnline';
import { asLanguage } from '@/domain/language';
import type { PuzzleItem } from '@/domain/records/content';
import { Unready } from '@/features/content/Unready';
import { useDayContent } from '@/features/content/useDayContent';
import { getString } from '@/texts/dailyActivities';
import { AppColors, AppFonts, facesOf, height_layout, lifted, scale } from '@/theme';

import { PuzzleCard } from './PuzzleCard';
import { ActivityBar } from '../shared/activity/ActivityBar';
import { ActivityFooter } from '../shared/activity/ActivityFooter';
import { ActivityProvider } from '../shared/activity/ActivityProvider';
import { ActivityScroll } from '../shared/activity/ActivityScroll';
import { useScreenView } from '../shared/activity/useScreenView';

/** The day's puzzles, the extra ones last. */
const puzzlesOf = (items: PuzzleItem[]) => [...items, ...(items[0]?.extraBrainActivity ?? [])];

export default function PuzzleScreen({ navigation, route: { params: launch } }: ScreenProps<'PuzzleScreen'>) {
  const content = useDayContent(launch, brainActivityAPILocal);
  // puzzlesOf takes the extras from the first item alone: items A and B, where A carries the extra
  // C, are shown as A, B, C. An empty list simply stays empty.
  const { items } = content;
  useScreenView('puzzle');
  // Runs once, when the screen is mounted. The void keeps the promise from being returned, since
  // React would take a returned value for the effect's cleanup.
  useEffect(() => void warnIfOffline(), []);

  // The list waits for 'ready', but the footer is held back only during 'loading', so it is also
  // there after a failed load.
  return (
    <ActivityProvider launch={launch} content={content}>
      <SafeAreaView edges={['top']} style={styles.page}>
        <ActivityBar />
        <View style={styles.body}>
          <Unready of={content} />
          {content.state === 'ready' && (
            <ActivityScroll>
              <Banner address={items[0]?.detail_thumbnail_image} />
              <Puzzles puzzles={puzzlesOf(items)} language={launch.user_lang} />
              <GamesTile onPress={() => void whenOnline(() => navigation.navigate('GameHome'))} />
            </ActivityScroll>
          )}
        </View>
        {content.state !== 'loading' && <ActivityFooter />}
      </SafeAreaView>
    </ActivityProvider>
  );
}

/**
 * Without an address nothing is drawn, so the banner's margins leave no gap above the first
 * puzzle.
 */
const Banner = ({ address }: { address?: string }) =>
  address ? <Image source={{ uri: address }} style={styles.banner} resizeMode="cover" /> : null;

/** One answer shows at a time, and only once she has said that she has thought enough. */
function Puzzles({ puzzles, language }: { puzzles: PuzzleItem[]; language?: string }) {
  // The place of the open answer in the list, or null for none. As a single number it keeps two
  // answers from being open together: setting it to 2 while it is 0 hides the first card's answer.
  const [shown, setShown] = useState<number | null>(null);
  // The place the dialog is asking about; the dialog is visible as long as this is not null. The
  // comparison has to be with null, because 0 is the first puzzle and a plain truth test would
  // skip it.
  const [asked, setAsked] = useState<number | null>(null);
  const { regular } = facesOf(asLanguage(language));
  // Shared by "no", by the back action and by the end of "yes". It leaves shown alone, so turning
  // the question down keeps an answer that was already open.
  const close = () => setAsked(null);
  return (
    <>
      {puzzles.map((puzzle, place) => (
        <PuzzleCard
          key={puzzle.key ?? place}
          puzzle={puzzle}
          fontFamily={regular}
          isAnswerShown={shown === place}
          onToggle={() => (shown === place ? setShown(null) : setAsked(place))}
        />
      ))}
      <Dialog
        visible={asked !== null}
        language={asLanguage(language)}
        icon={<LineIcon name="bulb" size={40} color={AppColors.ROYAL_GOLD} />}
        title={getString(language, 'show_answer_title')}
        text={getString(language, 'show_answer_text')}
        onBack={close}
        actions={[
          {
            label: getString(language, 'show_answer_yes'),
            // With answer 0 open, a press on card 2 sets asked to 2; "yes" then sets shown to 2
            // and asked to null. The value comes from the render that drew the dialog, so clearing
            // asked right after does not disturb it.
            onPress: () => {
              setShown(asked);
              close();
            },
          },
          { label: getString(language, 'show_answer_no'), onPress: close },
        ]}
      />
    </>
  );
}

/**
 * The whole row is one button, and where it leads is decided by the caller, which passes the step
 * to GameHome through whenOnline.
 */
function GamesTile({ onPress }: { onPress(): void }) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.games, pressed && styles.pressed]}
    >
      <Image source={pictures.lan_games} style={styles.gamesPicture} resizeMode="contain" />
      <View style={styles.gamesText}>
        <Text style={styles.play}>play now</Text>
        <Text style={styles.game}>sudoku</Text>
      </View>
      <LineIcon name="right" size={22} color={AppColors.THEME_PINK} />
    </Pressable>
  );
}

/**
 * The body's flex gives it the height that the bar and the footer leave over. In the tile, the
 * flex of the text column pushes the arrow to the far edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.WHITE },
  body: { flex: 1 },
  banner: {
    height: height_layout(15),
    marginHorizontal: scale(20),
    marginTop: 8,
    marginBottom: 4,
    borderRadius: 18,
  },
  games: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginHorizontal: scale(20),
    marginVertical: 8,
    padding: 14,
    borderRadius: 18,
    backgroundColor: AppColors.white_pure,
    ...lifted(3),
  },
  pressed: { opacity: 0.85 },
  gamesPicture: { width: 70, height: 70 },
  gamesText: { flex: 1 },
  play: {
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: 14,
    lineHeight: 20,
    color: AppColors.DARL_GRAY,
  },
  game: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 18, lineHeight: 26, color: AppColors.DARL_GRAY },
});
