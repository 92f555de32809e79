import { defineTexts } from '.';

/** What the pages about her account say and ask. */
export const { getString } = defineTexts({
  english: {
    no_appointments: 'The appointments that you book will appear here.',
    no_slots: 'No time is free on this day. Please choose another date.',
    no_agent_page: 'There is nothing to read here yet.',
    name_validation: 'Please enter your name',
    delete_account_title: 'Do you really want to delete your account?',
    delete_account_description:
      'Your course and your diary will be deleted for good. Your photos and the entries in your tools stay on this phone until you clear the app’s data.',
  },
  hindi: {
    no_appointments: 'आपके बुक किए हुए अपॉइंटमेंट यहाँ दिखेंगे।',
    no_slots: 'इस दिन कोई समय ख़ाली नहीं है। कृपया कोई और तारीख चुनें।',
    no_agent_page: 'यहाँ अभी कोई जानकारी नहीं है।',
    name_validation: 'कृपया अपना नाम लिखें',
    delete_account_title: 'क्या आप सच में अपना अकाउंट हटाना चाहती हैं?',
    delete_account_description:
      'आपका कोर्स और आपकी डायरी हमेशा के लिए मिट जाएँगे। आपकी तस्वीरें और टूल्स में दर्ज जानकारी इस फ़ोन में तब तक रहेंगी, जब तक आप ऐप का डेटा नहीं मिटातीं।',
  },
  gujarati: {
    no_appointments: 'તમે બુક કરેલી એપોઇન્ટમેન્ટ અહીં દેખાશે.',
    no_slots: 'આ દિવસે કોઈ સમય ખાલી નથી. કૃપા કરીને બીજી તારીખ પસંદ કરો.',
    no_agent_page: 'અહીં હજી કોઈ માહિતી નથી.',
    name_validation: 'કૃપા કરીને તમારું નામ લખો',
    delete_account_title: 'શું તમે ખરેખર તમારું એકાઉન્ટ કાઢી નાખવા માંગો છો?',
    delete_account_description:
      'તમારો કોર્સ અને તમારી ડાયરી કાયમ માટે ભૂંસાઈ જશે. તમારા ફોટા અને ટૂલ્સમાં કરેલી નોંધો, તમે એપનો ડેટા ન ભૂંસો ત્યાં સુધી આ ફોનમાં રહેશે.',
  },
  marathi: {
    no_appointments: 'तुम्ही बुक केलेल्या अपॉइंटमेंट इथे दिसतील.',
    no_slots: 'या दिवशी कोणतीही वेळ उपलब्ध नाही. कृपया दुसरी तारीख निवडा.',
    no_agent_page: 'इथे अजून कोणतीही माहिती नाही.',
    name_validation: 'कृपया तुमचे नाव लिहा',
    delete_account_title: 'तुम्हाला नक्की तुमचे अकाउंट हटवायचे आहे का?',
    delete_account_description:
      'तुमचा कोर्स आणि तुमची डायरी कायमची पुसली जाईल. तुमचे फोटो आणि टूल्समधल्या नोंदी, तुम्ही ॲपचा डेटा पुसेपर्यंत या फोनमध्ये राहतील.',
  },
});
