/*
 * Offers the recorded workshop as another choice beside the banner in view, in a row with a text
 * and an animated button that opens the choice of slots. It keeps no state: offersRecording
 * decides from the banners whether anything shows.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { NamedAnimation } from '@/components/motion/NamedAnimation';
import { Text } from '@/components/Text';
import { getString } from '@/texts/workshops';
import { facesOf } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

import { useBannerActions } from './useBannerActions';
import { offersRecording, type Banners } from './useBanners';
import type { HomeUser } from '../../shared/homeUser';
import { card } from '../pieces';

/** For who has no time for the workshop in view: the recorded one. */
export function RequestRecording({ user, banners }: { user: HomeUser; banners: Banners }) {
  const { openSlots } = useBannerActions(user);
  const { w400, w700 } = facesOf(user.language);
  // Stays below the hook, so that the hook runs at each render. The button relies on this check,
  // as it hands banners.recorded to openSlots without one of its own.
  if (!offersRecording(banners)) return null;
  // The button holds only an animation, so its aria-label is what a screen reader can say. 'No'
  // marks a first booking, as on the card of the recorded workshop.
  return (
    <>
      <Text style={[HomeStyle.orText, styles.or]}>OR</Text>
      <View style={[card, styles.row]}>
        <Text style={[HomeStyle.requestRecordText, styles.text, { fontFamily: w400 }]}>
          <Text style={{ fontFamily: w700 }}>{getString(user.language, 'request_recording_1')}</Text>{' '}
          {getString(user.language, 'request_recording_2')}
        </Text>
        <Pressable
          role="button"
          aria-label="BOOK NOW"
          style={styles.button}
          onPress={() => void openSlots(banners.recorded, 'No')}
        >
          <NamedAnimation name="BookNowAnimation" autoPlay style={styles.animation} />
        </Pressable>
      </View>
    </>
  );
}

/**
 * The text and the button share the width two to one: of 300 left after the gap, 200 and 100.
 */
const styles = StyleSheet.create({
  or: { marginTop: 12, marginBottom: -6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 6 },
  text: { flex: 2, lineHeight: 20 },
  button: { flex: 1, height: 56 },
  animation: { width: '100%', height: '100%' },
});
