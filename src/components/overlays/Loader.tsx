/*
 * Draws a spinner on a small card in the middle of a faintly darkened layer. The layer is
 * positioned absolutely and takes its size from the parent, so it has to stand inside the view
 * that it should cover, as it does in DialogCard.
 */
import { StyleSheet, View, type ColorValue } from 'react-native';

import { AppColors } from '@/theme';

import { Spinner } from '../Spinner';

interface Props {
  isLoading?: boolean;
  /** The card behind the spinner. */
  indicatorColor?: ColorValue;
  size?: 'small' | 'large';
}

/** Lies over its screen while a slow step runs. Touches go through to the controls beneath. */
export function Loader({ isLoading, indicatorColor = AppColors.white_pure, size = 'small' }: Props) {
  // A missing value counts as not loading, so DialogCard can hand on its optional `busy`
  // unchanged.
  if (!isLoading) return null;
  return (
    <View style={styles.veil}>
      <View style={[styles.card, { backgroundColor: indicatorColor }]}>
        <Spinner size={size} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    position: 'absolute',
    inset: 0,
    zIndex: 999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.10)',
    pointerEvents: 'none',
  },
  card: {
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    elevation: 8,
    shadowColor: AppColors.BLACK,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.15,
    shadowRadius: 12,
  },
});
