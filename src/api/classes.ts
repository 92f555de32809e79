/*
 * Sends the requests for classes, workshops, recorded sessions, batches and questions to yoga
 * experts. The calls that fetch something pass the answer through a reader built with `withData`,
 * so screens get a known shape; several that just record something hand back the answer of `post`
 * or `upload` as it came. Five memos at module level stand in front of the schedule, yoga, weekly
 * class, banner and landing screen calls, and get the token, the caller's flag and a function that
 * sends the request. The two booking calls clear the banner memo once they have settled, so a
 * banner asked for afterwards can show the booking.
 */
import {
  classSchedule,
  recordedEvent,
  weeklyGroup,
  workshopEvent,
  yogaClassExtras,
  yogaGroup,
} from '@/domain/records/classes';
import {
  batchSchedule,
  sessionCategory,
  sessionItem,
  yogaExpertItem,
  yogaQuestion,
  yogaQuestionComment,
} from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import { anything, list, num, record, text, withData, type Read } from '@/domain/records/shape';
import type { Token } from '@/domain/records/token';
import { appendFile, type PickedFile } from '@/platform/formFile';

import { endpoints } from './endpoints';
import { responseMemo, type MemoFlag } from './memo';
import { postWithPerformance } from './performance';
import { bearerHeaders, deviceBearerHeaders, get, path, post, upload, type Field } from './request';

// Schedule

const scheduleMemo = responseMemo(withData(classSchedule, { redirect_webinar_url: num }));
/**
 * The second argument of `withData` names fields to read in addition to the list. A field that is
 * missing there has to be added here before a screen can rely on it.
 */
const liveYogaMemo = responseMemo(withData(list(yogaGroup), yogaClassExtras.fields));
const weeklyClassMemo = responseMemo(withData(list(weeklyGroup), { categoryKey: num }));
/**
 * Shared by `eventBannerAPI`, which fills it, and by `bookSeatAPIMain` and `bookEventSlots`, which
 * forget it. A new call that changes a booking has to forget it too, else the old state may be
 * shown.
 */
const eventBannerMemo = responseMemo(withData(list(workshopEvent), { recordedEvent: recordedEvent }));
const landingScreenMemo = responseMemo(withData(anything));

/**
 * These strings travel to the server in `required_fetch_data`, so renaming one changes the request
 * and not just a local label.
 */
export type ScheduleSection = 'event' | 'yoga' | 'expert_class';

/**
 * The object is sent whole as the body, which makes its property names the field names of the
 * request.
 */
interface ScheduleRequest {
  is_paid: string;
  list_type: string;
  timester: Field;
  required_fetch_data: ScheduleSection[];
}

/** `suffix` names the language of the events. */
export const allScheduledClassesAndEvent = (
  request: ScheduleRequest,
  token: Token,
  memo?: MemoFlag,
  suffix = '',
) =>
  scheduleMemo(token, memo, () =>
    postWithPerformance({
      apiName: 'all_scheduled_classes_and_event',
      url: endpoints.live_class_schedule_api + suffix,
      headers: bearerHeaders(token),
      data: request,
    }),
  );

/**
 * The request sits in a function so that the memo decides whether it is sent. Calling `post`
 * directly here would send it each time.
 */
export const liveYogaClassAPI = (user_key: Field, timester: Field, token: Token, memo?: MemoFlag) =>
  liveYogaMemo(token, memo, () =>
    post(endpoints.live_yoga_api, bearerHeaders(token), { user_key, timester }),
  );

export const weeklyClassAPI = (token: Token, memo?: MemoFlag) =>
  weeklyClassMemo(token, memo, () => get(endpoints.Weekly_expertclass_api, bearerHeaders(token)));

/**
 * The device headers need an `await`, so they are built before the memo is consulted, on each
 * call, even if the memo then has no need of them.
 */
export const getLandingScreenInfo = async (token: Token, memo?: MemoFlag) => {
  const headers = await deviceBearerHeaders(token);
  return landingScreenMemo(token, memo, () => get(endpoints.landing_screen_detail_api, headers));
};

// Workshops

export const eventBannerAPI = (token: Token, is_paid: Num = 0, memo?: MemoFlag) =>
  eventBannerMemo(token, memo, () => post(endpoints.eventbannerapi, bearerHeaders(token), { is_paid }));

/**
 * Asks the same endpoint as `eventBannerAPI` but with a `list_type`, and goes past the memo: each
 * call is a request, and its answer is not mixed with the banner's.
 */
export const eventBannerSessionAPI = (token: Token, is_paid: Num, list_type: string) =>
  post(endpoints.eventbannerapi, bearerHeaders(token), { is_paid, list_type }).then(
    withData(list(workshopEvent)),
  );

/**
 * `finally` also runs when the request fails, since a booking may have reached the server although
 * its answer got lost. It passes the answer or the error on unchanged. `forget` is handed over as
 * a bare function, so it must work without its object.
 */
export const bookSeatAPIMain = (token: Token, event_key: Field) =>
  post(endpoints.bookseatapi, bearerHeaders(token), { event_key }).finally(eventBannerMemo.forget);

/**
 * Reads the slots of one date as a list of plain texts; another date needs another call.
 */
