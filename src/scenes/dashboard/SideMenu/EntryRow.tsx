/*
 * Draws one row of the side menu from an entry and the user's information. The detail and the
 * marks are computed from that information at each render, so they follow a new answer without any
 * state here.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import type { UserInfo } from '@/domain/records/user';
import { AppColors, AppFonts } from '@/theme';
import { SideMenuStyle as sheet } from '@/theme/sheets/SideMenuStyle';

import type { MenuEntry } from '../shared/entries';
import { EntryIcon } from '../shared/EntryIcon';

interface Props {
  entry: MenuEntry;
  info: UserInfo;
  onPress(entry: MenuEntry): void;
}

/**
 * An entry without press, such as 'Change Day' with no attempt left, is still shown, but disabled
 * and without the button role.
 */
export function EntryRow({ entry, info, onPress }: Props) {
  // Undefined and an empty text both leave the line out, so an entry can hide its detail by
  // returning "".
  const detail = entry.detail?.(info);
  // Each mark is its own React key below, so the marks of one entry must differ.
  const marks = entry.marks?.(info) ?? [];
  return (
    <Pressable
      role={entry.press ? 'button' : undefined}
      disabled={!entry.press}
      onPress={() => onPress(entry)}
      style={({ pressed }) => [sheet.boxs, styles.row, pressed && styles.pressed]}
    >
      <EntryIcon name={entry.icon} />
      <View style={styles.texts}>
        <Text style={[sheet.fram_texts, styles.label]}>{entry.label}</Text>
        {!!detail && <Text style={styles.detail}>{detail}</Text>}
        {marks.length > 0 && (
          <View style={styles.marks}>
            {marks.map((mark) => (
              <Text key={mark} style={[sheet.subText, styles.mark]}>
                {mark}
              </Text>
            ))}
          </View>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 52, paddingVertical: 6 },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, marginLeft: 14 },
  label: { marginHorizontal: 0 },
  detail: {
    marginTop: 2,
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 12,
    lineHeight: 17,
    color: AppColors.ERROR_COLOR,
  },
  marks: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 4 },
  mark: {
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    alignSelf: 'auto',
    marginTop: 0,
    marginRight: 0,
    paddingHorizontal: 8,
    paddingVertical: 2,
  },
});
