/*
 * Answers for the screens around the programme: notices, appointments with the referral agent, the
 * planning quiz, books, reviews and the about page. The texts come from the content modules and
 * are read in the user's language where they are translated, while what she did is kept on the
 * user object as readNotices and appointments. Appointments are the one part that looks across
 * users, because they all share the agent's times. Quiz questions and answers have no stored keys;
 * they are numbered by position when sent and matched by position when they come back.
 */
import { asLanguage } from '@/domain/language';
import type {
  AboutMediaItem,
  AgentPage,
  AppointmentSlot,
  BookCategoryItem,
  BookPageItem,
  BookedAppointment,
  Counsellor,
  MediaReview,
  NotificationItem,
  NotificationLists,
  PlanningQuizQuestion,
  QuizResultItem,
} from '@/domain/records/content';

import { card, portrait, poster, scene, video } from '../addresses';
import { done, member, number, ok, refuse, text, type Call, type Fields } from '../call';
import { AGENT, AGENT_NOTICES, NOTICES, type Notice } from '../content/notices';
import { BOOKS, QUIZ, REVIEWS } from '../content/programme';
import { SUPPORT } from '../content/support';
import { read } from '../content/words';
import { newKey } from '../keys';
import { localDate } from '../time';
import type { User } from '../user';

// Notifications

const HOUR = 3_600_000;

/**
 * Takes the user first and returns the function that map needs. The date is worked out from the
 * present moment, so a notice with hoursAgo 2 is two hours old whenever the list is loaded.
 */
const noticeItem =
  (user: User) =>
  ({ id, type, title, short, body, icons, hoursAgo }: Notice): NotificationItem => ({
    id,
    type,
    title: read(title, user.language),
    short_description: read(short, user.language),
    description: body,
    image_url: icons ? scene(...icons) : '',
    video_url: type === 'text_with_video' ? video(`notice-${id}`) : '',
    created_date: new Date(Date.now() - hoursAgo * HOUR).toISOString(),
    is_read: user.readNotices.has(id) ? 1 : 0,
  });

/**
 * One flat list, in which the agent's notices follow the general ones if the user has an agent.
 */
export const noticesOf = (user: User) =>
  [...NOTICES, ...(user.hasAgent ? AGENT_NOTICES : [])].map(noticeItem(user));

/**
 * Keeps the two kinds apart, unlike noticesOf. Without an agent the spread adds nothing, so the
 * referral fields are missing rather than empty.
 */
const notification_list_api = member((user) =>
  ok({
    userAnnouncement: NOTICES.map(noticeItem(user)),
    ...(user.hasAgent && {
      referralAnnouncement: AGENT_NOTICES.map(noticeItem(user)),
      agentname: AGENT.name,
    }),
  } satisfies NotificationLists),
);

// Appointments with the referral agent

const isFree = ({ world }: Call, date: string, time: string, except: string) =>
  ![...world.users.values()]
    .flatMap(({ appointments }) => appointments)
    .some((each) => each.date === date && each.time === time && !each.cancelled && each.key !== except);

const get_book_appointment_list_api = member((_, call) => {
  const date = text(call.body.appointment_date);
  const free = AGENT.times.filter((time) => isFree(call, date, time, text(call.body.user_appointment_key)));
  // The time itself serves as the key of the slot, and user_book_appointment_api reads it back as
  // the time.
  return ok(free.map((time): AppointmentSlot => ({ appointment_key: time, appointment_time: time })));
});

const user_book_appointment_api = member((user, call) => {
  const { body } = call;
  // In this call appointment_key holds the chosen time, while user_appointment_key names an
  // existing appointment and is sent only to move one.
  const [date, time, moved] = [body.appointment_date, body.appointment_key, body.user_appointment_key].map(
    text,
  );
  // Both dates are text with year, month and day in fixed places, so comparing the text compares
  // the days. Today itself is allowed.
  if (!date || date < localDate(user.zone)) return refuse('Please choose a day from today on');
  if (!time || !AGENT.times.includes(time)) return refuse('Please choose a time');
  if (!isFree(call, date, time, moved ?? '')) return refuse('This time is already taken');
  // The search covers only her own appointments, so the key of another user's appointment is
  // refused on the next line.
  const booked = user.appointments.find(({ key }) => key === moved);
  if (moved && !booked) return refuse('This appointment no longer exists');
  // Moving keeps the key and also revives a cancelled appointment, since cancelled is set back to
  // false.
  if (booked) Object.assign(booked, { date, time, cancelled: false });
  else user.appointments.push({ key: newKey('appointment'), date, time, cancelled: false });
  return done(booked ? 'Your appointment is moved' : 'Your appointment is booked');
});

const cancel_book_appointment_api = member((user, { body }) => {
  const booked = user.appointments.find(({ key }) => key === text(body.appointment_key));
  if (!booked) return refuse('This appointment no longer exists');
  // The entry stays in the list so that it can be shown as Cancelled; isFree skips it, which opens
  // the time to others again.
  booked.cancelled = true;
  return done('Your appointment is cancelled');
});

const my_book_appointment_api = member((user) =>
  ok(
    user.appointments.map(({ key, date, time, cancelled }): BookedAppointment => ({
      user_appointment_key: key,
      logo_name: portrait('woman-health-worker-medium'),
      full_name: AGENT.name,
      appointment_date: date,
      appointment_time: time,
      status: cancelled ? 'Cancelled' : 'Accepted',
    })),
  ),
);

// Planning quiz

const planing_quiz_list = member((user) =>
  ok(
    QUIZ.map(({ question, answers }, i): PlanningQuizQuestion => ({
      quiz_key: `quiz_${i + 1}`,
      quiz_question: read(question, user.language),
      answerDetail: answers.map((answer, at) => ({
        answer_key: `answer_${at + 1}`,
        answer: read(answer.text, user.language),
      })),
    })),
  ),
);

