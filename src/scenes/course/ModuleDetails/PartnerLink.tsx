/*
 * Reads the user from the global state and offers a link to the partner sheet, with a line below
 * naming the partner. The link only passes the press on through the sheet's ref; what follows is
 * up to PartnerSheet.
 */
import { useRef } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { useGlobal } from '@/core/globalState';
import { asLanguage } from '@/domain/language';
import { filled, partnerEntry } from '@/domain/userInfo';
import { PartnerSheet, type PartnerSheetRef } from '@/features/account/PartnerSheet';
import { getLangString, getString } from '@/texts/partner';
import { AppColors, facesOf } from '@/theme';

/** Couples do this together: invites her partner, or takes the invitation back. */
export function PartnerLink() {
  const info = useGlobal('userInfo');
  const sheet = useRef<PartnerSheetRef>(null);
  // Number lets both 1 and '1' pass. The hooks stand above this return because they must run in
  // the same order on every render.
  if (!info || Number(info.user_role_type) !== 1) return null;

  const { user_lang } = info;
  // The entry is also the key of the link's text. At 'none' the link is hidden, while the
  // partner's line can still show.
  const entry = partnerEntry(info, true);
  // partnerInfo goes first; myRequest counts only when the former yields nothing.
  const partner = filled(info.partnerInfo) ?? filled(info.myRequest);
  const { w400, w500 } = facesOf(asLanguage(user_lang));

  return (
    <View style={styles.place}>
      {entry !== 'none' && (
        <Pressable role="button" style={styles.link} onPress={() => sheet.current?.press()}>
          <Image source={pictures.invite_partner} style={styles.icon} tintColor={AppColors.THEME_PINK} />
          <Text style={[styles.label, { fontFamily: w500 }]}>{getString(user_lang, entry)}</Text>
        </Pressable>
      )}
      {!!partner?.full_name && (
        <Text style={[styles.sent, { fontFamily: w400 }]}>
          {getLangString(user_lang, 'sent_to', {
            name: partner.full_name,
            mobile: partner.mobile_number ?? '',
          })}
        </Text>
      )}
      <PartnerSheet ref={sheet} />
    </View>
  );
}

/**
 * The link is at least 44 high, so it is easier to hit than its 22 high line of text.
 */
const styles = StyleSheet.create({
  place: { alignItems: 'flex-start', marginTop: 4, marginHorizontal: 20 },
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 18, height: 18 },
  label: { fontSize: 14, lineHeight: 22, textDecorationLine: 'underline', color: AppColors.THEME_PINK },
  sent: { fontSize: 12, lineHeight: 20, color: AppColors.LIGHT_GRAY },
});
