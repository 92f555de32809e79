/*
 * Draws the bottom sheet in which she picks a doctor, a day and a time for an appointment. It
 * stores none of these itself: the parent passes in the choice, and each control hands back just
 * its changed part through choose, which the parent merges and sends down again. Saving therefore
 * carries no data and only calls onSave. The doctor list is a separate component that keeps one
 * thing of its own, whether it is unfolded.
 */
import { useState, type Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { GradientButton } from '@/components/GradientButton';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Text } from '@/components/Text';
import { showDay } from '@/domain/day';
import type { Doctor } from '@/domain/records/healthHub';
import { MomentInput } from '@/platform/MomentInput';
import { AppColors } from '@/theme';

import { momentOf, pickedDay, pickedTime, type Choice } from './choice';
import { sheet } from './sheet';
import { useHubTexts } from './useHubTexts';

interface Props {
  /**
   * An ordinary prop, passed on to BottomSheetNew, so the parent that holds the ref shows and
   * closes the sheet.
   */
  ref: Ref<BottomSheetRef>;
  title: string;
  doctors: Doctor[];
  choice: Choice;
  /**
   * Takes a part, not a whole Choice: picking a time sends { time } and leaves doctor, day and
   * note as they are.
   */
  choose: (part: Partial<Choice>) => void;
  onSave: () => void;
}

/** With whom and when: for a new appointment, and for one that she moves. */
export function AppointmentSheet({ ref, title, doctors, choice, choose, onSave }: Props) {
  const { say, faces } = useHubTexts();
  // The initializer runs once per mount, so every render hands the date picker the same lower
  // limit instead of a new Date object.
  const [now] = useState(() => new Date());
  const text = [sheet.text, { fontFamily: faces.regular }];
  // The day gets "T00:00" because a bare date string is read as UTC midnight, which west of
  // Greenwich falls on the day before. The time picker needs a full moment even while no day is
  // chosen, so 2000-01-01 stands in: "09:30:00" becomes 09:30 on that day, and pickedTime takes
  // only the time back out. The button then shows "09:30", the first five characters; an empty
  // time falls through to the label.
  return (
    <BottomSheetNew label={title} ref={ref} height={430} radius={24}>
      <View style={styles.content}>
        <Text role="heading" style={[sheet.heading, { fontFamily: faces.bold }]}>
          {title}
        </Text>
        <DoctorChoice doctors={doctors} chosen={choice.doctor} choose={choose} />
        <View style={sheet.row}>
          <MomentInput
            mode="date"
            label={say('date')}
            value={choice.day ? new Date(`${choice.day}T00:00`) : null}
            minimumDate={now}
            onPick={(moment) => choose(pickedDay(moment))}
            style={[sheet.box, styles.half]}
          >
            <LineIcon name="calendar" size={18} color={AppColors.THEME_PINK} />
            <Text style={text}>{showDay(choice.day, 'DD-MM-YYYY') || say('date')}</Text>
          </MomentInput>
          <MomentInput
            mode="time"
            label={say('time')}
            value={momentOf({ ...choice, day: choice.day || '2000-01-01' })}
            onPick={(moment) => choose(pickedTime(moment))}
            style={[sheet.box, styles.half]}
          >
            <LineIcon name="clock" size={18} color={AppColors.THEME_PINK} />
            <Text style={text}>{choice.time.slice(0, 5) || say('time')}</Text>
          </MomentInput>
        </View>
        <GradientButton title={say('save')} textStyle={{ fontFamily: faces.bold }} onPress={onSave} />
      </View>
    </BottomSheetNew>
  );
}

interface DoctorChoiceProps {
  doctors: Doctor[];
  chosen: Choice['doctor'];
  choose: Props['choose'];
}

function DoctorChoice({ doctors, chosen, choose }: DoctorChoiceProps) {
  const { say, faces } = useHubTexts();
  const [isOpen, setOpen] = useState(false);
  const text = [sheet.text, styles.name, { fontFamily: faces.regular }];
  // Stays undefined while nobody is chosen or the chosen key is not in the list; the closed row
  // then shows the "doctor" label.
  const name = doctors.find(({ health_hub_key }) => health_hub_key === chosen)?.doctor_name;
  // Reports the key alone and folds the list; the new name appears once the parent passes the key
  // back as chosen.
  const handleDoctorSelect = (doctor: Doctor) => {
    choose({ doctor: doctor.health_hub_key });
    setOpen(false);
  };
  // Rows are keyed by the doctor's key, with the place in the list as fallback for an empty one.
  // The check mark and aria-checked use the same comparison, so what is seen and what is read
  // aloud agree.
  return (
    <View style={styles.list}>
      <Pressable role="button" aria-expanded={isOpen} style={styles.choice} onPress={() => setOpen(!isOpen)}>
        <Text style={text}>{name ?? say('doctor')}</Text>
        <LineIcon name="down" size={18} color={AppColors.THEME_PINK} />
      </Pressable>
      {isOpen &&
        doctors.map((doctor, place) => (
          <Pressable
            key={doctor.health_hub_key || place}
            role="radio"
            aria-checked={doctor.health_hub_key === chosen}
            style={[styles.choice, styles.option]}
            onPress={() => handleDoctorSelect(doctor)}
          >
            <Text style={text}>{doctor.doctor_name}</Text>
            {doctor.health_hub_key === chosen && (
              <LineIcon name="check" size={18} color={AppColors.THEME_PINK} />
            )}
          </Pressable>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
  half: { flex: 1 },
  list: { borderWidth: 1, borderRadius: 14, borderColor: AppColors.VERY_LIGHT_GRAY },
  choice: { minHeight: 50, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 14 },
  option: { borderTopWidth: 1, borderColor: AppColors.OFF_WHITE },
  name: { flex: 1 },
});
