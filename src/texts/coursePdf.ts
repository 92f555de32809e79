import { defineTexts } from '.';

/** The e-mail that goes with the programme's PDF; the link to the app follows the first text. */
export const { getString } = defineTexts({
  english: {
    share_pdf_content_1_preg:
      'Here is the Dodador course, which keeps me company through my pregnancy. You can get the Tavomi app here:',
    share_pdf_content_2_preg:
      'The attached PDF shows the daily activities for mother and baby. Do have a look!',
    share_pdf_content_1_planner:
      'Here is the Dodador course for couples who are planning a baby. You can get the Tavomi app here:',
    share_pdf_content_2_planner:
      'The attached PDF shows how to prepare body and mind in 90 days. Do have a look!',
  },
  hindi: {
    share_pdf_content_1_preg: 'यह Dodador कोर्स गर्भावस्था में हर दिन मेरा साथ देता है। Tavomi ऐप यहाँ से डाउनलोड करें:',
    share_pdf_content_2_preg: 'साथ भेजी PDF में माँ और शिशु के लिए रोज़ की गतिविधियाँ दी गई हैं। एक बार ज़रूर देखिए!',
    share_pdf_content_1_planner:
      'यह Dodador कोर्स उन दंपतियों के लिए है जो संतान की योजना बना रहे हैं। Tavomi ऐप यहाँ से डाउनलोड करें:',
    share_pdf_content_2_planner:
      'साथ भेजी PDF में बताया गया है कि 90 दिनों में तन और मन को कैसे तैयार करें। एक बार ज़रूर देखिए!',
  },
  gujarati: {
    share_pdf_content_1_preg: 'આ Dodador કોર્સ ગર્ભાવસ્થામાં રોજ મારો સાથ આપે છે. Tavomi એપ અહીંથી ડાઉનલોડ કરો:',
    share_pdf_content_2_preg: 'સાથે મોકલેલી PDFમાં માતા અને બાળક માટેની રોજની પ્રવૃત્તિઓ આપી છે. એક વાર જરૂર જોજો!',
    share_pdf_content_1_planner: 'આ Dodador કોર્સ સંતાનનું આયોજન કરતાં દંપતીઓ માટે છે. Tavomi એપ અહીંથી ડાઉનલોડ કરો:',
    share_pdf_content_2_planner:
      'સાથે મોકલેલી PDFમાં 90 દિવસમાં તન અને મનને કેવી રીતે તૈયાર કરવાં તે જણાવ્યું છે. એક વાર જરૂર જોજો!',
  },
  marathi: {
    share_pdf_content_1_preg: 'हा Dodador कोर्स गरोदरपणात रोज माझी सोबत करतो. Tavomi ॲप इथून डाउनलोड करा:',
    share_pdf_content_2_preg: 'सोबतच्या PDF मध्ये आई आणि बाळासाठीचे रोजचे उपक्रम दिले आहेत. एकदा नक्की पहा!',
    share_pdf_content_1_planner:
      'हा Dodador कोर्स बाळाचे नियोजन करणाऱ्या जोडप्यांसाठी आहे. Tavomi ॲप इथून डाउनलोड करा:',
    share_pdf_content_2_planner:
      '90 दिवसांत शरीर आणि मनाची तयारी कशी करायची ते सोबतच्या PDF मध्ये सांगितले आहे. एकदा नक्की पहा!',
  },
});
