import { defineTexts } from '.';

/** Inviting her partner to the course. */
export const { getString, getLangString } = defineTexts({
  english: {
    invite: 'Invite partner to join',
    cancel: 'Cancel partner request',
    sent_to: 'Sent to {{name}} | {{mobile}}',
    add_partner_head: 'Invite your partner to join your course',
    add_partner_mobile: 'Partner’s mobile number',
    new_head: 'What is your partner’s name?',
  },
  hindi: {
    invite: 'पार्टनर को साथ जोड़ें',
    cancel: 'पार्टनर का अनुरोध वापस लें',
    sent_to: '{{name}} | {{mobile}} को भेजा गया',
    add_partner_head: 'अपने पार्टनर को कोर्स से जोड़ें',
    add_partner_mobile: 'पार्टनर का मोबाइल नंबर',
    new_head: 'आपके पार्टनर का नाम क्या है?',
  },
  gujarati: {
    invite: 'પાર્ટનરને સાથે જોડો',
    cancel: 'પાર્ટનરની વિનંતી પાછી લો',
    sent_to: '{{name}} | {{mobile}} ને મોકલી',
    add_partner_head: 'તમારા પાર્ટનરને કોર્સમાં જોડો',
    add_partner_mobile: 'પાર્ટનરનો મોબાઇલ નંબર',
    new_head: 'તમારા પાર્ટનરનું નામ શું છે?',
  },
  marathi: {
    invite: 'पार्टनरला सोबत जोडा',
    cancel: 'पार्टनरची विनंती मागे घ्या',
    sent_to: '{{name}} | {{mobile}} यांना पाठवली',
    add_partner_head: 'तुमच्या पार्टनरला कोर्समध्ये जोडा',
    add_partner_mobile: 'पार्टनरचा मोबाइल नंबर',
    new_head: 'तुमच्या पार्टनरचे नाव काय आहे?',
  },
});
