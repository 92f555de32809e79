/*
 * Asks a user at the end of her course to choose one way on, sends that choice to the server and
 * then carries out what follows from it. `submit` takes one of three routes: a planner goes
 * through the `LmpSheet`, a store review through the `RatingDialog`, and the other choices
 * straight on. All of them end in `complete`, which makes the call, closes whatever is open and
 * then starts the announcement, the reload and `followUp` in that order. The chosen `type` is
 * derived on each render and shared by all these steps.
 */
import { useRef, useState, type ComponentProps } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { completeAppAPI } from '@/api';
import { pictures } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Dialog } from '@/components/overlays/Dialog';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { announce, useAccountCall } from '@/core/session/session';
import { whenOnline } from '@/core/whenOnline';
import { localDay, utcDay, type Day } from '@/domain/day';
import { asLanguage } from '@/domain/language';
import type { UserInfo } from '@/domain/records/user';
import { RatingDialog } from '@/features/account/RatingDialog';
import { openChat, storePage } from '@/features/support/support';
import { useLater } from '@/lib/useLater';
import { wait } from '@/lib/wait';
import { osName } from '@/platform/device';
import { openOutside } from '@/platform/links';
import { getString } from '@/texts/account';
import { AppColors, facesOf } from '@/theme';

import { LmpSheet } from './LmpSheet';

/** Where a pregnant user tells us how it was, and how a planner goes on: the server's names and our texts. */
const ways = {
  pregnant: [
    { type: 'whatapp_review', text: 'app_com_option_one_pregnant' },
    { type: 'playstore_review', text: 'app_com_option_two_pregnant' },
    { type: 'external_link', text: 'app_com_option_three_pregnant' },
  ],
  planner: [
    { type: 'upgrade_pregnant', text: 'app_com_option_one_planner' },
    { type: 'planner_free', text: 'app_com_option_three_planner' },
  ],
} as const;
/**
 * The union of the five `type` strings above. It depends on the `as const` there, without which it
 * would widen to `string`.
 */
type Way = (typeof ways)['pregnant' | 'planner'][number]['type'];

/**
 * What a route has gathered on its way to `complete`: the calendar gives `lmp`, the rating gives
 * `stars` and `review`, and the direct route gives none.
 */
interface Details {
  lmp?: Day;
  stars?: number;
  review?: string;
}

/**
 * The last day on offer is not part of a rule, so it stays the local day whatever a screen passes.
 */
export type LmpRule = Pick<ComponentProps<typeof LmpSheet>, 'today' | 'max' | 'shift' | 'texts'>;

/**
 * `visible` governs the first dialog alone. The rating and the calendar open and close by the
 * component's own state and ref.
 */
interface Props {
  info: UserInfo;
  visible: boolean;
  /** Without it only her choice ends the dialog. */
  onClose?(): void;
  /** The server has her choice: the dialog is to go. */
  onCompleted(): void;
  /** Called when the server has something new to tell about her. */
  reload(): void;
  /** Which LMP a planner may give, where a screen has a rule of its own. */
  lmpRule?: LmpRule;
}

