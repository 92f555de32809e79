import { ANY_TIME, BEDTIME, EVENING, HOW_WAS_IT, MORNING, type Piece } from './pieces';
import { words } from './words';

/** Talks with the baby: three for the day, two for the month. */
export const TALKS: Piece[][] = [
  [
    {
      title: words('Good morning, little one', 'शुभ प्रभात, नन्ही जान', 'સુપ્રભાત, નાનકડા', 'शुभ सकाळ, बाळा'),
      text: `Put both hands on your belly before you get up. Say good morning and tell your baby what the sky looks like today.
Then tell it one thing that you are looking forward to. Speak slowly, as if it were lying beside you.`,
      icons: ['sunrise', 'pregnant-woman-medium', 'two-hearts'],
      areas: 'EQ',
      duration: '3 minutes',
      when: MORNING,
    },
    {
      title: words(
        'You are safe with me',
        'तुम मेरे पास सुरक्षित हो',
        'તું મારી પાસે સલામત છે',
        'तू माझ्याजवळ सुरक्षित आहेस',
      ),
      text: `Close your eyes and breathe out longer than you breathe in. With each breath say to your baby:
"You are safe. You are loved. Take all the time you need."
If a worry comes up, tell it that you will see it later.`,
      icons: ['shield', 'baby-medium', 'sparkling-heart'],
      areas: 'EQ',
      duration: '5 minutes',
      when: ANY_TIME,
    },
    {
      title: words('What we did today', 'आज हमने क्या किया', 'આજે આપણે શું કર્યું', 'आज आपण काय केलं'),
      text: `Tell your baby about the day in three sentences: whom you met, what you ate, what made you smile.
Let Dad add a sentence of his own. His deep voice reaches the baby very well.`,
      icons: ['crescent-moon', 'speech-balloon', 'baby-medium'],
      areas: 'EQ,IQ',
      duration: '5 minutes',
      when: BEDTIME,
    },
    {
      title: words('A prayer for courage', 'साहस की प्रार्थना', 'હિંમતની પ્રાર્થના', 'धैर्याची प्रार्थना'),
      text: `Once a day this month, light a lamp and say aloud: "May you be brave, and may you be gentle."
The same words in the same place become a home for both of you.`,
      icons: ['diya-lamp', 'folded-hands-medium', 'lotus'],
      areas: 'SQ',
      duration: '3 minutes',
      monthly: true,
    },
    {
      title: words(
        'I trust my body',
        'मुझे अपने शरीर पर भरोसा है',
        'મને મારા શરીર પર ભરોસો છે',
        'माझा माझ्या शरीरावर विश्वास आहे',
      ),
      text: `Say it in front of the mirror, once in the morning and once in the evening: "I trust my body. It knows how to carry this child."
On days when it feels untrue, say it more softly, not less.`,
      icons: ['mirror', 'pregnant-woman-medium', 'sparkles'],
      areas: 'PQ',
      duration: '2 minutes',
      monthly: true,
    },
  ],
  [
    {
      title: words('Count the sounds', 'आवाज़ें गिनिए', 'અવાજો ગણો', 'आवाज मोजा'),
      text: `Sit still for a minute and count the sounds around you. Then name each one for your baby: a bird, a fan, a pressure cooker.
Your baby hears them, too. Now they have names.`,
      icons: ['ear-medium', 'bird', 'musical-notes'],
      areas: 'IQ',
      duration: '5 minutes',
      when: MORNING,
    },
    {
      title: words('Meet your family', 'अपने परिवार से मिलो', 'તારા પરિવારને મળ', 'आपल्या कुटुंबाला भेट'),
      text: `Tell your baby about one person of the family who is waiting for it. What does this person do well? What do they laugh about?
Tomorrow it is somebody else's turn.`,
      icons: ['house-with-garden', 'old-woman-medium', 'old-man-medium', 'red-heart'],
      areas: 'EQ',
      duration: '5 minutes',
      when: EVENING,
    },
    {
      title: words(
        'Thank you, little guest',
        'धन्यवाद, नन्हे मेहमान',
        'આભાર, નાનકડા મહેમાન',
        'धन्यवाद, छोट्या पाहुण्या',
      ),
      text: `Thank your baby for three things that have changed since it came: something in the house, something in you, something between you and your partner.`,
      icons: ['folded-hands-medium', 'baby-medium', 'bouquet'],
      areas: 'SQ',
      duration: '4 minutes',
      when: BEDTIME,
    },
    {
      title: words('A song of our own', 'हमारा अपना गीत', 'આપણું પોતાનું ગીત', 'आपलं स्वतःचं गाणं'),
      text: `Choose one lullaby for this month and hum it every evening. After birth your baby will know it, and it will calm down sooner.`,
      icons: ['musical-notes', 'crescent-moon', 'baby-medium'],
      areas: 'EQ',
      duration: '5 minutes',
      monthly: true,
    },
  ],
];

