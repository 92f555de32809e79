/*
 * Shows the recordings of one category under a toolbar with its title and a way back. The route
 * params choose the category, the title and the recording to play first, and a language among them
 * wins over the one in the stored user info.
 */
import { useEffect } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarMainSvgNew } from '@/components/bars/ToolBarMainSvgNew';
import { analyticsForScreen } from '@/core/analytics';
import { useGlobal } from '@/core/globalState';
import type { ScreenProps } from '@/core/navigation/routes';
import { useIsGuest } from '@/core/session/useIsGuest';
import { RecordingList } from '@/features/video/RecordingList';
import { osName } from '@/platform/device';
import { LiveDailyYogaStyle as sheet } from '@/theme/sheets/LiveDailyYogaStyle';

/** The recorded sessions of a category. */
export default function SessionHomeDetails({
  navigation,
  route: { params = {} },
}: ScreenProps<'SessionHomeDetails'>) {
  const info = useGlobal('userInfo');
  const guest = useIsGuest();
  // `void` drops what the call returns, since an effect may return nothing but a cleanup.
  useEffect(() => void analyticsForScreen('session_details', 'session_details', osName), []);

  // While `guest` is null only the toolbar stands, so the list is never mounted with an open
  // question about who she is.
  return (
    <SafeAreaView edges={['top', 'left', 'right', 'bottom']} style={sheet.MainConatiner}>
      <ToolBarMainSvgNew
        leftImage={pictures.arrow_left}
        onLeftImagePress={navigation.goBack}
        titleName={params.title}
      />
      {guest !== null && (
        <RecordingList
          categoryKey={params.sessions_category_key}
          user={{ info: { ...info, user_lang: params.user_lang || info?.user_lang }, isGuest: guest }}
          asksSignIn
          marksPlaying
          opening={400}
          playFirst={params.sessions_detail_key}
        />
      )}
    </SafeAreaView>
  );
}
