/*
 * A wait of fixed length: one animation with its texts, then a success animation, then the
 * dashboard. The work itself isn't done here and no result is awaited; two timers started on mount
 * carry the whole sequence, and an event asks its listeners to refresh.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { NamedAnimation } from '@/components/motion/NamedAnimation';
import { Text } from '@/components/Text';
import { EventBus } from '@/core/events';
import { goToDashboardDrawer } from '@/core/navigation/navHelpers';
import type { ScreenProps } from '@/core/navigation/routes';
import { AppKeys } from '@/domain/appKeys';
import { asLanguage } from '@/domain/language';
import { useLater } from '@/lib/useLater';
import { getString } from '@/texts/preparing';
import { AppColors, facesOf, height_layout, width_layout } from '@/theme';
import { HomeStyle as sheet } from '@/theme/sheets/HomeStyle';

/** Her activities are put together anew, then the dashboard shows them. */
export default function GeneratingActivityScreen({
  navigation,
  route,
}: ScreenProps<'GeneratingActivityScreen'>) {
  const language = asLanguage(route.params?.user_lang);
  const { regular, bold } = facesOf(language);
  const [isDone, setDone] = useState(false);
  const later = useLater();

  // As an effect event it reads the current navigation without being a dependency, so a new render
  // doesn't start the timers again.
  const start = useEffectEvent(() => {
    // Both timers count from the same moment: success appears at 3000 ms and stands for 4250 -
    // 3000 = 1250 ms. Lengthening the first alone shortens the success.
    later(3000, () => setDone(true));
    later(4250, () => {
      // Sent before navigating, so the refresh is already announced when the dashboard comes up.
      EventBus.emit(AppKeys.GENERATED_ACTIVITY, { name: 'refresh_module' });
      goToDashboardDrawer(navigation, { redirectionFrom: 'quality_selection' });
    });
  });
  // The empty list ties the start to mounting.
  useEffect(() => start(), []);

  return (
    <SafeAreaView style={styles.page}>
      {isDone ? (
        <View style={sheet.doneActivityLottie}>
          <NamedAnimation name="success" autoPlay style={styles.done} />
        </View>
      ) : (
        <View style={styles.block}>
          <View style={sheet.generatingActivityLottie}>
            <NamedAnimation name="preparing" autoPlay style={styles.preparing} />
          </View>
          <Text role="heading" style={[sheet.helloText, styles.heading, { fontFamily: bold }]}>
            {getString(language, 'generating_heading')}
          </Text>
          <Text style={[sheet.chatDescription, { fontFamily: regular }]}>
            {getString(language, 'generating_text')}
          </Text>
        </View>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: AppColors.white_pure },
  block: { paddingHorizontal: 10 },
  preparing: { height: height_layout(25), width: width_layout(50) },
  heading: { marginTop: 20 },
  done: { height: height_layout(40), width: width_layout(75) },
});
