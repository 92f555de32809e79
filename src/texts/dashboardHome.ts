import { defineTexts } from '.';

/** The second home screen. */
export const { getString, getLangString } = defineTexts({
  english: {
    select_language: 'Choose your language',
    usp_message: 'Everything for you and your baby, every day',
    usp_message_planner: 'Everything for a healthy start, every day',
    tools_pregnant: 'Pregnancy tools',
    tools_planner: 'Planning tools',
    more_tools: 'All tools',
    growth_info: 'About length and weight',
    weightInfoTextOne: 'Dear mom,',
    weightInfoTextTwo:
      'Your baby growth may differ from the estimates we provide, and that is normal. Trust the journey!',
    choose_qualities: 'Choose qualities for your baby',
    select_quality_val: 'Please choose at least one quality',
    done: 'Done',
    parenting_front_text_one:
      'We stay with you after the birth too: Kindora brings daily activities for your child.',
    parenting_code_label: 'Your gift code:',
    parenting_note_one: 'Your complimentary one-year activity package of Kindora app is ready.',
    parenting_note_two: "Activate after your baby's birth.",
    parenting_note_three: 'Install the Kindora app.',
    parenting_note_four:
      'Log in with this mobile number {{number}} to start using your package post delivery.',
    parenting_note_five: 'Click Here to Download App ',
    parenting_note_six:
      'After delivery, you can use our parenting solution "Kindora App" for proper guidance and activity-based solutions for parenting.',
  },
  hindi: {
    select_language: 'अपनी भाषा चुनें',
    usp_message: 'आपके और आपके शिशु के लिए सब कुछ, हर दिन',
    usp_message_planner: 'सेहतमंद शुरुआत के लिए सब कुछ, हर दिन',
    tools_pregnant: 'गर्भावस्था के टूल्स',
    tools_planner: 'प्लानिंग के टूल्स',
    more_tools: 'सभी टूल्स',
    growth_info: 'लंबाई और वज़न के बारे में',
    weightInfoTextOne: 'प्यारी माँ,',
    weightInfoTextTwo:
      'एप मे दिए गए आकार और वजन केवल वैश्विक मानकों पर आधारित हैं। आपके बच्चे का विकास इससे अलग हो सकता है, और यह पूरी तरह सामान्य है। मातृत्व की यात्रा का आनंद लें।',
    choose_qualities: 'अपने शिशु के लिए गुण चुनें',
    select_quality_val: 'कृपया कम से कम एक गुण चुनें',
    done: 'हो गया',
    parenting_front_text_one: 'जन्म के बाद भी हम आपके साथ हैं: Kindora में आपके बच्चे के लिए रोज़ नई गतिविधियाँ मिलती हैं।',
    parenting_code_label: 'आपका गिफ़्ट कोड:',
    parenting_note_one: 'आपका Kindora ऐप का एक साल का निःशुल्क एक्टिविटी पैकेज तैयार है।',
    parenting_note_two: 'अपने बच्चे के जन्म के बाद इसे एक्टिवेट करें।',
    parenting_note_three: 'Kindora ऐप इंस्टॉल करें।',
    parenting_note_four:
      'डिलीवरी के बाद, इसी मोबाइल नंबरसे  {{number}} Kindora एपमें लॉग इन करें और अपने पैकेज का उपयोग शुरू करें।',
    parenting_note_five: 'ऐप डाउनलोड करने के लिए यहां क्लिक करें',
    parenting_note_six:
      'बच्चे के जन्म के बाद, आप पेरेंटिंग के उचित मार्गदर्शन और बच्चे के उम्र के अनुसार की एक्टिविटी के लिए हमारे दूसरे एप "Kindora" का उपयोग कर सकते हैं।',
  },
  gujarati: {
    select_language: 'તમારી ભાષા પસંદ કરો',
    usp_message: 'તમારા અને તમારા બાળક માટે બધું જ, દરરોજ',
    usp_message_planner: 'તંદુરસ્ત શરૂઆત માટે બધું જ, દરરોજ',
    tools_pregnant: 'ગર્ભાવસ્થાનાં ટૂલ્સ',
    tools_planner: 'પ્લાનિંગનાં ટૂલ્સ',
    more_tools: 'બધાં ટૂલ્સ',
    growth_info: 'લંબાઈ અને વજન વિશે',
    weightInfoTextOne: 'વ્હાલી માં,',
    weightInfoTextTwo:
      'એપમાં આપેલ ઊંચાઈ અને વજન માત્ર વૈશ્વિક માનકો પ્રમાણે છે. તમારા બાળકનો વિકાસ અલગ હોઈ શકે છે, જે સંપૂર્ણપણે સામાન્ય છે. માતૃત્વની  યાત્રાની મજા માણો.',
    choose_qualities: 'તમારા બાળક માટે ગુણો પસંદ કરો',
    select_quality_val: 'કૃપા કરીને ઓછામાં ઓછો એક ગુણ પસંદ કરો',
    done: 'થઈ ગયું',
    parenting_front_text_one: 'જન્મ પછી પણ અમે તમારી સાથે છીએ: Kindora માં તમારા બાળક માટે રોજ નવી પ્રવૃત્તિઓ મળે છે.',
    parenting_code_label: 'તમારો ગિફ્ટ કોડ:',
    parenting_note_one: 'આપનું Kindora એપ્લિકેશનું એક વર્ષનું કોમ્પ્લિમેન્ટરી એકટીવિટી પેકેજ તૈયાર છે.',
    parenting_note_two: 'તમારા બાળકના જન્મ પછી એક્ટિવેટ કરશો.',
    parenting_note_three: 'Kindora એપ્લિકેશન ઇન્સ્ટોલ કરો.',
    parenting_note_four:
      'ડિલીવરી પછી, આજ મોબાઇલ નંબર {{number}} થી Kindora એપમાં લોગ ઇન કરી પેકેજનો ઉપયોગ શરૂ કરો.',
    parenting_note_five: 'એપ ડાઉનલોડ કરવા માટે અહીં ક્લિક કરો',
    parenting_note_six:
      'બાળકના જન્મ પછી, તમે અમારી બીજી એપ્લિકેશન “Kindora” નો ઉપયોગ કરી, બાળકની ઉમર અનુસાર દરરોજ અલગ અલગ એક્ટિવિટીઝ મેળવી શકો છો.',
  },
  marathi: {
    select_language: 'तुमची भाषा निवडा',
    usp_message: 'तुमच्यासाठी आणि तुमच्या बाळासाठी सर्व काही, दररोज',
    usp_message_planner: 'निरोगी सुरुवातीसाठी सर्व काही, दररोज',
    tools_pregnant: 'गरोदरपणाची टूल्स',
    tools_planner: 'प्लॅनिंगची टूल्स',
    more_tools: 'सर्व टूल्स',
    growth_info: 'लांबी आणि वजनाविषयी',
    weightInfoTextOne: 'प्रिय आई,',
    weightInfoTextTwo:
      'एपमध्ये दिलेली उंची आणि वजन केवळ जागतिक मानकांनुसार आहे. तुमच्या बाळाचा विकास वेगळा असू शकतो, जो पूर्णपणे सामान्य आहे. मातृत्वाच्या प्रवासाचा आनंद घ्या.',
    choose_qualities: 'तुमच्या बाळासाठी गुण निवडा',
    select_quality_val: 'कृपया किमान एक गुण निवडा',
    done: 'झाले',
    parenting_front_text_one:
      'जन्मानंतरही आम्ही तुमच्यासोबत आहोत: Kindora मध्ये तुमच्या बाळासाठी रोज नवे उपक्रम मिळतात.',
    parenting_code_label: 'तुमचा गिफ्ट कोड:',
    parenting_note_one: 'Kindora अॅप का एक वर्षाच फ्री एक्टिविटी पॅकेज तयार आहे.',
    parenting_note_two: 'आपल्या मुलांचा जन्म नंतर एक्टिवेट करा.',
    parenting_note_three: 'Kindora अॅप इंस्टॉल करा.',
    parenting_note_four:
      ' डिलीवरी नंतर, याच मोबाइल नंबर {{number}}  Kindora एप मध्ये लॉग इन करा आणि आपल्या पॅकेजचा उपयोग सुरू करा.',
    parenting_note_five: 'ॲप डाउनलोड करण्यासाठी येथे क्लिक करा',
    parenting_note_six:
      'बाळाच्या जन्मानंतर, संगोपनाचे योग्य मार्गदर्शन आणि बाळाच्या वयानुसार उपक्रम मिळवण्यासाठी तुम्ही आमचे "Kindora" ॲप वापरू शकता.',
  },
});
