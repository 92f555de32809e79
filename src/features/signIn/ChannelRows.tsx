import { Image, Pressable, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import { getString } from '@/texts/auth';
import { facesOf, normalize } from '@/theme';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import type { Phone, SendTo } from './signIn';

/** A text message reaches Indian numbers only. */
export const hasSms = (dial: string) => Number(dial) === 91;
export const usualChannel = (dial: string): SendTo => (hasSms(dial) ? 'sms' : 'whatsapp');
export const shownNumber = ({ dial, number }: Phone) => `+${dial}-${number}`;

interface Props {
  language: Language;
  dial: string;
  sendTo: SendTo;
  onChange(sendTo: SendTo): void;
  /** Stands behind each label. */
  number?: string;
  /** Both ways whatever her country, WhatsApp first, under these names. */
  labels?: Record<SendTo, string>;
}

/** How the code reaches her. Where there is a choice, a tap on either row takes the other way. */
export function ChannelRows({ language, dial, sendTo, onChange, number, labels }: Props) {
  const { w400, w700 } = facesOf(language);
  const other = sendTo === 'sms' ? 'whatsapp' : 'sms';
  const usualWays: SendTo[] = hasSms(dial) ? ['sms', 'whatsapp'] : ['whatsapp'];
  const ways: SendTo[] = labels ? ['whatsapp', 'sms'] : usualWays;
  return (
    <View role="radiogroup" aria-label={getString(language, 'select_one')}>
      {ways.map((way) => (
        <Pressable
          key={way}
          style={[LoginStyle.boxOtpTypeView, { minHeight: 48 }]}
          role="radio"
          aria-checked={way === sendTo}
          onPress={() => ways.length > 1 && onChange(other)}
        >
          <Text style={[LoginStyle.sendViaLabelText, { flex: 4, fontFamily: w400, fontSize: normalize(14) }]}>
            {labels?.[way] ?? getString(language, way === 'sms' ? 'by_sms' : 'by_whatsapp')}
            {number && <Text style={{ fontFamily: w700 }}> {number}</Text>}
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
