/*
 * Supplies the notices, one clinic's profile and the short announcements as fixed data, built once
 * when the module loads. Texts for several languages go through words, called with English, Hindi,
 * Gujarati and Marathi in that order; longer bodies go through html and are written in English
 * alone. The clinic's own notices and profile use plain strings for their titles, which Text
 * accepts just as well. Nothing here filters, sorts or dates an entry, so importers get the arrays
 * in the order written and share the same objects.
 */
import { html, words, type Text } from './words';

/**
 * One shape serves both NOTICES and AGENT_NOTICES, so a new required field has to be filled in
 * both lists before the code compiles again.
 */
export type Notice = {
  /**
   * Must stay unique across both notice lists if they are ever joined: the general ones use 1 to
   * 3, the clinic's start at 51, which leaves a gap for new entries.
   */
  id: number;
  type: 'text' | 'text_with_image' | 'text_with_video' | 'url';
  /**
   * Takes the result of words or a bare string. Code that reads it has to handle both, since
   * notice 1 has four languages and notice 51 has one.
   */
  title: Text;
  short: Text;
  /**
   * Holds the output of html, not the raw text. Being a plain string, it has no place for
   * translations, unlike title and short.
   */
  body: string;
  /**
   * May be absent, as in notices 2, 3 and 51, so a reader has to allow for undefined and not only
   * for an empty list.
   */
  icons?: string[];
  /**
   * An age in hours instead of a timestamp, so the sample never goes out of date: 30 means a
   * little over a day, however long ago the entry was written. Turning it into a date is left to
   * the reader of the list.
   */
  hoursAgo: number;
};

/**
 * Runs from the oldest to the newest, with ages of 30, 5 and 1 hours. No code here enforces that
 * order, so a new entry has to be put in the right place by hand.
 */
export const NOTICES: Notice[] = [
  {
    id: 1,
    type: 'text_with_image',
    title: words(
      'Welcome to Tavomi',
      'Tavomi में आपका स्वागत है',
      'Tavomi માં આપનું સ્વાગત છે',
      'Tavomi मध्ये तुमचे स्वागत',
    ),
    short: words(
      'Your first activities are waiting.',
      'आपकी पहली गतिविधियाँ तैयार हैं।',
      'તમારી પહેલી પ્રવૃત્તિઓ તૈયાર છે.',
      'तुमचे पहिले उपक्रम तयार आहेत.',
    ),
    body: html(`Begin with the letter or with the story: both take five minutes.
Everything that you finish stays ticked, and nothing is lost if you skip a day.`),
    icons: ['party-popper', 'pregnant-woman-medium', 'blossom'],
    hoursAgo: 30,
  },
  {
    id: 2,
    type: 'text',
    title: words('A workshop for you', 'आपके लिए एक वर्कशॉप', 'તમારા માટે એક વર્કશોપ', 'तुमच्यासाठी एक वर्कशॉप'),
    short: words(
      'Bonding with your baby before birth. Seats are limited.',
      'जन्म से पहले शिशु से जुड़ाव। सीटें सीमित हैं।',
      'જન્મ પહેલાં બાળક સાથે જોડાણ. સીટ મર્યાદિત છે.',
      'जन्मापूर्वी बाळाशी नाते. जागा मर्यादित आहेत.',
    ),
    body: html(
      'Two hours with songs, touch and quiet. Book your seat under Workshops; dads are welcome, too.',
    ),
    hoursAgo: 5,
  },
  {
    id: 3,
    type: 'text_with_video',
    title: words('Two minutes of calm', 'शांति के दो मिनट', 'શાંતિની બે મિનિટ', 'शांततेची दोन मिनिटे'),
    short: words('Breathe with the flower.', 'फूल के साथ साँस लीजिए।', 'ફૂલ સાથે શ્વાસ લો.', 'फुलासोबत श्वास घ्या.'),
    body: html('Watch the flower open and close, and let your breath follow it.'),
    hoursAgo: 1,
  },
];

/**
 * Kept apart from NOTICES because these come from the clinic. Title and short are bare English
 * strings here, so there is no translation to pick from.
 */
export const AGENT_NOTICES: Notice[] = [
  {
    id: 51,
    type: 'text',
    title: 'Clinic hours in festival week',
    short: 'We are open until 2 PM.',
    body: html('In an emergency call the number at the clinic door at any time.'),
    hoursAgo: 12,
  },
];

/**
 * The opening hours and the bookable times are independent strings: changing one does not move the
 * other. The times go in half-hour steps from 10:00 to 11:30 AM and from 04:00 to 05:00 PM, seven
 * in all, with a leading zero on the hour. Keep that pattern when adding one, because the type is
 * inferred as a list of strings and the compiler accepts any spelling.
 */
export const AGENT = {
  key: 'agent_1',
  name: 'Dr. Sunita Desai',
  hospital: 'Desai Maternity Home',
  title: 'Obstetrician',
  hours: 'Monday to Saturday, 10 AM to 6 PM',
  about: html(`We have looked after mothers in this town for twenty years.
- Check-ups and scans
- Childbirth classes for couples
- Help with feeding in the first weeks`),
  times: ['10:00 AM', '10:30 AM', '11:00 AM', '11:30 AM', '04:00 PM', '04:30 PM', '05:00 PM'],
};

/**
 * The first entry advertises the same workshop as notice 2, so a change to that event touches both
 * texts. The element type is written inline and has no name that other modules could import.
 */
export const ANNOUNCEMENTS: {
  /**
   * Unique only within this list: 1 and 2 are also ids in NOTICES, so an id alone does not tell a
   * notice from an announcement.
   */
  id: number;
  text: Text;
  button: Text;
  /**
   * Decides whether screen matters: the in_app entry names one, the webview entry has none.
   */
  target: 'in_app' | 'webview';
  /**
   * Optional for both targets as far as the type goes, so the compiler will not notice an in_app
   * entry without it. Set it by hand whenever the target is in_app.
   */
  screen?: string;
}[] = [
  {
    id: 1,
    text: words(
      'New workshop: bonding with your baby before birth',
      'नई वर्कशॉप: जन्म से पहले शिशु से जुड़ाव',
      'નવો વર્કશોપ: જન્મ પહેલાં બાળક સાથે જોડાણ',
      'नवी वर्कशॉप: जन्मापूर्वी बाळाशी नाते',
    ),
    button: words('Book now', 'अभी बुक करें', 'અત્યારે બુક કરો', 'आता बुक करा'),
    target: 'in_app',
    screen: 'book_event',
  },
  {
    id: 2,
    text: words(
      'How the programme works, told in a minute',
      'कार्यक्रम कैसे चलता है, एक मिनट में',
      'કાર્યક્રમ કેવી રીતે ચાલે છે, એક મિનિટમાં',
      'हा कार्यक्रम कसा चालतो, एका मिनिटात',
    ),
    button: words('Read', 'पढ़ें', 'વાંચો', 'वाचा'),
    target: 'webview',
  },
];
