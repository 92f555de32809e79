import { useEffect, useState, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spinner } from '@/components/Spinner';
import { untilOnline } from '@/lib/untilOnline';
import { wait } from '@/lib/wait';
import { currentConnectivity, isOnline } from '@/platform/connectivity';
import { AppColors } from '@/theme';

/** Fetches a screen's module. */
export type Load<Props = never> = () => Promise<{ default: ComponentType<Props> }>;

const waits = [500, 1500, 4000];

/** A screen's code may be lost on the way in the browser: it is asked for again, and offline it is waited for. */
async function patiently<Module>(load: () => Promise<Module>, tries = waits): Promise<Module> {
  try {
    return await load();
  } catch (error) {
    if (!isOnline(await currentConnectivity())) return untilOnline().then(() => patiently(load));
    const [pause, ...rest] = tries;
    if (pause === undefined) throw error;
    await wait(pause);
    return patiently(load, rest);
  }
}

/**
 * A component whose code is loaded when it is first shown, or ahead of that by `fetchAhead`: then it never waits.
 * Unlike `lazy`, it keeps no failure: shown again, it loads anew.
 */
export function lazyComponent<Props extends object>(load: Load<Props>, waiting: ReactNode = null) {
  let ready: ComponentType<Props> | undefined;
  const fetch = async () => {
    ready = (await patiently(load)).default;
    return ready;
  };

  function Lazy(props: Props) {
    const [{ Shown, failure }, setLoaded] = useState<{ Shown?: ComponentType<Props>; failure?: unknown }>(
      () => ({ Shown: ready }),
    );
    useEffect(() => {
      if (Shown) return;
      fetch().then(
        (component) => setLoaded({ Shown: component }),
        (error) => setLoaded({ failure: error }),
      );
    }, [Shown]);
    if (failure) throw failure;
    return Shown ? <Shown {...props} /> : waiting;
  }
  return Object.assign(Lazy, { fetchAhead: () => void fetch().catch(() => undefined) });
}

/** A navigator hands a screen its properties without knowing them; the table of screens has checked them. */
export const lazyScreen = <Props,>(load: Load<Props>) =>
  lazyComponent(load as unknown as Load<object>, <Waiting />);

function Waiting() {
  return (
    <View style={styles.waiting}>
      <Spinner />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: AppColors.white_pure },
});
