/*
 * Draws a row of three tabs and, below it, the content of the one that is active. The active tab
 * is the only state at the top; the slides tab keeps its own position and full-screen flag and
 * shares them with SlideViewer. Data arrives through optional props and flows straight down, each
 * tab filling in for what is absent. The content sits inside an error boundary while the tab row
 * stays outside, so the tabs remain on screen when a tab's content fails to draw.
 */
import { Component, useState, type ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { LinkPlayer } from '@/features/video/LinkPlayer';
import { reportError } from '@/platform/reporting';
import { AppColors, AppFonts, width_layout } from '@/theme';
import { COLORS, FONTS } from '@/theme/sheets/LearnStyle';

import { SlideViewer, type Slide } from './SlideViewer';

/**
 * One film or chapter as a card shows it. Without an id, the card's place in the list serves as
 * its React key.
 */
interface Item {
  id?: string;
  title: string;
  /** As it is shown: "4:05". */
  time?: string;
}

/**
 * Every part may be left out. Spreading an undefined part gives the tab no props, and its defaults
 * take over: no cards, a placeholder for the player, the standard book text, "No slides
 * available".
 */
export interface ContentTabsProps {
  /**
   * The film in the player stands alone and not in a keyed list, so it carries no id.
   */
  videoData?: { playerVideo?: Omit<Item, 'id'> & { url?: string }; relatedVideos?: Item[] };
  ebookData?: { featuredEbook?: { description?: string }; ebookList?: Item[] };
  slideData?: { slides?: Slide[] };
}

/**
 * The order here is the order on screen, and the names double as labels, as state values and as
 * keys of counts and places. A new tab needs an entry in both of those and a branch in the content
 * below.
 */
const tabs = ['Videos', 'Ebook', 'Slides'] as const;
const places = { Videos: '1/8', Ebook: '', Slides: '2/8' };

/** Films, a book and slides on three tabs; it shows what it is given and loads nothing. */
export function ContentTabs({ videoData, ebookData, slideData }: ContentTabsProps) {
  // Only the active tab's content is mounted. Leaving the slides tab therefore drops its state,
  // and coming back starts at the first slide again.
  const [activeTab, setActiveTab] = useState<(typeof tabs)[number]>('Videos');
  const { playerVideo, relatedVideos } = videoData ?? {};
  // The film in the player is added to the related ones once that list is given: four related
  // films and one playing make 5, shown as "Videos (5)". A count of 0 leaves the bare name,
  // without "(0)".
  const counts = {
    Videos: relatedVideos ? relatedVideos.length + (playerVideo ? 1 : 0) : 0,
    Ebook: 0,
    Slides: slideData?.slides?.length ?? 0,
  };
  return (
    <View style={styles.box}>
      <View style={styles.tabs} role="tablist">
        {tabs.map((tab) => {
          const isActive = tab === activeTab;
          return (
            <Pressable
              key={tab}
              role="tab"
              aria-selected={isActive}
              style={[styles.tab, isActive && styles.activeTab]}
              onPress={() => setActiveTab(tab)}
            >
              <Text style={[styles.tabText, isActive && styles.activeTabText]}>
                {counts[tab] ? `${tab} (${counts[tab]})` : tab}
              </Text>
            </Pressable>
          );
        })}
        <View style={[styles.place, !places[activeTab] && { borderWidth: 0 }]}>
          <Text style={styles.small}>{places[activeTab]}</Text>
        </View>
      </View>
      <Safe>
        <Text style={styles.line}>Learn Dodador in short, easy parts.</Text>
        {activeTab === 'Videos' && <Videos {...videoData} />}
        {activeTab === 'Ebook' && <Ebook {...ebookData} />}
        {activeTab === 'Slides' && <Slides slides={slideData?.slides ?? []} />}
      </Safe>
    </View>
  );
}

/** What fails to draw takes nothing else with it. */
class Safe extends Component<{ children: ReactNode }> {
  /**
   * React calls this when something below throws while rendering and merges the result into the
   * state, so the next render draws the message in place of the children.
   */
  static getDerivedStateFromError = () => ({ hasError: true });
  override state = { hasError: false };

  /**
   * Only reports the error; the switch to the message is already made by getDerivedStateFromError.
   * Errors thrown in press handlers or in asynchronous code reach neither of the two, as React
   * error boundaries catch rendering and lifecycle errors.
   */
  override componentDidCatch(error: Error) {
    reportError(error);
  }

  override render() {
    return this.state.hasError ? (
      <Text style={[styles.line, styles.centred]}>Something went wrong. Please try again later.</Text>
    ) : (
      this.props.children
    );
  }
}

/**
 * The title and time depend on playerVideo, the player itself on its url: a film without a url
 * still shows its title under the placeholder. The height of 130 given to LinkPlayer equals that
 * of styles.player, which clips what goes beyond it, so change both together.
 */
const Videos = ({ playerVideo, relatedVideos = [] }: NonNullable<ContentTabsProps['videoData']>) => (
  <View>
    <View style={styles.player}>
      {playerVideo?.url ? (
        <LinkPlayer link={playerVideo.url} height={130} />
      ) : (
        <Text style={styles.small}>Video Player Placeholder</Text>
      )}
    </View>
    {playerVideo && (
      <>
        <Text style={styles.title}>Now playing: {playerVideo.title}</Text>
        <Text style={styles.small}>{playerVideo.time}</Text>
      </>
    )}
    <Text style={styles.line}>Next videos in the series are below</Text>
    <Cards items={relatedVideos} icon={<LineIcon name="play" size={22} color={COLORS.gray500} />} />
  </View>
);

/**
 * `||` lets an empty description fall back to the standard sentence just as a missing one does.
 * The chapters heading appears only together with at least one chapter.
 */
const Ebook = ({ featuredEbook, ebookList = [] }: NonNullable<ContentTabsProps['ebookData']>) => (
  <View>
    <View style={styles.book}>
      <Text style={styles.sign}>📖</Text>
      <Text style={[styles.small, styles.centred]}>
        {featuredEbook?.description || 'Read by chapters at your pace.'}
      </Text>
      <Pressable role="button" disabled style={styles.outlined}>
        <Text style={styles.outlinedText}>Open e-book</Text>
      </Pressable>
    </View>
    {ebookList.length > 0 && (
      <>
        <Text style={styles.title}>Chapters</Text>
        <Cards items={ebookList} icon={<Text style={styles.smallSign}>📖</Text>} />
      </>
    )}
  </View>
);

/**
 * A sideways strip shared by films and chapters; one icon element is repeated on every card. The
 * cards hold nothing to press, so tabIndex puts the strip itself in the keyboard's focus order.
 * `!!time` turns an empty time into false, since a bare string must not end up directly inside a
 * View.
 */
const Cards = ({ items, icon }: { items: Item[]; icon: ReactNode }) => (
  <ScrollView
    horizontal
    tabIndex={0}
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.cards}
  >
    {items.map(({ id, title, time }, place) => (
      <View key={id ?? place} style={styles.card}>
        <View style={styles.thumbnail}>{icon}</View>
        <Text numberOfLines={2} style={styles.cardTitle}>
          {title}
        </Text>
        {!!time && <Text style={styles.small}>{time}</Text>}
      </View>
    ))}
  </ScrollView>
);

