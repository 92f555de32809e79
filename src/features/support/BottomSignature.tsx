/*
 * Draws a footer of contact tiles in one of two modes, asking us or sharing the programme. Each
 * press looks up its action by the tile's name in one table, rebuilt on every render from her
 * details and the mode; the PDF actions come from useCoursePdf, the others from the support
 * helpers. A guest's press on WhatsApp or email becomes an invitation to sign in, and the replay
 * hook runs the same table entry from the type that the intent carries.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures, type PictureName } from '@/assets/pictures';
import { Loader } from '@/components/overlays/Loader';
import { Text } from '@/components/Text';
import { inviteToSignIn, useIntentReplay } from '@/core/session/guest';
import { supportText } from '@/domain/contact';
import { asLanguage } from '@/domain/language';
import type { UserContextParams } from '@/domain/records/user';
import { useOpening } from '@/lib/useOpening';
import { AppColors, AppFonts } from '@/theme';

import { chatNow, openMail, openPhone } from './support';
import { useCoursePdf } from './useCoursePdf';

/**
 * Names a tile, keys the contact table and travels in the guest's intent. The compiler demands an
 * entry in contact for a new way, but nothing demands one in tiles.
 */
type Way = 'whatsapp' | 'call' | 'email';

const tiles: [Way, string, PictureName][] = [
  ['whatsapp', 'WhatsApp', 'ic_whatsapp'],
  ['call', 'Call', 'ic_call'],
  ['email', 'Email', 'ic_email'],
];

type Props = Pick<
  UserContextParams,
  'chat_number' | 'call_number' | 'support_email' | 'user_lang' | 'full_name' | 'user_type' | 'mobile_number'
> & {
  /**
   * When it is missing, she is treated as signed in and every tile acts at once.
   */
  isGuestUser?: boolean;
  /** "pncourse": she passes the programme on to others, in place of asking us. */
  whichScreen?: 'pncourse';
};

/** At the end of a page about what we offer: three ways to ask us, or two to share it. */
export default function BottomSignature({ isGuestUser, whichScreen, full_name, user_type, ...her }: Props) {
  const language = asLanguage(her.user_lang);
  const pdf = useCoursePdf(language, user_type);
  // Decides the wording, which tiles are shown and what WhatsApp and email do.
  const isSharing = whichScreen === 'pncourse';
  // Serves both the chat and the mail when she asks us; for sharing, the PDF hook brings its own
  // texts.
  const message = supportText(language, full_name, user_type);
  // Holds functions, so building the table on each render opens nothing until one of them is
  // called.
  const contact: Record<Way, () => unknown> = {
    whatsapp: isSharing ? pdf.downloadAndSharePDF : () => chatNow(her.chat_number, message),
    // Stays here while sharing, although its tile is filtered out then, because the Record type
    // asks for every way.
    call: () => openPhone(her.call_number ?? ''),
    email: isSharing
      ? pdf.downloadAndSharePDFViaEmail
      : () => openMail(her.support_email ?? '', `Tavomi App inquiry - ${her.mobile_number ?? ''}`, message),
  };
  // A call goes through for a guest too. The other two ways send her to sign in, with an intent
  // that carries the same key and screen name as the replay below.
  const press = (type: Way) =>
    isGuestUser && type !== 'call'
      ? inviteToSignIn({ isFromShareBottomAction: { parentScreen: 'LandingScreen', type } })
      : contact[type]();
  const isOpening = useOpening();
  // Calls the table directly and not press, so a replayed intent does not pass the guest check a
  // second time. The second argument stays false while useOpening reports true.
  useIntentReplay('isFromShareBottomAction', !isOpening, ({ type }) => contact[type](), 'LandingScreen');

  return (
    <View style={styles.footer}>
      <Text role="heading" aria-level={2} style={styles.heading}>
        {isSharing ? 'SHARE THIS DETAILS' : 'STILL UNSURE?'}
      </Text>
      {!isSharing && <Text style={styles.line}>LET US HELP YOU!</Text>}
      <Text style={styles.text}>
        {isSharing
          ? 'with your loved once, friends or family'
          : 'Discover how we make your journey joyful. Start today!'}
      </Text>
      <View style={styles.tiles}>
        {tiles
          .filter(([way]) => !isSharing || way !== 'call')
          .map(([way, label, picture]) => (
            <Pressable
              key={way}
              role="button"
              style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
              onPress={() => void press(way)}
            >
              <Image source={pictures[picture]} style={styles.icon} />
              <Text style={styles.label}>{label}</Text>
            </Pressable>
          ))}
      </View>
      <Loader isLoading={pdf.isLoading} />
    </View>
  );
}

/**
 * With flex: 1 the tiles share the row evenly, so two of them fill it while sharing just as three
 * do otherwise.
 */
const styles = StyleSheet.create({
  footer: { alignItems: 'center', marginHorizontal: 15, marginVertical: 28 },
  heading: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 18, color: AppColors.headerColorP },
  line: {
    marginTop: 4,
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 15,
    color: AppColors.headerColorP,
  },
  text: {
    marginTop: 6,
    fontFamily: AppFonts.FONT_FAMILY_EN_300,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'center',
    color: AppColors.textColorS,
  },
  tiles: { flexDirection: 'row', alignSelf: 'stretch', gap: 10, marginTop: 16 },
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: 6,
    paddingVertical: 12,
    borderRadius: 14,
    backgroundColor: AppColors.white_pure,
  },
  pressed: { opacity: 0.7 },
  icon: { width: 32, height: 32 },
  label: { fontFamily: AppFonts.FONT_FAMILY_EN_300, fontSize: 13, color: AppColors.black_new },
});
