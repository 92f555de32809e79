import { BackHandler } from 'react-native';

/** Closes the app, so that she starts it afresh. */
export const restartApp = () => BackHandler.exitApp();
