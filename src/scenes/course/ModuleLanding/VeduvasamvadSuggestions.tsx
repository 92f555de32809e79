import { useRef } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { useGlobal } from '@/core/globalState';
import { asLanguage } from '@/domain/language';
import type { ActivityDetailItem } from '@/domain/records/content';
import { filled, partnerEntry } from '@/domain/userInfo';
import { PartnerSheet, type PartnerSheetRef } from '@/features/account/PartnerSheet';
import { getLangString, getString } from '@/texts/partner';
import { AppColors, AppFonts, facesOf, scale } from '@/theme';

import { durationLabel, monthLabel, splitSuggestions } from './suggestions';

interface Props {
  items: ActivityDetailItem[];
  language?: string;
  onPressItem(item: ActivityDetailItem): void;
}

/** What she and her partner can tell the baby: the talks of the day, and those that stay for a month. */
export function VeduvasamvadSuggestions({ items, language, onPressItem }: Props) {
  const { day, month } = splitSuggestions(items);
  const cards = { language, onPressItem };
  return (
    <View style={styles.section}>
      <PartnerInvitation />
      <Cards
        {...cards}
        title="Today's Samvad"
        hint="New suggestions tomorrow"
        items={day}
        labelOf={durationLabel}
      />
      <Cards
        {...cards}
        title="Month focus"
        hint="New suggestions next month; repeat for better result"
        items={month}
        labelOf={monthLabel}
        isOfMonth
      />
    </View>
  );
}

function PartnerInvitation() {
  const info = useGlobal('userInfo');
  const sheet = useRef<PartnerSheetRef>(null);
  if (!info || Number(info.user_role_type) !== 1) return null;

  const entry = partnerEntry(info, true);
  const partner = filled(info.partnerInfo) ?? filled(info.myRequest);
  const { full_name: name, mobile_number: mobile = '' } = partner ?? {};
  const { w400, w500 } = facesOf(asLanguage(info.user_lang));
  return (
    <>
      {entry !== 'none' && (
        <Pressable role="button" style={styles.invitation} onPress={() => sheet.current?.press()}>
          <Image
            source={pictures.invite_partner}
            style={styles.invitationIcon}
            tintColor={AppColors.THEME_PINK}
          />
          <Text style={[styles.invitationText, { fontFamily: w500 }]}>
            {getString(info.user_lang, entry)}
          </Text>
        </Pressable>
      )}
      {!!name && (
        <Text style={[styles.recipient, { fontFamily: w400 }]}>
          ({getLangString(info.user_lang, 'sent_to', { name, mobile })})
        </Text>
      )}
      <PartnerSheet ref={sheet} />
    </>
  );
}

interface CardsProps extends Props {
  title: string;
  hint: string;
  labelOf(item: ActivityDetailItem): string;
  isOfMonth?: boolean;
}

function Cards({ title, hint, items, language, labelOf, isOfMonth = false, onPressItem }: CardsProps) {
  const { w400, w500 } = facesOf(asLanguage(language));
  if (items.length === 0) return null;
  return (
    <View>
      <Text style={styles.title} role="heading">
        {title}
      </Text>
      <Text style={styles.hint}>{hint}</Text>
      <View style={styles.cards}>
        {items.map((item, place) => (
          <Pressable
            key={item.key ?? place}
            role="button"
            onPress={() => onPressItem(item)}
            style={({ pressed }) => [styles.card, isOfMonth && styles.ofMonth, pressed && styles.pressed]}
          >
            {!!labelOf(item) && <Text style={styles.label}>{labelOf(item)}</Text>}
            <Text style={[styles.cardTitle, { fontFamily: w500 }]}>{item.title}</Text>
            <View style={styles.foot}>
              <Text style={[styles.time, { fontFamily: w400 }]}>{!isOfMonth && item.suitable_time}</Text>
              <LineIcon name="right" size={18} color={AppColors.THEME_PINK} />
            </View>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: scale(20) },
  invitation: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8, minHeight: 44 },
  invitationIcon: { width: 24, height: 24 },
  invitationText: {
    fontSize: 14,
    lineHeight: 22,
    color: AppColors.THEME_PINK,
    textDecorationLine: 'underline',
  },
  recipient: { fontSize: 12, lineHeight: 18, color: AppColors.ERROR_COLOR },
  title: {
    marginTop: 14,
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: 18,
    lineHeight: 26,
    color: AppColors.DARL_GRAY,
  },
  hint: {
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: 12,
    lineHeight: 18,
    color: AppColors.LIGHT_GRAY,
  },
  cards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 12,
    marginTop: 12,
  },
  card: {
    width: '48%',
    minHeight: 132,
    padding: 14,
    borderRadius: 18,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  ofMonth: { backgroundColor: AppColors.pncoursecard1 },
  pressed: { opacity: 0.85 },
  label: {
    marginBottom: 6,
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 12,
    lineHeight: 16,
    color: AppColors.accent12,
  },
  cardTitle: { flexGrow: 1, fontSize: 15, lineHeight: 23, color: AppColors.DARL_GRAY },
  foot: { flexDirection: 'row', alignItems: 'flex-end', gap: 4, marginTop: 10 },
  time: { flex: 1, fontSize: 12, lineHeight: 18, color: AppColors.THEME_PINK },
});
