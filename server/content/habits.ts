/*
 * Holds the week-long habits that readers can take up, along with the questions asked about them
 * afterwards. A habit may open with a few multiple-choice questions whose answers each lead to a
 * piece of advice, then gives one small step a day and ends by looking back. Much of the structure
 * rests on position: advice belongs to the option at the same index, and a step belongs to the day
 * at its place in the list. The types don't check these pairings, so they have to be kept by hand
 * when entries are added or moved.
 */
import { page, words, type Text } from './words';

/**
 * Describes the content of a habit only; nothing here records who has chosen it or how far they
 * have come. `days` is typed as a list of any length, so a missing or an eighth step would
 * compile. In each step the title comes before the text, and since both are of the same type,
 * swapping them goes unnoticed too. Only the icon name in third place is a plain string
 * throughout.
 */
export type Habit = {
  /**
   * Names the habit apart from its translated title. Each key starts with `habit_` and must be
   * unique. Rewording a title is harmless to it, so leave the key alone when only the text
   * changes.
   */
  key: string;
  /**
   * States the goal itself, and the questions and steps below repeat it in other words. If the
   * goal changes, follow it through: in the sleep habit, eleven o'clock also appears in the first
   * option of the first question.
   */
  title: Text;
  /**
   * `options` and `advice` run in parallel: the advice at an index answers the option at that
   * index. For the first sleep question, index 1 pairs 'Around midnight' with going to bed ten
   * minutes earlier each evening. Add, remove or reorder both lists together, because a shorter
   * `advice` would yield undefined for the last option, and a changed order would give the wrong
   * advice without an error. The list of questions itself may be empty, as it is for water and
   * walking, so don't count on a first question.
   */
  questions: { question: Text; options: Text[]; advice: Text[] }[];
  /** one step for each of the seven days */
  days: [title: Text, text: Text, icon: string][];
};

/**
 * The title of the seventh step in all three habits, each time with the 'notebook' icon but with a
 * text of its own that suits the habit. It is a constant so that the closing day reads the same
 * everywhere, and it has to stand above `HABITS`, which reads it while the module loads.
 */
const LOOK_BACK = words('Look back', 'पीछे मुड़कर देखें', 'પાછું વળીને જુઓ', 'मागे वळून पहा');

/**
 * The position of a step is its day: index 0 is the first day, index 6 the last. The steps build
 * on each other, so they can't be shuffled freely. Walking starts with ten minutes and reaches
 * fifteen on the fifth day; the sleep habit first fixes an hour, and the dimmed lights and the
 * warm milk are then timed back from it. Options are short labels made with `words`, whereas
 * advice goes through `page`. Only the sleep habit has questions, two of them with three options
 * each.
 */
