/*
 * Supplies the yoga practices for pregnant women and for planners, and the meditations, in four
 * languages. Each exported list holds sets, and each set holds the practices that belong together:
 * pregnancy has a set of three and a set of two, the other lists have one set of two. Everything
 * is built once when the module loads and is the same for all users; a language is picked only
 * when a text is read. The instructions are template literals, so their line breaks belong to the
 * text, and html in words.ts makes a paragraph of each such line.
 */
import { MORNING, type Piece } from './pieces';
import { words } from './words';

/**
 * The caution that ends the instructions of the pregnancy poses: cat and cow, butterfly and
 * mountain pose. The two breathing practices do without it. Each template inserts the field of its
 * own language, CARE.hindi in the Hindi text and so on; a wrong field would still compile and put
 * a foreign sentence at the end. It follows the last sentence on the same line, so it stays in
 * that paragraph instead of forming one of its own. It must be declared above the lists, because
 * their templates read it while the module loads.
 */
const CARE = words(
  'Stop when it no longer feels good. Practise only if your doctor agrees.',
  'अच्छा न लगे तो रुक जाइए। डॉक्टर की अनुमति से ही अभ्यास कीजिए।',
  'સારું ન લાગે તો અટકી જાઓ. ડૉક્ટરની મંજૂરી હોય તો જ અભ્યાસ કરો.',
  'बरे वाटेनासे झाले की थांबा. डॉक्टरांची परवानगी असेल तरच सराव करा.',
);

