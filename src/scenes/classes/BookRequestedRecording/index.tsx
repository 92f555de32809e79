import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { GradientButton } from '@/components/GradientButton';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/routes';
import { whenOnline } from '@/core/whenOnline';
import { addDays, localDay, type Day } from '@/domain/day';
import { asLanguage, LANGUAGES } from '@/domain/language';
import { Unready } from '@/features/content/Unready';
import { LanguageChips } from '@/features/workshops/LanguageChips';
import { osName } from '@/platform/device';
import { vibrate } from '@/platform/vibration';
import { AppColors, AppFonts, height_layout, lifted, scale } from '@/theme';

import { useBooking } from './useBooking';
import { NOW, useSlots } from './useSlots';

const names = ['Today', 'Tomorrow', ''];

/** She books the time at which she watches the recorded workshop, or watches it at once. */
export default function BookRequestedRecording({ navigation, route }: ScreenProps<'BookRequestedRecording'>) {
  const { recordedEvent, user_lang } = route.params ?? {};
  const [today] = useState(() => localDay(new Date()));
  const [time, setTime] = useState('');
  const slots = useSlots(recordedEvent?.event_key, today, () => setTime(''));
  const { shownDay, isAsking } = slots;
  const [language, setLanguage] = useState(user_lang ? asLanguage(user_lang) : null);
  const { busy, watchNow, book } = useBooking(navigation, route.params);
  useEffect(() => void analyticsForScreen('recorded_event_book', 'recorded_event_book', osName), []);

  const chooseDay = (day: Day) => {
    vibrate();
    slots.choose(day);
  };
  const submit = () =>
    whenOnline(() => {
      if (!language) return fireSnackbar('Please choose language');
      // While another day's times are on their way, the chosen one is of the day before.
      if (!time || isAsking) return fireSnackbar('Please choose time slot');
      return time === NOW ? watchNow(language) : book(shownDay, time, language);
    });

  return (
    <SafeAreaView edges={['top', 'left', 'right', 'bottom']} style={styles.page}>
      <ToolBarNew titleName="Slot Booking" onLeftImagePress={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        {!!recordedEvent?.large_image && (
          <Image source={{ uri: recordedEvent.large_image }} style={styles.banner} resizeMode="cover" />
        )}
        <View style={styles.card}>
          <Text style={styles.heading} role="heading">
            Choose your prefered date
          </Text>
          <View style={styles.days} role="radiogroup">
            {names.map((name, ahead) => {
              const day = addDays(today, ahead);
              return (
                <DayCard
                  key={day}
                  day={day}
                  name={name}
                  isChosen={day === shownDay}
                  onPress={() => chooseDay(day)}
                />
              );
            })}
          </View>
        </View>
        {!user_lang && (
          <View style={styles.languages}>
            <LanguageChips languages={[...LANGUAGES]} chosen={language} onChoose={setLanguage} />
          </View>
        )}
        {slots.state === 'failed' && <Unready of={slots} isSection />}
        {!isAsking && slots.value && (
          <>
            <Text style={[styles.heading, styles.slotHeading]} role="heading">
              AVAILABLE SLOT
            </Text>
            <Text style={styles.hint}>(choose any one)</Text>
            <View style={styles.slots} role="radiogroup">
              {slots.value.times.map((slot) => (
                <Pressable
                  key={slot}
                  role="radio"
                  aria-checked={slot === time}
                  style={[styles.slot, slot === time && styles.slotChosen]}
                  onPress={() => setTime(slot)}
                >
                  <Text style={[styles.slotText, slot === time && styles.slotTextChosen]}>{slot}</Text>
                </Pressable>
              ))}
            </View>
          </>
        )}
      </ScrollView>
      <View style={styles.footer}>
        <GradientButton title="SUBMIT" style={styles.submit} onPress={() => void submit()} />
      </View>
      <Loader isLoading={isAsking || busy} />
    </SafeAreaView>
  );
}

interface DayCardProps {
  day: Day;
  name: string;
  isChosen: boolean;
  onPress(): void;
}

function DayCard({ day, name, isChosen, onPress }: DayCardProps) {
  const date = dayjs(`${day}T12:00:00`);
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      style={[styles.day, isChosen && styles.dayChosen]}
      onPress={onPress}
    >
      <Text style={styles.dayName}>{name || ' '}</Text>
      <Text style={[styles.date, isChosen && styles.dateChosen]}>{date.format('DD')}</Text>
      <Text style={styles.dayName}>{date.format('dddd')}</Text>
    </Pressable>
  );
}

const { FONT_FAMILY_EN_400: regular, FONT_FAMILY_EN_500: medium, FONT_FAMILY_EN_700: bold } = AppFonts;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.WHITE },
  content: { paddingBottom: 24 },
  banner: { width: '100%', height: height_layout(28) },
  card: {
    margin: scale(16),
    marginBottom: 0,
    padding: scale(14),
    borderRadius: 18,
    backgroundColor: AppColors.white_pure,
    ...lifted(2),
  },
  heading: { fontFamily: medium, fontSize: scale(15), color: AppColors.headerColorP },
  languages: { marginHorizontal: scale(16) },
  days: { flexDirection: 'row', gap: 10, marginTop: 12 },
  day: {
    flex: 1,
    alignItems: 'center',
    gap: 2,
    paddingVertical: 10,
    borderWidth: 1.5,
    borderColor: AppColors.NEW_WHITE,
    borderRadius: 14,
    backgroundColor: AppColors.NEW_WHITE,
  },
  dayChosen: { borderColor: AppColors.THEME_PINK, backgroundColor: AppColors.white_pure },
  dayName: { fontFamily: regular, fontSize: scale(11), color: AppColors.LIGHT_GRAY },
  date: { fontFamily: medium, fontSize: scale(22), color: AppColors.DARL_GRAY },
  dateChosen: { fontFamily: bold, color: AppColors.THEME_PINK },
  slotHeading: { marginTop: 22, marginHorizontal: scale(16) },
  hint: {
    marginHorizontal: scale(16),
    fontFamily: regular,
    fontSize: scale(12),
    color: AppColors.LIGHT_GRAY,
  },
  slots: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 10,
    marginTop: 12,
    marginHorizontal: scale(16),
  },
  slot: {
    width: '48.5%',
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: AppColors.VERY_LIGHT_GRAY,
    borderRadius: 14,
    backgroundColor: AppColors.white_pure,
  },
  slotChosen: { borderColor: AppColors.THEME_PINK, backgroundColor: AppColors.THEME_PINK },
  slotText: { fontFamily: regular, fontSize: scale(14), color: AppColors.DARL_GRAY },
  slotTextChosen: { fontFamily: medium, color: AppColors.white_pure },
  footer: { paddingVertical: 10, backgroundColor: AppColors.white_pure, ...lifted(6) },
  submit: { minHeight: 44, justifyContent: 'center', marginTop: 0, marginBottom: 0 },
});
