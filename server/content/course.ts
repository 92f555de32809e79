/*
 * Holds the catalogue of daily activities for each pregnancy status and turns single entries into
 * what a day module shows. The entries are built once, when the module loads, through one small
 * factory, and their texts stay in all four languages until a reader's language is known. The two
 * functions at the end take one entry each: one resolves name and tips into an HTML tutorial, the
 * other turns the leading icon into a picture. Neither changes the entry, so the same catalogue
 * objects can serve every call.
 */
import type { Language } from '@/domain/language';
import type { Status } from '@/domain/pregnancy';
import type { DayModuleItem } from '@/domain/records/activities';

import { portrait } from '../addresses';
import { read, words, type Text } from './words';

/**
 * One catalogue entry, independent of language: the `Text` fields carry the translations, the rest
 * is the same for every reader. Entries are written through `activity` below, so a new required
 * field has to be added there as well, and then to each call.
 */
export type CourseActivity = {
  /**
   * Identifies the entry apart from its translated name. Keys are unique across both statuses, not
   * just within one: yoga, diet and video exist in both lists, and the planner versions carry the
   * prefix `planner_` to stay distinct.
   */
  key: string;
  /**
   * Becomes the bold heading in `tutorialOf`. Two entries may share a name, as both diets do, so
   * it can't serve to look an entry up.
   */
  name: Text;
  /**
   * A short subtitle without line breaks. `tutorialOf` leaves it out, so anything a reader must
   * know while doing the activity belongs in `tips`.
   */
  line: Text;
  /**
   * Exactly one area per activity, in lower case. The pieces in films.ts write theirs differently,
   * as an upper-case string that can name several, such as 'EQ,SQ', so the two can't be compared
   * directly.
   */
  area: 'iq' | 'eq' | 'pq' | 'sq';
  /**
   * A bare number, from 5 to 20 in this catalogue, without a unit or translation. The films, by
   * contrast, keep their duration as finished text such as '2 min'.
   */
  minutes: number;
  /**
   * Icon names, and their order matters: `pictureOf` uses the first one as the picture of the
   * activity. The list must therefore never be empty, a rule the type doesn't express. Entries
   * here have three or four.
   */
  icons: string[];
  /**
   * A hex colour with its leading '#'. The planner list uses no colour of its own: each one also
   * occurs in the pregnancy list, and yoga, diet and video look the same in both.
   */
  color: string;
  /** place among the recommended ones */
  recommended?: number;
  /**
   * Plain text in which '\n' separates two sentences that should stand on lines of their own, as
   * in the tips of `dear_mom`, `samvad` and `yoga`. Keep it to one break per language, because
   * `tutorialOf` converts just the first.
   */
  tips: Text;
};

/**
 * Lets the catalogue list its values by position instead of repeating the field names. `name`,
 * `line` and `tips` share one type, so swapping two of them still compiles. Colour comes before
 * icons here, the reverse of the type. `recommended` stands last so that it can be left out; the
 * property then still exists with the value undefined, so test its value, not its presence. The
 * recommended places differ from list order: in the pregnancy list `story` has place 3 but stands
 * before `yoga` with place 2.
 */
const activity = (
  key: string,
  name: Text,
  line: Text,
  area: CourseActivity['area'],
  minutes: number,
  color: string,
  icons: string[],
  tips: Text,
  recommended?: number,
): CourseActivity => ({ key, name, line, area, minutes, color, icons, tips, recommended });

