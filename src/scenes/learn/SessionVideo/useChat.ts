/*
 * Runs the live chat of one workshop session over a socket. The effect first reads the stored
 * messages and the user's identity, then shows them, schedules the scripted lines and connects.
 * Socket events and her own sends change the message list, which is saved after each change and
 * removed once the session has ended. A ref holds the socket and its flags, so handlers and
 * cleanup read current values without a render. Who wants to keep the connection must call
 * handOver before the cleanup runs.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { io, type Socket } from 'socket.io-client';

import { CHAT_HOST } from '@/api/endpoints';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { readUser } from '@/core/session/user';
import { SharedKeys } from '@/domain/appKeys';
import type { Num } from '@/domain/records/envelope';
import { closeChat } from '@/features/video/miniPlayerRef';
import { keep, kept } from '@/lib/kept';
import { useLater } from '@/lib/useLater';
import { getDeviceIdPn } from '@/platform/device';
import { quietly } from '@/platform/quietly';
import { LocalStore } from '@/platform/stores';
import { NO_INTERNET } from '@/texts/messages';

import {
  added,
  asMessage,
  calculateExpiryTime,
  formatDuration,
  isOfOtherScript,
  joinPoint,
  newMessageId,
  received,
  scripted,
  type ChatMessage,
} from './chat';
import type { Workshop } from './useWorkshop';
import { utcTime } from './workshopRules';

const BACKUP = SharedKeys.chatMessagesBackup;

/**
 * Connecting is left to listen, which attaches its handlers first. With the delay and its maximum
 * both at 2000 and no randomization, the five retries come an even 2 seconds apart; after them the
 * socket stays down until connect is called again.
 */
const connection = () =>
  io(CHAT_HOST, {
    path: '/socket.io',
    transports: ['websocket', 'polling'],
    autoConnect: false,
    forceNew: true,
    reconnectionAttempts: 5,
    reconnectionDelay: 2000,
    reconnectionDelayMax: 2000,
    randomizationFactor: 0,
  });

async function whoSheIs() {
  const [user, visitorId] = await Promise.all([readUser(), getDeviceIdPn()]);
  return { name: user?.full_name || 'Guest', userKey: user?.user_key, visitorId };
}

/** What she has seen of this workshop's chat before. */
async function readBackup(workshop: Workshop): Promise<ChatMessage[]> {
  const list: unknown = await quietly(async () => JSON.parse((await kept(BACKUP)) || '[]'));
  if (!Array.isArray(list)) return [];
  // One key serves all workshops, so messages of another room are dropped here and the next save
  // overwrites them. Room numbers are compared as text: a stored '12' matches 12.
  const isHere = (message: ChatMessage) =>
    String(message.roomNumber) === String(workshop.chat_room_number) && !isOfOtherScript(message, workshop);
  return list.map(asMessage).filter(isHere);
}

