/*
 * Shows a bottom sheet with a note and one coloured box per trimester, each with three months. The
 * rows come ready from generateTrimesterDetails, texts and colours included, and are built again
 * on each render. The ref comes from the parent, and a request to close goes through it.
 */
import type { RefObject } from 'react';
import { Platform, View } from 'react-native';

import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Text } from '@/components/Text';
import type { Day } from '@/domain/day';
import { generateTrimesterDetails, type TrimesterRow } from '@/domain/pregnancy';
import { AppFonts, height_layout } from '@/theme';
import { HomeScreenStyle as styles } from '@/theme/sheets/HomeScreenStyle';

/** How the months and weeks of her pregnancy fall into trimesters. */
export function BreakdownSheet({ sheet, lmp }: { sheet: RefObject<BottomSheetRef | null>; lmp: Day | null }) {
  // The height is 55 on iOS and 75 elsewhere, before height_layout converts it.
  return (
    <BottomSheetNew
      label="YOUR PREGNANCY BREAK DOWN"
      ref={sheet}
      height={height_layout(Platform.select({ ios: 55, default: 75 }))}
      hasDraggableIcon
      onRequestClose={() => sheet.current?.close()}
    >
      <View style={styles.BottomSheetContiner}>
        <Text role="heading" style={styles.BottomSheetHeader}>
          YOUR PREGNANCY BREAK DOWN
        </Text>
        <Text style={styles.BottomSheetSub}>
          <Text style={{ fontFamily: AppFonts.FONT_FAMILY_EN_500 }}>Note:</Text> Pregnancy days are calculated
          using the LMP(Last Menstrual Period) method.
        </Text>
        {generateTrimesterDetails(lmp).map((trimester) => (
          <Trimester key={trimester.id} row={trimester} />
        ))}
      </View>
    </BottomSheetNew>
  );
}

/**
 * as const keeps the type at 1, 2 and 3, so that the keys built below, such as month_1_H and
 * month_1_D, are checked against TrimesterRow. With plain numbers they would not match its fields.
 */
const months = [1, 2, 3] as const;

function Trimester({ row }: { row: TrimesterRow }) {
  return (
    <View style={[styles.BottomSheetBoxConatiner, { backgroundColor: row.color }]}>
      <Text style={[styles.BottomSheetBoxHeader, { color: row.textColor }]}>{row.title}</Text>
      {months.map((month) => (
        <View key={month} style={styles.BottomSheetBoxDetails}>
          <Text style={styles.BottomSheetBoxDetailsHeaderText}>{row[`month_${month}_H`]}</Text>
          <Text style={styles.BottomSheetBoxDetailsSubHeaderText}>{row[`month_${month}_D`]}</Text>
        </View>
      ))}
    </View>
  );
}
