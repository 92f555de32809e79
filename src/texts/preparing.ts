import { defineTexts } from '.';

/** While her course is prepared. A full stop ends a line; each is shown by itself. */
export const { getString } = defineTexts({
  english: {
    course_heading: 'Preparing Your Systematic Course...',
    course_lines:
      "Customized for Your Baby's Best Start!.Prepared by 100+ experts.Daily new activities!.Daily Live yoga classes!.Weekly expert Sessions!.Daily Pregnancy Diet Chart!.Millions of Happy Moms, Now It is Your Turn!",
    solution_heading: 'Preparing Personalised Solution...',
    solution_lines: 'Based on your Selection!.Hang on a moment!',
    generating_heading: 'Your customized course is being prepared...',
    generating_text: 'as per baby qualities selection and as per your pregnancy day',
  },
  hindi: {
    course_heading: 'आपका सिस्टेमेटिक कोर्स तैयार हो रहा हैं...',
    course_lines:
      "आपके बच्चे की श्रेष्ठ शुरुआत के लिए!.100+ विशेषज्ञों द्वारा तैयार किया गया.दैनिक नई एक्टिविटीज़!.दैनिक लाइव प्रेगनेंसी योग क्लास!.साप्ताहिक एक्सपर्ट सेशन!.दैनिक प्रेगनेंसी डायट चार्ट!.Millions of Happy Moms, Now It's Your Turn!",
    solution_heading: 'आपका सिस्टेमेटिक सोल्यूशन तैयार हो रहा हैं...',
    solution_lines: 'आपके सिलेक्शन के अनुसार.Hang on a moment!',
    generating_heading: 'आपका कस्टमाइज़ कोर्स तैयार हो रहा है...',
    generating_text: 'बच्चे के गुणों के चयन और गर्भावस्था के दिन के अनुसार',
  },
  gujarati: {
    course_heading: 'તમારો સિસ્ટેમેટિક કોર્સ તૈયાર થઈ રહ્યો છે...',
    course_lines:
      "તમારા બાળકની શ્રેષ્ઠ શરૂઆત માટે!.100+ નિષ્ણાતો દ્વારા તૈયાર.દૈનિક નવી પ્રવૃત્તિઓ!.દૈનિક લાઈવ પ્રેગ્નેન્સી યોગ ક્લાસ!.સાપ્તાહિક એક્સપર્ટ ક્લાસ!.દૈનિક પ્રેગ્નેન્સી ડાયટ ચાર્ટ!.Millions of Happy Moms, Now It's Your Turn!",
    solution_heading: 'તમારું સિસ્ટેમેટિક સોલ્યુશન તૈયાર થઇ રહયું છે...',
    solution_lines: 'તમારા સિલેક્શન મુજબ.Hang on a moment!',
    generating_heading: 'તમારો કસ્ટમાઇઝ કોર્સ તૈયાર થઇ રહ્યો છે...',
    generating_text: 'બાળકના ગુણોની પસંદગી અને ગર્ભાવસ્થાના દિવસ મુજબ',
  },
  marathi: {
    course_heading: 'तुमचा पद्धतशीर कोर्स तयार होत आहे...',
    course_lines:
      "तुमच्या बाळाच्या सर्वोत्तम सुरुवातीसाठी!.100+ तज्ञांनी तयार केलेला.दररोज नवीन एक्टिविटीज!.दररोज लाईव्ह प्रेग्नेंसी योग क्लास!.साप्ताहिक एक्सपर्ट क्लास!.दैनंदिन प्रेग्नेंसी डायट चार्ट!.Millions of Happy Moms, Now It's Your Turn!",
    solution_heading: 'तुमचे सिस्टेमेटिक सोल्यूशन तयार केले जात आहे...',
    solution_lines: 'तुमच्या सिलेक्शन नुसार.Hang on a moment!',
    generating_heading: 'तुमचा कस्टमाइज़ कोर्स  तयार करत आहे...',
    generating_text: 'मुलाच्या गुणधर्मांच्या निवडीनुसार आणि गर्भधारणेचा दिवस',
  },
});
