/*
 * Shows one strip with a pulsing label, a title and a join button for whatever is live at the
 * moment, or nothing at all. It holds no state: the sessions come from the parent, and a press
 * goes back through onWorkshop or onClass.
 */
import { StyleSheet, View } from 'react-native';

import { Repeating } from '@/components/motion/Repeating';
import { Text } from '@/components/Text';
import type { Kind } from '@/domain/liveClasses';
import { AppColors, AppFonts, scale } from '@/theme';
import { LandingScreenStyle as sheet } from '@/theme/sheets/LandingScreenStyle';

import { CardButton } from './pieces';
import { YOGA_TITLE, type Sessions } from './sessions';

interface Props {
  sessions: Sessions;
  onWorkshop(): void;
  onClass(kind: Kind): void;
}

/** The one thing that is live: a workshop goes before the yoga, and that before the weekly class. */
export function LiveRow({ sessions: { workshop, live }, onWorkshop, onClass }: Props) {
  // The order of this array is the priority, as find stops at the first row with a label. With no
  // workshop label but both yoga and weekly live, the yoga row wins. The workshop's label is
  // live.workshop itself, while the classes carry theirs in an object that may be missing.
  const row = [
    { label: live.workshop, title: workshop?.title, join: onWorkshop },
    { label: live.yoga?.label, title: YOGA_TITLE, join: () => onClass('yoga') },
    { label: live.weekly?.label, title: live.weekly?.item.description, join: () => onClass('weekly') },
  ].find(({ label }) => label);
  // An undefined or empty label counts as not live, so without any label the strip takes up no
  // space.
  if (!row) return null;

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Repeating duration={2400} opacity={[1, 0, 1]}>
          <Text style={styles.label}>{row.label}</Text>
        </Repeating>
        <Text style={sheet.EventHeaderText}>{row.title}</Text>
      </View>
      <CardButton title="Join Now" style={styles.join} onPress={row.join} />
    </View>
  );
}

/**
 * The texts take the width that the fixed button leaves, so a long title wraps instead of pushing
 * the button out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 15,
    marginTop: 16,
    padding: 12,
    borderRadius: 14,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  texts: { flex: 1, gap: 2 },
  label: { fontFamily: AppFonts.FONT_FAMILY_EN_700, fontSize: scale(11), color: AppColors.ERROR_COLOR },
  join: { width: scale(88) },
});
