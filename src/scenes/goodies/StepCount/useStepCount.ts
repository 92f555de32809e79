/*
 * Keeps the goal, steps, walking time and running state in storage, and advances them while a walk
 * is active on the focused screen. Nothing counts until all the stored values are loaded, as
 * defaults could otherwise overwrite them. A new day, noticed on loading or on return to the
 * foreground, ends the walk and clears the steps.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { triggerLocalNotification } from '@/core/localNotifications';
import { ToolKeys } from '@/features/tools/toolStore';
import { usePersistenceState } from '@/features/tools/usePersistenceState';
import { useForeground } from '@/lib/useForeground';
import { quietly } from '@/platform/quietly';
import { vibrate } from '@/platform/vibration';

import { inSeconds, isFromEarlierDay } from '../shared/goodiesConfig';
import { useSteps } from '../shared/useSteps';

/**
 * Both the size of one change and the lowest goal that the buttons reach.
 */
const goalStep = 20;
const isCount = (stored: number) => stored >= 0;

const getStepNotificationData = () => ({ type: 'step-complete' });

function tellOfGoal(goal: number) {
  vibrate(400);
  void quietly(() =>
    triggerLocalNotification({
      channelId: 'step-complete',
      message: `Congratulations! You have completed ${goal} steps.`,
      userInfo: getStepNotificationData(),
    }),
  );
}

/** The steps of the day, their goal and the time of her walk. They count only while the screen is shown. */
export function useStepCount() {
  // The last argument accepts only a goal above zero from storage; the fourth result tells when
  // reading is done.
  const [goal, setGoal, , hasGoal] = usePersistenceState(
    ToolKeys.STEP_GOAL,
    900,
    'number',
    (stored) => stored > 0,
  );
  const [active, setActive, , hasActive] = usePersistenceState(ToolKeys.STEP_ACTIVE, false, 'boolean');
  const [time, setTime, , hasTime] = usePersistenceState(ToolKeys.STEP_TIME, 0, 'number', isCount);
  const [steps, setSteps, , hasSteps] = usePersistenceState(ToolKeys.STEP_COMPLETED, 0, 'number', isCount);
  const [lastReset, setLastReset, , hasReset] = usePersistenceState(ToolKeys.STEP_RESET_TOKEN, 0, 'number');
  const isLoaded = hasGoal && hasActive && hasTime && hasSteps && hasReset;
  const isFocused = useIsFocused();
  const isCounting = isLoaded && active && isFocused;
  const [isCelebrating, setCelebrating] = useState(false);

  const stop = () => {
    setActive(false);
    setTime(0);
  };

  const beginDay = () => {
    const now = new Date();
    if (!isFromEarlierDay(lastReset, now)) return;
    setLastReset(inSeconds(now));
    // Zero is the default, so no day was recorded yet. Only the stamp is set, and steps already
    // counted stay.
    if (lastReset === 0) return;
    stop();
    setSteps(0);
  };
  // As an effect event it sees the current `lastReset`, though the effect below runs only when
  // `isLoaded` changes.
  const loaded = useEffectEvent(beginDay);
  useEffect(() => {
    if (isLoaded) loaded();
  }, [isLoaded]);
  useForeground(beginDay, isLoaded);

  const tick = useEffectEvent(() => setTime((seconds) => seconds + 1));
  useEffect(() => {
    if (!isCounting) return;
    // Cleared when she pauses or leaves the screen; `time` keeps its value and goes on from there.
    const timer = setInterval(() => tick(), 1000);
    return () => clearInterval(timer);
  }, [isCounting]);

  useSteps(isCounting, () => {
    // An exact match, so the celebration comes once: with a goal of 900 it is step 901, and 902
    // passes quietly.
    if (setSteps((before) => before + 1) !== goal + 1) return;
    setCelebrating(true);
    tellOfGoal(goal);
  });

  return {
    isLoaded,
    goal,
    active,
    time,
    steps,
    isCelebrating,
    endCelebration: () => setCelebrating(false),
    // 920 becomes 900, 30 stops at 20, and 20 stays as it is.
    decreaseGoal: () => goal > goalStep && setGoal(Math.max(goal - goalStep, goalStep)),
    increaseGoal: () => setGoal(goal + goalStep),
    handleStartPause: () => setActive(!active),
    /** Ends the walk and keeps its steps; pressed once more, it clears them. */
    handleReset: () => {
      if (time === 0) setSteps(0);
      stop();
    },
  };
}
