/*
 * Presents the parenting app in two places: a card that turns from an offer to its gift code, and
 * a banner at the foot of the column. Both read the same first offer from the user's info and
 * share the view with the code, so the two can't show different codes. Whether there is an offer,
 * whether it has a code and which day it is decide what appears. The small text and button parts
 * below keep font and line height alike in both.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { PinkButton } from '@/components/PinkButton';
import { Text } from '@/components/Text';
import { webPages } from '@/features/support/webPages';
import { openOutside } from '@/platform/links';
import { getLangString, getString } from '@/texts/dashboardHome';
import { AppColors, facesOf, normalize, width_layout } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

import { card } from './pieces';
import type { HomeUser } from '../shared/homeUser';

interface Props {
  user: HomeUser;
}

/** From this day on every mother hears of the parenting app, offer or not. */
const RECOMMENDED_FROM = 200;

/**
 * Only the first offer counts. A missing list and an empty one both give undefined, which the
 * callers treat as no offer.
 */
const offerOf = ({ info }: HomeUser) => info.parenting_offer_list?.[0];

/** Her offer for the parenting app; its button turns it to the side with the gift code. */
export function GiftCodeCard({ user }: Props) {
  // Turning is one way: nothing sets this back to false, so the front returns only when the card
  // is mounted anew. An offer without a code shows the front without the button and can't be
  // turned.
  const [isTurned, setTurned] = useState(false);
  const offer = offerOf(user);
  if (!offer) return null;
  if (isTurned) return <GiftCode user={user} />;
  return (
    <View style={[card, styles.front]}>
      <Head style={styles.dark} />
      <Line user={user}>{getString(user.language, 'parenting_front_text_one')}</Line>
      {!!offer.discount_code && (
        <>
          <Text style={[HomeStyle.parentingCardFrontText, styles.generated]}>
            Congratulation...! Your gift code is generated!
          </Text>
          <BlackButton title="SHOW GIFT CODE" style={styles.show} onPress={() => setTurned(true)} />
        </>
      )}
    </View>
  );
}

/** At the foot of the column: her gift, or a word about the parenting app. */
export function ParentingBanner({ user }: Props) {
  // A code wins on any day. An offer without one brings the general note on any day too, and
  // without an offer the day decides: on day 199 nothing is shown, on day 200 the note is.
  const offer = offerOf(user);
  if (offer?.discount_code) return <GiftCode user={user} />;
  if (!offer && user.day < RECOMMENDED_FROM) return null;
  return (
    <View style={card}>
      <Head />
      <Line user={user}>{getString(user.language, 'parenting_note_six')}</Line>
      <Download user={user} />
    </View>
  );
}

/**
 * The callers come here once they have seen a discount code, yet it is read again from the user,
 * so a changed offer shows at once. A missing mobile number leaves an empty place in the fourth
 * note.
 */
function GiftCode({ user }: Props) {
  const { info, language } = user;
  // The font family carries the weight here, so the bold parts nested in a Line must name the
  // heavier face themselves; otherwise they inherit the regular one.
  const bold = { fontFamily: facesOf(language).w700 };
  return (
    <View style={card}>
      <Text role="heading" style={[HomeStyle.parentingCardHeadText, styles.congratulations]}>
        Congratulations!
      </Text>
      <Line user={user}>{getString(language, 'parenting_note_one')}</Line>
      <Line user={user}>
        {getString(language, 'parenting_code_label')}{' '}
        <Text selectable style={bold}>
          {offerOf(user)?.discount_code}
        </Text>
      </Line>
      <Line user={user}>
        <Text style={bold}>Important :</Text> {getString(language, 'parenting_note_two')}
      </Line>
      <Line user={user}>
        <Text style={bold}>Process:</Text>
      </Line>
      <Line user={user}>1. {getString(language, 'parenting_note_three')}</Line>
      <Line user={user}>
        2. {getLangString(language, 'parenting_note_four', { number: info.mobile_number ?? '' })}
      </Line>
      <Download user={user} />
    </View>
  );
}

const Head = ({ style }: { style?: TextStyle }) => (
  <Text role="heading" style={[HomeStyle.uspHeadText, style]}>
    Kindora
  </Text>
);

const Line = ({ user, children }: Props & { children: ReactNode }) => (
  <Text style={[HomeStyle.parentingCardFrontText, styles.line, { fontFamily: facesOf(user.language).w400 }]}>
    {children}
  </Text>
);

const Download = ({ user: { language } }: Props) => (
  <BlackButton
    title={getString(language, 'parenting_note_five')}
    font={facesOf(language).w700}
    onPress={() => void openOutside(webPages.parentingApp)}
  />
);

interface ButtonProps {
  title: string;
  font?: string;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

/**
 * The default face suits titles written in English in the code, such as 'SHOW GIFT CODE'. A
 * translated title has to bring the face of its language, as Download does.
 */
const boldFace = facesOf('english').w700;

/**
 * The caller's style follows the black one and can override it, which lets the gift button centre
 * itself and set its least width.
 */
const BlackButton = ({ title, font = boldFace, style, onPress }: ButtonProps) => (
  <PinkButton
    {...{ title, onPress }}
    style={[styles.black, style]}
    textStyle={[HomeStyle.downloadAppText, { fontFamily: font }]}
  />
);

const styles = StyleSheet.create({
  front: { backgroundColor: AppColors.THEME_LIGHT },
  // Pink and the palette's greens are too faint on the front's grey.
  dark: { color: AppColors.headerColorP },
  generated: { textAlign: 'center', color: '#0B6335' },
  congratulations: { fontSize: normalize(20) },
  line: { lineHeight: normalize(20) },
  black: { marginTop: 14, borderColor: AppColors.BLACK, backgroundColor: AppColors.BLACK },
  show: { alignSelf: 'center', minWidth: width_layout(40) },
});
