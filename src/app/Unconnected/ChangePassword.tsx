/*
 * Puts one button on a page and opens the password sheet through a ref.
 */
import { useRef } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import type { BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { ChangePasswordSheet } from '@/scenes/account/AccountProfileScreen/ChangePasswordSheet';

import { Button } from '../Gallery/pieces';

export default function ChangePassword() {
  // Null until the sheet has mounted, hence the optional call in the button's handler.
  const sheet = useRef<BottomSheetRef>(null);
  return (
    <SafeAreaView style={{ padding: 12 }}>
      <Button label="Open the sheet" onPress={() => sheet.current?.show()} />
      <ChangePasswordSheet ref={sheet} />
    </SafeAreaView>
  );
}
