/**
 * The sheets that the feature screens share, under one roof. It builds them all at once, so the app's screens
 * import the sheet they draw with from its own file instead.
 */
export { HomeStyle } from './HomeStyle';
export { StylesDrawerComponent } from './StylesDrawerComponent';
export { EventDetailsStyle } from './EventDetailsStyle';
export { PnBookDetailsStyle } from './PnBookDetailsStyle';
export { WebviewStyle } from './WebviewStyle';
export { PaymentPackageStyle } from './PaymentPackageStyle';
export { NotificationStyle } from './NotificationStyle';
export { AccountProfileStyle } from './AccountProfileStyle';
export { ReportStyle } from './ReportStyle';
export { QuizPlannerStyle } from './QuizPlannerStyle';
export * from './activitySheets';
