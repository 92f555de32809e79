/*
 * Pins down which plan pressPlan makes from a notification's data. The table runs on Android and
 * compares with toMatchObject, so a row states just the fields that matter to it and other fields
 * of the plan go unchecked. The two tests after it cover what the table leaves out: the stored
 * text and the iPhone.
 */
import { pressPlan } from './pressPlan';

const plan = (data: Record<string, string>) => pressPlan({ title: 'T', data }, 'android');

// Rows with an empty event_link or an unknown type hold the fallback: such a press still starts
// the app.
test.each([
  [
    { type: 'text', title: 'T', notification_id: '5' },
    { do: 'open', route: 'NotificationDetails', delay: 7000 },
  ],
  [{ type: 'text_module' }, { do: 'open', route: 'NotificationDetails', delay: 4000 }],
  [{ type: 'text_local' }, { do: 'home', params: { fromScreen: 'SplashscreenNoti' }, delay: 4000 }],
  [{ type: 'comment_post' }, { do: 'home', delay: 7000 }],
  [{ type: 'change_request' }, { do: 'home', store: {}, delay: 0 }],
  [
    { type: 'sessions', sessions_detail_key: 'k' },
    { do: 'open', route: 'SessionHomeDetails', delay: 0 },
  ],
  [{ type: 'yoga_join' }, { do: 'hand over', store: { notificationClassRedirectType: 'yoga' } }],
  [{ type: 'weekly_join' }, { do: 'hand over', store: { notificationClassRedirectType: 'weekly' } }],
  [
    { type: 'event', event_key: 'e1' },
    { do: 'event', eventKey: 'e1' },
  ],
  [{ type: 'promotional', redirection_type: 'no', redirection_url: 'https://a' }, { do: 'nothing' }],
  [
    { type: 'promotional', redirection_type: 'yes', redirection_to: 'inapp', redirection_url: 'https://a' },
    { do: 'start' },
  ],
  [
    { type: 'promotional', redirection_type: 'yes', redirection_url: 'https://a' },
    { do: 'address', address: 'https://a' },
  ],
  [{ type: 'event_join', event_link: '' }, { do: 'start' }],
  [
    { type: 'url', description: 'https://b' },
    { do: 'address', address: 'https://b' },
  ],
  [{ type: 'from the future' }, { do: 'start' }],
])('%j leads to %j', (data: Record<string, string>, expected) => expect(plan(data)).toMatchObject(expected));

// The stored value is compared as a string, so the title and the order of the keys count too.
test('the reminder dialog gets the whole notification', () => {
  const pressed = { title: 'Baby Calling', data: { type: 'text_local', status_id: '2' } };
  expect(pressPlan(pressed, 'android')).toMatchObject({
    store: { text_local_noti: JSON.stringify(pressed) },
  });
});

// toEqual, unlike the table's matcher, also fails if the plan still carries an address.
test('an address that is meant for Android only starts the app on an iPhone', () => {
  const pressed = { data: { type: 'url', description: 'https://b' } };
  expect(pressPlan(pressed, 'ios')).toEqual({ do: 'start' });
});
