import { lazy, Suspense, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spinner } from '@/components/Spinner';
import { sharedCode } from '@/platform/sharedCode';
import { AppColors } from '@/theme';

/** Fetches a screen's module. */
export type Load<Props = never> = () => Promise<{ default: ComponentType<Props> }>;

const waits = [500, 1500, 4000];

/** A screen's code may be lost on the way in the browser: it is asked for again before the screen gives up. */
export async function patiently<Module>(load: () => Promise<Module>, tries = waits): Promise<Module> {
  try {
    await sharedCode();
    return await load();
  } catch (error) {
    const [wait, ...rest] = tries;
    if (wait === undefined) throw error;
    await new Promise((resolve) => setTimeout(resolve, wait));
    return patiently(load, rest);
  }
}

/** A screen whose code is loaded when it is first opened, or ahead of that by `fetchAhead`: then it never waits. */
export function lazyScreen<Props>(load: Load<Props>) {
  let ready: ComponentType<object> | undefined;
  const fetch = async () => {
    const module = (await patiently<unknown>(load)) as { default: ComponentType<object> };
    ready = module.default;
    return module;
  };
  const Screen = lazy(fetch);

  function LazyScreen(props: object) {
    const [Shown] = useState(() => ready ?? Screen);
    return (
      <Suspense fallback={<Waiting />}>
        <Shown {...props} />
      </Suspense>
    );
  }
  return Object.assign(LazyScreen, { fetchAhead: () => void fetch().catch(() => undefined) });
}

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
