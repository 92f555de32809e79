/*
 * Asks the server for a pairing of the class or event with a larger screen and shows the answer in
 * a bottom sheet. A press runs `watch`: the loader covers the wait while `busy` is set, the answer
 * goes into `pairing`, and the sheet opens after `opensAfter` milliseconds. The link and the code
 * are both optional, but at least one is needed for the sheet to open.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { classWatchAPi, type Pairing } from '@/api';
import { Loader } from '@/components/overlays/Loader';
import { ModalLayer } from '@/components/overlays/ModalLayer';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { useAccountCall } from '@/core/session/session';
import { useLater } from '@/lib/useLater';
import { SOMETHING_WENT_WRONG } from '@/texts/messages';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

import { BigScreenBottomSheet } from './BigScreenBottomSheet';

interface Props {
  /** "live_yoga", "weekly_expert_class" or "event". */
  classType: string;
  classKey?: string;
  eventKey?: string;
  /** White, for a dark ground. */
  onDark?: boolean;
  /** Milliseconds from the answer to the sheet. */
  opensAfter?: number;
}

/** The way to a bigger screen, under the button that joins on the phone. */
export function WatchOnTv({ classType, classKey, eventKey = '', onDark = false, opensAfter = 500 }: Props) {
  const spoken = useSpoken();
  const { busy, run } = useAccountCall();
  // Starts as an empty object, so the sheet can be rendered before any answer: it then gets an
  // undefined link and "" as the code.
  const [pairing, setPairing] = useState<Pairing>({});
  const [showBigScreen, setShowBigScreen] = useState(false);
  const later = useLater();

  const watch = async () => {
    const answer = await run(({ token }) =>
      classWatchAPi(classType, 'laptop', classKey, eventKey, '', token),
    );
    // Without an answer the sheet stays shut and the earlier pairing is kept; this component adds
    // no message of its own.
    if (!answer) return;
    // One of the two is enough: an answer with a code and no link goes on, and only one with
    // neither ends in the message.
    if (!answer.data?.pairing_url && !answer.data?.pairing_code) return fireSnackbar(SOMETHING_WENT_WRONG);
    // Stored before the sheet is scheduled, so it opens with this answer and not with the one from
    // an earlier press. Closing the sheet doesn't clear it.
    setPairing(answer.data);
    later(opensAfter, () => setShowBigScreen(true));
  };

  return (
    <View style={styles.place}>
      <Pressable role="button" style={styles.link} onPress={() => void watch()}>
        {!onDark && (
          <Text aria-hidden style={styles.or}>
            OR
          </Text>
        )}
        <Text style={[styles.label, onDark && styles.white]}>Watch on TV/Laptop</Text>
      </Pressable>
      <ModalLayer label={spoken('Loading')} visible={busy}>
        <Loader isLoading />
      </ModalLayer>
      <BigScreenBottomSheet
        visible={showBigScreen}
        onClose={() => setShowBigScreen(false)}
        displayUrl={pairing.pairing_url}
        pairingCode={String(pairing.pairing_code ?? '')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center' },
  or: { fontFamily: AppFonts.FONT_FAMILY_EN_400, fontSize: 10, lineHeight: 13, color: AppColors.LIGHT_GRAY },
  link: { minHeight: 44, alignItems: 'center', justifyContent: 'center', gap: 2 },
  label: {
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 13,
    textDecorationLine: 'underline',
    color: AppColors.DEEP_PINK,
  },
  white: { color: AppColors.white_pure },
});
