/*
 * Answers requests for the day's content, such as letters, stories, puzzles, shlokas and films. A
 * day handler settles the day with dayOf, takes that day's entries from fixed lists, puts their
 * words into the user's language and adds what the user has left on them through marks. The
 * factories pieces, film and explore build handlers for content of the same shape, and detail
 * makes the full item for the first two. The handlers read the user's marks and diary but change
 * neither; complete_activity in day.ts records done, likes and opinions.
 */
import { weekOfDay } from '@/domain/pregnancy';
import type {
  ActivityDetailItem,
  AudioCategory,
  ExploreDay,
  PuzzleItem,
  ShlokaItem,
} from '@/domain/records/content';

import { card, portrait, scene, sound, video } from '../addresses';
import { member, number, ok } from '../call';
import { asLargeAs } from '../content/babies';
import { FILMS, MUSIC } from '../content/films';
import { LETTERS } from '../content/letters';
import type { Piece } from '../content/pieces';
import { COUPLE_TASKS, READINGS } from '../content/plannerPieces';
import { BIOGRAPHIES, PRAYERS, REFLECTIONS, TALKS, TASKS } from '../content/pregnantPieces';
import { PUZZLES, type Puzzle } from '../content/puzzles';
import { SHLOKAS } from '../content/shlokas';
import { STORIES } from '../content/stories';
import { html, read, turn, type Text } from '../content/words';
import { MEDITATIONS, PLANNER_YOGA, PREGNANCY_YOGA } from '../content/yoga';
import { type User } from '../user';
import { dayOf, diaryDetails, marks, yes } from './marks';

/**
 * Builds the full item for one piece. The key must be the one the app sends back to
 * complete_activity, because marks looks up likes and opinions under it. Answer ids count from 1,
 * since marks gives answer_id 0 when there is no opinion and complete_activity skips an answerId
 * of 0. A film is named after the piece's first icon, or after the activity if it has no icons.
 */
function detail(user: User, day: number, activity: string, piece: Piece, key: string): ActivityDetailItem {
  const say = (words: Text) => read(words, user.language);
  return {
    ...marks(user, day, activity, key),
    title: say(piece.title),
    description: say(piece.text),
    duration: piece.duration ?? '',
    suitable_time: piece.when ? say(piece.when) : '',
    out_come: piece.outcome ? say(piece.outcome) : '',
    data_types: piece.film ? 'video' : 'image',
    data_categories: piece.areas,
    file_url: piece.film ? video(piece.icons[0] ?? activity) : '',
    list_thumbnail: portrait(...piece.icons),
    detail_thumbnail_image: scene(...piece.icons),
    is_month_activity: yes(!!piece.monthly),
    OpinionDetail: piece.opinion
      ? [
          {
            opinion_question: say(piece.opinion.question),
            answerDetail: piece.opinion.answers.map((answer, i) => ({
              id: i + 1,
              key: `opinion_${i + 1}`,
              answers: say(answer),
            })),
          },
        ]
      : [],
  };
}

/** Answers the day's pieces of an activity; `lists` holds the pieces of one day after the other. */
const pieces = (activity: string, lists: Piece[][], keepsDiary = false) =>
  member((user, { body }) => {
    const day = dayOf(user, body.current_day);
    // The key holds the place in the list instead of the day: with 10 lists, day 23 gives (22 %
    // 10) + 1 = 3, so the first story is story_3_1. A key therefore returns on later days, but
    // marks puts the day before it, so a like given on day 13 does not show on day 23.
    const entries = turn(lists, day).map((piece, i) =>
      detail(user, day, activity, piece, `${activity}_${((day - 1) % lists.length) + 1}_${i + 1}`),
    );
    return ok(entries, keepsDiary ? diaryDetails(user, day, activity) : {});
  });

/**
 * Wraps every piece in a list of its own, so that a flat list fits pieces and explore as one piece
 * a day.
 */
const each = (list: Piece[]) => list.map((piece) => [piece]);

const dear_mom_api = member((user, { body }) => {
  const day = dayOf(user, body.current_day);
  const letter: ActivityDetailItem = {
    ...marks(user, day, 'dear_mom', `letter_${day}`),
    description: `${asLargeAs(weekOfDay(day), user.language)}\n${read(turn(LETTERS, day), user.language)}`,
    file_url: sound(`letter-${day % LETTERS.length}`),
    data_categories: 'EQ',
  };
  return ok([letter], diaryDetails(user, day, 'dear_mom'));
});

