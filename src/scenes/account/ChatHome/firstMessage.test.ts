/*
 * Checks the text that firstMessage prepares for chat and mail: the order of its lines, what a
 * guest gets, and where the mobile number is left out.
 */
import { firstMessage } from './firstMessage';

const asha = { full_name: 'Asha', user_type: 'pregnant', mobile_number: 919812345678 };

// Hindi puts the type before the number, English the number first. Tamil is expected to give the
// English text and order.
test('the mail names her number, in the order of her language', () => {
  expect(
    firstMessage({ ...asha, user_lang: 'hindi' }, 'mail')
      .split('\n')
      .slice(0, 4),
  ).toEqual(['हैपी Dodador.', 'मेरा नाम है Asha.', 'मैं pregnant हूं।', 'मेरा रजिस्टर्ड मोबाइल नंबर 919812345678 हे|']);
  expect(firstMessage({ ...asha, user_lang: 'tamil' }, 'mail')).toMatch(
    /^Happy Dodador\.\nMy name is Asha\.\nMy registered mobile number is 919812345678\.\nI am pregnant\.\n.+\n$/,
  );
});

test('a guest, of whom nothing is known, writes her mail herself', () => {
  expect([firstMessage({}, 'mail'), firstMessage({}, 'chat')]).toEqual(['', 'Happy Dodador.']);
});

test('the chat, which shows her number anyway, leaves it out', () => {
  expect(firstMessage({ ...asha, user_lang: 'english' }, 'chat')).not.toContain('919812345678');
});
