/*
 * Turns each group into a heading and a set of buttons, one per problem, and reports a press to
 * the parent, which decides what opens. It keeps no state and returns a bare list without a
 * wrapper, so the parent lays the groups out and an empty list draws nothing.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import type { Problem, ProblemGroup } from '@/domain/records/user';
import { facesOf, scale, verticalScale } from '@/theme';
import { HomeScreenStyle as styles } from '@/theme/sheets/HomeScreenStyle';

interface Props {
  groups: ProblemGroup[];
  language: Language;
  /**
   * The group passed here is the heading she sees, daily_problem, and not the title field.
   */
  onPress(problem: Problem, group: string | undefined): void;
}

/** What troubles many women day by day, in groups. */
export function DailyProblems({ groups, language, onPress }: Props) {
  const { w400, w500 } = facesOf(language);
  // The position in the key keeps two groups with the same title apart. The title itself is never
  // shown: it serves the key and picks the wider spacing for one group by its exact text. A group
  // without daily_problem_data still shows its heading.
  return groups.map(({ title, daily_problem, daily_problem_data }, position) => (
    <View key={`${title}-${position}`}>
      <Text role="heading" style={[styles.QuicksolutionsCardTitle, { fontFamily: w500 }]}>
        {daily_problem}
      </Text>
      <View style={styles.QuicksolutionsCardText}>
        {daily_problem_data?.map((problem, index) => (
          <Pressable
            key={index}
            role="button"
            style={({ pressed }) => [
              styles.QuicksolutionsCardTextBackground,
              title === 'EMOTIONAL CHALLENGES' && own.airy,
              pressed && own.pressed,
            ]}
            onPress={() => onPress(problem, daily_problem)}
          >
            <Text style={[styles.QuicksolutionsCardTextBackgroundText, { fontFamily: w400 }]}>
              {problem.problem_name}
            </Text>
          </Pressable>
        ))}
      </View>
    </View>
  ));
}

const own = StyleSheet.create({
  airy: { marginBottom: verticalScale(8) + scale(4) },
  pressed: { opacity: 0.6 },
});
