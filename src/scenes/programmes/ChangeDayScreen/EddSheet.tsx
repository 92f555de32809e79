import { lazy, Suspense, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { GradientButton } from '@/components/GradientButton';
import CalendarIcon from '@/components/illustrations/CalendarIcon';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Loader } from '@/components/overlays/Loader';
import { Text } from '@/components/Text';
import { localDay, readDay, showDay, type Day } from '@/domain/day';
import { calculateDueDate } from '@/domain/pregnancy';
import { AppColors, AppFonts, height_layout } from '@/theme';

const MonthCalendar = lazy(() => import('@/components/fields/MonthCalendar'));

interface Props {
  ref: Ref<BottomSheetRef>;
  /** "DD-MM-YYYY" */
  lmp_label?: string;
  onSubmit(due: Day): void;
}

/** The calendar on which she notes when her baby is expected. */
export function EddSheet({ ref, lmp_label, onSubmit }: Props) {
  const sheet = useRef<BottomSheetRef>(null);
  const [today, setToday] = useState(() => localDay(new Date()));
  const [selected_edd, setSelectedEdd] = useState<Day | null>(null);
  const close = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({
    show() {
      setToday(localDay(new Date()));
      sheet.current?.show();
    },
    close,
  }));

  return (
    <BottomSheetNew
      label="Select EDD"
      ref={sheet}
      height={Math.min(height_layout(80), 560)}
      radius={24}
      hasDraggableIcon
      dragIconColor={AppColors.VERY_LIGHT_GRAY}
      onRequestClose={close}
      scrollContentContainerStyle={styles.sheet}
    >
      <View style={styles.head}>
        <CalendarIcon width={20} height={20} />
        <Text role="heading" style={styles.title}>
          Select EDD
        </Text>
      </View>
      <View style={styles.calendar}>
        <Suspense fallback={<Loader isLoading />}>
          <MonthCalendar
            first={today}
            opensOn={today}
            last={calculateDueDate(readDay(lmp_label), today)}
            marked={selected_edd}
            onPick={setSelectedEdd}
          />
        </Suspense>
      </View>
      <View style={styles.result} accessibilityLiveRegion="polite">
        {selected_edd && <Text style={styles.picked}>EDD : {showDay(selected_edd, 'DD-MM-YYYY')}</Text>}
      </View>
      <GradientButton
        title="Submit"
        style={styles.button}
        onPress={() => selected_edd && onSubmit(selected_edd)}
      />
    </BottomSheetNew>
  );
}

const styles = StyleSheet.create({
  sheet: { flexGrow: 1, paddingHorizontal: 16 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginTop: 18,
    marginBottom: 6,
  },
  title: {
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 16,
    lineHeight: 24,
    color: AppColors.black_new,
  },
  calendar: { height: 365 },
  result: { flexGrow: 1, minHeight: 40, alignItems: 'center', justifyContent: 'center' },
  picked: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 16, color: AppColors.THEME_PINK },
  button: { marginVertical: 12 },
});
