import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { changeScheduleOfBatchAPI } from '@/api';
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { GradientButton } from '@/components/GradientButton';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import { EventBus } from '@/core/events';
import type { ScreenProps } from '@/core/navigation/routes';
import { announce, useAccountCall } from '@/core/session/session';
import { AppKeys } from '@/domain/appKeys';
import { isOwnBatch, lacksBatch, submitBatches, type Kinds } from '@/domain/batches';
import type { Kind } from '@/domain/liveClasses';
import type { Num } from '@/domain/records/envelope';
import { listOf } from '@/domain/records/listOf';
import type { Batch } from '@/domain/records/user';
import { useLater } from '@/lib/useLater';
import { osName } from '@/platform/device';
import { AppColors, AppFonts, scale } from '@/theme';
import { ChnageBatchStyle as sheet } from '@/theme/sheets/ChnageBatchStyle';

import { BatchCard } from './BatchCard';
import { useBatches } from './useBatches';

const titles = { yoga: 'Daily Live Yoga Class', weekly: 'Weekly Expert Session' };
const kinds = ['yoga', 'weekly'] as const;

/** She chooses at which hours she takes part in the classes: one batch of each kind. */
export default function ChnageBatch({
  navigation,
  route,
}: ScreenProps<'ChnageBatch' | 'ScheduleBatchListingScreen'>) {
  const { from_screen, isShow } = route.params ?? {};
  /** Her own batch carries a tag and can't be ticked. */
  const tagsOwn = route.name === 'ScheduleBatchListingScreen';
  const { batches, isLoading, load } = useBatches(isShow);
  /** What she ticks herself; null: nothing any more. */
  const [ticked, setTicked] = useState<Partial<Kinds<Num | null>>>({});
  const { busy, run } = useAccountCall();
  const later = useLater();
  useEffect(() => void analyticsForScreen('batch_schedule', 'batch_schedule', osName), []);

  const isTicked = (kind: Kind, batch: Batch) =>
    ticked[kind] === undefined ? !tagsOwn && isOwnBatch(batch) : ticked[kind] === batch.key;

  const tick = (kind: Kind, batch: Batch) => {
    const isOnlyOne = listOf(batches[kind]).length === 1;
    if (isOwnBatch(batch) && (tagsOwn || isOnlyOne)) {
      return fireSnackbar('this batch is already selected. please select another batch');
    }
    setTicked({ ...ticked, [kind]: isTicked(kind, batch) ? null : batch.key });
  };

  const submit = async () => {
    const keys = { yoga: String(ticked.yoga ?? ''), weekly: String(ticked.weekly ?? '') };
    const lacks = { yoga: lacksBatch(batches.yoga), weekly: lacksBatch(batches.weekly) };
    const next = submitBatches(from_screen === 'dashboard_on_start', lacks, keys);
    if (next === 'nothing') return;
    if (next !== 'send') return fireSnackbar(next.say);

    const answer = await run(({ user_key, token }) =>
      changeScheduleOfBatchAPI(user_key, keys.yoga, keys.weekly, token),
    );
    if (!answer) return;
    if (tagsOwn) EventBus.emit(AppKeys.REFRESHDASH, { name: 'change_language' });
    else announce('batch');
    setTimeout(() => fireSnackbar(answer.message, AppColors.GREEN), 300);
    if (from_screen !== 'menu') return later(300, navigation.goBack);
    await load();
    setTicked({});
  };

  return (
    <SafeAreaView edges={['top', 'left', 'right', 'bottom']} style={sheet.MainConatiner}>
      <ToolBarNew titleName="Schedule your batch" onLeftImagePress={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.page}>
        {kinds.map((kind) => {
          const list = listOf(batches[kind]);
          if (list.length === 0) return null;
          return (
            <View key={kind} role="group" aria-label={titles[kind]}>
              <Text style={styles.title} role="heading">
                {titles[kind]}
              </Text>
              <Text style={styles.hint}>( Select any one batch )</Text>
              {list.map((batch, index) => (
                <BatchCard
                  key={String(batch.id ?? index)}
                  batch={batch}
                  isTicked={isTicked(kind, batch)}
                  hasTag={tagsOwn && isOwnBatch(batch)}
                  onPress={() => tick(kind, batch)}
                />
              ))}
            </View>
          );
        })}
      </ScrollView>
      <View style={styles.footer}>
        <GradientButton title="Submit" style={styles.submit} onPress={() => void submit()} />
      </View>
      <Loader isLoading={isLoading || busy} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: scale(16), paddingBottom: 24 },
  title: {
    marginTop: 20,
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: scale(17),
    color: AppColors.headerColorP,
  },
  hint: {
    marginTop: 2,
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: scale(12),
    color: AppColors.LIGHT_GRAY,
  },
  footer: { paddingVertical: 10, backgroundColor: AppColors.white_pure },
  submit: { marginTop: 0, marginBottom: 0 },
});
