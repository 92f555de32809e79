import { fireSnackbar } from '@/components/overlays/snackbar';
import { analyticsForEvent, analyticsForScreen } from '@/core/analytics';
import { openOverDashboard } from '@/core/navigation/navigationRef';
import { askSignIn } from '@/core/session/guest';
import type { DashboardUser } from '@/core/session/useDashboardUser';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import type { LiveSessionItem, WorkshopEvent } from '@/domain/records/classes';
import type { Num } from '@/domain/records/envelope';
import { isOn } from '@/domain/records/values';
import { keep } from '@/lib/kept';
import { osName } from '@/platform/device';
import { openOutside } from '@/platform/links';

export function watchRecorded(link?: string) {
  if (!link) return fireSnackbar('Event not found');
  return openOverDashboard('RecordedEventDetails', { video_url_event: link });
}

export interface WorkshopEntry {
  /** "0": a recorded workshop plays inside the app. Left out, none does. */
  redirectWebinarUrl?: Num;
  /** How joining is reported. */
  log?: 'screen' | 'event';
}

/** Takes her into a workshop that is live. */
export async function enterWorkshop(event: WorkshopEvent, { redirectWebinarUrl, log }: WorkshopEntry) {
  if (isOn(event.is_redirect_external_url) && String(redirectWebinarUrl) === '0') {
    openOverDashboard('SessionVideo', {
      title: 'Dodador Workshop',
      starttime: event.start_date,
      userLeadKey: event.user_lead_id,
      externalRecordedWorkshopCategory: event.external_recorded_workshop_category,
    });
    // Whoever has been in a workshop is no longer asked how she would like to begin.
    await keep(AppKeys.onboardingchoose_option, 'yes');
    return;
  }
  const report = log === 'event' ? analyticsForEvent : analyticsForScreen;
  void report('event_live_watch', 'event_live_watch', osName);
  if (!(await openOutside(event.event_link ?? ''))) fireSnackbar('Event not found...!');
}

/** Joins what the live-now lists show: a workshop, or her slot of the recorded one. A guest is back at `parentScreen` after signing in. */
export const joinWorkshop = (item: LiveSessionItem, { info, isGuest }: DashboardUser, parentScreen: string) =>
  whenOnline(() => {
    if (isGuest) return askSignIn({ isFromBookEventAction: { parentScreen, sectionName: 'live', item } });
    if (item.main_type === 'recorded_event') return watchRecorded(item.event_link);
    return enterWorkshop(item as WorkshopEvent, {
      redirectWebinarUrl: info.redirect_webinar_url,
      log: 'event',
    });
  });
