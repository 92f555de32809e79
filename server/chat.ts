import type { Server as HttpServer } from 'node:http';
import { Server } from 'socket.io';

/** The chat of those who watch a workshop together: each room hears what is said in it, and how many are there. */
export function openChat(server: HttpServer): Server {
  const chat = new Server(server, { cors: { origin: true }, serveClient: false });
  chat.on('connection', (socket) => {
    let room = '';
    const count = () =>
      chat.to(room).emit('userCount', { roomSize: chat.sockets.adapter.rooms.get(room)?.size ?? 0 });
    socket.on('joinRoom', async (number: unknown) => {
      room = String(number);
      await socket.join(room);
      count();
    });
    socket.on('sendMessage', (message: unknown) =>
      chat.to(room).emit('receiveMessage', {
        ...Object(message),
        // With her number, her device's id would sign anybody in as her.
        visitorId: undefined,
        socketId: socket.id,
        timestamp: new Date().toISOString(),
      }),
    );
    socket.on('disconnect', count);
  });
  return chat;
}
