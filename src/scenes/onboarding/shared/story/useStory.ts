/*
 * Holds the state of the onboarding story and moves it from slide to slide. A press calls
 * nextSlide, which checks for a goal, slides two panels and the shared journey value together, and
 * only then changes currentSlide. The chosen goals live here too, because nextSlide needs them as
 * a condition and the way out to the dashboard stores their icons.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { move, useValue } from '@/components/motion/motion';
import { bqLogEvent } from '@/core/analytics';
import { goToDashboardDrawer } from '@/core/navigation/navHelpers';
import type { Navigation } from '@/core/navigation/routes';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import type { Language } from '@/domain/language';
import { keep } from '@/lib/kept';
import { useStoredLanguage } from '@/lib/language';
import { useHardwareBack } from '@/lib/useHardwareBack';
import { width_layout } from '@/theme';

export type GoalId = 'iq' | 'eq' | 'sq' | 'pq';

/** Kept for the home screen, which shows them. */
const goalIcons: Record<GoalId, string> = { iq: '🧠', eq: '❤️', sq: '🧘', pq: '💪' };

export type SlidePosition = 1 | 2 | 3 | 4 | 5;

/**
 * From slide 1 the path is 1, 2, 4, 5. Null marks the end, where nextSlide does nothing.
 */
const following: Record<SlidePosition, SlidePosition | null> = { 1: 2, 2: 4, 3: 4, 4: 5, 5: null };
/**
 * The slide that nextSlide will not leave while no goal is chosen.
 */
const GOALS = 4;
const curve = Easing.bezier(0.4, 0, 0.2, 1);

export const logStep = (event: string) => void bqLogEvent(event, { flow_name: 'auth_flow' });

/** A panel waits beyond the right edge, and stays beyond the left one when it has been told. */
function useOffsets() {
  // The offsets are made once and keep this first width, while nextSlide uses the width of the
  // latest render for the exit.
  const width = width_layout(100);
  const [offsets] = useState(() => ({
    1: new Animated.Value(0),
    2: new Animated.Value(width),
    3: new Animated.Value(width),
    4: new Animated.Value(width),
    5: new Animated.Value(width),
  }));
  return { offsets, width };
}

/** The red answer to a press without a goal: it lasts 2000 ms after the last one. */
function useValidation() {
  // A count rather than a flag, since each press must change the state to restart the timer:
  // presses at 0 and 1500 ms keep the red answer until 3500.
  const [refusals, setRefusals] = useState(0);
  const shakeAnim = useValue(0);
  useEffect(() => {
    if (!refusals) return;
    const timer = setTimeout(() => setRefusals(0), 2000);
    return () => clearTimeout(timer);
  }, [refusals]);

  function triggerValidation() {
    setRefusals(refusals + 1);
    // Four moves of 100 ms each; the last target is 0, so the shaken element ends where it began.
    Animated.sequence([10, -10, 10, 0].map((x) => move(shakeAnim, x, 100))).start();
  }
  return { showValidation: refusals > 0, shakeAnim, triggerValidation };
}

/** What both stories do alike: going on, choosing goals, and the way out to the dashboard. */
export function useStory(navigation: Navigation, startedEvent: string) {
  const language: Language = useStoredLanguage() ?? 'english';
  const [currentSlide, setCurrentSlide] = useState<SlidePosition>(1);
  const [selectedGoals, setSelectedGoals] = useState<GoalId[]>([]);
  const { showValidation, shakeAnim, triggerValidation } = useValidation();
  const { offsets, width } = useOffsets();
  const journey = useValue(1);
  // A ref, because a second press may come before the next render and must already see that a move
  // is running.
  const isMoving = useRef(false);

  const started = useEffectEvent(() => logStep(startedEvent));
  useHardwareBack(() => currentSlide > 1);
  useEffect(() => started(), []);

  function nextSlide() {
    if (currentSlide === GOALS && selectedGoals.length === 0) return triggerValidation();
    const next = following[currentSlide];
    if (!next || isMoving.current) return;
    isMoving.current = true;
    Animated.parallel([
      move(offsets[currentSlide], -width, 500, curve),
      move(offsets[next], 0, 500, curve),
      move(journey, next, 500, curve),
    ]).start(() => {
      // Until this callback runs, currentSlide still names the slide being left. Freeing isMoving
      // earlier would let a press start the same move again.
      isMoving.current = false;
      setCurrentSlide(next);
    });
  }

  const toggleGoal = (id: GoalId) =>
    setSelectedGoals((chosen) =>
      chosen.includes(id) ? chosen.filter((each) => each !== id) : [...chosen, id],
    );

  const _redirectToDashboard = () =>
    void whenOnline(() => {
      // The icons follow the order in which she chose: eq and then iq gives ["❤️","🧠"].
      void keep('@onboarding_selected_icons', JSON.stringify(selectedGoals.map((id) => goalIcons[id])));
      void keep(AppKeys.onboardnew_register, 'no');
      void keep(AppKeys.intermidiate_new, 'yes');
      void keep(AppKeys.onboardingchoose_option, 'yes');
      goToDashboardDrawer(navigation);
    });

  return {
    language,
    currentSlide,
    selectedGoals,
    showValidation,
    shakeAnim,
    offsets,
    /** Runs with the position: what moves along with the whole story. */
    journey,
    nextSlide,
    toggleGoal,
    _redirectToDashboard,
  };
}

export type Story = ReturnType<typeof useStory>;
