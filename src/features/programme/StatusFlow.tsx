/*
 * Draws the question and the date sheet that lead a planner to the pregnant status, and hands its
 * two openers to the parent through the ref. Yes goes to `confirm`, which upgrades at once without
 * a date when the course is paused and otherwise shows the sheet, whose submit passes the chosen
 * day to `upgrade`. Both ways end in `changeCourse`, and the account call's `busy` goes to dialog
 * and sheet alike.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';

import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Dialog } from '@/components/overlays/Dialog';
import { useGlobal } from '@/core/globalState';
import { useAccountCall } from '@/core/session/session';
import { whenOnline } from '@/core/whenOnline';
import { localDay, type Day } from '@/domain/day';
import { asLanguage } from '@/domain/language';
import { ownsCourse } from '@/domain/userInfo';
import { getString } from '@/texts/header';

import { changeCourse } from './courseChange';
import { LmpSheet } from './LmpSheet';

export interface StatusFlowRef {
  /** She asks to change her status: only a planner can, and only on the account's main phone. */
  openPregStatusSheet(): void;
  toggleModalUpgradePregnant(): void;
}

/** Turns a planner into a pregnant user: a question, the first day of her last period, and the change itself. */
export function StatusFlow({ ref }: { ref: Ref<StatusFlowRef> }) {
  const info = useGlobal('userInfo');
  const [isAsked, setAsked] = useState(false);
  const lmpSelectionUpgrade = useRef<BottomSheetRef>(null);
  const { busy, run } = useAccountCall();
  const language = asLanguage(info?.user_lang);

  // The updater form turns over the state as it is when the callback runs, not as it was when she
  // tapped.
  const toggleModalUpgradePregnant = () => void whenOnline(() => setAsked((asked) => !asked));
  const openPregStatusSheet = () =>
    void whenOnline(() => {
      // Sets true instead of toggling, so a repeated call leaves an open question open.
      if (info && ownsCourse(info) && info.user_type === 'planner') setAsked(true);
    });
  // Without a dependency list the handle is renewed after each render, so the openers see the
  // current `info`.
  useImperativeHandle(ref, () => ({ openPregStatusSheet, toggleModalUpgradePregnant }));

  const upgrade = async (lmp: Day | null) => {
    // A falsy result leaves question and sheet as they are, ready for another try.
    if (!(await run((user) => changeCourse(user, { do: 'upgrade', lmp, language })))) return;
    setAsked(false);
    lmpSelectionUpgrade.current?.close();
  };
  // A paused course gets its LMP when it is resumed.
  const confirm = () =>
    info?.is_app_stop === 'Pause' ? upgrade(null) : whenOnline(() => lmpSelectionUpgrade.current?.show());

  return (
    <>
      <Dialog
        visible={isAsked}
        language={language}
        title="upgrade"
        text={getString(language, 'status_warning')}
        onClose={toggleModalUpgradePregnant}
        actions={[
          { label: 'Yes', onPress: () => void confirm() },
          { label: 'Later', onPress: toggleModalUpgradePregnant },
        ]}
        busy={busy}
      />
      <LmpSheet
        ref={lmpSelectionUpgrade}
        language={language}
        today={localDay}
        min={29}
        max={280}
        busy={busy}
        onSubmit={(lmp) => void upgrade(lmp)}
      />
    </>
  );
}
