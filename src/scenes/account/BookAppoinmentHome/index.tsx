/*
 * Books an appointment with her agent, or gives an existing one another time. The outer component
 * waits for her own info and reads from the route which of the two is meant; the inner one does
 * the booking. All booking state lives in useBooking: a picked day loads its slots, a chosen slot
 * is remembered by its time, and the button sends the day and the slot together. After a success
 * the hook calls back and the screen is left.
 */
import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { ToolBarMain } from '@/components/bars/ToolBarMain';
import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Loader } from '@/components/overlays/Loader';
import { Text } from '@/components/Text';
import { leave } from '@/core/navigation/navHelpers';
import type { ScreenProps } from '@/core/navigation/routes';
import { whenOnline } from '@/core/whenOnline';
import { showDay } from '@/domain/day';
import type { Num } from '@/domain/records/envelope';
import type { UserInfo } from '@/domain/records/user';
import { Unready } from '@/features/content/Unready';
import { useLanguage } from '@/lib/language';
import { getString } from '@/texts/profile';
import { AppColors, AppFonts } from '@/theme';
import { AccountProfileStyle } from '@/theme/sheets/AccountProfileStyle';

import { DateSheet } from './DateSheet';
import { TextInputRoundTouchable } from './TextInputRoundTouchable';
import { useBooking } from './useBooking';
import { AgentCard } from '../shared/AgentCard';
import { Page } from '../shared/Page';
import { useOwnInfo } from '../shared/useOwnInfo';

/** A new appointment with her referral agent, or another time for one that she has. */
export default function BookAppoinmentHome({ navigation, route }: ScreenProps<'BookAppoinmentHome'>) {
  const info = useOwnInfo();
  // The route may come without params, as for a new appointment; the key then falls back to an
  // empty string.
  const { isFromScreen, user_appointment_key = '' } = route.params ?? {};
  // Only this word, which the history screen sends along with the key, makes it a move. A key
  // without it is not used.
  const isMove = isFromScreen === 'schedule';
  const back = () => navigation.goBack();
  return (
    <Page
      name="appoinment_home"
      toolbar={
        <ToolBarMain titleName="book appoinment" leftImage={pictures.ic_back} onLeftImagePress={back} />
      }
    >
      <Unready of={info} />
      {info.value && (
        <Booking
          info={info.value}
          moved={isMove ? user_appointment_key : null}
          onBooked={() => leave(navigation, route)}
        />
      )}
    </Page>
  );
}

/**
 * Rendered only once info has a value, so the inner component needn't handle a user who is still
 * being loaded.
 */
interface BookingProps {
  info: UserInfo;
  /** The appointment that gets another time. */
  moved: Num | null;
  /**
   * Called by useBooking 300 ms after the server has accepted, not at the press.
   */
  onBooked(): void;
}

/**
 * Kept apart from the screen so that useBooking starts only when her info is there and its keys
 * can be read from it.
 */
function Booking({ info, moved, onBooked }: BookingProps) {
  const language = useLanguage();
  // She may have no agent: the heading is then left out, the card gets undefined for its texts,
  // and the booking gets an empty agent key.
  const agent = info.agent_info;
  // The sheet is opened through this ref by the date field and closes itself.
  const sheet = useRef<BottomSheetRef>(null);
  // The hook takes an empty string for a new appointment where the props use null, so null is
  // turned into it here. The props keep null because the button's words depend on it: "Book now"
  // for null, "Re-schedule now" otherwise.
  const { date, slots, loaded, chosen, busy, choose, pickDate, book } = useBooking({
    userKey: info.user_key,
    agentKey: agent?.agent_key ?? '',
    moved: moved ?? '',
    onBooked,
  });

  // The page grows in steps. Before a day is picked the slots aren't asked for, so Unready is held
  // back until date is set; otherwise it would speak of a request that was never made. The radio
  // group appears only with at least one slot. The date field does nothing while a call is
  // running, so the day can't be changed through the sheet under a booking that is being sent.
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        {!!agent?.hospital_name && (
          <Text style={AccountProfileStyle.basicInfoText} role="heading">
            {agent.hospital_name}
          </Text>
        )}
        <AgentCard
          picture={agent?.logo_name}
          name={agent?.full_name}
          lines={[{ text: agent?.designation }, { icon: 'clock', text: agent?.general_working_hours }]}
        />
        <View style={styles.divider} />
        <Text style={AccountProfileStyle.chooseBookDateText} role="heading">
          SCHEDULE YOUR APPOINMENT
        </Text>
        <TextInputRoundTouchable
          placeHolder="select date"
          value={showDay(date, 'DD-MM-YYYY')}
          onPress={() => !busy && void whenOnline(() => sheet.current?.show())}
        />
        {!!date && <Unready isSection of={loaded} empty={getString(language, 'no_slots')} />}
        {slots.length > 0 && (
          <>
            <Text style={styles.slotsHead} role="heading">
              AVAILABLE SLOTS
            </Text>
            <Text style={styles.hint}>(select any one)</Text>
            <View style={styles.slots} role="radiogroup">
              {slots.map((slot, place) => (
                <Slot
                  key={slot.appointment_key ?? place}
                  time={slot.appointment_time ?? ''}
                  isChosen={slot === chosen}
                  onPress={() => choose(slot)}
                />
              ))}
            </View>
          </>
        )}
      </ScrollView>
      <View style={styles.bar}>
        <Pressable
          role="button"
          onPress={book}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Text style={styles.label}>{moved === null ? 'Book now' : 'Re-schedule now'}</Text>
        </Pressable>
      </View>
      <DateSheet ref={sheet} picked={date} onPick={pickDate} />
      <Loader isLoading={busy} />
    </>
  );
}

/**
 * Holds no choice itself. The parent compares each slot by identity with chosen, which works
 * because the hook finds chosen in the very same slots array. When another day is loaded, chosen
 * is looked up again by its time: a chosen "10:00" stays marked if the new day has a "10:00" too,
 * else no slot is marked and the button asks for a choice.
 */
const Slot = ({ time, isChosen, onPress }: { time: string; isChosen: boolean; onPress(): void }) => (
  <Pressable
    role="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.slot, isChosen && AccountProfileStyle.selectedTimeButton]}
  >
    <Text
      style={[AccountProfileStyle.timeButtonText, isChosen && AccountProfileStyle.selectedTimeButtonText]}
    >
      {time}
    </Text>
  </Pressable>
);

/**
 * Three slots of 31% make 93% of the row and leave the other 7% for the two gaps of 10, so a
 * fourth wraps. At a width of 320 the gaps need 20 and have about 22.
 */
const styles = StyleSheet.create({
  content: { padding: 20, paddingBottom: 32 },
  divider: { height: 1, marginVertical: 24, backgroundColor: AppColors.OFF_WHITE },
  slotsHead: { ...StyleSheet.flatten(AccountProfileStyle.chooseBookDateText), marginTop: 28, fontSize: 15 },
  hint: {
    marginTop: 2,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 13,
    color: AppColors.LIGHT_GRAY,
  },
  slots: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10, marginTop: 14 },
  slot: {
    width: '31%',
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: AppColors.VERY_LIGHT_GRAY,
    borderRadius: 12,
    backgroundColor: AppColors.white_pure,
  },
  bar: { alignItems: 'center', paddingVertical: 12 },
  button: {
    width: '55%',
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: AppColors.THEME_PINK,
  },
  pressed: { opacity: 0.8 },
  label: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 16, color: AppColors.white_pure },
});
