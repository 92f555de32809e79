/*
 * Lays out one step of the flow as a scrolling column with a bar beneath it that leads back and
 * on. StepPage passes the two callbacks to StepBar, which can also be used alone, and busy to the
 * loader. Each arrow runs its callback through whenOnline.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { Loader } from '@/components/overlays/Loader';
import { whenOnline } from '@/core/whenOnline';
import { useSpoken } from '@/texts/spoken';
import { lifted } from '@/theme';
import { LanguageStyle } from '@/theme/sheets/LanguageStyle';

interface BarProps {
  /**
   * Left out on a step with no way back; its arrow is then not drawn.
   */
  onBack?(): unknown;
  onNext(): unknown;
}

/** A scrolling column over the bar that leads back and on. */
export function StepPage({ children, busy, ...bar }: BarProps & { busy?: boolean; children: ReactNode }) {
  // The bar is a sibling of the ScrollView, so it stays in view however long the children are.
  return (
    <SafeAreaView style={LanguageStyle.containerView}>
      <ScrollView contentContainerStyle={styles.column} showsVerticalScrollIndicator={false}>
        {children}
      </ScrollView>
      <StepBar {...bar} />
      <Loader isLoading={busy} />
    </SafeAreaView>
  );
}

/** Both ways need a connection. */
export function StepBar({ onBack, onNext }: BarProps) {
  const spoken = useSpoken();
  // The empty View holds the place of the missing arrow. With space-between a lone child would sit
  // at the left, and Next would land where Back belongs.
  return (
    <View style={styles.bar}>
      {onBack ? <Way picture={pictures.btn_prev} label={spoken('Back')} go={onBack} /> : <View />}
      <Way picture={pictures.btn_next} label={spoken('Next')} go={onNext} />
    </View>
  );
}

/**
 * The label is the arrow's only text, since the picture says nothing to a screen reader.
 */
function Way({ picture, label, go }: { picture: ImageSourcePropType; label: string; go(): unknown }) {
  return (
    <Pressable role="button" aria-label={label} onPress={() => void whenOnline(go)}>
      <Image source={picture} style={styles.way} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  column: { padding: 15, paddingTop: 20 },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 15,
    backgroundColor: '#fff9f9',
    ...lifted(5),
  },
  way: { width: 60, height: 60 },
});
