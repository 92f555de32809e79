import { useState } from 'react';

import { getGlobal, setGlobal } from '@/core/globalState';
import { announce } from '@/core/session/session';
import { isUnchosen } from '@/domain/batches';
import { isCourseOver } from '@/domain/userInfo';
import { YogaBatchDialog } from '@/features/classes/YogaBatchDialog';

import type { SectionProps } from '../shared/sections';
import { useAfterAnswer } from '../shared/useAfterAnswer';

interface Props extends SectionProps {
  onChosen(): void;
}

/** Asks her for a yoga batch while she has none: here, or on the page of all batches where the server sends no list. */
export function YogaBatchChoice({ user, navigation, onChosen }: Props) {
  const [isOpen, setOpen] = useState(false);
  const batches = user.info.yogaBatchDetails ?? [];

  useAfterAnswer(user, 2400, ({ info, isGuest }) => {
    if (isGuest || isCourseOver(info) || !isUnchosen(info.yoga_batch_schedul)) return;
    if (batches.length > 0) setOpen(true);
    else navigation.navigate('ChnageBatch', { from_screen: 'dashboard_on_start', isShow: 'all' });
  });

  return (
    <YogaBatchDialog
      visible={isOpen && batches.length > 0}
      batches={batches}
      language={user.language}
      onSkip={() => setOpen(false)}
      onChosen={() => {
        setOpen(false);
        announce.yogaBatch();
        // She has it at once, not only with the next answer.
        setGlobal({ userInfo: { ...getGlobal('userInfo'), yoga_batch_schedul: 1 } });
        onChosen();
      }}
    />
  );
}
