/*
 * Provides two flat lists of pieces for the planning phase: things a couple does together, and
 * short texts to read. Each piece carries its title and text in four languages through words, in
 * the order English, Hindi, Gujarati, Marathi; swapping two arguments would still compile and show
 * the wrong language. The time of day and the closing question come from the constants in pieces,
 * so all six entries point to the same HOW_WAS_IT object, and changing it in place through one
 * piece would change it for the others. The lists are built once, at import, and hold no logic.
 */
import { ANY_TIME, EVENING, HOW_WAS_IT, type Piece } from './pieces';
import { words } from './words';

/**
 * All three are set for the evening and count towards EQ, two of them for a second area as well.
 * Areas is one string with a comma and no space, as in "EQ,PQ", so keep that form for code that
 * splits it. The texts are template literals: a line break in the source is a line break in the
 * text, which is why the following lines start at the margin, as indentation would end up in the
 * string. Each translation has as many lines as its English text, three in the first task and two
 * in the others.
 */
export const COUPLE_TASKS: Piece[] = [
  {
    title: words(
      'Twenty minutes without a phone',
      'बीस मिनट बिना फ़ोन',
      'વીસ મિનિટ ફોન વગર',
      'वीस मिनिटे फोनशिवाय',
    ),
    text: words(
      `Put both phones into a drawer and walk around the block together.
On the way, each of you answers one question: "What do you hope our child will get from me?"
Only listen. No corrections today.`,
      `दोनों फ़ोन दराज़ में रख दीजिए और साथ में थोड़ा टहलने जाइए।
रास्ते में दोनों एक सवाल का जवाब दें: "तुम क्या चाहते हो कि हमारा बच्चा मुझसे सीखे?"
बस सुनिए। आज कोई सुधार नहीं।`,
      `બંને ફોન ખાનામાં મૂકી દો અને સાથે થોડું ચાલવા જાઓ.
રસ્તામાં બંને એક સવાલનો જવાબ આપો: "આપણું બાળક મારી પાસેથી શું શીખે એવું તું ઇચ્છે છે?"
બસ સાંભળો. આજે કોઈ સુધારો નહીં.`,
      `दोघांचे फोन खणात ठेवा आणि एकत्र थोडे फिरून या.
वाटेत दोघांनीही एका प्रश्नाचे उत्तर द्या: "आपल्या बाळाने माझ्याकडून काय घ्यावे असे तुला वाटते?"
फक्त ऐका. आज कुणी कुणाला दुरुस्त करायचे नाही.`,
    ),
    icons: ['man-walking-medium', 'woman-walking-medium', 'mobile-phone-off', 'evergreen-tree'],
    areas: 'EQ',
    duration: '20 min',
    when: EVENING,
    opinion: HOW_WAS_IT,
  },
  {
    title: words(
      'Cook one meal together',
      'साथ में एक बार खाना बनाइए',
      'સાથે એક વાર રસોઈ કરો',
      'एकदा एकत्र स्वयंपाक करा',
    ),
    text: words(
      `One of you reads the recipe, the other one's hands do the work. Swap after half the time.
Use something green, something yellow and a little ghee. Eat without television.`,
      `एक जन विधि पढ़े, दूसरा पकाए। आधे समय के बाद काम बदल लीजिए।
कुछ हरा, कुछ पीला और थोड़ा घी लीजिए। टीवी बंद रखकर खाइए।`,
      `એક જણ રીત વાંચે, બીજું રાંધે. અડધા સમય પછી કામ બદલી લો.
કંઈક લીલું, કંઈક પીળું અને થોડું ઘી વાપરો. ટીવી બંધ રાખીને જમો.`,
      `एकाने कृती वाचावी, दुसऱ्याने स्वयंपाक करावा. अर्ध्या वेळानंतर कामे बदला.
काही हिरवे, काही पिवळे आणि थोडे तूप वापरा. टीव्ही बंद ठेवून जेवा.`,
    ),
    icons: ['cooking', 'man-cook-medium', 'leafy-green', 'two-hearts'],
    areas: 'EQ,PQ',
    duration: '40 min',
    when: EVENING,
    opinion: HOW_WAS_IT,
  },
  {
    title: words('Three thank-yous', 'तीन बार धन्यवाद', 'ત્રણ વાર આભાર', 'तीन वेळा धन्यवाद'),
    text: words(
      `Before you sleep, thank each other for three things of this week. Small ones count most: the filled water bottle, the silence, the joke.
Write the best one on a slip of paper and keep it in a jar.`,
      `सोने से पहले इस हफ़्ते की तीन बातों के लिए एक-दूसरे को धन्यवाद दीजिए। छोटी बातें सबसे क़ीमती हैं: भरी हुई पानी की बोतल, चुप्पी, कोई मज़ाक़।
सबसे अच्छी बात पर्ची पर लिखकर एक डिब्बे में रखिए।`,
      `સૂતાં પહેલાં આ અઠવાડિયાની ત્રણ વાત માટે એકબીજાનો આભાર માનો. નાની વાતો સૌથી કીમતી છે: ભરેલી પાણીની બોટલ, મૌન, કોઈ મજાક.
સૌથી સારી વાત ચિઠ્ઠી પર લખીને બરણીમાં મૂકો.`,
      `झोपण्यापूर्वी या आठवड्यातल्या तीन गोष्टींसाठी एकमेकांचे आभार माना. छोट्या गोष्टी सर्वांत मोलाच्या: भरलेली पाण्याची बाटली, शांतता, एखादा विनोद.
सर्वांत छान गोष्ट चिठ्ठीवर लिहून बरणीत ठेवा.`,
    ),
    icons: ['jar', 'folded-hands-medium', 'red-heart'],
    areas: 'EQ,SQ',
    duration: '10 min',
    when: EVENING,
    opinion: HOW_WAS_IT,
  },
];

