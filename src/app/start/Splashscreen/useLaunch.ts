import { useEffect, useState } from 'react';

import { analyticsForScreen } from '@/core/analytics';
import type { Navigation } from '@/core/navigation/routes';
import { SharedKeys } from '@/domain/appKeys';
import { captureCode } from '@/features/links/openingCode';
import { followHerClock } from '@/features/reminders/waterReminders';
import { kept } from '@/lib/kept';
import { untilOnline } from '@/lib/untilOnline';
import { wait } from '@/lib/wait';
import { getDeviceIdPn, osName } from '@/platform/device';
import { renewPending } from '@/platform/notifications';
import { quietly } from '@/platform/quietly';
import { startScreenPerformanceTrace } from '@/platform/tracing';

import { startWithPress } from '../presses';
import { openStartRoute } from '../startRoute';

/** A trace that is stopped once, by whoever comes first, and never holds the launch back. */
function launchTrace() {
  const options = { attributes: { source: 'app_launch' }, metrics: { visit_count: 1 } };
  let trace: ReturnType<typeof startScreenPerformanceTrace> | undefined = startScreenPerformanceTrace(
    'Splashscreen',
    options,
  );
  return (status: string) => {
    void trace?.then((running) => running?.stop({ attributes: { status } })).catch(() => undefined);
    trace = undefined;
  };
}

/**
 * One launch: on the first run the first-run splash; later the code that the app was opened with, the start route
 * and the notification that was pressed.
 */
export function useLaunch(navigation: Navigation) {
  const [isFirstRun, setFirstRun] = useState<boolean>();
  const [partnerLogo, setPartnerLogo] = useState('');

  useEffect(() => {
    let ended = false;
    const stopTrace = launchTrace();

    const launch = async () => {
      if ((await kept(SharedKeys.HAS_SEEN_FIRST_SPLASH)) !== 'yes') {
        stopTrace('redirect_splashscreen_new');
        navigation.navigate('SplashScreenNew');
        return;
      }
      setFirstRun(false);
      setPartnerLogo(await kept(SharedKeys.referal_imagee));
      void analyticsForScreen('splashscreen', 'splashscreen', osName);
      void getDeviceIdPn().catch(() => undefined);
      const renewed = quietly(() => renewPending().then(followHerClock));

      const code = await captureCode().catch(() => null);
      await wait(code ? 1000 : 500);
      await untilOnline();
      await wait(800);
      // Before the dashboard sets and cancels reminders.
      await renewed;
      if (ended) return;

      stopTrace('redirect_to_main');
      await startWithPress(() => openStartRoute(navigation));
    };
    void launch();

    return () => {
      ended = true;
      stopTrace('unmount');
    };
  }, [navigation]);

  return { isFirstRun, partnerLogo };
}