export const getRecordedEventSlots = (event_key: Field, slot_date: string, token: Token) =>
  post(endpoints.get_event_slot, bearerHeaders(token), { event_key, slot_date }).then(withData(list(text)));

/**
 * Sent whole by `bookEventSlots`, so a first booking also sends its empty `recorded_event_key`.
 */
interface SlotBooking {
  user_key: Field;
  event_key: Field;
  slot_date: string;
  slot_time: string;
  /** The booking to change, "" for a first one. */
  recorded_event_key: string;
}

/** `suffix` names the language. */
export const bookEventSlots = (booking: SlotBooking, token: Token, suffix = '') =>
  post(endpoints.book_event_slot + suffix, bearerHeaders(token), booking).finally(eventBannerMemo.forget);

/**
 * The language becomes a part of the path here, unlike the `suffix` of `bookEventSlots`, which is
 * glued to the end of the URL. The answer holds a single event, not a list.
 */
export const getRecordedEventForNow = (token: Token, language: string) =>
  get(path(endpoints.now_recoded_event_api, language), bearerHeaders(token)).then(withData(recordedEvent));

/**
 * The body carries the watched time and nothing else: neither the event nor the user is named in
 * it.
 */
export const trackRecordedEventAPI = (watched_time: Num, token: Token) =>
  post(endpoints.track_recorded_event, bearerHeaders(token), { watched_time });

// Recorded sessions and batches

export const sessionCategoryAPI = (token: Token) =>
  get(endpoints.sessionscategoryapi, bearerHeaders(token)).then(withData(list(sessionCategory)));

/**
 * `current_day` is read along with the sessions, so the caller gets both from one request.
 */
export const sessionDetailsAPI = (token: Token, sessions_category_key: Field) =>
  post(endpoints.sessiosndetailapi, bearerHeaders(token), {
    sessions_category_key,
  }).then(withData(list(sessionItem), { current_day: num }));

export const getScheduleOfBatchAPI = (user_key: Field, token: Token) =>
  post(endpoints.get_schedule_batch, bearerHeaders(token), { user_key }).then(withData(batchSchedule));

/** An empty key leaves the batch of that kind as it is. */
export const changeScheduleOfBatchAPI = (
  user_key: Field,
  yoga_batch_key: Num,
  weekly_batch_key: Num,
  token: Token,
) => post(endpoints.change_batch, bearerHeaders(token), { user_key, yoga_batch_key, weekly_batch_key });

/**
 * The reader is the one definition of this shape; `Pairing` is derived from it, so the type cannot
 * drift from what is read.
 */
const pairing = record({
  pairing_code: num,
  pairing_url: text,
});
export type Pairing = Read<typeof pairing>;

/** Asks for the code with which a class is watched on a big screen. */
export const classWatchAPi = (
  class_type: string,
  watch_in: string,
  class_key: Field,
  event_key: Field,
  recoded_category: Field,
  token: Token,
) =>
  post(endpoints.class_watch_request_api, bearerHeaders(token), {
    class_type,
    watch_in,
    requestData: { class_key, event_key, recoded_category },
  }).then(withData(pairing));

// Questions to yoga experts

export const getYogaExpertList = (token: Token) =>
  get(endpoints.list_yoga_expert, bearerHeaders(token)).then(withData(list(yogaExpertItem)));

/**
 * `offset` and `limit` are passed on as given and nothing is joined here, so the caller puts the
 * pages together.
 */
export const getYogaQuestionList = (offset: Num, limit: Num, list_type: 'owned' | 'all', token: Token) =>
  post(endpoints.list_yoga_question, bearerHeaders(token), { offset, limit, list_type }).then(
    withData(list(yogaQuestion)),
  );

/**
 * `question_detail` uses the same reader as an entry of `getYogaQuestionList`, so a screen can
 * show the question from this answer without the list.
 */
export const getCommentOfYogaQuestionList = (key: Field, offset: Num, limit: Num, token: Token) =>
  post(endpoints.list_yoga_question_comment, bearerHeaders(token), { key, offset, limit }).then(
    withData(list(yogaQuestionComment), { question_detail: yogaQuestion }),
  );

export const addCommentForYogaQuestion = (key: Field, comments: string, token: Token) =>
  post(endpoints.add_yoga_question_comment, bearerHeaders(token), { key, comments });

/**
 * `is_public` is '0' or '1' as text because it goes into a form, where a boolean would arrive as
 * "true" or "false".
 */
interface NewYogaQuestion {
  teacher_key: Num;
  yoga_question: string;
  is_public: '0' | '1';
  /** Her picture, if she has added one. */
  media_file: PickedFile | null;
}

/**
 * Goes through `upload` with a form instead of `post` with an object because a picture may come
 * along.
 */
export const postYogaQuestionAPI = async (
  { teacher_key, yoga_question, is_public, media_file }: NewYogaQuestion,
  token: Token,
) => {
  const form = new FormData();
  // Form fields are text, so a key of 12 is sent as "12".
  form.append('teacher_key', String(teacher_key));
  form.append('yoga_question', yoga_question);
  form.append('is_public', is_public);
  // The file must be in the form before `upload` gets it, hence the `await`. Without a picture the
  // field is still sent, but empty.
  if (media_file) await appendFile(form, 'media_file', media_file);
  else form.append('media_file', '');
  return upload(endpoints.post_yoga_question, token, form);
};