/** Something small to do with the hands. */
export const TASKS: Piece[] = [
  {
    title: words('Paint a mandala', 'मंडला रंगिए', 'મંડલા દોરો', 'मंडला रंगवा'),
    text: `Draw a circle around a plate and a dot in its middle. Grow petals from the dot, ring by ring. Don't rub anything out.
Steady, repeated strokes calm the breath, and your baby notices it within minutes.`,
    icons: ['artist-palette', 'lotus', 'paintbrush'],
    areas: 'IQ,EQ',
    duration: '20 min',
    when: ANY_TIME,
    opinion: HOW_WAS_IT,
  },
  {
    title: words('Plant a basil', 'तुलसी लगाइए', 'તુલસી વાવો', 'तुळस लावा'),
    text: `Take a small pot, some soil and a few tulsi seeds. Water them lightly and place the pot where you pass every morning.
It will sprout in a week. Tell your baby when the first leaves are out.`,
    icons: ['potted-plant', 'seedling', 'droplet'],
    areas: 'EQ,PQ',
    duration: '15 min',
    when: MORNING,
    opinion: HOW_WAS_IT,
  },
  {
    title: words('A box of memories', 'यादों का डिब्बा', 'યાદોનો ડબ્બો', 'आठवणींची पेटी'),
    text: `Find a box for the things that belong to these months: the first scan, a leaf from a walk, a ticket, a note from Dad.
Put in one thing today. One day somebody will open it and ask you a hundred questions.`,
    icons: ['wrapped-gift', 'framed-picture', 'teddy-bear'],
    areas: 'EQ',
    duration: '15 min',
    when: EVENING,
    opinion: HOW_WAS_IT,
  },
  {
    title: words('Write with the other hand', 'दूसरे हाथ से लिखिए', 'બીજા હાથે લખો', 'दुसऱ्या हाताने लिहा'),
    text: `Write your own name and three names that you like for the baby with the hand that you don't normally use.
It looks like a child's writing. That is exactly the point: a new skill, from the beginning, without hurry.`,
    icons: ['writing-hand-medium', 'pencil', 'brain'],
    areas: 'IQ',
    duration: '10 min',
    when: ANY_TIME,
    opinion: HOW_WAS_IT,
  },
];

export const BIOGRAPHIES: Piece[] = [
  {
    title: words('Savitribai Phule', 'सावित्रीबाई फुले', 'સાવિત્રીબાઈ ફૂલે', 'सावित्रीबाई फुले'),
    text: `Savitribai was married as a child and could not read. Her husband Jyotirao taught her at home, and in 1848 the two opened a school for girls in Pune.
On her way to class people threw mud at her. She carried a second sari in her bag, changed at school and began the lesson.
She went on to open many more schools, and she wrote poems for her pupils. When we ask today where a girl goes to school, we owe the question to her.`,
    icons: ['woman-teacher-medium', 'books', 'school'],
    areas: 'IQ,EQ',
    duration: '5 min',
    opinion: HOW_WAS_IT,
  },
  {
    title: words('A. P. J. Abdul Kalam', 'ए. पी. जे. अब्दुल कलाम', 'એ. પી. જે. અબ્દુલ કલામ', 'ए. पी. जे. अब्दुल कलाम'),
    text: `In Rameswaram, a boatman's son got up before sunrise to learn mathematics and then delivered newspapers to help at home.
His teacher took the class to the beach to explain how birds fly. "That day," he said later, "I knew what my life would be about."
He built rockets, became President of India, and still answered letters from children himself. Dreams, he told them, are what doesn't let you sleep.`,
    icons: ['rocket', 'rolled-up-newspaper', 'bird'],
    areas: 'IQ',
    duration: '5 min',
    opinion: HOW_WAS_IT,
  },
  {
    title: words('Anandibai Joshi', 'आनंदीबाई जोशी', 'આનંદીબાઈ જોશી', 'आनंदीबाई जोशी'),
    text: `Anandibai lost a baby at fourteen because there was no doctor for women nearby. She decided to become one.
At eighteen she crossed the sea alone, and in 1886 she received her degree in Philadelphia, one of the first Indian women doctors.
Her life was short, but every woman doctor who holds your hand today walks on a path that she opened.`,
    icons: ['woman-health-worker-medium', 'stethoscope', 'ship'],
    areas: 'EQ,IQ',
    duration: '5 min',
    opinion: HOW_WAS_IT,
  },
];

