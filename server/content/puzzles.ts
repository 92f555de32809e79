/*
 * Provides the brain-teasers as a nested list: the outer array has one entry per day's set, and
 * the inner one holds that day's three riddles. Position carries meaning at both levels, because
 * nothing in a riddle says which day it belongs to or whether it is the extra one. Reordering an
 * inner list therefore changes the role of a riddle, and a set with fewer than three would turn a
 * regular puzzle into the extra one. There are three sets, so code that counts further days has to
 * wrap round or handle a missing entry.
 */
import { words, type Text } from './words';

/**
 * Question and answer must match within each language, not across them: the English riddle about a
 * five-letter word works only in English, so the other three languages ask about a towel instead.
 * Where an answer needs explaining, the short reply comes first and the reason follows after a
 * line break, as in 42, where the steps 4, 6, 8, 10 lead to 12 and 30 + 12 = 42. Icons are present
 * only when the question refers to a picture. There their number and order matter: the fruit
 * riddle answers four with the mango in the middle, and the mango is listed first.
 */
export type Puzzle = { question: Text; answer: Text; icons?: string[] };

/** The first two of a day are the puzzle, the last is the extra one. */
export const PUZZLES: Puzzle[][] = [
  [
    {
      question: words(
        'I have cities but no houses, rivers but no water. What am I?',
        'मेरे पास शहर हैं पर घर नहीं, नदियाँ हैं पर पानी नहीं। मैं क्या हूँ?',
        'મારી પાસે શહેરો છે પણ ઘર નથી, નદીઓ છે પણ પાણી નથી. હું શું છું?',
        'माझ्याकडे शहरे आहेत पण घरे नाहीत, नद्या आहेत पण पाणी नाही. मी कोण?',
      ),
      answer: words('A map.', 'नक्शा।', 'નકશો.', 'नकाशा.'),
    },
    {
      question: words(
        'How many fruits do you see in the picture?',
        'चित्र में आपको कितने फल दिखते हैं?',
        'ચિત્રમાં તમને કેટલાં ફળ દેખાય છે?',
        'चित्रात तुम्हाला किती फळे दिसतात?',
      ),
      answer: words(
        'Four: a mango in the middle and three around it.',
        'चार: बीच में आम, और उसके आसपास तीन।',
        'ચાર: વચ્ચે કેરી, અને એની આસપાસ ત્રણ.',
        'चार: मध्ये आंबा, आणि त्याच्याभोवती तीन.',
      ),
      icons: ['mango', 'red-apple', 'grapes', 'banana'],
    },
    {
      question: words(
        'Which number comes next? 2, 6, 12, 20, 30, …',
        'अगली संख्या कौन-सी है? 2, 6, 12, 20, 30, …',
        'હવે કઈ સંખ્યા આવશે? 2, 6, 12, 20, 30, …',
        'पुढची संख्या कोणती? 2, 6, 12, 20, 30, …',
      ),
      answer: words(
        '42.\nThe steps grow by two: 4, 6, 8, 10, 12.',
        '42।\nअंतर हर बार दो से बढ़ता है: 4, 6, 8, 10, 12।',
        '42.\nતફાવત દર વખતે બેથી વધે છે: 4, 6, 8, 10, 12.',
        '42.\nफरक दर वेळी दोनने वाढतो: 4, 6, 8, 10, 12.',
      ),
    },
  ],
  [
    {
      question: words(
        'The more you take away from it, the larger it gets. What is it?',
        'जितना निकालो, उतना बड़ा होता जाता है। बताइए क्या?',
        'જેટલું કાઢો એટલો મોટો થાય. કહો શું?',
        'जितके काढाल तितका मोठा होतो. सांगा काय?',
      ),
      answer: words('A hole in the ground.', 'गड्ढा।', 'ખાડો.', 'खड्डा.'),
    },
    {
      question: words(
        'Meera has two brothers. Each brother has one sister. How many children do the parents have?',
        'मीरा के दो भाई हैं। हर भाई की एक बहन है। माता-पिता के कितने बच्चे हैं?',
        'મીરાને બે ભાઈ છે. દરેક ભાઈને એક બહેન છે. માતા-પિતાને કેટલાં બાળકો છે?',
        'मीराला दोन भाऊ आहेत. प्रत्येक भावाला एक बहीण आहे. आई-वडिलांना किती मुले आहेत?',
      ),
      answer: words(
        'Three.\nMeera is the sister of both.',
        'तीन।\nमीरा ही दोनों की बहन है।',
        'ત્રણ.\nમીરા જ બંનેની બહેન છે.',
        'तीन.\nमीराच दोघांची बहीण आहे.',
      ),
    },
    {
      question: words(
        'Which of the four does not belong here?',
        'इन चारों में से अलग कौन है?',
        'આ ચારમાંથી જુદું કોણ પડે છે?',
        'या चौघांत वेगळे कोण आहे?',
      ),
      answer: words(
        'The fish. The others can fly.',
        'मछली। बाक़ी सब उड़ सकते हैं।',
        'માછલી. બાકીનાં બધાં ઊડી શકે છે.',
        'मासा. बाकी सगळे उडू शकतात.',
      ),
      icons: ['tropical-fish', 'parrot', 'butterfly', 'honeybee'],
    },
  ],
  [
    {
      question: words(
        'Which word of five letters becomes shorter when you add two letters to it?',
        'ऐसी कौन-सी चीज़ है जो भीगने पर ही सुखाती है?',
        'એવું શું છે જે પોતે ભીનું થઈને બીજાને કોરું કરે?',
        'अशी कोणती वस्तू आहे जी स्वतः ओली होऊन दुसऱ्याला कोरडे करते?',
      ),
      answer: words('“Short”.', 'तौलिया।', 'ટુવાલ.', 'टॉवेल.'),
    },
    {
      question: words(
        'You have a 3-litre jug and a 5-litre jug and a tap. How do you measure exactly 4 litres?',
        'आपके पास 3 लीटर और 5 लीटर के दो जग हैं, और एक नल। ठीक 4 लीटर कैसे नापेंगी?',
        'તમારી પાસે 3 લિટર અને 5 લિટરના બે જગ છે, અને એક નળ. બરાબર 4 લિટર કેવી રીતે માપશો?',
        'तुमच्याकडे 3 लिटर आणि 5 लिटरचे दोन जग आहेत, आणि एक नळ. बरोबर 4 लिटर कसे मोजाल?',
      ),
      answer: words(
        `Fill the 5 and pour it into the 3. Two litres are left.
Empty the 3, pour the two litres in, and fill the 5 again.
Top up the 3 from it: one litre goes over, four are left.`,
        '5 वाला भरकर 3 वाले में डालें। दो लीटर बचेंगे।\n3 वाला ख़ाली करके वे दो लीटर उसमें डालें, और 5 वाला फिर भरें।\nउससे 3 वाला पूरा भरें: एक लीटर जाएगा, चार बचेंगे।',
        '5 વાળો ભરીને 3 વાળામાં રેડો. બે લિટર વધશે.\n3 વાળો ખાલી કરી એ બે લિટર એમાં રેડો, અને 5 વાળો ફરી ભરો.\nએમાંથી 3 વાળો પૂરો ભરો: એક લિટર જશે, ચાર વધશે.',
        '5 चा जग भरून 3 च्या जगात ओता. दोन लिटर उरतील.\n3 चा रिकामा करून ते दोन लिटर त्यात ओता, आणि 5 चा पुन्हा भरा.\nत्यातून 3 चा पूर्ण भरा: एक लिटर जाईल, चार उरतील.',
      ),
    },
    {
      question: words(
        'Say the months of the year backwards, without a mistake.',
        'साल के महीने उलटे क्रम में बोलिए, बिना चूके।',
        'વર્ષના મહિના ઊલટા ક્રમમાં બોલો, ભૂલ વગર.',
        'वर्षाचे महिने उलट क्रमाने म्हणा, न चुकता.',
      ),
      answer: words(
        'December, November, October, September, August, July, June, May, April, March, February, January.',
        'दिसंबर, नवंबर, अक्टूबर, सितंबर, अगस्त, जुलाई, जून, मई, अप्रैल, मार्च, फ़रवरी, जनवरी।',
        'ડિસેમ્બર, નવેમ્બર, ઑક્ટોબર, સપ્ટેમ્બર, ઑગસ્ટ, જુલાઈ, જૂન, મે, એપ્રિલ, માર્ચ, ફેબ્રુઆરી, જાન્યુઆરી.',
        'डिसेंबर, नोव्हेंबर, ऑक्टोबर, सप्टेंबर, ऑगस्ट, जुलै, जून, मे, एप्रिल, मार्च, फेब्रुवारी, जानेवारी.',
      ),
    },
  ],
];
