/*
 * Shows the first opinion question of an entry with its answers as a sideways row of radio
 * buttons. The component keeps no state of its own: the chosen answer is read from the entry, and
 * a tap goes to the activity provider's answer function. The mark therefore moves only when a
 * changed entry comes back in through the props.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { asLanguage } from '@/domain/language';
import type { ActivityDetailItem } from '@/domain/records/content';
import { AppColors, facesOf } from '@/theme';

import { useActivity } from './ActivityProvider';

/** Asks what she thinks of an entry; her answer can be changed at any time. */
export function OpinionPoll({ entry }: { entry: ActivityDetailItem }) {
  const { launch, answer } = useActivity();
  // Only the first question is used, and a missing list leaves opinion undefined, which the lines
  // below allow for.
  const opinion = entry.OpinionDetail?.[0];
  const options = opinion?.answerDetail ?? [];
  const { w400, w500 } = facesOf(asLanguage(launch.user_lang));
  // Without answers the question is not shown either. The hook stands above this return so that it
  // runs on every render.
  if (options.length === 0) return null;
  return (
    <View style={styles.poll}>
      <Text style={[styles.question, { fontFamily: w500 }]}>{opinion?.opinion_question}</Text>
      <ScrollView
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        role="radiogroup"
        aria-label={opinion?.opinion_question}
        contentContainerStyle={styles.options}
      >
        {options.map(({ id = '', key, answers }, place) => {
          // Both sides become text, so 3 and '3' match. An undefined answer_id becomes
          // 'undefined', which does not equal the blank default id, so an option without an id is
          // not marked by mistake.
          const isChosen = String(id) === String(entry.answer_id);
          return (
            <Pressable
              key={key ?? place}
              role="radio"
              aria-checked={isChosen}
              onPress={() => void answer(entry, id)}
              style={[styles.option, isChosen && styles.chosen]}
            >
              <Text style={[styles.answer, isChosen && styles.chosenAnswer, { fontFamily: w400 }]}>
                {answers}
              </Text>
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  poll: { gap: 10, marginTop: 12 },
  question: { fontSize: 16, lineHeight: 25, color: AppColors.BLACK },
  options: { gap: 10, paddingVertical: 4 },
  option: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: AppColors.borderS,
    backgroundColor: AppColors.white_pure,
  },
  chosen: { borderColor: 'transparent', backgroundColor: AppColors.accent11 },
  answer: { fontSize: 14, lineHeight: 22, color: AppColors.DARL_GRAY },
  chosenAnswer: { color: AppColors.BLACK },
});
