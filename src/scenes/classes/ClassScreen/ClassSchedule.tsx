import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Loader } from '@/components/overlays/Loader';
import { Text } from '@/components/Text';
import type { DashboardUser } from '@/core/session/useDashboardUser';
import { whenOnline } from '@/core/whenOnline';
import { asLanguage } from '@/domain/language';
import type { Kind } from '@/domain/liveClasses';
import { listOf } from '@/domain/records/listOf';
import { HelpWindow } from '@/features/activities/HelpWindow';
import { joinClass, type JoinOptions } from '@/features/classes/joinClass';
import NoData from '@/features/content/NoData';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, scale } from '@/theme';
import { YogaScheduleStyle as sheet } from '@/theme/sheets/YogaScheduleStyle';

import { HealthDeclaration } from './HealthDeclaration';
import { HowToAttend } from './HowToAttend';
import { ScheduleCard } from './ScheduleCard';
import type { Schedule } from './schedules';

const trimesters = [
  'yoga for all trimester',
  'yoga for trimester one',
  'yoga for trimester two',
  'yoga for trimester three',
];
const noClass = { yoga: 'Data Not Available', weekly: 'weekly schedule will apear here' };

interface Props {
  kind: Kind;
  schedule: Schedule;
  user: DashboardUser;
  join: JoinOptions;
}

/** The coming classes of a kind; she joins the first one from here. */
export function ClassSchedule({ kind, schedule, user, join }: Props) {
  const spoken = useSpoken();
  const { state, classes, extras } = schedule;
  const { info } = user;
  const navigation = useNavigation();
  const [isWatching, setWatching] = useState(false);
  const video = listOf(extras.commonInstructionsVideo)[0]?.media_url;
  const yogaTitle =
    info.user_type === 'planner'
      ? 'yoga for planner'
      : (trimesters[Number(schedule.trimester ?? 0)] ?? trimesters[0]);
  const askTeachers = () => void whenOnline(() => navigation.navigate('YogaCommunity', undefined));

  if (state === 'loading') return <Loader isLoading />;
  return (
    <View style={sheet.MainContiner}>
      {state === 'failed' ? (
        <NoData statusCode={0} currentDay={info.current_day} segment={`live_${kind}`} />
      ) : (
        <FlatList
          contentContainerStyle={styles.list}
          data={classes}
          keyExtractor={(item, index) => String(item.class_key ?? item.id ?? index)}
          ListHeaderComponent={
            <>
              <HowToAttend
                kind={kind}
                language={asLanguage(info.user_lang)}
                onWatch={video ? () => void whenOnline(() => setWatching(true)) : undefined}
                onSupport={askTeachers}
              />
              <Text style={styles.heading} role="heading">
                Class schedule
              </Text>
            </>
          }
          ListEmptyComponent={<Text style={styles.none}>{noClass[kind]}</Text>}
          renderItem={({ item, index }) => (
            <ScheduleCard
              kind={kind}
              item={item}
              title={kind === 'yoga' ? yogaTitle : undefined}
              isFirst={index === 0}
              onJoin={() => void joinClass(kind, item, user, join)}
            />
          )}
        />
      )}
      {kind === 'yoga' && (
        <>
          <Pressable
            role="button"
            aria-label={spoken('Ask the yoga teachers')}
            style={[sheet.fabIconChat, styles.chat]}
            onPress={askTeachers}
          >
            <LineIcon name="chat" size={28} color={AppColors.white_pure} />
          </Pressable>
          <HelpWindow visible={isWatching} tutorials={[{ url: video }]} onClose={() => setWatching(false)} />
          <HealthDeclaration info={info} extras={extras} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 4, paddingBottom: 100 },
  heading: {
    marginTop: scale(18),
    marginHorizontal: scale(20),
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: scale(16),
    color: AppColors.headerColorP,
  },
  none: {
    paddingVertical: 50,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 14,
    color: AppColors.LIGHT_GRAY,
  },
  chat: { bottom: 20, opacity: 0.95 },
});
