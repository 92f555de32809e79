import { changeLMPDate, changePregnancyStatus, pauseResumeAppAPI, upgradeToPregnant } from '@/api';
import { announce, loadUserInfo } from '@/core/session/session';
import { AppKeys } from '@/domain/appKeys';
import type { Day } from '@/domain/day';
import type { Status } from '@/domain/pregnancy';
import type { Answer } from '@/domain/records/envelope';
import type { UserRecord } from '@/domain/records/user';
import { keep } from '@/lib/kept';
import { wait } from '@/lib/wait';
import { NO_INTERNET } from '@/texts/messages';

export type CourseChange =
  /** Without an LMP for a planner whose course is paused: only her status changes. */
  | { do: 'upgrade'; lmp: Day | null; language: string }
  /** Her one change of the LMP; with `free` it is sent with `is_change_free_app_lmp` 0. */
  | { do: 'lmp'; lmp: Day; free?: boolean }
  /** `type`: under which status she resumes her pregnancy. */
  | { do: 'resume'; lmp: Day; type: Status }
  | { do: 'switch'; to: Status }
  | { do: 'pause' };

type Step = () => Promise<Answer>;

/** Each step follows only on the success of the one before; gives the answer that ended them. */
async function inOrder(first: Step, ...rest: Step[]): Promise<Answer> {
  const answer = await first();
  const [next, ...others] = rest;
  return answer.status === 200 && next ? inOrder(next, ...others) : answer;
}

/** Whose last pause or resume got no answer: the server may have done it all the same. */
let unsureOf: UserRecord['user_key'] | undefined;

/** The server only turns the course over, so a second request would undo a first one whose answer was lost. */
async function turnOver(user: UserRecord, paused: boolean): Promise<Answer> {
  if (unsureOf === user.user_key) {
    const info = await loadUserInfo({ memory: 'no', endsOn: [] });
    if (typeof info === 'string') return { message: NO_INTERNET };
    if (info.status !== 200) return info;
    unsureOf = undefined;
    if ((info.data?.is_app_stop === 'Pause') === paused) return { status: 200 };
  }
  const answer = await pauseResumeAppAPI(user.token, user.user_key);
  if (answer.status === undefined) unsureOf = user.user_key;
  return answer;
}

function requests(user: UserRecord, change: CourseChange): [Step, ...Step[]] {
  const { user_key, token } = user;
  switch (change.do) {
    case 'upgrade': {
      const { lmp, language } = change;
      const upgrade = async () => {
        const answer = await upgradeToPregnant('pregnant', token);
        if (answer.status === 200) announce.pregnancy();
        return answer;
      };
      return lmp ? [upgrade, () => changeLMPDate(user_key, lmp, token, 0, '', language)] : [upgrade];
    }
    case 'lmp':
      return [() => changeLMPDate(user_key, change.lmp, token, change.free ? 0 : undefined)];
    case 'resume': {
      const type = change.type === 'planner' ? 'pregnant' : undefined;
      return [
        () => changeLMPDate(user_key, change.lmp, token, 0, type),
        () => wait(300).then(() => turnOver(user, false)),
      ];
    }
    case 'switch':
      return [() => changePregnancyStatus(change.to, token)];
    case 'pause':
      return [() => turnOver(user, true)];
  }
}

const told = {
  upgrade: 'course',
  lmp: 'course',
  resume: 'pause',
  switch: 'programme',
  pause: 'pause',
} as const;

/**
 * Changes her status, her LMP or whether her course runs, and tells the other screens once the server has it all. What
 * it took before a refusal stays, and trying again begins with the first request.
 */
export async function changeCourse(user: UserRecord, change: CourseChange): Promise<Answer> {
  // A date's sheet closes before anything else happens.
  if ('lmp' in change && change.lmp) await wait(300);
  const answer = await inOrder(...requests(user, change));
  if (answer.status === 200) announce[told[change.do]]();
  return answer;
}

/** What she answered before her sign-in; the login sends it. */
export async function storeAnswers(status: Status, lmp: Day): Promise<void> {
  const answers = [
    [AppKeys.lmpDate, lmp],
    [AppKeys.selected_pregnancy_status, status],
    [AppKeys.purpose_screen, 'no'],
    [AppKeys.intro_screen, 'no'],
  ] as const;
  await Promise.all(answers.map(([key, value]) => keep(key, value)));
}
