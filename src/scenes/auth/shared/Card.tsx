/*
 * Draws the frame around a form's fields: a centred box with a faint tint running down into white,
 * wrapped in a view that can shake. The caller owns `ref`, which goes straight to ShakeableView,
 * so a shake is started from outside.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode, Ref } from 'react';
import { StyleSheet } from 'react-native';

import { ShakeableView, type ShakeableRef } from '@/components/motion/ShakeableView';
import { AppColors, lifted } from '@/theme';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

/** The card with the fields; it shakes when one of them has to be put right. */
export function Card({ ref, children }: { ref: Ref<ShakeableRef>; children: ReactNode }) {
  // The four colours are spread evenly, so the tint fades within the top third and the rest stays
  // white behind the fields.
  return (
    <ShakeableView ref={ref} style={styles.place}>
      <LinearGradient
        colors={['#9AB2D461', AppColors.white_pure, AppColors.white_pure, AppColors.white_pure]}
        style={[LoginStyle.shadowBoxViewInfoLogin, styles.card]}
      >
        {children}
      </LinearGradient>
    </ShakeableView>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'center', zIndex: 1 },
  card: { paddingVertical: 12, ...lifted(8, '#746A7E66') },
});
