/*
 * Supplies the fixed content around the daily programme: wishes for the baby, a short lifestyle
 * quiz, small picture books, and the selling points and reviews. These are independent tables that
 * do not refer to one another, and all are built once at module load. Wishes, quiz questions and
 * books pass through the four-language helper, whereas the quiz advice, the selling points and the
 * reviews exist in English only. Code that displays them therefore has to deal with two shapes: a
 * translated text, from which a language is picked, and a plain string.
 */
import { html, words, type Text } from './words';

/** Qualities that she may wish for her baby. */
export const QUALITIES: { id: number; area: string; name: Text; qualities: Text[] }[] = [
  {
    id: 1,
    area: 'PQ',
    name: words('Healthy body', 'स्वस्थ शरीर', 'સ્વસ્થ શરીર', 'निरोगी शरीर'),
    qualities: [
      words('Strong', 'मज़बूत', 'મજબૂત', 'बळकट'),
      words('Active', 'फुर्तीला', 'ચપળ', 'चपळ'),
      words('Graceful', 'सौम्य', 'સુડોળ', 'डौलदार'),
      words('Good sleeper', 'अच्छी नींद', 'સારી ઊંઘ', 'छान झोप'),
    ],
  },
  {
    id: 2,
    area: 'IQ',
    name: words('Bright mind', 'तेज़ दिमाग़', 'તેજ મગજ', 'तल्लख बुद्धी'),
    qualities: [
      words('Curious', 'जिज्ञासु', 'જિજ્ઞાસુ', 'जिज्ञासू'),
      words('Creative', 'रचनात्मक', 'સર્જનાત્મક', 'सर्जनशील'),
      words('Attentive', 'एकाग्र', 'એકાગ્ર', 'एकाग्र'),
      words('Good memory', 'अच्छी याददाश्त', 'સારી યાદશક્તિ', 'चांगली स्मरणशक्ती'),
    ],
  },
  {
    id: 3,
    area: 'EQ',
    name: words('Warm heart', 'स्नेही मन', 'પ્રેમાળ હૃદય', 'प्रेमळ मन'),
    qualities: [
      words('Kind', 'दयालु', 'દયાળુ', 'दयाळू'),
      words('Cheerful', 'हँसमुख', 'હસમુખું', 'हसतमुख'),
      words('Brave', 'साहसी', 'હિંમતવાન', 'धाडसी'),
      words('Patient', 'धैर्यवान', 'ધીરજવાન', 'संयमी'),
    ],
  },
  {
    id: 4,
    area: 'SQ',
    name: words('Quiet soul', 'मन की शांति', 'મનની શાંતિ', 'मनःशांती'),
    qualities: [
      words('Grateful', 'कृतज्ञ', 'કૃતજ્ઞ', 'कृतज्ञ'),
      words('Truthful', 'सच्चा', 'સત્યનિષ્ઠ', 'सत्यवादी'),
      words('Humble', 'विनम्र', 'નમ્ર', 'नम्र'),
      words('Calm', 'शांत', 'શાંત', 'शांत'),
    ],
  },
];

/**
 * The result grades one answer, from good through low to bad. Because it is a closed union, a
 * misspelt grade in the quiz below fails to compile instead of slipping through as an unknown
 * value.
 */
export type QuizAnswer = { text: Text; result: 'good' | 'low' | 'bad' };
/**
 * Each question offers three answers, one per grade, listed from good to bad. For sleep, "Seven or
 * more" is good, "Five to seven" is low and "Less than five" is bad. Read the grade from result
 * and not from the position, since the type does not enforce that order. The advice belongs to the
 * question, not to an answer, so the same text serves whichever grade was picked. It is also the
 * one part that goes through html instead of words, which leaves it a single English string with
 * no translations to choose from.
 */
