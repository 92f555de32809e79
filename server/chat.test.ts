/*
 * Runs a real server and one client over a websocket to check what a room receives.
 */
import { io } from 'socket.io-client';

import { startServer } from './server';

test('the room hears her message, but not the id of her device', async () => {
  const server = await startServer({ port: 0 });
  const socket = io(server.url, { transports: ['websocket'] });
  const next = (event: string) => new Promise((resolve) => socket.once(event, resolve));
  socket.emit('joinRoom', 7);
  // The count goes out after the join has finished, so waiting here puts the socket in the room
  // before it speaks.
  await next('userCount');
  socket.emit('sendMessage', { text: 'Hello', visitorId: 'her-phone' });
  const heard = await next('receiveMessage');
  socket.close();
  await server.close();
  expect(heard).toEqual({ text: 'Hello', socketId: expect.any(String), timestamp: expect.any(String) });
});
