import { Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import type { WaterRecord } from '@/domain/water';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

import { WaterColors } from '../shared/water/colors';
import { WaterCard } from '../shared/water/WaterCard';

interface Props {
  /** null: not known yet. */
  records: WaterRecord[] | null;
  hasFailed: boolean;
  busy: boolean;
  load: () => Promise<void>;
  remove: (key: string) => unknown;
  onViewAll: () => void;
}

/** The glasses of today, the first one first. */
export function Records({ records, hasFailed, busy, load, remove, onViewAll }: Props) {
  const spoken = useSpoken();
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Text style={styles.title} role="heading">
          {"Today's Record"}
        </Text>
        <OutlinedButton title="View All" onPress={onViewAll} />
      </View>
      {[...(records ?? [])].reverse().map((record) => (
        <WaterCard key={record.water_counter_key} record={record}>
          <Pressable
            role="button"
            aria-label={spoken('Remove {{ml}} ml, {{time}}', {
              ml: record.water_ml ?? '',
              time: record.water_drink_time ?? '',
            })}
            disabled={busy}
            hitSlop={8}
            style={styles.remove}
            onPress={() => remove(record.water_counter_key)}
          >
            <LineIcon name="bin" size={16} color={WaterColors.primary} />
          </Pressable>
        </WaterCard>
      ))}
      {records?.length === 0 && <Text style={styles.empty}>Record not available</Text>}
      {!records && hasFailed && (
        <View style={styles.failed}>
          <Text style={styles.empty}>Your glasses could not be loaded</Text>
          <OutlinedButton title="Try again" onPress={() => void load()} />
        </View>
      )}
    </View>
  );
}

const OutlinedButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Pressable role="button" hitSlop={8} style={styles.outlined} onPress={onPress}>
    <Text style={styles.outlinedText}>{title}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  section: { alignSelf: 'stretch', gap: 14 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 17, color: AppColors.DARL_GRAY },
  empty: {
    paddingVertical: 24,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: 14,
    color: AppColors.LIGHT_GRAY,
  },
  failed: { alignItems: 'center' },
  outlined: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: WaterColors.primary,
  },
  outlinedText: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 13, color: WaterColors.primary },
  remove: {
    position: 'absolute',
    top: -8,
    right: -6,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: WaterColors.secondary,
    backgroundColor: AppColors.white_pure,
  },
});
