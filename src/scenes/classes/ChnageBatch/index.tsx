/*
 * Lists the batches of both kinds, lets her tick at most one of each and sends the choice. It
 * serves two routes: the listing, where her own batch can't be ticked, and the change page, where
 * it starts out ticked. Only her own presses are stored; `isTicked` combines them with the fetched
 * batches, and `tick` and the cards both rely on it. After a successful submission the presses are
 * dropped and the fetched lists updated, so that her new batch shows as her own.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { changeScheduleOfBatchAPI } from '@/api';
import { pictures } from '@/assets/pictures';
import { ToolBarMain } from '@/components/bars/ToolBarMain';
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { analyticsForScreen } from '@/core/analytics';
import { leave } from '@/core/navigation/navHelpers';
import type { ScreenProps } from '@/core/navigation/routes';
import { announce, useAccountCall } from '@/core/session/session';
import {
  classesOfBatch,
  isOnOffer,
  isOwnBatch,
  lacksBatch,
  submitBatches,
  withOwnBatch,
  type Kinds,
} from '@/domain/batches';
import { hoursOf } from '@/domain/live';
import type { Kind } from '@/domain/liveClasses';
import type { Num } from '@/domain/records/envelope';
import type { Batch } from '@/domain/records/user';
import { Unready } from '@/features/content/Unready';
import { useLater } from '@/lib/useLater';
import { osName } from '@/platform/device';
import { AppColors } from '@/theme';
import { ChnageBatchStyle as sheet } from '@/theme/sheets/ChnageBatchStyle';

import { changeLook } from './changeLook';
import { listingLook } from './listingLook';
import { useBatches } from './useBatches';

/**
 * Gives the order of the sections on the page; the same names are the keys of the titles, the
 * batches and the ticks.
 */
const kinds = ['yoga', 'weekly'] as const;

