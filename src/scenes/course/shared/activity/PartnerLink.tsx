/*
 * Offers a link to invite a partner or cancel the request, and a line that names the person it was
 * sent to. Both are worked out from the global user info on each render, while the action itself
 * is left to the partner sheet, which the link reaches through a ref.
 */
import { useRef } from 'react';
import { Image, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { useGlobal } from '@/core/globalState';
import { ownsCourse, partnerEntry } from '@/domain/userInfo';
import { PartnerSheet, type PartnerSheetRef } from '@/features/account/PartnerSheet';
import { AppColors, AppFonts } from '@/theme';

/**
 * Keyed by the result of partnerEntry; 'none' has no label and is ruled out before the lookup.
 */
const labels = { invite: 'Invite partner to join', cancel: 'Cancel partner request' };

interface Props {
  /** Sets the line about whom she has invited in brackets. */
  hasBrackets?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Couples do this together: invites her partner, or takes the invitation back. */
export function PartnerLink({ hasBrackets = false, style }: Props) {
  const info = useGlobal('userInfo');
  const sheet = useRef<PartnerSheetRef>(null);
  // Nothing is shown before the user info is there, or when the course is not owned. The hooks
  // stay above this return so that their order holds.
  if (!info || !ownsCourse(info)) return null;

  const entry = partnerEntry(info, true);
  // A partner comes before a pending request when both exist.
  const partner = info.partnerInfo ?? info.myRequest;
  // Name "A" with number "5" gives "Sent to A | 5". Without a name the value is falsy and the line
  // is left out.
  const sentTo = partner?.full_name && `Sent to ${partner.full_name} | ${partner.mobile_number ?? ''}`;

  return (
    <View style={[styles.place, style]}>
      {entry !== 'none' && (
        <Pressable role="button" style={styles.link} onPress={() => sheet.current?.press()}>
          <Image source={pictures.invite_partner} style={styles.icon} tintColor={AppColors.THEME_PINK} />
          <Text style={styles.label}>{labels[entry]}</Text>
        </Pressable>
      )}
      {!!sentTo && <Text style={styles.sent}>{hasBrackets ? `(${sentTo})` : sentTo}</Text>}
      <PartnerSheet ref={sheet} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'flex-start' },
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 18, height: 18 },
  label: {
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 14,
    lineHeight: 22,
    textDecorationLine: 'underline',
    color: AppColors.THEME_PINK,
  },
  sent: {
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: 12,
    lineHeight: 20,
    color: AppColors.ERROR_COLOR,
  },
});
