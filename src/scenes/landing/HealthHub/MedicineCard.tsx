/*
 * Shows the medicine stored on the phone, or the button for adding one while its isCardDisabled is
 * true. Covered makes that choice; this component supplies the content, the label and the handler.
 */
import { StyleSheet, View } from 'react-native';

import { Outline } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { AppColors } from '@/theme';

import { Covered } from './Covered';
import type { Medicine } from './medicine';
import { sheet } from './sheet';
import { useHubTexts } from './useHubTexts';

/**
 * The capsule's outline, followed by a separate stroke from 8.7 to 15.3 on both axes that divides
 * it across the middle.
 */
const pill = 'M4.9 12.6L12.6 4.9A4.6 4.6 0 0 1 19.1 11.4L11.4 19.1A4.6 4.6 0 0 1 4.9 12.6M8.7 8.7L15.3 15.3';

export function MedicineCard({ medicine, onAdd }: { medicine: Medicine; onAdd: () => void }) {
  const { say, faces } = useHubTexts();
  const text = [sheet.text, { fontFamily: faces.regular }];
  // The children are built before Covered decides whether to mount them, so times.map runs for a
  // covered card too. That is why times has to be an array even when no medicine is stored, as
  // noMedicine and readMedicine provide.
  return (
    <Covered isCovered={medicine.isCardDisabled} label={say('add_medicine')} onPress={onAdd}>
      <Text style={[sheet.title, { fontFamily: faces.bold }]}>{medicine.name}</Text>
      {!!medicine.description && <Text style={text}>{medicine.description}</Text>}
      <View style={sheet.row}>
        <Outline d={pill} size={20} color={AppColors.THEME_PINK} />
        <Text style={text}>{medicine.pills}</Text>
        <Text style={text}>{medicine.selectedValue}</Text>
      </View>
      <View style={styles.times}>
        {medicine.times.map((time) => (
          <Text key={time} style={[text, styles.time]}>
            {time}
          </Text>
        ))}
      </View>
    </Covered>
  );
}

const styles = StyleSheet.create({
  times: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  time: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: AppColors.LIGHT_PINK,
  },
});
