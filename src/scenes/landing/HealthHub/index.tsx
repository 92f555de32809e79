/*
 * Puts the health hub screen together from two hooks: one loads the doctors, the appointment and
 * the medicine, the other holds the choice that the sheets edit and send. Cards read from the
 * first and open sheets through the second. Three sheets stay mounted below the scrolling content
 * and are shown by ref, all working on the same choice. Saving reloads the hub, and the cards then
 * follow from the new data.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarMainSvgNew } from '@/components/bars/ToolBarMainSvgNew';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/routes';
import { Unready } from '@/features/content/Unready';
import { osName } from '@/platform/device';
import { AppColors } from '@/theme';

import { AppointmentCard } from './AppointmentCard';
import { AppointmentSheet } from './AppointmentSheet';
import { DoctorCard } from './DoctorCard';
import { LinkButton } from './LinkButton';
import { MedicineCard } from './MedicineCard';
import { NoteSheet } from './NoteSheet';
import { sheet } from './sheet';
import { useAppointmentForm } from './useAppointmentForm';
import { useHealthHub } from './useHealthHub';
import { useHubTexts } from './useHubTexts';

/** Her doctors, her next appointment with one of them, and her medicine. */
export default function HealthHubdashborad({ navigation }: ScreenProps<'HealthHubdashborad'>) {
  const hub = useHealthHub();
  // Comes after useHealthHub because it needs that hook's appointment, to prefill the sheets, and
  // its reload, to fetch the hub again after saving.
  const form = useAppointmentForm(hub);
  const { say, faces } = useHubTexts();
  // The empty list makes this run once per mount. The void keeps the effect from returning the
  // call's result, since React accepts only a cleanup function or undefined there.
  useEffect(() => void analyticsForScreen('Health_Hub_Dashboard', 'Health_Hub_Dashboard', osName), []);

  const { doctors, appointment } = hub;
  // The first two refs belong to two copies of the same sheet, which differ in title and in what
  // saving does; the third is for the note.
  const { choice, choose, AppointmentDetails, AppointmentEdit, addNote } = form;
  const heading = [sheet.heading, styles.heading, { fontFamily: faces.bold }];
  // The forms for doctors and medicine and the list of past appointments are still to come.
  const openLater = () => fireSnackbar(say('soon'));

  // The appointment's doctor is looked up among all doctors, not just the visible ones, so he is
  // found while his own card is still folded away. The "no doctors" text waits for the ready
  // state; otherwise it would show during loading and after a failure, when the list is empty as
  // well. The link for more goes away once every doctor is visible. The edit sheet and the note
  // sheet both save through form.change, as a note is sent along with the whole appointment.
  return (
    <SafeAreaView style={styles.page}>
      <ToolBarMainSvgNew
        titleName={say('title')}
        leftImage={pictures.arrow_left}
        onLeftImagePress={() => navigation.goBack()}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" style={heading}>
          {say('appointment')}
        </Text>
        <AppointmentCard
          appointment={appointment}
          doctor={doctors.find(({ health_hub_key }) => health_hub_key === appointment?.health_hub_key)}
          isOffline={hub.loaded.failure?.why === 'offline'}
          isDisabled={hub.isCardDisabled}
          onBook={form.enableCard}
          onChange={form.enableEditCard}
          onNote={form.enableNoteCard}
          onHistory={openLater}
        />
        <Text role="heading" style={heading}>
          {say('medicine')}
        </Text>
        <MedicineCard medicine={hub.medicine} onAdd={openLater} />
        <Text role="heading" style={heading}>
          {say('doctors')}
        </Text>
        {hub.visible.map((doctor, place) => (
          <DoctorCard
            key={doctor.health_hub_key || place}
            doctor={doctor}
            onDelete={() => void hub.deleteDoctor(doctor.health_hub_key)}
            onEdit={openLater}
          />
        ))}
        {hub.loaded.state === 'failed' && <Unready of={hub.loaded} isSection />}
        {hub.loaded.state === 'ready' && doctors.length === 0 && (
          <Text style={[sheet.text, { fontFamily: faces.regular }]}>{say('no_doctors')}</Text>
        )}
        {hub.visible.length < doctors.length && <LinkButton label={say('more')} onPress={hub.showMore} />}
      </ScrollView>
      <AppointmentSheet
        ref={AppointmentDetails}
        title={say('book')}
        {...{ doctors, choice, choose }}
        onSave={() => void form.book()}
      />
      <AppointmentSheet
        ref={AppointmentEdit}
        title={say('change_title')}
        {...{ doctors, choice, choose }}
        onSave={() => void form.change()}
      />
      <NoteSheet
        ref={addNote}
        note={choice.note}
        onType={(note) => choose({ note })}
        onSave={() => void form.change()}
      />
      <Loader isLoading={hub.loaded.state === 'loading'} />
    </SafeAreaView>
  );
}

/**
 * The larger bottom padding leaves room below the last card when she scrolls to the end.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white_pure },
  content: { gap: 12, padding: 16, paddingBottom: 40 },
  heading: { marginTop: 8 },
});