export const QUIZ: { keyword: Text; question: Text; answers: QuizAnswer[]; advice: string }[] = [
  {
    keyword: words('Sleep', 'नींद', 'ઊંઘ', 'झोप'),
    question: words(
      'How many hours do you sleep?',
      'आप कितने घंटे सोती हैं?',
      'તમે કેટલા કલાક ઊંઘો છો?',
      'तुम्ही किती तास झोपता?',
    ),
    answers: [
      { text: words('Seven or more', 'सात या अधिक', 'સાત કે વધુ', 'सात किंवा जास्त'), result: 'good' },
      { text: words('Five to seven', 'पाँच से सात', 'પાંચથી સાત', 'पाच ते सात'), result: 'low' },
      { text: words('Less than five', 'पाँच से कम', 'પાંચથી ઓછા', 'पाचपेक्षा कमी'), result: 'bad' },
    ],
    advice: html(
      'Your hormones set themselves at night. Go to bed at the same hour for a week and see what happens.',
    ),
  },
  {
    keyword: words('Movement', 'व्यायाम', 'કસરત', 'व्यायाम'),
    question: words(
      'How often do you move for half an hour?',
      'आप आधा घंटा व्यायाम कितनी बार करती हैं?',
      'તમે અડધો કલાક કસરત કેટલી વાર કરો છો?',
      'तुम्ही अर्धा तास व्यायाम किती वेळा करता?',
    ),
    answers: [
      { text: words('Almost daily', 'लगभग रोज़', 'લગભગ રોજ', 'जवळजवळ रोज'), result: 'good' },
      {
        text: words('Once or twice a week', 'हफ़्ते में एक-दो बार', 'અઠવાડિયે એક-બે વાર', 'आठवड्यातून एक-दोनदा'),
        result: 'low',
      },
      { text: words('Hardly ever', 'शायद ही कभी', 'ભાગ્યે જ', 'क्वचितच'), result: 'bad' },
    ],
    advice: html('A brisk walk after dinner is enough to begin with. Take your partner along.'),
  },
  {
    keyword: words('Food', 'भोजन', 'ખોરાક', 'आहार'),
    question: words(
      'How many colours are on your plate?',
      'आपकी थाली में कितने रंग होते हैं?',
      'તમારી થાળીમાં કેટલા રંગ હોય છે?',
      'तुमच्या ताटात किती रंग असतात?',
    ),
    answers: [
      { text: words('Four or more', 'चार या अधिक', 'ચાર કે વધુ', 'चार किंवा जास्त'), result: 'good' },
      { text: words('Two or three', 'दो या तीन', 'બે કે ત્રણ', 'दोन किंवा तीन'), result: 'low' },
      { text: words('Mostly one', 'ज़्यादातर एक', 'મોટે ભાગે એક', 'बहुतेक एकच'), result: 'bad' },
    ],
    advice: html(
      'Add one green and one orange thing to each meal: spinach and carrot, or coriander and pumpkin.',
    ),
  },
  {
    keyword: words('Calm', 'शांति', 'શાંતિ', 'शांतता'),
    question: words(
      'How do you feel at the end of a day?',
      'दिन के अंत में आपको कैसा लगता है?',
      'દિવસના અંતે તમને કેવું લાગે છે?',
      'दिवसाच्या शेवटी तुम्हाला कसे वाटते?',
    ),
    answers: [
      {
        text: words('Tired but content', 'थकी पर संतुष्ट', 'થાકેલાં પણ સંતુષ્ટ', 'थकलेली पण समाधानी'),
        result: 'good',
      },
      { text: words('Restless', 'बेचैन', 'બેચેન', 'अस्वस्थ'), result: 'low' },
      { text: words('Exhausted', 'एकदम थकी हुई', 'સાવ થાકેલાં', 'पूर्ण थकलेली'), result: 'bad' },
    ],
    advice: html('Close the day with five long breaths before you look at your phone again.'),
  },
];

