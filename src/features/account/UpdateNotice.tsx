import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Dialog } from '@/components/overlays/Dialog';
import type { UserInfo } from '@/domain/records/user';
import { isNewerVersion } from '@/domain/userInfo';
import { downloadPage } from '@/features/support/support';
import { useIsInFront } from '@/lib/useIsInFront';
import { appVersion, osName } from '@/platform/device';
import { openOutside } from '@/platform/links';

/** Stands while the server knows a newer Android version of the app; "Later" puts it off until its next answer. */
export function UpdateNotice({ info }: { info: UserInfo }) {
  const isInFront = useIsInFront();
  const [putOff, setPutOff] = useState<UserInfo | null>(null);
  const isNewer = osName === 'android' && isNewerVersion(appVersion, info.nextAppVersion);
  const later = { label: 'Later', onPress: () => setPutOff(info) };

  return (
    <Dialog
      visible={isInFront && putOff !== info && isNewer}
      icon={<Image source={pictures.logo_pn} style={styles.picture} />}
      title="Update available"
      text="A new version of the app is available. Do you want to update now?"
      actions={[
        { label: 'Update Now', onPress: () => void openOutside(downloadPage) },
        ...(info.force_update_app === 'Yes' ? [] : [later]),
      ]}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: 64, height: 64 } });
