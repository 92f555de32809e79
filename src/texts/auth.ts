import { defineTexts } from '.';

/** Signing in: the login's greeting and the wait for the one-time code. */
export const { getString, getLangString } = defineTexts({
  english: {
    login_1: 'Welcome to Tavomi',
    login_2: 'Login or sign up',
    login_3: 'It takes less than a minute.',
    last_step: 'One Last Step!',
    last_step_week: 'Your personalized content for Week {{week}} is ready',

    digit: 'Digit {{number}} of the code',
    resend_otp: 'Resend OTP',
    resend_otp_in: 'Resend OTP in',
    sec: 'sec',
  },
  hindi: {
    login_1: 'Tavomi में आपका स्वागत है',
    login_2: 'लॉगिन करें या नया अकाउंट बनाएँ',
    login_3: 'बस एक मिनट से भी कम समय लगेगा।',
    last_step: 'बस एक आखिरी स्टेप!',
    last_step_week: 'Week {{week}} के लिए आपका पर्सनलाइज़्ड कंटेंट तैयार है।',

    digit: 'कोड का अंक {{number}}',
    resend_otp: 'OTP फिर से भेजें',
    resend_otp_in: 'OTP फिर से भेजा जा सकेगा',
    sec: 'मिनट में',
  },
  gujarati: {
    login_1: 'Tavomi માં તમારું સ્વાગત છે',
    login_2: 'લૉગિન કરો અથવા નવું એકાઉન્ટ બનાવો',
    login_3: 'એક મિનિટથી પણ ઓછો સમય લાગશે.',
    last_step: 'બસ એક છેલ્લું સ્ટેપ!',
    last_step_week: 'Week {{week}} માટે તમારું પર્સનલાઇઝ્ડ કન્ટેન્ટ તૈયાર છે.',

    digit: 'કોડનો અંક {{number}}',
    resend_otp: 'OTP ફરી મોકલો',
    resend_otp_in: 'OTP ફરી મોકલી શકાશે',
    sec: 'મિનિટમાં',
  },
  marathi: {
    login_1: 'Tavomi मध्ये तुमचे स्वागत आहे',
    login_2: 'लॉगिन करा किंवा नवीन अकाउंट तयार करा',
    login_3: 'एका मिनिटापेक्षाही कमी वेळ लागेल.',
    last_step: 'फक्त एक शेवटची स्टेप!',
    last_step_week: 'Week {{week}} साठी तुमचे पर्सनलाईज्ड कंटेंट तयार आहे.',

    digit: 'कोडचा अंक {{number}}',
    resend_otp: 'OTP पुन्हा पाठवा',
    resend_otp_in: 'OTP पुन्हा पाठवता येईल',
    sec: 'मिनिटांत',
  },
});
