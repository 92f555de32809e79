/*
 * Shows the notice while this screen has focus; closing it goes back, which takes the focus away.
 */
import { useIsFocused } from '@react-navigation/native';

import { NotificationNotice } from '@/scenes/course/DeaMomScreen/NotificationNotice';

import type { UnconnectedProps } from './table';

export default function LetterNotice({ navigation }: UnconnectedProps) {
  return <NotificationNotice visible={useIsFocused()} onClose={() => navigation.goBack()} />;
}
