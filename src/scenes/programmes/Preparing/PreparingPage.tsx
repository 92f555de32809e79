/*
 * Wraps TextAnimator in a scrolling page with a fixed foot and settles its text style and line
 * duration, so that the screens using it differ only in texts, timing and what comes next.
 */
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { SafePage } from '@/components/pages/SafePage';
import { Text } from '@/components/Text';
import { AppColors, height_layout } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import { TextAnimator } from './TextAnimator';

/**
 * Derived from TextAnimator, so a new prop there is open to callers here too. The two left out are
 * set after the spread.
 */
type Props = Omit<ComponentProps<typeof TextAnimator>, 'textStyle' | 'duration'>;

/** The page on which she waits for a moment. */
export const PreparingPage = (props: Props) => (
  <SafePage style={styles.page}>
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <View style={[HomeStyle.goodiesCategoryMainContainer, styles.block]}>
        <TextAnimator {...props} textStyle={HomeStyle.intermiDesText} duration={400} />
      </View>
    </ScrollView>
    <View style={[LoginStyle.bottomViewContainer, styles.foot]}>
      <Text style={LoginStyle.bottomTextSmall}>#HappyDodador</Text>
    </View>
  </SafePage>
);

/**
 * flexGrow lets short content sit in the middle and long content still scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white_pure },
  content: { flexGrow: 1, justifyContent: 'center', paddingBottom: height_layout(10) },
  block: { paddingTop: 0, paddingHorizontal: 3 },
  foot: { bottom: 20 },
});
