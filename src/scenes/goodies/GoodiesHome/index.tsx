/*
 * Shows the goodies page: a heading, a gradient line, and below them the tool tiles and the sudoku
 * card. useTools supplies both the user answer and the tiles made from it. Unready is given that
 * answer, while the scrolling content waits until the answer holds a value.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, type ReactNode } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import { Unready } from '@/features/content/Unready';
import { pressCard, ToolTile } from '@/features/tools/ToolTile';
import { osName } from '@/platform/device';
import { AppColors, height_layout, normalize } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

import { useTools } from './useTools';

/** Every tool with today's figure, and the games. */
export default function GoodiesHome() {
  // `tools` is an empty list as long as `user` has no value, so the two can be used together.
  const { user, tools } = useTools();
  const user_lang = user.value?.user_lang;
  // Sent once per mount. `void` makes the effect return undefined, because React would take a
  // returned value for a cleanup function.
  useEffect(() => void analyticsForScreen('tools', 'tools', osName), []);

  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.header}>
        <Text style={HomeStyle.titleTextHeadGoodies} role="heading">
          goodies
        </Text>
      </View>
      <LinearGradient
        colors={[AppColors.white_pure, AppColors.THEME_PINK, AppColors.white_pure]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.line}
      />
      <Unready of={user} />
      {user.value && (
        <ScrollView contentContainerStyle={styles.content}>
          <Section title="Tools : ">
            {tools.map((tool) => (
              <ToolTile key={tool.id} tool={tool} style={styles.card} />
            ))}
          </Section>
          <Section title="Brain Games : ">
            <Sudoku onPress={() => pressCard(['GameHome', { user_lang }])} />
          </Section>
        </ScrollView>
      )}
    </SafeAreaView>
  );
}

/**
 * Lays its children out in a wrapping grid, so each child must bring its own width, as styles.card
 * does.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={HomeStyle.goodiesCategoryMainContainer}>
    <Text style={[HomeStyle.gameHead, styles.title]} role="heading">
      {title}
    </Text>
    <View style={styles.grid}>{children}</View>
  </View>
);

/**
 * The order of styles matters: `game` follows `card` so that its minHeight of 0 replaces the 180
 * there and the card keeps its own height.
 */
const Sudoku = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    role="button"
    style={({ pressed }) => [
      HomeStyle.boxRenderGoodiesCotainer,
      styles.card,
      styles.game,
      pressed && styles.pressed,
    ]}
    onPress={onPress}
  >
    <Image source={pictures.ic_sudoku} style={styles.gamePicture} resizeMode="contain" />
    <Text style={[HomeStyle.categoryBottomText, { fontSize: normalize(18) }]}>sudoku</Text>
  </Pressable>
);

/**
 * Two cards of 48.4% fill 96.8% of a row, and space-between leaves the other 3.2% as the gap
 * between them; a third card wraps.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white_pure },
  header: { minHeight: 56, alignItems: 'center', justifyContent: 'center' },
  line: { height: 1.5 },
  content: { paddingHorizontal: 6, paddingBottom: 24 },
  title: { marginLeft: 6, marginBottom: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, justifyContent: 'space-between' },
  card: { width: '48.4%', minHeight: 180, borderRadius: 16 },
  pressed: { opacity: 0.85 },
  game: { minHeight: 0, height: height_layout(20), gap: 8, backgroundColor: AppColors.accent22 },
  gamePicture: { width: 70, height: 70 },
});
