import { defineTexts } from '.';

/** The floating button that connects her with a counsellor. */
export const { getString, getLangString } = defineTexts({
  english: {
    support_title_head: 'Your counsellor',
    support_active: 'Online',
    support_offline: 'Offline',
    support_description: 'Write a few words, and we will connect you on WhatsApp.',
    support_description_offline:
      'Your counsellor is away just now. Write to us, and our support will help you.',
    support_text_anim_1: 'Connecting you with a counsellor…',
    is_offline: '{{name}} is offline.',
    is_online: '{{name}} is online.',
    with_counsellor: 'You are now chatting with {{name}}',
    with_support: 'You are now chatting with our support.',
  },
  hindi: {
    support_title_head: 'आपकी काउंसलर',
    support_active: 'ऑनलाइन',
    support_offline: 'ऑफ़लाइन',
    support_description: 'अपनी बात थोड़े में लिखें, हम WhatsApp पर काउंसलर से आपकी बात करा देंगे।',
    support_description_offline: 'आपकी काउंसलर अभी उपलब्ध नहीं हैं। हमें लिखें, हमारी सपोर्ट टीम आपकी मदद करेगी।',
    support_text_anim_1: 'आपको काउंसलर से जोड़ा जा रहा है…',
    is_offline: '{{name}} ऑफ़लाइन हैं।',
    is_online: '{{name}} एक्टिव हैं।',
    with_counsellor: 'अब आप {{name}} से चैट कर रहे हैं।',
    with_support: 'अब आप हमारे सपोर्ट से चैट कर रहे हैं।',
  },
  gujarati: {
    support_title_head: 'તમારાં કાઉન્સેલર',
    support_active: 'ઓનલાઇન',
    support_offline: 'ઓફલાઇન',
    support_description: 'તમારી વાત ટૂંકમાં લખો, અમે WhatsApp પર કાઉન્સેલર સાથે વાત કરાવીશું.',
    support_description_offline: 'તમારાં કાઉન્સેલર હમણાં ઉપલબ્ધ નથી. અમને લખો, અમારી સપોર્ટ ટીમ તમારી મદદ કરશે.',
    support_text_anim_1: 'તમને કાઉન્સેલર સાથે જોડી રહ્યા છીએ…',
    is_offline: '{{name}} ઓફલાઈન છે.',
    is_online: '{{name}} એક્ટિવ છે.',
    with_counsellor: 'તમે હવે {{name}} સાથે વાત કરી રહ્યા છો.',
    with_support: 'તમે હવે અમારા સપોર્ટ સાથે વાત કરી રહ્યા છો.',
  },
  marathi: {
    support_title_head: 'तुमच्या समुपदेशक',
    support_active: 'ऑनलाइन',
    support_offline: 'ऑफलाइन',
    support_description: 'थोडक्यात लिहा, आम्ही WhatsApp वर समुपदेशकांशी तुमचे बोलणे करून देऊ.',
    support_description_offline: 'तुमच्या समुपदेशक सध्या उपलब्ध नाहीत. आम्हाला लिहा, आमची सपोर्ट टीम तुम्हाला मदत करेल.',
    support_text_anim_1: 'तुम्हाला समुपदेशकांशी जोडत आहोत…',
    is_offline: '{{name}} ऑफ़लाइन आहेत',
    is_online: '{{name}} ॲक्टिव्ह आहेत',
    with_counsellor: 'तुम्ही आता {{name}} यांच्याशी चॅट करत आहात',
    with_support: 'तुम्ही आता आमच्या सपोर्टशी चॅट करत आहात',
  },
});
