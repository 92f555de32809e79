import { defineTexts } from '.';

/** The qualities that she wishes for her baby. */
export const { getString } = defineTexts({
  english: {
    heading: 'What qualities do you want in your child?',
    subheading: 'Tap on the box',
  },
  hindi: {
    heading: 'आप अपने बच्चे में कैसे गुण चाहते हैं?',
    subheading: 'बॉक्स पर क्लिक करें',
  },
  gujarati: {
    heading: 'તમારે તમારા સંતાન માં કેવા ગુણો જોઈએ છે?',
    subheading: 'બોક્સ પર ક્લિક કરો',
  },
  marathi: {
    heading: 'तुम्हाला तुमच्या मुलामध्ये कोणते गुण हवे आहेत?',
    subheading: 'बॉक्स वर क्लिक करा',
  },
});
