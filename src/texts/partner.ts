import { defineTexts } from '.';

/** Inviting her partner to the course. */
export const { getString } = defineTexts({
  english: {
    add_partner_head: 'Invite your partner to join your course',
    add_partner_mobile: 'Partner’s mobile number',
    new_head: 'What is your partner’s name?',
  },
  hindi: {
    add_partner_head: 'अपने पार्टनर को कोर्स से जोड़ें',
    add_partner_mobile: 'पार्टनर का मोबाइल नंबर',
    new_head: 'आपके पार्टनर का नाम क्या है?',
  },
  gujarati: {
    add_partner_head: 'તમારા પાર્ટનરને કોર્સમાં જોડો',
    add_partner_mobile: 'પાર્ટનરનો મોબાઇલ નંબર',
    new_head: 'તમારા પાર્ટનરનું નામ શું છે?',
  },
  marathi: {
    add_partner_head: 'तुमच्या पार्टनरला कोर्समध्ये सामील करा',
    add_partner_mobile: 'पार्टनरचा मोबाइल नंबर',
    new_head: 'तुमच्या पार्टनरचे नाव काय आहे?',
  },
});
