import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Dialog, type DialogAction } from '@/components/overlays/Dialog';
import { setGlobal } from '@/core/globalState';
import type { UserInfo } from '@/domain/records/user';
import { isNewerVersion } from '@/domain/userInfo';
import { downloadPage } from '@/features/support/support';
import { useIsInFront } from '@/lib/useIsInFront';
import { appVersion, osName } from '@/platform/device';
import { openOutside } from '@/platform/links';

/**
 * Stands at home while the server knows a newer Android version of the app; "Later" puts it off until its next answer.
 * One that can't be put off is left to `ForcedUpdate`.
 */
export function UpdateNotice({ info }: { info: UserInfo }) {
  const isInFront = useIsInFront();
  const [putOff, setPutOff] = useState<UserInfo | null>(null);
  const isNewer = osName === 'android' && isNewerVersion(appVersion, info.nextAppVersion);
  const isForced = isNewer && info.force_update_app === 'Yes';
  useEffect(() => {
    // Elsewhere it would cut into what she does there.
    if (isInFront) setGlobal({ isUpdateForced: isForced });
  }, [isInFront, isForced]);

  return (
    <Notice
      visible={isInFront && isNewer && !isForced && putOff !== info}
      others={[{ label: 'Later', onPress: () => setPutOff(info) }]}
    />
  );
}

/** Stands over every screen that a press or a link opens: a phone takes a screen's own windows away with it. */
export default function ForcedUpdate() {
  return <Notice visible others={[]} />;
}

const Notice = ({ visible, others }: { visible: boolean; others: DialogAction[] }) => (
  <Dialog
    visible={visible}
    icon={<Image source={pictures.logo_pn} style={styles.picture} />}
    title="Update available"
    text="A new version of the app is available. Do you want to update now?"
    actions={[{ label: 'Update Now', onPress: () => void openOutside(downloadPage) }, ...others]}
  />
);

const styles = StyleSheet.create({ picture: { width: 64, height: 64 } });
