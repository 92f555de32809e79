import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';

import { Loader } from '@/components/overlays/Loader';
import { Vacant } from '@/components/pages/Vacant';
import { Text } from '@/components/Text';
import type { Failure, LoadState } from '@/core/useAnswer';
import { SOMETHING_WENT_WRONG } from '@/texts/messages';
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

const TRY_AGAIN = 'Try Again';

/** What stands in place of a content that is loading, has failed or is empty; nothing once it is ready. */
export function Unready({ of: { state, failure, retry }, empty, failed, isSection = false }: Props) {
  const again = () => void retry();
  switch (state) {
    case 'ready':
      return null;
    case 'loading':
      if (!isSection) return <Loader isLoading />;
      return <ActivityIndicator style={styles.section} color={AppColors.THEME_PINK} aria-label="Loading" />;
    case 'empty':
      if (typeof empty !== 'string') return empty;
      return isSection ? <Line text={empty} /> : <Vacant text={empty} />;
    case 'failed':
      if (isSection)
        return <Line text={failed ?? failure?.message ?? SOMETHING_WENT_WRONG} onRetry={again} />;
      return (
        <Vacant
          {...(failed ? { text: failed } : failureView)}
          button={{ label: TRY_AGAIN, onPress: again }}
        />
      );
  }
}

function Line({ text, onRetry }: { text: string; onRetry?(): void }) {
  return (
    <View style={styles.section}>
      <Text style={HomeStyle.chatDescription}>{text}</Text>
      {onRetry && (
        <Pressable role="button" style={styles.again} onPress={onRetry}>
          <Text style={[HomeStyle.welcomeText, styles.againText]}>{TRY_AGAIN}</Text>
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
