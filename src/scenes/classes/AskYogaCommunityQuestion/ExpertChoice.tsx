import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { getYogaExpertList } from '@/api';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Spinner } from '@/components/Spinner';
import { Text, TextInput } from '@/components/Text';
import { readUser } from '@/core/session/user';
import { whenOnline } from '@/core/whenOnline';
import type { YogaExpertItem } from '@/domain/records/content';
import { listOf } from '@/domain/records/listOf';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

import { Choice } from './Choice';

interface Props {
  chosen: YogaExpertItem | null;
  onChoose(expert: YogaExpertItem): void;
}

/** The teachers, under the one whom she has chosen; she can look for a name. */
export function ExpertChoice({ chosen, onChoose }: Props) {
  const spoken = useSpoken();
  const [experts, setExperts] = useState<YogaExpertItem[] | null>(null);
  const [isOpen, setOpen] = useState(false);
  const [name, setName] = useState('');

  const load = async () => {
    const token = (await readUser())?.token ?? '';
    const answer = await whenOnline(() => getYogaExpertList(token).catch(() => null));
    setExperts(answer?.status === 200 ? listOf(answer.data) : []);
  };
  useReloadOnFocus(() => void load());

  const toggle = () => {
    setOpen(!isOpen);
    setName('');
    if (!isOpen && experts?.length === 0) void load();
  };
  const choose = (expert: YogaExpertItem) => {
    onChoose(expert);
    toggle();
  };
  const wanted = name.trim().toLowerCase();
  const found = experts?.filter(({ full_name }) => full_name?.toLowerCase().includes(wanted));

  return (
    <View style={styles.box}>
      <Pressable role="button" aria-expanded={isOpen} style={styles.head} onPress={toggle}>
        <Text style={[styles.name, !chosen && styles.hint]}>
          {chosen?.full_name ?? 'Select yoga instructor'}
        </Text>
        <LineIcon name="down" size={20} color={AppColors.THEME_PINK} />
      </Pressable>
      {isOpen && (
        <View style={styles.list} role="radiogroup">
          <TextInput
            style={styles.search}
            placeholder="Search"
            aria-label={spoken('Search')}
            placeholderTextColor={AppColors.LIGHT_GRAY}
            value={name}
            onChangeText={setName}
          />
          {!experts && <Spinner style={styles.none} />}
          {found?.map((expert, index) => (
            <Choice
              key={String(expert.teacher_key ?? index)}
              label={expert.full_name ?? ''}
              isChosen={expert.teacher_key === chosen?.teacher_key}
              onPress={() => choose(expert)}
            />
          ))}
          {found?.length === 0 && <Text style={styles.none}>Data Not Available</Text>}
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
  list: { paddingHorizontal: 14, paddingBottom: 8 },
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
