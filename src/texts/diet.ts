import { defineTexts } from '.';

/** The note under the day's diet plan. */
export const { getString } = defineTexts({
  english: {
    diet_header_one: 'Please ask your doctor before you start this diet.',
    diet_header_two: 'Leave out whatever you are allergic to or do not tolerate well.',
  },
  hindi: {
    diet_header_one: 'यह आहार शुरू करने से पहले अपने डॉक्टर से सलाह ज़रूर लें।',
    diet_header_two: 'जिस चीज़ से आपको एलर्जी हो या जो आपको सूट न करे, उसे न खाएँ।',
  },
  gujarati: {
    diet_header_one: 'આ આહાર શરૂ કરતાં પહેલાં તમારા ડૉક્ટરની સલાહ જરૂર લો.',
    diet_header_two: 'જે વસ્તુની તમને એલર્જી હોય અથવા જે માફક ન આવે, તે ન ખાશો.',
  },
  marathi: {
    diet_header_one: 'हा आहार सुरू करण्यापूर्वी तुमच्या डॉक्टरांचा सल्ला नक्की घ्या.',
    diet_header_two: 'ज्या पदार्थाची तुम्हाला ॲलर्जी आहे किंवा जो मानवत नाही, तो खाऊ नका.',
  },
});
