/*
 * Shows the tools for the user's type as a grid of tiles and opens the one pressed. The list is
 * built from local definitions, so the page passes no loading state to its frame. A tap remembered
 * from before is replayed through the same pressTool and opener as a fresh one.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { useIntentReplay } from '@/core/session/guest';
import { pressTool, type Opener } from '@/features/tools/pressTool';
import { toolOf, toolsFor } from '@/features/tools/tools';
import { SmartToolsStyle } from '@/theme/sheets/SmartToolsStyle';

import { LandingPage } from '../shared/LandingPage';
import { useLandingUser } from '../shared/useLandingUser';

/** The trackers, games and diaries that come with the app. */
export default function SmartTools({ navigation, route }: ScreenProps<'SmartTools'>) {
  const her = useLandingUser(route.params);
  // Names the landing screen as the parent, though the press happens on this page.
  const opener: Opener = { her, parentScreen: 'LandingScreen' };
  // The remembered tap holds just an id, so the tool has to be looked up again.
  useIntentReplay('isFromToolsAction', true, ({ itemId }) => {
    const tool = toolOf(itemId);
    // An id that matches no tool is passed over and the page simply stays open.
    if (tool) void pressTool(tool, opener);
  });

  // Every type but 'planner' gets the tools for 'pregnant', also when the type is missing.
  return (
    <LandingPage page="SmartTools" her={her} navigation={navigation}>
      <View style={styles.grid}>
        {toolsFor(her.user_type === 'planner' ? 'planner' : 'pregnant').map((tool) => (
          <Pressable
            key={tool.id}
            role="button"
            style={({ pressed }) => [
              SmartToolsStyle.ToolsBox,
              styles.tile,
              { backgroundColor: tool.back_color },
              pressed && styles.pressed,
            ]}
            onPress={() => void pressTool(tool, opener)}
          >
            <Text style={[SmartToolsStyle.ToolsName, styles.title]}>{tool.tool_title}</Text>
            <Image source={pictures[tool.tool_image]} style={SmartToolsStyle.ToolsIcon} />
          </Pressable>
        ))}
      </View>
    </LandingPage>
  );
}

/**
 * Two tiles fit a row: 45% twice makes 90%, and a third would need 135%. They grow to fill the
 * rest, but the limit of 47.2% keeps a single last tile from stretching across the row.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: 10, marginTop: 13 },
  tile: {
    flex: undefined,
    flexBasis: '45%',
    flexGrow: 1,
    maxWidth: '47.2%',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingTop: 8,
    paddingBottom: 8,
  },
  pressed: { opacity: 0.7 },
  title: { marginBottom: 6 },
});
