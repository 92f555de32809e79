/*
 * One panel holds three panes for videos, e-books and slides, switched by chips. The lists and the
 * state of each load come from a single hook. Current places, marks and playback are kept here and
 * not in the panes, because a pane is unmounted when another is chosen. An empty list puts a
 * waiting box with its load state where the pane would be. Opening a book marks it and leads to
 * another screen, while slides open in a pager that shares its index with the small slider.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImagePager } from '@/components/pictures/ImagePager';
import { analyticsForEvent } from '@/core/analytics';
import type { Navigation } from '@/core/navigation/routes';
import { asLanguage } from '@/domain/language';
import type { BookCategoryItem } from '@/domain/records/content';
import { Unready } from '@/features/content/Unready';
import { osName } from '@/platform/device';
import { vibrate } from '@/platform/vibration';
import { scale as h, verticalScale as v } from '@/theme';
import { COLORS, RADIUS, SHADOW } from '@/theme/sheets/LearnStyle';

import { Chip } from '../kit';
import { EbookSection } from './EbookSection';
import { countMarks } from './marks';
import { Waiting } from './pieces';
import { ProgressRing } from './ProgressRing';
import { imageOf, SlidesSection } from './SlidesSection';
import { useHero } from './useHero';
import { useMarks } from './useMarks';
import { useMaterial } from './useMaterial';
import { VideoSection } from './VideoSection';

/**
 * The keys also pick the entry in lists and in loads, so a new pane needs one in each. Their order
 * is that of the chips.
 */
const panes = { video: 'Videos', ebook: 'E‑book', slides: 'Slides' };
type Pane = keyof typeof panes;
/**
 * Object.keys is typed as string[], hence the cast.
 */
const names = Object.keys(panes) as Pane[];

/** What she can watch, read and page through by herself. */
export function SelfLearnTab({ navigation }: { navigation: Navigation }) {
  // The defaults let everything below count and index the lists before they have come.
  const { videos = [], slides = [], books = [], reader, loads } = useMaterial();
  const [active, setActive] = useState<Pane>('video');
  const [ebookCurrent, setEbookCurrent] = useState(0);
  // Begins with the second slide, which has a neighbour on its left. For a shorter list both the
  // slider and the pager clamp it.
  const [slidesCurrent, setSlidesCurrent] = useState(1);
  const [slidesFullScreen, setSlidesFullScreen] = useState(false);
  // The name is the front part of the storage key, so changing it would leave the stored marks
  // behind.
  const watched = useMarks('selflearn_video_watched_v1:');
  const viewed = useMarks('selflearn_ebook_viewed_v1:');
  // Gets the mark function too, because it marks Vimeo films by a timer and not by the player's
  // signals.
  const hero = useHero(videos, watched.mark);

  const lists = { video: videos, ebook: books, slides };
  // Leaving the videos stops the film, and coming back starts the current one again, which then
  // counts as started by her. If one is already playing, a press on its chip leaves it alone.
  const choose = (pane: Pane) => {
    setActive(pane);
    if (pane !== 'video') hero.stop();
    else if (hero.playing === null) hero.startHeroPlayback(hero.current);
    // Choosing the e-books while there are none asks for them once more, unless a request is still
    // under way.
    if (pane === 'ebook' && books.length === 0 && !loads.ebook.isAsking) void loads.ebook.retry();
  };

  const openEbook = ({ key, header_text = '' }: BookCategoryItem) => {
    // Without a key there is nothing to open, so the book is not marked either.
    if (!key) return;
    vibrate();
    // The cover shows the book at ebookCurrent, so this is the place whose mark is set.
    viewed.mark(ebookCurrent);
    navigation.navigate('PnBookDetailsSlider', {
      book_key: key,
      book_title: header_text,
      current_day: reader?.current_day,
      user_lang: asLanguage(reader?.user_lang),
      user_type: reader?.user_type,
    });
    void analyticsForEvent('pn_book', header_text, osName);
  };

  // For the slides this gives the marks of the e-books, but the ring that would show them is left
  // out there.
  const seen = active === 'video' ? watched.marks : viewed.marks;
  // A load that is ready with an empty list is passed on as 'empty', to tell "no data" from
  // waiting or failure.
  const load = loads[active];
  // Bounds the count, so marks past the end are ignored. The ring gets at least 1 as its total: an
  // empty list reads 0/1 and no division by 0 occurs.
  const length = lists[active].length;
  return (
    <View style={styles.panel}>
      <View style={styles.top}>
        <View style={styles.chips}>
          {names.map((pane) => (
            <Chip
              key={pane}
              asButton
              isChosen={pane === active}
              tone={pane === active ? 'pink' : 'gray'}
              onPress={() => choose(pane)}
            >
              {panes[pane]}
              {loads[pane].state === 'ready' && ` (${lists[pane].length})`}
            </Chip>
          ))}
        </View>
        {active !== 'slides' && <ProgressRing value={countMarks(seen, length)} total={Math.max(length, 1)} />}
      </View>
      {length === 0 && (
        <Waiting>
          <Unready
            isSection
            of={load.state === 'ready' ? { ...load, state: 'empty' } : load}
            empty="Data not available"
          />
        </Waiting>
      )}
      {active === 'video' && (
        <VideoSection videos={videos} hero={hero} watched={watched.marks} onWatched={watched.mark} />
      )}
      {active === 'ebook' && (
        <EbookSection
          books={books}
          current={ebookCurrent}
          viewed={viewed.marks}
          onSelect={setEbookCurrent}
          onOpen={openEbook}
        />
      )}
      {active === 'slides' && (
        <SlidesSection
          slides={slides}
          currentIndex={slidesCurrent}
          onIndexChange={setSlidesCurrent}
          onViewFull={(index) => {
            // The pager reads the same index, so it opens at this slide, and pages turned there
            // move the slider as well.
            setSlidesCurrent(index);
            setSlidesFullScreen(true);
          }}
        />
      )}
      <ImagePager
        visible={slidesFullScreen}
        onClose={() => setSlidesFullScreen(false)}
        title="Slides"
        labelled
        images={slides.map(imageOf)}
        index={Math.min(slidesCurrent, Math.max(slides.length - 1, 0))}
        onIndex={setSlidesCurrent}
      />
    </View>
  );
}

/**
 * The minimum height keeps the top row from collapsing to the chips when the slides show no ring.
 */
const styles = StyleSheet.create({
  panel: {
    marginHorizontal: h(16),
    padding: h(12),
    borderRadius: RADIUS.xxl,
    backgroundColor: COLORS.white,
    ...SHADOW.light,
  },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: v(48),
    marginBottom: v(10),
  },
  chips: { flexShrink: 1, flexDirection: 'row', gap: h(4) },
});
