/*
 * Holds the label for the first day of the last period and the message about its minimum age.
 */
import { defineTexts } from '.';

/**
 * The 28 is written out in each valMsg28, so another limit means editing all four.
 */
export const { getString } = defineTexts({
  english: {
    select_lmp_btn: 'First day of your last period (LMP)',
    valMsg28: 'The date of the LMP should be at least 28 days old.',
  },
  hindi: {
    select_lmp_btn: 'पिछले मासिक धर्म का पहला दिन (LMP)',
    valMsg28: 'LMP की तारीख कम से कम 28 दिन पहले की होनी चाहिए',
  },
  gujarati: {
    select_lmp_btn: 'છેલ્લા માસિકનો પહેલો દિવસ (LMP)',
    valMsg28: 'LMP ની તારીખ ઓછામાં ઓછી 28 દિવસ જૂની હોવી જોઈએ',
  },
  marathi: {
    select_lmp_btn: 'शेवटच्या पाळीचा पहिला दिवस (LMP)',
    valMsg28: 'LMP तारीख किमान 28 दिवस अगोदरची असणे आवश्यक आहे',
  },
});
