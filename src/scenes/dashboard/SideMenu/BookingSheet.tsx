/*
 * Draws a bottom sheet with two tiles and reports the pressed one as the name of a screen. It
 * holds no state: the parent controls the sheet through the ref and acts on the choice. The height
 * depends on the platform but is at least 240, so that title and tiles keep their room on a low
 * screen.
 */
import type { Ref } from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';

import { MenuIcon, type MenuIconName } from '@/components/illustrations/MenuIcon';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Text } from '@/components/Text';
import { AppColors, AppFonts, height_layout } from '@/theme';

interface Props {
  /**
   * An ordinary prop here, so no forwardRef wraps the component.
   */
  ref: Ref<BottomSheetRef>;
  onClose(): void;
  /**
   * Hands over the name alone; a press on a tile neither navigates nor closes the sheet by itself.
   */
  onChoose(screen: 'BookAppoinmentHome' | 'BookAppoinmentHistory'): void;
}

/** A new appointment with her agent, or those that she has made. */
export const BookingSheet = ({ ref, onClose, onChoose }: Props) => (
  <BottomSheetNew
    label="select option"
    ref={ref}
    height={Math.max(height_layout(Platform.select({ ios: 40, default: 35 })), 240)}
    radius={24}
    hasDraggableIcon
    dragIconColor={AppColors.VERY_LIGHT_GRAY}
    onRequestClose={onClose}
  >
    <Text style={styles.title} role="heading">
      select option
    </Text>
    <View style={styles.tiles}>
      <Tile icon="appointment" label={'book\nappoinment'} onPress={() => onChoose('BookAppoinmentHome')} />
      <Tile icon="clock" label={'view\nappoinments'} onPress={() => onChoose('BookAppoinmentHistory')} />
    </View>
  </BottomSheetNew>
);

interface TileProps {
  icon: MenuIconName;
  /**
   * May contain a newline character; both captions use one to stand on two lines.
   */
  label: string;
  onPress(): void;
}

/**
 * Both tiles have flex 1 and so share the width of the row equally.
 */
const Tile = ({ icon, label, onPress }: TileProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.tile, pressed && { opacity: 0.7 }]}
  >
    <MenuIcon name={icon} size={34} color={AppColors.THEME_PINK} />
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  title: {
    marginTop: 16,
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 17,
    textAlign: 'center',
    color: AppColors.textColorS,
  },
  tiles: { flexDirection: 'row', gap: 16, padding: 20 },
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: 10,
    paddingVertical: 20,
    borderRadius: 18,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  label: {
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: AppColors.black_new,
  },
});
