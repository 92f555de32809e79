/*
 * Stacks the start choice, day change and booking screens without transitions.
 */
import { flow, still } from './flow';

export default flow({
  routes: ['OnboardingChooseStartScreen', 'ChangeDayScreen', 'BookWorkshopNew', 'BookRequestedRecording'],
  options: still,
});
