/*
 * Sends the calls for notifications, the planning quiz, appointments with a referral agent, the
 * counsellor and the media about the programme. Each takes the session token and sends it as
 * bearer; replies with content are read through `withData`, the others are handed back as they
 * come. For an appointment, `getAppoinmentScheduleList` gives the slots of a date,
 * `userBookAppoinment` books, and `getMyBookingList` shows what is booked. `connectWithCounsellor`
 * alone reshapes its answer, into a union that keeps data and error apart.
 */
import {
  aboutMediaItem,
  agentPage,
  appointmentSlot,
  bookedAppointment,
  counsellor,
  mediaReview,
  notificationLists,
  planningQuizQuestion,
  quizResultItem,
  type Counsellor,
  type QuizAnswers,
} from '@/domain/records/content';
import type { Num, ResponseEnvelope, TransportError } from '@/domain/records/envelope';
import { list, num, withData } from '@/domain/records/shape';
import type { Token } from '@/domain/records/token';

import { endpoints } from './endpoints';
import { bearerHeaders, get, path, post, type Field } from './request';

/** Reports that a screen found no content for the day. */
export const dataNotFoundAPI = (current_day: Field, segment_name: string, token: Token) =>
  post(endpoints.data_not_found_request_api, bearerHeaders(token), { current_day, segment_name });

/**
 * An account without notices and a `data` that `notificationLists` gives nothing for both end as
 * an empty record. A caller must therefore expect each of the lists to be absent.
 */
export const notificationListAPI = (token: Token) =>
  get(endpoints.notification_list_api, bearerHeaders(token)).then(
    // Without notices the server writes an empty list in the place of the lists.
    withData((sent) => notificationLists(sent) ?? {}),
  );

export const readNotificationAPI = (token: Token, id: Num) =>
  get(path(endpoints.read_notification_api, id), bearerHeaders(token));

// Planning quiz

export const getPlanningQuizeList = (token: Token) =>
  get(endpoints.planing_quiz_list, bearerHeaders(token)).then(withData(list(planningQuizQuestion)));

/**
 * `answers` is the whole body, not a field inside one, so its own keys are what the server sees at
 * the top.
 */
export const getPlanningQuizResult = (token: Token, answers: QuizAnswers) =>
  post(endpoints.planing_quiz_result, bearerHeaders(token), answers).then(withData(list(quizResultItem)));

// Referral agent

export const getReferalAboutUs = (token: Token, agent_key: Num) =>
  get(path(endpoints.agent_about_us_api, agent_key), bearerHeaders(token)).then(withData(agentPage));

/** `user_appointment_key` is the booking to move, "" for a new one. */
export const getAppoinmentScheduleList = (
  agent_key: Field,
  appointment_date: string,
  user_appointment_key: Num,
  token: Token,
) =>
  post(endpoints.get_book_appointment_list_api, bearerHeaders(token), {
    agent_key,
    appointment_date,
    user_appointment_key,
  }).then(withData(list(appointmentSlot)));

/**
 * `user_appointment_key` means the same as in `getAppoinmentScheduleList`, so one value serves
 * both calls when a booking is moved. It stands next to `appointment_key` with the same type, so
 * the compiler does not notice if the two are swapped.
 */
export const userBookAppoinment = (
  user_key: Field,
  agent_key: Field,
  appointment_date: string,
  appointment_key: Num,
  user_appointment_key: Num,
  token: Token,
) =>
  post(endpoints.user_book_appointment_api, bearerHeaders(token), {
    user_key,
    agent_key,
    appointment_date,
    appointment_key,
    user_appointment_key,
  });

export const cancelAppoinmentAPI = (appointment_key: Field, token: Token) =>
  post(endpoints.cancel_book_appointment_api, bearerHeaders(token), { appointment_key });

export const getMyBookingList = (token: Token) =>
  get(endpoints.my_book_appointment_api, bearerHeaders(token)).then(withData(list(bookedAppointment)));

// Counsellor

export type CounsellorAnswer =
  | { statusCode: number; data: ResponseEnvelope<Counsellor>; error?: undefined }
  | { statusCode: number; data?: undefined; error: TransportError };

/**
 * Gives a status code in either case, with `data` or `error` beside it; checking `error` for
 * undefined tells TypeScript which of the two is there.
 */
export async function connectWithCounsellor(token: Token): Promise<CounsellorAnswer> {
  const answer = await get(endpoints.connect_with_counselor_api, bearerHeaders(token)).then(
    withData(counsellor),
  );
  // A failed request leaves an answer without `status`. Its code is then the HTTP status of the
  // reply, or 0 if none came: an HTTP 503 gives `statusCode` 503 with `error`, a timeout gives 0
  // with `error`. A refusal that the server writes as a `status` in the body of an HTTP 200 comes
  // back under `data`, so callers have to look at `statusCode` too.
  return answer.status === undefined
    ? { statusCode: answer.response?.status ?? 0, error: answer }
    : { statusCode: answer.status, data: answer };
}

// Media about the programme and its users

export const appUserMediaReviewAPI = (
  token: Token,
  offset: Num = 0,
  limit: Num = 10,
  review_media_type: 'video' | 'image' = 'video',
  is_fetured?: Num,
) =>
  post(endpoints.app_user_media_review_api, bearerHeaders(token), {
    offset,
    review_media_type,
    limit,
    is_fetured,
  }).then(
    // A refusal has an empty text for its list, which is not to pass for a list without stories.
    withData((sent) => (sent === '' ? null : list(mediaReview)(sent)), { appMediaReviewCount: num }),
  );

export const getAboutdodadorapi = (token: Token) =>
  get(endpoints.getaboutdodadorapi, bearerHeaders(token)).then(withData(list(aboutMediaItem)));
