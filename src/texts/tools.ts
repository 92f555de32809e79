import { defineTexts } from '.';

/** The tools speak English; only what explains something to her is in her own language. */
export const { getString } = defineTexts({
  english: {
    locked_day: 'Will be unlocked on the respective day of pregnancy',
    locked_week: 'Will be unlocked on the respective week',
    howToChant: 'How to chant',
    how_title: 'How to use the Om chanting tool:',
    how_step_1: '1. Choose the desired duration in minutes from the first row.',
    how_step_2: '2. Select the preferred chanting speed from the bottom section.',
    how_step_3: "3. Tap on 'Start' and chant along with the recorded audio.",
    modalCloseButton: 'Close',
    no_cycles: 'The cycles that you save will appear here.',
  },
  hindi: {
    locked_day: 'गर्भावस्था के संबंधित दिन पर अनलॉक किया जाएगा',
    locked_week: 'संबंधित सप्ताह में अनलॉक किया जाएगा',
    howToChant: 'जप कैसे करें',
    how_title: 'कैसे इस्तेमाल करे?',
    how_step_1: '१. पहली पंक्ति से मिनटों की संख्या चुनें।',
    how_step_2: '२. निचले खंड से गति चुनें।',
    how_step_3: "३. 'Start' पर क्लिक करें और रिकॉर्डेड ऑडियो के साथ ॐ मंत्र का जप करें।",
    modalCloseButton: 'बंद करें',
    no_cycles: 'आपके सेव किए हुए मासिक चक्र यहाँ दिखेंगे।',
  },
  gujarati: {
    locked_day: 'ગર્ભાવસ્થાના સંબંધિત દિવસે અનલૉક કરવામાં આવશે',
    locked_week: 'સંબંધિત સપ્તાહે અનલૉક કરવામાં આવશે.',
    howToChant: 'જપ કેવી રીતે કરવો',
    how_title: 'કેવી રીતે ઉપયોગ કરવો?',
    how_step_1: '1. પ્રથમ પંક્તિમાંથી મિનિટોની સંખ્યા પસંદ કરો.',
    how_step_2: '2. નીચલા વિભાગમાંથી ઝડપ પસંદ કરો.',
    how_step_3: "3. 'start' પર ક્લિક કરો અને રેકોર્ડ કરેલ ઓડિયો સાથે ૐ મંત્રનો જપ કરો.",
    modalCloseButton: 'બંધ કરો',
    no_cycles: 'તમે સેવ કરેલાં માસિક ચક્ર અહીં દેખાશે.',
  },
  marathi: {
    locked_day: 'गर्भधारणेच्या संबंधित दिवशी अनलॉक केले जाईल',
    locked_week: 'संबंधित आठवड्यात अनलॉक केले जाईल',
    howToChant: 'जप कसा करावा',
    how_title: 'कसे वापरायचे',
    how_step_1: '१. पहिल्या ओळीतून मिनिटांची संख्या निवडा.',
    how_step_2: '2. तळाच्या विभागातून वेग निवडा.',
    how_step_3: "3. 'start' वर क्लिक करा आणि रेकॉर्ड केलेल्या ऑडिओसह ओम मंत्राचा जप करा.",
    modalCloseButton: 'बंद करा',
    no_cycles: 'तुम्ही सेव्ह केलेल्या मासिक पाळीच्या नोंदी इथे दिसतील.',
  },
});
