/*
 * Supplies the short evening films and the music list as plain data, with each text in four
 * languages. The films take the common `Piece` shape and share their time of day and closing
 * question with it through imported constants, while the music has a lighter shape of its own,
 * grouped by category.
 */
import { EVENING, HOW_WAS_IT, type Piece } from './pieces';
import { words, type Text } from './words';

/**
 * `film: true` is set on each entry. Several areas go into one string, separated by a comma
 * without a space. The duration is written by hand and can also occur in the prose: the lotus text
 * speaks of two minutes in all four languages, so change it together with '2 min'.
 */
export const FILMS: Piece[] = [
  {
    title: words('Breathing with the lotus', 'कमल के साथ साँस', 'કમળ સાથે શ્વાસ', 'कमळासोबत श्वास'),
    text: words(
      'Follow the flower: it opens when you breathe in and closes when you breathe out. Two minutes are enough to feel your shoulders drop.',
      'फूल को देखिए: साँस लेने पर वह खिलता है और छोड़ने पर बंद होता है। कंधे ढीले पड़ने के लिए दो मिनट काफ़ी हैं।',
      'ફૂલને જુઓ: શ્વાસ લો ત્યારે એ ખીલે છે અને છોડો ત્યારે બિડાય છે. ખભા હળવા થવા માટે બે મિનિટ પૂરતી છે.',
      'फुलाकडे पहा: श्वास घेताना ते उमलते आणि सोडताना मिटते. खांदे सैल व्हायला दोन मिनिटे पुरेशी आहेत.',
    ),
    icons: ['lotus', 'woman-in-lotus-position-medium', 'musical-notes'],
    areas: 'EQ',
    duration: '2 min',
    when: EVENING,
    film: true,
    opinion: HOW_WAS_IT,
  },
  {
    title: words('A walk in the rain', 'बारिश में सैर', 'વરસાદમાં લટાર', 'पावसातली सैर'),
    text: words(
      'Close your eyes and listen. Where does the rain fall: on leaves, on stone, on water? Your baby hears the same soft noise.',
      'आँखें बंद करके सुनिए। बारिश कहाँ गिर रही है: पत्तों पर, पत्थर पर या पानी पर? शिशु भी यही धीमी आवाज़ सुनता है।',
      'આંખો બંધ કરીને સાંભળો. વરસાદ ક્યાં પડે છે: પાંદડાં પર, પથ્થર પર કે પાણી પર? બાળક પણ આ જ ધીમો અવાજ સાંભળે છે.',
      'डोळे मिटून ऐका. पाऊस कुठे पडत आहे: पानांवर, दगडावर की पाण्यावर? बाळालाही हाच मंद आवाज ऐकू येतो.',
    ),
    icons: ['umbrella-with-rain-drops', 'leaf-fluttering-in-wind', 'droplet'],
    areas: 'EQ,SQ',
    duration: '3 min',
    when: EVENING,
    film: true,
    opinion: HOW_WAS_IT,
  },
];

/**
 * Each track is a pair with the title first and the icon name second; the labels in the tuple type
 * only document this and don't exist at run time.
 */
export const MUSIC: { category: Text; tracks: [title: Text, icon: string][] }[] = [
  {
    category: words('Lullabies', 'लोरियाँ', 'હાલરડાં', 'अंगाईगीते'),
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
