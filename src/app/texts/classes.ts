/*
 * Holds the wording of the dialog that asks when she wants to do yoga, in four languages.
 */
import { defineTexts } from '.';

/**
 * A text is looked up by language, then key. The description promises a reminder before each class
 * in all four languages, so a change to that promise has to be made four times.
 */
export const { getString } = defineTexts({
  english: {
    yoga_batch_select_dialog_head: 'When would you like to do yoga?',
    yoga_batch_select_dialog_desc:
      'Choose the time that suits your day. We will remind you before each class.',
  },
  hindi: {
    yoga_batch_select_dialog_head: 'आप योग कब करना चाहेंगी?',
    yoga_batch_select_dialog_desc: 'अपने दिन के हिसाब से समय चुनें। हर क्लास से पहले हम आपको याद दिलाएँगे।',
  },
  gujarati: {
    yoga_batch_select_dialog_head: 'તમે યોગ ક્યારે કરવા માંગો છો?',
    yoga_batch_select_dialog_desc: 'તમારા દિવસને અનુકૂળ સમય પસંદ કરો. દરેક ક્લાસ પહેલાં અમે તમને યાદ કરાવીશું.',
  },
  marathi: {
    yoga_batch_select_dialog_head: 'तुम्हाला योग कधी करायला आवडेल?',
    yoga_batch_select_dialog_desc:
      'तुमच्या दिवसाला सोयीची वेळ निवडा. प्रत्येक क्लासच्या आधी आम्ही तुम्हाला आठवण करून देऊ.',
  },
});
