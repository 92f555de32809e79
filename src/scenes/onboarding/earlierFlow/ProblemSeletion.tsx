/*
 * Shows a list of problems that depends on the status, and enters the app as a guest once at least
 * one is picked. The guest state begins as the stored answers and is what both the list and
 * enterAsGuest use. The status sheet works on a separate choice, which reaches the guest only when
 * changeStatus finds it complete. Until then the list behind the sheet stays as it was.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { GradientButton } from '@/components/GradientButton';
import { ShakeableView, type ShakeableRef } from '@/components/motion/ShakeableView';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Loader } from '@/components/overlays/Loader';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import { keep } from '@/lib/kept';
import { getString, type EarlierText } from '@/texts/earlierOnboarding';
import { AppColors, facesOf, height_layout, lifted } from '@/theme';
import { LanguageStyle } from '@/theme/sheets/LanguageStyle';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import { knownPregnancy } from './shared/lmpLimits';
import { StatusCards } from './shared/StatusCards';
import { useGuestRegistration } from './shared/useGuestRegistration';
import { completeAnswers, useStatusChoice } from './shared/useStatusChoice';
import { useStoredAnswers, type StoredAnswers } from './shared/useStoredAnswers';

/**
 * Only "planner" gets the planning list; every other value, an empty one included, gets the
 * pregnancy list. The numbers name texts and are not positions: in the pregnancy list the seventh
 * chip is problem_item_preg_11 and the ninth is problem_item_preg_7.
 */
const problemsOf = (userType: string): EarlierText[] =>
  userType === 'planner'
    ? ([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12] as const).map((n) => `problem_item_plan_${n}` as const)
    : ([1, 2, 3, 4, 5, 6, 11, 8, 7, 9, 10, 12] as const).map((n) => `problem_item_preg_${n}` as const);

/**
 * Used as the sheet's label, as its heading, and as the spoken name of the pill while no status is
 * known.
 */
const sheetTitle = 'CHANGE PREGNANCY STATUS';

/** A visitor names what troubles her, and enters as a guest. Her picks only open the way: nobody is told them. */
export default function ProblemSeletion() {
  // The split lets Problems start its state from answers that are already there. useState reads
  // its argument on the first render only, so starting it before they arrived would leave the
  // guest empty.
  const stored = useStoredAnswers();
  return stored && <Problems stored={stored} />;
}

function Problems({ stored }: { stored: StoredAnswers }) {
  // A working copy of the stored answers. Later changes are made here, and enterAsGuest receives
  // this copy, so it does not depend on the store being read again.
  const [guest, setGuest] = useState(stored);
  const [selected, setSelected] = useState<EarlierText[]>([]);
  const { busy, enterAsGuest } = useGuestRegistration();
  // Starts from the stored status, so the sheet opens with the present one as its preset.
  const choice = useStatusChoice({
    preset: stored.user_type,
    // The status is written through this callback, which is why changeStatus below writes only the
    // date.
    onStatus: (status) => keep(AppKeys.selected_pregnancy_status, status),
  });
  // Reaches the white card from the grey button: with nothing picked, a press shakes the list and
  // does not enter.
  const card = useRef<ShakeableRef>(null);
  const statusSheet = useRef<BottomSheetRef>(null);
  const { language, user_type } = guest;
  const { w300, w500 } = facesOf(language);

  // Picks are held as text keys in the order they were tapped. A second tap removes the key, so
  // none is held twice.
  const toggle = (problem: EarlierText) =>
    setSelected(
      selected.includes(problem) ? selected.filter((each) => each !== problem) : [...selected, problem],
    );

  // Applies the sheet's choice to the page. If completeAnswers gives nothing back, it returns
  // early: the sheet stays open, and the guest and the picks are untouched.
  const changeStatus = () => {
    const answers = completeAnswers(language, choice.status, choice.lmp);
    if (!answers) return;
    // Not awaited, since the new date also goes into the guest state just below, and that is what
    // the registration is given.
    void keep(AppKeys.lmpDate, answers.lmp_date);
    setGuest({ ...guest, ...answers });
    // The two lists have different keys. A pick left over from the old list would match no chip,
    // yet would still count in selected.length and keep the active button on show.
    setSelected([]);
    statusSheet.current?.close();
  };

  return (
    <SafeAreaView style={LanguageStyle.containerView}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <StatusPill userType={user_type} onPress={() => void whenOnline(() => statusSheet.current?.show())} />
        <ShakeableView ref={card} style={[LanguageStyle.mainBackWhiteView, styles.card]}>
          <Text
            style={[LanguageStyle.languageSelectionText, styles.centred, { fontFamily: w500 }]}
            role="heading"
          >
            {getString(language, 'problem_main_text')}
          </Text>
          <Text style={[LanguageStyle.problemSubText, styles.centred, { fontFamily: w300 }]}>
            {getString(language, 'problem_sub_text')}
          </Text>
          <View style={[LanguageStyle.problemContainer, styles.chips]}>
            {problemsOf(user_type).map((problem) => (
              <Chip
                key={problem}
                label={getString(language, problem)}
                fontFamily={w300}
                isSelected={selected.includes(problem)}
                onPress={() => toggle(problem)}
              />
            ))}
          </View>
        </ShakeableView>
        {selected.length > 0 ? (
          <GradientButton title="Get Solutions" onPress={() => enterAsGuest(guest)} />
        ) : (
          <Pressable
            role="button"
            style={[LanguageStyle.lanSubmitButton, styles.idle]}
            onPress={() => card.current?.startShake()}
          >
            <Text style={[LanguageStyle.lanSubmitButtonText, styles.idleText]}>Get Solutions</Text>
          </Pressable>
        )}
      </ScrollView>
      <BottomSheetNew
        ref={statusSheet}
        label={sheetTitle}
        height={height_layout(70)}
        onRequestClose={() => statusSheet.current?.close()}
      >
        <View style={LanguageStyle.underLine} />
        <Text style={LoginStyle.changePregStatusSheetHeadText} role="heading">
          {sheetTitle}
        </Text>
        <View style={styles.cards}>
          <StatusCards language={language} choice={choice} limits={knownPregnancy} />
        </View>
        <GradientButton title="Okay" onPress={() => void whenOnline(changeStatus)} />
      </BottomSheetNew>
      <Loader isLoading={busy} />
    </SafeAreaView>
  );
}

