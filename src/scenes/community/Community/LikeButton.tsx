import { Image, Pressable, StyleSheet } from 'react-native';

import { addlike } from '@/api';
import { pictures } from '@/assets/pictures';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { messageOf } from '@/core/session/session';
import { usePress } from '@/core/usePress';
import type { ReactionRequest } from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import { useSpoken } from '@/texts/spoken';

import { cardStyles } from './cardStyles';

interface Props {
  liked: boolean;
  count?: Num;
  target: Omit<ReactionRequest, 'type'>;
  token: string;
  /** Shows the like, or takes it back, before the server has answered; a refusal undoes it. */
  onChange(liked: boolean, count: number): void;
}

export function LikeButton({ liked, count = 0, target, token, onChange }: Props) {
  const spoken = useSpoken();
  const { press } = usePress();
  const like = () =>
    void press(async () => {
      const before = Number(count);
      onChange(!liked, Math.max(before + (liked ? -1 : 1), 0));
      const answer = await addlike(token, { ...target, type: 'like' });
      if (answer.status === 200 || answer.status === 202) return;
      onChange(liked, before);
      fireSnackbar(messageOf(answer));
    });
  return (
    <Pressable
      role="button"
      aria-label={`${spoken('Like')} ${count}`}
      aria-pressed={liked}
      style={cardStyles.button}
      onPress={like}
    >
      <Image source={liked ? pictures.heart_filled : pictures.heart} style={styles.heart} />
      <Text style={cardStyles.count}>{count}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ heart: { width: 20, height: 20 } });
