import { defineTexts } from '.';

/** Notices and questions about her course and her account, and the ways to reach us. */
export const { getString } = defineTexts({
  english: {
    okay: 'Okay',

    partner_title: 'Parent request',
    partner_text:
      'You have received the request for accessing the Dodador course. Kindly "Accept" or "Decline" the request.',
    accept: 'Accept',
    decline: 'Decline',

    app_com_head_one_pregnant: 'Your pregnancy course is complete.',
    app_com_head_two_pregnant: 'Thank you for letting us be part of it.',
    app_com_head_three_pregnant: 'How would you like to tell us about it?',
    app_com_option_one_pregnant: 'Write to us on WhatsApp',
    app_com_option_two_pregnant: 'Rate the app in the store',
    app_com_option_three_pregnant: 'Write a review on the web',
    app_com_head_one_planner: 'Your 90-day course is complete.\nWhat comes next?',
    app_com_option_one_planner: 'I am pregnant',
    app_com_option_three_planner: 'I am still planning',

    chat_with_us: 'A question or a worry? We are glad to help.',
  },
  hindi: {
    okay: 'ठीक है',

    partner_title: 'पार्टनर का अनुरोध',
    partner_text: 'आपको Dodador कोर्स से जुड़ने का अनुरोध मिला है। कृपया इसे "स्वीकार करें" या "अस्वीकार करें"।',
    accept: 'स्वीकार करें',
    decline: 'अस्वीकार करें',

    app_com_head_one_pregnant: 'आपका गर्भावस्था का कोर्स पूरा हुआ।',
    app_com_head_two_pregnant: 'इस सफ़र में हमें साथ रखने के लिए धन्यवाद।',
    app_com_head_three_pregnant: 'आप अपना अनुभव कैसे बताना चाहेंगी?',
    app_com_option_one_pregnant: 'WhatsApp पर हमें लिखें',
    app_com_option_two_pregnant: 'स्टोर में ऐप को रेटिंग दें',
    app_com_option_three_pregnant: 'वेब पर अपनी राय लिखें',
    app_com_head_one_planner: 'आपकी तैयारी के 90 दिन पूरे हुए।\nअब आगे कैसे बढ़ें?',
    app_com_option_one_planner: 'मैं गर्भवती हूँ',
    app_com_option_three_planner: 'अभी तैयारी जारी है',

    chat_with_us: 'कोई सवाल या चिंता है? हम ख़ुशी से मदद करेंगे।',
  },
  gujarati: {
    okay: 'બરાબર',

    partner_title: 'પાર્ટનરની વિનંતી',
    partner_text: 'તમને Dodador કોર્સમાં જોડાવાની વિનંતી મળી છે. કૃપા કરીને "સ્વીકારો" અથવા "નકારો".',
    accept: 'સ્વીકારો',
    decline: 'નકારો',

    app_com_head_one_pregnant: 'તમારો ગર્ભાવસ્થાનો કોર્સ પૂરો થયો.',
    app_com_head_two_pregnant: 'આ સફરમાં અમને સાથે રાખવા બદલ આભાર.',
    app_com_head_three_pregnant: 'તમારો અનુભવ અમને કેવી રીતે જણાવશો?',
    app_com_option_one_pregnant: 'WhatsApp પર અમને લખો',
    app_com_option_two_pregnant: 'સ્ટોરમાં એપને રેટિંગ આપો',
    app_com_option_three_pregnant: 'વેબ પર તમારો અભિપ્રાય લખો',
    app_com_head_one_planner: 'તૈયારીના તમારા 90 દિવસ પૂરા થયા.\nહવે આગળ કેવી રીતે વધીએ?',
    app_com_option_one_planner: 'હું ગર્ભવતી છું',
    app_com_option_three_planner: 'હજી તૈયારી ચાલુ છે',

    chat_with_us: 'કોઈ પ્રશ્ન કે ચિંતા છે? અમે ખુશીથી મદદ કરીશું.',
  },
  marathi: {
    okay: 'ठीक आहे',

    partner_title: 'पार्टनरची विनंती',
    partner_text: 'तुम्हाला Dodador कोर्समध्ये सामील होण्याची विनंती मिळाली आहे. कृपया ती "स्वीकारा" किंवा "नाकारा".',
    accept: 'स्वीकारा',
    decline: 'नाकारा',

    app_com_head_one_pregnant: 'तुमचा गरोदरपणाचा कोर्स पूर्ण झाला.',
    app_com_head_two_pregnant: 'या प्रवासात आम्हाला सोबत घेतल्याबद्दल धन्यवाद.',
    app_com_head_three_pregnant: 'तुमचा अनुभव तुम्हाला कसा सांगायला आवडेल?',
    app_com_option_one_pregnant: 'WhatsApp वर आम्हाला लिहा',
    app_com_option_two_pregnant: 'स्टोअरमध्ये ॲपला रेटिंग द्या',
    app_com_option_three_pregnant: 'वेबवर तुमचा अभिप्राय लिहा',
    app_com_head_one_planner: 'तयारीचे तुमचे 90 दिवस पूर्ण झाले.\nआता पुढे कसे जाऊया?',
    app_com_option_one_planner: 'मी गरोदर आहे',
    app_com_option_three_planner: 'अजून तयारी सुरू आहे',

    chat_with_us: 'काही प्रश्न किंवा काळजी आहे? आम्ही आनंदाने मदत करू.',
  },
});
