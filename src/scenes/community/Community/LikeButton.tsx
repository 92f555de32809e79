import { Image } from 'react-native';

import { addlike } from '@/api';
import { pictures } from '@/assets/pictures';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { messageOf } from '@/core/session/session';
import { usePress } from '@/core/usePress';
import type { ReactionRequest } from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import type { Token } from '@/domain/records/token';
import { useSpoken } from '@/texts/spoken';
import { PostStyle } from '@/theme/sheets/PostStyle';

import { Counter } from './Counter';

interface Props {
  liked: boolean;
  count?: Num;
  target: Omit<ReactionRequest, 'type'>;
  token: Token;
  /** Shows the like, or takes it back, before the server has answered; a refusal undoes it. */
  onChange(liked: boolean, count: number): void;
  /** No answer came: only the server knows whether it has taken the like. */
  onLost(): Promise<unknown>;
}

export function LikeButton({ liked, count = 0, target, token, onChange, onLost }: Props) {
  const spoken = useSpoken();
  const { press } = usePress();
  const like = () =>
    void press(async () => {
      const before = Number(count);
      const show = () => onChange(!liked, Math.max(before + (liked ? -1 : 1), 0));
      show();
      const answer = await addlike(token, { ...target, type: 'like' });
      // Once more: a list that was asked for meanwhile may not know of it.
      if (answer.status === 200 || answer.status === 202) return show();
      onChange(liked, before);
      fireSnackbar(messageOf(answer));
      if (answer.status === undefined) await onLost();
    });
  return (
    <Counter label={spoken('Like')} count={count} aria-pressed={liked} onPress={like}>
      <Image source={liked ? pictures.heart_filled : pictures.heart} style={PostStyle.Icons} />
    </Counter>
  );
}
