/*
 * Holds the written content for classes: teachers, daily and weekly batches, expert topics,
 * workshops, recordings and sample questions. It is plain data built once when the module loads,
 * so everyone who imports a list shares the same objects and should copy before changing them.
 * Batches and topics point to entries of one teacher table, while recordings and replies carry a
 * teacher's name as bare text. Times are given as clock times and distances in days, never as
 * calendar dates.
 */
import { words, type Text } from './words';

export type Teacher = { key: string; name: string; title: string; face: string };

/**
 * `satisfies` checks every entry as a Teacher but keeps the exact property names, so a misspelt
 * `TEACHERS.…` below fails to compile. A plain Record type would let it through.
 */
export const TEACHERS = {
  kavita: {
    key: 'teacher_1',
    name: 'Kavita Joshi',
    title: 'Prenatal yoga teacher',
    face: 'woman-teacher-medium',
  },
  farhan: { key: 'teacher_2', name: 'Farhan Shaikh', title: 'Yoga therapist', face: 'man-teacher-medium' },
  neha: {
    key: 'teacher_3',
    name: 'Dr. Neha Kulkarni',
    title: 'Gynaecologist',
    face: 'woman-health-worker-medium',
  },
  rohan: { key: 'teacher_4', name: 'Rohan Mehta', title: 'Nutritionist', face: 'man-cook-medium' },
  leela: {
    key: 'teacher_5',
    name: 'Leela Thomas',
    title: 'Lactation counsellor',
    face: 'breast-feeding-medium',
  },
} satisfies Record<string, Teacher>;

/**
 * `start` is a 24-hour clock time with two digits for the hour, and the end is not stored: '07:00'
 * with 45 minutes runs until 07:45. No time zone is given with it.
 */
export type YogaBatch = { key: string; name: Text; start: string; minutes: number; teacher: Teacher };

/**
 * The morning and evening batches hold the very same teacher object, so a change made through one
 * shows in the other.
 */
export const YOGA_BATCHES: YogaBatch[] = [
  {
    key: 'yoga_morning',
    name: words('Early morning', 'सुबह जल्दी', 'વહેલી સવારે', 'पहाटे'),
    start: '07:00',
    minutes: 45,
    teacher: TEACHERS.kavita,
  },
  {
    key: 'yoga_noon',
    name: words('Late morning', 'दोपहर से पहले', 'બપોર પહેલાં', 'दुपारपूर्वी'),
    start: '11:00',
    minutes: 45,
    teacher: TEACHERS.farhan,
  },
  {
    key: 'yoga_evening',
    name: words('Evening', 'शाम', 'સાંજે', 'संध्याकाळी'),
    start: '18:00',
    minutes: 45,
    teacher: TEACHERS.kavita,
  },
];

/**
 * Unlike a yoga batch it has neither a teacher nor a length, so code for one kind can't simply
 * take the other.
 */
export type WeeklyBatch = { key: string; name: Text; start: string };

/**
 * The evening batch stands first although it starts later, so the list is not sorted by time.
 */
export const WEEKLY_BATCHES: WeeklyBatch[] = [
  { key: 'weekly_evening', name: words('Evenings', 'शाम को', 'સાંજે', 'संध्याकाळी'), start: '19:00' },
  { key: 'weekly_noon', name: words('Afternoons', 'दोपहर को', 'બપોરે', 'दुपारी'), start: '15:00' },
];

/** The experts' classes of the coming weeks. */
export const EXPERT_TOPICS: { key: string; title: Text; about: string; teacher: Teacher }[] = [
  {
    key: 'expert_food',
    title: words(
      'Eating well in each trimester',
      'हर तिमाही में सही खानपान',
      'દરેક ત્રિમાસિકમાં સાચો આહાર',
      'प्रत्येक तिमाहीत योग्य आहार',
    ),
    about: 'What changes on your plate from month to month, with time for your questions.',
    teacher: TEACHERS.rohan,
  },
  {
    key: 'expert_scans',
    title: words(
      'Understanding your scans',
      'अपनी सोनोग्राफ़ी को समझिए',
      'તમારી સોનોગ્રાફી સમજો',
      'तुमची सोनोग्राफी समजून घ्या',
    ),
    about: 'Which scan shows what, and which words in the report need not worry you.',
    teacher: TEACHERS.neha,
  },
  {
    key: 'expert_birth',
    title: words('Preparing for birth', 'प्रसव की तैयारी', 'પ્રસૂતિની તૈયારી', 'बाळंतपणाची तयारी'),
    about: 'The signs, the bag, the breath: how you and your partner get ready.',
    teacher: TEACHERS.neha,
  },
  {
    key: 'expert_feeding',
    title: words('The first feed', 'पहला स्तनपान', 'પહેલું સ્તનપાન', 'पहिले स्तनपान'),
    about: 'How to hold your baby in the first hour, and why the first drops are enough.',
    teacher: TEACHERS.leela,
  },
];

