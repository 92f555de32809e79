/*
 * Renders one checkbox card for each option and holds no selection itself. A tap hands the id to
 * onToggle; the caller then passes a new selected list, from which the border, the tick and the
 * checked state follow.
 */
import { Image, Pressable, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { AppColors } from '@/theme';
import { StepWizardStyle as styles } from '@/theme/sheets/StepWizardStyle';

import type { Option } from './goalOptions';

interface Props {
  options: Option[];
  /**
   * Matched with Option.id as exact strings, so a number would not count as selected.
   */
  selected: string[];
  onToggle(id: string): void;
}

/** Picture cards, of which she picks as many as she likes. */
export function OptionCards({ options, selected, onToggle }: Props) {
  // The cards come back as a bare array, so the parent's layout arranges them. Ids serve as keys
  // and must be unique within options.
  return options.map(({ id, label, accent, image }) => {
    const isSelected = selected.includes(id);
    return (
      <Pressable
        key={id}
        role="checkbox"
        aria-checked={isSelected}
        aria-label={label}
        style={[styles.card, isSelected && { borderColor: accent }]}
        onPress={() => onToggle(id)}
      >
        <Image source={pictures[image]} style={styles.picture} />
        <Text style={styles.label}>{label}</Text>
        <View style={[styles.indicator, isSelected && styles.indicatorSelected]}>
          {isSelected && (
            <Image
              source={pictures.ic_completed_activity}
              style={styles.tick}
              tintColor={AppColors.white_pure}
            />
          )}
        </View>
      </Pressable>
    );
  });
}
