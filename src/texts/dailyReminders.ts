/*
 * Builds the baby's morning messages for four languages, each with a title and three sets of
 * seven: for a day not begun, partly done and all done. The helper week turns a set into keyed
 * entries, which are spread into the language's flat table beside baby_calling, and defineTexts
 * makes getString from the whole. That gives 22 keys a language, 3 times 7 and the title. A key is
 * put together from the kind and the day, so searching for a full key such as
 * partial_notification_wed finds no definition here; look for the kind passed to week instead.
 */
import { defineTexts } from '.';

/**
 * The place of a day in this list picks its text: for 'undone', 'tue' has index 2, so
 * undone_notification_tue gets the third text, the one about a few minutes with her. Moving a day
 * here without moving the texts in all twelve sets would shift messages to other days, and the
 * compiler would not notice. Sunday stands first, which is also how Date.getDay counts, from 0 for
 * Sunday to 6 for Saturday. The as const keeps the seven names as literal types; without it the
 * key type in week would widen to any string after the kind, and a misspelt day would pass.
 */
const weekdays = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'] as const;
/**
 * A tuple of exactly seven, so that a set with a text too few or too many does not compile; a
 * plain string array would let a missing Saturday through, and its key would hold undefined. The
 * length is all it can check, not whether the texts are in order. In week, Object.fromEntries
 * knows its keys only as strings, so the cast there restores the exact names. The compiler does
 * not compare the cast with the keys really built: the pattern with _notification_ is written
 * twice, once for the value and once for the type, and both must change together.
 */
type Week = readonly [string, string, string, string, string, string, string];

/** From Sunday on. */
const week = <Kind extends string>(kind: Kind, texts: Week) =>
  Object.fromEntries(weekdays.map((day, i) => [`${kind}_notification_${day}`, texts[i]])) as Record<
    `${Kind}_notification_${(typeof weekdays)[number]}`,
    string
  >;

/**
 * What the baby says in the morning. A reminder comes again every day until the next one is set: no text may be wrong
 * on the day after.
 */
