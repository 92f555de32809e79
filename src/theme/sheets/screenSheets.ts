/**
 * Every screen's sheet under one roof. It builds them all at once, so the app's screens import the sheet
 * they draw with from its own file instead.
 */
export { BottomBarStyle } from './BottomBarStyle';
export { SideMenuStyle } from './SideMenuStyle';
export { TopHeaderStyle } from './TopHeaderStyle';
export { ChangeDayStyle } from './ChangeDayStyle';
export { ModuleDetailStyle } from './ModuleDetailStyle';
export { ModuleLandingStyleList as ModuleLandingStyle } from './ModuleLandingStyleList';
export { YogaScheduleStyle } from './YogaScheduleStyle';
export { YogaRecordingStyle } from './YogaRecordingStyle';
export { LiveDailyYogaStyle } from './LiveDailyYogaStyle';
export { AskedByMeStyle } from './AskedByMeStyle';
export { AskedByOtherStyle } from './AskedByOtherStyle';
export { YogaCommunityStyle } from './YogaCommunityStyle';
export { YogaScheduleBatchStyle } from './YogaScheduleBatchStyle';
export { HomeScreenStyle } from './HomeScreenStyle';
export { DietHomeStyles } from './DietHomeStyles';
export { DietPlanStyle } from './DietPlanStyle';
export { RecipeStyleList as RecipeStyle } from './RecipeStyleList';
export { ChnageBatchStyle } from './ChnageBatchStyle';
export { WeeklyScheduleStyle } from './WeeklyScheduleStyle';
export { QuizPlannerScreenStyle } from './QuizPlannerScreenStyle';
export { QuizResultScreenStyle } from './QuizResultScreenStyle';
export { LandingScreenStyle } from './LandingScreenStyle';
export { LiveWorskshopStyle } from './LiveWorskshopStyle';
export { SmartToolsStyle } from './SmartToolsStyle';
export { DodadorCourseStyle } from './DodadorCourseStyle';
