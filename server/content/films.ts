import { EVENING, HOW_WAS_IT, type Piece } from './pieces';
import { words, type Text } from './words';

export const FILMS: Piece[] = [
  {
    title: words('Breathing with the lotus', 'कमल के साथ साँस', 'કમળ સાથે શ્વાસ', 'कमळासोबत श्वास'),
    text: 'Follow the flower: it opens when you breathe in and closes when you breathe out. Two minutes are enough to feel your shoulders drop.',
    icons: ['lotus', 'woman-in-lotus-position-medium', 'musical-notes'],
    areas: 'EQ',
    duration: '2 min',
    when: EVENING,
    film: true,
    opinion: HOW_WAS_IT,
  },
  {
    title: words('A walk in the rain', 'बारिश में सैर', 'વરસાદમાં લટાર', 'पावसातली सैर'),
    text: 'Close your eyes and listen. Where does the rain fall: on leaves, on stone, on water? Your baby hears the same soft noise.',
    icons: ['umbrella-with-rain-drops', 'leaf-fluttering-in-wind', 'droplet'],
    areas: 'EQ,SQ',
    duration: '3 min',
    when: EVENING,
    film: true,
    opinion: HOW_WAS_IT,
  },
];

export const MUSIC: { category: Text; tracks: [title: Text, icon: string][] }[] = [
  {
    category: words('Lullabies', 'लोरियाँ', 'હાલરડાં', 'अंगाईगीतं'),
    tracks: [
      [words('Moon over the swing', 'झूले पर चाँद', 'ઝૂલા પર ચાંદો', 'झोपाळ्यावर चंद्र'), 'crescent-moon'],
      [words('Sleep, little bird', 'सो जा, चिड़िया', 'સૂઈ જા, ચકલી', 'झोप गं चिमणे'), 'bird'],
    ],
  },
  {
    category: words('Morning ragas', 'सुबह के राग', 'સવારના રાગ', 'सकाळचे राग'),
    tracks: [
      [words('Flute at sunrise', 'भोर की बाँसुरी', 'પરોઢની વાંસળી', 'पहाटेची बासरी'), 'flute'],
      [words('Quiet strings', 'शांत तार', 'શાંત તાર', 'शांत तारा'), 'violin'],
      [words('Temple bells', 'मंदिर की घंटियाँ', 'મંદિરના ઘંટ', 'मंदिरातल्या घंटा'), 'bell'],
    ],
  },
];
