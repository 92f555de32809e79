import { StyleSheet, View } from 'react-native';

import { getLangString, getString } from '@/app/texts/home';
import { scale, verticalScale } from '@/theme';

import { BoldHeading } from './BoldHeading';
import type { DaySectionProps } from './sections';

export function RoutineHeading({ user, shownDay }: DaySectionProps) {
  const { language, status } = user;
  const day = String(shownDay);
  return (
    <View style={styles.block}>
      <BoldHeading
        text={getLangString(language, `routine_${status}`, { day })}
        boldWords={[day, getString(language, 'routine_word')]}
        language={language}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    marginTop: verticalScale(3),
    marginHorizontal: scale(15),
    marginBottom: verticalScale(15),
  },
});
