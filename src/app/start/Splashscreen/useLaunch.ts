import { useEffect, useState } from 'react';

import { analyticsForScreen } from '@/core/analytics';
import type { Navigation } from '@/core/navigation/routes';
import { captureCode } from '@/features/links/openingCode';
import { wait } from '@/lib/wait';
import { currentConnectivity, isOnline, onConnectivity } from '@/platform/connectivity';
import { getDeviceIdPn, osName } from '@/platform/device';
import { LocalStore } from '@/platform/stores';
import { startScreenPerformanceTrace } from '@/platform/tracing';

import { listenForPresses, startWithPress } from '../presses';
import { openStartRoute } from '../startRoute';

type Release = () => void;

const read = (key: string) => LocalStore.get(key).catch(() => '');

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

/** Waits for the first report that says online; gives up when the screen ends. */
function untilOnline(onEnd: (release: Release) => void): Promise<void> {
  return new Promise((resolve) => {
    onEnd(onConnectivity((now) => isOnline(now) && resolve()));
    void currentConnectivity().then((now) => isOnline(now) && resolve());
  });
}

/**
 * One launch: on the first run the first-run splash; later the code that the app was opened with, the start route
 * and the notification that was pressed.
 */
export function useLaunch(navigation: Navigation) {
  const [isFirstRun, setFirstRun] = useState<boolean>();
  const [partnerLogo, setPartnerLogo] = useState('');

  useEffect(() => {
    const releases: Release[] = [];
    let ended = false;
    const onEnd = (release: Release) => (ended ? release() : releases.push(release));
    const stopTrace = launchTrace();

    const launch = async () => {
      if ((await read('HAS_SEEN_FIRST_SPLASH')) !== 'yes') {
        stopTrace('redirect_splashscreen_new');
        navigation.navigate('SplashScreenNew');
        return;
      }
      setFirstRun(false);
      setPartnerLogo(await read('referal_imagee'));
      void analyticsForScreen('splashscreen', 'splashscreen', osName);
      void getDeviceIdPn().catch(() => undefined);

      const code = await captureCode().catch(() => null);
      await wait(code ? 1000 : 500);
      await untilOnline(onEnd);
      await wait(800);
      if (ended) return;

      stopTrace('redirect_to_main');
      const start = () => openStartRoute(navigation);
      onEnd(listenForPresses({ start, standing: Promise.resolve() }));
      await startWithPress(start);
    };
    void launch();

    return () => {
      ended = true;
      stopTrace('unmount');
      releases.forEach((release) => release());
    };
  }, [navigation]);

  return { isFirstRun, partnerLogo };
}
