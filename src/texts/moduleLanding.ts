import { defineTexts } from '.';

/** The activities with several pieces a day. */
export const { getString } = defineTexts({
  english: {
    yoga_note_1: 'Practice yoga if permitted by a doctor.',
    yoga_note_2: 'If you attend a live yoga class, there is no need to practice the yoga suggested above.',
  },
  hindi: {
    yoga_note_1: 'डॉक्टर की अनुमति के बाद ही योग अभ्यास करें।',
    yoga_note_2: 'यदि आप लाइव योग कक्षा में भाग लेते हैं, तो ऊपर दिए गए योग करने की आवश्यकता नहीं है।',
  },
  gujarati: {
    yoga_note_1: 'ડોક્ટરની પરવાનગી પછી જ યોગ અભ્યાસ કરવો.',
    yoga_note_2: 'જો તમે લાઇવ યોગ ક્લાસમાં હાજરી આપો છો, તો ઉપર સૂચવેલ યોગ પ્રેક્ટિસ કરવાની જરૂર નથી.',
  },
  marathi: {
    yoga_note_1: 'डॉक्टरांच्या परवानगीनंतरच योगाभ्यास करा.',
    yoga_note_2: 'जर तुम्ही थेट योगासन वर्गात जात असाल तर, वर सुचविलेल्या योगाभ्यासाची गरज नाही.',
  },
});
