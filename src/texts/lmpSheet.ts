import { defineTexts } from '.';

/** The calendar on which the first day of the last period is picked. */
export const { getString, getLangString } = defineTexts({
  english: {
    select_lmp_btn: 'First day of your last period (LMP)',
    picked: 'LMP : {{date}}',
    course: '(Current Day : {{day}},  Current Month : {{month}} )',
    submit: 'Submit',
    missing: 'Please select your LMP first',
    old: 'Date cannot be more than 280 days old.',
    recent: 'The date of the LMP should be at least 28 days old.',
  },
  hindi: {
    select_lmp_btn: 'पिछले मासिक धर्म का पहला दिन (LMP)',
    picked: 'LMP : {{date}}',
    course: '(आज का दिन : {{day}},  महीना : {{month}} )',
    submit: 'ठीक है',
    missing: 'कृपया पहले अपनी LMP चुनें',
    old: 'तारीख 280 दिन से पुरानी नहीं हो सकती।',
    recent: 'LMP की तारीख कम से कम 28 दिन पहले की होनी चाहिए',
  },
  gujarati: {
    select_lmp_btn: 'છેલ્લા માસિકનો પહેલો દિવસ (LMP)',
    picked: 'LMP : {{date}}',
    course: '(આજનો દિવસ : {{day}},  મહિનો : {{month}} )',
    submit: 'બરાબર',
    missing: 'કૃપા કરીને પહેલાં તમારી LMP પસંદ કરો',
    old: 'તારીખ 280 દિવસથી જૂની ન હોઈ શકે.',
    recent: 'LMP ની તારીખ ઓછામાં ઓછી 28 દિવસ જૂની હોવી જોઈએ',
  },
  marathi: {
    select_lmp_btn: 'शेवटच्या पाळीचा पहिला दिवस (LMP)',
    picked: 'LMP : {{date}}',
    course: '(आजचा दिवस : {{day}},  महिना : {{month}} )',
    submit: 'ठीक आहे',
    missing: 'कृपया आधी तुमची LMP निवडा',
    old: 'तारीख 280 दिवसांपेक्षा जुनी असू शकत नाही.',
    recent: 'LMP तारीख किमान 28 दिवस अगोदरची असणे आवश्यक आहे',
  },
});