const brain_activity_api = member((user, { body }) => {
  const day = dayOf(user, body.current_day);
  const item = (puzzle: Puzzle, i: number): PuzzleItem => ({
    ...marks(user, day, 'puzzle', `puzzle_${day}_${i + 1}`),
    questions: read(puzzle.question, user.language),
    data_types: puzzle.icons ? 'image' : 'text',
    puzzle_question_image: puzzle.icons ? scene(...puzzle.icons) : '',
    answers: read(puzzle.answer, user.language),
    puzzle_answer_image: '',
    detail_thumbnail_image: scene('puzzle-piece', 'light-bulb', 'brain'),
    data_categories: 'IQ',
  });
  const all = turn(PUZZLES, day).map(item);
  // The last puzzle of the day travels inside the first one as extraBrainActivity. With four
  // puzzles the answer has three entries, and the fourth sits in entry one. A day needs at least
  // two puzzles for that first entry to have a question of its own.
  const [first, ...others] = all.slice(0, -1);
  return ok([{ ...first, extraBrainActivity: all.slice(-1) }, ...others] satisfies PuzzleItem[]);
});

const slokasavia_api = member((user, { body }) => {
  const day = dayOf(user, body.current_day);
  const { shloka, duzir } = turn(SHLOKAS, day);
  // Pairs the pages of both texts by position; a page without its duzir counterpart shows the
  // shloka page again. The two film addresses go on the first page alone, since spreading false
  // adds nothing to the others.
  const pages = shloka.map((page, i): ShlokaItem => ({
    ...marks(user, day, 'shloka', `shloka_${day}_${i + 1}`),
    sloka_image: card(read(page, user.language)),
    duzir_image: card(read(duzir[i] ?? page, user.language)),
    ...(i === 0 && { sloka_url: video('shloka'), duzir_url: video('duzir') }),
    data_categories: 'SQ',
  }));
  return ok(pages);
});

/**
 * Answers one film, where later shifts the choice by that many days and wraps at the end of the
 * list. With 5 films on day 5, video_api takes index 4 (film_5), while a shift of 1 gives (4 + 1)
 * % 5 = 0, which is film_1.
 */
const film = (activity: string, later = 0) =>
  member((user, { body }) => {
    const day = dayOf(user, body.current_day);
    const at = (day - 1 + later) % FILMS.length;
    const item = detail(user, day, activity, FILMS[at]!, `film_${at + 1}`);
    return ok([{ ...item, description: html(item.description ?? '') }]);
  });

/**
 * Does not depend on the day. A track's icon serves twice, for its picture and as the name of its
 * media file.
 */
const audio_list_api = member((user) =>
  ok(
    MUSIC.map(({ category, tracks }): AudioCategory => ({
      category_name: read(category, user.language),
      musicDetail: tracks.map(([title, icon]) => ({
        title: read(title, user.language),
        music_icon: scene(icon, 'musical-note'),
        music_file: video(icon),
        type: 'url',
      })),
    })),
  ),
);
const explore = (lists: Piece[][]) =>
  member((user, { body }) => {
    const from = dayOf(user, body.from_day);
    // Both ends count, so days 10 to 12 give 3 entries. An end before the start gives an empty
    // list, and a long range stops at 30 entries. An entry shows just the first piece of its day.
    const count = Math.min(Math.max(number(body.to_day) - from + 1, 0), 30);
    return ok(
      Array.from({ length: count }, (_, i): ExploreDay => {
        const [piece] = turn(lists, from + i);
        return {
          title: read(piece!.title, user.language),
          list_thumbnail: portrait(...piece!.icons),
          pregnancy_day: from + i,
        };
      }),
    );
  });

/**
 * The name given to a factory is also the activity under which marks looks for the done mark. It
 * has to equal the module_key that complete_activity stores, or is_done stays 0. Both video routes
 * share the name video, so finishing one shows on the other.
 */
export const contentRoutes = {
  dear_mom_api,
  veduvasamvad_api: pieces('samvad', TALKS),
  story_paid_api: pieces('story', each(STORIES), true),
  brain_activity_api,
  activity_api: pieces('activity', each(TASKS)),
  biography_api: pieces('biography', each(BIOGRAPHIES), true),
  yoga_api: pieces('yoga', PREGNANCY_YOGA),
  prayer_api: pieces('prayer', each(PRAYERS)),
  slokasavia_api,
  video_api: film('video'),
  veduvasatsang_api: pieces('satsang', each(REFLECTIONS)),
  couple_activity_api: pieces('couple', each(COUPLE_TASKS)),
  guidedmeditation_api: pieces('meditation', MEDITATIONS),
  reading_api: pieces('reading', each(READINGS)),
  planner_yoga_api: pieces('planner_yoga', PLANNER_YOGA),
  planner_video_api: film('planner_video'),
  random_video_api: film('video', 1),
  audio_list_api,

  story_explorer_list: explore(each(STORIES)),
  activity_explorer_list: explore(each(TASKS)),
  biography_explorer_list: explore(each(BIOGRAPHIES)),
  prayer_explorer_list: explore(each(PRAYERS)),
  veduvasatsang_explorer_list: explore(each(REFLECTIONS)),
  couple_activity_explorer_list: explore(each(COUPLE_TASKS)),
  reading_explorer_list: explore(each(READINGS)),
};
