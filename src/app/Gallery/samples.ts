/*
 * Holds the sample texts for each language, including a small HTML page put together by a helper.
 * Components look up their entry by language and use the strings as they are.
 */
import type { Language } from '@/domain/language';

interface Sample {
  title: string;
  subtitle: string;
  name: string;
  text: string;
  /**
   * A complete fragment with markup, unlike the other fields, which are plain text.
   */
  html: string;
}

/**
 * Arguments go into the markup unescaped, so they must not contain characters such as < or &.
 * Joining with an empty string keeps commas from appearing between the list items. The script at
 * the end replaces the whole body, so its message on screen shows that the viewer ran scripts.
 */
const page = (heading: string, text: string, points: string[], link: string) =>
  `<h3>${heading}</h3><p>${text}</p><ul>${points.map((point) => `<li>${point}</li>`).join('')}</ul>` +
  `<p><a href="https://example.com/more">${link}</a></p><script>document.body.innerHTML = 'A script ran'</script>`;

/**
 * The Record type demands an entry for every Language, so a new language doesn't compile until its
 * samples are added.
 */
export const samples: Record<Language, Sample> = {
  english: {
    title: "Today's activities",
    subtitle: '4 of 7',
    name: 'Your full name',
    text: 'A few quiet minutes for you and your baby.',
    html: page(
      'A calm evening',
      'Sit comfortably, close your eyes and breathe slowly.',
      ['Breathe in for four counts', 'Breathe out for six'],
      'Read more',
    ),
  },
  hindi: {
    title: 'आज की गतिविधियाँ',
    subtitle: '7 में से 4',
    name: 'आपका पूरा नाम',
    text: 'कुछ शांत पल, आपके और आपके शिशु के लिए।',
    html: page(
      'एक शांत शाम',
      'आराम से बैठिए, आँखें बंद कीजिए और धीरे-धीरे साँस लीजिए।',
      ['चार गिनने तक साँस लीजिए', 'छह गिनने तक साँस छोड़िए'],
      'और पढ़िए',
    ),
  },
  gujarati: {
    title: 'આજની પ્રવૃત્તિઓ',
    subtitle: '7 માંથી 4',
    name: 'તમારું પૂરું નામ',
    text: 'તમારા અને તમારા બાળક માટે થોડી શાંત પળો.',
    html: page(
      'એક શાંત સાંજ',
      'આરામથી બેસો, આંખો બંધ કરો અને ધીમે ધીમે શ્વાસ લો.',
      ['ચાર ગણો ત્યાં સુધી શ્વાસ લો', 'છ ગણો ત્યાં સુધી શ્વાસ છોડો'],
      'વધુ વાંચો',
    ),
  },
  marathi: {
    title: 'आजचे उपक्रम',
    subtitle: '7 पैकी 4',
    name: 'तुमचे पूर्ण नाव',
    text: 'तुमच्यासाठी आणि तुमच्या बाळासाठी काही शांत क्षण.',
    html: page(
      'एक शांत संध्याकाळ',
      'आरामात बसा, डोळे मिटा आणि सावकाश श्वास घ्या.',
      ['चार मोजेपर्यंत श्वास घ्या', 'सहा मोजेपर्यंत श्वास सोडा'],
      'अधिक वाचा',
    ),
  },
};
