/**
 * The sheets of the daily activities under one roof. It builds them all at once, so the app's screens import the
 * sheet they draw with from its own file instead.
 */
export { ActivityDetailTileStyle as styles } from './ActivityDetailTileStyle';
export { DearMomStyle } from './DearMomStyle';
export { DietPlanStyles } from './DietPlanStyles';
export { DietStyle } from './DietStyle';
export { ModuleLandingStyle } from './ModuleLandingStyle';
export { RecipeStyle } from './RecipeStyle';
