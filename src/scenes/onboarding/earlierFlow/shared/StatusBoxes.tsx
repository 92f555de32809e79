/*
 * Offers the two statuses as a radio group and reports the pressed one. The choice lives with the
 * caller, which hands it back as chosen. The stored answers supply the language, and whether it
 * was really chosen decides which words the boxes carry.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import type { Status } from '@/domain/pregnancy';
import { getString } from '@/texts/earlierOnboarding';
import { AppColors, facesOf, normalize } from '@/theme';
import { LoginStyle } from '@/theme/sheets/LoginStyle';

import type { StoredAnswers } from './useStoredAnswers';

interface Props {
  stored: StoredAnswers;
  /**
   * Names the text for the planner box, but counts only once a language has been chosen.
   */
  plannerWord: 'planner' | 'pregnancy_planner';
  /** A line under each large word. */
  lines?: Record<Status, string>;
  /**
   * Null leaves both boxes unmarked.
   */
  chosen: Status | null;
  onChoose(status: Status): void;
}

/** Pregnant or planning, as two boxes with a picture and a large word. */
export function StatusBoxes({
  stored: { language, isLanguageChosen },
  plannerWord,
  lines,
  chosen,
  onChoose,
}: Props) {
  // Until she has chosen a language, the pregnant box shows a fixed English word and the planner
  // box takes 'pregnancy_planner', whatever plannerWord says.
  const words = isLanguageChosen
    ? { pregnant: getString(language, 'pregnant'), planner: getString(language, plannerWord) }
    : { pregnant: 'pregnant', planner: getString(language, 'pregnancy_planner') };
  // The array sets the order of the boxes. Each status also forms its picture's key, so 'planner'
  // reads pictures.planner_status_n; a further status would need a picture named that way.
  return (
    <View role="radiogroup" aria-label={getString(language, 'pregnancy_status_head')}>
      {(['pregnant', 'planner'] as const).map((status) => (
        <Pressable
          key={status}
          role="radio"
          aria-checked={status === chosen}
          style={status === chosen ? LoginStyle.pregStatusBoxSelected : LoginStyle.pregStatusBox}
          onPress={() => onChoose(status)}
        >
          <View style={styles.picture}>
            <Image
              source={pictures[`${status}_status_n`]}
              resizeMode="contain"
              style={LoginStyle.pregStatusIcon}
            />
          </View>
          <View style={styles.words}>
            <Text style={[styles.word, { fontFamily: facesOf(language).bold }]}>{words[status]}</Text>
            {lines && <Text style={LoginStyle.pregBoxText}>{lines[status]}</Text>}
          </View>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * Picture and words share the box 2.5 to 4.5, which gives the picture about 36 per cent of it.
 */
const styles = StyleSheet.create({
  picture: { flex: 2.5, alignItems: 'center' },
  words: { flex: 4.5, gap: 15, paddingHorizontal: 6 },
  word: { fontSize: normalize(25), color: AppColors.BLACK },
});
