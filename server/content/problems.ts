/*
 * Holds the advice on common complaints as static data, split first by the reader's status and
 * then into a physical and an emotional area. The constants at the top are texts in four
 * languages, built once when the module loads and then reused inside the large table. The table's
 * keys come from the domain's status type, while its texts come from the helper that takes
 * English, Hindi, Gujarati and Marathi in that order. Nothing here computes or filters at request
 * time, so a change of advice is a change of these literals.
 */
import type { Status } from '@/domain/pregnancy';

import { words, type Text } from './words';

/**
 * The solution is one multi-line string per language with a fixed layout: an opening line, then
 * one or two lines starting with "- ", and sometimes a closing line. Keep that layout the same in
 * all four languages, as a line break in the literal is part of the text and indenting a
 * continuation line would put the spaces into it. The film flag is optional and set to true only
 * for id 1, so elsewhere it is undefined and has to be read as false.
 */
type Problem = { id: number; name: Text; icons: string[]; solution: Text; film?: boolean };
/**
 * An area carries its heading twice: title is a plain upper-case English string, the same under
 * both statuses, while name is the translated heading. Changing one does not change the other, so
 * edit them together. The item type above is not exported, but other modules can still reach it
 * through this type as ProblemArea['problems'][number].
 */
export type ProblemArea = { title: string; name: Text; problems: Problem[] };

/**
 * Used as the name of the first area under both statuses, so the two entries point to one and the
 * same object. Treat it as read-only: changing a field of it at run time would alter the heading
 * for pregnant and planner alike.
 */
const BODY = words('Physical discomfort', 'शारीरिक तकलीफ़ें', 'શારીરિક તકલીફો', 'शारीरिक त्रास');
/**
 * Heading of the second area under both statuses, shared in the same way, so a wording change here
 * shows up in both places.
 */
const MIND = words('Emotional challenges', 'भावनात्मक चुनौतियाँ', 'ભાવનાત્મક પડકારો', 'भावनिक आव्हाने');
/**
 * Closing line of the three physical complaints of pregnancy, ids 1 to 3. Those solutions read its
 * english, hindi, gujarati and marathi fields one by one, each inside the template of the same
 * language, so a mixed-up field would end a text in the wrong language. The templates are
 * evaluated while the table below is being built, which means this constant must stay above it;
 * moved below, the module would throw a ReferenceError on load. The emotional entries and all
 * planner entries do not use it and word their own ending, if they have one.
 */
const DOCTOR = words(
  'Call your doctor if it is strong, lasts, or comes with fever or bleeding.',
  'तकलीफ़ ज़्यादा हो, बनी रहे, या साथ में बुख़ार या रक्तस्राव हो तो डॉक्टर से बात करें।',
  'તકલીફ વધારે હોય, ચાલુ રહે, કે સાથે તાવ અથવા રક્તસ્રાવ હોય તો ડૉક્ટરનો સંપર્ક કરો.',
  'त्रास जास्त असेल, थांबत नसेल, किंवा सोबत ताप वा रक्तस्राव असेल तर डॉक्टरांशी संपर्क साधा.',
);

/**
 * Typing this as a Record over the status makes the compiler demand an entry for each status, so a
 * new status breaks the build until it gets its own list. Ids are unique across both lists, not
 * just within one: pregnant uses 1 to 5 and planner 11 to 13, so an id alone identifies a problem.
 * Keep that when adding entries; the next pregnant one could take 6, and the numbering continues
 * through the areas instead of restarting, as the emotional area begins at 4 after the physical
 * one ends at 3.
 */
