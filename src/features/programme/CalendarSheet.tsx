import {
  lazy,
  Suspense,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { GradientButton } from '@/components/GradientButton';
import CalendarIcon from '@/components/illustrations/CalendarIcon';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Loader } from '@/components/overlays/Loader';
import { Text } from '@/components/Text';
import type { Day } from '@/domain/day';
import { AppColors, AppFonts, height_layout } from '@/theme';

/** With the longest month and every line beneath it. */
const tallest = 580;

const loadCalendar = () => import('@/components/fields/MonthCalendar');
const MonthCalendar = lazy(loadCalendar);

interface Props {
  ref?: Ref<BottomSheetRef>;
  title: string;
  titleFace?: string;
  /** The days on offer, worked out anew each time the sheet opens. */
  days(now: Date): { first?: Day; last: Day; opensOn?: Day };
  marked?: Day | null;
  /** Names the day that she has picked. */
  pickedLine?: string | null;
  button?: string;
  busy?: boolean;
  onOpen?(): void;
  onPick(day: Day): void;
  /** The sheet stays until its owner closes it. */
  onSubmit(): void;
  /** What more there is to say, above the button. */
  children?: ReactNode;
}

/** A month calendar on which she picks one day and then confirms it. */
export function CalendarSheet({
  ref,
  title,
  titleFace = AppFonts.FONT_FAMILY_EN_500,
  days,
  marked,
  pickedLine,
  button = 'Submit',
  busy,
  onOpen,
  onPick,
  onSubmit,
  children,
}: Props) {
  const sheet = useRef<BottomSheetRef>(null);
  const [openedAt, setOpenedAt] = useState(() => new Date());
  const close = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({
    show() {
      setOpenedAt(new Date());
      onOpen?.();
      sheet.current?.show();
    },
    close,
  }));
  useEffect(() => {
    // Ahead of her press, but after all that the screen itself has to load.
    const timer = setTimeout(() => void loadCalendar().catch(() => undefined), 10_000);
    return () => clearTimeout(timer);
  }, []);

  return (
    <BottomSheetNew
      label={title}
      ref={sheet}
      height={Math.min(height_layout(Platform.select({ ios: 90, default: 85 })), tallest)}
      radius={24}
      hasDraggableIcon
      dragIconColor={AppColors.VERY_LIGHT_GRAY}
      onRequestClose={close}
      scrollContentContainerStyle={styles.sheet}
    >
      <View style={styles.head}>
        <CalendarIcon width={20} height={20} />
        <Text style={[styles.title, { fontFamily: titleFace }]} role="heading">
          {title}
        </Text>
      </View>
      <View style={styles.calendar}>
        <Suspense fallback={<Loader isLoading />}>
          <MonthCalendar key={openedAt.getTime()} {...days(openedAt)} marked={marked} onPick={onPick} />
        </Suspense>
      </View>
      <View style={styles.result} accessibilityLiveRegion="polite">
        {pickedLine ? <Text style={styles.picked}>{pickedLine}</Text> : null}
        {children}
      </View>
      <GradientButton title={button} style={styles.button} onPress={() => !busy && onSubmit()} />
      <Loader isLoading={busy} />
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
  title: { flexShrink: 1, fontSize: 16, lineHeight: 24, color: AppColors.black_new },
  calendar: { height: 365 },
  result: { flexGrow: 1, minHeight: 52, alignItems: 'center', justifyContent: 'center', gap: 4 },
  picked: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 16, color: AppColors.todayText },
  button: { marginVertical: 12 },
});
