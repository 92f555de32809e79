/**
 * The sheets of the tools under one roof. It builds them all at once, so the app's screens import the sheet they
 * draw with from its own file instead.
 */
export { WaterCalculatorStyle } from './WaterCalculatorStyle';
export { AumChantingStyle } from './AumChantingStyle';
export { PregnancyDayStyle } from './PregnancyDayStyle';
export { StepCountStyle } from './StepCountStyle';
export { BabySizeStyle } from './BabySizeStyle';
export { PhotoMemoryStyle } from './PhotoMemoryStyle';
export { GamesStyle } from './GamesStyle';
