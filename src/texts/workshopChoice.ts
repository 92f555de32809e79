import { defineTexts } from '.';

/** The choice between the live workshop and its recording. */
export const { getString } = defineTexts({
  english: {
    intermidiate_1: 'Your first step: our free workshop',
    intermidiate_2: 'Meet our experts live and ask what you would like to know',
    intermidiate_3: 'That time doesn’t suit you?',
    intermidiate_4:
      'Watch the recorded workshop instead. Choose the day and the hour that suit you, and we will remind you.',
    live: 'Live\nDodador Workshop',
  },
  hindi: {
    intermidiate_1: 'आपका पहला क़दम: हमारी मुफ़्त वर्कशॉप',
    intermidiate_2: 'हमारे विशेषज्ञों से लाइव मिलें और जो जानना चाहें, पूछें',
    intermidiate_3: 'वह समय ठीक नहीं है?',
    intermidiate_4: 'इसकी जगह रिकॉर्ड की हुई वर्कशॉप देखें। अपनी सुविधा का दिन और समय चुनें, हम आपको याद दिलाएँगे।',
    live: 'लाइव\nDodador वर्कशॉप',
  },
  gujarati: {
    intermidiate_1: 'તમારું પહેલું પગલું: અમારી મફત વર્કશોપ',
    intermidiate_2: 'અમારા નિષ્ણાતોને લાઇવ મળો અને જે જાણવું હોય તે પૂછો',
    intermidiate_3: 'એ સમય અનુકૂળ નથી?',
    intermidiate_4: 'તેના બદલે રેકોર્ડ કરેલી વર્કશોપ જુઓ. તમને ફાવે તે દિવસ અને સમય પસંદ કરો, અમે તમને યાદ કરાવીશું.',
    live: 'લાઈવ\nDodador વર્કશોપ',
  },
  marathi: {
    intermidiate_1: 'तुमचे पहिले पाऊल: आमची मोफत वर्कशॉप',
    intermidiate_2: 'आमच्या तज्ज्ञांना लाइव्ह भेटा आणि जे जाणून घ्यायचे आहे ते विचारा',
    intermidiate_3: 'ती वेळ सोयीची नाही?',
    intermidiate_4: 'त्याऐवजी रेकॉर्ड केलेली वर्कशॉप पहा. तुम्हाला सोयीचा दिवस आणि वेळ निवडा, आम्ही आठवण करून देऊ.',
    live: 'लाइव\nDodador वर्कशॉप',
  },
});