/**
 * Pieces have no id, so an entry is known only by its place in the list and its text; inserting
 * one at the front shifts the index of the rest. Figures inside the texts must agree across four
 * languages. The cycle piece counts back from the next period: in a cycle of 30 days that period
 * starts on day 31, so ovulation falls near day 17 and the fertile days are 12 to 17, six in all.
 * Counting fourteen days forward from the last period would miss this, so a translation must keep
 * the direction.
 */
export const READINGS: Piece[] = [
  {
    title: words(
      'Ninety days that matter',
      'नब्बे दिन जो मायने रखते हैं',
      'નેવું દિવસ જે મહત્ત્વના છે',
      'महत्त्वाचे नव्वद दिवस',
    ),
    text: words(
      `An egg and a sperm cell need about three months to ripen. What you both eat, breathe and feel today is therefore already part of the beginning.
That is no reason to worry. It is good news: a walk, an early night and a bowl of dal count from now on.
Begin with the easiest change, not with the largest.`,
      `अंडाणु और शुक्राणु को परिपक्व होने में लगभग तीन महीने लगते हैं। यानी आप दोनों आज जो खाते हैं, जैसी साँस लेते हैं और जो महसूस करते हैं, वह शुरुआत का हिस्सा है।
यह चिंता की नहीं, ख़ुशी की बात है: थोड़ा टहलना, समय पर सोना और एक कटोरी दाल, सब आज से गिना जाता है।
सबसे बड़े बदलाव से नहीं, सबसे आसान बदलाव से शुरू कीजिए।`,
      `અંડકોષ અને શુક્રકોષને પરિપક્વ થતાં લગભગ ત્રણ મહિના લાગે છે. એટલે તમે બંને આજે જે ખાઓ છો, જેવો શ્વાસ લો છો અને જે અનુભવો છો એ શરૂઆતનો જ ભાગ છે.
આ ચિંતાની નહીં, ખુશીની વાત છે: થોડું ચાલવું, વહેલું સૂવું અને એક વાટકી દાળ, બધું આજથી ગણાય છે.
સૌથી મોટા ફેરફારથી નહીં, સૌથી સહેલા ફેરફારથી શરૂ કરો.`,
      `स्त्रीबीज आणि शुक्राणू परिपक्व व्हायला साधारण तीन महिने लागतात. म्हणजेच तुम्ही दोघे आज जे खाता, जसा श्वास घेता आणि जे अनुभवता तो सुरुवातीचाच भाग आहे.
ही काळजीची नाही, आनंदाची गोष्ट आहे: थोडे चालणे, वेळेवर झोपणे आणि एक वाटी डाळ, सगळे आजपासून मोजले जाते.
सगळ्यात मोठ्या बदलाने नाही, सगळ्यात सोप्या बदलाने सुरुवात करा.`,
    ),
    icons: ['open-book', 'seedling', 'calendar'],
    areas: 'IQ',
    duration: '5 min',
    when: ANY_TIME,
    opinion: HOW_WAS_IT,
  },
  {
    title: words(
      'Folic acid, simply told',
      'फ़ोलिक एसिड, आसान शब्दों में',
      'ફોલિક એસિડ, સરળ શબ્દોમાં',
      'फॉलिक अ‍ॅसिड, सोप्या शब्दांत',
    ),
    text: words(
      `The baby's spine takes shape within four weeks of conception, often before you know. That is why doctors recommend folic acid already while you plan.
You find it in spinach, chana, moong and oranges. Food alone is mostly not enough: ask your doctor for the right tablet.`,
      `शिशु की रीढ़ की नींव गर्भ ठहरने के चार हफ़्तों में पड़ जाती है, अक्सर पता चलने से भी पहले। इसीलिए डॉक्टर योजना के समय से ही फ़ोलिक एसिड की सलाह देते हैं।
यह पालक, चने, मूँग और संतरे में मिलता है। केवल भोजन अक्सर काफ़ी नहीं होता: सही गोली के लिए डॉक्टर से पूछिए।`,
      `બાળકની કરોડનો પાયો ગર્ભ રહ્યાનાં ચાર અઠવાડિયાંમાં નંખાય છે, ઘણી વાર ખબર પડે તે પહેલાં. એટલે જ ડૉક્ટરો આયોજનના સમયથી ફોલિક એસિડની સલાહ આપે છે.
એ પાલક, ચણા, મગ અને સંતરામાં મળે છે. માત્ર ખોરાક મોટે ભાગે પૂરતો નથી: યોગ્ય ગોળી માટે ડૉક્ટરને પૂછો.`,
      `बाळाच्या कण्याचा पाया गर्भ राहिल्यापासून चार आठवड्यांत घातला जातो, बहुधा कळण्याआधीच. म्हणूनच डॉक्टर नियोजनाच्या काळापासून फॉलिक ॲसिड सुचवतात.
ते पालक, हरभरे, मूग आणि संत्र्यांत मिळते. फक्त आहार बहुधा पुरेसा नसतो: योग्य गोळीसाठी डॉक्टरांना विचारा.`,
    ),
    icons: ['pill', 'leafy-green', 'tangerine'],
    areas: 'IQ,PQ',
    duration: '4 min',
    when: ANY_TIME,
    opinion: HOW_WAS_IT,
  },
  {
    title: words('Knowing your cycle', 'अपने चक्र को जानिए', 'તમારા ચક્રને જાણો', 'आपले मासिक चक्र ओळखा'),
    text: words(
      `Count from the first day of one period to the day before the next. Ovulation comes about fourteen days before the next period, not after the last one.
The fertile days are that day and the five before it. Write down three cycles and you will know yours.`,
      `एक माहवारी के पहले दिन से अगली के एक दिन पहले तक गिनिए। ओव्यूलेशन अगली माहवारी से लगभग चौदह दिन पहले होता है, पिछली के चौदह दिन बाद नहीं।
वह दिन और उससे पहले के पाँच दिन गर्भधारण के लिए सबसे अनुकूल हैं। तीन चक्र लिख लीजिए, आप अपने दिन जान जाएँगी।`,
      `એક માસિકના પહેલા દિવસથી પછીના માસિકના આગલા દિવસ સુધી ગણો. ઓવ્યુલેશન આવનારા માસિકના આશરે ચૌદ દિવસ પહેલાં થાય છે, ગયા માસિકના ચૌદ દિવસ પછી નહીં.
એ દિવસ અને એની પહેલાંના પાંચ દિવસ ગર્ભધારણ માટે સૌથી અનુકૂળ છે. ત્રણ ચક્ર નોંધી લો, તમને તમારા દિવસો સમજાઈ જશે.`,
      `एका पाळीच्या पहिल्या दिवसापासून पुढच्या पाळीच्या आदल्या दिवसापर्यंत मोजा. ओव्ह्युलेशन पुढच्या पाळीच्या सुमारे चौदा दिवस आधी होते, मागच्या पाळीनंतर चौदा दिवसांनी नव्हे.
तो दिवस आणि त्याआधीचे पाच दिवस गर्भधारणेसाठी सर्वांत अनुकूल असतात. तीन चक्रे लिहून ठेवा, म्हणजे तुमचे दिवस तुम्हाला कळतील.`,
    ),
    icons: ['spiral-calendar', 'cherry-blossom', 'full-moon'],
    areas: 'IQ',
    duration: '5 min',
    when: ANY_TIME,
    opinion: HOW_WAS_IT,
  },
];
