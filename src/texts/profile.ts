import { defineTexts } from '.';

/** What her account page says and asks. */
export const { getString } = defineTexts({
  english: {
    name_validation: 'Please enter your name',
    delete_account_title: 'Do you really want to delete your account?',
    delete_account_description:
      'Your course, your diary and all your memories will be deleted for good. We can’t bring them back.',
  },
  hindi: {
    name_validation: 'कृपया अपना नाम लिखें',
    delete_account_title: 'क्या आप सच में अपना अकाउंट हटाना चाहती हैं?',
    delete_account_description:
      'आपका कोर्स, आपकी डायरी और आपकी सारी यादें हमेशा के लिए मिट जाएँगी। इन्हें वापस नहीं लाया जा सकेगा।',
  },
  gujarati: {
    name_validation: 'કૃપા કરીને તમારું નામ લખો',
    delete_account_title: 'શું તમે ખરેખર તમારું એકાઉન્ટ કાઢી નાખવા માંગો છો?',
    delete_account_description:
      'તમારો કોર્સ, તમારી ડાયરી અને તમારી બધી યાદો કાયમ માટે ભૂંસાઈ જશે. તે પાછી લાવી શકાશે નહીં.',
  },
  marathi: {
    name_validation: 'कृपया तुमचे नाव लिहा',
    delete_account_title: 'तुम्हाला नक्की तुमचे अकाउंट हटवायचे आहे का?',
    delete_account_description:
      'तुमचा कोर्स, तुमची डायरी आणि तुमच्या सगळ्या आठवणी कायमच्या पुसल्या जातील. त्या परत आणता येणार नाहीत.',
  },
});
