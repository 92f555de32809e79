/*
 * Shows the running announcements as slides in a pager, with the notification prompt in front
 * while the app may not notify. On each render the announcements from the user record are filtered
 * against the current time, and the ids of what is left decide which page is open. A button press
 * goes through one handler, which opens a link outside, opens the web view or leaves the
 * announcement in global state. Nothing is drawn until the permission is known or when there is no
 * slide.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Pager } from '@/components/pages/Pager';
import { Text } from '@/components/Text';
import { setInAppAnnouncementRedirect, useGlobal } from '@/core/globalState';
import { openOverDashboard } from '@/core/navigation/navigationRef';
import type { Language } from '@/domain/language';
import type { Status } from '@/domain/pregnancy';
import type { Announcement, UserInfo } from '@/domain/records/user';
import { hasSeat } from '@/domain/workshops';
import { useNow } from '@/lib/useNow';
import { openOutside } from '@/platform/links';
import { getString } from '@/texts/home';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, facesOf, scale } from '@/theme';

import { countdown, hasEnd, msLeft, running } from './announcements';
import { Slide } from './Slide';
import { useNotificationPrompt } from './useNotificationPrompt';

interface Props {
  user: { info: UserInfo; language: Language; status: Status };
}

/**
 * Serves both as the prompt's React key and as its entry in the id list. It has to differ from the
 * announcement ids, because the open page is looked up by id.
 */
const promptId = 'notification_prompt';

/** What the server has to tell her, and first of all the wish to remind her while the app may not. */
export function InAppAnnouncement({ user: { info, language, status } }: Props) {
  const { w400, w500 } = facesOf(language);
  const announcements = info.inAppannouncement ?? [];
  // The countdown shows seconds, so the time is renewed each second, but only if some announcement
  // has an end; otherwise null is passed as the interval.
  const now = useNow(announcements.some(hasEnd) ? 1000 : null);
  const prompt = useNotificationPrompt(getString(language, 'notifications_refused'));
  const schedule = useGlobal('responseOfSchduledAPI')?.responseOfSchduledAPI.data;
  // Stays undefined until the schedule with its live events is there, and then no button reads as
  // booked.
  const isEventBookedBtn = schedule?.liveEvent?.some(hasSeat);

  const slides = running(announcements, now);
  // The order here must match the order of the pager's children below, since a page number is an
  // index into both.
  const ids = [...(prompt.isShown ? [promptId] : []), ...slides.map(({ id }) => id)];
  // She stays with the slide that she looks at when another one goes.
  const [current, setCurrent] = useState({ id: '', index: 0 });
  const found = ids.indexOf(current.id);
  // With a, b, c and b open, losing a moves b to index 0 and the page follows it. If b itself
  // goes, index 1 now holds c, which is shown. If c was open at index 2 and goes, the index is cut
  // to 1, the last one left. The inner maximum keeps the page at 0 for an empty list.
  const page = found < 0 ? Math.min(current.index, Math.max(ids.length - 1, 0)) : found;

  // The three targets exclude each other, so at most one branch runs. An announcement whose target
  // lacks its url or screen name does nothing when pressed.
  const handleRedirect = (announcement: Announcement) => {
    const { cta_target, target_url, app_screen } = announcement;
    if (cta_target === 'external' && target_url) void openOutside(target_url);
    if (cta_target === 'webview' && target_url) {
      const params = { module_id: '00', module_name: 'Announcement', redirect_url: target_url };
      openOverDashboard('WebviewScreen', params);
    }
    if (cta_target === 'in_app' && app_screen) {
      // Only stores the announcement; no navigation happens here, unlike in the web view branch.
      setInAppAnnouncementRedirect({ inAppAnnouncementItem: announcement });
    }
  };

  // A slide that came in front afterwards would stand out of sight.
  if (!prompt.isKnown || ids.length === 0) return null;
  // A hidden prompt leaves false in the array, and the filter removes it so that it does not count
  // as a page. The page change stores the id along with the index, which lets the slide be found
  // again after the list shifts.
  return (
    <Pager page={page} onPage={(index) => setCurrent({ id: ids[index] ?? '', index })} style={styles.slider}>
      {[
        prompt.isShown && (
          <Slide
            key={promptId}
            icon="bell"
            fontFamily={w500}
            text={getString(language, `notification_prompt_${status}`)}
            note={
              prompt.isOn ? (
                <View style={styles.thanks}>
                  <LineIcon name="check" size={14} color={AppColors.GREEN_DARK} />
                  <Text style={[styles.note, styles.thanksText]}>{"You'll get daily update"}</Text>
                </View>
              ) : (
                <Text style={styles.note}>Turn notification on</Text>
              )
            }
          >
            <Switch isOn={prompt.isOn} disabled={prompt.busy} onTurnOn={prompt.turnOn} />
          </Slide>
        ),
        ...slides.map(({ id, announcement }) => {
          // Uses the same moment as the filter above, so a slide that has an end always has more
          // than 0 ms left here.
          const left = msLeft(announcement, now);
          // Changes only the label and the colour: the press still goes to the redirect handler.
          const isBooked = isEventBookedBtn && announcement.app_screen === 'book_event';
          return (
            <Slide
              key={id}
              icon="megaphone"
              fontFamily={w400}
              text={announcement.description ?? ''}
              note={left !== null && <Text style={styles.note}>Ends in: {countdown(left)}</Text>}
            >
              {!!announcement.cta_text && (
                <Pressable
                  role="button"
                  style={({ pressed }) => [
                    styles.button,
                    isBooked && styles.booked,
                    pressed && styles.pressed,
                  ]}
                  onPress={() => handleRedirect(announcement)}
                >
                  <Text style={[styles.buttonText, { fontFamily: w500 }]}>
                    {isBooked ? 'Booked' : announcement.cta_text}
                  </Text>
                </Pressable>
              )}
            </Slide>
          );
        }),
      ].filter((slide) => slide !== false)}
    </Pager>
  );
}