export const PROBLEMS: Record<Status, ProblemArea[]> = {
  pregnant: [
    {
      title: 'PHYSICAL DISCOMFORT',
      name: BODY,
      problems: [
        {
          id: 1,
          name: words('Morning sickness', 'सुबह जी मिचलाना', 'સવારે ઊબકા', 'सकाळची मळमळ'),
          icons: ['lemon', 'ginger-root', 'rice-cracker'],
          film: true,
          solution: words(
            `Eat something dry before you get up.
- Ginger tea or a slice of lemon calms the stomach.
- Small meals every two hours work better than three large ones.
${DOCTOR.english}`,
            `उठने से पहले कुछ सूखा खा लें।
- अदरक की चाय या नींबू का टुकड़ा पेट को शांत करता है।
- तीन बड़े भोजन की जगह हर दो घंटे में थोड़ा-थोड़ा खाएँ।
${DOCTOR.hindi}`,
            `ઊઠતાં પહેલાં કંઈક કોરું ખાઈ લો.
- આદુવાળી ચા કે લીંબુની ચીરથી પેટ શાંત થાય છે.
- ત્રણ વાર ભરપેટ જમવાને બદલે દર બે કલાકે થોડું થોડું ખાઓ.
${DOCTOR.gujarati}`,
            `उठण्यापूर्वी काहीतरी कोरडे खा.
- आल्याचा चहा किंवा लिंबाची फोड पोट शांत करते.
- तीन वेळा पोटभर जेवण्यापेक्षा दर दोन तासांनी थोडे थोडे खा.
${DOCTOR.marathi}`,
          ),
        },
        {
          id: 2,
          name: words('Back pain', 'कमर दर्द', 'કમરનો દુખાવો', 'कंबरदुखी'),
          icons: ['woman-in-lotus-position-medium', 'hot-springs'],
          solution: words(
            `Sit with a cushion behind your lower back and stand up every half hour.
- Ten rounds of cat and cow loosen the spine.
- Sleep on your side with a pillow between your knees.
${DOCTOR.english}`,
            `कमर के पीछे तकिया रखकर बैठें और हर आधे घंटे में खड़ी हों।
- मार्जरी आसन दस बार करने से रीढ़ खुलती है।
- घुटनों के बीच तकिया रखकर करवट से सोएँ।
${DOCTOR.hindi}`,
            `કમર પાછળ ઓશીકું રાખીને બેસો અને દર અડધા કલાકે ઊભાં થાઓ.
- દસ વાર માર્જરી આસન કરવાથી કરોડરજ્જુ હળવી થાય છે.
- ઘૂંટણ વચ્ચે ઓશીકું રાખીને પડખે સૂઓ.
${DOCTOR.gujarati}`,
            `कमरेमागे उशी ठेवून बसा आणि दर अर्ध्या तासाने उभ्या राहा.
- दहा वेळा मार्जारासन केल्याने पाठीचा कणा मोकळा होतो.
- गुडघ्यांमध्ये उशी ठेवून कुशीवर झोपा.
${DOCTOR.marathi}`,
          ),
        },
        {
          id: 3,
          name: words('Heartburn', 'सीने में जलन', 'છાતીમાં બળતરા', 'छातीत जळजळ'),
          icons: ['fire', 'glass-of-milk', 'banana'],
          solution: words(
            `Eat slowly, and have dinner two hours before you lie down.
- Cold milk or a banana soothes quickly.
- Raise the head of your bed a little.
${DOCTOR.english}`,
            `धीरे-धीरे खाएँ और लेटने से दो घंटे पहले रात का खाना खा लें।
- ठंडे दूध या केले से जल्दी आराम मिलता है।
- सिरहाना थोड़ा ऊँचा रखें।
${DOCTOR.hindi}`,
            `ધીમે ધીમે જમો અને સૂવાના બે કલાક પહેલાં વાળુ કરી લો.
- ઠંડા દૂધ કે કેળાથી જલદી રાહત થાય છે.
- પથારીમાં માથાનો ભાગ થોડો ઊંચો રાખો.
${DOCTOR.gujarati}`,
            `सावकाश जेवा आणि झोपण्याच्या दोन तास आधी रात्रीचे जेवण घ्या.
- थंड दूध किंवा केळ्याने लवकर आराम मिळतो.
- उशाकडची बाजू थोडी उंच ठेवा.
${DOCTOR.marathi}`,
          ),
        },
      ],
    },
    {
      title: 'EMOTIONAL CHALLENGES',
      name: MIND,
      problems: [
        {
          id: 4,
          name: words('Mood swings', 'मूड बदलना', 'મૂડ બદલાવો', 'मूड बदलणे'),
          icons: ['sun-behind-rain-cloud', 'hugging-face', 'hot-beverage'],
          solution: words(
            `Your hormones change faster now than ever before. You are not difficult; you are pregnant.
- Name the feeling aloud. It gets smaller.
- Go outside for ten minutes.
If the sadness stays for two weeks, please talk to your doctor or to our counsellor.`,
            `इन दिनों आपके हार्मोन पहले से कहीं तेज़ बदल रहे हैं। इसमें आपका कोई दोष नहीं।
- मन की बात बोलकर कहें, वह हल्की हो जाती है।
- दस मिनट खुली हवा में टहलें।
उदासी दो हफ़्ते तक रहे तो अपने डॉक्टर या हमारी काउंसलर से बात करें।`,
            `આ દિવસોમાં તમારા હોર્મોન ખૂબ ઝડપથી બદલાય છે. એમાં તમારો કોઈ વાંક નથી.
- મનની વાત બોલીને કહો, તે હળવી થઈ જશે.
- દસ મિનિટ ખુલ્લી હવામાં ફરો.
ઉદાસી બે અઠવાડિયાં સુધી રહે તો તમારા ડૉક્ટર કે અમારાં કાઉન્સેલર સાથે વાત કરો.`,
            `या दिवसांत तुमचे हार्मोन्स खूप वेगाने बदलत आहेत. यात तुमचा काहीही दोष नाही.
- मनातले बोलून दाखवा, ते हलके होते.
- दहा मिनिटे मोकळ्या हवेत फिरा.
उदासी दोन आठवडे राहिली तर डॉक्टरांशी किंवा आमच्या समुपदेशकांशी बोला.`,
          ),
        },
        {
          id: 5,
          name: words('Fear of birth', 'प्रसव का डर', 'પ્રસૂતિનો ડર', 'बाळंतपणाची भीती'),
          icons: ['heart-hands-medium', 'lotus'],
          solution: words(
            `Fear becomes smaller when it gets answers.
- Write your questions down and take them to the next appointment.
- Practise the long breath out each evening. It is the one that you will need.`,
            `जवाब मिलने पर डर कम हो जाता है।
- अपने सवाल लिख लें और अगली जाँच में साथ ले जाएँ।
- हर शाम लंबी साँस छोड़ने का अभ्यास करें। प्रसव में यही काम आएगी।`,
            `જવાબ મળે એટલે ડર ઓછો થાય છે.
- તમારા પ્રશ્નો લખી રાખો અને આગલી તપાસ વખતે સાથે લઈ જાઓ.
- રોજ સાંજે લાંબો શ્વાસ છોડવાનો અભ્યાસ કરો. પ્રસૂતિમાં એ જ કામ આવશે.`,
            `उत्तरे मिळाली की भीती कमी होते.
- तुमचे प्रश्न लिहून ठेवा आणि पुढच्या तपासणीला सोबत न्या.
- रोज संध्याकाळी दीर्घ श्वास सोडण्याचा सराव करा. बाळंतपणात तोच उपयोगी पडेल.`,
          ),
        },
      ],
    },
  ],
  planner: [
    {
      title: 'PHYSICAL DISCOMFORT',
      name: BODY,
      problems: [
        {
          id: 11,
          name: words('Irregular periods', 'अनियमित माहवारी', 'અનિયમિત માસિક', 'अनियमित पाळी'),
          icons: ['spiral-calendar', 'cherry-blossom'],
          solution: words(
            `Sleep, weight and stress all speak to your cycle.
- Keep a calendar for three months.
- Eat at regular hours and walk daily.
See a doctor when your cycle is shorter than 21 or longer than 35 days.`,
            `नींद, वज़न और तनाव, तीनों का असर माहवारी पर पड़ता है।
- तीन महीने तक तारीख़ें लिखती रहें।
- समय पर खाएँ और रोज़ टहलें।
चक्र 21 दिन से छोटा या 35 दिन से लंबा हो तो डॉक्टर से मिलें।`,
            `ઊંઘ, વજન અને તણાવ, ત્રણેયની અસર માસિક પર પડે છે.
- ત્રણ મહિના સુધી તારીખો નોંધતાં રહો.
- સમયસર જમો અને રોજ ચાલો.
ચક્ર 21 દિવસથી ટૂંકું કે 35 દિવસથી લાંબું હોય તો ડૉક્ટરને મળો.`,
            `झोप, वजन आणि ताण या तिन्हींचा पाळीवर परिणाम होतो.
- तीन महिने तारखा नोंदवत राहा.
- वेळेवर जेवा आणि रोज चाला.
चक्र 21 दिवसांपेक्षा लहान किंवा 35 दिवसांपेक्षा मोठे असेल तर डॉक्टरांना भेटा.`,
          ),
        },
        {
          id: 12,
          name: words('Tiredness', 'थकान', 'થાક', 'थकवा'),
          icons: ['sleepy-face', 'leafy-green'],
          solution: words(
            `Have your iron, vitamin D and thyroid checked before you conceive.
- Go to bed half an hour earlier for a week.`,
            `गर्भधारण से पहले आयरन, विटामिन डी और थायरॉइड की जाँच करा लें।
- एक हफ़्ते तक आधा घंटा जल्दी सोएँ।`,
            `ગર્ભધારણ પહેલાં આયર્ન, વિટામિન ડી અને થાઇરોઇડની તપાસ કરાવી લો.
- એક અઠવાડિયું અડધો કલાક વહેલાં સૂઓ.`,
            `गर्भधारणेपूर्वी लोह, व्हिटॅमिन डी आणि थायरॉइडची तपासणी करून घ्या.
- आठवडाभर अर्धा तास लवकर झोपा.`,
          ),
        },
      ],
    },
    {
      title: 'EMOTIONAL CHALLENGES',
      name: MIND,
      problems: [
        {
          id: 13,
          name: words('When it takes time', 'जब समय लगे', 'સમય લાગે ત્યારે', 'वेळ लागतो तेव्हा'),
          icons: ['hourglass-not-done', 'two-hearts'],
          solution: words(
            `For most couples it takes several months. That is normal, and nobody's fault.
- Plan evenings together that have nothing to do with a baby.
After a year without success, or after six months if you are over 35, see a doctor together.`,
            `ज़्यादातर दंपतियों को कई महीने लगते हैं। यह सामान्य है, इसमें किसी का दोष नहीं।
- कुछ शामें साथ बिताएँ जिनमें बच्चे की बात न हो।
एक साल बाद, या उम्र 35 से ऊपर हो तो छह महीने बाद, दोनों साथ डॉक्टर से मिलें।`,
            `મોટા ભાગનાં દંપતીઓને થોડા મહિના લાગે છે. એ સામાન્ય છે, એમાં કોઈનો વાંક નથી.
- કેટલીક સાંજ સાથે એવી ગાળો જેમાં બાળકની વાત ન હોય.
એક વર્ષ પછી, અથવા ઉંમર 35થી વધુ હોય તો છ મહિના પછી, બંને સાથે ડૉક્ટરને મળો.`,
            `बहुतेक जोडप्यांना काही महिने लागतात. हे सामान्य आहे, यात कुणाचाही दोष नाही.
- बाळाचा विषय न काढता काही संध्याकाळी एकत्र घालवा.
वर्षभरानंतर, किंवा वय 35 पेक्षा जास्त असल्यास सहा महिन्यांनंतर, दोघेही डॉक्टरांना भेटा.`,
          ),
        },
      ],
    },
  ],
};