export const HABITS: Habit[] = [
  {
    key: 'habit_sleep',
    title: words('Sleep before eleven', 'ग्यारह से पहले सोना', 'અગિયાર પહેલાં સૂવું', 'अकराच्या आत झोपणे'),
    questions: [
      {
        question: words(
          'When do you usually fall asleep?',
          'आप आम तौर पर कब सोती हैं?',
          'તમે સામાન્ય રીતે ક્યારે સૂઓ છો?',
          'तुम्ही साधारण कधी झोपता?',
        ),
        options: [
          words('Before eleven', 'ग्यारह से पहले', 'અગિયાર પહેલાં', 'अकराच्या आत'),
          words('Around midnight', 'आधी रात के आसपास', 'મધરાતની આસપાસ', 'मध्यरात्रीच्या सुमारास'),
          words('Later', 'उससे भी देर से', 'એનાથી પણ મોડાં', 'त्याहूनही उशिरा'),
        ],
        advice: [
          page(
            'Wonderful. Keep the hour, also on weekends.',
            'बहुत बढ़िया। छुट्टी के दिन भी यही समय रखें।',
            'ખૂબ સરસ. રજાના દિવસે પણ આ જ સમય રાખો.',
            'खूप छान. सुट्टीच्या दिवशीही हीच वेळ पाळा.',
          ),
          page(
            'Go to bed ten minutes earlier each evening. Your body hardly notices.',
            'हर रात दस मिनट पहले सोएँ। शरीर को पता भी नहीं चलेगा।',
            'રોજ રાત્રે દસ મિનિટ વહેલાં સૂઓ. શરીરને ખબર પણ નહીં પડે.',
            'रोज रात्री दहा मिनिटे लवकर झोपा. शरीराला कळणारही नाही.',
          ),
          page(
            'Begin with a fixed time to get up. The evening follows by itself.',
            'पहले उठने का समय तय करें। सोने का समय अपने आप सुधर जाएगा।',
            'પહેલાં ઊઠવાનો સમય નક્કી કરો. સૂવાનો સમય આપમેળે સુધરશે.',
            'आधी उठण्याची वेळ ठरवा. झोपेची वेळ आपोआप सुधारेल.',
          ),
        ],
      },
      {
        question: words(
          'Where is your phone at night?',
          'रात में आपका फ़ोन कहाँ रहता है?',
          'રાત્રે તમારો ફોન ક્યાં હોય છે?',
          'रात्री तुमचा फोन कुठे असतो?',
        ),
        options: [
          words('In another room', 'दूसरे कमरे में', 'બીજા રૂમમાં', 'दुसऱ्या खोलीत'),
          words('On the table', 'मेज़ पर', 'ટેબલ પર', 'टेबलावर'),
          words('In my hand', 'मेरे हाथ में', 'મારા હાથમાં', 'माझ्या हातात'),
        ],
        advice: [
          page(
            'The best place for it.',
            'उसके लिए यही सबसे अच्छी जगह है।',
            'એના માટે આ જ સૌથી સારી જગ્યા છે.',
            'त्याच्यासाठी हीच सर्वात चांगली जागा.',
          ),
          page(
            'Move it two steps further away each week.',
            'हर हफ़्ते उसे दो क़दम और दूर रखें।',
            'દર અઠવાડિયે એને બે ડગલાં વધુ દૂર મૂકો.',
            'दर आठवड्याला तो दोन पावले आणखी दूर ठेवा.',
          ),
          page(
            'Put a book where the phone lies now. One page is enough.',
            'फ़ोन की जगह एक किताब रखें। एक पन्ना काफ़ी है।',
            'ફોનની જગ્યાએ એક પુસ્તક મૂકો. એક પાનું પૂરતું છે.',
            'फोनच्या जागी एक पुस्तक ठेवा. एक पान पुरेसे आहे.',
          ),
        ],
      },
    ],
    days: [
      [
        words('Choose your hour', 'अपना समय चुनें', 'તમારો સમય નક્કી કરો', 'तुमची वेळ ठरवा'),
        words(
          'Decide when the light goes out, and tell your partner.',
          'तय करें कि बत्ती कब बुझेगी, और अपने पार्टनर को बताएँ।',
          'લાઇટ ક્યારે બંધ થશે તે નક્કી કરો, અને પાર્ટનરને કહો.',
          'दिवा कधी बंद करायचा ते ठरवा, आणि पार्टनरला सांगा.',
        ),
        'alarm-clock',
      ],
      [
        words('Dim the house', 'रोशनी कम करें', 'અજવાળું ઓછું કરો', 'उजेड कमी करा'),
        words(
          'An hour before sleep, switch off every second lamp.',
          'सोने से एक घंटा पहले आधी बत्तियाँ बुझा दें।',
          'સૂવાના એક કલાક પહેલાં અડધી લાઇટો બંધ કરો.',
          'झोपण्याआधी तासभर निम्मे दिवे बंद करा.',
        ),
        'light-bulb',
      ],
      [
        words('Phone in its basket', 'फ़ोन अपनी टोकरी में', 'ફોન એની ટોપલીમાં', 'फोन त्याच्या टोपलीत'),
        words(
          'It sleeps in the living room from today.',
          'आज से वह बैठक में सोएगा।',
          'આજથી એ બેઠકરૂમમાં સૂશે.',
          'आजपासून तो बैठकीच्या खोलीत झोपेल.',
        ),
        'mobile-phone-off',
      ],
      [
        words('Warm milk', 'गुनगुना दूध', 'હૂંફાળું દૂધ', 'कोमट दूध'),
        words(
          'With a pinch of nutmeg, half an hour before bed.',
          'चुटकी भर जायफल के साथ, सोने से आधा घंटा पहले।',
          'ચપટી જાયફળ સાથે, સૂવાના અડધા કલાક પહેલાં.',
          'चिमूटभर जायफळ घालून, झोपण्याआधी अर्धा तास.',
        ),
        'glass-of-milk',
      ],
      [
        words('Five long breaths', 'पाँच लंबी साँसें', 'પાંચ ઊંડા શ્વાસ', 'पाच दीर्घ श्वास'),
        words(
          'Lying down, in through the nose, out twice as long.',
          'लेटकर नाक से साँस लें, और दुगनी देर में छोड़ें।',
          'સૂતાં સૂતાં નાકથી શ્વાસ લો, અને બમણા સમયમાં છોડો.',
          'आडवे होऊन नाकाने श्वास घ्या, आणि दुप्पट वेळ घेऊन सोडा.',
        ),
        'wind-face',
      ],
      [
        words('Morning light', 'सुबह की धूप', 'સવારનો તડકો', 'सकाळचे ऊन'),
        words(
          'Ten minutes outside after getting up set your inner clock.',
          'उठने के बाद दस मिनट बाहर रहने से शरीर की घड़ी सधती है।',
          'ઊઠ્યા પછી દસ મિનિટ બહાર રહેવાથી શરીરની ઘડિયાળ ગોઠવાય છે.',
          'उठल्यावर दहा मिनिटे बाहर राहिल्याने शरीराचे घड्याळ जुळते.',
        ),
        'sunrise',
      ],
      [
        LOOK_BACK,
        words(
          'How did you feel this week? Keep what helped.',
          'यह हफ़्ता कैसा लगा? जिससे फ़ायदा हुआ, उसे जारी रखें।',
          'આ અઠવાડિયું કેવું લાગ્યું? જેનાથી ફાયદો થયો તે ચાલુ રાખો.',
          'हा आठवडा कसा वाटला? ज्याचा फायदा झाला ते सुरू ठेवा.',
        ),
        'notebook',
      ],
    ],
  },
  {
    key: 'habit_water',
    title: words('Eight glasses of water', 'आठ गिलास पानी', 'આઠ ગ્લાસ પાણી', 'आठ ग्लास पाणी'),
    questions: [],
    days: [
      [
        words('The first glass', 'पहला गिलास', 'પહેલો ગ્લાસ', 'पहिला ग्लास'),
        words(
          'Drink it before tea or coffee.',
          'इसे चाय या कॉफ़ी से पहले पिएँ।',
          'એ ચા કે કૉફી પહેલાં પીઓ.',
          'तो चहा किंवा कॉफीच्या आधी प्या.',
        ),
        'tumbler-glass',
      ],
      [
        words('A bottle that you like', 'मनपसंद बोतल', 'મનગમતી બોટલ', 'आवडती बाटली'),
        words('Keep it where you can see it.', 'उसे नज़र के सामने रखें।', 'એને નજર સામે રાખો.', 'ती नजरेसमोर ठेवा.'),
        'droplet',
      ],
      [
        words('One at each meal', 'हर भोजन पर एक', 'દરેક ભોજને એક', 'प्रत्येक जेवणाला एक'),
        words(
          'Half an hour before, not during it.',
          'आधा घंटा पहले, खाते समय नहीं।',
          'અડધો કલાક પહેલાં, જમતી વખતે નહીં.',
          'अर्धा तास आधी, जेवताना नाही.',
        ),
        'fork-and-knife-with-plate',
      ],
      [
        words('Add some taste', 'थोड़ा स्वाद मिलाएँ', 'થોડો સ્વાદ ઉમેરો', 'थोडी चव आणा'),
        words(
          'Mint, lemon or a slice of cucumber.',
          'पुदीना, नींबू या खीरे का एक टुकड़ा।',
          'ફુદીનો, લીંબુ કે કાકડીની એક ચીરી.',
          'पुदिना, लिंबू किंवा काकडीची एक चकती.',
        ),
        'lemon',
      ],
      [
        words('Fruit counts', 'फल भी गिनें', 'ફળ પણ ગણાય', 'फळेही मोजा'),
        words(
          'Oranges and melons are mostly water.',
          'संतरे और तरबूज़ में ज़्यादातर पानी ही होता है।',
          'સંતરાં અને તરબૂચમાં મોટે ભાગે પાણી જ હોય છે.',
          'संत्री आणि कलिंगडात बहुतेक पाणीच असते.',
        ),
        'watermelon',
      ],
      [
        words('Remind each other', 'एक-दूसरे को याद दिलाएँ', 'એકબીજાને યાદ કરાવો', 'एकमेकांना आठवण करा'),
        words(
          'Bring your partner a glass, too.',
          'अपने पार्टनर को भी एक गिलास दें।',
          'પાર્ટનરને પણ એક ગ્લાસ આપો.',
          'पार्टनरलाही एक ग्लास द्या.',
        ),
        'two-hearts',
      ],
      [
        LOOK_BACK,
        words(
          'Is your skin softer, your head clearer? Go on.',
          'त्वचा नरम और मन हल्का लगता है? ऐसे ही जारी रखें।',
          'ત્વચા નરમ અને મન હળવું લાગે છે? આમ જ ચાલુ રાખો.',
          'त्वचा मऊ आणि डोके हलके वाटत आहे? असेच सुरू ठेवा.',
        ),
        'notebook',
      ],
    ],
  },
  {
    key: 'habit_walk',
    title: words('A daily walk', 'रोज़ की सैर', 'રોજ ચાલવું', 'रोजचे चालणे'),
    questions: [],
    days: [
      [
        words('Ten minutes', 'दस मिनट', 'દસ મિનિટ', 'दहा मिनिटे'),
        words(
          'Only to the corner and back.',
          'बस नुक्कड़ तक और वापस।',
          'બસ નાકા સુધી અને પાછાં.',
          'फक्त कोपऱ्यापर्यंत आणि परत.',
        ),
        'footprints',
      ],
      [
        words('The same shoes', 'वही जूते', 'એ જ બૂટ', 'तेच बूट'),
        words(
          'Put them beside the door the evening before.',
          'उन्हें रात को ही दरवाज़े के पास रख दें।',
          'એને રાત્રે જ બારણા પાસે મૂકી દો.',
          'ते आदल्या रात्रीच दाराजवळ ठेवा.',
        ),
        'running-shoe',
      ],
      [
        words('With company', 'किसी के साथ', 'કોઈની સાથે', 'कुणाच्या सोबतीने'),
        words(
          'Invite your partner or a neighbour.',
          'पार्टनर या किसी पड़ोसी को साथ लें।',
          'પાર્ટનર કે પડોશીને સાથે લો.',
          'पार्टनरला किंवा शेजाऱ्यांना सोबत घ्या.',
        ),
        'busts-in-silhouette',
      ],
      [
        words('A new street', 'नई गली', 'નવી શેરી', 'नवा रस्ता'),
        words(
          'Turn left where you always turn right.',
          'जहाँ रोज़ दाएँ मुड़ती हैं, आज बाएँ मुड़ें।',
          'જ્યાં રોજ જમણે વળો છો, ત્યાં આજે ડાબે વળો.',
          'जिथे रोज उजवीकडे वळता, तिथे आज डावीकडे वळा.',
        ),
        'houses',
      ],
      [
        words('Fifteen minutes', 'पंद्रह मिनट', 'પંદર મિનિટ', 'पंधरा मिनिटे'),
        words(
          'A little faster in the middle.',
          'बीच में थोड़ा तेज़ चलें।',
          'વચ્ચે થોડું ઝડપથી ચાલો.',
          'मध्ये थोडे भरभर चाला.',
        ),
        'stopwatch',
      ],
      [
        words('Without earphones', 'बिना इयरफ़ोन', 'ઇયરફોન વગર', 'इयरफोनशिवाय'),
        words('What do you hear today?', 'आज क्या-क्या सुनाई देता है?', 'આજે શું શું સંભળાય છે?', 'आज काय काय ऐकू येते?'),
        'ear-medium',
      ],
      [
        LOOK_BACK,
        words(
          'Which walk was the best one? Do it again.',
          'कौन-सी सैर सबसे अच्छी लगी? उसे दोहराएँ।',
          'કયા દિવસે ચાલવાની સૌથી વધુ મજા આવી? ફરી એમ જ કરો.',
          'कोणता फेरफटका सर्वात आवडला? तो पुन्हा मारा.',
        ),
        'notebook',
      ],
    ],
  },
];

/**
 * One set for all habits, which is why no question names sleep, water or walking; a question that
 * fits just one habit doesn't belong here. Unlike the questions inside a habit, these are bare
 * texts without options or advice, so code written for one kind can't take the other. They run
 * from what went well through what got in the way to the decision about going on, and an answer
 * can be matched to its question only by its place in this list.
 */
export const FEEDBACK_QUESTIONS = [
  words(
    'What was easier than you had thought?',
    'क्या सोच से ज़्यादा आसान निकला?',
    'ધાર્યા કરતાં શું સહેલું નીકળ્યું?',
    'वाटले होते त्यापेक्षा काय सोपे गेले?',
  ),
  words('What got in the way?', 'क्या रुकावट आई?', 'શું નડ્યું?', 'काय अडचण आली?'),
  words(
    'Will you keep the habit?',
    'क्या आप यह आदत जारी रखेंगी?',
    'શું તમે આ આદત ચાલુ રાખશો?',
    'तुम्ही ही सवय सुरू ठेवाल का?',
  ),
];
