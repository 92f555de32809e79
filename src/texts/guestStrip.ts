import { defineTexts } from '.';

/** What a guest is told beside the way to sign in. */
export const { getLangString } = defineTexts({
  english: {
    masterclass: 'Claim your FREE 1-hour Dodador Masterclass!',
    today: "Today's Diet Chart & Yoga Routine is Ready!",
    lifestyle: 'Your {{count}}-activity based Dodador lifestyle is ready!',
    count_preg: '12',
    count_planner: '7',
  },
  hindi: {
    masterclass: '१-घंटे की फ्री Dodador मास्टरक्लास क्लेम करें!',
    today: 'आपका आज का डाइट चार्ट और योगा रूटीन तैयार है!',
    lifestyle: 'आपकी {{count}}-एक्टिविटी आधारित Dodador जीवनशैली तैयार है!',
    count_preg: '१२',
    count_planner: '७',
  },
  gujarati: {
    masterclass: '૧-કલાકનો ફ્રિ Dodador માસ્ટરક્લાસ ક્લેઈમ કરો!',
    today: 'તમારો આજનો ડાયટ ચાર્ટ અને યોગા રૂટિન તૈયાર છે!',
    lifestyle: 'તમારી {{count}} એક્ટિવિટી આધારિત Dodador જીવનશૈલી તૈયાર છે!',
    count_preg: '૧૨',
    count_planner: '૭',
  },
  marathi: {
    masterclass: '१-तासाची फ्री Dodador मास्टरक्लास क्लेम करा!',
    today: 'तुमचा आजचा डाएट चार्ट आणि योगा रुटीन तयार आहे!',
    lifestyle: 'तुमची {{count}}-ॲक्टिव्हिटी आधारित Dodador जीवनशैली तयार आहे',
    count_preg: '१२',
    count_planner: '७',
  },
});