/** It only turns on: what the phone allows is taken back in its settings. */
function Switch({ isOn, disabled, onTurnOn }: { isOn: boolean; disabled: boolean; onTurnOn(): void }) {
  const spoken = useSpoken();
  // A press while it is on is ignored, so turning on is asked for only from the off state. While
  // the request runs the switch is disabled and dimmed with the style of a pressed button.
  return (
    <Pressable
      role="switch"
      aria-checked={isOn}
      aria-label={spoken('Notifications')}
      disabled={disabled}
      style={[styles.switch, disabled && styles.pressed]}
      onPress={() => !isOn && onTurnOn()}
    >
      <View style={[styles.track, isOn && styles.trackOn]}>
        <View style={styles.knob} />
      </View>
    </Pressable>
  );
}

/**
 * The track is 46 wide with 3 of padding on each side, so the knob of 20 travels 20 when its
 * alignment flips to the end. The pressable around it is higher than the track, which widens the
 * area for a finger.
 */
const styles = StyleSheet.create({
  slider: { marginTop: 4 },
  note: { fontFamily: AppFonts.FONT_FAMILY_EN_400, fontSize: scale(11), color: AppColors.LIGHT_GRAY },
  thanks: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  thanksText: { color: AppColors.GREEN_DARK },
  button: {
    maxWidth: '38%',
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: scale(14),
    borderRadius: 22,
    backgroundColor: AppColors.DEEP_PINK,
  },
  booked: { backgroundColor: AppColors.GREEN_DARK },
  pressed: { opacity: 0.6 },
  buttonText: { fontSize: scale(12), textAlign: 'center', color: AppColors.white_pure },
  switch: { minWidth: 52, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  track: {
    width: 46,
    height: 26,
    padding: 3,
    borderRadius: 13,
    backgroundColor: AppColors.light_gray,
  },
  trackOn: { alignItems: 'flex-end', backgroundColor: AppColors.THEME_PINK },
  knob: { width: 20, height: 20, borderRadius: 10, backgroundColor: AppColors.white_pure },
});
