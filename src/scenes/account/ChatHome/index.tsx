/*
 * Offers the ways to reach support: chat, mail, phone, website and, for a known user, the yoga
 * community. On opening and on focus her info is asked for, but only the state of that request is
 * used here; the contacts read the info from the global state. Every contact has a fallback known
 * to the app, so the tiles also work without an answer. A press goes through one handler that
 * looks the action up by name and runs it through whenOnline; the community tile has its own way.
 */
import { Image, Pressable, ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { pictures } from '@/assets/pictures';
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { NamedAnimation } from '@/components/motion/NamedAnimation';
import { Loader } from '@/components/overlays/Loader';
import { Text } from '@/components/Text';
import { useGlobal } from '@/core/globalState';
import type { ScreenProps } from '@/core/navigation/routes';
import { askUserInfo } from '@/core/session/session';
import { useAnswer, whenOffline } from '@/core/useAnswer';
import { whenOnline } from '@/core/whenOnline';
import { openYogaCommunity } from '@/features/classes/openYogaCommunity';
import {
  loginSupport,
  openChat,
  openMail,
  openPhone,
  openWebsite,
  supportAddress,
} from '@/features/support/support';
import { webPages } from '@/features/support/webPages';
import { AppColors, AppFonts, lifted } from '@/theme';

import { firstMessage } from './firstMessage';
import { Page } from '../shared/Page';

/** The ways to reach us. */
export default function ChatHome({ navigation }: ScreenProps<'ChatHome'>) {
  // May be missing. The greeting then lacks a name, the community tile is left out, and the
  // contacts use their fallbacks.
  const info = useGlobal('userInfo');
  // The answer's value isn't taken from here, only whether it is still awaited or has failed.
  const { state, failure } = useAnswer(
    () => askUserInfo({ memory: 'yes', endsOn: [] }),
    ({ data }) => data,
    { opening: 500, onFocus: 500, say: whenOffline },
  );
  // A failure ends the waiting even while the state still says 'loading'. Without that check the
  // Loader would hide the tiles just when the server can't be reached.
  const isLoading = state === 'loading' && !failure;

  // She needs us most when the server doesn't answer: then the number that the app knows takes its place.
  const contacts = {
    // An empty chat_number falls back as well as a missing one, which ?? would not do. Without
    // info the empty object makes firstMessage treat her as a guest, so the chat starts with the
    // greeting alone.
    whatsapp: () => openChat(info?.chat_number || loginSupport, firstMessage(info ?? {}, 'chat')),
    // The same call with 'mail' gives a guest an empty body, and a user with a name her facts,
    // including her mobile number.
    email: () => openMail(supportAddress, 'Tavomi Support', firstMessage(info ?? {}, 'mail')),
    // The fallback is the same number as for the chat, but here a plus is put before it. A
    // call_number from her info is passed on as it stands.
    call: () => openPhone(info?.call_number || `+${loginSupport}`),
    website: () => openWebsite(webPages.home),
  };
  // The kinds are the keys of contacts, so a tile with a misspelt kind doesn't compile. The object
  // is built anew at each render, so a press uses the latest info.
  const _buttonClickEvent = (kind: keyof typeof contacts) => void whenOnline(contacts[kind]);

  // Needs the navigation and her info, unlike the contacts above, and is offered only when there
  // is info.
  const _redirectToCommunity = () => openYogaCommunity(navigation, info);

  // Loader and content exclude each other: nothing can be pressed until the first request has
  // ended in one way or the other.
  return (
    <Page
      name="chat_home"
      toolbar={<ToolBarNew titleName="Support" onLeftImagePress={() => navigation.goBack()} />}
    >
      <Loader isLoading={isLoading} />
      {!isLoading && (
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.picture}>
            <NamedAnimation name="reassurance" autoPlay loop style={styles.animation} />
          </View>
          <Text style={styles.hello} role="heading">
            Hello {info?.full_name}
          </Text>
          <Text style={styles.description}>
            If you have any query or issue then kindly reach us via support. please click button below to
            connect with us.
          </Text>
          <View style={styles.tiles}>
            <Tile
              icon={pictures.ic_whatsapp}
              label="Chat via WhatsApp"
              onPress={() => _buttonClickEvent('whatsapp')}
            />
            <Tile icon={pictures.ic_email} label="Email us" onPress={() => _buttonClickEvent('email')} />
            <Tile icon={pictures.ic_call} label="Call us" onPress={() => _buttonClickEvent('call')} />
            <Tile
              icon={pictures.ic_chat_website}
              label="Website"
              onPress={() => _buttonClickEvent('website')}
            />
            {info && (
              <Tile
                icon={pictures.ic_yoga_expert}
                label="Chat with yoga expert"
                onPress={() => void _redirectToCommunity()}
              />
            )}
          </View>
          <Text style={styles.note}>
            <Text style={styles.noteHead}>Note : </Text>
            We typically respond within 3-4 hours. Working Hours 10 AM to 7 PM (Mon-Sat).
          </Text>
        </ScrollView>
      )}
    </Page>
  );
}

/**
 * Shared by all the ways of contact; it knows nothing of them but picture, words and what to do on
 * a press.
 */
const Tile = ({ icon, label, onPress }: { icon: ImageSourcePropType; label: string; onPress(): void }) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
  >
    <Image source={icon} style={styles.icon} />
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

/**
 * A tile starts at 45% of the row and grows, so two share a row. With five tiles the last stands
 * alone and stretches over the full width; without the community tile the four fill two rows.
 */
const styles = StyleSheet.create({
  content: { padding: 20, paddingBottom: 32 },
  picture: { alignSelf: 'center', width: 130, height: 110 },
  animation: { width: 130, height: 110 },
  hello: {
    marginTop: 8,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_700,
    fontSize: 20,
    color: AppColors.black_new,
  },
  description: {
    marginTop: 8,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 14,
    lineHeight: 22,
    color: AppColors.LIGHT_GRAY,
  },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 14, marginTop: 24 },
  tile: {
    flexGrow: 1,
    flexBasis: '45%',
    minHeight: 116,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    padding: 14,
    borderRadius: 18,
    backgroundColor: AppColors.white_pure,
    ...lifted(3),
  },
  pressed: { opacity: 0.7 },
  icon: { width: 44, height: 44 },
  label: {
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 14,
    color: AppColors.black_new,
  },
  note: {
    marginTop: 24,
    padding: 14,
    borderRadius: 14,
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 13,
    lineHeight: 21,
    color: AppColors.LIGHT_GRAY,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  noteHead: { fontFamily: AppFonts.FONT_FAMILY_EN_700, color: AppColors.black_new },
});