/** The end of her course: how it was, or how it goes on. */
export function CourseCompletion({ info, visible, onClose, onCompleted, reload, lmpRule }: Props) {
  // Holds just what she tapped; null means that the first way on offer counts as chosen.
  const [tapped, setTapped] = useState<Way | null>(null);
  const [isRating, setRating] = useState(false);
  const appCompleteLmp = useRef<BottomSheetRef>(null);
  const { busy, run } = useAccountCall();
  const later = useLater();

  const language = asLanguage(info.user_lang);
  const { w400, w700 } = facesOf(language);
  // Any other `user_type`, also a missing one, gets the planner's ways and the calendar.
  const isPregnant = info.user_type === 'pregnant';
  const offered = isPregnant ? ways.pregnant : ways.planner;
  // Looking the tap up in the current list keeps `type` valid when `user_type` changes: a tapped
  // 'external_link' isn't among the planner's ways, so the choice falls back to
  // 'upgrade_pregnant'. It also means there is always something to submit.
  const { type } = offered.find((way) => way.type === tapped) ?? offered[0];

  // Runs once the server has the choice. The planner's types match no branch, so nothing happens
  // for them.
  const followUp = async (link?: string) => {
    if (type === 'whatapp_review') await openChat(info.chat_number, 'Write your review');
    // The other reviews are for Android's store.
    if (osName === 'ios') return;
    if (type === 'playstore_review') await openOutside(storePage);
    // The message appears both when the server sent no link and when `openOutside` reports that it
    // didn't open.
    if (type === 'external_link' && !(link && (await openOutside(link)))) {
      fireSnackbar('review link not found', AppColors.red_color);
    }
  };

  // Details that a route lacks go to the server as empty strings. The callers pass 300 ms as
  // `delay`, except the rating, which is sent without a wait.
  const complete = async ({ lmp = '', stars, review = '' }: Details, delay = 0) => {
    const answer = await run(async ({ user_key, token }) => {
      await wait(delay);
      return completeAppAPI(user_key, type, lmp, stars ?? '', review, token);
    });
    // Without an answer everything stays open and no follow-up is planned, so she can submit
    // again.
    if (!answer) return;
    setRating(false);
    // The ref is empty for a pregnant user, for whom the sheet isn't rendered.
    appCompleteLmp.current?.close();
    onCompleted();
    later(300, () => {
      announce.completion();
      reload();
    });
    // Comes 200 ms after the reload was started. This closure keeps the `type` that was sent, even
    // if the reload has changed `info` and with it the list by then.
    later(500, () => followUp(answer.data?.external_reviewlink));
  };

  const submit = () => {
    // Both planner ways need a date, so neither is sent from here; the sheet's `onSubmit` calls
    // `complete`.
    if (!isPregnant) appCompleteLmp.current?.show();
    else if (type === 'playstore_review') later(300, () => whenOnline(() => setRating(true)));
    else void complete({}, 300);
  };

  // `lmpRule` is spread after the defaults `today` and `shift` and so replaces them, but before
  // `busy` and `onSubmit`, which a rule can't touch. A `shift` given as undefined counts too: the
  // sheet then leaves out its line with the day and month.
  return (
    <>
      <Dialog
        visible={visible}
        language={language}
        icon={
          <Image source={isPregnant ? pictures.story_weeks : pictures.story_couple} style={styles.picture} />
        }
        title={`Hey ${info.full_name ?? ''}`.trim()}
        onClose={onClose}
        actions={[{ label: 'Submit', onPress: submit }]}
        busy={busy}
      >
        <View style={styles.heads}>
          {isPregnant ? (
            <>
              <Text style={[styles.head, { fontFamily: w700 }]}>
                {getString(language, 'app_com_head_one_pregnant')}
              </Text>
              <Text style={[styles.head, { fontFamily: w700 }]}>
                {getString(language, 'app_com_head_two_pregnant')}
              </Text>
              <Text style={[styles.head, styles.question, { fontFamily: w700 }]}>
                {getString(language, 'app_com_head_three_pregnant')}
              </Text>
            </>
          ) : (
            <Text style={[styles.head, { fontFamily: w700 }]}>
              {getString(language, 'app_com_head_one_planner')}
            </Text>
          )}
        </View>
        <View style={styles.ways} role="radiogroup">
          {offered.map((way) => (
            <WayRow
              key={way.type}
              text={getString(language, way.text)}
              fontFamily={w400}
              isSelected={way.type === type}
              onPress={() => setTapped(way.type)}
            />
          ))}
        </View>
      </Dialog>
      <RatingDialog
        visible={isRating}
        language={language}
        busy={busy}
        onCancel={() => setRating(false)}
        onSubmit={(stars, review) => void complete({ stars, review })}
      />
      {!isPregnant && (
        <LmpSheet
          ref={appCompleteLmp}
          language={language}
          today={utcDay}
          last={localDay}
          shift={-1}
          {...lmpRule}
          busy={busy}
          onSubmit={(lmp) => void complete({ lmp }, 300)}
        />
      )}
    </>
  );
}

interface WayRowProps {
  text: string;
  fontFamily: string;
  isSelected: boolean;
  onPress(): void;
}

/**
 * Keeps no state: the parent compares each row with `type`, so exactly one is checked. The tick is
 * drawn in both states and just changes colour, which keeps the text's width the same.
 */
function WayRow({ text, fontFamily, isSelected, onPress }: WayRowProps) {
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.way, isSelected && styles.selected]}
    >
      <Text style={[styles.text, { fontFamily }]}>{text}</Text>
      <LineIcon
        name="check"
        size={20}
        strokeWidth={2.4}
        color={isSelected ? AppColors.THEME_PINK : AppColors.VERY_LIGHT_GRAY}
      />
    </Pressable>
  );
}

/**
 * `selected` has to come after `way` in the row's style array for its background to win.
 */
const styles = StyleSheet.create({
  picture: { width: 145, height: 100, marginBottom: 4, borderRadius: 14 },
  heads: { gap: 4 },
  head: { fontSize: 15, lineHeight: 23, textAlign: 'center', color: AppColors.DARL_GRAY },
  question: { marginTop: 6, color: AppColors.THEME_PINK },
  ways: { gap: 8, marginTop: 16 },
  way: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 50,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 14,
    backgroundColor: AppColors.accent25,
  },
  selected: { backgroundColor: AppColors.LIGHT_PINK },
  text: { flex: 1, fontSize: 15, lineHeight: 22, color: AppColors.DARL_GRAY },
});
