/*
 * Feeds the counsellor widget from two sources: the global user info, which is read on every
 * render, and the token, which is loaded once after mounting. The widget is therefore rendered
 * before the token has arrived and again when it has.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { useGlobal } from '@/core/globalState';
import { readUser } from '@/core/session/user';
import type { Token } from '@/domain/records/token';
import CounsellorConnectWidget from '@/scenes/dashboard/CounsellorConnectWidget';
import { AppColors } from '@/theme';

import type { UnconnectedProps } from './table';

/** The counsellor's button over an empty screen, for whoever is signed in. */
export default function Counsellor({ navigation, language }: UnconnectedProps) {
  // May be empty when nobody is signed in; the optional chaining below then passes undefined for
  // each field.
  const info = useGlobal('userInfo');
  const [token, setToken] = useState<Token>();
  // The void makes the effect return undefined, because React would take a returned promise for a
  // cleanup function. Without a stored user the token stays undefined.
  useEffect(() => void readUser().then((user) => setToken(user?.token)), []);

  return (
    <SafeAreaView style={styles.screen}>
      <ToolBarNew titleName="Counsellor button" onLeftImagePress={() => navigation.goBack()} />
      <View style={styles.page}>
        <CounsellorConnectWidget
          token={token}
          full_name_user={info?.full_name}
          user_type={info?.user_type}
          user_lang={language}
          agent_info={info?.agent_info}
          defualt_chat_number={info?.whatsapp_counselor_support_number}
        />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.NEW_WHITE },
  page: { flex: 1, overflow: 'hidden' },
});
