/*
 * Puts the landing page together from the user information that useLandingInfo loads. One answer
 * feeds the sections: its info goes to them directly or as the context `her`, and parts that need
 * a real user are left out while there is none. The page body appears once there is a user or
 * loading has ended, so a failed first load still shows a page, with a way to retry.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Loader } from '@/components/overlays/Loader';
import { Refreshable } from '@/components/pages/Refreshable';
import type { ScreenProps } from '@/core/navigation/routes';
import { useIsGuest } from '@/core/session/useIsGuest';
import { userContext } from '@/core/session/userContext';
import { asLanguage } from '@/domain/language';
import { UpdateNotice } from '@/features/account/UpdateNotice';
import { usePushTokenRenewal } from '@/features/account/usePushTokenRenewal';
import { InAppAnnouncement } from '@/features/announcements';
import { Unready } from '@/features/content/Unready';
import { TopNavigationNew } from '@/features/header/TopNavigationNew';
import { LiveNowStripList } from '@/features/live/LiveNowStripList';
import BottomSignature from '@/features/support/BottomSignature';
import { LandingScreenStyle } from '@/theme/sheets/LandingScreenStyle';

import { FeedbackCards } from './FeedbackCards';
import { Invitations } from './Invitations';
import { LandingCards } from './LandingCards';
import { SessionCards } from './SessionCards';
import { TestimonialVideoList } from './TestimonialVideoList';
import { TrustFactors } from './TrustFactors';
import { useLandingInfo } from './useLandingInfo';
import { useLandingLinks } from './useLandingLinks';

/** Introduces the programme: what we offer, what is on today, what others say, and the way to the dashboard. */
export default function LandingScreen({ navigation }: ScreenProps<'LandingScreen'>) {
  // The user may stay set while isLoading is true again, as after a change of language; the body
  // then stays on screen with the loader switched on as well.
  const { user, isLoading, isRefreshing, refresh, retry } = useLandingInfo();
  // Gets null before the user is known and has to cope with it, as a hook can't be called
  // conditionally.
  useLandingLinks(user);
  usePushTokenRenewal();
  // Without an answer the page keeps all that needs none.
  const info = user?.info ?? {};
  // Anything but a clear false counts as a guest, so an undecided answer doesn't pass for a
  // signed-in user.
  const her = userContext(info, useIsGuest() !== false);
  // Every type other than 'planner', a missing one included, is treated as 'pregnant'.
  const status = her.user_type === 'planner' ? 'planner' : 'pregnant';
  // The empty defaults let the lists below render without an answer; they cover undefined but not
  // null.
  const { trustFactors = [], packageTestimonial = [] } = info;

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={LandingScreenStyle.MainConatiner}>
      <TopNavigationNew navigation={navigation} />
      {(user || !isLoading) && (
        <Refreshable refreshing={isRefreshing} onRefresh={refresh} contentContainerStyle={styles.page}>
          {user ? (
            <InAppAnnouncement user={{ info, language: asLanguage(her.user_lang), status }} />
          ) : (
            <Unready of={{ state: 'failed', retry }} isSection />
          )}
          <TrustFactors factors={trustFactors} />
          <LandingCards her={her} />
          {user && <SessionCards user={user} her={her} />}
          <FeedbackCards testimonials={packageTestimonial} />
          <TestimonialVideoList packageTestimonial={packageTestimonial} />
          <Invitations info={info} />
          <BottomSignature {...her} />
        </Refreshable>
      )}
      <LiveNowStripList parentScreen="LandingScreen" replays={false} />
      {user && <UpdateNotice info={user.info} />}
      <Loader isLoading={isLoading} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: 24 } });
