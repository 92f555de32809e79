import { StyleSheet, View } from 'react-native';

import { NamedAnimation } from '@/components/motion/NamedAnimation';
import { Text } from '@/components/Text';
import { height_layout, width_layout } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

/** Stands in place of a list of questions that has none. */
export default function EmptyData() {
  return (
    <View style={styles.page}>
      <NamedAnimation name="empty" autoPlay style={styles.animation} />
      <Text style={[HomeStyle.helloText, styles.title]} role="heading">
        Trust me, it is empty!
      </Text>
      <Text style={HomeStyle.chatDescription}>No question found.</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: height_layout(10) },
  animation: { height: height_layout(30), width: width_layout(70) },
  title: { marginTop: 20 },
});
