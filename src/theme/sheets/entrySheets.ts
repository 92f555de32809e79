/**
 * The sheets of the splash, of signing in, of the tools, and of what all screens share, under one
 * roof. It builds them all at once, so the app's screens import the sheet they draw with from its own file instead.
 */
export { SplashStyle } from './SplashStyle';
export { LoginStyle } from './LoginStyle';
export { BottomSheetStyle } from './BottomSheetStyle';
export { StyleToolbar } from './StyleToolbar';
export * from './toolSheets';
