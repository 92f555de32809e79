/*
 * Stacks the community card, the practice card and, if there are any, the video stories with the
 * trust sections below them. The review pages are fetched by one hook call whose result both
 * decides whether the stories part appears and feeds the video list. Asking a question and opening
 * the routine are left to the caller's callbacks, while the way to the full stories screen is
 * handled here through navigation. Headings and most texts follow the language passed in.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { MenuIcon } from '@/components/illustrations/MenuIcon';
import { Text } from '@/components/Text';
import type { Navigation } from '@/core/navigation/routes';
import type { Language } from '@/domain/language';
import type { UserInfo } from '@/domain/records/user';
import { videosOf } from '@/features/reviews/pages';
import { RealStoriesVideoList } from '@/features/reviews/RealStoriesVideoList';
import { useReviewPages } from '@/features/reviews/useReviewPages';
import { getString } from '@/texts/learn';
import { moderateScale as m, scale as h, verticalScale as v } from '@/theme';
import { COLORS, FONTS, RADIUS, sharedStyles, SHADOW } from '@/theme/sheets/LearnStyle';

import { FeaturedByMarquee } from './FeaturedByMarquee';
import { GhostButton, SectionTitle } from './kit';
import { TrustStatsSection } from './TrustStatsSection';

interface Props {
  navigation: Navigation;
  language: Language;
  /**
   * May be absent. Its image entries are not drawn on this tab but handed on to the stories
   * screen.
   */
  packageTestimonial: UserInfo['packageTestimonial'];
  onAskQuestion(): void;
  onSeeRoutine(): void;
}

/** From learning to doing: other mothers to ask, today's routine, and who has trusted us. */
export function CommunityTab({ navigation, language, packageTestimonial, ...actions }: Props) {
  // Stays undefined when there are no testimonials at all, and is an empty list when there are
  // some but none is an image; StoriesExplore receives either as it is.
  const images = packageTestimonial?.filter(({ testimonials_type }) => testimonials_type === 'image');
  // Shared by the call to action in the video list and the button below it, so both open the same
  // screen with the same images.
  const openStories = () => navigation.navigate('StoriesExplore', { images });
  const stories = useReviewPages('video', true);
  // Loading counts as having stories, so the part stands there from the start and drops out only
  // if loading ends without a single video. The trust figures and the marquee sit in the same
  // block and come and go with it.
  const hasStories = stories.state === 'loading' || videosOf(stories.items).length > 0;
  return (
    <View>
      <CommunityPanel onAskQuestion={actions.onAskQuestion} />
      <Title text={getString(language, 'practice_title')} />
      <ImplementationSection language={language} onSeeRoutine={actions.onSeeRoutine} />
      {hasStories && (
        <>
          <Title text={getString(language, 'stories_title')} />
          <View style={styles.stories}>
            <RealStoriesVideoList
              pages={stories}
              ctaText={getString(language, 'more_stories')}
              onPressCta={openStories}
            />
          </View>
          <Pressable
            role="button"
            style={({ pressed }) => [styles.more, pressed && { opacity: 0.75 }]}
            onPress={openStories}
          >
            <Text style={styles.moreText}>{getString(language, 'more_stories')}</Text>
          </Pressable>
          <TrustStatsSection language={language} />
          <FeaturedByMarquee />
        </>
      )}
    </View>
  );
}

/**
 * Gives the translated headings on this tab the same style and the heading role for screen
 * readers.
 */
const Title = ({ text }: { text: string }) => (
  <SectionTitle>
    <Text role="heading" style={sharedStyles.sectionTitleText}>
      {text}
    </Text>
  </SectionTitle>
);

/**
 * Fixed examples, each cut to a single line. The text itself is the React key, so no two may be
 * the same.
 */
const questions = ['34 weeks—safe sleeping positions?', 'Planning—can we start mantras now?'];

const CommunityPanel = ({ onAskQuestion }: { onAskQuestion(): void }) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <MenuIcon name="community" size={18} color={COLORS.gray600} />
      <Text style={styles.title}>Mom‑to‑Mom Help</Text>
    </View>
    {questions.map((question) => (
      <Text key={question} numberOfLines={1} style={sharedStyles.text13Gray}>
        • {question}
      </Text>
    ))}
    <GhostButton fullWidth style={{ marginTop: v(6) }} onPress={onAskQuestion}>
      Ask a question
    </GhostButton>
  </View>
);

/**
 * Takes just the two props it needs from the tab's own, so their types stay in step with Props.
 */
const ImplementationSection = ({ language, onSeeRoutine }: Pick<Props, 'language' | 'onSeeRoutine'>) => (
  <View style={styles.card}>
    <Text style={[sharedStyles.text12Gray, styles.practice]}>{getString(language, 'practice')}</Text>
    <GhostButton fullWidth onPress={onSeeRoutine}>
      {getString(language, 'routine')}
    </GhostButton>
  </View>
);

/**
 * The stories button has a minimum height of 44 that is not scaled like the measures around it, so
 * the area to press does not shrink on small screens.
 */
const styles = StyleSheet.create({
  card: {
    gap: v(6),
    marginHorizontal: h(16),
    marginTop: v(4),
    padding: h(12),
    borderRadius: RADIUS.xxl,
    backgroundColor: COLORS.white,
    ...SHADOW.light,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: h(6), marginBottom: v(4) },
  title: { fontFamily: FONTS.semibold, fontSize: m(14), color: COLORS.gray900 },
  practice: { marginVertical: v(4), lineHeight: m(19), textAlign: 'center' },
  stories: { marginLeft: h(16), marginTop: v(4) },
  more: {
    alignSelf: 'center',
    minHeight: 44,
    justifyContent: 'center',
    marginTop: v(8),
    paddingHorizontal: h(18),
    borderWidth: 1,
    borderColor: COLORS.pink200,
    borderRadius: RADIUS.xl,
    backgroundColor: COLORS.white,
    ...SHADOW.light,
  },
  moreText: { fontFamily: FONTS.semibold, fontSize: m(12), color: COLORS.pink700, textAlign: 'center' },
});