function Slides({ slides }: { slides: Slide[] }) {
  // A first guess until onLayout reports the real width. Paging stops at multiples of the scroll
  // view's width, so each slide has to be exactly that wide: at 300 the slides begin at 0, 300 and
  // 600. A gap between them would push later slides out of step.
  const [width, setWidth] = useState(width_layout(100));
  // Counted from 0. It is set by pressing a slide and by stepping in the viewer, and it outlasts
  // closing: whoever closes the viewer on the third slide has index 2, and "View slides" opens
  // there again.
  const [index, setIndex] = useState(0);
  const [isFullScreen, setFullScreen] = useState(false);
  // Sets the slide and the visibility in one go, so the viewer opens on the right slide. "View
  // slides" can be pressed with an empty list too; the length check then keeps the viewer closed.
  const open = (place: number) => {
    setIndex(place);
    setFullScreen(slides.length > 0);
  };
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {slides.length > 0 ? (
        <ScrollView horizontal pagingEnabled showsHorizontalScrollIndicator={false}>
          {slides.map(({ id }, place) => (
            <Pressable
              key={id ?? place}
              role="button"
              style={[styles.slide, { width }]}
              onPress={() => open(place)}
            >
              <Text style={styles.sign}>🖼️</Text>
              <Text style={styles.small}>Slide {place + 1}</Text>
            </Pressable>
          ))}
        </ScrollView>
      ) : (
        <View style={styles.slide}>
          <Text style={styles.small}>No slides available</Text>
        </View>
      )}
      <Text style={styles.line}>Swipe through {slides.length} slides—quick overview.</Text>
      <Pressable role="button" style={styles.outlined} onPress={() => open(index)}>
        <Text style={styles.outlinedText}>View slides</Text>
      </Pressable>
      <SlideViewer
        visible={isFullScreen}
        slides={slides}
        index={index}
        onIndex={setIndex}
        onClose={() => setFullScreen(false)}
      />
    </View>
  );
}

