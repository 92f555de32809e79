import { defineTexts } from '.';

/** Before she changes the day from which her course counts. */
export const { getString } = defineTexts({
  english: {
    lmp_head: 'Please read this first',
    lmp_sub_1: 'Your day of pregnancy and your activities follow the first day of your last period (LMP).',
    lmp_sub_2: 'You can change this date only once, so please choose it with care.',
    lmp_sub_3:
      'If your doctor has corrected your LMP after a sonography, choose that date, not the due date.',
    lmp_sub_4: 'When will my baby come?',
    lmp_sub_5:
      'The due date is 280 days after your LMP. Babies have a calendar of their own: most come a little earlier or later.',
  },
  hindi: {
    lmp_head: 'कृपया पहले यह पढ़ लें',
    lmp_sub_1: 'आपकी गर्भावस्था का दिन और गतिविधियाँ पिछले मासिक धर्म के पहले दिन (LMP) से तय होती हैं।',
    lmp_sub_2: 'यह तारीख सिर्फ़ एक बार बदली जा सकती है, इसलिए ध्यान से चुनें।',
    lmp_sub_3: 'अगर सोनोग्राफ़ी के बाद डॉक्टर ने LMP सुधारी है, तो वही तारीख चुनें, डिलीवरी की तारीख नहीं।',
    lmp_sub_4: 'मेरा शिशु कब आएगा?',
    lmp_sub_5:
      'डिलीवरी की तारीख LMP से 280 दिन बाद होती है। शिशुओं का अपना कैलेंडर होता है: ज़्यादातर थोड़ा पहले या बाद में आते हैं।',
  },
  gujarati: {
    lmp_head: 'કૃપા કરીને પહેલાં આ વાંચો',
    lmp_sub_1: 'તમારો ગર્ભાવસ્થાનો દિવસ અને પ્રવૃત્તિઓ છેલ્લા માસિકના પહેલા દિવસ (LMP) પરથી નક્કી થાય છે.',
    lmp_sub_2: 'આ તારીખ ફક્ત એક જ વાર બદલી શકાય છે, તેથી ધ્યાનથી પસંદ કરો.',
    lmp_sub_3: 'જો સોનોગ્રાફી પછી ડૉક્ટરે LMP સુધારી હોય, તો તે જ તારીખ પસંદ કરો, ડિલિવરીની તારીખ નહીં.',
    lmp_sub_4: 'મારું બાળક ક્યારે આવશે?',
    lmp_sub_5:
      'ડિલિવરીની તારીખ LMP ના 280 દિવસ પછી આવે છે. બાળકોનું પોતાનું કૅલેન્ડર હોય છે: મોટા ભાગનાં થોડાં વહેલાં કે મોડાં આવે છે.',
  },
  marathi: {
    lmp_head: 'कृपया आधी हे वाचा',
    lmp_sub_1: 'तुमचा गरोदरपणाचा दिवस आणि उपक्रम शेवटच्या पाळीच्या पहिल्या दिवसावरून (LMP) ठरतात.',
    lmp_sub_2: 'ही तारीख फक्त एकदाच बदलता येते, म्हणून काळजीपूर्वक निवडा.',
    lmp_sub_3: 'सोनोग्राफीनंतर डॉक्टरांनी LMP सुधारली असेल, तर तीच तारीख निवडा, प्रसूतीची तारीख नव्हे.',
    lmp_sub_4: 'माझे बाळ कधी येईल?',
    lmp_sub_5: 'प्रसूतीची तारीख LMP नंतर 280 दिवसांनी येते. बाळांचे स्वतःचे कॅलेंडर असते: बहुतेक बाळे थोडी आधी किंवा नंतर येतात.',
  },
});
