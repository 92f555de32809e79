/*
 * Draws one tool card as a pressable tile and opens its destination. The texts and the drawing
 * come ready from the ToolCard, while the background colour is looked up by the card's id in the
 * table of tools. Whether the second left text exists decides between one centred text and two
 * corners.
 */
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/components/Text';
import { openOverDashboard } from '@/core/navigation/navigationRef';
import type { Destination } from '@/core/navigation/routes';
import { whenOnline } from '@/core/whenOnline';
import { vibrate } from '@/platform/vibration';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

import type { ToolCard } from './toolCards';
import { toolOf } from './tools';

/**
 * Takes the route and its params as one pair; for a card that names a route alone, params is
 * undefined. The vibration comes before the connection check, so she feels the press even when
 * nothing can open yet.
 */
export function pressCard([route, params]: Destination) {
  vibrate();
  void whenOnline(() => openOverDashboard(route, params));
}

/** A tool with its figures of today in the corners. */
export function ToolTile({ tool, style }: { tool: ToolCard; style: StyleProp<ViewStyle> }) {
  // The drawing is renamed with a capital because JSX reads a lower-case tag as a built-in element
  // and not as a component.
  const { cate_image: Drawing, u_left_one, u_left_two, u_right_one, u_right_two } = tool;
  // The check is for undefined alone, so an empty second text would still give the layout with two
  // corners. An id that the table does not know leaves the background colour unset.
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [
        HomeStyle.boxRenderGoodiesCotainer,
        style,
        { backgroundColor: toolOf(tool.id)?.back_color },
        pressed && styles.pressed,
      ]}
      onPress={() => pressCard(tool.opens)}
    >
      {u_left_two === undefined ? (
        <View style={[HomeStyle.middleTopGoodiesContainer, styles.corner]}>
          <Text style={HomeStyle.cateGoodiesTopTextThree}>{u_left_one}</Text>
        </View>
      ) : (
        <>
          <View style={[HomeStyle.leftSideGoodiesContainer, styles.corner, styles.left]}>
            <Text style={HomeStyle.cateGoodiesTopTextOne}>{u_left_one}</Text>
            <Text style={HomeStyle.cateGoodiesTopTextTwo}>{u_left_two}</Text>
          </View>
          <View style={[HomeStyle.rightSideGoodiesContainer, styles.corner, styles.right]}>
            <Text style={HomeStyle.cateGoodiesTopTextOne}>{u_right_one}</Text>
            <Text style={HomeStyle.cateGoodiesTopTextTwo}>{u_right_two}</Text>
          </View>
        </>
      )}
      <Drawing width={70} height={70} />
      <View style={[HomeStyle.middleBottomGoodiesContainer, styles.corner]}>
        <Text style={HomeStyle.categoryBottomText}>{tool.cate_name}</Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.85 },
  corner: { margin: 12 },
  left: { alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
});
