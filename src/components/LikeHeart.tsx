import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useSpoken } from '@/platform/spoken';

import HeartFilledIcon from './illustrations/HeartFilledIcon';
import HeartOutlineIcon from './illustrations/HeartOutlineIcon';

interface Props {
  isLiked: boolean;
  /** What she likes, where a page has several hearts. */
  of?: string;
  /** Of the heart; its target is always as large as a finger. */
  size?: number;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

export function LikeHeart({ isLiked, of = '', size = 30, style, onPress }: Props) {
  const spoken = useSpoken();
  const Heart = isLiked ? HeartFilledIcon : HeartOutlineIcon;
  return (
    <Pressable
      role="switch"
      aria-label={spoken('Like {{name}}', { name: of }).trim()}
      aria-checked={isLiked}
      style={({ pressed }) => [styles.target, style, pressed && styles.pressed]}
      onPress={onPress}
    >
      <Heart width={size} height={size} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  target: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