export const { getString } = defineTexts({
  english: {
    baby_calling: 'Baby Calling',
    ...week('undone', [
      'Mumma, our day is waiting. Shall we begin together?',
      'Good morning, Mumma! I am ready for the first activity.',
      'Mumma, a few minutes with you make my whole day.',
      'I can hear you, Mumma. Will you spend a little time with me?',
      'Mumma, your voice is my favourite sound. Shall we start?',
      'A new day, Mumma! Let us learn something lovely together.',
      'Mumma, we grow a little every day. Come, let us go on together.',
    ]),
    ...week('partial', [
      'What a beautiful beginning, Mumma! Shall we do the rest?',
      'I loved what we did, Mumma. What comes next?',
      'There is more for us today, Mumma. I am with you.',
      'Mumma, shall we go on from where we stopped?',
      'Small steps, Mumma. One more activity together?',
      'You have begun so well, Mumma. Let us go on.',
      'Mumma, the rest of our day is waiting for you.',
    ]),
    ...week('alldone', [
      'Thank you for our time together, Mumma. I loved it!',
      'Mumma, you did everything for us. I feel so loved.',
      'Our time together makes me happy, Mumma. Thank you!',
      'You take such good care of us, Mumma. I am proud of you.',
      'Thank you, Mumma. Your voice stays with me all day.',
      'You did it all, Mumma! Drink some water and smile.',
      'What lovely moments we shared, Mumma. I look forward to more.',
    ]),
  },
  hindi: {
    baby_calling: 'बेबी कॉलिंग',
    ...week('undone', [
      'माँ, आज का दिन हमारा इंतज़ार कर रहा है। साथ में शुरू करें?',
      'सुप्रभात माँ! पहली गतिविधि के लिए मैं तैयार हूँ।',
      'माँ, आपके साथ के कुछ पल मेरा पूरा दिन सुंदर बना देते हैं।',
      'माँ, मुझे आपकी आवाज़ सुनाई देती है। थोड़ा समय मेरे साथ बिताएँगी?',
      'माँ, आपकी आवाज़ मुझे सबसे प्यारी है। चलिए, शुरू करें?',
      'नया दिन आया है माँ! चलिए, साथ में कुछ प्यारा सीखें।',
      'माँ, हर दिन हम थोड़ा और आगे बढ़ते हैं। आइए, आज भी साथ चलें।',
    ]),
    ...week('partial', [
      'कितनी सुंदर शुरुआत, माँ! बाकी भी साथ में करें?',
      'माँ, जो हमने किया वह मुझे बहुत अच्छा लगा। अब आगे क्या है?',
      'आज हमारे लिए और भी है माँ। मैं आपके साथ हूँ।',
      'माँ, जहाँ रुके थे वहीं से आगे बढ़ें?',
      'छोटे-छोटे कदम, माँ। एक और गतिविधि साथ में करें?',
      'आपने बहुत अच्छी शुरुआत की है माँ। चलिए, आगे बढ़ते हैं।',
      'माँ, हमारे दिन का बाकी हिस्सा भी आपका इंतज़ार कर रहा है।',
    ]),
    ...week('alldone', [
      'साथ बिताए समय के लिए धन्यवाद, माँ। मुझे बहुत अच्छा लगा!',
      'माँ, आपने हमारे लिए सब कुछ किया। मुझे आपका प्यार महसूस होता है।',
      'माँ, आपके साथ का समय मुझे खुशी देता है। धन्यवाद!',
      'माँ, आप हमारा कितना ध्यान रखती हैं। मुझे आप पर गर्व है।',
      'धन्यवाद माँ। आपकी आवाज़ दिन भर मेरे साथ रहती है।',
      'आपने सब पूरा किया, माँ! अब थोड़ा पानी पीजिए और मुस्कुराइए।',
      'कितने प्यारे पल साथ बिताए, माँ। ऐसे और पलों का मुझे इंतज़ार है।',
    ]),
  },
  gujarati: {
    baby_calling: 'બેબી કૉલિંગ',
    ...week('undone', [
      'મમ્મી, આજનો દિવસ આપણી રાહ જુએ છે. સાથે શરૂ કરીએ?',
      'સુપ્રભાત મમ્મી! પહેલી પ્રવૃત્તિ માટે હું તૈયાર છું.',
      'મમ્મી, તમારી સાથેની થોડી પળો મારો આખો દિવસ સુંદર બનાવી દે છે.',
      'મમ્મી, મને તમારો અવાજ સંભળાય છે. થોડો સમય મારી સાથે વિતાવશો?',
      'મમ્મી, તમારો અવાજ મને સૌથી વહાલો છે. ચાલો, શરૂ કરીએ?',
      'નવો દિવસ આવ્યો, મમ્મી! ચાલો, સાથે કંઈક મજાનું શીખીએ.',
      'મમ્મી, દરરોજ આપણે થોડાં વધુ આગળ વધીએ છીએ. ચાલો, આજે પણ સાથે.',
    ]),
    ...week('partial', [
      'કેટલી સુંદર શરૂઆત, મમ્મી! બાકીનું પણ સાથે કરીએ?',
      'મમ્મી, આપણે જે કર્યું તે મને ખૂબ ગમ્યું. હવે આગળ શું છે?',
      'આજે આપણા માટે હજી બીજું પણ છે, મમ્મી. હું તમારી સાથે છું.',
      'મમ્મી, જ્યાં અટક્યાં હતાં ત્યાંથી આગળ વધીએ?',
      'નાનાં નાનાં પગલાં, મમ્મી. હજી એક પ્રવૃત્તિ સાથે કરીએ?',
      'તમે ખૂબ સારી શરૂઆત કરી છે, મમ્મી. ચાલો, આગળ વધીએ.',
      'મમ્મી, આપણા દિવસનો બાકીનો ભાગ પણ તમારી રાહ જુએ છે.',
    ]),
    ...week('alldone', [
      'સાથે વિતાવેલા સમય માટે આભાર, મમ્મી. મને ખૂબ ગમ્યું!',
      'મમ્મી, તમે આપણા માટે બધું જ કર્યું. મને તમારો પ્રેમ અનુભવાય છે.',
      'મમ્મી, તમારી સાથેનો સમય મને ખુશી આપે છે. આભાર!',
      'મમ્મી, તમે આપણું કેટલું ધ્યાન રાખો છો. મને તમારા પર ગર્વ છે.',
      'આભાર, મમ્મી. તમારો અવાજ આખો દિવસ મારી સાથે રહે છે.',
      'તમે બધું પૂરું કર્યું, મમ્મી! હવે થોડું પાણી પીઓ અને સ્મિત કરો.',
      'કેટલી વહાલી પળો સાથે માણી, મમ્મી. આવી બીજી પળોની મને રાહ છે.',
    ]),
  },
  marathi: {
    baby_calling: 'बेबी कॉलिंग',
    ...week('undone', [
      'आई, आजचा दिवस आपली वाट पाहतोय. एकत्र सुरुवात करूया?',
      'सुप्रभात आई! पहिल्या उपक्रमासाठी मी तयार आहे.',
      'आई, तुझ्यासोबतचे काही क्षण माझा सगळा दिवस सुंदर करतात.',
      'आई, मला तुझा आवाज ऐकू येतो. थोडा वेळ माझ्यासोबत घालवशील?',
      'आई, तुझा आवाज मला सगळ्यात जास्त आवडतो. सुरू करूया?',
      'नवा दिवस आला, आई! चल, एकत्र काहीतरी छान शिकूया.',
      'आई, रोज आपण थोडं थोडं पुढे जातो. आजही सोबत जाऊया.',
    ]),
    ...week('partial', [
      'किती सुंदर सुरुवात, आई! उरलेलंही एकत्र करूया?',
      'आई, आपण जे केलं ते मला खूप आवडलं. आता पुढे काय?',
      'आज आपल्यासाठी अजूनही काही आहे, आई. मी तुझ्यासोबत आहे.',
      'आई, जिथे थांबलो होतो तिथून पुढे जाऊया?',
      'छोटी छोटी पावलं, आई. आणखी एक उपक्रम एकत्र करूया?',
      'तू खूप छान सुरुवात केलीस, आई. चल, पुढे जाऊया.',
      'आई, आपल्या दिवसाचा उरलेला भागही तुझी वाट पाहतोय.',
    ]),
    ...week('alldone', [
      'एकत्र घालवलेल्या वेळेसाठी धन्यवाद, आई. मला खूप आवडलं!',
      'आई, तू आपल्यासाठी सगळं केलंस. मला तुझं प्रेम जाणवतं.',
      'आई, तुझ्यासोबतचा वेळ मला आनंद देतो. धन्यवाद!',
      'आई, तू आपली किती काळजी घेतेस. मला तुझा अभिमान वाटतो.',
      'धन्यवाद, आई. तुझा आवाज दिवसभर माझ्यासोबत असतो.',
      'तू सगळं पूर्ण केलंस, आई! आता थोडं पाणी पी आणि हस.',
      'किती गोड क्षण आपण घालवले, आई. अशा आणखी क्षणांची मला ओढ आहे.',
    ]),
  },
});
