/*
 * Shows an activity's tips under a header that folds, with a button to put them away and another
 * for a tutorial video. The launch data supplies the text and the video details, and the phone's
 * store remembers the acknowledgement under a key made from module and day. The card waits for
 * that store before it draws. Being acknowledged removes only the "Got it" button; the header
 * stays and still opens the tips.
 */
import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { pictures } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Repeating } from '@/components/motion/Repeating';
import { Text } from '@/components/Text';
import { asLanguage } from '@/domain/language';
import type { ModuleLaunchParams } from '@/domain/records/activities';
import { keep, kept } from '@/lib/kept';
import { quietly } from '@/platform/quietly';
import { LocalStore } from '@/platform/stores';
import { getString } from '@/texts/activity';
import { AppColors, AppFonts, facesOf } from '@/theme';

import { useActivity } from './ActivityProvider';
import { tutorialLink } from './tutorial';
import { TutorialVideo } from './TutorialVideo';

/**
 * One tip for each line that is not blank: "Rest\n\n  Drink water " gives "Rest" and "Drink
 * water".
 */
const tipsOf = (description: string) =>
  description
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean);

/**
 * Reading, writing and removing must all use this prefix, or reset would miss the stored mark.
 * Callers of reset pass the key without it.
 */
const memoryOf = (storageKey: string) => `TipCard:${storageKey}`;

/** Brings "Got it" back at her next visit. */
export const reset = (storageKey: string) => quietly(() => LocalStore.remove(memoryOf(storageKey)));

/** Whether she has put the tips of this activity away today; `null` until the phone has told. */
function useGotIt(key: string) {
  // Three states: null while the store is being read, then true or false. Without null, the button
  // could flash up for someone who had already pressed it.
  const [isGot, setGot] = useState<boolean | null>(null);
  useEffect(() => {
    // Belongs to one run of the effect. After a change of key or an unmount, a late answer for the
    // old key is dropped instead of overwriting the new state.
    let wanted = true;
    // Only '1' counts as put away; an absent or different value gives false.
    void kept(key).then((value) => wanted && setGot(value === '1'));
    return () => {
      wanted = false;
    };
  }, [key]);
  // The state changes at once and the write follows without being awaited, so the button goes away
  // without waiting for the store.
  const gotIt = () => {
    setGot(true);
    void keep(key, '1');
  };
  return { isGot, gotIt };
}

/** The activity's tips behind one line at the top of its screen, with a video that shows how it is done. */
export function Quecard({ style }: { style?: StyleProp<ViewStyle> }) {
  const { launch } = useActivity();
  // The default covers an undefined text only. Such a launch still gets a card, with no tips in
  // it, whereas an empty string gives no card at all.
  const { qcard_details: tips = '' } = launch;
  return launch.qcard_details === '' ? null : <TipCard launch={launch} tips={tips} style={style} />;
}

interface CardProps {
  launch: ModuleLaunchParams;
  tips: string;
  style?: StyleProp<ViewStyle>;
}

function TipCard({ launch, tips, style }: CardProps) {
  const { module_key, current_day_change_next, user_lang, qcard_video_details } = launch;
  // Module 'walk' with day value 3 is kept under "TipCard:activityQuecard_walk3". Another day
  // value makes another key, so the tips count as new again.
  const { isGot, gotIt } = useGotIt(memoryOf(`activityQuecard_${module_key}${current_day_change_next}`));
  // Starts folded on every mount, whether or not the tips were put away before.
  const [isOpen, setOpen] = useState(false);
  const [isPlaying, setPlaying] = useState(false);
  // Decides whether the Tutorial button is there; without a link and with the tips already put
  // away, the whole button row is dropped.
  const link = tutorialLink(qcard_video_details);
  const { w400, w700 } = facesOf(asLanguage(user_lang));
  const title = getString(user_lang, 'module_response_header');

  // Must stay below the hooks, since the first render returns here and later ones go on.
  if (isGot === null) return null;
  // Folds the card and stores the mark. A tap on the header only folds it, so the button is still
  // there when it is opened again.
  const close = () => {
    setOpen(false);
    gotIt();
  };

  return (
    <View style={style}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        style={[styles.head, isOpen && styles.openHead]}
        onPress={() => setOpen(!isOpen)}
      >
        <LineIcon name="info" size={22} color={AppColors.THEME_PINK} />
        <Text style={[styles.title, { fontFamily: w700 }]}>{title}</Text>
        <View style={isOpen && styles.up}>
          <LineIcon name="down" size={20} color={AppColors.THEME_PINK} />
        </View>
      </Pressable>
      {isOpen && (
        <View style={styles.content}>
          {tipsOf(tips).map((tip, place) => (
            <View key={place} style={styles.tip}>
              <Text style={styles.bullet}>•</Text>
              <Text style={[styles.text, { fontFamily: w400 }]}>{tip}</Text>
            </View>
          ))}
          {(!isGot || !!link) && (
            <View style={styles.buttons}>
              {!isGot && (
                <Pressable role="button" style={[styles.button, styles.gotIt]} onPress={close}>
                  <Text style={[styles.label, styles.gotItLabel]}>Got it</Text>
                </Pressable>
              )}
              {!!link && (
                <Pressable role="button" style={styles.button} onPress={() => setPlaying(true)}>
                  <PulsingIcon />
                  <Text style={styles.label}>Tutorial</Text>
                </Pressable>
              )}
            </View>
          )}
        </View>
      )}
      {isPlaying && (
        <TutorialVideo title={title} fontFamily={w700} link={link} onClose={() => setPlaying(false)} />
      )}
    </View>
  );
}

/**
 * One round lasts 2100: the icon fades from 1 to 0.4 over the first 2000, about 95% of the round,
 * and comes back in the last 100, which reads as a slow fade with a quick flash.
 */
function PulsingIcon() {
  return (
    <Repeating duration={2100} opacity={[1, 0.4, 1]} at={[0, 2000 / 2100, 1]}>
      <Image source={pictures.tutorial} style={styles.icon} tintColor={AppColors.THEME_PINK} />
    </Repeating>
  );
}

/**
 * The open header loses its lower corners so that it joins the content, which has only lower ones.
 */
const styles = StyleSheet.create({
  head: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: AppColors.THEME_PINK,
    borderRadius: 14,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  openHead: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  title: { flex: 1, fontSize: 14, lineHeight: 22, color: AppColors.DARL_GRAY },
  up: { transform: [{ rotate: '180deg' }] },
  content: {
    gap: 8,
    padding: 14,
    borderBottomLeftRadius: 14,
    borderBottomRightRadius: 14,
    backgroundColor: AppColors.white_pure,
    boxShadow: '0 3px 10px rgba(67, 60, 74, 0.10)',
  },
  tip: { flexDirection: 'row', gap: 8 },
  bullet: { fontSize: 14, lineHeight: 22, color: AppColors.THEME_PINK },
  text: { flex: 1, fontSize: 14, lineHeight: 22, color: AppColors.DARL_GRAY },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 12, marginTop: 4 },
  button: {
    minHeight: 44,
    minWidth: 110,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 18,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: AppColors.THEME_PINK,
  },
  gotIt: { backgroundColor: AppColors.THEME_PINK },
  label: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 14, color: AppColors.THEME_PINK },
  gotItLabel: { color: AppColors.white_pure },
  icon: { width: 20, height: 20 },
});