/** She chooses at which hours she takes part in the classes: one batch of each kind. */
export default function ChnageBatch({
  navigation,
  route,
}: ScreenProps<'ChnageBatch' | 'ScheduleBatchListingScreen'>) {
  const { from_screen, isShow } = route.params ?? {};
  /** Here her own batch is not ticked, and can't be. */
  const isListing = route.name === 'ScheduleBatchListingScreen';
  // Both looks are imported objects, so Card is the same component at each render; one created in
  // here would make React rebuild the cards and fold them up again.
  const { titles, Heading, Card, Footer } = isListing ? listingLook : changeLook;
  const offered = useBatches(isShow);
  // Empty lists until the batches are there, so the methods below can read them without a check.
  const batches = offered.value ?? { yoga: [], weekly: [] };
  /** What she ticks herself; null: nothing any more. */
  const [ticked, setTicked] = useState<Partial<Kinds<Num | null>>>({});
  const { busy, run } = useAccountCall();
  const later = useLater();
  useEffect(() => void analyticsForScreen('batch_schedule', 'batch_schedule', osName), []);

  // Undefined means that she hasn't touched this kind, null that she has unticked it. With her own
  // batch 3 on the change page, 3 is ticked at first; pressing it stores null and nothing is
  // ticked; pressing 5 stores 5, and only that one is.
  const isTicked = (kind: Kind, batch: Batch) =>
    ticked[kind] === undefined ? !isListing && isOwnBatch(batch) : ticked[kind] === batch.key;

  // Her own batch is refused in the listing, and also where it is the only one of its kind, as
  // there is nothing to change to. Otherwise a press on the ticked batch unticks it, and one on
  // another replaces it; the spread keeps the other kind's tick.
  const tick = (kind: Kind, batch: Batch) => {
    const isOnlyOne = batches[kind].length === 1;
    if (isOwnBatch(batch) && (isListing || isOnlyOne)) {
      return fireSnackbar('this batch is already selected. please select another batch');
    }
    setTicked({ ...ticked, [kind]: isTicked(kind, batch) ? null : batch.key });
  };

  const submit = async () => {
    // Unticked and untouched kinds both come out as an empty string, so only a batch that she has
    // pressed herself is sent: a tick on 7 becomes '7'.
    const keys = { yoga: String(ticked.yoga ?? ''), weekly: String(ticked.weekly ?? '') };
    const lacks = { yoga: lacksBatch(batches.yoga), weekly: lacksBatch(batches.weekly) };
    // The rules about what may be sent are in `submitBatches`. Its result is 'nothing', 'send' or
    // an object whose `say` is the message for her.
    const next = submitBatches(from_screen === 'dashboard_on_start', lacks, keys);
    if (next === 'nothing') return;
    if (next !== 'send') return fireSnackbar(next.say);

    const answer = await run(({ user_key, token }) =>
      changeScheduleOfBatchAPI(user_key, keys.yoga, keys.weekly, token),
    );
    if (!answer) return;
    // With the presses gone, `isTicked` goes by her own batch again, which the next step sets to
    // the one just sent.
    setTicked({});
    // Uses the keys that were sent, so the page shows the change without waiting for a new fetch.
    offered.change(({ yoga, weekly }) => ({
      yoga: withOwnBatch(yoga, 'user_yoga_batch', keys.yoga),
      weekly: withOwnBatch(weekly, 'user_weekly_batch', keys.weekly),
    }));
    announce.batch(isListing);
    // The listing also fetches its batches again, without holding up the message.
    if (isListing) void offered.retry();
    setTimeout(() => fireSnackbar(answer.message, AppColors.GREEN), 300);
    // Opened from the menu, the page stays; from elsewhere it is left at the same 300 ms at which
    // the message is due.
    if (from_screen !== 'menu') later(300, () => leave(navigation, route));
  };

  /** A batch without classes has none. */
  const card = (kind: Kind, batch: Batch, place: number) => {
    const classes = classesOfBatch(batch);
    if (!classes[0]) return null;
    // The spaces within the hours become non-breaking, while the one before the bracket stays
    // ordinary. A long heading can thus wrap before the bracket but not in the middle of the
    // hours.
    const hours = hoursOf(classes[0].start_time, classes[0].end_time, '-');
    return (
      <Card
        key={place}
        kind={kind}
        name={batch.batch_name ?? ''}
        hours={hours && ` (${hours.replaceAll(' ', '\u00A0')})`}
        classes={classes}
        isOwn={isOwnBatch(batch)}
        isTicked={isTicked(kind, batch)}
        onPress={() => tick(kind, batch)}
      />
    );
  };

  // In the listing the back arrow appears only when she came from the menu or the dashboard. A
  // kind with no batch on offer is left out together with its heading, and the submit button waits
  // until the batches are ready.
  return (
    <SafeAreaView edges={['top', 'left', 'right', 'bottom']} style={sheet.MainConatiner}>
      {isListing ? (
        <ToolBarMain
          titleName="schedule your batch"
          leftImage={from_screen === 'menu' || from_screen === 'dashboard' ? pictures.ic_back : null}
          onLeftImagePress={navigation.goBack}
        />
      ) : (
        <ToolBarNew titleName="Schedule your batch" onLeftImagePress={navigation.goBack} />
      )}
      <Unready of={offered} empty="Data Not Available" />
      {offered.state === 'ready' && (
        <>
          <ScrollView contentContainerStyle={styles.page}>
            {kinds
              .filter((kind) => batches[kind].some(isOnOffer))
              .map((kind) => (
                <View key={kind} role="group" aria-label={titles[kind]}>
                  <Heading title={titles[kind]} />
                  {batches[kind].map((batch, index) => card(kind, batch, index))}
                </View>
              ))}
          </ScrollView>
          <Footer onSubmit={() => void submit()} />
        </>
      )}
      <Loader isLoading={busy} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ page: { paddingHorizontal: 4, paddingBottom: 24 } });
