/*
 * Serves a workshop that is under way at every request, together with its chat and a small poll.
 * Nothing is stored: the times are worked out anew from the present moment on each call.
 */
import type { PollQuestion, WorkshopData } from '@/domain/records/workshopStream';

import { page, stream, video } from '../addresses';
import { ok, type Handler } from '../call';

/**
 * Cuts the ISO text after the seconds and puts a space for the T, so the result is UTC time
 * without a zone mark.
 */
const utc = (minutesFromNow: number) =>
  new Date(Date.now() + minutesFromNow * 60_000).toISOString().slice(0, 19).replace('T', ' ');

/** Whoever asks finds a workshop that began ten minutes ago. */
const get_workshops: Handler = ({ rest: [category = 'workshop'] }) => {
  // Without a category in the path it is workshop, which gives the room room_workshop. Start and
  // end lie 50 minutes apart.
  const workshop: WorkshopData = {
    category,
    chat_room_number: `room_${category}`,
    workshop_videos: [{ url: stream(category), messages: [] }],
    live_status_tag: 'LIVE',
    start_date_time: utc(-10),
    actual_end_date_time: utc(40),
    chat_status: 'Yes',
    admin_chat_messages: [
      {
        time: '00:10:05',
        name: 'Tavomi',
        message: 'Welcome! Make yourself comfortable and breathe with us.',
      },
      { time: '00:11:00', name: 'Tavomi', message: 'Ask your questions here, we answer them at the end.' },
    ],
    workshop_link: { help_line_link: { time: '00:05:00', url: page('Helpline') } },
  };
  return ok(workshop, { default_count: 120, lirona_baby: { url: video('welcome') } });
};

const get_workshop_poll: Handler = () => {
  // The condition repeats the text of an option word for word, so both must be changed together.
  const questions: PollQuestion[] = [
    {
      id: 1,
      question: 'How do you feel today?',
      options: ['Calm', 'Tired', 'A little worried'],
      followUps: [
        {
          condition: 'Tired',
          question: 'How did you sleep?',
          options: ['Well', 'Not enough'],
        },
      ],
    },
  ];
  return ok('', { questions });
};

export const workshopStreamRoutes = { get_workshops, get_workshop_poll };
