/*
 * Holds the one message that openChat shows when the chat address could not be opened outside the
 * app.
 */
import { defineTexts } from '.';

export const { getString } = defineTexts({
  english: { no_whatsapp: 'Make sure WhatsApp installed on your device' },
  hindi: { no_whatsapp: 'कृपया देखें कि आपके फ़ोन में WhatsApp है' },
  gujarati: { no_whatsapp: 'કૃપા કરીને જુઓ કે તમારા ફોનમાં WhatsApp છે' },
  marathi: { no_whatsapp: 'कृपया तुमच्या फोनमध्ये WhatsApp आहे का ते पाहा' },
});
