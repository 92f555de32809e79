import { defineTexts } from '.';

/** The planner's quiz about her way of living, and what it tells her. */
export const { getString, getLangString } = defineTexts({
  english: {
    static_question_one: 'How much do you weigh?',
    static_question_two: 'How tall are you?',
    good: 'You are doing well here',
    low: 'A little care will help here',
    bad: 'This needs your attention',
    bmi_good: 'Your BMI is {{bmi}}: a healthy weight to begin a pregnancy with. Keep it up!',
    bmi_bad:
      'Your BMI is {{bmi}}, which is below the healthy range. Gaining a few kilos will help your body get ready for a baby; ask your doctor what suits you.',
    bmi_low:
      'Your BMI is {{bmi}}, above the healthy range. A daily walk and light meals help; ask your doctor what suits you.',
  },
  hindi: {
    static_question_one: 'आपका वज़न कितना है?',
    static_question_two: 'आपकी लंबाई कितनी है?',
    good: 'इन बातों में आप बहुत अच्छा कर रही हैं',
    low: 'इन पर थोड़ा ध्यान देने से फ़ायदा होगा',
    bad: 'इन पर ध्यान देना ज़रूरी है',
    bmi_good: 'आपका BMI {{bmi}} है: गर्भावस्था शुरू करने के लिए स्वस्थ वज़न। इसे बनाए रखें!',
    bmi_bad:
      'आपका BMI {{bmi}} है, जो स्वस्थ सीमा से कम है। थोड़ा वज़न बढ़ने से शरीर शिशु के लिए तैयार होता है; क्या खाना सही रहेगा, डॉक्टर से पूछें।',
    bmi_low:
      'आपका BMI {{bmi}} है, जो स्वस्थ सीमा से ज़्यादा है। रोज़ टहलना और हल्का भोजन मदद करता है; आपके लिए क्या सही है, डॉक्टर से पूछें।',
  },
  gujarati: {
    static_question_one: 'તમારું વજન કેટલું છે?',
    static_question_two: 'તમારી ઊંચાઈ કેટલી છે?',
    good: 'આ બાબતોમાં તમે ખૂબ સારું કરો છો',
    low: 'આના પર થોડું ધ્યાન આપવાથી ફાયદો થશે',
    bad: 'આના પર ધ્યાન આપવું જરૂરી છે',
    bmi_good: 'તમારો BMI {{bmi}} છે: ગર્ભાવસ્થા શરૂ કરવા માટે સ્વસ્થ વજન. આમ જ રાખો!',
    bmi_bad:
      'તમારો BMI {{bmi}} છે, જે સ્વસ્થ મર્યાદાથી ઓછો છે. થોડું વજન વધવાથી શરીર બાળક માટે તૈયાર થાય છે; શું ખાવું તે ડૉક્ટરને પૂછો.',
    bmi_low:
      'તમારો BMI {{bmi}} છે, જે સ્વસ્થ મર્યાદાથી વધુ છે. રોજ ચાલવું અને હળવું ભોજન મદદ કરે છે; તમારા માટે શું યોગ્ય છે તે ડૉક્ટરને પૂછો.',
  },
  marathi: {
    static_question_one: 'तुमचे वजन किती आहे?',
    static_question_two: 'तुमची उंची किती आहे?',
    good: 'या गोष्टींत तुमचे छान चालले आहे',
    low: 'याकडे थोडे लक्ष दिले तर फायदा होईल',
    bad: 'याकडे लक्ष देणे गरजेचे आहे',
    bmi_good: 'तुमचा BMI {{bmi}} आहे: गर्भधारणेसाठी निरोगी वजन. असेच ठेवा!',
    bmi_bad:
      'तुमचा BMI {{bmi}} आहे, जो निरोगी मर्यादेपेक्षा कमी आहे. थोडे वजन वाढल्याने शरीर बाळासाठी तयार होते; काय खावे ते डॉक्टरांना विचारा.',
    bmi_low:
      'तुमचा BMI {{bmi}} आहे, जो निरोगी मर्यादेपेक्षा जास्त आहे. रोज चालणे आणि हलका आहार उपयोगी पडतो; तुमच्यासाठी काय योग्य आहे ते डॉक्टरांना विचारा.',
  },
});
