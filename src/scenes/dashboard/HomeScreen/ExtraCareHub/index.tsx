/*
 * Shows two cards and, below them, a panel with what the open one holds: the daily problems or the
 * tool strip. A card opens by a press or by an event from the bus, and both go through the same
 * setter. Which card is open and which content is mounted are kept apart, so that the panel can
 * fold before its content goes. Replayed actions run through the same press functions as touches.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useScrollPageTo } from '@/components/pages/PageContent';
import { EventBus } from '@/core/events';
import { useGlobal } from '@/core/globalState';
import { useIntentReplay } from '@/core/session/guest';
import { userContext } from '@/core/session/userContext';
import { SharedKeys } from '@/domain/appKeys';
import { isCourseOver } from '@/domain/userInfo';
import { DailyProblems } from '@/features/tools/DailyProblems';
import { pressProblem } from '@/features/tools/pressProblem';
import type { Opener } from '@/features/tools/pressTool';
import { toolOf, toolsFor } from '@/features/tools/tools';
import { useLater } from '@/lib/useLater';
import type { HomeUser } from '@/scenes/dashboard/shared/homeUser';
import { getString } from '@/texts/home';
import { AppColors, scale, verticalScale } from '@/theme';
import { HomeScreenStyle as styles } from '@/theme/sheets/HomeScreenStyle';

import type { SectionProps } from '../../shared/sections';
import { BoldHeading } from '../BoldHeading';
import { CareCard, type Card } from './CareCard';
import { pressHomeTool, ToolStrip } from './ToolStrip';
import { Unfolding, unfoldingTime } from './Unfolding';

/**
 * Also the order in the row. The panel's upper right corner stays square for the last card, whose
 * tab meets it there, and is rounded for the other.
 */
const cards: Card[] = ['ProblemLanding', 'SmartTools'];

/** Which card is open. Every new answer of the server closes it, as long as the course runs. */
function useOpenCard(user: HomeUser) {
  const isOver = isCourseOver(user.info);
  const answer = useGlobal('homeAnswers');
  // null means that no choice was made yet, while a card of null means that one was closed. After
  // the course this keeps the cards in place when she closes the one a link opened.
  const [choice, setChoice] = useState<{ card: Card | null; of: number } | null>(null);
  return {
    open: choice && (isOver || choice.of === answer) ? choice.card : null,
    // Remembers the answer it was made under. While the course runs, the choice reads as closed
    // once homeAnswers differs, without an effect to reset it.
    setOpen: (card: Card | null) => setChoice({ card, of: answer }),
    /** After the course there are cards only for who comes by a link. */
    hasCards: !isOver || choice !== null,
  };
}

/** Help with what troubles her day by day, and the tools: two cards, of which one at a time shows what it holds. */
export function ExtraCareHub({ user }: SectionProps) {
  const { info, language, status } = user;
  const { open, setOpen, hasCards } = useOpenCard(user);
  // What the panel holds. On closing, open is null at once, but held keeps the content until
  // Unfolding reports that it is folded.
  const [held, setHeld] = useState<Card | null>(null);
  // Set during render, so React renders again before the children; the comparison ends the loop.
  // From one open card to the other the panel stays mounted and moves to the new height.
  if (open && open !== held) setHeld(open);

  const section = useRef<View>(null);
  const scrollPageTo = useScrollPageTo();
  const later = useLater();
  // An effect event, because the subscription below is made once: a setOpen from the first render
  // would stamp the choice with an old answer, and the card would count as closed.
  const openFromLink = useEffectEvent((card: Card) => {
    setOpen(card);
    // Only with the card unfolded is the page long enough to bring the section up.
    later(2 * unfoldingTime, () => scrollPageTo(section.current, 25));
  });
  useEffect(() => EventBus.on(SharedKeys.open_care_card, ({ route }) => openFromLink(route)), []);

  const opener: Opener = {
    her: userContext(user.info, user.isGuest),
    parentScreen: 'HomeScreen',
  };
  useIntentReplay('isFromToolsAction', true, ({ itemId }) => {
    // An id for which toolOf gives nothing is ignored.
    const tool = toolOf(itemId);
    if (tool) pressHomeTool(tool, opener);
  });
  useIntentReplay('isFromProblemAction', true, ({ item, dailyProblem }) =>
    pressProblem(item, dailyProblem, opener),
  );

  return (
    <View ref={section}>
      <View style={styles.offeringTextMainView}>
        <BoldHeading
          text={getString(language, 'extra_care_hub')}
          boldWords={[getString(language, 'extra_care_hub_bold')]}
          language={language}
        />
      </View>
      {hasCards && (
        <View style={own.cards}>
          {cards.map((card) => (
            <CareCard
              key={card}
              card={card}
              language={language}
              isOpen={card === open}
              onPress={() => setOpen(card === open ? null : card)}
            />
          ))}
        </View>
      )}
      {held && (
        <Unfolding
          isOpen={open !== null}
          onFolded={() => setHeld(null)}
          style={[own.panel, held !== cards.at(-1) && own.free]}
        >
          {held === 'SmartTools' ? (
            <ToolStrip tools={toolsFor(status)} opener={opener} />
          ) : (
            <View style={own.problems}>
              <DailyProblems
                groups={info.dailyProblem ?? []}
                language={language}
                onPress={(problem, group) => void pressProblem(problem, group, opener)}
              />
            </View>
          )}
        </Unfolding>
      )}
    </View>
  );
}

/**
 * Equal to the radius of the card's tab, so that tab and panel look like one piece.
 */
const round = scale(16);
const own = StyleSheet.create({
  cards: { flexDirection: 'row', marginHorizontal: scale(11.5) },
  panel: {
    marginHorizontal: scale(11.5),
    borderBottomLeftRadius: round,
    borderBottomRightRadius: round,
    backgroundColor: AppColors.white_pure,
  },
  // the corner that no open card joins
  free: { borderTopRightRadius: round },
  problems: { paddingHorizontal: 12, paddingTop: verticalScale(4), paddingBottom: 6 },
});
