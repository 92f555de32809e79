/*
 * Collects a star count and, below five stars, a short text in a dialog that its parent shows and
 * hides through `visible`. Both values live in this component's state. Each star writes its own
 * number there, and that number decides the colours of the row and whether the text field is
 * drawn. Submit first passes through `ratingProblem`, so `onSubmit` gets values for which it found
 * nothing to say.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { pictures } from '@/assets/pictures';
import { TextInputRound } from '@/components/fields/TextInputRound';
import { Dialog } from '@/components/overlays/Dialog';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import { ratingProblem } from '@/domain/userInfo';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, facesOf } from '@/theme';

interface Props {
  visible: boolean;
  /** In which she writes. */
  language: Language;
  busy?: boolean;
  onCancel(): void;
  /** One to five stars; below five there is a text, at five there may be one. */
  onSubmit(stars: number, text: string): void;
}

/**
 * Feeds both the field's limit and the counter under it, so the two can't disagree: after 60 typed
 * characters the counter reads 140/200.
 */
const longest = 200;

/** One to five stars for the app, and a few words unless it gets all five. Every opening starts empty. */
export function RatingDialog({ visible, language, busy, onCancel, onSubmit }: Props) {
  // The `visible` of the last render, kept so that a change of the prop can be noticed while
  // rendering.
  const [wasVisible, setWasVisible] = useState(visible);
  const [stars, setStars] = useState(0);
  const [text, setText] = useState('');
  const { w400 } = facesOf(language);

  // State is set during the render itself, so React renders again at once and the old stars never
  // reach the screen. Updating `wasVisible` first makes the condition false on that second pass;
  // without it the component would render endlessly. Closing leaves the values alone, and they are
  // cleared at the next opening.
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) {
      setStars(0);
      setText('');
    }
  }

  // A problem is shown as a snackbar and the dialog stays as it was, since closing is up to the
  // parent. Text typed at three stars is still in state after a change to five, though its field
  // is gone, and is then handed over too.
  const submit = () => {
    const problem = ratingProblem(stars, text);
    if (problem) fireSnackbar(problem, AppColors.red_color);
    else onSubmit(stars, text);
  };

  return (
    <Dialog
      visible={visible}
      icon={<Image source={pictures.review_rating} style={styles.picture} resizeMode="contain" />}
      title={'Tap a star to give your\u00a0rating'}
      actions={[
        { label: 'Cancle', onPress: onCancel, plain: true },
        { label: 'Submit', onPress: submit, plain: false },
      ]}
      busy={busy}
    >
      <View style={styles.stars} role="radiogroup">
        {[1, 2, 3, 4, 5].map((count) => (
          <Star key={count} count={count} chosen={stars} onPress={() => setStars(count)} />
        ))}
      </View>
      {stars > 0 && stars < 5 && (
        <View>
          <TextInputRound
            multiline
            maxLength={longest}
            placeHolder="Write your review"
            placeholderTextColor={AppColors.LIGHT_GRAY}
            value={text}
            onChangeText={setText}
            styleMain={styles.box}
            styleTextInput={[styles.text, { fontFamily: w400 }]}
          />
          <Text style={styles.left}>{`${longest - text.length}/${longest}`}</Text>
        </View>
      )}
    </Dialog>
  );
}

/**
 * Drawn on the 24 by 24 grid of the `viewBox` below, which the Svg scales to 40 by 40.
 */
const star = 'M12 2.6L14.9 8.6L21.5 9.5L16.7 14.1L17.9 20.7L12 17.5L6.1 20.7L7.3 14.1L2.5 9.5L9.1 8.6Z';

function Star({ count, chosen, onPress }: { count: number; chosen: number; onPress(): void }) {
  const spoken = useSpoken();
  // Stars fill up to the chosen one: with 3 chosen, stars 1 to 3 are gold and 4 and 5 are not. As
  // a radio, only the third counts as checked. With 0 chosen neither applies to any star.
  const colour = count <= chosen ? AppColors.ROYAL_GOLD : AppColors.boxBackgroundH;
  return (
    <Pressable
      role="radio"
      aria-checked={count === chosen}
      aria-label={count === 1 ? spoken('1 star') : spoken('{{count}} stars', { count })}
      onPress={onPress}
      style={styles.star}
    >
      <Svg width={40} height={40} viewBox="0 0 24 24" aria-hidden>
        <Path d={star} fill={colour} stroke={colour} strokeWidth={1.6} strokeLinejoin="round" />
      </Svg>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  picture: { width: 152, height: 88, marginBottom: 6 },
  stars: { flexDirection: 'row', justifyContent: 'center', marginTop: 8 },
  star: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  box: { marginTop: 12, borderRadius: 14, backgroundColor: AppColors.accent22 },
  text: {
    height: 92,
    paddingHorizontal: 14,
    fontSize: 15,
    lineHeight: 22,
    textAlignVertical: 'top',
    color: AppColors.DARL_GRAY,
  },
  left: {
    marginTop: 4,
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 12,
    textAlign: 'right',
    color: AppColors.LIGHT_GRAY,
  },
});
