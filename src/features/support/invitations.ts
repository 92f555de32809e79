/*
 * Builds the ready-made invitation texts once, when the module loads, each closing with the same
 * download line.
 */
import { downloadPage } from './support';

/**
 * Puts a blank line between the parts and the download line last: letter('A', 'B') gives A, B and
 * the download line as three paragraphs, so no text below needs to name the address itself.
 */
const letter = (...paragraphs: string[]) =>
  [...paragraphs, `Download App Now : ${downloadPage}`].join('\n\n');

/** What she sends to each of them. */
export const messages = {
  doctor: letter(
    'Namastey 🙏',
    "Along with your medication and guidance, I've been finding the Tavomi App really helpful for my pregnancy journey.  It offers holistic support, and I thought it might be a useful resource for other expecting mothers you care for. Just wanted to share in case it's something you'd find valuable.",
    'Thank you for everything! 🙏',
  ),
  friend: letter(
    'Hey Dear!🥰 ',
    "I'm loving this app, Tavomi! Thought you might find it super helpful too – like a calm, wise friend in your pocket for this journey.",
    'Worth checking out!',
  ),
  family: letter(
    'Hi ❤\uFE0F',
    "Just wanted to share an app I'm using, Tavomi. It's all about holistic well-being during planning and pregnancy.",
    'Take a Look!',
  ),
};
