/*
 * Draws the ways a one-time code can be sent as radio rows, and holds the small rules on dial
 * codes and numbers that go with them. The choice itself belongs to the parent: `sendTo` comes in,
 * a tap reports the new way through `onChange`, and the rows change once the parent passes it
 * back.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { AppFonts } from '@/theme';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import type { Phone, SendTo } from './signIn';

/** A text message reaches Indian numbers only. */
export const hasSms = (dial: string) => Number(dial) === 91;
/**
 * Dial code "91" starts at SMS, "44" at WhatsApp, the one row offered there without labels.
 */
export const usualChannel = (dial: string): SendTo => (hasSms(dial) ? 'sms' : 'whatsapp');
/**
 * For display: 91 and 12345 give "+91-12345", while requests send the two joined without plus or
 * dash.
 */
export const shownNumber = ({ dial, number }: Phone) => `+${dial}-${number}`;

const usualLabels = { sms: 'Receive OTP on - SMS', whatsapp: 'Receive OTP on - WhatsApp' };

interface Props {
  dial: string;
  sendTo: SendTo;
  onChange(sendTo: SendTo): void;
  /** Stands behind each label. */
  number?: string;
  /** Both ways whatever her country, WhatsApp first, under these names. */
  labels?: Record<SendTo, string>;
}

/** How the code reaches her. Where there is a choice, a tap on either row takes the other way. */
export function ChannelRows({ dial, sendTo, onChange, number, labels }: Props) {
  const other = sendTo === 'sms' ? 'whatsapp' : 'sms';
  const usualWays: SendTo[] = hasSms(dial) ? ['sms', 'whatsapp'] : ['whatsapp'];
  // `sendTo` has to be among these ways. With dial code "44", no labels and `sendTo` "sms", no row
  // would be checked and a tap could not change that.
  const ways: SendTo[] = labels ? ['whatsapp', 'sms'] : usualWays;
  return (
    <View role="radiogroup" aria-label="SELECT ANY ONE">
      {ways.map((way) => (
        <Pressable
          key={way}
          style={[LoginStyle.boxOtpTypeView, styles.row]}
          role="radio"
          aria-checked={way === sendTo}
          onPress={() => ways.length > 1 && onChange(other)}
        >
          <Text style={[LoginStyle.sendViaLabelText, styles.label]}>
            {(labels ?? usualLabels)[way]}
            {number && <Text style={styles.number}> {number}</Text>}
          </Text>
          <Image
            source={way === sendTo ? pictures.ic_selected_language : pictures.ic_unselected}
            style={way === sendTo ? LoginStyle.selectViaImg : LoginStyle.unSelectViaImg}
          />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, marginHorizontal: 15 },
  label: { flex: 4 },
  number: { fontFamily: AppFonts.FONT_FAMILY_BOLD },
});