/**
 * The keys count from one: quiz_1 with answer_2 leads to QUIZ[0] and the second of its answers.
 * Changing the order in QUIZ therefore changes what a key means for a client that already holds
 * the questions.
 */
const planing_quiz_result = member((user, { body }) => {
  const chosen = Array.isArray(body.quiz_detail) ? (body.quiz_detail as Fields[]) : [];
  // A pair with an unknown quiz or answer key gives an empty array and drops out, while the other
  // results remain. The refusal below comes only when no pair fits.
  const results = chosen.flatMap(({ quiz_key, answer_key }): QuizResultItem[] => {
    const quiz = QUIZ.find((_, i) => `quiz_${i + 1}` === text(quiz_key));
    const answer = quiz?.answers.find((_, i) => `answer_${i + 1}` === text(answer_key));
    return quiz && answer
      ? [{ quiz_keyword: read(quiz.keyword, user.language), type: answer.result, description: quiz.advice }]
      : [];
  });
  return results.length ? ok(results) : refuse('Please answer the questions first');
});

// Books and media

const dodadorbookapi = member((user, { query }) => {
  // A language in the query wins for this one answer and leaves the user's own setting alone.
  const language = asLanguage(query.get('lang') ?? user.language);
  return ok(
    BOOKS.map((book, i): BookCategoryItem => ({
      id: i + 1,
      key: book.key,
      thumbnail_image: scene(...book.icons),
      header_text: read(book.header, language),
      middle_text: read(book.middle, language),
      footer_text: read(book.footer, language),
    })),
  );
});

const dodadorbookinfoapi = member((user, { query, body }) => {
  const language = asLanguage(query.get('lang') ?? user.language);
  // The book is looked up by its key, not by the numeric id in the list, which is just its
  // position plus one.
  const book = BOOKS.find(({ key }) => key === text(body.book_key));
  if (!book) return refuse('We do not know this book');
  return ok(book.pages.map((page): BookPageItem => ({ thumbnail_image: card(read(page, language)) })));
});

const app_user_media_review_api = member((_, { body }) => {
  // Anything other than image is treated as video. The type does not filter the reviews; it
  // decides which media each of them carries.
  const type = body.review_media_type === 'image' ? 'image' : 'video';
  const from = number(body.offset);
  // A missing or zero limit gives ten reviews. The count sent along covers the whole of REVIEWS,
  // so a client can tell whether more pages follow.
  const page = REVIEWS.slice(from, from + (number(body.limit) || 10));
  return ok(
    page.map((review): MediaReview => {
      // The same picture is the thumbnail for both types. As an image review it is also the first
      // of three pictures, while a video review has a single film.
      const picture = poster(review.face, 'two-hearts');
      return {
        review_key: review.key,
        review_media_type: type,
        review_caption: `${review.name}: “${review.text}”`,
        thumbnail_media_v2: picture,
        app_user_media_url_reviews: (type === 'image'
          ? [picture, scene('baby-medium', review.face), scene('two-hearts', review.face)]
          : [video(review.key)]
        ).map((media_url_v1) => ({ media_url_v1, thumbnail_media_v2: picture })),
      };
    }),
    { appMediaReviewCount: REVIEWS.length },
  );
});

/**
 * The film comes first with id 1 and order 0, so the pages are shifted: the first page of the
 * first book gets id 2, key about_1 and order 1. Its title is the first line of the page text.
 * BOOKS must hold at least one book.
 */
const getaboutdodadorapi = member(() =>
  ok([
    {
      id: 1,
      key: 'about_film',
      data_types: 'video',
      title: 'Two minutes about the programme',
      short_description: 'What a day looks like',
      media_file: scene('clapper-board', 'pregnant-woman-medium'),
      video_url: video('about'),
      url: video('about'),
      order: 0,
    },
    ...BOOKS[0]!.pages.map((page, i) => ({
      id: i + 2,
      key: `about_${i + 1}`,
      data_types: 'image',
      title: read(page, 'english').split('\n')[0],
      media_file: card(read(page, 'english')),
      order: i + 1,
    })),
  ] satisfies AboutMediaItem[]),
);

export const supportRoutes = {
  notification_list_api,
  read_notification_api: member((user, { rest }) => {
    // The id arrives as text in the path and has to become a number, because noticeItem looks it
    // up in this set and a Set does not treat "3" and 3 as equal.
    user.readNotices.add(number(rest[0]));
    return done('Read');
  }),
  agent_about_us_api: member((_, { rest }) =>
    rest[0] === AGENT.key
      ? ok({
          banner_image: scene('hospital', 'stethoscope', 'baby-medium'),
          description: AGENT.about,
        } satisfies AgentPage)
      : refuse('This page no longer exists'),
  ),
  get_book_appointment_list_api,
  user_book_appointment_api,
  cancel_book_appointment_api,
  my_book_appointment_api,
  connect_with_counselor_api: member(() =>
    ok({
      full_name: 'Leela Thomas',
      profile_image: portrait('woman-office-worker-medium'),
      mobile_number: SUPPORT.counsellor,
      is_whatsapp_counselor: 1,
      is_counselor_online: 1,
    } satisfies Counsellor),
  ),
  data_not_found_request_api: member(() => done('Thank you for telling us')),
  planing_quiz_list,
  planing_quiz_result,
  dodadorbookapi,
  dodadorbookinfoapi,
  app_user_media_review_api,
  getaboutdodadorapi,
  landing_screen_detail_api: member(() => ok({ title: 'Welcome to Tavomi' })),
};
