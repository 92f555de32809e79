/*
 * Draws both tabs from one shared answer: each reports its own screen view, then passes Pages the
 * prefix of its fields.
 */
import type { Loaded } from '@/core/useAnswer';
import type { ShlokaItem } from '@/domain/records/content';
import { Unready } from '@/features/content/Unready';

import { PicturePages } from './PicturePages';
import { useScreenView } from '../shared/activity/useScreenView';

interface Props {
  /** One answer holds the pages of both tabs. */
  content: Pick<Loaded<unknown>, 'state' | 'retry'> & { items: ShlokaItem[] };
}

export function ShlokaScreen({ content }: Props) {
  useScreenView('shlokatab');
  return <Pages content={content} tab="Shloka" fields="sloka" />;
}

export function DuzirScreen({ content }: Props) {
  useScreenView('saviatab');
  return <Pages content={content} tab="Duzir" fields="duzir" />;
}

/**
 * Both names are needed because the tab is spelled 'Shloka' and the record's fields begin with
 * 'sloka'.
 */
function Pages({ content, tab, fields }: Props & { tab: 'Shloka' | 'Duzir'; fields: 'sloka' | 'duzir' }) {
  const { items, state } = content;
  if (state === 'failed') return <Unready of={content} />;
  // An item without a picture adds an empty list, which flatMap drops: three items with one blank
  // give two pages. The video comes from the first item alone.
  const pictures = items.flatMap((item) => item[`${fields}_image`] || []);
  return (
    state === 'ready' && <PicturePages tab={tab} pictures={pictures} link={items[0]?.[`${fields}_url`]} />
  );
}
