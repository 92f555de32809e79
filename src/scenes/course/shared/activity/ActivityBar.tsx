/*
 * Draws the toolbar of an activity from the launch parameters of the provider above it, and keeps
 * the state of the help window. The diary button depends on the caller, the help button on whether
 * the activity's tutorials offer any help.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { pictures } from '@/assets/pictures';
import type { ToolBarMainSvg } from '@/components/bars/ToolBarMainSvg';
import { ToolBarMainSvgNew } from '@/components/bars/ToolBarMainSvgNew';
import { hasHelp, HelpWindow } from '@/features/activities/HelpWindow';
import { useSpoken } from '@/texts/spoken';

import { useActivity } from './ActivityProvider';

interface Props {
  /** Without it there is no mark for her diary. */
  onDiary?(): void;
  /**
   * Either toolbar gets the same props, so one put here has to understand all that are passed
   * below.
   */
  Toolbar?: typeof ToolBarMainSvgNew | typeof ToolBarMainSvg;
}

/** An activity's name, with the way back and the way to its help. */
export function ActivityBar({ onDiary, Toolbar = ToolBarMainSvgNew }: Props) {
  const spoken = useSpoken();
  const { module_name, tutorialsInfo } = useActivity().launch;
  const navigation = useNavigation();
  // Kept here rather than in the toolbar, because HelpWindow is its sibling.
  const [isHelpShown, setHelpShown] = useState(false);
  return (
    <>
      <Toolbar
        titleName={module_name?.trim()}
        leftImage={pictures.arrow_left}
        onLeftImagePress={() => navigation.goBack()}
        rightFirstImage={pictures.ic_question}
        rightFirstLabel={spoken('Help')}
        onRightFirstImagePress={hasHelp(tutorialsInfo) ? () => setHelpShown(true) : null}
        rightSecondImage={onDiary ? pictures.book : null}
        rightSecondLabel={spoken('Diary')}
        onRightSecondImagePress={onDiary}
      />
      <HelpWindow visible={isHelpShown} tutorials={tutorialsInfo} onClose={() => setHelpShown(false)} />
    </>
  );
}
