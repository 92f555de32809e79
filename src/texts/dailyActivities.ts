import { defineTexts } from '.';

/** Puzzles, shlokas, videos and music of the day. */
export const { getString } = defineTexts({
  english: {
    show_answer_title: 'Shall we show the answer?',
    show_answer_text: 'Give it one more thought first. Your baby enjoys a good puzzle, too.',
    show_answer_yes: 'Show answer',
    show_answer_no: 'Think again',
  },
  hindi: {
    show_answer_title: 'उत्तर दिखाएँ?',
    show_answer_text: 'पहले एक बार और सोचकर देखिए। आपका सोचना शिशु को भी अच्छा लगता है।',
    show_answer_yes: 'उत्तर देखें',
    show_answer_no: 'फिर सोचूँगी',
  },
  gujarati: {
    show_answer_title: 'જવાબ બતાવીએ?',
    show_answer_text: 'પહેલાં એક વાર ફરી વિચારી જુઓ. તમે વિચારો છો ત્યારે બાળકને પણ મજા આવે છે.',
    show_answer_yes: 'જવાબ જુઓ',
    show_answer_no: 'ફરી વિચારું',
  },
  marathi: {
    show_answer_title: 'उत्तर दाखवायचे?',
    show_answer_text: 'आधी पुन्हा एकदा विचार करून पहा. तुम्ही विचार करता तेव्हा बाळालाही मजा येते.',
    show_answer_yes: 'उत्तर पहा',
    show_answer_no: 'पुन्हा विचार करते',
  },
});
