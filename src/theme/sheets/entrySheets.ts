/**
 * The sheets of the splash, of signing in, and of the sheets and header bars that all screens share, under one
 * roof. It builds them all at once, so the app's screens import the sheet they draw with from its own file instead.
 */
export { SplashStyle } from './SplashStyle';
export { LoginStyle } from './LoginStyle';
export { BottomSheetStyle } from './BottomSheetStyle';
export { StyleToolbar } from './StyleToolbar';
