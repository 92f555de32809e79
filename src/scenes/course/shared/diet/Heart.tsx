/*
 * A heart button without state: it draws what isLoved says and reports the press, so the picture
 * turns only when the caller passes a new value.
 */
import { Pressable, StyleSheet } from 'react-native';

import HeartFilledIcon from '@/components/illustrations/HeartFilledIcon';
import HeartOutlineIcon from '@/components/illustrations/HeartOutlineIcon';
import { isOn } from '@/domain/records/values';

interface Props {
  /** What she likes, for screen readers. */
  of?: string;
  isLoved: unknown;
  onPress(): void;
}

export function Heart({ of = '', isLoved, onPress }: Props) {
  // The flag comes as the record has it, so isOn settles it once for both the icon and the label.
  const loved = isOn(isLoved);
  const Icon = loved ? HeartFilledIcon : HeartOutlineIcon;
  // The label names what a press will do, not the present state. Without a name, 'Like ' is
  // trimmed to 'Like'.
  return (
    <Pressable
      role="button"
      aria-label={`${loved ? 'Unlike' : 'Like'} ${of}`.trim()}
      onPress={onPress}
      style={styles.target}
    >
      <Icon width={25} height={25} />
    </Pressable>
  );
}

/**
 * The negative margin takes 9 off each side: 44 - 18 leaves 26 in the layout, close to the icon's
 * 25.
 */
const styles = StyleSheet.create({
  // As large as a finger, without making its row higher.
  target: { width: 44, height: 44, margin: -9, alignItems: 'center', justifyContent: 'center' },
});
