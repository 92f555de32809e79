/*
 * Lets the user switch between pregnant and planner, shows the matching offers, and sends her LMP
 * from a sheet. useSentStatus keeps two values apart: the status on the screen and the one the
 * server last confirmed. A tap changes the first at once and sends it after a short delay. When a
 * date is submitted, makeSure is handed to send as its before step, so that an unconfirmed status
 * is sent again ahead of the date. All status calls share one inTurn queue.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { changePregnancyStatus } from '@/api';
import { pictures } from '@/assets/pictures';
import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { PinkButton } from '@/components/PinkButton';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import { request, unlessAnswered } from '@/core/useAnswer';
import { whenOnline } from '@/core/whenOnline';
import type { Day } from '@/domain/day';
import type { Language } from '@/domain/language';
import type { Status } from '@/domain/pregnancy';
import type { Token } from '@/domain/records/token';
import { LmpSheet } from '@/features/programme/LmpSheet';
import { inTurn } from '@/lib/inTurn';
import { useStoredLanguage } from '@/lib/language';
import { useLater } from '@/lib/useLater';
import { osName } from '@/platform/device';
import { vibrate } from '@/platform/vibration';
import { getString, type EarlierText } from '@/texts/earlierOnboarding';
import { OVER_NINE_MONTHS } from '@/texts/messages';
import { AppColors, facesOf, lifted, width_layout } from '@/theme';
import { LanguageStyle } from '@/theme/sheets/LanguageStyle';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import { withinNineMonths } from './shared/lmpLimits';
import { useLmpChange } from './shared/useLmpChange';

/**
 * The order matters: offersOf pairs each icon with a numbered text by its position, so moving one
 * here puts it beside another sentence.
 */
const icons = [
  'c_activity',
  'c_yoga_class',
  'c_weekly_class',
  'c_daily_activity',
  'c_councelling',
  'c_pnbook',
] as const;

/**
 * Text keys count from 1. A pregnant user gets six offers, pregnancy_status_pregnant_1 to
 * pregnancy_status_pregnant_6; a planner gets a seventh, pregnancy_status_planner_7, which shows
 * c_daily_activity a second time. The list is therefore keyed by text and not by icon.
 */
const offersOf = (status: Status) =>
  (status === 'planner' ? [...icons, 'c_daily_activity' as const] : icons).map((icon, index) => ({
    icon,
    text: `pregnancy_status_${status}_${index + 1}` as EarlierText,
  }));

/** Her status goes to the server whenever she picks one; "pregnant" stands at first, and is sent too. */
function useSentStatus() {
  const [status, setStatus] = useState<Status>('pregnant');
  // The status last confirmed by the server, or undefined when none is. It is a ref because
  // nothing on the screen shows it, and because makeSure needs the value at the time it runs, not
  // the one from an earlier render.
  const taken = useRef<Status>(undefined);
  const later = useLater();

  // In turn, so that the server ends on her last choice.
  const tell = (next: Status, token: Token) =>
    inTurn('status', async () => {
      const answer = await changePregnancyStatus(next, token);
      // Only a 200 counts as confirmed. Another status code clears the note, so makeSure will send
      // again even if an earlier choice had been accepted.
      taken.current = answer.status === 200 ? next : undefined;
      return answer;
    });

  const sendSoon = (next: Status) =>
    later(300, async () => {
      // The result itself is not needed here, hence the mapper to null; only the failure is read,
      // and its message is undefined after a success.
      const { failure } = await request(
        (token) => tell(next, token),
        () => null,
      );
      fireSnackbar(failure?.message);
    });
  // An effect event can call sendSoon without being a dependency, so the list below stays empty
  // and the first status is sent on mount, not again after each render.
  const opened = useEffectEvent(() => sendSoon('pregnant'));
  useEffect(() => opened(), []);

  const choose = (next: Status) => {
    setStatus(next);
    sendSoon(next);
  };
  /** Her date must not be taken under a status that the server has missed. */
  const makeSure = async (token: Token) => (taken.current === status ? { status: 200 } : tell(status, token));
  // makeSure answers with a ready { status: 200 } and no request when the server already has the
  // shown status. If "pregnant" was confirmed and "planner" is shown, the two differ, so it calls
  // tell('planner'), which waits behind status calls still in the queue.
  return { status, choose, makeSure };
}

