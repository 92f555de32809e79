import { flow, still } from './flow';

/** What is asked before the sign-in. */
export default flow({
  routes: ['NewLanguageScreen', 'NewLMPPregnancySelectionScreen', 'NewLMPDateSelectionScreen'],
  options: still,
});
