import { defineTexts } from '.';

/** The schedules of the daily yoga and the weekly expert classes. */
export const { getString } = defineTexts({
  english: {
    how_to_attend: 'How to attend the class?',
    yoga_header_one: 'Eat light, and leave two hours between your meal and the class.',
    yoga_header_two: 'Spread your mat where you have room and fresh air, and keep water near.',
    yoga_header_three: 'The class opens 15 minutes early. Tap “Click to Join” and greet your teacher.',
    yoga_header_four: 'Do only what feels good. Rest whenever your body asks for it.',
    weekly_header_one: 'The class opens 15 minutes early. Tap “Click to Join” to take your seat.',
    weekly_header_two: 'Keep your questions ready: the expert answers them at the end.',
    watch_video_text: 'See how it works, or ask us',
    declaration_button: 'I agree',
  },
  hindi: {
    how_to_attend: 'क्लास कैसे अटेंड करें?',
    yoga_header_one: 'हल्का खाएँ, और खाने व क्लास के बीच दो घंटे का अंतर रखें।',
    yoga_header_two: 'खुली और हवादार जगह पर मैट बिछाएँ, और पास में पानी रखें।',
    yoga_header_three: 'क्लास 15 मिनट पहले खुल जाती है। “Click to Join” दबाकर अपनी शिक्षिका से मिलें।',
    yoga_header_four: 'उतना ही करें जितना अच्छा लगे। शरीर कहे तो आराम करें।',
    weekly_header_one: 'क्लास 15 मिनट पहले खुल जाती है। “Click to Join” दबाकर जुड़ जाएँ।',
    weekly_header_two: 'अपने सवाल तैयार रखें: विशेषज्ञ आख़िर में उनके जवाब देते हैं।',
    watch_video_text: 'वीडियो में देखें, या हमसे पूछें',
    declaration_button: 'मैं सहमत हूँ',
  },
  gujarati: {
    how_to_attend: 'ક્લાસ કેવી રીતે અટેન્ડ કરવો?',
    yoga_header_one: 'હળવું જમો, અને જમવા તથા ક્લાસ વચ્ચે બે કલાકનો સમય રાખો.',
    yoga_header_two: 'ખુલ્લી અને હવાદાર જગ્યાએ મેટ પાથરો, અને પાસે પાણી રાખો.',
    yoga_header_three: 'ક્લાસ 15 મિનિટ વહેલો ખૂલે છે. “Click to Join” દબાવીને તમારાં શિક્ષિકાને મળો.',
    yoga_header_four: 'જેટલું સારું લાગે એટલું જ કરો. શરીર કહે ત્યારે આરામ કરો.',
    weekly_header_one: 'ક્લાસ 15 મિનિટ વહેલો ખૂલે છે. “Click to Join” દબાવીને જોડાઈ જાઓ.',
    weekly_header_two: 'તમારા સવાલો તૈયાર રાખો: નિષ્ણાત છેલ્લે તેના જવાબ આપે છે.',
    watch_video_text: 'વીડિયોમાં જુઓ, કે અમને પૂછો',
    declaration_button: 'હું સંમત છું',
  },
  marathi: {
    how_to_attend: 'क्लास कसा अटेंड करावा?',
    yoga_header_one: 'हलके खा, आणि जेवण व क्लास यांच्यात दोन तासांचे अंतर ठेवा.',
    yoga_header_two: 'मोकळ्या, हवेशीर जागी मॅट अंथरा, आणि जवळ पाणी ठेवा.',
    yoga_header_three: 'क्लास 15 मिनिटे आधी उघडतो. “Click to Join” दाबून तुमच्या शिक्षिकांना भेटा.',
    yoga_header_four: 'जेवढे छान वाटेल तेवढेच करा. शरीर सांगेल तेव्हा विश्रांती घ्या.',
    weekly_header_one: 'क्लास 15 मिनिटे आधी उघडतो. “Click to Join” दाबून सहभागी व्हा.',
    weekly_header_two: 'तुमचे प्रश्न तयार ठेवा: तज्ज्ञ शेवटी त्यांची उत्तरे देतात.',
    watch_video_text: 'व्हिडिओत पहा, किंवा आम्हाला विचारा',
    declaration_button: 'मला मान्य आहे',
  },
});
