import { words, type Text } from './words';

/** A text to read or do, before it is put into her language. */
export type Piece = {
  title: Text;
  text: Text;
  icons: string[];
  /** the areas of the programme that it counts for, such as "EQ,SQ" */
  areas: string;
  duration?: string;
  when?: Text;
  outcome?: Text;
  film?: boolean;
  /** belongs to the month, not only to the day */
  monthly?: boolean;
  opinion?: { question: Text; answers: Text[] };
};

export const ANY_TIME = words('Any time', 'किसी भी समय', 'ગમે ત્યારે', 'कधीही');
export const MORNING = words('Morning', 'सुबह', 'સવારે', 'सकाळी');
export const EVENING = words('Evening', 'शाम', 'સાંજે', 'संध्याकाळी');
export const BEDTIME = words('Before sleep', 'सोने से पहले', 'સૂતા પહેલાં', 'झोपण्यापूर्वी');

export const HOW_WAS_IT = {
  question: words('How did you like it?', 'आपको यह कैसा लगा?', 'તમને આ કેવું લાગ્યું?', 'तुम्हाला हे कसे वाटले?'),
  answers: [
    words('Loved it', 'बहुत अच्छा', 'ખૂબ ગમ્યું', 'खूप आवडले'),
    words('It was nice', 'अच्छा', 'સારું', 'छान'),
    words('Not for me', 'कुछ ख़ास नहीं', 'ઠીક', 'ठीक'),
  ],
};
