import { words, type Text } from './words';

export type Puzzle = { question: Text; answer: Text; icons?: string[] };

/** The first two of a day are the puzzle, the last is the extra one. */
export const PUZZLES: Puzzle[][] = [
  [
    {
      question: words(
        'I have cities but no houses, rivers but no water. What am I?',
        'मेरे पास शहर हैं पर घर नहीं, नदियाँ हैं पर पानी नहीं। मैं क्या हूँ?',
        'મારી પાસે શહેરો છે પણ ઘર નથી, નદીઓ છે પણ પાણી નથી. હું શું છું?',
        'माझ्याकडे शहरं आहेत पण घरं नाहीत, नद्या आहेत पण पाणी नाही. मी कोण?',
      ),
      answer: words('A map.', 'नक्शा।', 'નકશો.', 'नकाशा.'),
    },
    {
      question: 'How many fruits do you see in the picture?',
      answer: 'Four: a mango in the middle and three around it.',
      icons: ['mango', 'red-apple', 'grapes', 'banana'],
    },
    {
      question: 'Which number comes next? 2, 6, 12, 20, 30, …',
      answer: '42.\nThe steps grow by two: 4, 6, 8, 10, 12.',
    },
  ],
  [
    {
      question: words(
        'The more you take away from it, the larger it gets. What is it?',
        'जितना निकालो, उतना बड़ा होता जाता है। बताइए क्या?',
        'જેટલું કાઢો એટલો મોટો થાય. કહો શું?',
        'जितकं काढाल तितका मोठा होतो. सांगा काय?',
      ),
      answer: words('A hole in the ground.', 'गड्ढा।', 'ખાડો.', 'खड्डा.'),
    },
    {
      question: 'Meera has two brothers. Each brother has one sister. How many children do the parents have?',
      answer: 'Three.\nMeera is the sister of both.',
    },
    {
      question: 'Which of the four does not belong here?',
      answer: 'The fish. The others can fly.',
      icons: ['tropical-fish', 'parrot', 'butterfly', 'honeybee'],
    },
  ],
  [
    {
      question: words(
        'Which word of five letters becomes shorter when you add two letters to it?',
        'ऐसी कौन-सी चीज़ है जो भीगने पर ही सुखाती है?',
        'એવું શું છે જે પોતે ભીનું થઈને બીજાને કોરું કરે?',
        'अशी कोणती वस्तू आहे जी स्वतः ओली होऊन दुसऱ्याला कोरडं करते?',
      ),
      answer: words('“Short”.', 'तौलिया।', 'ટુવાલ.', 'टॉवेल.'),
    },
    {
      question: 'You have a 3-litre jug and a 5-litre jug and a tap. How do you measure exactly 4 litres?',
      answer: `Fill the 5 and pour it into the 3. Two litres are left.
Empty the 3, pour the two litres in, and fill the 5 again.
Top up the 3 from it: one litre goes over, four are left.`,
    },
    {
      question: 'Say the months of the year backwards, without a mistake.',
      answer:
        'December, November, October, September, August, July, June, May, April, March, February, January.',
    },
  ],
];
