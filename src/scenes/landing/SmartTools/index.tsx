import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { useIntentReplay } from '@/core/session/guest';
import { pressTool, type Opener } from '@/features/tools/pressTool';
import { toolOf, toolsFor } from '@/features/tools/tools';
import { AppColors, AppFonts, scale } from '@/theme';

import { LandingPage } from '../shared/LandingPage';
import { useLandingUser } from '../shared/useLandingUser';

/** The trackers, games and diaries that come with the app. */
export default function SmartTools({ navigation, route }: ScreenProps<'SmartTools'>) {
  const her = useLandingUser(route.params);
  const opener: Opener = { her, parentScreen: 'LandingScreen' };
  useIntentReplay('isFromToolsAction', true, ({ itemId }) => {
    const tool = toolOf(itemId);
    if (tool) void pressTool(tool, opener);
  });

  return (
    <LandingPage page="SmartTools" her={her} navigation={navigation}>
      <View style={styles.grid}>
        {toolsFor(her.user_type === 'planner' ? 'planner' : 'pregnant').map((tool) => (
          <Pressable
            key={tool.id}
            role="button"
            style={({ pressed }) => [
              styles.tile,
              { backgroundColor: tool.back_color },
              pressed && styles.pressed,
            ]}
            onPress={() => void pressTool(tool, opener)}
          >
            <Text style={styles.title}>{tool.tool_title}</Text>
            <Image source={pictures[tool.tool_image]} style={styles.icon} />
          </Pressable>
        ))}
      </View>
    </LandingPage>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginHorizontal: 15, marginTop: 18 },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    flexBasis: '47%',
    flexGrow: 1,
    maxWidth: '48.6%',
    minHeight: scale(72),
    gap: 6,
    paddingLeft: 14,
    paddingRight: 10,
    borderRadius: 18,
  },
  pressed: { opacity: 0.7 },
  title: {
    flex: 1,
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: scale(13.5),
    lineHeight: scale(19),
    color: AppColors.headerColorP,
  },
  icon: { width: scale(52), height: scale(52) },
});
