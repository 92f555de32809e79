import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Loader } from '@/components/overlays/Loader';
import { Refreshable } from '@/components/pages/Refreshable';
import type { ScreenProps } from '@/core/navigation/routes';
import { userContext } from '@/core/session/userContext';
import { asLanguage } from '@/domain/language';
import { listOf } from '@/domain/records/listOf';
import { UpdateNotice } from '@/features/account/UpdateNotice';
import { InAppAnnouncement } from '@/features/announcements';
import { TopNavigationNew } from '@/features/header/TopNavigationNew';
import { LiveNowStripList } from '@/features/live/LiveNowStripList';
import BottomSignature from '@/features/support/BottomSignature';
import { AppColors } from '@/theme';

import { Invitations } from './Invitations';
import { LandingCards } from './LandingCards';
import { Sessions } from './Sessions';
import { TestimonialVideoList } from './TestimonialVideoList';
import { TrustFactors } from './TrustFactors';
import { useLandingInfo } from './useLandingInfo';
import { useLandingLinks } from './useLandingLinks';

/** Introduces the programme: what we offer, what is on today, what others say, and the way to the dashboard. */
export default function LandingScreen({ navigation }: ScreenProps<'LandingScreen'>) {
  const { user, isLoading, isRefreshing, refresh } = useLandingInfo();
  useLandingLinks(user);
  const her = user && userContext(user.info, user.isGuest);

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
      <TopNavigationNew navigation={navigation} />
      {!isLoading && (
        <Refreshable refreshing={isRefreshing} onRefresh={refresh} contentContainerStyle={styles.page}>
          {user && her && (
            <>
              <InAppAnnouncement
                user={{
                  info: user.info,
                  language: asLanguage(her.user_lang),
                  status: her.user_type === 'planner' ? 'planner' : 'pregnant',
                }}
              />
              <TrustFactors factors={listOf(user.info.trustFactors)} />
              <LandingCards her={her} />
              <Sessions user={user} her={her} />
              <TestimonialVideoList packageTestimonial={listOf(user.info.packageTestimonial)} />
              <Invitations info={user.info} />
              <BottomSignature {...her} />
            </>
          )}
        </Refreshable>
      )}
      {/* A name of its own: what is tapped in the workshops is done there. */}
      <LiveNowStripList parentScreen="LandingStrip" />
      {user && <UpdateNotice info={user.info} />}
      <Loader isLoading={isLoading} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  page: { paddingBottom: 24 },
});
