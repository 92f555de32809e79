/*
 * Draws one puzzle as a card: the question, then the answer if it is open, then a button at the
 * lower right. The card keeps no state of its own: isAnswerShown decides both whether the answer
 * is drawn and what the button says, and a press does no more than call onToggle. The parent can
 * therefore put a question between the press and the answer, or keep a single answer open among
 * several cards.
 */
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { GradientButton } from '@/components/GradientButton';
import { Text } from '@/components/Text';
import type { PuzzleItem } from '@/domain/records/content';
import { useSpoken } from '@/texts/spoken';
import { AppColors, height_layout, lifted, normalize, scale } from '@/theme';
import { DearMomStyle } from '@/theme/sheets/DearMomStyle';
import { ModuleLandingStyle as sheet } from '@/theme/sheets/ModuleLandingStyle';

interface Props {
  puzzle: PuzzleItem;
  /**
   * Set last in the style lists of the question and the answer, so it wins over a font family from
   * the shared sheets.
   */
  fontFamily: string;
  isAnswerShown: boolean;
  /**
   * Called on a press whether the answer is open or not; the parent works out the direction from
   * its own state.
   */
  onToggle(): void;
}

/** A question, as text, picture or both; its answer stays hidden until she asks for it. */
export function PuzzleCard({ puzzle, fontFamily, isAnswerShown, onToggle }: Props) {
  const spoken = useSpoken();
  // The question's picture needs both data_types 'image' and an address. The answer's picture
  // needs only its address, and then takes the place of the answer text.
  const { questions, data_types, puzzle_question_image, answers, puzzle_answer_image } = puzzle;
  return (
    <View style={styles.card}>
      {!!questions && (
        <View style={styles.question}>
          <Image source={pictures.icm_puzzle} style={sheet.puzzleQuestionImg} />
          <Text style={[sheet.headTextPnBook, styles.questionText, { fontFamily }]}>{questions}</Text>
        </View>
      )}
      {data_types === 'image' && !!puzzle_question_image && (
        <Image
          source={{ uri: puzzle_question_image }}
          aria-label={spoken('The puzzle')}
          style={styles.picture}
          resizeMode="contain"
        />
      )}
      {isAnswerShown && (
        <View style={styles.answer} role="status">
          {puzzle_answer_image ? (
            <Image
              source={{ uri: puzzle_answer_image }}
              aria-label={spoken('The answer')}
              style={styles.picture}
              resizeMode="contain"
            />
          ) : (
            <Text style={[DearMomStyle.dearMomHeadText, styles.answerText, { fontFamily }]}>
              {answers?.trim()}
            </Text>
          )}
        </View>
      )}
      <View style={styles.toggle}>
        <GradientButton
          title={isAnswerShown ? 'Hide Answer' : 'View Answer'}
          onPress={onToggle}
          style={styles.button}
          textStyle={sheet.showAnswerText}
        />
      </View>
    </View>
  );
}

/**
 * Line heights are multiples of the normalized font size, so the spacing keeps its ratio when the
 * text is scaled. The pictures need an explicit height because a remote image brings no size to
 * the layout; "contain" then fits the whole picture into that box.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginHorizontal: scale(20),
    marginVertical: 8,
    padding: 14,
    borderRadius: 18,
    backgroundColor: AppColors.white_pure,
    ...lifted(3),
  },
  question: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 6,
    padding: 12,
    borderRadius: 14,
    backgroundColor: AppColors.accent25,
  },
  questionText: { fontSize: normalize(14), lineHeight: normalize(14) * 1.6, color: AppColors.BLACK },
  picture: { width: '100%', height: height_layout(25), borderRadius: 12 },
  answer: {
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderLeftWidth: 3,
    borderLeftColor: AppColors.THEME_PINK,
  },
  answerText: {
    marginBottom: 0,
    fontSize: normalize(14),
    lineHeight: normalize(14) * 1.5,
    textAlign: 'justify',
  },
  toggle: { flexDirection: 'row', justifyContent: 'flex-end' },
  button: {
    width: 'auto',
    minHeight: 44,
    justifyContent: 'center',
    marginTop: 0,
    marginBottom: 0,
    paddingHorizontal: 20,
  },
});
