import { startSmsHandling } from '@eabdullazyanov/react-native-sms-user-consent';

/** The phone has one reader of messages: started a second time, the first could never be stopped. */
let stop: (() => void) | undefined;

/** Hears the text messages with a one-time code that the user lets the app read, until somebody else does. */
export function onCodeMessage(listener: (text: string) => void): () => void {
  stop?.();
  const mine = startSmsHandling((event) => event?.sms && listener(event.sms));
  stop = mine;
  return () => {
    if (stop !== mine) return;
    stop = undefined;
    mine?.();
  };
}
