/*
 * Carries out the habit request that is held in global state, by asking either for this week's
 * habit or for feedback on a habit. Both branches load their questions once on mount, show a
 * loader meanwhile, and check that the page she started from is still there before they put
 * anything in front of her. Feedback leads to its own screen; a choice leads to an assessment or
 * straight to the habit's course. Each path that finishes or gives up calls `end`, which clears
 * the request.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { habitFeedbackListAPI, habitImprovmentListAPI, selectUserImprovmentHabitAPI } from '@/api';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { setGlobal, type HabitRequest } from '@/core/globalState';
import { openOverDashboard, routesInFront } from '@/core/navigation/navigationRef';
import { useAccountCall } from '@/core/session/session';
import { whenOnline } from '@/core/whenOnline';
import type { HabitWeek } from '@/domain/records/activities';
import type { HabitChoice, HabitFeedbackQuestion } from '@/domain/records/content';
import { getString } from '@/texts/activity';
import { SOMETHING_WENT_WRONG } from '@/texts/messages';

import { reloadDays } from './dayList';
import { HabitDialog } from './HabitDialog';
import { openHabitCourse } from './openActivity';

const end = () => setGlobal({ habitRequest: null });

/** She may have gone on to another page while the answer was on its way. */
const isStillThere = ({ from }: HabitRequest) => routesInFront().some(({ key }) => key === from);

/** What a planner is asked before her habit's course: which habit it is this week, or how the last one went. */
export default function HabitFlow({ request }: { request: HabitRequest }) {
  // Every step other than 'choose' is treated as feedback.
  return request.step === 'choose' ? <Choice {...request} /> : <Feedback {...request} />;
}

function Feedback(request: HabitRequest) {
  // The cast is unchecked: a request for feedback must carry a `HabitWeek` object here, as its key
  // drives both the call and the screen that follows.
  const { key } = request.item.is_open_popup as HabitWeek;
  const { busy, run } = useAccountCall();
  const load = useEffectEvent(() => run(({ token }) => habitFeedbackListAPI(key, token)));
  // Each question gets an empty `feedbackText`, so the screen starts with a field for every
  // answer.
  const ask = useEffectEvent((questions: HabitFeedbackQuestion[]) => {
    if (!isStillThere(request)) return;
    const feedbackList = questions.map((question) => ({ ...question, feedbackText: '' }));
    openOverDashboard('GiveHabitFeedback', { feedbackList, habitFeebackMainKey: key });
  });

  // The request is cleared before the screen opens, whatever came back. An answer without data
  // brings a message; with no answer at all this code stays silent.
  useEffect(() => {
    void load().then((answer) => {
      end();
      if (answer?.data) ask(answer.data);
      else if (answer) fireSnackbar(SOMETHING_WENT_WRONG);
    });
  }, []);

  return <Loader isLoading={busy} />;
}

function Choice(request: HabitRequest) {
  const { launch, replace } = request;
  const { user_key, current_day, module_key, user_lang } = launch;
  const { busy, run } = useAccountCall();
  // Null means still loading, which is what keeps the loader up instead of the dialog.
  const [choices, setChoices] = useState<HabitChoice[] | null>(null);
  const [chosen, setChosen] = useState<HabitChoice | null>(null);

  const load = useEffectEvent(() =>
    run(({ token }) => habitImprovmentListAPI(user_key, current_day, module_key, token)),
  );
  // If she has left the page, the request ends without a word and no dialog appears.
  const offer = useEffectEvent((offered: HabitChoice[]) =>
    isStillThere(request) ? setChoices(offered) : end(),
  );
  // An empty list is treated like missing data: the request ends and a message is shown, since a
  // dialog without choices would be of no use.
  useEffect(() => {
    void load().then((answer) => {
      if (answer?.data?.length) return offer(answer.data);
      end();
      if (answer) fireSnackbar(SOMETHING_WENT_WRONG);
    });
  }, []);

  // A habit with assessments isn't selected on the server here; its key and questions travel to
  // the assessment screen with the launch values. A habit without them is selected right away.
  const submit = async () => {
    if (!chosen) return fireSnackbar(getString(user_lang, 'habit_submit_validation'));
    const { key, title: habitImrovmentTitle, assessmentList = [] } = chosen;
    if (assessmentList.length) {
      end();
      return openOverDashboard('HabitImpromentAssesment', {
        ...launch,
        habitImrovmentKey: key,
        habitImrovmentTitle,
        assessmentList,
      });
    }
    const answer = await run(({ token }) =>
      selectUserImprovmentHabitAPI(user_key, current_day, module_key, key, token),
    );
    // Without an answer the request stays, and so do the dialog and her choice, ready for another
    // press of Submit.
    if (!answer) return;
    end();
    reloadDays();
    const { habit_day, data } = answer;
    // Takes the first usable day: the answer's own, then the one inside `data`, then 1. As `||`
    // also skips 0, an outer 0 with an inner 3 gives 3, and 0 in both gives 1.
    const day = habit_day || (data && 'habit_day' in data && data.habit_day) || 1;
    await openHabitCourse({ ...launch, habitImrovmentTitle }, day, { replace });
  };

  if (!choices) return <Loader isLoading={busy} />;
  return (
    <HabitDialog
      language={user_lang}
      choices={choices}
      chosen={chosen}
      onChoose={setChosen}
      onSubmit={() => void whenOnline(submit)}
      onClose={() => void (replace ? end() : whenOnline(end))}
      busy={busy}
    />
  );
}