/** The first word of a duration sets the practice's timer. */
export const PREGNANCY_YOGA: Piece[][] = [
  [
    {
      title: words('Cat and cow', 'मार्जरी आसन', 'માર્જરી આસન', 'मार्जरासन'),
      text: words(
        `Come to your hands and knees, a folded towel under the knees.
Breathe in and lift your face and tailbone a little. Breathe out and round your back like a cat.
Move with your breath, ten times. ${CARE.english}`,
        `हाथों और घुटनों के बल आइए, घुटनों के नीचे तह किया हुआ तौलिया रखिए।
साँस लेते हुए चेहरा और कमर का निचला भाग थोड़ा उठाइए। साँस छोड़ते हुए पीठ को बिल्ली की तरह गोल कीजिए।
साँस के साथ दस बार दोहराइए। ${CARE.hindi}`,
        `હાથ અને ઘૂંટણ પર આવો, ઘૂંટણ નીચે વાળેલો ટુવાલ રાખો.
શ્વાસ લેતાં ચહેરો અને કમરનો નીચેનો ભાગ સહેજ ઊંચો કરો. શ્વાસ છોડતાં પીઠને બિલાડીની જેમ ગોળ કરો.
શ્વાસની સાથે દસ વાર કરો. ${CARE.gujarati}`,
        `हात आणि गुडघ्यांवर या, गुडघ्यांखाली घडी केलेला टॉवेल ठेवा.
श्वास घेताना चेहरा आणि माकडहाड थोडे वर उचला. श्वास सोडताना पाठ मांजरासारखी गोल करा.
श्वासाबरोबर दहा वेळा करा. ${CARE.marathi}`,
      ),
      icons: ['woman-in-lotus-position-medium', 'cat', 'herb'],
      areas: 'PQ',
      duration: '5 min',
      when: MORNING,
      outcome: words(
        'Eases the lower back and gives the baby room.',
        'कमर को आराम और शिशु को जगह मिलती है।',
        'કમરને આરામ અને બાળકને જગ્યા મળે છે.',
        'कंबरेला आराम आणि बाळाला जागा मिळते.',
      ),
      film: true,
    },
    {
      title: words('Butterfly', 'तितली आसन', 'પતંગિયા આસન', 'फुलपाखरू आसन'),
      text: words(
        `Sit on the edge of a cushion and bring the soles of your feet together.
Hold your ankles and let your knees move gently up and down, as a butterfly moves its wings.
Then keep still for five breaths. ${CARE.english}`,
        `गद्दी के किनारे पर बैठिए और पैरों के तलवे मिलाइए।
टखने पकड़कर घुटनों को तितली के पंखों की तरह धीरे-धीरे ऊपर-नीचे कीजिए।
फिर पाँच साँसों तक स्थिर रहिए। ${CARE.hindi}`,
        `ગાદીની ધાર પર બેસો અને પગનાં તળિયાં ભેગાં કરો.
ઘૂંટી પકડીને ઘૂંટણને પતંગિયાની પાંખોની જેમ હળવેથી ઉપર-નીચે કરો.
પછી પાંચ શ્વાસ સુધી સ્થિર રહો. ${CARE.gujarati}`,
        `उशीच्या कडेवर बसा आणि पायांचे तळवे जुळवा.
घोटे धरून गुडघे फुलपाखराच्या पंखांसारखे हळुवार वर-खाली करा.
मग पाच श्वास स्थिर राहा. ${CARE.marathi}`,
      ),
      icons: ['butterfly', 'woman-in-lotus-position-medium', 'blossom'],
      areas: 'PQ',
      duration: '4 min',
      when: MORNING,
      outcome: words(
        'Opens the hips for the birth.',
        'प्रसव के लिए कूल्हे लचीले होते हैं।',
        'પ્રસૂતિ માટે થાપા લચીલા બને છે.',
        'बाळंतपणासाठी खुबे लवचीक होतात.',
      ),
      film: true,
    },
    {
      title: words('Humming bee breath', 'भ्रामरी प्राणायाम', 'ભ્રામરી પ્રાણાયામ', 'भ्रामरी प्राणायाम'),
      text: words(
        `Sit upright and close your eyes. Breathe in through the nose.
Breathe out with closed lips and hum, softly and evenly, until the breath has gone.
Seven rounds are enough. Your baby feels the hum as a gentle vibration.`,
        `सीधी बैठिए और आँखें बंद कीजिए। नाक से साँस लीजिए।
होंठ बंद रखकर साँस छोड़िए और साँस पूरी होने तक धीमे, एक-से स्वर में गुनगुनाइए।
सात बार काफ़ी है। शिशु को यह गुंजन हल्के कंपन-सा महसूस होता है।`,
        `ટટ્ટાર બેસો અને આંખો બંધ કરો. નાકથી શ્વાસ લો.
હોઠ બંધ રાખીને શ્વાસ છોડો અને શ્વાસ પૂરો થાય ત્યાં સુધી ધીમું, એકધારું ગુંજન કરો.
સાત વાર પૂરતું છે. બાળકને આ ગુંજન હળવા કંપન જેવું લાગે છે.`,
        `ताठ बसा आणि डोळे मिटा. नाकाने श्वास घ्या.
ओठ मिटून श्वास सोडा आणि तो संपेपर्यंत हळू, एकसारखे गुंजन करा.
सात वेळा पुरेसे आहे. बाळाला हे गुंजन हलक्या कंपनासारखे जाणवते.`,
      ),
      icons: ['honeybee', 'woman-in-lotus-position-medium', 'musical-note'],
      areas: 'PQ,EQ',
      duration: '6 min',
      when: MORNING,
      outcome: words(
        'Calms the mind and lowers tension.',
        'मन शांत होता है और तनाव घटता है।',
        'મન શાંત થાય છે અને તણાવ ઘટે છે.',
        'मन शांत होते आणि ताण कमी होतो.',
      ),
      film: true,
    },
  ],
  [
    {
      title: words('Mountain pose', 'ताड़ासन', 'તાડાસન', 'ताडासन'),
      text: words(
        `Stand with your feet hip-wide and your back near a wall. Spread your toes.
Breathe in and raise your arms; breathe out and lower them.
Eight times, as if you were growing a little each time. ${CARE.english}`,
        `दीवार के पास पीठ करके खड़ी हो जाइए, पैरों में कूल्हों जितनी दूरी रखिए। पैरों की उँगलियाँ फैलाइए।
साँस लेते हुए हाथ उठाइए; छोड़ते हुए नीचे लाइए।
आठ बार, मानो हर बार आप थोड़ी लंबी हो रही हों। ${CARE.hindi}`,
        `દીવાલ તરફ પીઠ રાખીને ઊભાં રહો, પગ વચ્ચે થાપા જેટલું અંતર રાખો. પગની આંગળીઓ ફેલાવો.
શ્વાસ લેતાં હાથ ઊંચા કરો; છોડતાં નીચે લાવો.
આઠ વાર, જાણે દર વખતે તમે થોડાં ઊંચાં થતાં હો. ${CARE.gujarati}`,
        `भिंतीकडे पाठ करून उभ्या राहा, पायांत कंबरेएवढे अंतर ठेवा. पायांची बोटे पसरा.
श्वास घेताना हात वर न्या; सोडताना खाली आणा.
आठ वेळा, जणू दर वेळी तुम्ही थोड्या उंच होत आहात. ${CARE.marathi}`,
      ),
      icons: ['mountain', 'woman-standing-medium', 'sun'],
      areas: 'PQ',
      duration: '4 min',
      when: MORNING,
      outcome: words(
        'Good posture and less pressure on the back.',
        'शरीर सीधा रहता है और पीठ पर दबाव घटता है।',
        'શરીર ટટ્ટાર રહે છે અને પીઠ પરનું દબાણ ઘટે છે.',
        'शरीर ताठ राहते आणि पाठीवरचा भार कमी होतो.',
      ),
      film: true,
    },
    {
      title: words('Alternate nostril breath', 'अनुलोम विलोम', 'અનુલોમ વિલોમ', 'अनुलोम विलोम'),
      text: words(
        `Close the right nostril with your thumb and breathe in on the left. Change, and breathe out on the right.
Breathe in on the right, change, and breathe out on the left. That is one round.
Do ten rounds and never hold your breath.`,
        `अँगूठे से दायाँ नथुना बंद कीजिए और बाएँ से साँस लीजिए। बदलकर दाएँ से छोड़िए।
दाएँ से साँस लीजिए, बदलकर बाएँ से छोड़िए। यह एक चक्र हुआ।
दस चक्र कीजिए और साँस कभी न रोकिए।`,
        `અંગૂઠાથી જમણું નસકોરું બંધ કરો અને ડાબેથી શ્વાસ લો. બદલીને જમણેથી છોડો.
જમણેથી શ્વાસ લો, બદલીને ડાબેથી છોડો. આ એક આવર્તન થયું.
દસ આવર્તન કરો અને શ્વાસ કદી રોકશો નહીં.`,
        `अंगठ्याने उजवी नाकपुडी बंद करा आणि डावीने श्वास घ्या. बदलून उजवीने सोडा.
उजवीने श्वास घ्या, बदलून डावीने सोडा. हे एक आवर्तन झाले.
दहा आवर्तने करा आणि श्वास कधीही रोखू नका.`,
      ),
      icons: ['nose-medium', 'wind-face', 'lotus'],
      areas: 'PQ,SQ',
      duration: '8 min',
      when: MORNING,
      outcome: words(
        'Balances the breath and clears the head.',
        'साँस संतुलित और मन हल्का होता है।',
        'શ્વાસ સંતુલિત અને મન હળવું થાય છે.',
        'श्वास संतुलित आणि मन हलके होते.',
      ),
      film: true,
    },
  ],
];

