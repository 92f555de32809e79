import { defineTexts } from '.';

/** The tools speak English; only these tell her in her own language why a day or a week can't be opened yet. */
export const { getString } = defineTexts({
  english: {
    locked_day: 'Will be unlocked on the respective day of pregnancy',
    locked_week: 'Will be unlocked on the respective week',
  },
  hindi: {
    locked_day: 'गर्भावस्था के संबंधित दिन पर अनलॉक किया जाएगा',
    locked_week: 'संबंधित सप्ताह में अनलॉक किया जाएगा',
  },
  gujarati: {
    locked_day: 'ગર્ભાવસ્થાના સંબંધિત દિવસે અનલૉક કરવામાં આવશે',
    locked_week: 'સંબંધિત સપ્તાહે અનલૉક કરવામાં આવશે.',
  },
  marathi: {
    locked_day: 'गर्भधारणेच्या संबंधित दिवशी अनलॉक केले जाईल',
    locked_week: 'संबंधित आठवड्यात अनलॉक केले जाईल',
  },
});