/**
 * The line breaks inside the backticks are part of the text: three statements, one to a line, in
 * each language. Indenting the later lines to match the code would put those spaces into the
 * declaration. A change in one language has to be made in the other three as well, or readers
 * would agree to different things.
 */
export const HEALTH_DECLARATION = words(
  `My doctor has agreed that I practise yoga.
I will tell the teacher about pain, bleeding or dizziness and stop at once.
I practise at my own pace and leave out what does not feel right.`,
  `मेरे डॉक्टर ने मुझे योग करने की अनुमति दी है।
दर्द, रक्तस्राव या चक्कर होने पर मैं शिक्षक को बताऊँगी और तुरंत रुक जाऊँगी।
मैं अपनी गति से अभ्यास करूँगी और जो ठीक न लगे, उसे छोड़ दूँगी।`,
  `મારા ડૉક્ટરે મને યોગ કરવાની મંજૂરી આપી છે.
દુખાવો, રક્તસ્રાવ કે ચક્કર જેવું લાગે તો હું શિક્ષકને જણાવીશ અને તરત અટકી જઈશ.
હું મારી ગતિએ અભ્યાસ કરીશ અને જે ઠીક ન લાગે તે છોડી દઈશ.`,
  `माझ्या डॉक्टरांनी मला योग करण्याची परवानगी दिली आहे.
वेदना, रक्तस्राव किंवा चक्कर जाणवल्यास मी शिक्षकांना सांगेन आणि लगेच थांबेन.
मी माझ्या गतीने सराव करेन आणि जे ठीक वाटणार नाही ते सोडून देईन.`,
);

/**
 * A live workshop as written content, with its day given relative to another day rather than as a
 * date.
 */
export type Workshop = {
  key: string;
  title: Text;
  /**
   * In four languages here, while an expert topic's `about` is a plain English string.
   */
  about: Text;
  icons: string[];
  /**
   * A distance in whole days, so the content doesn't go out of date; whoever reads it must choose
   * the day to count from.
   */
  inDays: number;
  time: string;
  minutes: number;
  /**
   * May be 0, as in the second workshop, so a test for truth would confuse that with a missing
   * value.
   */
  seats: number;
};

/**
 * Listed by rising `inDays`: 1, 3, 6. Nothing here sorts them, so a new entry keeps that order
 * only if it is put in the right place.
 */
export const WORKSHOPS: Workshop[] = [
  {
    key: 'workshop_bond',
    title: words(
      'Bonding with your baby before birth',
      'जन्म से पहले शिशु से जुड़ाव',
      'જન્મ પહેલાં બાળક સાથે જોડાણ',
      'जन्मापूर्वी बाळाशी नाते',
    ),
    about: words(
      'Two hours with songs, touch and quiet. Dads are welcome.',
      'गीत, स्पर्श और शांति के दो घंटे। पापा का भी स्वागत है।',
      'ગીત, સ્પર્શ અને શાંતિના બે કલાક. પપ્પાનું પણ સ્વાગત છે.',
      'गाणी, स्पर्श आणि शांततेचे दोन तास. बाबांचेही स्वागत.',
    ),
    icons: ['pregnant-woman-medium', 'musical-notes', 'two-hearts', 'lotus'],
    inDays: 1,
    time: '11:00',
    minutes: 120,
    seats: 40,
  },
  {
    key: 'workshop_calm',
    title: words('A calm mind in nine months', 'नौ महीने, शांत मन', 'નવ મહિના, શાંત મન', 'नऊ महिने, शांत मन'),
    about: words(
      'Simple ways through worry, mood and sleepless nights.',
      'चिंता, बदलते मूड और जागती रातों के आसान उपाय।',
      'ચિંતા, બદલાતા મૂડ અને જાગતી રાતોના સરળ ઉપાય.',
      'काळजी, बदलता मूड आणि जागरणाच्या रात्रींसाठी सोपे उपाय.',
    ),
    icons: ['woman-in-lotus-position-medium', 'crescent-moon', 'leaf-fluttering-in-wind'],
    inDays: 3,
    time: '16:00',
    minutes: 90,
    seats: 0,
  },
  {
    key: 'workshop_home',
    title: words(
      'The first forty days at home',
      'घर पर पहले चालीस दिन',
      'ઘરે પહેલા ચાલીસ દિવસ',
      'घरातले पहिले चाळीस दिवस',
    ),
    about: words(
      'Rest, visitors, feeding and who does the dishes.',
      'आराम, मेहमान, दूध पिलाना, और बर्तन कौन धोएगा।',
      'આરામ, મહેમાન, ધવડાવવું, અને વાસણ કોણ ઘસશે.',
      'विश्रांती, पाहुणे, स्तनपान आणि भांडी कोण घासणार.',
    ),
    icons: ['baby-medium', 'house-with-garden', 'baby-bottle'],
    inDays: 6,
    time: '10:00',
    minutes: 120,
    seats: 25,
  },
];

