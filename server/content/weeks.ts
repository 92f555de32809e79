/*
 * Tells what the weeks of a pregnancy bring, as ten stages with a short title and one sentence
 * each. The list is plain data, built once when the module loads. Each title and text goes through
 * words, which takes English, Hindi, Gujarati and Marathi in that order. All four are plain
 * strings, so the compiler can't notice two languages that have changed places; a new stage has to
 * keep the order by hand.
 */
import { words, type Words } from './words';

/**
 * A stage has a first week but no last one: it ends where the next begins. The starts rise through
 * the list in steps of four, from 1 to 37, with no two alike. Week 23 lies between the starts 21
 * and 25, so it belongs to the stage from 21; nothing follows 37, so that stage also covers week
 * 40 and later. A stage added at 7 would shorten the one from 5 to the weeks 5 and 6, without any
 * change to that entry.
 */
type Stage = { from: number; title: Words; text: Words };

/** What happens in the weeks from `from` on. */
export const STAGES: Stage[] = [
  {
    from: 1,
    title: words('A new beginning', 'एक नई शुरुआत', 'એક નવી શરૂઆત', 'एक नवी सुरुवात'),
    text: words(
      'Everything is being prepared, quietly and well.',
      'सब कुछ चुपचाप और सुंदर ढंग से तैयार हो रहा है।',
      'બધું ચૂપચાપ અને સરસ રીતે તૈયાર થઈ રહ્યું છે.',
      'सगळे शांतपणे आणि छान तयार होत आहे.',
    ),
  },
  {
    from: 5,
    title: words('The heart begins to beat', 'दिल धड़कने लगा', 'હૃદય ધબકવા લાગ્યું', 'हृदय धडधडू लागले'),
    text: words(
      'Small, fast and very determined.',
      'छोटा, तेज़ और पूरे इरादे के साथ।',
      'નાનું, ઝડપી અને મક્કમ.',
      'छोटे, वेगवान आणि ठाम.',
    ),
  },
  {
    from: 9,
    title: words('Fingers and toes', 'उँगलियाँ बन रही हैं', 'આંગળીઓ બની રહી છે', 'बोटे तयार होत आहेत'),
    text: words(
      'Your baby can already make a fist.',
      'आपका शिशु अब मुट्ठी बाँध सकता है।',
      'તમારું બાળક હવે મુઠ્ઠી વાળી શકે છે.',
      'तुमचे बाळ आता मूठ वळू शकते.',
    ),
  },
  {
    from: 13,
    title: words('Turning and stretching', 'करवटें और अंगड़ाई', 'પડખાં ફેરવે, આળસ મરડે', 'कुशी बदलणे आणि आळोखेपिळोखे'),
    text: words(
      'The tiredness goes, and your strength comes back.',
      'थकान कम होती है और ताक़त लौट आती है।',
      'થાક ઓછો થાય છે અને તાકાત પાછી આવે છે.',
      'थकवा कमी होतो आणि ताकद परत येते.',
    ),
  },
  {
    from: 17,
    title: words('The first kicks', 'पहली हलचल', 'પહેલો ફરકાટ', 'पहिली हालचाल'),
    text: words(
      'Soft as a butterfly at first.',
      'शुरू में तितली जैसी कोमल।',
      'શરૂઆતમાં પતંગિયા જેવો કોમળ.',
      'सुरुवातीला फुलपाखरासारखी हळुवार.',
    ),
  },
  {
    from: 21,
    title: words('Your voice arrives', 'आपकी आवाज़ पहुँचती है', 'તમારો અવાજ પહોંચે છે', 'तुमचा आवाज पोहोचतो'),
    text: words(
      'Read, sing, talk: somebody is listening.',
      'पढ़िए, गाइए, बातें कीजिए: कोई सुन रहा है।',
      'વાંચો, ગાઓ, વાતો કરો: કોઈ સાંભળે છે.',
      'वाचा, गा, बोला: कुणीतरी ऐकत आहे.',
    ),
  },
  {
    from: 25,
    title: words('Eyes open', 'आँखें खुलती हैं', 'આંખો ખૂલે છે', 'डोळे उघडतात'),
    text: words(
      'Light shimmers through like an evening sky.',
      'रोशनी शाम के आसमान जैसी झिलमिलाती है।',
      'પ્રકાશ સાંજના આકાશ જેવો ઝળહળે છે.',
      'प्रकाश संध्याकाळच्या आभाळासारखा झिरपतो.',
    ),
  },
  {
    from: 29,
    title: words('Growing fast', 'तेज़ी से बढ़त', 'ઝડપી વિકાસ', 'वेगाने वाढ'),
    text: words(
      'Eat little and often, and rest on your side.',
      'थोड़ा-थोड़ा खाइए और करवट लेकर आराम कीजिए।',
      'થોડું થોડું ખાઓ અને પડખે આરામ કરો.',
      'थोडे थोडे खा आणि कुशीवर विश्रांती घ्या.',
    ),
  },
  {
    from: 33,
    title: words('Getting into position', 'सही स्थिति में आना', 'સાચી સ્થિતિમાં આવવું', 'योग्य स्थितीत येणे'),
    text: words(
      'A good time to pack the bag.',
      'बैग तैयार करने का अच्छा समय।',
      'બેગ તૈયાર કરવાનો સારો સમય.',
      'बॅग भरायची चांगली वेळ.',
    ),
  },
  {
    from: 37,
    title: words('Ready to meet you', 'आपसे मिलने को तैयार', 'તમને મળવા તૈયાર', 'तुम्हाला भेटायला तयार'),
    text: words(
      'Any day now. You are ready, too.',
      'अब किसी भी दिन। आप भी तैयार हैं।',
      'હવે કોઈ પણ દિવસે. તમે પણ તૈયાર છો.',
      'आता कोणत्याही दिवशी. तुम्हीही तयार आहात.',
    ),
  },
];
