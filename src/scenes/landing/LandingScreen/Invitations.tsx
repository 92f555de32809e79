/*
 * Draws the landing screen's column of invitations: an introduction, a chat, sharing the app, a
 * group link when there is one, and two buttons that begin. Texts and faces follow the language in
 * info. Most presses pass through whenOnline first; the chat and the group link go straight to
 * their own helpers. Block gives the first four their common frame and press effect, while words
 * builds their title and text.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { pictures } from '@/assets/pictures';
import { GradientButton } from '@/components/GradientButton';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { NamedAnimation } from '@/components/motion/NamedAnimation';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { openOverDashboard } from '@/core/navigation/navigationRef';
import { whenOnline } from '@/core/whenOnline';
import { asLanguage } from '@/domain/language';
import type { UserInfo } from '@/domain/records/user';
import { messages } from '@/features/support/invitations';
import { openChat } from '@/features/support/support';
import { tryOutside } from '@/platform/links';
import { shareText } from '@/platform/share';
import { getLangString, getString } from '@/texts/landing';
import { AppColors, facesOf, scale } from '@/theme';
import { LandingScreenStyle as sheet } from '@/theme/sheets/LandingScreenStyle';

import { explore } from '../shared/openFromLanding';

/**
 * Opens the address outside the app and speaks up only when that fails, with one message for
 * "refused" and another for any other outcome.
 */
async function _browserRedirection(address: string) {
  const opening = await tryOutside(address);
  if (opening !== 'opened') fireSnackbar(opening === 'refused' ? 'Event not found...!' : 'Url not found...!');
}

/**
 * Both this and the next handler return what whenOnline gives; Block discards it, so neither needs
 * a wrapper.
 */
const _redirectToIntroductionScreen = () => whenOnline(() => openOverDashboard('IntroductionScreen'));
const shareThisMessage = () => whenOnline(() => shareText(messages.doctor));

/** What she can do next: get to know us, ask, tell others, and begin. */
export function Invitations({ info }: { info: UserInfo }) {
  // The defaults keep undefined out of the chat message, which is filled with name and type. An
  // empty type also counts as not being a planner further down.
  const { chat_number, full_name: name = '', user_type: type = '', group_link } = info;
  const language = asLanguage(info.user_lang);
  const { w400, w700 } = facesOf(language);

  const _bookCouncelling = () =>
    openChat(chat_number, getLangString(language, 'book_councelling_msg', { name, type }));
  // One key serves for both lines: "group" gives the title and "group_text" the text below it. A
  // new key therefore needs both entries in the landing texts.
  const words = (key: 'introduction' | 'counselling' | 'share_app' | 'group') => (
    <View style={styles.words}>
      <Text style={[styles.title, { fontFamily: w700 }]}>{getString(language, key)}</Text>
      <Text style={[styles.text, { fontFamily: w400 }]}>{getString(language, `${key}_text`)}</Text>
    </View>
  );

  // The background pictures come first in their blocks because later siblings are drawn over
  // earlier ones. The group block is drawn only with a link, so its handler always has an address.
  // Any type other than "planner" gets the "preg" wording. Both buttons at the end do the same:
  // they run explore once online.
  return (
    <View style={styles.section}>
      <Block onPress={_redirectToIntroductionScreen}>
        <Image source={pictures.ic_landing_banner} style={styles.ground} />
        <View style={styles.film}>
          <NamedAnimation name="LandingPlayAnimation" autoPlay loop style={styles.animation} />
        </View>
        {words('introduction')}
      </Block>
      <Block onPress={_bookCouncelling}>
        <Image source={pictures.ic_whatsapp_landing} style={sheet.WhatsAppIcon} />
        {words('counselling')}
        {onward}
      </Block>
      <Block onPress={shareThisMessage}>
        <Image source={pictures.ic_share_this_app} style={styles.friends} />
        {words('share_app')}
        {onward}
      </Block>
      {!!group_link && (
        <Block style={styles.featured} onPress={() => _browserRedirection(group_link)}>
          <Image source={pictures.ic_featured_back} style={styles.ground} />
          {words('group')}
          {onward}
        </Block>
      )}
      <Text style={[sheet.letsStartText, styles.start, { fontFamily: w700 }]}>
        {getString(language, type === 'planner' ? 'lets_start_text_planner' : 'lets_start_text_preg')}
      </Text>
      <GradientButton title="Let's Start" style={styles.begin} onPress={() => void whenOnline(explore)} />
      <Pressable
        role="button"
        style={[sheet.ExpolerButtonConatinerMain, styles.today]}
        onPress={() => void whenOnline(explore)}
      >
        <Text style={sheet.expolertext}>Today&apos;s Schedule</Text>
        <LineIcon name="right" size={14} color={AppColors.white_pure} />
      </Pressable>
    </View>
  );
}

interface BlockProps {
  style?: StyleProp<ViewStyle>;
  /**
   * The result is unknown so that plain and async handlers both fit; Block ignores what comes
   * back.
   */
  onPress(): unknown;
  children: ReactNode;
}

/**
 * The pressed style stands last, so its opacity applies over the block's own and the caller's
 * style. Block, onward and styles are constants defined below Invitations, which works because
 * they are read only when it renders.
 */
const Block = ({ style, onPress, children }: BlockProps) => (
  <Pressable
    role="button"
    style={({ pressed }) => [styles.block, style, pressed && styles.pressed]}
    onPress={() => void onPress()}
  >
    {children}
  </Pressable>
);

// In a view of its own it lies over a block's picture in a browser too.
const onward = (
  <View>
    <LineIcon name="right" size={18} color={AppColors.LIGHT_GRAY} />
  </View>
);

/**
 * Some of these sizes depend on each other. The film's side margins of -12 cancel the block's
 * padding of 12, so it reaches the block's edge; change one and the other has to follow. The
 * ground picture fills its block, with width and height on auto so that the four edges set its
 * size and not the image file. The block's hidden overflow then cuts it to the rounded corners. In
 * the featured block flex-end moves the words to the bottom of the tall picture.
 */
const styles = StyleSheet.create({
  section: { gap: 12, marginHorizontal: 15, marginTop: 14 },
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: AppColors.white_pure,
  },
  pressed: { opacity: 0.7 },
  ground: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  film: { width: scale(142), height: scale(80), marginHorizontal: -12 },
  animation: { width: '100%', height: '100%' },
  friends: { width: scale(84), height: scale(84), marginVertical: -4, marginLeft: -4 },
  featured: { alignItems: 'flex-end', minHeight: scale(210) },
  words: { flex: 1, gap: 2 },
  title: { fontSize: scale(14), lineHeight: scale(21), color: AppColors.headerColorP },
  text: { fontSize: scale(12), lineHeight: scale(18), color: AppColors.textColorS },
  start: { marginTop: 16, lineHeight: scale(20) },
  begin: { minHeight: 44, marginVertical: 0 },
  today: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 6,
    minHeight: 44,
    backgroundColor: AppColors.borderP,
  },
});
