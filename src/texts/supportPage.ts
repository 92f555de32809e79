import { defineTexts } from '.';

/** The lines of the first message that her support page writes for her. */
export const { getLangString } = defineTexts({
  english: {
    greeting: 'Happy Dodador.',
    name: 'My name is {{value}}.',
    type: 'I am {{value}}.',
    mobile: 'My registered mobile number is {{value}}.',
    closing: 'I am enrolled in the Dodador course.',
  },
  hindi: {
    greeting: 'हैपी Dodador.',
    name: 'मेरा नाम है {{value}}.',
    type: 'मैं {{value}} हूं।',
    mobile: 'मेरा रजिस्टर्ड मोबाइल नंबर {{value}} हे|',
    closing: 'मैंने Dodador कोर्स में प्रवेश लिया है।',
  },
  gujarati: {
    greeting: 'હેપ્પી Dodador.',
    name: 'મારુ નામ {{value}} છે.',
    type: 'હું {{value}} છું.',
    mobile: 'મારો રેજિસ્ટરડ મોબાઇલ નંબર {{value}} છે.',
    closing: 'મેં Dodador કોર્સમાં પ્રવેશ લીધો છે.',
  },
  marathi: {
    greeting: 'हैपी Dodador.',
    name: 'माझे नाव {{value}} आहे.',
    type: 'मी {{value}} आहे.',
    mobile: 'माझा नोंदणीकृत मोबाईल क्रमांक {{value}} आहे.',
    closing: 'मी Dodador कोर्समध्ये प्रवेश घेतला आहे.',
  },
});
