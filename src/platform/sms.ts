import { startSmsHandling } from '@eabdullazyanov/react-native-sms-user-consent';

/** Hears the text messages with a one-time code that the user lets the app read. */
export const onCodeMessage = (listener: (text: string) => void): (() => void) =>
  startSmsHandling((event) => event?.sms && listener(event.sms));
