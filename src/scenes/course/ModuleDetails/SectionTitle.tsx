import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { asLanguage } from '@/domain/language';
import { AppColors, facesOf } from '@/theme';

import { useActivity } from '../shared/activity/ActivityProvider';

export function SectionTitle({ text }: { text?: string }) {
  const { w700 } = facesOf(asLanguage(useActivity().launch.user_lang));
  return (
    <Text style={[styles.title, { fontFamily: w700 }]} role="heading">
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: 20, marginBottom: 12, fontSize: 17, lineHeight: 28, color: AppColors.DARL_GRAY },
});
