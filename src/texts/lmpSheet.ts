import { defineTexts } from '.';

/** The calendar on which the first day of the last period is picked. */
export const { getString } = defineTexts({
  english: {
    select_lmp_btn: 'First day of your last period (LMP)',
    recent: 'The date of the LMP should be at least 28 days old.',
  },
  hindi: {
    select_lmp_btn: 'पिछले मासिक धर्म का पहला दिन (LMP)',
    recent: 'LMP की तारीख कम से कम 28 दिन पहले की होनी चाहिए',
  },
  gujarati: {
    select_lmp_btn: 'છેલ્લા માસિકનો પહેલો દિવસ (LMP)',
    recent: 'LMP ની તારીખ ઓછામાં ઓછી 28 દિવસ જૂની હોવી જોઈએ',
  },
  marathi: {
    select_lmp_btn: 'शेवटच्या पाळीचा पहिला दिवस (LMP)',
    recent: 'LMP तारीख किमान 28 दिवस अगोदरची असणे आवश्यक आहे',
  },
});
