/*
 * Shows the tools as a row that scrolls sideways, and holds the rule for pressing one on the home
 * screen. The hub calls the same rule when it replays a tool action, so a replayed press and a
 * touch are treated alike.
 */
import { Image, Pressable, ScrollView, StyleSheet } from 'react-native';

import { pictures } from '@/assets/pictures';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import { pressTool, type Opener } from '@/features/tools/pressTool';
import type { Tool } from '@/features/tools/tools';
import { vibrate } from '@/platform/vibration';
import { scale, verticalScale } from '@/theme';
import { HomeScreenStyle as styles } from '@/theme/sheets/HomeScreenStyle';

/** The health hub is not offered here yet. */
export function pressHomeTool(tool: Tool, opener: Opener) {
  vibrate();
  // Only the health hub pressed by a user who is no guest is held back. A guest who presses it
  // goes on to pressTool, as does any user with another tool.
  if (tool.route !== 'HealthHubdashborad' || opener.her.isGuestUser) return pressTool(tool, opener);
  return whenOnline(() => fireSnackbar('Will be available soon.'));
}

/**
 * tool_image has to be a key of pictures, and id has to be unique among the tools.
 */
export function ToolStrip({ tools, opener }: { tools: Tool[]; opener: Opener }) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={own.strip}>
      {tools.map((tool) => (
        <Pressable
          key={tool.id}
          role="button"
          style={({ pressed }) => [styles.itemToolContainerDynamic, own.tool, pressed && own.pressed]}
          onPress={() => void pressHomeTool(tool, opener)}
        >
          <Image source={pictures[tool.tool_image]} style={styles.toolImageSize} />
          <Text style={styles.toolSliderTitleText}>{tool.tool_title}</Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

const own = StyleSheet.create({
  strip: { paddingLeft: 12, paddingTop: 12, paddingBottom: verticalScale(4) },
  tool: { width: scale(90), marginLeft: 0, marginRight: scale(15) },
  pressed: { opacity: 0.6 },
});
