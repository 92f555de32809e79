/*
 * Supplies the pieces for the time of pregnancy: talks with the baby, tasks, life stories, prayers
 * and reflections. TALKS is a list of sets, each an array of its own, while the other four are
 * flat, so code that picks a talk needs two indexes and the rest need one. Optional fields differ
 * by list: a talk has either a time of day or the monthly mark, and only some pieces carry a film
 * flag or the shared HOW_WAS_IT question. Readers must therefore allow for missing fields.
 * Durations are plain strings outside words, the same in every language, and spelled "minutes" in
 * TALKS but "min" elsewhere.
 */
import { ANY_TIME, BEDTIME, EVENING, HOW_WAS_IT, MORNING, type Piece } from './pieces';
import { words } from './words';

/** Talks with the baby: three for the day, two for the month. */
export const TALKS: Piece[][] = [
  [
    {
      title: words('Good morning, little one', 'शुभ प्रभात, नन्ही जान', 'સુપ્રભાત, વહાલા બાળક', 'शुभ सकाळ, बाळा'),
      text: words(
        `Put both hands on your belly before you get up. Say good morning and tell your baby what the sky looks like today.
Then tell it one thing that you are looking forward to. Speak slowly, as if it were lying beside you.`,
        `उठने से पहले दोनों हाथ पेट पर रखिए। शिशु को सुप्रभात कहिए और बताइए कि आज आसमान कैसा है।
फिर उसे एक बात बताइए, जिसका आपको आज इंतज़ार है। धीरे बोलिए, जैसे वह आपके पास ही लेटा हो।`,
        `ઊઠતાં પહેલાં બંને હાથ પેટ પર મૂકો. બાળકને સુપ્રભાત કહો અને આજે આકાશ કેવું છે તે જણાવો.
પછી એને એક એવી વાત કહો જેની તમે રાહ જુઓ છો. ધીમેથી બોલો, જાણે એ તમારી બાજુમાં જ સૂતું હોય.`,
        `उठण्यापूर्वी दोन्ही हात पोटावर ठेवा. बाळाला शुभ सकाळ म्हणा आणि आज आभाळ कसे आहे ते सांगा.
मग तुम्ही जिची वाट पाहत आहात अशी एक गोष्ट त्याला सांगा. सावकाश बोला, जणू ते तुमच्या शेजारीच निजले आहे.`,
      ),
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
      text: words(
        `Close your eyes and breathe out longer than you breathe in. With each breath say to your baby:
"You are safe. You are loved. Take all the time you need."
If a worry comes up, tell it that you will see it later.`,
        `आँखें बंद कीजिए और जितनी साँस लें, उससे लंबी छोड़िए। हर साँस के साथ शिशु से कहिए:
"तुम सुरक्षित हो। हम तुमसे प्यार करते हैं। जितना समय चाहिए, लो।"
कोई चिंता आए, तो उससे कहिए कि बाद में मिलेंगे।`,
        `આંખો બંધ કરો અને શ્વાસ લો તેના કરતાં લાંબો છોડો. દરેક શ્વાસે બાળકને કહો:
"તું સલામત છે. અમે તને ચાહીએ છીએ. જોઈએ એટલો સમય લે."
કોઈ ચિંતા આવે તો એને કહો કે પછી મળીશું.`,
        `डोळे मिटा आणि घेतलेल्या श्वासापेक्षा लांब श्वास सोडा. प्रत्येक श्वासाबरोबर बाळाला सांगा:
"तू सुरक्षित आहेस. आमचे तुझ्यावर प्रेम आहे. हवा तितका वेळ घे."
एखादी काळजी आलीच, तर तिला नंतर भेटू असे सांगा.`,
      ),
      icons: ['shield', 'baby-medium', 'sparkling-heart'],
      areas: 'EQ',
      duration: '5 minutes',
      when: ANY_TIME,
    },
    {
      title: words('What we did today', 'आज हमने क्या किया', 'આજે આપણે શું કર્યું', 'आज आपण काय केले'),
      text: words(
        `Tell your baby about the day in three sentences: whom you met, what you ate, what made you smile.
Let Dad add a sentence of his own. His deep voice reaches the baby very well.`,
        `शिशु को तीन वाक्यों में दिन का हाल सुनाइए: आप किससे मिलीं, क्या खाया, किस बात पर मुस्कुराईं।
एक वाक्य पापा को भी जोड़ने दीजिए। उनकी भारी आवाज़ शिशु तक अच्छी तरह पहुँचती है।`,
        `બાળકને ત્રણ વાક્યોમાં દિવસની વાત કહો: કોને મળ્યાં, શું ખાધું, કઈ વાતે હસ્યાં.
એક વાક્ય પપ્પાને પણ ઉમેરવા દો. એમનો ઘેરો અવાજ બાળક સુધી સરસ પહોંચે છે.`,
        `बाळाला तीन वाक्यांत दिवसाची गोष्ट सांगा: कोण भेटले, काय खाल्ले, कशामुळे हसू आले.
एक वाक्य बाबांनाही सांगू द्या. त्यांचा खर्जातला आवाज बाळापर्यंत छान पोहोचतो.`,
      ),
      icons: ['crescent-moon', 'speech-balloon', 'baby-medium'],
      areas: 'EQ,IQ',
      duration: '5 minutes',
      when: BEDTIME,
    },
    {
      title: words('A prayer for courage', 'साहस की प्रार्थना', 'હિંમતની પ્રાર્થના', 'धैर्याची प्रार्थना'),
      text: words(
        `Once a day this month, light a lamp and say aloud: "May you be brave, and may you be gentle."
The same words in the same place become a home for both of you.`,
        `इस महीने रोज़ एक बार दीया जलाकर कहिए: "तुम साहसी बनो और कोमल भी।"
एक ही जगह पर वही शब्द आप दोनों का घर बन जाते हैं।`,
        `આ મહિને રોજ એક વાર દીવો કરીને કહો: "તું હિંમતવાન બનજે અને કોમળ પણ."
એક જ જગ્યાએ એ જ શબ્દો તમારાં બંનેનું ઘર બની જાય છે.`,
        `या महिन्यात रोज एकदा दिवा लावून म्हणा: "तू धीट हो आणि प्रेमळही."
त्याच जागी तेच शब्द तुम्हा दोघांचे घर होतात.`,
      ),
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
      text: words(
        `Say it in front of the mirror, once in the morning and once in the evening: "I trust my body. It knows how to carry this child."
On days when it feels untrue, say it more softly, not less.`,
        `सुबह और शाम आईने के सामने कहिए: "मुझे अपने शरीर पर भरोसा है। वह इस बच्चे को सँभालना जानता है।"
जिस दिन यह सच न लगे, उस दिन धीमे कहिए, पर कहिए ज़रूर।`,
        `સવારે અને સાંજે અરીસા સામે કહો: "મને મારા શરીર પર ભરોસો છે. એ આ બાળકને સાચવવાનું જાણે છે."
જે દિવસે આ સાચું ન લાગે, તે દિવસે ધીમેથી કહો, પણ કહો જરૂર.`,
        `सकाळी आणि संध्याकाळी आरशासमोर म्हणा: "माझा माझ्या शरीरावर विश्वास आहे. या बाळाला कसे सांभाळायचे ते त्याला माहीत आहे."
ज्या दिवशी हे खरे वाटणार नाही, त्या दिवशी हळू म्हणा, पण म्हणा नक्की.`,
      ),
      icons: ['mirror', 'pregnant-woman-medium', 'sparkles'],
      areas: 'PQ',
      duration: '2 minutes',
      monthly: true,
    },
  ],
  [
    {
      title: words('Count the sounds', 'आवाज़ें गिनिए', 'અવાજો ગણો', 'आवाज मोजा'),
      text: words(
        `Sit still for a minute and count the sounds around you. Then name each one for your baby: a bird, a fan, a pressure cooker.
Your baby hears them, too. Now they have names.`,
        `एक मिनट शांत बैठकर आसपास की आवाज़ें गिनिए। फिर शिशु को हर एक का नाम बताइए: चिड़िया, पंखा, कुकर।
शिशु भी इन्हें सुनता है। अब इनके नाम भी हैं।`,
        `એક મિનિટ શાંત બેસીને આસપાસના અવાજો ગણો. પછી બાળકને દરેકનું નામ કહો: પંખી, પંખો, કૂકર.
બાળક પણ એ સાંભળે છે. હવે એમનાં નામ પણ છે.`,
        `मिनिटभर शांत बसून भोवतालचे आवाज मोजा. मग बाळाला प्रत्येकाचे नाव सांगा: पक्षी, पंखा, कुकर.
बाळही ते ऐकते. आता त्यांना नावेही आहेत.`,
      ),
      icons: ['ear-medium', 'bird', 'musical-notes'],
      areas: 'IQ',
      duration: '5 minutes',
      when: MORNING,
    },
    {
      title: words('Meet your family', 'अपने परिवार से मिलो', 'તારા પરિવારને મળ', 'आपल्या कुटुंबाला भेट'),
      text: words(
        `Tell your baby about one person of the family who is waiting for it. What does this person do well? What do they laugh about?
Tomorrow it is somebody else's turn.`,
        `शिशु को परिवार के किसी एक सदस्य के बारे में बताइए, जो उसकी राह देख रहा है। वे क्या अच्छा करते हैं? किस बात पर हँसते हैं?
कल किसी और की बारी।`,
        `બાળકને પરિવારની એક એવી વ્યક્તિ વિશે કહો જે એની રાહ જુએ છે. એમને શું સરસ આવડે છે? એ કઈ વાતે હસે છે?
કાલે બીજા કોઈનો વારો.`,
        `बाळाची वाट पाहणाऱ्या घरातल्या एका व्यक्तीबद्दल त्याला सांगा. त्यांना काय छान जमते? त्यांना कशाचे हसू येते?
उद्या दुसऱ्या कुणाबद्दल सांगा.`,
      ),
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
      text: words(
        'Thank your baby for three things that have changed since it came: something in the house, something in you, something between you and your partner.',
        'शिशु के आने से बदली तीन बातों के लिए उसे धन्यवाद दीजिए: एक घर की, एक आपकी अपनी, और एक आपके और आपके साथी के बीच की।',
        'બાળકના આવવાથી બદલાયેલી ત્રણ વાત માટે એનો આભાર માનો: એક ઘરની, એક તમારી પોતાની, અને એક તમારી અને તમારા સાથી વચ્ચેની.',
        'बाळ आल्यापासून बदललेल्या तीन गोष्टींसाठी त्याचे आभार माना: एक घरातली, एक तुमच्यातली आणि एक तुम्हा दोघांमधली.',
      ),
      icons: ['folded-hands-medium', 'baby-medium', 'bouquet'],
      areas: 'SQ',
      duration: '4 minutes',
      when: BEDTIME,
    },
    {
      title: words('A song of our own', 'हमारा अपना गीत', 'આપણું પોતાનું ગીત', 'आपले स्वतःचे गाणे'),
      text: words(
        'Choose one lullaby for this month and hum it every evening. After birth your baby will know it, and it will calm down sooner.',
        'इस महीने के लिए एक लोरी चुनिए और हर शाम गुनगुनाइए। जन्म के बाद शिशु उसे पहचानेगा और जल्दी शांत होगा।',
        'આ મહિના માટે એક હાલરડું પસંદ કરો અને રોજ સાંજે ગણગણો. જન્મ પછી બાળક એને ઓળખશે અને જલદી શાંત થશે.',
        'या महिन्यासाठी एक अंगाई निवडा आणि रोज संध्याकाळी गुणगुणा. जन्मानंतर बाळ ती ओळखेल आणि लवकर शांत होईल.',
      ),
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
    text: words(
      `Draw a circle around a plate and a dot in its middle. Grow petals from the dot, ring by ring. Don't rub anything out.
Steady, repeated strokes calm the breath, and your baby notices it within minutes.`,
      `थाली रखकर एक गोला बनाइए और बीच में एक बिंदु। बिंदु से घेरा-दर-घेरा पंखुड़ियाँ बढ़ाइए। कुछ भी मिटाइए नहीं।
एक-सी, दोहराई जाती रेखाएँ साँस को शांत करती हैं, और शिशु कुछ ही मिनटों में इसे महसूस करता है।`,
      `થાળી મૂકીને એક વર્તુળ દોરો અને વચ્ચે એક ટપકું કરો. ટપકાથી એક પછી એક ફરતી પાંખડીઓ દોરો. કંઈ ભૂંસશો નહીં.
એકધારી રેખાઓ શ્વાસને શાંત કરે છે, અને બાળક થોડી જ મિનિટોમાં એ અનુભવે છે.`,
      `ताटली ठेवून एक वर्तुळ काढा आणि मधोमध एक ठिपका द्या. ठिपक्यापासून फेर धरून पाकळ्या वाढवत जा. काहीही खोडू नका.
एकसारख्या रेषांनी श्वास शांत होतो आणि बाळाला ते काही मिनिटांतच जाणवते.`,
    ),
    icons: ['artist-palette', 'lotus', 'paintbrush'],
    areas: 'IQ,EQ',
    duration: '20 min',
    when: ANY_TIME,
    opinion: HOW_WAS_IT,
  },
  {
    title: words('Plant a basil', 'तुलसी लगाइए', 'તુલસી વાવો', 'तुळस लावा'),
    text: words(
      `Take a small pot, some soil and a few tulsi seeds. Water them lightly and place the pot where you pass every morning.
It will sprout in a week. Tell your baby when the first leaves are out.`,
      `एक छोटा गमला, थोड़ी मिट्टी और तुलसी के कुछ बीज लीजिए। हल्का पानी दीजिए और गमला वहाँ रखिए, जहाँ से आप रोज़ सुबह गुज़रती हैं।
हफ़्ते भर में अंकुर निकलेगा। पहली पत्तियाँ आएँ, तो शिशु को बताइए।`,
      `એક નાનું કૂંડું, થોડી માટી અને તુલસીનાં થોડાં બી લો. થોડું પાણી પાઓ અને કૂંડું ત્યાં મૂકો જ્યાંથી તમે રોજ સવારે પસાર થાઓ છો.
અઠવાડિયામાં અંકુર ફૂટશે. પહેલાં પાન આવે ત્યારે બાળકને કહેજો.`,
      `एक छोटी कुंडी, थोडी माती आणि तुळशीच्या काही बिया घ्या. थोडे पाणी घाला आणि रोज सकाळी दिसेल अशा जागी कुंडी ठेवा.
आठवडाभरात कोंब फुटेल. पहिली पाने आली की बाळाला सांगा.`,
    ),
    icons: ['potted-plant', 'seedling', 'droplet'],
    areas: 'EQ,PQ',
    duration: '15 min',
    when: MORNING,
    opinion: HOW_WAS_IT,
  },
  {
    title: words('A box of memories', 'यादों का डिब्बा', 'યાદોનો ડબ્બો', 'आठवणींची पेटी'),
    text: words(
      `Find a box for the things that belong to these months: the first scan, a leaf from a walk, a ticket, a note from Dad.
Put in one thing today. One day somebody will open it and ask you a hundred questions.`,
      `इन महीनों की चीज़ों के लिए एक डिब्बा ढूँढ़िए: पहली सोनोग्राफ़ी, सैर से लाया पत्ता, कोई टिकट, पापा की चिट्ठी।
आज उसमें एक चीज़ रखिए। एक दिन कोई उसे खोलेगा और आपसे सौ सवाल पूछेगा।`,
      `આ મહિનાઓની વસ્તુઓ માટે એક ડબ્બો શોધો: પહેલી સોનોગ્રાફી, ફરવા ગયાં ત્યારનું પાંદડું, કોઈ ટિકિટ, પપ્પાની ચિઠ્ઠી.
આજે એમાં એક વસ્તુ મૂકો. એક દિવસ કોઈ એને ખોલશે અને તમને સો સવાલ પૂછશે.`,
      `या महिन्यांतल्या वस्तूंसाठी एक पेटी शोधा: पहिली सोनोग्राफी, फिरताना मिळालेले पान, एखादे तिकीट, बाबांची चिठ्ठी.
आज तिच्यात एक वस्तू ठेवा. एक दिवस कुणीतरी ती उघडेल आणि तुम्हाला शंभर प्रश्न विचारेल.`,
    ),
    icons: ['wrapped-gift', 'framed-picture', 'teddy-bear'],
    areas: 'EQ',
    duration: '15 min',
    when: EVENING,
    opinion: HOW_WAS_IT,
  },
  {
    title: words('Write with the other hand', 'दूसरे हाथ से लिखिए', 'બીજા હાથે લખો', 'दुसऱ्या हाताने लिहा'),
    text: words(
      `Write your own name and three names that you like for the baby with the hand that you don't normally use.
It looks like a child's writing. That is exactly the point: a new skill, from the beginning, without hurry.`,
      `जिस हाथ से आप नहीं लिखतीं, उससे अपना नाम और शिशु के लिए पसंद के तीन नाम लिखिए।
लिखावट बच्चे जैसी दिखेगी। यही तो बात है: एक नया हुनर, शुरू से, बिना जल्दी के।`,
      `જે હાથે તમે લખતાં નથી, તે હાથે તમારું નામ અને બાળક માટે ગમતાં ત્રણ નામ લખો.
અક્ષર બાળક જેવા દેખાશે. એ જ તો મજા છે: નવી આવડત, શરૂઆતથી, ઉતાવળ વગર.`,
      `ज्या हाताने तुम्ही लिहीत नाही, त्या हाताने तुमचे नाव आणि बाळासाठी आवडलेली तीन नावे लिहा.
अक्षर लहान मुलासारखे दिसेल. तीच तर गंमत आहे: नवे कौशल्य, पहिल्यापासून, घाई न करता.`,
    ),
    icons: ['writing-hand-medium', 'pencil', 'brain'],
    areas: 'IQ',
    duration: '10 min',
    when: ANY_TIME,
    opinion: HOW_WAS_IT,
  },
];

/**
 * These have no time of day, so a reader of the list cannot count on when being set, though each
 * one does ask the shared HOW_WAS_IT question. Years and ages belong to the story and have to
 * match in all four languages: 1848 and 1886 are written in the same digits everywhere, while ages
 * are spelled out as words. Backticks let the texts contain quotation marks and apostrophes
 * without escaping, as in the quoted sentences of the second story; a backtick or a dollar sign
 * followed by a brace would need a backslash.
 */
export const BIOGRAPHIES: Piece[] = [
  {
    title: words('Savitribai Phule', 'सावित्रीबाई फुले', 'સાવિત્રીબાઈ ફૂલે', 'सावित्रीबाई फुले'),
    text: words(
      `Savitribai was married as a child and could not read. Her husband Jyotirao taught her at home, and in 1848 the two opened a school for girls in Pune.
On her way to class people threw mud at her. She carried a second sari in her bag, changed at school and began the lesson.
She went on to open many more schools, and she wrote poems for her pupils. When we ask today where a girl goes to school, we owe the question to her.`,
      `सावित्रीबाई का विवाह बचपन में हुआ था और वे पढ़ना नहीं जानती थीं। पति ज्योतिराव ने उन्हें घर पर पढ़ाया, और 1848 में दोनों ने पुणे में लड़कियों का स्कूल खोला।
स्कूल जाते समय लोग उन पर कीचड़ फेंकते थे। वे थैले में दूसरी साड़ी रखतीं, स्कूल में बदलतीं और पढ़ाना शुरू कर देतीं।
उन्होंने और भी कई स्कूल खोले और अपनी छात्राओं के लिए कविताएँ लिखीं। आज हम किसी लड़की से उसका स्कूल पूछ पाते हैं, तो उन्हीं की बदौलत।`,
      `સાવિત્રીબાઈનાં લગ્ન બાળપણમાં થયાં હતાં અને એમને વાંચતાં આવડતું નહોતું. પતિ જ્યોતિરાવે એમને ઘરે ભણાવ્યાં, અને 1848માં બંનેએ પુણેમાં કન્યાશાળા ખોલી.
શાળાએ જતાં લોકો એમના પર કાદવ ફેંકતા. તેઓ થેલીમાં બીજી સાડી રાખતાં, શાળામાં બદલતાં અને ભણાવવાનું શરૂ કરતાં.
એમણે બીજી ઘણી શાળાઓ ખોલી અને વિદ્યાર્થિનીઓ માટે કવિતાઓ લખી. આજે આપણે કોઈ દીકરીને એની શાળા પૂછી શકીએ છીએ, તે એમના પ્રતાપે.`,
      `सावित्रीबाईंचे लग्न लहानपणी झाले आणि त्यांना वाचता येत नव्हते. पती जोतीरावांनी त्यांना घरी शिकवले आणि 1848 मध्ये दोघांनी पुण्यात मुलींची शाळा सुरू केली.
शाळेत जाताना लोक त्यांच्यावर चिखल फेकत. त्या पिशवीत दुसरी साडी ठेवत, शाळेत बदलत आणि शिकवायला लागत.
त्यांनी आणखी अनेक शाळा काढल्या आणि विद्यार्थिनींसाठी कविता लिहिल्या. आज आपण एखाद्या मुलीला तिची शाळा विचारू शकतो, ते त्यांच्यामुळेच.`,
    ),
    icons: ['woman-teacher-medium', 'books', 'school'],
    areas: 'IQ,EQ',
    duration: '5 min',
    opinion: HOW_WAS_IT,
  },
  {
    title: words('A. P. J. Abdul Kalam', 'ए. पी. जे. अब्दुल कलाम', 'એ. પી. જે. અબ્દુલ કલામ', 'ए. पी. जे. अब्दुल कलाम'),
    text: words(
      `In Rameswaram, a boatman's son got up before sunrise to learn mathematics and then delivered newspapers to help at home.
His teacher took the class to the beach to explain how birds fly. "That day," he said later, "I knew what my life would be about."
He built rockets, became President of India, and still answered letters from children himself. Dreams, he told them, are what doesn't let you sleep.`,
      `रामेश्वरम में एक नाविक का बेटा सूरज से पहले उठकर गणित सीखता और फिर घर की मदद के लिए अख़बार बाँटता था।
पक्षी कैसे उड़ते हैं, यह समझाने शिक्षक कक्षा को समुद्र किनारे ले गए। उन्होंने बाद में कहा, "उस दिन मैं जान गया कि मुझे जीवन में क्या करना है।"
उन्होंने रॉकेट बनाए, भारत के राष्ट्रपति बने, और तब भी बच्चों के पत्रों का जवाब ख़ुद देते रहे। वे कहते थे, सपने वे हैं जो सोने नहीं देते।`,
      `રામેશ્વરમમાં એક નાવિકનો દીકરો સૂરજ ઊગે તે પહેલાં ઊઠીને ગણિત શીખતો અને પછી ઘરને મદદ કરવા છાપાં વહેંચતો.
પંખી કેવી રીતે ઊડે છે તે સમજાવવા શિક્ષક વર્ગને દરિયાકિનારે લઈ ગયા. એમણે પછીથી કહ્યું, "એ દિવસે મને સમજાયું કે મારે જીવનમાં શું કરવું છે."
એમણે રૉકેટ બનાવ્યાં, ભારતના રાષ્ટ્રપતિ બન્યા, અને છતાં બાળકોના પત્રોના જવાબ જાતે આપતા. તેઓ કહેતા, સપનાં એ છે જે ઊંઘવા ન દે.`,
      `रामेश्वरममध्ये एका नावाड्याचा मुलगा सूर्योदयापूर्वी उठून गणित शिकायचा आणि मग घराला हातभार म्हणून वर्तमानपत्रे टाकायचा.
पक्षी कसे उडतात हे समजावायला शिक्षकांनी वर्गाला समुद्रकिनारी नेले. ते पुढे म्हणाले, "आयुष्यात काय करायचे ते मला त्या दिवशी कळले."
त्यांनी रॉकेट बनवली, ते भारताचे राष्ट्रपती झाले आणि तरीही मुलांच्या पत्रांना स्वतः उत्तर देत राहिले. ते म्हणत, स्वप्ने तीच जी झोपू देत नाहीत.`,
    ),
    icons: ['rocket', 'rolled-up-newspaper', 'bird'],
    areas: 'IQ',
    duration: '5 min',
    opinion: HOW_WAS_IT,
  },
  {
    title: words('Anandibai Joshi', 'आनंदीबाई जोशी', 'આનંદીબાઈ જોશી', 'आनंदीबाई जोशी'),
    text: words(
      `Anandibai lost a baby at fourteen because there was no doctor for women nearby. She decided to become one.
At eighteen she crossed the sea alone, and in 1886 she received her degree in Philadelphia, one of the first Indian women doctors.
Her life was short, but every woman doctor who holds your hand today walks on a path that she opened.`,
      `चौदह साल की उम्र में आनंदीबाई ने अपना बच्चा खो दिया, क्योंकि आसपास महिलाओं का कोई डॉक्टर नहीं था। उन्होंने ख़ुद डॉक्टर बनने की ठानी।
अठारह की उम्र में उन्होंने अकेले समुद्र पार किया और 1886 में फ़िलाडेल्फ़िया में डिग्री पाई। वे भारत की पहली महिला डॉक्टरों में थीं।
उनका जीवन छोटा था, पर आज आपका हाथ थामने वाली हर महिला डॉक्टर उन्हीं की खोली राह पर चलती है।`,
      `ચૌદ વર્ષની ઉંમરે આનંદીબાઈએ પોતાનું બાળક ગુમાવ્યું, કારણ કે નજીકમાં સ્ત્રીઓ માટે કોઈ ડૉક્ટર નહોતા. એમણે જાતે ડૉક્ટર બનવાનું નક્કી કર્યું.
અઢારમે વર્ષે એમણે એકલાં દરિયો પાર કર્યો અને 1886માં ફિલાડેલ્ફિયામાં ડિગ્રી મેળવી. તેઓ ભારતનાં પહેલાં મહિલા ડૉક્ટરોમાંનાં એક હતાં.
એમનું જીવન ટૂંકું હતું, પણ આજે તમારો હાથ પકડનાર દરેક મહિલા ડૉક્ટર એમણે કંડારેલી કેડી પર ચાલે છે.`,
      `जवळपास स्त्रियांसाठी डॉक्टर नसल्यामुळे आनंदीबाईंनी चौदाव्या वर्षी आपले बाळ गमावले. त्यांनी स्वतः डॉक्टर व्हायचे ठरवले.
अठराव्या वर्षी त्यांनी एकटीने समुद्र ओलांडला आणि 1886 मध्ये फिलाडेल्फियात पदवी मिळवली. भारतातल्या पहिल्या महिला डॉक्टरांपैकी त्या एक.
त्यांचे आयुष्य लहान होते, पण आज तुमचा हात धरणारी प्रत्येक महिला डॉक्टर त्यांनी खुल्या केलेल्या वाटेवरून चालते.`,
    ),
    icons: ['woman-health-worker-medium', 'stethoscope', 'ship'],
    areas: 'EQ,IQ',
    duration: '5 min',
    opinion: HOW_WAS_IT,
  },
];

/**
 * Written in the first person, because the reader speaks the words herself, so the Hindi and
 * Marathi verbs take feminine forms where the grammar shows it; keep that when editing. The first
 * prayer is for the morning and the second for bedtime, told apart by when and not by position.
 * Only the first sets film, and on the second the field is missing instead of false, so test it
 * for truth and do not compare it with false. Unlike the tasks and life stories, prayers carry no
 * opinion, so no question follows them.
 */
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
माझे अन्न दोन जिवांचे पोषण करो आणि माझ्या शब्दांनी कुणी दुखावू नये.
माझे बाळ निरोगी, दयाळू आणि जिज्ञासू होवो. आणि आजच्या दिवसाने आणलेले चांगले मला दिसू दे.`,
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
સૂઈ જા, વહાલા બાળક. રાતે આપણને બંનેને સાચવી લીધાં છે.`,
      `आजचा दिवस पूर्ण झाला. जे अपुरे राहिले तेही आता विश्रांती घेऊ दे.
मी माझ्या शरीराचे त्याच्या कामासाठी आभार मानते आणि आज ज्यांनी मला मदत केली त्या सर्वांचे.
झोप बाळा. रात्रीने आपल्या दोघांना सांभाळून घेतले आहे.`,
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
    text: words(
      `The river does not hurry, and yet it arrives. It doesn't push the stone aside; it goes around it, singing.
These months are a river. You needn't make your baby grow. You only need to keep the water clear: good food, good company, good thoughts.
When you feel pressed today, say to yourself: I am on my way.`,
      `नदी जल्दी नहीं करती, फिर भी पहुँच जाती है। वह पत्थर को हटाती नहीं; गाती हुई उसके पास से निकल जाती है।
ये महीने भी एक नदी हैं। शिशु अपने आप बढ़ेगा। आपको बस पानी साफ़ रखना है: अच्छा भोजन, अच्छी संगत, अच्छे विचार।
आज दबाव महसूस हो, तो ख़ुद से कहिए: मैं अपनी राह पर हूँ।`,
      `નદી ઉતાવળ કરતી નથી, છતાં પહોંચી જાય છે. એ પથ્થરને હડસેલતી નથી; ગાતી ગાતી બાજુમાંથી વહી જાય છે.
આ મહિનાઓ પણ એક નદી છે. બાળક આપમેળે વધશે. તમારે બસ પાણી ચોખ્ખું રાખવાનું છે: સારું ભોજન, સારી સોબત, સારા વિચાર.
આજે ભાર લાગે ત્યારે પોતાને કહેજો: હું મારા રસ્તે છું.`,
      `नदी घाई करत नाही, तरीही पोहोचते. ती दगडाला ढकलत नाही; गात गात त्याला वळसा घालते.
हे महिनेही एक नदीच आहेत. बाळ आपोआप वाढेल. तुम्हाला फक्त पाणी नितळ ठेवायचे आहे: चांगले अन्न, चांगली संगत, चांगले विचार.
आज दडपण आले, तर स्वतःला सांगा: मी माझ्या वाटेवर आहे.`,
    ),
    icons: ['water-wave', 'national-park', 'leaf-fluttering-in-wind'],
    areas: 'SQ',
    duration: '6 min',
    when: EVENING,
    film: true,
    opinion: HOW_WAS_IT,
  },
  {
    title: words('Giving without counting', 'बिना गिने देना', 'ગણ્યા વગર આપવું', 'न मोजता देणे'),
    text: words(
      `A tree gives shade to the one who waters it and to the one who carries an axe. It doesn't keep a list.
You are giving all day now, even while you sleep. Today, let somebody give to you as well: a cup of tea, a seat on the bus, a kind word. To receive gracefully is also a gift.`,
      `पेड़ पानी देने वाले को भी छाया देता है और कुल्हाड़ी वाले को भी। वह हिसाब नहीं रखता।
इन दिनों आप हर पल दे रही हैं, नींद में भी। आज किसी और को भी देने दीजिए: एक कप चाय, बस में सीट, दो मीठे बोल। प्रेम से स्वीकार करना भी एक उपहार है।`,
      `વૃક્ષ પાણી પાનારને પણ છાંયો આપે છે અને કુહાડીવાળાને પણ. એ હિસાબ રાખતું નથી.
આ દિવસોમાં તમે હર પળ આપો છો, ઊંઘમાં પણ. આજે બીજા કોઈને પણ આપવા દો: એક કપ ચા, બસમાં જગ્યા, બે મીઠા બોલ. પ્રેમથી સ્વીકારવું એ પણ એક ભેટ છે.`,
      `झाड पाणी घालणाऱ्यालाही सावली देते आणि कुऱ्हाडवाल्यालाही. ते हिशेब ठेवत नाही.
सध्या तुम्ही सतत देत आहात, झोपेतसुद्धा. आज दुसऱ्या कुणालाही देऊ द्या: कपभर चहा, बसमधली जागा, दोन गोड शब्द. प्रेमाने स्वीकारणे हीसुद्धा एक भेटच आहे.`,
    ),
    icons: ['deciduous-tree', 'open-hands-medium', 'hot-beverage'],
    areas: 'SQ,EQ',
    duration: '6 min',
    when: ANY_TIME,
    opinion: HOW_WAS_IT,
  },
];
