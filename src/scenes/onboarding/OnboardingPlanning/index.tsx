/*
 * Assembles the story for couples who plan a pregnancy, with one story object from useStory behind
 * all its slides. Each button reports its position to one handler, which logs it and then advances
 * or, at position 5, leaves for the dashboard. The selected goals come back through the story and
 * are counted in the summary of the last slide.
 */
import type { ScreenProps } from '@/core/navigation/routes';
import { getIntermediateString } from '@/texts/planningStory';

import { BalanceSlide } from './BalanceSlide';
import { goalOf } from './goalText';
import { PathSlide } from './PathSlide';
import { GoalSlide } from '../shared/story/GoalSlide';
import { PlanSlide } from '../shared/story/PlanSlide';
import { StoryStage } from '../shared/story/StoryStage';
import { logStep, useStory, type SlidePosition } from '../shared/story/useStory';
import { WelcomeSlide } from '../shared/story/WelcomeSlide';

/** The first thing that a couple sees that plans a pregnancy. */
export default function OnboardingPlanning({ navigation }: ScreenProps<'OnboardingPlanning'>) {
  const story = useStory(navigation, 'onboarding_plan_started');
  // `selectedGoals` serves the summary alone: with three selected it shows 3 and the selected
  // text, with none the text for all goals.
  const { language, selectedGoals, nextSlide, _redirectToDashboard } = story;
  // These texts come from planningStory; the pregnant story imports a function of the same name
  // from onboardingStories, so the keys of the two are not interchangeable.
  const text = (key: Parameters<typeof getIntermediateString>[1]) => getIntermediateString(language, key);

  // Positions 1 to 4 log their step and go on. Position 5 logs two events, its own step and then
  // the completion, before it leaves. The number given by each button must be its slide's
  // position, or the log and the ending go astray.
  function handleSlideCtaPress(slide: SlidePosition) {
    logStep(`onboarding_plan_step_${slide}`);
    if (slide !== 5) return nextSlide();
    logStep('onboarding_step_completed');
    _redirectToDashboard();
  }

  // Each goal card is a single text here, which goalOf cuts into title and description at the
  // first colon.
  return (
    <StoryStage story={story}>
      <WelcomeSlide
        story={story}
        headline={text('slide_1_headline')}
        subtitle={text('slide_1_subtitle')}
        badge={text('slide_1_badge')}
        button={text('slide_1_button')}
        onPress={() => handleSlideCtaPress(1)}
      />
      <PathSlide
        story={story}
        title={text('slide_2_title')}
        path={[text('slide_2_timeline_1'), text('slide_2_timeline_2'), text('slide_2_timeline_3')]}
        closing={text('slide_2_bottom_text')}
        button={text('slide_2_button')}
        onPress={() => handleSlideCtaPress(2)}
      />
      <BalanceSlide
        story={story}
        title={text('slide_3_title')}
        calm={text('slide_3_card_1')}
        balance={text('slide_3_card_2')}
        button={text('slide_3_button')}
        onPress={() => handleSlideCtaPress(3)}
      />
      <GoalSlide
        story={story}
        headline={text('slide_4_headline')}
        goals={[
          goalOf('iq', text('slide_4_card_1')),
          goalOf('eq', text('slide_4_card_2')),
          goalOf('sq', text('slide_4_card_3')),
          goalOf('pq', text('slide_4_card_4')),
        ]}
        button={text('slide_4_button')}
        onPress={() => handleSlideCtaPress(4)}
      />
      <PlanSlide
        story={story}
        headline={text('slide_5_headline')}
        summary={[
          'Month 1 of Plannning',
          selectedGoals.length
            ? `${selectedGoals.length} ${text('slide_5_summary_goals_selected')}`
            : text('slide_5_summary_goals_all'),
          '90 Days to go',
        ]}
        steps={[text('slide_5_step_1'), text('slide_5_step_2'), text('slide_5_step_3')]}
        title={text('slide_5_result_headline')}
        list={text('slide_5_list')}
        footer={text('slide_5_footer')}
        button={text('slide_5_button')}
        onPress={() => handleSlideCtaPress(5)}
      />
    </StoryStage>
  );
}
