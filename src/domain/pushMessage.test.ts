/*
 * Checks how a push message becomes a notification: tags are cut from its texts, and answer
 * buttons appear only on a pending change request.
 */
import { pushNotification } from './pushMessage';

describe('pushNotification', () => {
  // Everything from "<" to the next ">" or the end goes, even when it is no tag, so "5 < 7 and 9 >
  // 7" loses its middle. "<>" stays because it holds no character.
  test.each([
    ['Your <b>weekly</b> class', 'Your weekly class'],
    ['Bring water <br/>and a mat', 'Bring water and a mat'],
    ['Cut off <stro', 'Cut off '],
    ['5 < 7 and 9 > 7', '5  7'],
    ['an empty <> stays', 'an empty <> stays'],
    ['plain &amp;\nsimple', 'plain &amp;\nsimple'],
    [undefined, ''],
  ])('shows %j as %j', (html, text) => {
    const shown = pushNotification({ title: 'News', short_description: html, description: html });
    expect(shown).toMatchObject({ title: 'News', body: text, bigText: text });
  });

  test.each([
    ['change_request', 'Pending', ['accept', 'reject']],
    ['change_request', 'Completed', []],
    ['text', 'Pending', []],
  ])('a message of type %s with status %s has the actions %j', (type, status, actions) => {
    const shown = pushNotification({ type, status });
    expect(shown.actions?.map(({ id }) => id)).toEqual(actions);
    expect(shown.data).toEqual({ type, status });
  });
});