export const PRAYERS: Piece[] = [
  {
    title: words('A prayer for today', 'आज की प्रार्थना', 'આજની પ્રાર્થના', 'आजची प्रार्थना'),
    text: words(
      `Give me a quiet heart for what I can't change, and willing hands for what I can.
May my food nourish two, and may my words hurt nobody.
May this child be healthy, kind and curious. And may I see the good that this day has brought.`,
      `जिसे मैं बदल नहीं सकती, उसके लिए मुझे शांत मन देना। जिसे बदल सकती हूँ, उसके लिए तत्पर हाथ देना।
मेरा भोजन दो जीवन को पोषण दे, और मेरे शब्द किसी को दुख न दें।
मेरा बच्चा स्वस्थ, दयालु और जिज्ञासु हो। और आज का दिन जो अच्छा लाया है, उसे मैं देख सकूँ।`,
      `જેને હું બદલી ન શકું એના માટે મને શાંત મન આપજો. જેને બદલી શકું એના માટે તત્પર હાથ આપજો.
મારું ભોજન બે જીવને પોષણ આપે, અને મારા શબ્દો કોઈને દુઃખ ન આપે.
મારું બાળક સ્વસ્થ, દયાળુ અને જિજ્ઞાસુ બને. અને આજનો દિવસ જે સારું લાવ્યો છે એ હું જોઈ શકું.`,
      `जे मी बदलू शकत नाही त्यासाठी मला शांत मन दे. जे बदलू शकते त्यासाठी तत्पर हात दे.
माझं अन्न दोन जिवांचं पोषण करो आणि माझ्या शब्दांनी कुणी दुखावू नये.
माझं बाळ निरोगी, दयाळू आणि जिज्ञासू होवो. आणि आजच्या दिवसानं आणलेलं चांगलं मला दिसू दे.`,
    ),
    icons: ['folded-hands-medium', 'diya-lamp', 'lotus'],
    areas: 'SQ',
    duration: '3 min',
    when: MORNING,
    film: true,
  },
  {
    title: words(
      'A prayer before sleep',
      'सोने से पहले की प्रार्थना',
      'સૂતા પહેલાંની પ્રાર્થના',
      'झोपण्यापूर्वीची प्रार्थना',
    ),
    text: words(
      `This day is complete. What was left undone may rest as well.
I thank my body for its work, and everyone who helped me today, seen or unseen.
Sleep, little one. The night is holding both of us.`,
      `आज का दिन पूरा हुआ। जो अधूरा रह गया, वह भी अब आराम करे।
मैं अपने शरीर को उसके काम के लिए धन्यवाद देती हूँ, और उन सबको, जिन्होंने आज मेरी मदद की।
सो जाओ, नन्ही जान। रात ने हम दोनों को सँभाल रखा है।`,
      `આજનો દિવસ પૂરો થયો. જે અધૂરું રહ્યું એ પણ હવે આરામ કરે.
હું મારા શરીરનો એના કામ માટે આભાર માનું છું, અને આજે જેણે મને મદદ કરી એ સૌનો.
સૂઈ જા, નાનકડા. રાતે આપણને બંનેને સાચવી લીધાં છે.`,
      `आजचा दिवस पूर्ण झाला. जे अपुरं राहिलं तेही आता विश्रांती घेऊ दे.
मी माझ्या शरीराचे त्याच्या कामासाठी आभार मानते आणि आज ज्यांनी मला मदत केली त्या सर्वांचे.
झोप बाळा. रात्रीनं आपल्या दोघांना सांभाळून घेतलं आहे.`,
    ),
    icons: ['crescent-moon', 'folded-hands-medium', 'glowing-star'],
    areas: 'SQ',
    duration: '3 min',
    when: BEDTIME,
  },
];

/** Thoughts to carry through the day. */
export const REFLECTIONS: Piece[] = [
  {
    title: words('The river does not hurry', 'नदी जल्दी में नहीं होती', 'નદી ઉતાવળ કરતી નથી', 'नदी घाई करत नाही'),
    text: `The river does not hurry, and yet it arrives. It doesn't push the stone aside; it goes around it, singing.
These months are a river. You needn't make your baby grow. You only need to keep the water clear: good food, good company, good thoughts.
When you feel pressed today, say to yourself: I am on my way.`,
    icons: ['water-wave', 'national-park', 'leaf-fluttering-in-wind'],
    areas: 'SQ',
    duration: '6 min',
    when: EVENING,
    film: true,
    opinion: HOW_WAS_IT,
  },
  {
    title: words('Giving without counting', 'बिना गिने देना', 'ગણ્યા વગર આપવું', 'न मोजता देणं'),
    text: `A tree gives shade to the one who waters it and to the one who carries an axe. It doesn't keep a list.
You are giving all day now, even while you sleep. Today, let somebody give to you as well: a cup of tea, a seat on the bus, a kind word. To receive gracefully is also a gift.`,
    icons: ['deciduous-tree', 'open-hands-medium', 'hot-beverage'],
    areas: 'SQ,EQ',
    duration: '6 min',
    when: ANY_TIME,
    opinion: HOW_WAS_IT,
  },
];
