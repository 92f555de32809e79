/*
 * Shows a centred message in her language with a button beneath that hands the retry to the
 * caller.
 */
import { StyleSheet, View } from 'react-native';

import { GradientButton } from '@/components/GradientButton';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import { getString } from '@/texts/today';
import { AppColors, facesOf, scale, verticalScale } from '@/theme';

/** Stands where the day's activities would. */
export function LoadFailed({ language, onRetry }: { language: Language; onRetry(): void }) {
  // The faces depend on the language, so they are set inline and not in the style sheet, regular
  // for the message and medium for the button.
  const { w400, w500 } = facesOf(language);
  return (
    <View style={styles.box}>
      <Text style={[styles.text, { fontFamily: w400 }]}>{getString(language, 'activities_failed')}</Text>
      <GradientButton
        title={getString(language, 'try_again')}
        textStyle={{ fontFamily: w500 }}
        onPress={onRetry}
      />
    </View>
  );
}

/**
 * Sizes and spacing only; the font family is added above.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', padding: scale(20) },
  text: {
    marginBottom: verticalScale(4),
    fontSize: scale(14),
    lineHeight: scale(22),
    textAlign: 'center',
    color: AppColors.textColorS,
  },
});
