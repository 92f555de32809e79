import { defineTexts } from '.';

/** What the menus ask before they pause or resume a course or end a sign-in. */
export const { getString } = defineTexts({
  english: {
    pause_dialog_one: 'Would you like to pause your course?',
    pause_dialog_two: 'Your course day and your activities stay on hold until you resume.',
    pause_dialog_three: 'When you resume, we will ask you again for the first day of your last period (LMP).',
    resume_dialog_one: 'Welcome back! Would you like to go on with your course?',
    resume_dialog_two:
      'Next, choose the first day of your last period (LMP), so that your days are counted right.',
    logout_dialog: 'Are you sure to want to log out?',
  },
  hindi: {
    pause_dialog_one: 'क्या आप अपना कोर्स रोकना चाहती हैं?',
    pause_dialog_two: 'फिर शुरू करने तक आपका दिन आगे नहीं बढ़ेगा और गतिविधियाँ बंद रहेंगी।',
    pause_dialog_three: 'फिर शुरू करते समय हम आपसे पिछले मासिक धर्म का पहला दिन (LMP) दोबारा पूछेंगे।',
    resume_dialog_one: 'आपका फिर से स्वागत है! क्या आप अपना कोर्स आगे बढ़ाना चाहती हैं?',
    resume_dialog_two: 'अब अपने पिछले मासिक धर्म का पहला दिन (LMP) चुनें, ताकि आपके दिन सही गिने जाएँ।',
    logout_dialog: 'क्या आप सच में लॉग आउट करना चाहती हैं?',
  },
  gujarati: {
    pause_dialog_one: 'શું તમે તમારો કોર્સ થોભાવવા માંગો છો?',
    pause_dialog_two: 'ફરી શરૂ કરો ત્યાં સુધી તમારો દિવસ આગળ નહીં વધે અને પ્રવૃત્તિઓ બંધ રહેશે.',
    pause_dialog_three: 'ફરી શરૂ કરતી વખતે અમે તમને છેલ્લા માસિકનો પહેલો દિવસ (LMP) ફરીથી પૂછીશું.',
    resume_dialog_one: 'ફરી સ્વાગત છે! શું તમે તમારો કોર્સ આગળ વધારવા માંગો છો?',
    resume_dialog_two: 'હવે તમારા છેલ્લા માસિકનો પહેલો દિવસ (LMP) પસંદ કરો, જેથી તમારા દિવસો સાચા ગણાય.',
    logout_dialog: 'શું તમે ખરેખર લૉગ આઉટ કરવા માંગો છો?',
  },
  marathi: {
    pause_dialog_one: 'तुम्हाला तुमचा कोर्स थांबवायचा आहे का?',
    pause_dialog_two: 'पुन्हा सुरू करेपर्यंत तुमचा दिवस पुढे सरकणार नाही आणि उपक्रम बंद राहतील.',
    pause_dialog_three: 'पुन्हा सुरू करताना आम्ही तुम्हाला शेवटच्या पाळीचा पहिला दिवस (LMP) पुन्हा विचारू.',
    resume_dialog_one: 'पुन्हा स्वागत आहे! तुम्हाला तुमचा कोर्स पुढे सुरू ठेवायचा आहे का?',
    resume_dialog_two: 'आता तुमच्या शेवटच्या पाळीचा पहिला दिवस (LMP) निवडा, म्हणजे तुमचे दिवस बरोबर मोजले जातील.',
    logout_dialog: 'तुम्हाला नक्की लॉग आउट करायचे आहे का?',
  },
});
