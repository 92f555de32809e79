/*
 * Decides what a diet tab shows: a loader while it is busy, then Unready with its retry unless the
 * content is ready, else the children in their container. On request it adds a bar beneath them,
 * whose button reads isDone and calls markDone from useActivity. The content's value stays with
 * the caller, as the props take just its state and retry.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Loader } from '@/components/overlays/Loader';
import { Text } from '@/components/Text';
import type { Loaded } from '@/core/useAnswer';
import { Unready } from '@/features/content/Unready';
import { AppColors, width_layout } from '@/theme';
import { DietStyle } from '@/theme/sheets/DietStyle';

import { useActivity } from '../activity/ActivityProvider';

type Props = PropsWithChildren<{
  isBusy: boolean;
  content: Pick<Loaded<unknown>, 'state' | 'retry'>;
  /** Without a footer under its tabs, each has its own "Mark as done". */
  hasDoneBar: boolean;
}>;

/** What every tab of the diet stands in. */
export function TabPage({ isBusy, content, hasDoneBar, children }: Props) {
  // This check comes first, so a state left over from an earlier load does not show through while
  // the tab waits.
  if (isBusy) return <Loader isLoading />;
  if (content.state !== 'ready') return <Unready of={content} />;
  return (
    <View style={DietStyle.container}>
      {children}
      {hasDoneBar && <DoneBar />}
    </View>
  );
}

function DoneBar() {
  const { isDone, markDone } = useActivity();
  // Two equal greens make a flat fill once it is done; before that the gradient runs from left to
  // right, since x goes from 0 to 1 and y stays 0. The "as const" keeps the pairs as tuples rather
  // than string arrays.
  const colours = isDone
    ? ([AppColors.GREEN, AppColors.GREEN] as const)
    : ([AppColors.LinerFirst, AppColors.LinerSecound] as const);
  return (
    <View style={DietStyle.bottomView}>
      <Pressable role="checkbox" aria-checked={isDone} onPress={markDone}>
        <LinearGradient
          colors={colours}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={[
            isDone ? DietStyle.markAsDoneViewWithoutBorder : DietStyle.markAsDoneViewWithBorder,
            styles.button,
          ]}
        >
          <LineIcon name="check" size={DietStyle.checkedImg.width} color={AppColors.white_pure} />
          <Text style={DietStyle.markAsDoneTextWhite}>Mark as done</Text>
        </LinearGradient>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({ button: { width: width_layout(54) } });
