import { defineTexts } from '.';

/** Notices and questions about her course and her account, and the ways to reach us. */
export const { getString, getLangString } = defineTexts({
  english: {
    okay: 'Okay',

    update_title: 'Update available',
    update_text: 'A new version of the app is available. Do you want to update now?',
    update_now: 'Update Now',
    later: 'Later',

    partner_title: 'Parent request',
    partner_text:
      'You have received the request for accessing the Dodador course. Kindly "Accept" or "Decline" the request.',
    accept: 'Accept',
    decline: 'Decline',

    greeting: 'Hey {{name}}',
    app_com_head_one_pregnant: 'Your pregnancy course is complete.',
    app_com_head_two_pregnant: 'Thank you for letting us be part of it.',
    app_com_head_three_pregnant: 'How would you like to tell us about it?',
    app_com_option_one_pregnant: 'Write to us on WhatsApp',
    app_com_option_two_pregnant: 'Rate the app in the store',
    app_com_option_three_pregnant: 'Write a review on the web',
    app_com_head_one_planner: 'Your 90-day course is complete.\nHow shall we go on?',
    app_com_option_one_planner: 'I am pregnant',
    app_com_option_three_planner: 'I am still planning',
    submit: 'Submit',

    rating_title: 'Tap a star to give your\u00a0rating',
    rating_text: 'Write your review',
    send: 'Submit',
    cancel: 'Cancle',

    chat_title: 'CHAT WITH US',
    chat_with_us: 'A question or a worry? We are glad to help.',
    email: 'Email',
    call: 'Call',
  },
  hindi: {
    okay: 'ठीक है',

    update_title: 'नया अपडेट आ गया है',
    update_text: 'ऐप का नया वर्शन उपलब्ध है। क्या आप अभी अपडेट करना चाहेंगी?',
    update_now: 'अपडेट करें',
    later: 'बाद में',

    partner_title: 'पार्टनर का अनुरोध',
    partner_text: 'आपको डोडादोर कोर्स से जुड़ने का अनुरोध मिला है। कृपया इसे "स्वीकार करें" या "अस्वीकार करें"।',
    accept: 'स्वीकार करें',
    decline: 'अस्वीकार करें',

    greeting: 'नमस्ते {{name}}',
    app_com_head_one_pregnant: 'आपका गर्भावस्था का कोर्स पूरा हुआ।',
    app_com_head_two_pregnant: 'इस सफ़र में हमें साथ रखने के लिए धन्यवाद।',
    app_com_head_three_pregnant: 'आप अपना अनुभव कैसे बताना चाहेंगी?',
    app_com_option_one_pregnant: 'WhatsApp पर हमें लिखें',
    app_com_option_two_pregnant: 'स्टोर में ऐप को रेटिंग दें',
    app_com_option_three_pregnant: 'वेब पर अपनी राय लिखें',
    app_com_head_one_planner: 'आपकी तैयारी के 90 दिन पूरे हुए।\nअब आगे कैसे बढ़ें?',
    app_com_option_one_planner: 'मैं गर्भवती हूँ',
    app_com_option_three_planner: 'अभी तैयारी जारी है',
    submit: 'आगे बढ़ें',

    rating_title: 'रेटिंग देने के लिए सितारे पर टैप करें',
    rating_text: 'अपनी राय लिखें',
    send: 'भेजें',
    cancel: 'रद्द करें',

    chat_title: 'हमसे बात करें',
    chat_with_us: 'कोई सवाल या चिंता है? हम ख़ुशी से मदद करेंगे।',
    email: 'ईमेल',
    call: 'कॉल',
  },
  gujarati: {
    okay: 'બરાબર',

    update_title: 'નવું અપડેટ આવી ગયું છે',
    update_text: 'એપનું નવું વર્ઝન ઉપલબ્ધ છે. શું તમે હમણાં અપડેટ કરવા માંગો છો?',
    update_now: 'અપડેટ કરો',
    later: 'પછી',

    partner_title: 'પાર્ટનરની વિનંતી',
    partner_text: 'તમને ડોડાદોર કોર્સમાં જોડાવાની વિનંતી મળી છે. કૃપા કરીને "સ્વીકારો" અથવા "નકારો".',
    accept: 'સ્વીકારો',
    decline: 'નકારો',

    greeting: 'નમસ્તે {{name}}',
    app_com_head_one_pregnant: 'તમારો ગર્ભાવસ્થાનો કોર્સ પૂરો થયો.',
    app_com_head_two_pregnant: 'આ સફરમાં અમને સાથે રાખવા બદલ આભાર.',
    app_com_head_three_pregnant: 'તમારો અનુભવ અમને કેવી રીતે જણાવશો?',
    app_com_option_one_pregnant: 'WhatsApp પર અમને લખો',
    app_com_option_two_pregnant: 'સ્ટોરમાં એપને રેટિંગ આપો',
    app_com_option_three_pregnant: 'વેબ પર તમારો અભિપ્રાય લખો',
    app_com_head_one_planner: 'તૈયારીના તમારા 90 દિવસ પૂરા થયા.\nહવે આગળ કેવી રીતે વધીએ?',
    app_com_option_one_planner: 'હું ગર્ભવતી છું',
    app_com_option_three_planner: 'હજી તૈયારી ચાલુ છે',
    submit: 'આગળ વધો',

    rating_title: 'રેટિંગ આપવા માટે સ્ટાર પર ટેપ કરો',
    rating_text: 'તમારો અભિપ્રાય લખો',
    send: 'મોકલો',
    cancel: 'રદ કરો',

    chat_title: 'અમારી સાથે વાત કરો',
    chat_with_us: 'કોઈ પ્રશ્ન કે ચિંતા છે? અમે ખુશીથી મદદ કરીશું.',
    email: 'ઈમેલ',
    call: 'કૉલ',
  },
  marathi: {
    okay: 'ठीक आहे',

    update_title: 'नवीन अपडेट आले आहे',
    update_text: 'ॲपची नवीन आवृत्ती उपलब्ध आहे. तुम्हाला आता अपडेट करायचे आहे का?',
    update_now: 'अपडेट करा',
    later: 'नंतर',

    partner_title: 'पार्टनरची विनंती',
    partner_text: 'तुम्हाला डोडादोर कोर्समध्ये सामील होण्याची विनंती मिळाली आहे. कृपया ती "स्वीकारा" किंवा "नाकारा".',
    accept: 'स्वीकारा',
    decline: 'नाकारा',

    greeting: 'नमस्कार {{name}}',
    app_com_head_one_pregnant: 'तुमचा गर्भावस्थेचा कोर्स पूर्ण झाला.',
    app_com_head_two_pregnant: 'या प्रवासात आम्हाला सोबत घेतल्याबद्दल धन्यवाद.',
    app_com_head_three_pregnant: 'तुमचा अनुभव तुम्हाला कसा सांगायला आवडेल?',
    app_com_option_one_pregnant: 'WhatsApp वर आम्हाला लिहा',
    app_com_option_two_pregnant: 'स्टोअरमध्ये ॲपला रेटिंग द्या',
    app_com_option_three_pregnant: 'वेबवर तुमचा अभिप्राय लिहा',
    app_com_head_one_planner: 'तयारीचे तुमचे 90 दिवस पूर्ण झाले.\nआता पुढे कसे जाऊया?',
    app_com_option_one_planner: 'मी गरोदर आहे',
    app_com_option_three_planner: 'अजून तयारी सुरू आहे',
    submit: 'पुढे जा',

    rating_title: 'रेटिंग देण्यासाठी ताऱ्यावर टॅप करा',
    rating_text: 'तुमचा अभिप्राय लिहा',
    send: 'पाठवा',
    cancel: 'रद्द करा',

    chat_title: 'आमच्याशी बोला',
    chat_with_us: 'काही प्रश्न किंवा काळजी आहे? आम्ही आनंदाने मदत करू.',
    email: 'ईमेल',
    call: 'कॉल',
  },
});
