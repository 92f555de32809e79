import { useEffect, useEffectEvent, useState } from 'react';

import { keep, kept } from '@/lib/kept';

import type { Workshop } from './useWorkshop';
import { getIntroKeySlug, startOf } from './workshopRules';

const isDone = async (key: string) => (await kept(key)) === '1';
const setDone = (key: string) => keep(key, '1');

/** Who comes before the start is welcomed by a clip, once, and asked a question, until she has answered it. */
export function useIntro(workshop: Workshop | undefined, category = '', starttime?: string) {
  /** Nothing while it isn't known yet: the stream waits for that. */
  const [layer, setLayer] = useState<'clip' | 'poll' | 'none'>();
  const slug = getIntroKeySlug(category, starttime ?? workshop?.start_date_time);
  const clipKey = `@introShown:${slug}`;
  const pollKey = `@introPollDone:${slug}`;

  const showPoll = async () => setLayer((await isDone(pollKey)) ? 'none' : 'poll');
  const maybeShowIntroFlow = useEffectEvent(async ({ clip, ...data }: Workshop, isClipDone: boolean) => {
    const start = startOf(starttime, data);
    if (start === null || Date.now() >= start) return setLayer('none');
    if (isClipDone) return showPoll();
    if (!clip) return setLayer('none');
    await setDone(clipKey);
    setLayer('clip');
  });
  useEffect(() => {
    if (workshop) void isDone(clipKey).then((isClipDone) => maybeShowIntroFlow(workshop, isClipDone));
  }, [workshop, clipKey]);

  return {
    layer,
    clipEnded: () => void showPoll(),
    close: () => setLayer('none'),
    submit: () => {
      void setDone(pollKey);
      setLayer('none');
    },
  };
}
