import { useEffect } from 'react';

import type { Navigation } from '@/core/navigation/routes';
import { startScreenPerformanceTrace } from '@/platform/tracing';

type Ending = 'screen_ready' | 'blur' | 'refocus' | 'unmount';

const readyAfter = 1500;

/** Measures one visit, and gives what ends it; the first ending counts. */
function traceVisit() {
  const trace = startScreenPerformanceTrace('HomeScreen', {
    attributes: { source: 'dashboard_flow' },
    metrics: { visit_count: 1 },
  });
  let isRunning = true;
  const stop = (status: Ending) => {
    clearTimeout(timer);
    if (isRunning) void trace.then((running) => running.stop({ attributes: { status } }));
    isRunning = false;
  };
  const timer = setTimeout(() => stop('screen_ready'), readyAfter);
  return stop;
}

/** Tells the performance service how each visit of the home screen went. */
export function useScreenTrace(navigation: Navigation) {
  useEffect(() => {
    let stop = traceVisit();
    const listeners = [
      navigation.addListener('focus', () => {
        stop('refocus');
        stop = traceVisit();
      }),
      navigation.addListener('blur', () => stop('blur')),
    ];
    return () => {
      listeners.forEach((release) => release());
      stop('unmount');
    };
  }, [navigation]);
}
