import { defineTexts } from '.';

/** What the screens of the day's activities share. */
export const { getString, getLangString } = defineTexts({
  english: {
    done_activity: 'You have already completed this activity',
  },
  hindi: {
    done_activity: 'आप यह गतिविधि पहले ही पूरी कर चुकी हैं',
  },
  gujarati: {
    done_activity: 'તમે આ પ્રવૃત્તિ પહેલેથી જ પૂરી કરી છે',
  },
  marathi: {
    done_activity: 'तुम्ही हा उपक्रम आधीच पूर्ण केला आहे',
  },
});
