/*
 * Takes a workshop item to the place where it can be watched. Inside `whenOnline`, a guest is sent
 * to sign in first; for a member, `join` tries the recorded event, then the in-app session, and
 * last the link outside the app.
 */
import type { LiveSessionItem } from '@/domain/records/classes';
import { isOn } from '@/domain/records/values';
import { osName } from '@/platform/device';
import { openOutside } from '@/platform/links';

import { analyticsForEvent } from './analytics';
import { askSignIn } from './guest';
import { navigate } from './navigationRef';
import { fireSnackbar } from './snackbar';
import type { DashboardUser } from './useDashboardUser';
import { whenOnline } from './whenOnline';

const open = (screen: string, params: object) => navigate('DashboardNavigatorNew', { screen, params });

async function join(item: LiveSessionItem, { redirect_webinar_url }: DashboardUser['info']) {
  const link = item.event_link ?? '';
  if (item.main_type === 'recorded_event') {
    if (!link) return fireSnackbar('Event not found');
    return open('RecordedEventDetails', { video_url_event: link });
  }
  // Both conditions must hold. `String` lets the setting arrive as 0 or '0'; a missing one becomes
  // 'undefined', so the item goes on to its link.
  if (isOn(item.is_redirect_external_url) && String(redirect_webinar_url) === '0') {
    return open('SessionVideo', {
      title: 'Dodador Workshop',
      starttime: item.start_date,
      userLeadKey: item.user_lead_id,
      externalRecordedWorkshopCategory: item.external_recorded_workshop_category,
    });
  }
  void analyticsForEvent('event_live_watch', 'event_live_watch', osName);
  // A missing link arrives here as '', for only the recorded branch stops early on it.
  if (!(await openOutside(link))) fireSnackbar('Event not found...!');
}

/** Joins a workshop that is live, or her slot of the recorded one; a guest is back at `parentScreen` after signing in. */
export const joinWorkshop = (item: LiveSessionItem, { info, isGuest }: DashboardUser, parentScreen: string) =>
  whenOnline(() =>
    isGuest
      ? askSignIn({ isFromBookEventAction: { parentScreen, sectionName: 'live', item } })
      : join(item, info),
  );
