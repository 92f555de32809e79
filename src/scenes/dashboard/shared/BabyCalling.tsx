import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { GradientButton } from '@/components/GradientButton';
import { NamedAnimation } from '@/components/motion/NamedAnimation';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import { SharedKeys } from '@/domain/appKeys';
import { activityOfWeekday } from '@/domain/dailyReminder';
import type { Language } from '@/domain/language';
import type { Num } from '@/domain/records/envelope';
import { openFromDay, type OpenOptions } from '@/features/activities/openActivity';
import { keep } from '@/lib/kept';
import { useForeground } from '@/lib/useForeground';
import { useLater } from '@/lib/useLater';
import { currentConnectivity, isOnline } from '@/platform/connectivity';
import { quietly } from '@/platform/quietly';
import { LocalStore } from '@/platform/stores';
import { getString } from '@/texts/today';
import { AppColors, facesOf, scale, verticalScale } from '@/theme';

interface Reminder {
  type?: string;
  description?: string;
  /** How much of her day was done, under either name. */
  status_id?: Num;
  status_code?: Num;
}

/** Where a reminder of the activities leads, from Sunday on. */
const names = ['Veduva Satsang', 'Veduva Samvad', 'Story', 'Biography', 'Puzzle', 'Prayer', 'Shloka-Duzir'];

const animationOf = ({ type, status_id, status_code }: Reminder) => {
  if (type === 'text_module') return 'baby_calling_module';
  const status = Number(status_id ?? status_code);
  if (status === 1) return 'baby_calling_none';
  return status === 3 ? 'baby_calling_some' : 'baby_calling_all';
};

/** The reminder that she has pressed; offline it waits. */
async function pressedReminder(): Promise<Reminder | null> {
  const pressed = await LocalStore.get(SharedKeys.text_local_noti);
  if (!pressed || !isOnline(await currentConnectivity())) return null;
  const { data } = (JSON.parse(pressed) ?? {}) as { data?: Reminder };
  return data ?? null;
}

/** Looks for a pressed reminder when the page shows and when she returns to the app. */
function usePressedReminder(onFound: (reminder: Reminder) => void) {
  const isFocused = useIsFocused();
  const look = async () => {
    const reminder = await quietly(pressedReminder);
    if (reminder) onFound(reminder);
  };
  const shown = useEffectEvent(look);
  useEffect(() => {
    if (isFocused) void shown();
  }, [isFocused]);
  useForeground(look, isFocused);
}

interface Props {
  language: Language;
  /** How the page opens its activities. */
  opening?: OpenOptions;
  /** She has answered a reminder that names no activity. */
  onAnswered?(): void;
}

/** Shows the reminder that she pressed again, with the way to the activity that it spoke of. */
export function BabyCalling({ language, opening, onAnswered }: Props) {
  const sheet = useRef<BottomSheetRef>(null);
  const [reminder, setReminder] = useState<Reminder>({});
  const later = useLater();
  usePressedReminder((found) => {
    setReminder(found);
    later(500, () => {
      // A page that has gone meanwhile leaves the reminder to the one that takes its place.
      if (!sheet.current) return;
      sheet.current.show();
      void keep(SharedKeys.text_local_noti, '');
    });
  });

  const isActivity = reminder.type === 'text_module';
  const answer = () => {
    const activity = isActivity && activityOfWeekday(new Date());
    sheet.current?.close();
    if (activity) void openFromDay(activity, opening);
    else onAnswered?.();
  };
  const { w400, w700 } = facesOf(language);

  const title = isActivity ? names[new Date().getDay()]! : 'Baby Calling';
  return (
    <BottomSheetNew label={title} ref={sheet} height={verticalScale(385)} radius={24}>
      <View style={styles.content}>
        <NamedAnimation name={animationOf(reminder)} autoPlay loop style={styles.animation} />
        <Text role="heading" style={[styles.title, { fontFamily: w700 }]}>
          {title}
        </Text>
        <Text style={[styles.message, { fontFamily: w400 }]}>{reminder.description}</Text>
        <GradientButton
          title={getString(language, isActivity ? 'baby_calling_begin' : 'baby_calling_answer')}
          textStyle={{ fontFamily: w700 }}
          onPress={() => void whenOnline(answer)}
        />
      </View>
    </BottomSheetNew>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: scale(24), paddingTop: verticalScale(20) },
  animation: { width: scale(200), height: scale(180) },
  title: { marginTop: verticalScale(10), fontSize: scale(20), color: AppColors.DEEP_PINK },
  message: {
    marginVertical: verticalScale(10),
    fontSize: scale(15),
    lineHeight: scale(23),
    textAlign: 'center',
    color: AppColors.textColorS,
  },
});