/**
 * Spread into several styles below; `as const` keeps the values as the literal types that
 * StyleSheet expects, where plain strings would not fit.
 */
const middle = { alignItems: 'center', justifyContent: 'center' } as const;
const styles = StyleSheet.create({
  box: { padding: 15, borderRadius: 10, backgroundColor: COLORS.white },
  tabs: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  tab: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 22,
    backgroundColor: AppColors.OFFWHITE,
  },
  activeTab: { backgroundColor: '#FCE4EC' },
  tabText: { fontFamily: FONTS.regular, fontSize: 12, color: AppColors.LIGHT_GRAY },
  activeTabText: { fontFamily: FONTS.bold, color: AppColors.DEEP_PINK },
  place: {
    ...middle,
    width: 36,
    height: 36,
    marginLeft: 'auto',
    borderWidth: 1,
    borderColor: COLORS.gray200,
    borderRadius: 18,
  },
  line: { marginVertical: 10, fontFamily: FONTS.regular, fontSize: 13, color: AppColors.LIGHT_GRAY },
  centred: { textAlign: 'center' },
  small: { fontFamily: FONTS.regular, fontSize: 11, color: AppColors.LIGHT_GRAY },
  title: { marginTop: 10, fontFamily: FONTS.bold, fontSize: 14, color: COLORS.gray900 },
  player: { ...middle, height: 130, overflow: 'hidden', borderRadius: 12, backgroundColor: COLORS.gray200 },
  book: { ...middle, gap: 10, padding: 12, borderWidth: 1, borderColor: COLORS.gray200, borderRadius: 12 },
  sign: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: 40 },
  smallSign: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: 24 },
  outlined: {
    ...middle,
    alignSelf: 'stretch',
    minHeight: 44,
    borderWidth: 1,
    borderColor: '#FFCDD2',
    borderRadius: 22,
  },
  outlinedText: { fontFamily: FONTS.medium, fontSize: 14, color: '#D81B60' },
  cards: { gap: 10, paddingTop: 8 },
  card: { width: 120, gap: 3 },
  thumbnail: { ...middle, height: 80, borderRadius: 10, backgroundColor: COLORS.gray100 },
  cardTitle: { fontFamily: FONTS.medium, fontSize: 12, lineHeight: 17, color: COLORS.gray900 },
  slide: { ...middle, height: 180, gap: 6, borderRadius: 12, backgroundColor: COLORS.gray100 },
});
