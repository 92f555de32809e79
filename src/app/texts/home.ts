import { defineTexts } from '.';

/** The home tab. */
export const { getString, getLangString } = defineTexts({
  english: {
    your_progress_tag: 'your progress',
    routine_pregnant: 'Your routine for Pregnancy Day {{day}}',
    routine_planner: 'Your routine for Day {{day}}',
    routine_word: 'routine',
    your_schedule_tag_1: 'Activities and classes for you and your baby',
    your_schedule_tag_1_planner: 'Activities and classes for the two of you',
    day_locked_pregnant: 'Will be unlocked on the respective day of pregnancy',
    day_locked_planner: 'Will be unlocked on the respective day',
  },
  hindi: {
    your_progress_tag: 'आपकी प्रगति',
    routine_pregnant: 'गर्भावस्था के दिन {{day}} के लिए आपका रूटीन',
    routine_planner: 'दिन {{day}} के लिए आपका रूटीन',
    routine_word: 'रूटीन',
    your_schedule_tag_1: 'आपके और आपके शिशु के लिए गतिविधियाँ और क्लास',
    your_schedule_tag_1_planner: 'आप दोनों के लिए गतिविधियाँ और क्लास',
    day_locked_pregnant: 'गर्भावस्था के संबंधित दिन पर अनलॉक किया जाएगा',
    day_locked_planner: 'संबंधित दिन पर अनलॉक किया जाएगा',
  },
  gujarati: {
    your_progress_tag: 'તમારી પ્રગતિ',
    routine_pregnant: 'પ્રેગ્નન્સી દિવસ {{day}} માટે તમારું રૂટિન',
    routine_planner: 'દિવસ {{day}} માટે તમારું રૂટિન',
    routine_word: 'રૂટિન',
    your_schedule_tag_1: 'તમારા અને તમારા બાળક માટે પ્રવૃત્તિઓ અને ક્લાસ',
    your_schedule_tag_1_planner: 'તમારા બંને માટે પ્રવૃત્તિઓ અને ક્લાસ',
    day_locked_pregnant: 'ગર્ભાવસ્થાના સંબંધિત દિવસે અનલૉક કરવામાં આવશે',
    day_locked_planner: 'સંબંધિત દિવસ પર અનલોક કરવામાં આવશે',
  },
  marathi: {
    your_progress_tag: 'तुमची प्रगती',
    routine_pregnant: 'गर्भधारणेच्या दिवस {{day}} साठी तुमचे रुटीन',
    routine_planner: 'दिवस {{day}} साठी तुमचे रुटीन',
    routine_word: 'रुटीन',
    your_schedule_tag_1: 'तुमच्यासाठी आणि तुमच्या बाळासाठी उपक्रम आणि क्लास',
    your_schedule_tag_1_planner: 'तुम्हा दोघांसाठी उपक्रम आणि क्लास',
    day_locked_pregnant: 'गर्भधारणेच्या संबंधित दिवशी अनलॉक केले जाईल',
    day_locked_planner: 'संबंधित दिवशी अनलॉक केले जाईल',
  },
});
