/*
 * Lays out four kinds of header bar one under another, each with a different mix of props, so
 * their layouts can be compared. Titles and texts come from the samples entry for the given
 * language, and a few shared prop objects are spread into the bars. Presses change nothing on the
 * page; they only raise a snackbar.
 */
import { pictures } from '@/assets/pictures';
import { ToolBarMain } from '@/components/bars/ToolBarMain';
import { ToolBarMainBook } from '@/components/bars/ToolBarMainBook';
import { ToolBarMainSvgNew } from '@/components/bars/ToolBarMainSvgNew';
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { fireSnackbar } from '@/components/overlays/snackbar';
import type { Language } from '@/domain/language';

import { Section } from './pieces';
import { samples } from './samples';

/**
 * Returns a handler instead of firing at once: say('Back') runs during rendering, while the
 * snackbar waits for the press.
 */
const say = (text: string) => () => fireSnackbar(text);

export function Bars({ language }: { language: Language }) {
  const { title, subtitle, text } = samples[language];
  const bar = { titleName: title, leftImage: pictures.arrow_left, onLeftImagePress: say('Back') };
  // Picture, label and handler travel as one object, so a bar gets the whole right-hand slot or
  // none of it.
  const first = {
    rightFirstImage: pictures.book,
    rightFirstLabel: 'Bookmark',
    onRightFirstImagePress: say('Bookmark'),
  };
  const second = {
    rightSecondImage: pictures.ic_question,
    rightSecondLabel: 'Help',
    onRightSecondImagePress: say('Help'),
  };

  return (
    <Section title="Header bars">
      <ToolBarNew titleName={title} onLeftImagePress={say('Back')} />
      <ToolBarNew titleName={`${title}: ${text}`} onLeftImagePress={say('Back')} />
      <ToolBarMain {...bar} />
      <ToolBarMain {...bar} {...first} {...second} />
      <ToolBarMain titleName={text} />
      <ToolBarMainSvgNew {...bar} {...first} {...second} />
      <ToolBarMainSvgNew {...bar} {...first} habitTitle={subtitle} />
      <ToolBarMainBook {...bar} {...second} />
      <ToolBarMainBook titleName={title} />
    </Section>
  );
}
