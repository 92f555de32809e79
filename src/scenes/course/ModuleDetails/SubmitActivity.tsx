import { StyleSheet, View } from 'react-native';

import { getString } from '@/texts/moduleDetails';

import { LumeniClubCard } from './LumeniClubCard';
import { SectionTitle } from './SectionTitle';
import { useActivity } from '../shared/activity/ActivityProvider';

/** What she has made can be shown to the other mothers. */
export function SubmitActivity() {
  const { user_lang } = useActivity().launch;
  return (
    <View style={styles.section}>
      <SectionTitle text={getString(user_lang, 'submit_activity')} />
      <LumeniClubCard />
    </View>
  );
}

const styles = StyleSheet.create({ section: { marginBottom: 28 } });
