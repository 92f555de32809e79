import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { analyticsForScreen } from '@/core/analytics';
import { osName } from '@/platform/device';
import { startScreenPerformanceTrace } from '@/platform/tracing';

import { collectAndStoreDeviceInfo, logAdvertisingId } from './deviceInformation';

/** Runs the work once the screen has come to rest; Safari doesn't tell when that is. */
function whenSettled(work: () => void): () => void {
  if (!('requestIdleCallback' in globalThis)) {
    const timer = setTimeout(work, 500);
    return () => clearTimeout(timer);
  }
  const request = requestIdleCallback(work, { timeout: 2000 });
  return () => cancelIdleCallback(request);
}

/** Measures each showing, from its start until the screen has been at rest for a moment or is left. */
function traceShowing(): (how: 'blur' | 'unmount') => void {
  const trace = startScreenPerformanceTrace('LoginScreenChanged', {
    attributes: { source: 'auth_flow' },
    metrics: { visit_count: 1 },
  });
  let isRunning = true;
  const stop = (status: string) => {
    if (isRunning) void trace.then((running) => running.stop({ attributes: { status } }));
    isRunning = false;
  };
  let ready: ReturnType<typeof setTimeout> | undefined;
  const release = whenSettled(() => {
    ready = setTimeout(() => stop('screen_ready'), 1200);
  });
  return (how) => {
    release();
    clearTimeout(ready);
    stop(how);
  };
}

/** What is measured and noted when the login is shown. */
export function useArrival() {
  const isFocused = useIsFocused();
  const endTrace = useRef<ReturnType<typeof traceShowing>>(undefined);
  useEffect(() => {
    if (isFocused) endTrace.current = traceShowing();
    else endTrace.current?.('blur');
  }, [isFocused]);
  useEffect(() => () => endTrace.current?.('unmount'), []);
  useEffect(() => {
    void analyticsForScreen('loginscreen', 'loginscreen', osName);
    void logAdvertisingId();
    return whenSettled(() => void collectAndStoreDeviceInfo());
  }, []);
}
