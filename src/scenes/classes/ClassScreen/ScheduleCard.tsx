import dayjs from 'dayjs';
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { GradientButton } from '@/components/GradientButton';
import CalendarIcon from '@/components/illustrations/CalendarIcon';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { parseStart, wordedClock } from '@/domain/live';
import { classOpening, type ClassItem, type Kind } from '@/domain/liveClasses';
import type { WeeklyClassItem, YogaClassItem } from '@/domain/records/classes';
import { useNow } from '@/lib/useNow';
import { zoneLabel } from '@/platform/zoneLabel';
import { AppColors, AppFonts, lifted, scale } from '@/theme';
import { YogaScheduleStyle as sheet } from '@/theme/sheets/YogaScheduleStyle';

interface Props {
  kind: Kind;
  item: ClassItem;
  /** Of the yoga classes; a weekly class has a title of its own. */
  title?: string;
  /** The first class counts down, and she joins it from here. */
  isFirst: boolean;
  onJoin(): void;
}

/** A class of the schedule: who holds it, and when. */
export function ScheduleCard({ kind, item, title, isFirst, onJoin }: Props) {
  const now = useNow(isFirst ? 1000 : null);
  const { phase, msToOpen } = classOpening(kind, item, now);
  const { starttime, start_date, holiday_tag, material, description }: YogaClassItem & WeeklyClassItem = item;
  const start = parseStart(kind === 'yoga' ? starttime : start_date);
  const day = start ? dayjs(start).format(kind === 'yoga' ? 'DD/MM/YYYY' : 'DD-MM-YYYY') : '';

  if (Number(item.is_day_holiday) === 1) {
    return (
      <View style={sheet.ListHeaderConatiner} role="group" aria-label="Weekly Break">
        <Text style={sheet.ListHeaderheaderText}>Weekly Break</Text>
        <View style={sheet.ListHeaderDataConatiner}>
          <CalendarIcon />
          <Text style={sheet.ListHeaderDataText}>{day}</Text>
        </View>
      </View>
    );
  }

  const name = title || description || '';
  const isLive = isFirst && phase === 'live';
  return (
    <View style={[sheet.TrimesterList, styles.card]} role="group" aria-label={name}>
      <View style={[sheet.ListHeader, styles.head]}>
        <View style={styles.fill}>
          <Text style={styles.title}>{name}</Text>
          {isFirst && phase === 'ahead' && (
            <Text style={styles.countdown}>Live in {wordedClock(msToOpen)} </Text>
          )}
        </View>
        {(isLive || phase === 'off') && (
          <View style={sheet.liveNowView}>
            <Text style={sheet.liveNowText}>{isLive ? 'Live now' : 'Holiday'}</Text>
          </View>
        )}
      </View>
      <View style={styles.body}>
        {phase !== 'off' && (
          <Image
            source={item.profile_image ? { uri: item.profile_image } : pictures.ic_yoga_expert}
            style={styles.photo}
          />
        )}
        <View style={styles.fill}>
          <Text style={sheet.ListDetailHeader}>{item.teacher_name}</Text>
          {phase !== 'off' && <Text style={sheet.ListDetailSubHeader}>{item.designation}</Text>}
          <View style={sheet.ListDataConatiner}>
            <CalendarIcon />
            <Text style={sheet.ListDataText}>{day}</Text>
          </View>
          {phase === 'off' ? (
            <Text style={styles.note}>
              <Text style={styles.strong}>Reason for holiday :</Text> {holiday_tag}
            </Text>
          ) : (
            <View style={sheet.ListDataConatiner}>
              <LineIcon name="clock" size={16} strokeWidth={1.6} color={AppColors.borderP} />
              <Text style={sheet.ListDataText}>
                {item.start_time} to {item.end_time} {zoneLabel(start ?? now)}
              </Text>
            </View>
          )}
          {!!material && (
            <Text style={styles.note}>
              <Text style={styles.strong}>Material :</Text> {material}
            </Text>
          )}
        </View>
      </View>
      {isLive && (
        <GradientButton
          title="Click to Join"
          style={styles.join}
          textStyle={styles.joinText}
          onPress={onJoin}
        />
      )}
    </View>
  );
}

const { FONT_FAMILY_EN_400: regular, FONT_FAMILY_EN_500: medium } = AppFonts;

const styles = StyleSheet.create({
  card: { ...lifted(2) },
  fill: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: scale(12) },
  title: { fontFamily: medium, fontSize: scale(14), lineHeight: scale(21), color: AppColors.LinerSecound },
  countdown: { marginTop: 2, fontFamily: regular, fontSize: scale(12), color: AppColors.Search },
  body: { flexDirection: 'row', alignItems: 'center', gap: scale(12), padding: scale(12) },
  photo: {
    width: scale(72),
    height: scale(72),
    borderRadius: scale(36),
    backgroundColor: AppColors.LIGHT_PINK,
  },
  note: {
    marginTop: 6,
    fontFamily: regular,
    fontSize: scale(12),
    lineHeight: scale(18),
    color: AppColors.Search,
  },
  strong: { fontFamily: medium },
  join: {
    minHeight: 44,
    justifyContent: 'center',
    marginTop: 0,
    marginBottom: scale(14),
    borderRadius: 22,
    paddingHorizontal: 36,
  },
  joinText: { fontFamily: medium, fontSize: scale(14) },
});