/**
 * Has no day, time, seats or description, so it doesn't fit `Workshop` and stands apart from the
 * list above.
 */
export const RECORDED_WORKSHOP = {
  key: 'workshop_recorded',
  title: words(
    'Welcome workshop, recorded',
    'स्वागत वर्कशॉप (रिकॉर्डेड)',
    'સ્વાગત વર્કશોપ (રેકોર્ડેડ)',
    'स्वागत वर्कशॉप (रेकॉर्डेड)',
  ),
  icons: ['clapper-board', 'pregnant-woman-medium', 'sparkles'],
  minutes: 90,
};
/**
 * Whole hours on a 24-hour clock, two apart, from 8 to 22. They are numbers, unlike the 'HH:MM'
 * text of the batches, so the two can't be compared without converting one.
 */
export const SLOT_HOURS = [8, 10, 12, 14, 16, 18, 20, 22];

/**
 * The place in the pair gives the meaning: first the title in four languages, then a plain string,
 * which in the entries below is a person's name.
 */
type Recording = [title: Text, about: string];
/**
 * Only the section has a key. A recording can be told from its neighbours just by its title or its
 * position, so reordering them changes any reference made by position.
 */
export const SESSIONS: { key: string; title: Text; icon: string; recordings: Recording[] }[] = [
  {
    key: 'sessions_yoga',
    title: words('Yoga', 'योग', 'યોગ', 'योग'),
    icon: 'woman-in-lotus-position-medium',
    recordings: [
      [
        words(
          'Yoga for the first weeks',
          'शुरुआती हफ़्तों का योग',
          'શરૂઆતના અઠવાડિયાંનો યોગ',
          'सुरुवातीच्या आठवड्यांचा योग',
        ),
        'Kavita Joshi',
      ],
      [words('Hips and lower back', 'कूल्हे और कमर', 'થાપા અને કમર', 'नितंब आणि कंबर'), 'Farhan Shaikh'],
      [words('Breath for the birth', 'प्रसव के लिए साँस', 'પ્રસૂતિ માટે શ્વાસ', 'बाळंतपणासाठी श्वास'), 'Kavita Joshi'],
    ],
  },
  {
    key: 'sessions_weekly',
    title: words('Experts', 'विशेषज्ञ', 'નિષ્ણાતો', 'तज्ज्ञ'),
    icon: 'woman-health-worker-medium',
    recordings: [
      [
        words('Ten questions to a gynaecologist', 'डॉक्टर से दस सवाल', 'ડૉક્ટરને દસ સવાલ', 'डॉक्टरांना दहा प्रश्न'),
        'Dr. Neha Kulkarni',
      ],
      [
        words('Iron without tablets?', 'बिना गोली के आयरन?', 'ગોળી વગર આયર્ન?', 'गोळीशिवाय लोह?'),
        'Rohan Mehta',
      ],
    ],
  },
  {
    key: 'sessions_mind',
    title: words('Mind and mood', 'मन और मूड', 'મન અને મૂડ', 'मन आणि मूड'),
    icon: 'relieved-face',
    recordings: [
      [
        words('When worry visits at night', 'जब रात में चिंता आए', 'રાતે ચિંતા આવે ત્યારે', 'रात्री काळजी वाटते तेव्हा'),
        'Leela Thomas',
      ],
      [
        words('Talking with your partner', 'जीवनसाथी से बातचीत', 'જીવનસાથી સાથે વાતચીત', 'जोडीदाराशी संवाद'),
        'Leela Thomas',
      ],
    ],
  },
];

/**
 * Without a declared type, the shape is inferred from these entries, and `firstQuestions` relies
 * on it. Ages are in days and replies have no time of their own: their order decides it, so the
 * question of 5 days ago, 120 hours, gets its reply at 117 hours ago. An empty `teacher` marks the
 * asker's own reply. With `daysAgo` at 0 the replies would land in the future, so keep it at 1 or
 * more.
 */
export const YOGA_QUESTIONS = [
  {
    key: 'question_1',
    name: 'Pooja Nair',
    daysAgo: 2,
    text: 'I am in week 22. May I still do the sun salutation?',
    replies: [
      {
        teacher: 'Kavita Joshi',
        text: 'Yes, in a gentle form: step back instead of jumping and leave out lying on your belly.',
      },
      { teacher: '', text: 'Thank you, that feels much better!' },
    ],
  },
  {
    key: 'question_2',
    name: 'Ritu Sharma',
    daysAgo: 5,
    text: 'My wrists hurt in cat and cow. What can I do?',
    replies: [
      {
        teacher: 'Farhan Shaikh',
        text: 'Make fists or lean on your forearms on a chair. The movement of the back stays the same.',
      },
    ],
  },
];