/**
 * Practices for women who are planning a pregnancy, in a single set. The rule for durations holds
 * here too: "12 min" gives 12, so the number must come first, with a space after it. That time
 * covers the whole practice, as with the legs up the wall, where five minutes of breathing stand
 * in a practice of 6. These texts don't use CARE; a caution that concerns one practice is written
 * into its own text, in all four languages, like the line about leaving it out during the period.
 * The second practice has no `when`, so it isn't tied to the morning.
 */
export const PLANNER_YOGA: Piece[][] = [
  [
    {
      title: words('Sun salutation', 'सूर्य नमस्कार', 'સૂર્ય નમસ્કાર', 'सूर्यनमस्कार'),
      text: words(
        `Begin with two slow rounds and add one each week, up to six.
Let the breath lead: in when the chest opens, out when it folds.
Lie down for a minute afterwards.`,
        `दो धीमे चक्रों से शुरू कीजिए और हर हफ़्ते एक बढ़ाइए, छह तक।
साँस के साथ चलिए: छाती खुले तो साँस लीजिए, झुकें तो छोड़िए।
बाद में एक मिनट लेट जाइए।`,
        `બે ધીમા આવર્તનથી શરૂ કરો અને દર અઠવાડિયે એક વધારો, છ સુધી.
શ્વાસની સાથે ચાલો: છાતી ખૂલે ત્યારે શ્વાસ લો, નમો ત્યારે છોડો.
પછી એક મિનિટ સૂઈ રહો.`,
        `दोन सावकाश नमस्कारांनी सुरुवात करा आणि दर आठवड्याला एक वाढवा, सहापर्यंत.
श्वासाबरोबर चला: छाती फुलताना श्वास घ्या, वाकताना सोडा.
नंतर मिनिटभर पडून राहा.`,
      ),
      icons: ['sunrise', 'woman-cartwheeling-medium', 'sun'],
      areas: 'PQ',
      duration: '12 min',
      when: MORNING,
      outcome: words(
        'Strength, warmth and a steady cycle.',
        'ताक़त, स्फूर्ति और नियमित माहवारी।',
        'શક્તિ, સ્ફૂર્તિ અને નિયમિત માસિક.',
        'ताकद, उत्साह आणि नियमित पाळी.',
      ),
      film: true,
    },
    {
      title: words('Legs up the wall', 'विपरीत करणी', 'વિપરીત કરણી', 'विपरीत करणी'),
      text: words(
        `Lie on your back with your hips near a wall and rest your legs against it.
Lay your hands on your lower belly and breathe into them for five minutes.
Leave it out during your period.`,
        `कूल्हे दीवार के पास रखकर पीठ के बल लेटिए और पैर दीवार पर टिकाइए।
हाथ पेट के निचले भाग पर रखिए और पाँच मिनट गहरी साँस लीजिए।
माहवारी के दिनों में यह न करें।`,
        `થાપા દીવાલ પાસે રાખીને ચત્તાં સૂઓ અને પગ દીવાલે ટેકવો.
હાથ પેડુ પર મૂકો અને પાંચ મિનિટ ઊંડા શ્વાસ લો.
માસિકના દિવસોમાં આ ન કરો.`,
        `कंबर भिंतीजवळ ठेवून पाठीवर झोपा आणि पाय भिंतीला टेकवा.
हात ओटीपोटावर ठेवा आणि पाच मिनिटे दीर्घ श्वास घ्या.
पाळीच्या दिवसांत हे करू नका.`,
      ),
      icons: ['leg-medium', 'relieved-face', 'crescent-moon'],
      areas: 'PQ,EQ',
      duration: '6 min',
      outcome: words(
        'Deep rest; more blood to the pelvis.',
        'गहरा विश्राम; पेड़ू में बेहतर रक्त संचार।',
        'ઊંડો આરામ; પેડુમાં વધુ સારું રક્તભ્રમણ.',
        'गाढ विश्रांती; ओटीपोटाला अधिक रक्तपुरवठा.',
      ),
      film: true,
    },
  ],
];

