/*
 * Shows a closed head with the chosen teacher's name, or a hint when there is none, and unfolds a
 * searchable list beneath it. The choice itself belongs to the parent, which passes it in as
 * `chosen` and hears of a new one through `onChoose`. Whether the list is open and what is typed
 * in the search live here and last only as long as one opening.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text, TextInput } from '@/components/Text';
import type { Loaded } from '@/core/useAnswer';
import type { YogaExpertItem } from '@/domain/records/content';
import { Unready } from '@/features/content/Unready';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

import { RadioButton } from './RadioButton';

interface Props {
  /**
   * Its `value` may still be missing, in which case the list is treated as empty and Unready is
   * given the same record to show.
   */
  experts: Loaded<YogaExpertItem[]>;
  /**
   * Null until the parent has a choice; the head then shows the hint in a paler colour.
   */
  chosen: YogaExpertItem | null;
  onChoose(expert: YogaExpertItem): void;
}

/** The teachers, under the one whom she has chosen; she can look for a name. */
export function ExpertChoice({ experts, chosen, onChoose }: Props) {
  const spoken = useSpoken();
  const [isOpen, setOpen] = useState(false);
  const [name, setName] = useState('');

  // The search is cleared on opening and on closing alike, so the list starts out unfiltered each
  // time.
  const toggle = () => {
    setOpen(!isOpen);
    setName('');
  };
  // The radio buttons exist only while the list is open, so toggling here amounts to closing it.
  const choose = (expert: YogaExpertItem) => {
    onChoose(expert);
    toggle();
  };
  // Case and outer spaces don't count: " Yog " becomes "yog" and finds "Yoga Teacher". A blank
  // search matches each name there is, while a teacher without a name is left out even then.
  const wanted = name.trim().toLowerCase();
  const found = (experts.value ?? []).filter(({ full_name }) => full_name?.toLowerCase().includes(wanted));

  // "Data Not Available" waits for a loaded value, so it doesn't flash up while the teachers are
  // still on their way. The inner list needs `nestedScrollEnabled` because the page around it
  // scrolls too, and Android would otherwise give the drag to the outer one.
  return (
    <View style={styles.box}>
      <Pressable role="button" aria-expanded={isOpen} style={styles.head} onPress={toggle}>
        <Text style={[styles.name, !chosen && styles.hint]}>
          {chosen?.full_name ?? 'Select yoga instructor'}
        </Text>
        <LineIcon name="down" size={20} color={AppColors.THEME_PINK} />
      </Pressable>
      {isOpen && (
        <View style={styles.list}>
          <TextInput
            style={styles.search}
            placeholder="Search"
            aria-label={spoken('Search')}
            placeholderTextColor={AppColors.LIGHT_GRAY}
            value={name}
            onChangeText={setName}
          />
          <Unready of={experts} isSection />
          <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled">
            {found.map((expert, index) => (
              <RadioButton
                key={String(expert.teacher_key ?? index)}
                label={expert.full_name ?? ''}
                isChosen={expert.teacher_key === chosen?.teacher_key}
                onPress={() => choose(expert)}
              />
            ))}
          </ScrollView>
          {experts.value && found.length === 0 && <Text style={styles.none}>Data Not Available</Text>}
        </View>
      )}
    </View>
  );
}

const regular = { fontFamily: AppFonts.FONT_FAMILY_EN_400, fontSize: 15 };

const styles = StyleSheet.create({
  box: { borderRadius: 16, backgroundColor: AppColors.white_pure },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 50, paddingHorizontal: 14 },
  name: { ...regular, flex: 1, color: AppColors.DARL_GRAY },
  hint: { color: AppColors.LIGHT_GRAY },
  list: { maxHeight: 300, paddingHorizontal: 14, paddingBottom: 8 },
  search: {
    ...regular,
    minHeight: 44,
    paddingHorizontal: 14,
    borderRadius: 12,
    color: AppColors.DARL_GRAY,
    backgroundColor: AppColors.NEW_WHITE,
  },
  none: { ...regular, paddingVertical: 16, textAlign: 'center', color: AppColors.LIGHT_GRAY },
});
