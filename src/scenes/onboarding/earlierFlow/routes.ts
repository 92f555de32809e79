// The screens of this flow that navigators register. They are loaded as one, so that what they share stays out of the
// script that every other screen waits for.
export { default as LanguageSelectionScreen } from './LanguageSelectionScreen';
export { default as NewLMPSelectionScreen } from './LmpPickerStep';
export { default as PregnancyStatusSelection } from './PregnancyStatusSelection';
export { default as ProblemSeletion } from './ProblemSeletion';
export { default as ProminentScreen } from './ProminentScreen';
export { default as Registerscreen } from './Registerscreen';
