import { defineTexts } from '.';

/** The qualities that she wishes for her baby. */
export const { getString } = defineTexts({
  english: {
    heading: 'What qualities do you want in your child?',
    subheading: 'Tap on the box',
    none: 'Not Available',
    again: 'Try again',
  },
  hindi: {
    heading: 'आप अपने बच्चे में कैसे गुण चाहते हैं?',
    subheading: 'बॉक्स पर क्लिक करें',
    none: 'अभी उपलब्ध नहीं है',
    again: 'फिर कोशिश करें',
  },
  gujarati: {
    heading: 'તમારે તમારા સંતાન માં કેવા ગુણો જોઈએ છે?',
    subheading: 'બોક્સ પર ક્લિક કરો',
    none: 'હમણાં ઉપલબ્ધ નથી',
    again: 'ફરી પ્રયત્ન કરો',
  },
  marathi: {
    heading: 'तुम्हाला तुमच्या मुलामध्ये कोणते गुण हवे आहेत?',
    subheading: 'बॉक्स वर क्लिक करा',
    none: 'सध्या उपलब्ध नाही',
    again: 'पुन्हा प्रयत्न करा',
  },
});
