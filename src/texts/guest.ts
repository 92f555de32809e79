/*
 * Words the sign-in prompt for a guest in four languages: one title, and three versions of the
 * line that goes with it, one plain, one promising a return to what was chosen, one about keeping
 * a report.
 */
import { defineTexts } from '.';

/**
 * No text here has a {{name}} to fill, so getString is enough. An undefined or unknown language
 * reads as English: 'french' with 'guest_login_title' gives 'Sign in to continue'.
 */
export const { getString } = defineTexts({
  english: {
    guest_login_title: 'Sign in to continue',
    guest_login_text: 'It takes a minute.',
    guest_login_text_choice: 'It takes a minute, and we will bring you right back to what you chose.',
    guest_login_text_report: 'It takes a minute, and your report stays safe in your account.',
  },
  hindi: {
    guest_login_title: 'साइन इन करके आगे बढ़ें',
    guest_login_text: 'बस एक मिनट लगेगा।',
    guest_login_text_choice: 'बस एक मिनट लगेगा, फिर हम आपको वहीं ले आएँगे जो आपने चुना था।',
    guest_login_text_report: 'बस एक मिनट लगेगा, और आपकी रिपोर्ट आपके अकाउंट में सुरक्षित रहेगी।',
  },
  gujarati: {
    guest_login_title: 'આગળ વધવા માટે સાઇન ઇન કરો',
    guest_login_text: 'ફક્ત એક મિનિટ લાગશે.',
    guest_login_text_choice: 'ફક્ત એક મિનિટ લાગશે, પછી તમે જે પસંદ કર્યું હતું ત્યાં જ અમે તમને લઈ આવીશું.',
    guest_login_text_report: 'ફક્ત એક મિનિટ લાગશે, અને તમારો રિપોર્ટ તમારા એકાઉન્ટમાં સચવાયેલો રહેશે.',
  },
  marathi: {
    guest_login_title: 'साइन इन करून पुढे चला',
    guest_login_text: 'फक्त एक मिनिट लागेल.',
    guest_login_text_choice: 'फक्त एक मिनिट लागेल, मग तुम्ही निवडलेल्या ठिकाणीच आम्ही तुम्हाला परत आणू.',
    guest_login_text_report: 'फक्त एक मिनिट लागेल, आणि तुमचा रिपोर्ट तुमच्या अकाउंटमध्ये सुरक्षित राहील.',
  },
});
