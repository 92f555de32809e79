/*
 * Holds one question in four languages, which asks a planner whether she is expecting and says
 * that her course will change.
 */
import { defineTexts } from '.';

/**
 * An undefined or unknown language gets the English question, never an empty text.
 */
export const { getString } = defineTexts({
  english: {
    status_warning:
      'Are you expecting? We will change your course from planning to pregnancy and be with you every day.',
  },
  hindi: {
    status_warning:
      'क्या आप माँ बनने वाली हैं? हम आपका कोर्स गर्भधारण की तैयारी से गर्भावस्था में बदल देंगे और हर दिन आपके साथ रहेंगे।',
  },
  gujarati: {
    status_warning:
      'શું તમે મા બનવાનાં છો? અમે તમારો કોર્સ ગર્ભધારણની તૈયારીમાંથી ગર્ભાવસ્થામાં બદલીશું અને દરરોજ તમારી સાથે રહીશું.',
  },
  marathi: {
    status_warning:
      'तुम्ही आई होणार आहात का? आम्ही तुमचा कोर्स गर्भधारणेच्या तयारीवरून गरोदरपणावर बदलू आणि दररोज तुमच्या सोबत राहू.',
  },
});
