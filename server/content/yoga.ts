import { MORNING, type Piece } from './pieces';
import { words } from './words';

const CARE = 'Stop when it no longer feels good. Practise only if your doctor agrees.';

/** The first word of a duration sets the practice's timer. */
export const PREGNANCY_YOGA: Piece[][] = [
  [
    {
      title: words('Cat and cow', 'मार्जरी आसन', 'માર્જરી આસન', 'मार्जरासन'),
      text: `Come to your hands and knees, a folded towel under the knees.
Breathe in and lift your face and tailbone a little. Breathe out and round your back like a cat.
Move with your breath, ten times. ${CARE}`,
      icons: ['woman-in-lotus-position-medium', 'cat', 'herb'],
      areas: 'PQ',
      duration: '5 min',
      when: MORNING,
      outcome: 'Eases the lower back and gives the baby room.',
      film: true,
    },
    {
      title: words('Butterfly', 'तितली आसन', 'પતંગિયા આસન', 'फुलपाखरू आसन'),
      text: `Sit on the edge of a cushion and bring the soles of your feet together.
Hold your ankles and let your knees move gently up and down, as a butterfly moves its wings.
Then keep still for five breaths. ${CARE}`,
      icons: ['butterfly', 'woman-in-lotus-position-medium', 'blossom'],
      areas: 'PQ',
      duration: '4 min',
      when: MORNING,
      outcome: 'Opens the hips for the birth.',
      film: true,
    },
    {
      title: words('Humming bee breath', 'भ्रामरी प्राणायाम', 'ભ્રામરી પ્રાણાયામ', 'भ्रामरी प्राणायाम'),
      text: `Sit upright and close your eyes. Breathe in through the nose.
Breathe out with closed lips and hum, softly and evenly, until the breath has gone.
Seven rounds are enough. Your baby feels the hum as a gentle vibration.`,
      icons: ['honeybee', 'woman-in-lotus-position-medium', 'musical-note'],
      areas: 'PQ,EQ',
      duration: '6 min',
      when: MORNING,
      outcome: 'Calms the mind and lowers tension.',
      film: true,
    },
  ],
  [
    {
      title: words('Mountain pose', 'ताड़ासन', 'તાડાસન', 'ताडासन'),
      text: `Stand with your feet hip-wide and your back near a wall. Spread your toes.
Breathe in and raise your arms; breathe out and lower them.
Eight times, as if you were growing a little each time. ${CARE}`,
      icons: ['mountain', 'woman-standing-medium', 'sun'],
      areas: 'PQ',
      duration: '4 min',
      when: MORNING,
      outcome: 'Good posture and less pressure on the back.',
      film: true,
    },
    {
      title: words('Alternate nostril breath', 'अनुलोम विलोम', 'અનુલોમ વિલોમ', 'अनुलोम विलोम'),
      text: `Close the right nostril with your thumb and breathe in on the left. Change, and breathe out on the right.
Breathe in on the right, change, and breathe out on the left. That is one round.
Do ten rounds and never hold your breath.`,
      icons: ['nose-medium', 'wind-face', 'lotus'],
      areas: 'PQ,SQ',
      duration: '8 min',
      when: MORNING,
      outcome: 'Balances the breath and clears the head.',
      film: true,
    },
  ],
];

export const PLANNER_YOGA: Piece[][] = [
  [
    {
      title: words('Sun salutation', 'सूर्य नमस्कार', 'સૂર્ય નમસ્કાર', 'सूर्यनमस्कार'),
      text: `Begin with two slow rounds and add one each week, up to six.
Let the breath lead: in when the chest opens, out when it folds.
Lie down for a minute afterwards.`,
      icons: ['sunrise', 'woman-cartwheeling-medium', 'sun'],
      areas: 'PQ',
      duration: '12 min',
      when: MORNING,
      outcome: 'Strength, warmth and a steady cycle.',
      film: true,
    },
    {
      title: words('Legs up the wall', 'विपरीत करणी', 'વિપરીત કરણી', 'विपरीत करणी'),
      text: `Lie on your back with your hips near a wall and rest your legs against it.
Lay your hands on your lower belly and breathe into them for five minutes.
Leave it out during your period.`,
      icons: ['leg-medium', 'relieved-face', 'crescent-moon'],
      areas: 'PQ,EQ',
      duration: '6 min',
      outcome: 'Deep rest; more blood to the pelvis.',
      film: true,
    },
  ],
];

export const MEDITATIONS: Piece[][] = [
  [
    {
      title: words('The invitation', 'निमंत्रण', 'નિમંત્રણ', 'निमंत्रण'),
      text: `Sit side by side and hold hands. Breathe together for a minute.
Picture a door in soft light. Behind it stands someone whom you don't know yet and already like.
Say inwardly: "There is room for you here." Then let the picture go.`,
      icons: ['door', 'two-hearts', 'sparkles'],
      areas: 'SQ,EQ',
      duration: '10 min',
      when: MORNING,
      film: true,
    },
    {
      title: words('Body of light', 'प्रकाश का शरीर', 'પ્રકાશનું શરીર', 'प्रकाशाचं शरीर'),
      text: `Let your attention wander from your toes to the top of your head, and thank each place that it passes.
Where it is tight, breathe out a little longer.`,
      icons: ['woman-in-lotus-position-medium', 'sun', 'lotus'],
      areas: 'PQ,SQ',
      duration: '8 min',
      film: true,
    },
  ],
];
