/*
 * Draws a button of text alone, in the hub's link style and her language's bold face, with a
 * pressable area of at least 44 by 44.
 */
import { Pressable } from 'react-native';

import { Text } from '@/components/Text';

import { sheet } from './sheet';
import { useHubTexts } from './useHubTexts';

export function LinkButton({ label, onPress }: { label: string; onPress: () => void }) {
  const { faces } = useHubTexts();
  return (
    <Pressable role="button" style={sheet.link} onPress={onPress}>
      <Text style={[sheet.linkText, { fontFamily: faces.bold }]}>{label}</Text>
    </Pressable>
  );
}