/** In the order of their `list_index`. */
export const COURSE: Record<Status, CourseActivity[]> = {
  pregnant: [
    activity(
      'dear_mom',
      words('Dear Mom', 'प्यारी माँ', 'વ્હાલી મમ્મી', 'प्रिय आई'),
      words('A letter from your baby', 'आपके बच्चे की चिट्ठी', 'તમારા બાળકનો પત્ર', 'तुमच्या बाळाचे पत्र'),
      'eq',
      5,
      '#CC1E4E',
      ['love-letter', 'baby-medium', 'two-hearts', 'blossom'],
      words(
        'Read the letter aloud.\nAnswer your baby in a sentence or two.',
        'चिट्ठी बोलकर पढ़ें।\nअपने बच्चे को एक-दो वाक्यों में जवाब दें।',
        'પત્ર મોટેથી વાંચો.\nબાળકને એક-બે વાક્યમાં જવાબ આપો.',
        'पत्र मोठ्याने वाचा.\nबाळाला एक-दोन वाक्यांत उत्तर द्या.',
      ),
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
      words(
        'Lay your hands on your belly while you speak.\nInvite Dad to join.',
        'बात करते समय हाथ पेट पर रखें।\nपापा को भी साथ बुलाएँ।',
        'વાત કરતી વખતે હાથ પેટ પર રાખો.\nપપ્પાને પણ સાથે બોલાવો.',
        'बोलताना हात पोटावर ठेवा.\nबाबांनाही सोबत बोलवा.',
      ),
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
      words(
        'Read slowly and change your voice for each character.',
        'धीरे पढ़ें और हर पात्र के लिए आवाज़ बदलें।',
        'ધીમેથી વાંચો અને દરેક પાત્ર માટે અવાજ બદલો.',
        'सावकाश वाचा आणि प्रत्येक पात्रासाठी आवाज बदला.',
      ),
      3,
    ),
    activity(
      'puzzle',
      words('Puzzle', 'पहेली', 'કોયડો', 'कोडे'),
      words('A little workout for the mind', 'दिमाग़ की हल्की कसरत', 'મગજની હળવી કસરત', 'मेंदूचा हलका व्यायाम'),
      'iq',
      10,
      '#426BA4',
      ['puzzle-piece', 'light-bulb', 'brain'],
      words(
        'Take your time before you look at the answer.',
        'उत्तर देखने से पहले आराम से सोचें।',
        'જવાબ જોતાં પહેલાં નિરાંતે વિચારો.',
        'उत्तर पाहण्याआधी निवांत विचार करा.',
      ),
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
      words(
        'It need not be beautiful. It only has to be yours.',
        'सुंदर होना ज़रूरी नहीं। बस आपका अपना हो।',
        'સુંદર હોવું જરૂરી નથી. બસ તમારું પોતાનું હોય.',
        'सुंदर असायलाच हवे असे नाही. फक्त तुमचे स्वतःचे असावे.',
      ),
    ),
    activity(
      'biography',
      words('Biography', 'जीवनी', 'જીવનચરિત્ર', 'चरित्र'),
      words('A life that gives courage', 'हिम्मत देने वाला एक जीवन', 'હિંમત આપતું એક જીવન', 'धीर देणारे एक आयुष्य'),
      'iq',
      5,
      '#7D6713',
      ['scroll', 'star', 'books'],
      words(
        'Tell your baby what you admire in this person.',
        'अपने बच्चे को बताएँ कि इनकी कौन-सी बात आपको भाती है।',
        'બાળકને કહો કે એમની કઈ વાત તમને ગમે છે.',
        'या व्यक्तीचे तुम्हाला काय भावते ते बाळाला सांगा.',
      ),
    ),
    activity(
      'yoga',
      words('Yoga', 'योग', 'યોગ', 'योग'),
      words('Gentle practice for today', 'आज का हल्का अभ्यास', 'આજનો હળવો અભ્યાસ', 'आजचा हलका सराव'),
      'pq',
      15,
      '#2A7755',
      ['woman-in-lotus-position-medium', 'herb', 'potted-plant'],
      words(
        'Practise on an empty stomach.\nStop when it no longer feels good.',
        'ख़ाली पेट अभ्यास करें।\nअच्छा न लगे तो रुक जाएँ।',
        'ખાલી પેટે અભ્યાસ કરો.\nસારું ન લાગે તો અટકી જાઓ.',
        'रिकाम्या पोटी सराव करा.\nबरे वाटत नसेल तर थांबा.',
      ),
      2,
    ),
    activity(
      'diet',
      words('Diet', 'आहार', 'આહાર', 'आहार'),
      words('What is good for two', 'जो दोनों के लिए अच्छा है', 'જે બંને માટે સારું છે', 'दोघांसाठी चांगले ते'),
      'pq',
      5,
      '#347831',
      ['green-salad', 'glass-of-milk', 'red-apple', 'carrot'],
      words(
        'Swap foods within a meal as you like.',
        'एक भोजन की चीज़ें अपनी पसंद से बदल सकती हैं।',
        'એક ભોજનની વાનગીઓ તમારી પસંદ મુજબ બદલી શકો છો.',
        'एका जेवणातले पदार्थ आवडीनुसार बदलू शकता.',
      ),
    ),
    activity(
      'prayer',
      words('Prayer', 'प्रार्थना', 'પ્રાર્થના', 'प्रार्थना'),
      words('A quiet minute', 'शांति का एक पल', 'શાંતિની એક ક્ષણ', 'शांततेचा एक क्षण'),
      'sq',
      5,
      '#905F28',
      ['folded-hands-medium', 'diya-lamp', 'lotus'],
      words(
        'The same place every day helps the mind to settle.',
        'रोज़ एक ही जगह बैठने से मन जल्दी शांत होता है।',
        'રોજ એક જ જગ્યાએ બેસવાથી મન જલદી શાંત થાય છે.',
        'रोज एकाच जागी बसल्याने मन लवकर शांत होते.',
      ),
    ),
    activity(
      'shloka',
      words('Shloka Duzir', 'श्लोक दुज़ीर', 'શ્લોક દુઝીર', 'श्लोक दुझीर'),
      words('Old words, newly told', 'पुराने शब्द, नए अर्थ', 'જૂના શબ્દો, નવા અર્થ', 'जुने शब्द, नवे अर्थ'),
      'sq',
      5,
      '#99593F',
      ['om', 'lotus', 'prayer-beads'],
      words(
        'Listen once, then say the lines yourself.',
        'एक बार सुनें, फिर पंक्तियाँ ख़ुद बोलें।',
        'એક વાર સાંભળો, પછી પંક્તિઓ જાતે બોલો.',
        'एकदा ऐका, मग ओळी स्वतः म्हणा.',
      ),
    ),
    activity(
      'video',
      words('Video and music', 'वीडियो और संगीत', 'વીડિયો અને સંગીત', 'व्हिडिओ आणि संगीत'),
      words('To watch and to listen', 'देखने और सुनने के लिए', 'જોવા અને સાંભળવા માટે', 'पाहण्यासाठी आणि ऐकण्यासाठी'),
      'eq',
      10,
      '#884FB6',
      ['musical-notes', 'television', 'headphone'],
      words(
        'Keep the volume low: your baby hears it, too.',
        'आवाज़ धीमी रखें: आपका बच्चा भी सुन रहा है।',
        'અવાજ ધીમો રાખો: તમારું બાળક પણ સાંભળે છે.',
        'आवाज हळू ठेवा: तुमचे बाळही ऐकत आहे.',
      ),
    ),
    activity(
      'satsang',
      words('Veduva Satsang', 'वेदुवा सत्संग', 'વેદુવા સત્સંગ', 'वेदुवा सत्संग'),
      words('A thought for the evening', 'शाम के लिए एक विचार', 'સાંજ માટે એક વિચાર', 'संध्याकाळसाठी एक विचार'),
      'sq',
      10,
      '#3A6E95',
      ['hindu-temple', 'diya-lamp', 'dove'],
      words(
        'Share the thought with somebody at home.',
        'यह विचार घर में किसी को सुनाएँ।',
        'આ વિચાર ઘરમાં કોઈને કહો.',
        'हा विचार घरातल्या कुणाला तरी सांगा.',
      ),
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
      words(
        'Put your phones away first.',
        'पहले अपने फ़ोन दूर रख दें।',
        'પહેલાં તમારા ફોન દૂર મૂકી દો.',
        'आधी तुमचे फोन बाजूला ठेवा.',
      ),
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
      words(
        'Sit so that your back is free.',
        'ऐसे बैठें कि पीठ सीधी और सहज रहे।',
        'પીઠ સીધી અને હળવી રહે એમ બેસો.',
        'पाठ ताठ आणि मोकळी राहील असे बसा.',
      ),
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
      words('Read it to each other.', 'एक-दूसरे को पढ़कर सुनाएँ।', 'એકબીજાને વાંચી સંભળાવો.', 'एकमेकांना वाचून दाखवा.'),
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
      words(
        'Choose the habit that feels easy.',
        'वह आदत चुनें जो आसान लगे।',
        'સહેલી લાગે એ આદત પસંદ કરો.',
        'सोपी वाटेल ती सवय निवडा.',
      ),
    ),
    activity(
      'planner_yoga',
      words('Yoga and pranayama', 'योग और प्राणायाम', 'યોગ અને પ્રાણાયામ', 'योग आणि प्राणायाम'),
      words('Strength for both', 'दोनों के लिए शक्ति', 'બંને માટે શક્તિ', 'दोघांसाठी बळ'),
      'pq',
      15,
      '#2A7755',
      ['man-in-lotus-position-medium', 'sun', 'herb'],
      words(
        'Practise together when you can.',
        'हो सके तो साथ में अभ्यास करें।',
        'બની શકે તો સાથે અભ્યાસ કરો.',
        'जमेल तेव्हा एकत्र सराव करा.',
      ),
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
      words(
        'It is meant for both of you.',
        'यह आप दोनों के लिए है।',
        'આ તમારા બંને માટે છે.',
        'हा आहार तुम्हा दोघांसाठी आहे.',
      ),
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
      words(
        'Half an hour before sleep is the best time.',
        'सोने से आधा घंटा पहले का समय सबसे अच्छा है।',
        'સૂવાના અડધા કલાક પહેલાંનો સમય સૌથી સારો છે.',
        'झोपण्याआधीचा अर्धा तास ही सर्वात चांगली वेळ.',
      ),
    ),
  ],
};

/**
 * Builds a list with a single tutorial. `read` has to come first, since it picks the one string on
 * which `replace` can work. With a string as its pattern, `replace` changes only the first match.
 * In English, `yoga` gives '<p><b>Yoga</b></p><p>Practise on an empty stomach.<br>Stop when it no
 * longer feels good.</p>'; tips without a break pass through unchanged. The return type is taken
 * from `DayModuleItem`, so a change to that record shows up here when compiling.
 */
export const tutorialOf = (
  { name, tips }: CourseActivity,
  language: Language,
): DayModuleItem['tutorialsInfo'] => [
  {
    content: `<p><b>${read(name, language)}</b></p><p>${read(tips, language).replace('\n', '<br>')}</p>`,
    url: '',
  },
];

/**
 * The `!` only quiets the type checker and tests nothing at run time: an entry with an empty icon
 * list would hand undefined to `portrait`. For `diet` the picture comes from 'green-salad', and
 * its other three icons play no part.
 */
export const pictureOf = ({ icons }: CourseActivity) => portrait(icons[0]!);
