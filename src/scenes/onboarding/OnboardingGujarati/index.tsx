/*
 * Assembles the pregnant user's story from the shared slides and its own week slide, all driven by
 * one story object from useStory. The list of weeks feeds both the week slide and the summary on
 * the plan slide. Each slide's button ends in one handler, which logs the step and then moves on
 * or, at the last step, goes to the dashboard.
 */
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { getIntermediateString } from '@/texts/onboardingStories';
import { OnboardingStoryStyle as sheet } from '@/theme/sheets/OnboardingStoryStyle';

import { useWeeks } from './useWeeks';
import { currentWeek, daysToGo } from './weeks';
import { WeekSlide } from './WeekSlide';
import { GoalSlide } from '../shared/story/GoalSlide';
import { PlanSlide } from '../shared/story/PlanSlide';
import { StoryStage } from '../shared/story/StoryStage';
import { logStep, useStory } from '../shared/story/useStory';
import { WelcomeSlide } from '../shared/story/WelcomeSlide';

/** The first thing that a pregnant user sees after she has signed in. */
export default function OnboardingGujarati({ navigation, route }: ScreenProps<'OnboardingGujarati'>) {
  const story = useStory(navigation, 'onboarding_preg_started');
  // The route value is of unknown shape: anything but an array counts as an empty list, and then
  // the stored record is tried. The list can therefore fill in after the first render, and week
  // and days follow it.
  const noboarding_week_info = useWeeks(route.params?.noboarding_week_info);
  const { language, selectedGoals, nextSlide, _redirectToDashboard } = story;

  const text = (key: Parameters<typeof getIntermediateString>[1]) => getIntermediateString(language, key);
  const week = currentWeek(noboarding_week_info);
  // Week 12 leaves (40 - 12) * 7 = 196 days. From week 40 on the result is zero or less, and the
  // summary shows a text instead of a number.
  const days = daysToGo(week);

  // Steps count the buttons of this story, not the text keys: the goals are step 3 and the plan
  // step 4, though their texts are keyed slide_4 and slide_5. Step 4 logs the completion event in
  // place of a numbered one, so there is no onboarding_preg_step_4.
  function handleSlideCtaPress(step: 1 | 2 | 3 | 4) {
    logStep(step === 4 ? 'onboarding_step_completed' : `onboarding_preg_step_${step}`);
    if (step === 4) _redirectToDashboard();
    else nextSlide();
  }

  return (
    <StoryStage story={story}>
      <WelcomeSlide
        story={story}
        headline={text('slide_1_headline')}
        subtitle={text('slide_1_subtitle')}
        badge={
          <>
            {text('slide_1_badge_1')}
            <Text style={sheet.scienceTextBold}>
              {text('slide_1_badge_2')}
              {text('slide_1_badge_3')}
            </Text>
          </>
        }
        button={text('slide_1_button')}
        onPress={() => handleSlideCtaPress(1)}
      />
      <WeekSlide
        story={story}
        weeks={noboarding_week_info}
        text={text}
        onPress={() => handleSlideCtaPress(2)}
      />
      <GoalSlide
        story={story}
        headline={text('slide_4_headline')}
        subtitle={text('slide_4_subtitle')}
        goals={(['iq', 'eq', 'sq', 'pq'] as const).map((id) => ({
          id,
          title: text(`slide_4_option_${id}_1`),
          description: text(`slide_4_option_${id}_2`),
        }))}
        button={text('slide_4_button')}
        onPress={() => handleSlideCtaPress(3)}
      />
      <PlanSlide
        story={story}
        headline={text('slide_5_headline')}
        summary={[
          week > 0 ? `Week ${week} of Pregnancy` : text('slide_5_summary_week_title'),
          selectedGoals.length
            ? `${selectedGoals.length} ${text('slide_5_summary_goals_selected')}`
            : text('slide_5_summary_goals_all'),
          days > 0 ? `${days} Days to go` : text('slide_5_summary_days_text'),
        ]}
        steps={[text('slide_5_step_1'), text('slide_5_step_2'), text('slide_5_step_3')]}
        title={text('slide_5_result_headline')}
        list={text('slide_5_list')}
        footer={text('slide_5_footer')}
        button={text('slide_5_button')}
        greeting="Thanks Mom!"
        onPress={() => handleSlideCtaPress(4)}
      />
    </StoryStage>
  );
}
