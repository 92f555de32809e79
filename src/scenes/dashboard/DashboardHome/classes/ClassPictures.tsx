/*
 * Draws one tappable picture for yoga and one for the weekly class by walking the `looks` table.
 * The user's status picks the picture, while `classes` supplies the live label, the day-off text
 * and the action of a press, so nothing is fetched or worked out here. If a load has failed, the
 * means to retry stands below the cards, which stay in place.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { Unready } from '@/features/content/Unready';
import { AppColors } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

import type { ClassStatus } from './useClassStatus';
import type { HomeUser } from '../../shared/homeUser';
import { DayOffBadge, LiveBadge, SectionHeading } from '../pieces';

/**
 * After `kind` and `title` are taken out, the rest of an entry is a small map from `user.status`
 * to a picture name: 'planner' in the first entry gives 'Planner_Yoga'. `as const` keeps these
 * strings literal, so `kind` can index `classes`.
 */
const looks = [
  { kind: 'yoga', title: 'daily live yoga class', pregnant: 'Pregnant_Yoga', planner: 'Planner_Yoga' },
  { kind: 'weekly', title: 'weekly expert class', pregnant: 'Pregnant_Weekly', planner: 'Planner_Weekly' },
] as const;

/** The tab of the live classes: a picture of each. */
export const ClassPictures = ({ user, classes }: { user: HomeUser; classes: ClassStatus }) => (
  <>
    <SectionHeading title="Classes" />
    <View style={styles.row}>
      {looks.map(({ kind, title, ...picture }) => (
        <Pressable key={kind} role="button" style={styles.card} onPress={() => classes.open(kind)}>
          <Image source={pictures[picture[user.status]]} resizeMode="cover" style={styles.picture} />
          <View style={styles.layer}>
            <Text style={HomeStyle.eventStartText}>{title}</Text>
            <LiveBadge text={classes[kind].live?.label ?? ''} style={styles.badge} />
            <DayOffBadge text={classes[kind].dayOff} style={styles.badge} />
          </View>
        </Pressable>
      ))}
    </View>
    {classes.of.state === 'failed' && <Unready of={classes.of} isSection />}
  </>
);

/**
 * The layer dims the whole picture to keep the title legible: `80` appended to the hex colour is
 * an alpha of 128 out of 255, about half, and needs a six-digit colour before it. Both badges take
 * the same corner, the day-off one drawn last.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, margin: 12 },
  card: { flex: 1, height: 160, overflow: 'hidden', borderRadius: 12, backgroundColor: AppColors.LIGHT_PINK },
  picture: { width: '100%', height: '100%' },
  layer: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    padding: 12,
    backgroundColor: `${AppColors.BLACK}80`,
  },
  badge: { position: 'absolute', top: 6, right: 6 },
});
