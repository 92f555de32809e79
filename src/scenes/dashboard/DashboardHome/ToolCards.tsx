/*
 * Shows a strip of tool tiles that fit the user's status, ending in a button that leads on to
 * 'Goodies'. The kept figures for steps and water go into toolCards together with the user's info,
 * and the cards that come back are narrowed to the names offered for that status.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { toolCards } from '@/features/tools/toolCards';
import { ToolKeys } from '@/features/tools/toolStore';
import { pressCard, ToolTile } from '@/features/tools/ToolTile';
import { getString } from '@/texts/dashboardHome';
import { AppColors, width_layout } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

import { SectionHeading } from './pieces';
import type { HomeUser } from '../shared/homeUser';
import { useKept } from '../shared/useKept';

/**
 * Matched with cate_name by exact text, so a name changed on one side drops its tile without an
 * error. The order here has no effect: the filter below keeps the order of toolCards.
 */
const offered = {
  pregnant: ['pregnancy day', 'baby-size', 'step'],
  planner: ['step', 'water', 'om chanter'],
};

/** Three tools with their figures of today, and the way to all of them. */
export function ToolCards({ user: { info, language, status } }: { user: HomeUser }) {
  // The fallback stands in only for null or undefined, so a kept figure of zero goes through
  // unchanged.
  const counters = {
    steps: useKept(ToolKeys.STEP_COMPLETED) ?? '',
    glassCompleted: useKept(ToolKeys.WATER_TARGET_COMPLETED) ?? '',
    targetWater: useKept(ToolKeys.WATER_TARGET) ?? '',
  };
  // For a planner, 'baby-size' is not in the list and falls out, while 'step' stays under both
  // statuses.
  const itemToolsList = toolCards(info, counters).filter(({ cate_name }) =>
    offered[status].includes(cate_name),
  );

  return (
    <>
      <SectionHeading title={getString(language, `tools_${status}`)} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {itemToolsList.map((tool) => (
          <ToolTile key={tool.id} tool={tool} style={styles.tile} />
        ))}
        <Pressable
          role="button"
          aria-label={getString(language, 'more_tools')}
          style={styles.more}
          onPress={() => pressCard(['Goodies'])}
        >
          <View style={HomeStyle.moreToolsRound}>
            <LineIcon name="right" size={20} color={AppColors.white_pure} />
          </View>
        </Pressable>
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 10, padding: 12 },
  tile: { width: width_layout(47), minHeight: 180, borderRadius: 16 },
  more: { width: width_layout(15), alignItems: 'center', justifyContent: 'center' },
});
