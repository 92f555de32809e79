import { StyleSheet, View } from 'react-native';

import { LumeniClubCard } from './LumeniClubCard';
import { SectionTitle } from './SectionTitle';

/** What she has made can be shown to the other mothers. */
export function SubmitActivity() {
  return (
    <View style={styles.section}>
      <SectionTitle text="Submit activity" />
      <LumeniClubCard />
    </View>
  );
}

const styles = StyleSheet.create({ section: { marginBottom: 28 } });