function StatusPill({ userType, onPress }: { userType: string; onPress(): void }) {
  // An empty userType passes through as an empty label: no text is drawn, and the pill is
  // announced by the sheet's title. With a value, "planner" gives PLANNER and anything else gives
  // PREGNANT.
  const label = userType && (userType === 'planner' ? 'PLANNER' : 'PREGNANT');
  return (
    <Pressable role="button" aria-label={label || sheetTitle} style={styles.pillPlace} onPress={onPress}>
      <LinearGradient colors={[AppColors.LinerFirst, AppColors.LinerSecound]} style={styles.pill}>
        {!!label && <Text style={LanguageStyle.lanSubmitButtonText}>{label}</Text>}
        <Image source={pictures.ic_arrow_problem} style={styles.arrow} />
      </LinearGradient>
    </Pressable>
  );
}

interface ChipProps {
  label: string;
  fontFamily: string;
  isSelected: boolean;
  onPress(): void;
}

/**
 * Selection swaps the whole container style, while the text keeps its base style and takes the
 * white colour on top. The local chip style comes last, so its minimum size and margin hold in
 * both states.
 */
function Chip({ label, fontFamily, isSelected, onPress }: ChipProps) {
  const { problemItemContainer, problemItemContainerSelected, problemItemText } = LanguageStyle;
  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      style={[isSelected ? problemItemContainerSelected : problemItemContainer, styles.chip]}
      onPress={onPress}
    >
      <Text style={[problemItemText, { fontFamily }, isSelected && styles.selectedText]}>{label}</Text>
    </Pressable>
  );
}

/**
 * These entries stand last in their style arrays, so they win over the shared sheets. The idle
 * button, for example, keeps the shape of lanSubmitButton but takes its grey background and a lift
 * of 0 from here.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 15 },
  pillPlace: { alignSelf: 'flex-start' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 44,
    paddingHorizontal: 16,
    borderRadius: 25,
  },
  arrow: { width: 17, height: 17 },
  card: { marginTop: height_layout(3), marginBottom: 5, paddingTop: 25 },
  centred: { textAlign: 'center' },
  chips: { marginVertical: 25 },
  chip: { minWidth: 44, minHeight: 44, margin: 5 },
  selectedText: { color: AppColors.WHITE },
  idle: { alignSelf: 'center', minHeight: 44, backgroundColor: '#D6D6D6CC', ...lifted(0) },
  idleText: { color: '#7D7D7D' },
  cards: { marginTop: 25, paddingHorizontal: 20 },
});
