/*
 * Supplies, in four languages, the messages for when WhatsApp, the email client or the dialer
 * can't be opened.
 */
import { defineTexts } from '.';

/**
 * Nothing here needs filling in, so getLangString is left out; an undefined language reads the
 * English message.
 */
export const { getString } = defineTexts({
  english: {
    no_whatsapp: 'Make sure WhatsApp installed on your device',
    no_mail: 'Unable to open the email client.',
    no_dialer: 'Unable to open the dialer.',
  },
  hindi: {
    no_whatsapp: 'कृपया देखें कि आपके फ़ोन में WhatsApp है',
    no_mail: 'ईमेल ऐप नहीं खुल पाया।',
    no_dialer: 'फ़ोन का डायलर नहीं खुल पाया।',
  },
  gujarati: {
    no_whatsapp: 'કૃપા કરીને જુઓ કે તમારા ફોનમાં WhatsApp છે',
    no_mail: 'ઈમેલ એપ ખૂલી શકી નહીં.',
    no_dialer: 'ફોનનું ડાયલર ખૂલી શક્યું નહીં.',
  },
  marathi: {
    no_whatsapp: 'कृपया तुमच्या फोनमध्ये WhatsApp आहे का ते पाहा',
    no_mail: 'ईमेल ॲप उघडता आले नाही.',
    no_dialer: 'फोनचा डायलर उघडता आला नाही.',
  },
});
