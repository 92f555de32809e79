/*
 * Shows the games as cards side by side, each leading to its own first screen. The cards come from
 * one fixed list, and a press navigates to the route named there, without params.
 */
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { AppColors, AppFonts, lifted, scaleSize } from '@/theme';

/**
 * The const assertion keeps the routes as literal types, so navigate can check them against the
 * known routes; as plain strings they would not pass. A route is also the card's key and must not
 * occur twice.
 */
const games = [
  { name: 'Sudoku', route: 'GameHome' },
  { name: 'Imagesilder', route: 'ChooseScreen' },
] as const;

/** The games to choose from. */
export default function GamesScreen({ navigation }: ScreenProps<'GamesScreen'>) {
  // The card's style is a function because Pressable tells it whether a finger is down; the card
  // is dimmed to 0.7 for that time.
  return (
    <SafeAreaView style={styles.page}>
      <ToolBarNew titleName="All Games" onLeftImagePress={() => navigation.goBack()} />
      <ScrollView>
        <View style={styles.row}>
          {games.map(({ name, route }) => (
            <Pressable
              key={route}
              role="button"
              onPress={() => navigation.navigate(route)}
              style={({ pressed }) => [styles.card, pressed && styles.pressed]}
            >
              <Image source={pictures.ic_sudoku} style={styles.picture} />
              <Text style={styles.name} numberOfLines={1}>
                {name}
              </Text>
            </Pressable>
          ))}
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * Two cards of fixed scaled width stand at the row's ends, with the remaining space between them.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.WHITE },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    margin: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: AppColors.white_pure,
  },
  card: {
    alignItems: 'center',
    gap: 12,
    width: scaleSize(145),
    paddingVertical: 20,
    borderRadius: 12,
    backgroundColor: '#FFF7DF',
    ...lifted(2),
  },
  pressed: { opacity: 0.7 },
  picture: { width: scaleSize(56), height: scaleSize(56) },
  name: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 15, color: AppColors.DARL_GRAY },
});
