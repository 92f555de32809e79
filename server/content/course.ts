import type { Status } from '@/domain/pregnancy';
import type { DayModuleItem } from '@/domain/records/activities';

import { portrait } from '../addresses';
import { words, type Text } from './words';

export type CourseActivity = {
  key: string;
  name: Text;
  line: Text;
  area: 'iq' | 'eq' | 'pq' | 'sq';
  minutes: number;
  icons: string[];
  color: string;
  /** place among the recommended ones */
  recommended?: number;
  tips: string;
};

const activity = (
  key: string,
  name: Text,
  line: Text,
  area: CourseActivity['area'],
  minutes: number,
  color: string,
  icons: string[],
  tips: string,
  recommended?: number,
): CourseActivity => ({ key, name, line, area, minutes, color, icons, tips, recommended });

/** In the order of their `list_index`. */
export const COURSE: Record<Status, CourseActivity[]> = {
  pregnant: [
    activity(
      'dear_mom',
      words('Dear Mom', 'प्यारी माँ', 'વ્હાલી મમ્મી', 'प्रिय आई'),
      words('A letter from your baby', 'आपके बच्चे की चिट्ठी', 'તમારા બાળકનો પત્ર', 'तुमच्या बाळाचं पत्र'),
      'eq',
      5,
      '#CC1E4E',
      ['love-letter', 'baby-medium', 'two-hearts', 'blossom'],
      'Read the letter aloud.\nAnswer your baby in a sentence or two.',
      1,
    ),
    activity(
      'samvad',
      words('Veduva Samvad', 'वेदुवा संवाद', 'વેદુવા સંવાદ', 'वेदुवा संवाद'),
      words('Talk with your baby', 'अपने बच्चे से बातें', 'તમારા બાળક સાથે વાતો', 'बाळाशी गप्पा'),
      'eq',
      10,
      '#7F5A9F',
      ['speech-balloon', 'pregnant-woman-medium', 'sparkling-heart'],
      'Lay your hands on your belly while you speak.\nInvite Dad to join.',
    ),
    activity(
      'story',
      words('Story', 'कहानी', 'વાર્તા', 'गोष्ट'),
      words(
        'A story for both of you',
        'आप दोनों के लिए एक कहानी',
        'તમારા બંને માટે એક વાર્તા',
        'तुम्हा दोघांसाठी एक गोष्ट',
      ),
      'eq',
      5,
      '#905D47',
      ['open-book', 'nest-with-eggs', 'crescent-moon'],
      'Read slowly and change your voice for each character.',
      3,
    ),
    activity(
      'puzzle',
      words('Puzzle', 'पहेली', 'કોયડો', 'कोडं'),
      words('A little workout for the mind', 'दिमाग़ की हल्की कसरत', 'મગજની હળવી કસરત', 'मेंदूचा हलका व्यायाम'),
      'iq',
      10,
      '#426BA4',
      ['puzzle-piece', 'light-bulb', 'brain'],
      'Take your time before you look at the answer.',
    ),
    activity(
      'activity',
      words('Activity', 'गतिविधि', 'પ્રવૃત્તિ', 'उपक्रम'),
      words(
        'Make something with your hands',
        'अपने हाथों से कुछ बनाइए',
        'તમારા હાથે કંઈક બનાવો',
        'स्वतःच्या हातांनी काहीतरी बनवा',
      ),
      'iq',
      20,
      '#377373',
      ['artist-palette', 'paintbrush', 'hibiscus'],
      'It need not be beautiful. It only has to be yours.',
    ),
    activity(
      'biography',
      words('Biography', 'जीवनी', 'જીવનચરિત્ર', 'चरित्र'),
      words('A life that gives courage', 'हिम्मत देने वाला एक जीवन', 'હિંમત આપતું એક જીવન', 'धीर देणारं एक आयुष्य'),
      'iq',
      5,
      '#7D6713',
      ['scroll', 'star', 'books'],
      'Tell your baby what you admire in this person.',
    ),
    activity(
      'yoga',
      words('Yoga', 'योग', 'યોગ', 'योग'),
      words('Gentle practice for today', 'आज का हल्का अभ्यास', 'આજનો હળવો અભ્યાસ', 'आजचा हलका सराव'),
      'pq',
      15,
      '#2A7755',
      ['woman-in-lotus-position-medium', 'herb', 'potted-plant'],
      'Practise on an empty stomach.\nStop when it no longer feels good.',
      2,
    ),
    activity(
      'diet',
      words('Diet', 'आहार', 'આહાર', 'आहार'),
      words('What is good for two', 'जो दोनों के लिए अच्छा है', 'જે બંને માટે સારું છે', 'दोघांसाठी चांगलं ते'),
      'pq',
      5,
      '#347831',
      ['green-salad', 'glass-of-milk', 'red-apple', 'carrot'],
      'Swap foods within a meal as you like.',
    ),
    activity(
      'prayer',
      words('Prayer', 'प्रार्थना', 'પ્રાર્થના', 'प्रार्थना'),
      words('A quiet minute', 'शांति का एक पल', 'શાંતિની એક ક્ષણ', 'शांततेचा एक क्षण'),
      'sq',
      5,
      '#905F28',
      ['folded-hands-medium', 'diya-lamp', 'lotus'],
      'The same place every day helps the mind to settle.',
    ),
    activity(
      'shloka',
      words('Shloka Duzir', 'श्लोक दुज़ीर', 'શ્લોક દુઝીર', 'श्लोक दुझीर'),
      words('Old words, newly told', 'पुराने शब्द, नए अर्थ', 'જૂના શબ્દો, નવા અર્થ', 'जुने शब्द, नवे अर्थ'),
      'sq',
      5,
      '#99593F',
      ['om', 'lotus', 'prayer-beads'],
      'Listen once, then say the lines yourself.',
    ),
    activity(
      'video',
      words('Video and music', 'वीडियो और संगीत', 'વીડિયો અને સંગીત', 'व्हिडिओ आणि संगीत'),
      words('To watch and to listen', 'देखने और सुनने के लिए', 'જોવા અને સાંભળવા માટે', 'पाहण्यासाठी आणि ऐकण्यासाठी'),
      'eq',
      10,
      '#884FB6',
      ['musical-notes', 'television', 'headphone'],
      'Keep the volume low: your baby hears it, too.',
    ),
    activity(
      'satsang',
      words('Veduva Satsang', 'वेदुवा सत्संग', 'વેદુવા સત્સંગ', 'वेदुवा सत्संग'),
      words('A thought for the evening', 'शाम के लिए एक विचार', 'સાંજ માટે એક વિચાર', 'संध्याकाळसाठी एक विचार'),
      'sq',
      10,
      '#3A6E95',
      ['hindu-temple', 'diya-lamp', 'dove'],
      'Share the thought with somebody at home.',
    ),
  ],
  planner: [
    activity(
      'couple',
      words('Couple activity', 'जोड़े की गतिविधि', 'યુગલ પ્રવૃત્તિ', 'जोडप्यासाठी उपक्रम'),
      words('Time for the two of you', 'आप दोनों का समय', 'તમારા બંનેનો સમય', 'तुमच्या दोघांचा वेळ'),
      'eq',
      20,
      '#CC1E4E',
      ['two-hearts', 'man-medium', 'woman-medium', 'rose'],
      'Put your phones away first.',
      1,
    ),
    activity(
      'meditation',
      words('Guided meditation', 'निर्देशित ध्यान', 'માર્ગદર્શિત ધ્યાન', 'मार्गदर्शित ध्यान'),
      words('Arrive, and be quiet', 'ठहरिए और शांत हो जाइए', 'થોભો અને શાંત થાઓ', 'थांबा आणि शांत व्हा'),
      'sq',
      10,
      '#7F5A9F',
      ['woman-in-lotus-position-medium', 'lotus', 'sparkles'],
      'Sit so that your back is free.',
    ),
    activity(
      'reading',
      words('Reading', 'पठन', 'વાંચન', 'वाचन'),
      words(
        'Good to know while you plan',
        'योजना बनाते समय जानने योग्य',
        'આયોજન વખતે જાણવા જેવું',
        'नियोजन करताना जाणून घ्या',
      ),
      'iq',
      5,
      '#426BA4',
      ['open-book', 'glasses', 'seedling'],
      'Read it to each other.',
      3,
    ),
    activity(
      'habit',
      words('Habit of the week', 'इस सप्ताह की आदत', 'આ સપ્તાહની આદત', 'या आठवड्याची सवय'),
      words(
        'One small change in seven days',
        'सात दिन में एक छोटा बदलाव',
        'સાત દિવસમાં એક નાનો ફેરફાર',
        'सात दिवसांत एक छोटा बदल',
      ),
      'pq',
      5,
      '#377373',
      ['check-mark-button', 'calendar', 'seedling'],
      'Choose the habit that feels easy.',
    ),
    activity(
      'planner_yoga',
      words('Yoga and pranayama', 'योग और प्राणायाम', 'યોગ અને પ્રાણાયામ', 'योग आणि प्राणायाम'),
      words('Strength for both', 'दोनों के लिए शक्ति', 'બંને માટે શક્તિ', 'दोघांसाठी बळ'),
      'pq',
      15,
      '#2A7755',
      ['man-in-lotus-position-medium', 'sun', 'herb'],
      'Practise together when you can.',
      2,
    ),
    activity(
      'planner_diet',
      words('Diet', 'आहार', 'આહાર', 'आहार'),
      words('Food that prepares you', 'तैयारी करने वाला भोजन', 'તૈયારી કરાવતો ખોરાક', 'तयारी करून घेणारा आहार'),
      'pq',
      5,
      '#347831',
      ['green-salad', 'tangerine', 'glass-of-milk'],
      'It is meant for both of you.',
    ),
    activity(
      'planner_video',
      words('Music and video', 'संगीत और वीडियो', 'સંગીત અને વીડિયો', 'संगीत आणि व्हिडिओ'),
      words(
        'Let the day fade out',
        'दिन को धीरे से विदा कीजिए',
        'દિવસને હળવેથી વિદાય આપો',
        'दिवसाला हळूच निरोप द्या',
      ),
      'eq',
      10,
      '#884FB6',
      ['musical-notes', 'headphone', 'crescent-moon'],
      'Half an hour before sleep is the best time.',
    ),
  ],
};

export const tutorialOf = ({ name, tips }: CourseActivity): DayModuleItem['tutorialsInfo'] => [
  {
    content: `<p>This is what <b>${typeof name === 'string' ? name : name.english}</b> is about:</p><p>${tips.replace('\n', '<br>')}</p>`,
    url: '',
  },
];

export const pictureOf = ({ icons }: CourseActivity) => portrait(icons[0]!);