/** A newly registered user picks her status, reads what it offers, and gives her LMP. */
export default function PregnancyStatusSelection() {
  const language = useStoredLanguage();
  const { status, choose, makeSure } = useSentStatus();
  const { info, busy, send } = useLmpChange({ say: unlessAnswered });
  const sheet = useRef<BottomSheetRef>(null);
  const later = useLater();
  useEffect(() => void analyticsForScreen('pregstatusscreen', 'pregstatusscreen', osName), []);
  if (!language) return null;
  const { bold, regular } = facesOf(language);

  // The vibration comes with every tap, but the choice changes only when whenOnline runs its
  // callback, so the card and the server call go together.
  const tap = (next: Status) => {
    vibrate();
    void whenOnline(() => choose(next));
  };
  // Closes the sheet first and sends only after a delay of 400. The order puts the start of the
  // request, and with it the busy state behind the Loader, after the sheet has been told to close.
  const submit = (lmp: Day) => {
    vibrate();
    sheet.current?.close();
    later(400, () => send(lmp, { before: makeSure }));
  };

  return (
    <SafeAreaView style={LanguageStyle.containerView}>
      <ScrollView contentContainerStyle={styles.column} showsVerticalScrollIndicator={false}>
        <Text style={[LoginStyle.lmpHeadtext, styles.centred]} role="heading">
          {'"Your Pregnancy Status"'}
        </Text>
        <View
          style={styles.cards}
          role="radiogroup"
          aria-label={getString(language, 'pregnancy_status_head')}
        >
          {(['pregnant', 'planner'] as const).map((each) => (
            <Card
              key={each}
              language={language}
              status={each}
              isChosen={each === status}
              onPress={() => tap(each)}
            />
          ))}
        </View>
        <Text style={[LoginStyle.upperHeadText, styles.centred, { fontFamily: bold }]} role="heading">
          {getString(language, `pregnancy_status_${status}_head_1`)}
        </Text>
        <View style={[LoginStyle.featureContentView, styles.offers]}>
          {offersOf(status).map(({ icon, text }) => (
            <View key={text} style={styles.offer}>
              <Image source={pictures[icon]} style={styles.icon} />
              <Text style={[LoginStyle.contentText, { fontFamily: regular }]}>
                {getString(language, text)}
              </Text>
            </View>
          ))}
        </View>
        <Text style={[LoginStyle.pregnancyStatucBottomText, { fontFamily: bold }]}>
          {getString(language, `pregnancy_status_${status}_head_2`)}
        </Text>
      </ScrollView>
      <View style={styles.bar}>
        <PinkButton
          title="Start"
          style={styles.start}
          onPress={() => void whenOnline(() => later(600, () => sheet.current?.show()))}
        />
      </View>
      <LmpSheet
        ref={sheet}
        {...withinNineMonths}
        language={language}
        texts={{ title: getString(info?.user_lang ?? language, 'lmp_head'), old: OVER_NINE_MONTHS }}
        onSubmit={submit}
      />
      <Loader isLoading={busy} />
    </SafeAreaView>
  );
}

/**
 * The card holds no state of its own: the parent compares its status with the chosen one, which
 * keeps exactly one of the two marked.
 */
interface CardProps {
  language: Language;
  status: Status;
  isChosen: boolean;
  onPress(): void;
}

/**
 * The status serves as a key twice: it names the text, and with "_status_n" added it names the
 * picture. A new status would need entries in both tables.
 */
function Card({ language, status, isChosen, onPress }: CardProps) {
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      style={[LoginStyle.pregnancyTapView, styles.card, isChosen && styles.chosen]}
      onPress={onPress}
    >
      <Image source={pictures[`${status}_status_n`]} resizeMode="contain" style={LoginStyle.pregStatusIcon} />
      <Text
        style={[
          LoginStyle.pregnancyStatusText,
          { fontFamily: facesOf(language).bold },
          isChosen && styles.chosenText,
        ]}
      >
        {getString(language, status)}
      </Text>
    </Pressable>
  );
}

const { THEME_PINK, white_pure } = AppColors;

/**
 * An unchosen card already has a white border of width 2. Choosing it changes the colour and adds
 * the lift, so the content does not shift by the width of a border.
 */
const styles = StyleSheet.create({
  column: { padding: 15, paddingTop: 20 },
  centred: { textAlign: 'center' },
  cards: { flexDirection: 'row', marginVertical: 15 },
  card: {
    flex: 1,
    height: 'auto',
    paddingBottom: 10,
    borderWidth: 2,
    borderColor: white_pure,
    backgroundColor: white_pure,
  },
  chosen: { borderColor: THEME_PINK, ...lifted(8) },
  chosenText: { color: THEME_PINK },
  offers: { gap: 12, borderRadius: 10, backgroundColor: white_pure },
  offer: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 30, height: 30 },
  bar: { alignItems: 'center', padding: 10, backgroundColor: white_pure },
  start: { width: width_layout(32) },
});
