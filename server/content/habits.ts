import { html, words, type Text } from './words';

export type Habit = {
  key: string;
  title: Text;
  questions: { question: string; options: string[]; advice: string[] }[];
  /** one step for each of the seven days */
  days: [title: string, text: string, icon: string][];
};

export const HABITS: Habit[] = [
  {
    key: 'habit_sleep',
    title: words('Sleep before eleven', 'ग्यारह से पहले सोना', 'અગિયાર પહેલાં સૂવું', 'अकराच्या आत झोपणं'),
    questions: [
      {
        question: 'When do you usually fall asleep?',
        options: ['Before eleven', 'Around midnight', 'Later'],
        advice: [
          html('Wonderful. Keep the hour, also on weekends.'),
          html('Go to bed ten minutes earlier each evening. Your body hardly notices.'),
          html('Begin with a fixed time to get up. The evening follows by itself.'),
        ],
      },
      {
        question: 'Where is your phone at night?',
        options: ['In another room', 'On the table', 'In my hand'],
        advice: [
          html('The best place for it.'),
          html('Move it two steps further away each week.'),
          html('Put a book where the phone lies now. One page is enough.'),
        ],
      },
    ],
    days: [
      ['Choose your hour', 'Decide when the light goes out, and tell your partner.', 'alarm-clock'],
      ['Dim the house', 'An hour before sleep, switch off every second lamp.', 'light-bulb'],
      ['Phone in its basket', 'It sleeps in the living room from today.', 'mobile-phone-off'],
      ['Warm milk', 'With a pinch of nutmeg, half an hour before bed.', 'glass-of-milk'],
      ['Five long breaths', 'Lying down, in through the nose, out twice as long.', 'wind-face'],
      ['Morning light', 'Ten minutes outside after getting up set your inner clock.', 'sunrise'],
      ['Look back', 'How did you feel this week? Keep what helped.', 'notebook'],
    ],
  },
  {
    key: 'habit_water',
    title: words('Eight glasses of water', 'आठ गिलास पानी', 'આઠ ગ્લાસ પાણી', 'आठ ग्लास पाणी'),
    questions: [],
    days: [
      ['The first glass', 'Drink it before tea or coffee.', 'tumbler-glass'],
      ['A bottle that you like', 'Keep it where you can see it.', 'droplet'],
      ['One at each meal', 'Half an hour before, not during it.', 'fork-and-knife-with-plate'],
      ['Add some taste', 'Mint, lemon or a slice of cucumber.', 'lemon'],
      ['Fruit counts', 'Oranges and melons are mostly water.', 'watermelon'],
      ['Remind each other', 'Bring your partner a glass, too.', 'two-hearts'],
      ['Look back', 'Is your skin softer, your head clearer? Go on.', 'notebook'],
    ],
  },
  {
    key: 'habit_walk',
    title: words('A daily walk', 'रोज़ की सैर', 'રોજ ચાલવું', 'रोजचं चालणं'),
    questions: [],
    days: [
      ['Ten minutes', 'Only to the corner and back.', 'footprints'],
      ['The same shoes', 'Put them beside the door the evening before.', 'running-shoe'],
      ['With company', 'Invite your partner or a neighbour.', 'busts-in-silhouette'],
      ['A new street', 'Turn left where you always turn right.', 'houses'],
      ['Fifteen minutes', 'A little faster in the middle.', 'stopwatch'],
      ['Without earphones', 'What do you hear today?', 'ear-medium'],
      ['Look back', 'Which walk was the best one? Do it again.', 'notebook'],
    ],
  },
];

export const FEEDBACK_QUESTIONS = [
  'What was easier than you had thought?',
  'What got in the way?',
  'Will you keep the habit?',
];
