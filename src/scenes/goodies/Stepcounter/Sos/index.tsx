/*
 * Manages the numbers to call for help and sends the alert to them. The list is read from `info`,
 * which the caller owns; useSosNumbers handles adding and deleting, and useSosAlert handles
 * sending. Either of them being busy makes the whole dialog busy. A refused permission opens a
 * second dialog beside the first.
 */
import { StyleSheet, View } from 'react-native';

import { ErrorLine } from '@/components/fields/ErrorLine';
import { PhoneField } from '@/components/fields/PhoneField';
import { IconButton } from '@/components/IconButton';
import { Dialog } from '@/components/overlays/Dialog';
import { PinkButton } from '@/components/PinkButton';
import { Text } from '@/components/Text';
import type { Loaded } from '@/core/useAnswer';
import type { Token } from '@/domain/records/token';
import { mostSosNumbers, type SosNumber, type StepCounterInfo } from '@/domain/walk';
import { Unready } from '@/features/content/Unready';
import { useLanguage } from '@/lib/language';
import { openAppSettings } from '@/platform/ongoing';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, facesOf } from '@/theme';

import { pink, sheet } from '../sheet';
import { useSosAlert } from './useSosAlert';
import { useSosNumbers } from './useSosNumbers';

interface Props {
  visible: boolean;
  token: Token;
  info: Loaded<StepCounterInfo>;
  onClose(): void;
}

/** Whom she calls for help on a walk, and the call itself. */
export function Sos({ visible, token, info, onClose }: Props) {
  const language = useLanguage();
  const entry = useSosNumbers(token, info);
  // onClose serves as the callback for a sent alert, so success closes the dialog, while a failure
  // leaves it open with the reason. The hook runs here and not inside the dialog, so a waiting
  // alert outlives the closing as long as Sos stays mounted.
  const alert = useSosAlert(token, onClose);
  // Empty until the information has arrived, which also keeps the Alert button away: without a
  // number there is nobody to alert.
  const numbers = info.value?.user_sos_number ?? [];
  const { w400 } = facesOf(language);

  // The entry field waits for `info.value`, because before that nobody knows how many numbers
  // exist, and it goes away once mostSosNumbers is reached. For Unready, a failure with no request
  // running is passed on as the state "failed", whatever state `info` itself has.
  return (
    <>
      <Dialog
        visible={visible}
        title="SOS"
        onClose={onClose}
        closesOutside
        busy={entry.busy || alert.busy}
        actions={numbers.length > 0 ? [{ label: 'Alert', onPress: () => void alert.onAlertPress() }] : []}
      >
        {info.value && numbers.length < mostSosNumbers && (
          <View style={styles.entry}>
            <PhoneField
              placeholder="Enter Number"
              country={entry.country}
              number={entry.number}
              onNumber={entry.type}
              onCountry={entry.setCountry}
              onSubmit={() => void entry.addNumber()}
            />
            {!!entry.error && <ErrorLine text={entry.error} fontFamily={w400} />}
            <PinkButton title="Add" style={styles.add} onPress={() => void entry.addNumber()} />
          </View>
        )}
        {numbers.length > 0 && <Numbers numbers={numbers} onDelete={entry.deleteNumber} />}
        <Unready isSection of={info.failure && !info.isAsking ? { ...info, state: 'failed' } : info} />
        {!!alert.unsent && <ErrorLine text={alert.unsent} fontFamily={w400} />}
      </Dialog>
      <PermissionDialog {...alert} />
    </>
  );
}

/**
 * Lists the numbers with a bin each. onDelete gets the whole record and not its index, and the
 * rows change when the caller passes a new list.
 */
function Numbers({ numbers, onDelete }: { numbers: SosNumber[]; onDelete(number: SosNumber): unknown }) {
  const spoken = useSpoken();
  return (
    <View style={[sheet.card, styles.list]}>
      {numbers.map((each, index) => {
        // Code 91 and number 12345 give "+91-12345". The same text goes into the label of the bin,
        // so a screen reader tells which number it deletes.
        const shown = `+${each.country_code}-${each.mobile_number}`;
        return (
          <View key={index} style={[styles.row, index > 0 && styles.divided]}>
            <Text style={styles.number}>{shown}</Text>
            <IconButton
              icon="bin"
              disc={styles.bin}
              label={`${spoken('Delete')} ${shown}`}
              onPress={() => onDelete(each)}
            />
          </View>
        );
      })}
    </View>
  );
}

const smsIsNeeded = 'SMS permission is needed to send alerts. Go to Settings and enable it.';
/**
 * Looked up by the permission and then by the answer, the two fields of a Refusal. A permission
 * added to the requests in useSosAlert needs its two texts here as well.
 */
const reasons = {
  sms: { denied: smsIsNeeded, never_ask_again: smsIsNeeded },
  location: {
    denied: 'Location access is needed to send your position in SOS alerts.',
    never_ask_again:
      'Location permission has been permanently denied or is unavailable. Please enable it from Settings.',
  },
};

/**
 * Takes the result of the hook as a whole, spread into props, and its type follows the hook.
 */
function PermissionDialog({ refusal, askAgain, closeRefusal }: ReturnType<typeof useSosAlert>) {
  if (!refusal) return null;
  // A blocked permission cannot be asked for again, so the first button leads to the settings.
  // Otherwise it repeats the request for this one permission; a grant clears the refusal and
  // closes the dialog, but sends nothing, so she presses Alert again.
  const isBlocked = refusal.leave === 'never_ask_again';
  const openSettings = () => {
    closeRefusal();
    openAppSettings();
  };
  return (
    <Dialog
      visible
      title={isBlocked ? 'Permission Blocked' : 'Permission Required'}
      text={reasons[refusal.of][refusal.leave]}
      onBack={closeRefusal}
      actions={[
        isBlocked
          ? { label: 'Open Settings', onPress: openSettings }
          : { label: 'Try Again', onPress: askAgain },
        { label: 'Cancel', onPress: closeRefusal },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  entry: { gap: 8, marginTop: 8 },
  add: { alignSelf: 'center', minWidth: 110, marginTop: 4, borderColor: pink, backgroundColor: pink },
  list: { marginTop: 16, paddingVertical: 2, paddingRight: 6, borderRadius: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: 4 },
  divided: { borderTopWidth: 1, borderColor: '#CED0CE' },
  number: {
    flexShrink: 1,
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 18,
    color: AppColors.DARL_GRAY,
  },
  bin: { width: 34, height: 34, borderRadius: 17, backgroundColor: AppColors.ERROR_COLOR },
});