/** The chat of those who watch. It ends with the session; who leaves before hands the connection on. */
export function useChat(
  workshop: Workshop | undefined,
  category: string,
  isEnded: boolean,
  userLeadKey?: unknown,
) {
  const [messages, setMessages] = useState<ChatMessage[]>([]);
  const [viewers, setViewers] = useState<number>();
  // Cleanup keeps a socket open when isHanded is set. Neither flag is set back while the hook
  // stays mounted.
  const link = useRef({ socket: null as Socket | null, isBlocked: false, isHanded: false });
  const [me, setMe] = useState<Awaited<ReturnType<typeof whoSheIs>>>();
  const later = useLater();

  const listen = useEffectEvent((socket: Socket, data: Workshop, name: string) => {
    const from = joinPoint(data, data.joinedAt);
    // Fires after each reconnect too. The socket has a new id by then, so the room has to be
    // joined again with that id and a freshly calculated length.
    socket.on('connect', () => {
      const { chat_room_number, track_server, track_user } = data;
      const length = calculateExpiryTime(data);
      socket.emit(
        'joinRoom',
        chat_room_number,
        name,
        socket.id,
        length,
        track_server,
        track_user,
        userLeadKey,
      );
    });
    socket.on('receiveMessage', (payload: unknown) =>
      setMessages((list) => {
        // A payload that gives no message returns the same list, which spares a render and a save.
        const message = received(payload, list, from, socket.id);
        return message ? added(list, { ...message, roomNumber: data.chat_room_number }) : list;
      }),
    );
    socket.on('deleteMessage', (gone?: { userSocketId?: string; msgId?: Num }) => {
      // A deletion that names her own socket blocks her: send still shows her texts to her, but no
      // longer emits them.
      if (gone?.userSocketId === socket.id) link.current.isBlocked = true;
      setMessages((list) => list.filter(({ id }) => id !== String(gone?.msgId)));
    });
    // The default is added to the real count: a roomSize of 25 with a default_count of 100 shows
    // 125. A size that can't be read counts as 0.
    socket.on('userCount', (room?: { roomSize?: number }) =>
      setViewers((Number(room?.roomSize) || 0) + data.default_count),
    );
    socket.connect();
  });

  // Reports the whole time since the workshop's answer came, not the time since the last report.
  // Who has no user key isn't reported.
  const trackUserIfNeeded = useEffectEvent(() => {
    const { socket } = link.current;
    if (!workshop || !me?.userKey || workshop.track_user !== 'Yes' || !workshop.track_server) return;
    socket?.emit('track-workshop-user-by-socket', {
      track_user: workshop.track_user,
      track_server: workshop.track_server,
      user_key: me.userKey,
      video_watch_time: formatDuration(Date.now() - workshop.joinedAt),
    });
  });

  type Known = [ChatMessage[], Awaited<ReturnType<typeof whoSheIs>>];
  // Identity and stored list are set together, so the save that waits for the identity writes the
  // stored list and not the empty first one.
  const open = useEffectEvent((data: Workshop, [known, she]: Known, isWanted: () => boolean) => {
    setMe(she);
    setMessages(known);
    for (const { at, message } of scripted(data, data.joinedAt)) {
      // A line whose time has passed gets a delay of 0. The check runs when the timer fires, so
      // lines of an earlier effect run add nothing.
      later(Math.max(at - Date.now(), 0), () => isWanted() && setMessages((list) => added(list, message)));
    }
    link.current.socket = connection();
    listen(link.current.socket, data, she.name);
  });

  useEffect(() => {
    if (!workshop || isEnded) return;
    let isWanted = true;
    // The same object that open writes to later, so the cleanup finds a socket that didn't exist
    // when the effect ran.
    const held = link.current;
    void Promise.all([readBackup(workshop), whoSheIs()]).then(
      (known) => isWanted && open(workshop, known, () => isWanted),
    );
    const subscription = AppState.addEventListener(
      'change',
      (now) => now !== 'active' && trackUserIfNeeded(),
    );
    // The order matters: the last report needs the socket still open and still in the ref. The
    // list handlers come off even when the socket is handed on, while the connect handler stays
    // and joins the room again after a reconnect.
    return () => {
      isWanted = false;
      subscription.remove();
      trackUserIfNeeded();
      for (const event of ['receiveMessage', 'deleteMessage', 'userCount']) held.socket?.off(event);
      if (!held.isHanded) closeChat(held.socket);
      held.socket = null;
    };
  }, [workshop, isEnded]);

  useEffect(() => {
    if (isEnded) void quietly(() => LocalStore.remove(BACKUP));
    // Not before the stored list has been read.
    else if (me) void keep(BACKUP, JSON.stringify(messages));
  }, [messages, isEnded, me]);

  /** Whether the text was taken. */
  const send = (input: string): boolean => {
    const text = input.trim();
    const { socket, isBlocked } = link.current;
    if (!text || !workshop || !me || !socket) return false;
    // An unknown start counts as 0, so it holds nobody back.
    if (Date.now() < (utcTime(workshop.start_date_time) ?? 0)) {
      fireSnackbar('You can comment once the session starts.');
      return false;
    }
    if (workshop.chat_status !== 'Yes') {
      fireSnackbar('Chat is disabled. User messages not allowed.');
      return false;
    }
    if (!socket.connected) {
      // It may have given up by now. Her text stays in its box.
      socket.connect();
      fireSnackbar(NO_INTERNET);
      return false;
    }
    const message: ChatMessage = {
      id: newMessageId(),
      socketId: socket.id,
      sender: me.name,
      text,
      isClickable: false,
      roomNumber: workshop.chat_room_number,
      channel: category,
      visitorId: me.visitorId,
      replyTo: null,
    };
    if (!isBlocked) socket.emit('sendMessage', message);
    // Her own copy is added here at once, under 'You', while the room receives her real name.
    setMessages((list) => [...list, { ...message, sender: 'You', self: true }]);
    return true;
  };

  /** The connection, for who goes on with the stream. */
  const handOver = () => {
    link.current.isHanded = true;
    return link.current.socket;
  };
  return {
    messages: isEnded ? [] : messages,
    viewers: viewers ?? workshop?.default_count ?? 0,
    send,
    handOver,
  };
}