/** Books of the programme; each page is a picture with its text. */
export const BOOKS: {
  /**
   * Unique identifier of the book, independent of language, so a translated header can be reworded
   * without touching it.
   */
  key: string;
  /**
   * Title of the book, followed by a subtitle in middle and a page count in footer; all three are
   * translated.
   */
  header: Text;
  middle: Text;
  /**
   * The page count is written by hand in four languages and not derived from pages. book_start
   * says 3 and has three entries, book_father says 2 and has two, so adding or removing a page
   * means editing this text as well.
   */
  footer: Text;
  /**
   * Icon names for the book as a whole, not one per page: book_father lists three icons but has
   * only two pages. Do not pair the two arrays by index.
   */
  icons: string[];
  /**
   * Each entry holds a heading and a body in one string, separated by the first "\n". "Missed a
   * day?\nNothing is lost. Open today and go on from here." splits into the question as heading
   * and the rest as body. All four languages follow this, so a translation without the break would
   * lose its heading. The order of the array is the reading order.
   */
  pages: Text[];
}[] = [
  {
    key: 'book_start',
    header: words('First steps', 'पहले कदम', 'પહેલાં પગલાં', 'पहिली पावले'),
    middle: words(
      'How the programme works',
      'कार्यक्रम कैसे चलता है',
      'કાર્યક્રમ કેવી રીતે ચાલે છે',
      'कार्यक्रम कसा चालतो',
    ),
    footer: words('3 pages', '3 पन्ने', '3 પાનાં', '3 पाने'),
    icons: ['open-book', 'footprints', 'seedling'],
    pages: [
      words(
        'A little every day\nThe programme gives you a few small activities for each day. Half an hour is enough.',
        'हर दिन थोड़ा-सा\nकार्यक्रम आपको हर दिन के लिए कुछ छोटी गतिविधियाँ देता है। आधा घंटा काफ़ी है।',
        'રોજ થોડું થોડું\nકાર્યક્રમ તમને રોજ થોડી નાની પ્રવૃત્તિઓ આપે છે. અડધો કલાક પૂરતો છે.',
        'रोज थोडेसे\nहा कार्यक्रम तुम्हाला रोज काही छोटे उपक्रम देतो. अर्धा तास पुरेसा आहे.',
      ),
      words(
        'Four sides of a child\nBody, mind, heart and soul grow together. Each activity is good for one of them.',
        'बच्चे के चार पहलू\nशरीर, बुद्धि, मन और आत्मा साथ बढ़ते हैं। हर गतिविधि इनमें से एक के लिए है।',
        'બાળકનાં ચાર પાસાં\nશરીર, બુદ્ધિ, મન અને આત્મા સાથે વિકસે છે. દરેક પ્રવૃત્તિ એમાંથી એક માટે છે.',
        'बाळाचे चार पैलू\nशरीर, बुद्धी, मन आणि आत्मा एकत्र वाढतात. प्रत्येक उपक्रम त्यातल्या एकासाठी आहे.',
      ),
      words(
        'Missed a day?\nNothing is lost. Open today and go on from here.',
        'एक दिन छूट गया?\nकुछ नहीं बिगड़ा। आज का दिन खोलिए और यहीं से आगे बढ़िए।',
        'એક દિવસ ચૂકી ગયાં?\nકંઈ ગુમાવ્યું નથી. આજનો દિવસ ખોલો અને અહીંથી આગળ વધો.',
        'एक दिवस चुकला?\nकाहीच बिघडले नाही. आजचा दिवस उघडा आणि इथून पुढे चला.',
      ),
    ],
  },
  {
    key: 'book_father',
    header: words('For Dad', 'पापा के लिए', 'પપ્પા માટે', 'बाबांसाठी'),
    middle: words(
      'Your part in these months',
      'इन महीनों में आपकी भूमिका',
      'આ મહિનાઓમાં તમારી ભૂમિકા',
      'या महिन्यांतली तुमची भूमिका',
    ),
    footer: words('2 pages', '2 पन्ने', '2 પાનાં', '2 पाने'),
    icons: ['man-feeding-baby-medium', 'red-heart', 'hammer-and-wrench'],
    pages: [
      words(
        'Your voice counts\nFrom the sixth month your baby hears you. Say good night, every night.',
        'आपकी आवाज़ मायने रखती है\nछठे महीने से शिशु आपको सुनता है। हर रात शुभ रात्रि कहिए।',
        'તમારો અવાજ મહત્ત્વનો છે\nછઠ્ઠા મહિનાથી બાળક તમને સાંભળે છે. રોજ રાતે શુભ રાત્રિ કહો.',
        'तुमचा आवाज महत्त्वाचा आहे\nसहाव्या महिन्यापासून बाळ तुम्हाला ऐकते. रोज रात्री शुभ रात्री म्हणा.',
      ),
      words(
        'Take one thing over\nShopping, the dishes or the doctor’s appointments: choose one and do it without being asked.',
        'एक काम अपने ऊपर लीजिए\nख़रीदारी, बर्तन या डॉक्टर के अपॉइंटमेंट: एक चुनिए और बिना कहे कीजिए।',
        'એક કામ માથે લો\nખરીદી, વાસણ કે ડૉક્ટરની એપોઇન્ટમેન્ટ: એક પસંદ કરો અને કહ્યા વગર કરો.',
        'एक काम स्वतःकडे घ्या\nखरेदी, भांडी किंवा डॉक्टरांच्या भेटी: एक निवडा आणि न सांगता करा.',
      ),
    ],
  },
];

/**
 * Plain English strings without keys, so only the text or the position tells them apart. Two of
 * them repeat facts kept elsewhere: the list of languages matches the four arguments of words, and
 * the half hour a day matches the first page of book_start. Change them together.
 */
export const TRUST = [
  'Guided by doctors, yoga teachers and mothers',
  'In English, Hindi, Gujarati and Marathi',
  'Half an hour a day, at your own pace',
];

/**
 * Quotes are in English only, unlike the books and the quiz. The key is unique within the list and
 * gives an entry a stable identity even if the order changes or two reviewers share a name. The
 * face is an icon name in the same hyphenated style as the icons above, some with a skin-tone
 * ending such as "-medium", and not a path to a photo.
 */
export const REVIEWS = [
  {
    key: 'review_1',
    name: 'Pooja and Arjun',
    text: 'The letters made us laugh and cry.',
    face: 'woman-medium',
  },
  {
    key: 'review_2',
    name: 'Ritu',
    text: 'I slept better from the first week on.',
    face: 'woman-curly-hair-medium',
  },
  {
    key: 'review_3',
    name: 'Fatima',
    text: 'Yoga with a teacher who knows my name.',
    face: 'woman-with-headscarf-medium',
  },
  {
    key: 'review_4',
    name: 'Meena',
    text: 'My husband reads the story now.',
    face: 'woman-tipping-hand-medium',
  },
];
