/*
 * Offers chat, mail and phone as three buttons that share one table of actions. A press first
 * passes `whenOnline`; a guest who wants to write is then sent to sign in, and the chosen way
 * travels along as an intent. `useIntentReplay` later picks that intent up and runs the same entry
 * of the table, so she need not press again.
 */
import { Image, Pressable, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { askSignIn, useIntentReplay } from '@/core/session/guest';
import { whenOnline } from '@/core/whenOnline';
import { supportText } from '@/domain/contact';
import { loginSupport, openChat, openMail, openPhone, supportAddress } from '@/features/support/support';
import { getString } from '@/texts/account';
import { facesOf } from '@/theme';
import { HomeScreenStyle as styles } from '@/theme/sheets/HomeScreenStyle';

import type { SectionProps } from '../shared/sections';

type Way = 'whatsapp' | 'email' | 'call';

/** Three ways to reach us; a guest signs in before she writes. */
export function ChatWithUs({ user: { info, language, isGuest } }: SectionProps) {
  const defaultMessage = supportText(language, info.full_name, info.user_type);

  // The keys are the values that the sign-in intent carries as `type`, so a renamed key must
  // change in `Way` and in the buttons alike.
  const contact: Record<Way, () => unknown> = {
    whatsapp: () => openChat(info.chat_number, defaultMessage),
    email: () => openMail(supportAddress, `Tavomi App inquiry - ${info.mobile_number ?? ''}`, defaultMessage),
    // `||` rather than `??`, so an empty number also falls back to the login support line, which
    // is stored without its leading plus.
    call: () => openPhone(info.call_number || `+${loginSupport}`),
  };
  // A call needs no account, so it skips the sign-in even for a guest.
  const press = (type: Way) =>
    whenOnline(() =>
      isGuest && type !== 'call'
        ? askSignIn({ isFromShareBottomAction: { parentScreen: 'HomeScreen', type } })
        : contact[type](),
    );
  // The intent's name and 'HomeScreen' must match what `press` hands to `askSignIn`, or the chosen
  // way is not taken up again.
  useIntentReplay('isFromShareBottomAction', true, ({ type }) => contact[type](), 'HomeScreen');

  const button = (type: Way, picture: keyof typeof pictures, label: string) => (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.communityChatButton, pressed && { opacity: 0.7 }]}
      onPress={() => void press(type)}
    >
      <Image source={pictures[picture]} style={styles.communityChatImg} />
      <Text style={styles.communityChatText}>{label}</Text>
    </Pressable>
  );

  return (
    <View style={styles.chatwithUsMainView}>
      <Text role="heading" style={styles.chatwithUsHeadingText}>
        CHAT WITH US
      </Text>
      <Text style={[styles.chatwithUsSubText, { fontFamily: facesOf(language).w300 }]}>
        {getString(language, 'chat_with_us')}
      </Text>
      <View style={styles.chatButtonViewMain}>
        {button('whatsapp', 'ic_whatsapp', 'Whatsapp')}
        {button('email', 'ic_email', 'Email')}
        {button('call', 'ic_call', 'Call')}
      </View>
    </View>
  );
}
