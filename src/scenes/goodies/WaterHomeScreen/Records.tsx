/*
 * Lists today's glasses, each with a button to remove it, and says below them how the loading
 * stands. The records and the report of the request come in separately, so glasses that are
 * already known stay visible when a later request fails. Removing and opening the full history are
 * passed up to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/IconButton';
import { PinkButton } from '@/components/PinkButton';
import { Text } from '@/components/Text';
import type { Loaded } from '@/core/useAnswer';
import type { WaterRecord } from '@/domain/water';
import { Unready } from '@/features/content/Unready';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

import { WaterColors } from '../shared/water/colors';
import { WaterCard } from '../shared/water/WaterCard';

interface Props {
  /** null: not known yet. */
  records: WaterRecord[] | null;
  /**
   * Tells whether the request failed or is still running, and is passed on to Unready.
   */
  report: Loaded<WaterRecord[]>;
  /**
   * Disables every remove button at once.
   */
  isLocked: boolean;
  remove: (key: string) => unknown;
  onViewAll: () => void;
}

/** The glasses of today, the first one first. */
export function Records({ records, report, isLocked, remove, onViewAll }: Props) {
  const spoken = useSpoken();
  // The list is copied first because reverse changes an array in place and would turn the caller's
  // records around. A record without a key falls back to its place in the list. A failure is shown
  // only when no request is running. Otherwise null records mean loading and an empty list means
  // there are none, and with at least one record neither is shown.
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Text style={styles.title} role="heading">
          {"Today's Record"}
        </Text>
        <PinkButton plain title="View All" onPress={onViewAll} />
      </View>
      {[...(records ?? [])].reverse().map((record, place) => (
        <WaterCard key={record.water_counter_key || place} record={record}>
          <View style={styles.corner}>
            <IconButton
              icon="bin"
              size={16}
              color={WaterColors.primary}
              disc={styles.remove}
              label={spoken('Remove {{ml}} ml, {{time}}', {
                ml: record.water_ml,
                time: record.water_drink_time ?? '',
              })}
              disabled={isLocked}
              onPress={() => remove(record.water_counter_key)}
            />
          </View>
        </WaterCard>
      ))}
      {report.failure && !report.isAsking ? (
        <Unready isSection of={{ ...report, state: 'failed' }} failed="Your glasses could not be loaded" />
      ) : (
        !records?.length && (
          <Unready
            isSection
            of={{ ...report, state: records ? 'empty' : 'loading' }}
            empty="Record not available"
          />
        )
      )}
    </View>
  );
}

/**
 * The negative offsets of corner let the remove button stick out over the edge of its card.
 */
const styles = StyleSheet.create({
  section: { alignSelf: 'stretch', gap: 14 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 17, color: AppColors.DARL_GRAY },
  corner: { position: 'absolute', top: -14, right: -12 },
  remove: {
    width: 32,
    height: 32,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: WaterColors.secondary,
    backgroundColor: AppColors.white_pure,
  },
});
