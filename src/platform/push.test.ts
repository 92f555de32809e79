/*
 * Checks that both ways a push message can arrive lead to the same result. The mocked messaging
 * library stores the two handlers that onPushMessage registers, and each test case then calls one
 * of them by its place name, as if a message had come.
 */
import { displayNotification } from './notifications';
import { onPushMessage } from './push';

type Handler = (message: object) => Promise<void>;
const mockHandlers: Record<string, Handler> = {};
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  onMessage: (_: unknown, handler: Handler) => (mockHandlers['in front'] = handler),
  setBackgroundMessageHandler: (_: unknown, handler: Handler) => (mockHandlers.behind = handler),
}));
jest.mock('./notifications', () => ({ displayNotification: jest.fn(async () => 'id') }));

test.each(['in front', 'behind'])(
  'a push message that comes while the app is %s shows, unless it is empty',
  async (place) => {
    const heard = jest.fn();
    jest.mocked(displayNotification).mockClear();
    onPushMessage(heard);
    const message = { data: { title: 'A letter', short_description: 'From <b>your baby</b>' } };
    await mockHandlers[place]!(message);
    expect(displayNotification).toHaveBeenLastCalledWith(
      expect.objectContaining({ title: 'A letter', body: 'From your baby', data: message.data }),
    );
    expect(heard).toHaveBeenCalledWith(message);

    // Without data the handler returns before it shows anything, so the count stays at the one
    // call of the first message; the clearing above keeps the other case out of it.
    await mockHandlers[place]!({ notification: { title: 'From the console' } });
    expect(displayNotification).toHaveBeenCalledTimes(1);
  },
);
