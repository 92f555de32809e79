/*
 * Sets a heading, the tabbed content card and a second heading under one another, all with fixed
 * texts. The content is a constant built once when the module loads and spread into ContentTabs,
 * so there is no state, loading or empty case to handle here.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors, lifted } from '@/theme';
import { FONTS } from '@/theme/sheets/LearnStyle';

import { ContentTabs, type ContentTabsProps } from './ContentTabs';

/**
 * Turns short tuples into items with ids counted from 1: the first film becomes id '1', title
 * 'What is Dodador?', time '3:10'. An entry without a time gets undefined, and its card leaves
 * that line out. Each call starts at 1 again, so ids are unique within one list only, which is
 * enough for their use as React keys there.
 */
const numbered = (...items: [title: string, time?: string][]) =>
  items.map(([title, time], place) => ({ id: String(place + 1), title, time }));

/**
 * With these values the tabs read "Videos (5)", four related films plus the one in the player,
 * then "Ebook" and "Slides (5)".
 */
const samples: ContentTabsProps = {
  videoData: {
    playerVideo: {
      url: 'https://www.youtube.com/embed/aqz-KE-bpKQ',
      title: 'Mind-body connect',
      time: '4:05',
    },
    relatedVideos: numbered(
      ['What is Dodador?', '3:10'],
      ['Mind-body connect', '4:05'],
      ['Music for unborn child', '5:20'],
      ['Yoga positions', '6:15'],
    ),
  },
  ebookData: {
    featuredEbook: { description: 'Read by chapters at your pace.' },
    ebookList: numbered(
      ['Chapter 1: Introduction'],
      ['Chapter 2: The Beginning'],
      ['Chapter 3: Nutrition'],
      ['Chapter 4: Exercises'],
    ),
  },
  slideData: {
    slides: numbered(
      ['Welcome to Dodador'],
      ['Healthy Diet Habits'],
      ['Meditation Techniques'],
      ['Yoga Poses for Beginners'],
      ['Sleep Patterns'],
    ),
  },
};

/** Another layout of the learning page, with sample content. No route leads to it; the gallery of widgets shows it. */
export const LearnHome = () => (
  <View style={styles.page}>
    <View style={styles.head}>
      <Text style={styles.title}>Learn</Text>
      <Text style={styles.free}>FREE</Text>
      <Text style={styles.note}>Self + Guided</Text>
    </View>
    <View style={styles.card}>
      <ContentTabs {...samples} />
    </View>
    <View style={[styles.head, styles.guided]}>
      <Text style={styles.subtitle}>Guided learning</Text>
      <Text style={styles.way}>WAY 2</Text>
    </View>
  </View>
);

/**
 * Shared shape of the two small labels; each adds its own colours after spreading it.
 */
const tag = {
  paddingHorizontal: 8,
  paddingVertical: 3,
  borderRadius: 6,
  fontFamily: FONTS.bold,
  fontSize: 10,
};
/**
 * The card's minimum height of 425 keeps it from shrinking below that when a shorter tab is
 * opened.
 */
const styles = StyleSheet.create({
  page: { paddingVertical: 16, backgroundColor: AppColors.buttonTextP },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 20 },
  title: { fontFamily: FONTS.bold, fontSize: 22, color: AppColors.BLACK },
  free: { ...tag, color: AppColors.DEEP_PINK, backgroundColor: '#FCE4EC' },
  note: { marginLeft: 'auto', fontFamily: FONTS.regular, fontSize: 12, color: AppColors.LIGHT_GRAY },
  card: {
    minHeight: 425,
    marginTop: 14,
    marginHorizontal: 20,
    borderRadius: 12,
    backgroundColor: AppColors.white_pure,
    ...lifted(2),
  },
  guided: { marginTop: 20 },
  subtitle: { fontFamily: FONTS.bold, fontSize: 16, color: AppColors.DARL_GRAY },
  way: { ...tag, color: '#1976D2', backgroundColor: '#E3F2FD' },
});