/**
 * Meditations have the shape of the yoga practices but give no outcome, and only the first names a
 * time of day, so code that reads a Piece has to cope with both fields being absent. `areas` is
 * one string with commas and no spaces, such as "SQ,EQ", not a list. The spoken sentence in the
 * first text can keep its double quotes because the text stands between backticks; a backtick or a
 * dollar sign with a brace would need escaping. The list isn't divided by user type, unlike the
 * yoga above.
 */
export const MEDITATIONS: Piece[][] = [
  [
    {
      title: words('The invitation', 'निमंत्रण', 'નિમંત્રણ', 'निमंत्रण'),
      text: words(
        `Sit side by side and hold hands. Breathe together for a minute.
Picture a door in soft light. Behind it stands someone whom you don't know yet and already like.
Say inwardly: "There is room for you here." Then let the picture go.`,
        `पास-पास बैठिए और हाथ थामिए। एक मिनट साथ में साँस लीजिए।
हल्की रोशनी में एक दरवाज़े की कल्पना कीजिए। उसके पीछे कोई है, जिसे आप अभी जानते नहीं, फिर भी चाहते हैं।
मन में कहिए: "यहाँ तुम्हारे लिए जगह है।" फिर इस चित्र को जाने दीजिए।`,
        `પાસપાસે બેસો અને હાથ પકડો. એક મિનિટ સાથે શ્વાસ લો.
આછા અજવાળામાં એક બારણાની કલ્પના કરો. એની પાછળ કોઈ છે, જેને તમે હજી ઓળખતાં નથી, છતાં ચાહો છો.
મનમાં કહો: "અહીં તારા માટે જગ્યા છે." પછી એ ચિત્રને જવા દો.`,
        `शेजारी बसा आणि हातात हात घ्या. मिनिटभर एकत्र श्वास घ्या.
मंद प्रकाशातल्या एका दाराची कल्पना करा. त्यामागे कुणीतरी आहे, जे अजून अनोळखी असूनही तुम्हाला प्रिय आहे.
मनात म्हणा: "इथे तुझ्यासाठी जागा आहे." मग ते चित्र विरू द्या.`,
      ),
      icons: ['door', 'two-hearts', 'sparkles'],
      areas: 'SQ,EQ',
      duration: '10 min',
      when: MORNING,
      film: true,
    },
    {
      title: words('Body of light', 'प्रकाश का शरीर', 'પ્રકાશનું શરીર', 'प्रकाशाचे शरीर'),
      text: words(
        `Let your attention wander from your toes to the top of your head, and thank each place that it passes.
Where it is tight, breathe out a little longer.`,
        `ध्यान को पैरों की उँगलियों से सिर तक ले जाइए और हर अंग को धन्यवाद दीजिए।
जहाँ जकड़न हो, वहाँ साँस थोड़ी लंबी छोड़िए।`,
        `ધ્યાનને પગની આંગળીઓથી માથા સુધી લઈ જાઓ અને દરેક અંગનો આભાર માનો.
જ્યાં જકડાયેલું લાગે ત્યાં શ્વાસ થોડો લાંબો છોડો.`,
        `लक्ष पायांच्या बोटांपासून डोक्यापर्यंत न्या आणि प्रत्येक अवयवाचे आभार माना.
जिथे ताण जाणवेल तिथे श्वास थोडा लांब सोडा.`,
      ),
      icons: ['woman-in-lotus-position-medium', 'sun', 'lotus'],
      areas: 'PQ,SQ',
      duration: '8 min',
      film: true,
    },
  ],
];
