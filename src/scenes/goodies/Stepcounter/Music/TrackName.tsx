/*
 * Shows a title above its artist, for the rows of the song list and for the music card alike.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors, AppFonts } from '@/theme';

export const TrackName = ({ title, artist }: { title: string; artist: string }) => (
  <View style={styles.names}>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.artist}>{artist}</Text>
  </View>
);

/**
 * `flex: 1` takes the width that the neighbours in the row leave, which keeps the button after it
 * at the far edge.
 */
const styles = StyleSheet.create({
  names: { flex: 1, gap: 2 },
  title: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 12, color: AppColors.BLACK },
  artist: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: 10, color: '#9f9f9f' },
});
