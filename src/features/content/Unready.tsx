import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Loader } from '@/components/overlays/Loader';
import { Vacant } from '@/components/pages/Vacant';
import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import type { Failure, LoadState } from '@/core/useAnswer';
import { SOMETHING_WENT_WRONG } from '@/texts/messages';
import { useSpoken } from '@/texts/spoken';
import { AppColors } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

import { failureView } from './NoData';

interface Props {
  of: { state: LoadState; failure?: Failure | null; retry(): unknown };
  /** The screen's own line for "there is nothing", or a view of its own. */
  empty?: ReactNode;
  /** The screen's own line for a failure, in place of the general one. */
  failed?: string;
  /** Stands for one section among others, not for a whole page. */
  isSection?: boolean;
}

/** What stands in place of a content that is loading, has failed or is empty; nothing once it is ready. */
export function Unready({ of: { state, failure, retry }, empty, failed, isSection = false }: Props) {
  const spoken = useSpoken();
  const again = () => void retry();
  switch (state) {
    case 'ready':
      return null;
    case 'loading':
      if (!isSection) return <Loader isLoading />;
      return <Spinner style={styles.section} />;
    case 'empty':
      if (typeof empty !== 'string') return empty;
      return isSection ? <Line text={empty} /> : <Vacant text={empty} />;
    case 'failed':
      if (isSection)
        return <Line text={failed ?? failure?.message ?? SOMETHING_WENT_WRONG} onRetry={again} />;
      return (
        <Vacant
          {...(failed ? { text: failed } : failureView)}
          button={{ label: spoken('Try Again'), onPress: again }}
        />
      );
  }
}

function Line({ text, onRetry }: { text: string; onRetry?(): void }) {
  const spoken = useSpoken();
  return (
    <View style={styles.section}>
      <Text style={HomeStyle.chatDescription}>{text}</Text>
      {onRetry && (
        <Pressable role="button" style={styles.again} onPress={onRetry}>
          <Text style={[HomeStyle.welcomeText, styles.againText]}>{spoken('Try Again')}</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { alignItems: 'center', paddingVertical: 20 },
  again: { minHeight: 44, paddingHorizontal: 24, justifyContent: 'center' },
  againText: { color: AppColors.THEME_PINK },
});
