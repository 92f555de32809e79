/*
 * Lists the months as cards, each with two inputs and a Submit button, while useMonths holds the
 * data. What is typed goes to handleInputChange, which cleans it and puts a changed month into a
 * new array, and the cleaned value comes back to the input as its text. Submit demands both
 * measures of its own card but then stores the whole array, so edits on other cards are kept with
 * it.
 */
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures, type PictureName } from '@/assets/pictures';
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { GradientButton } from '@/components/GradientButton';
import { AboveKeyboard } from '@/components/pages/AboveKeyboard';
import { Text, TextInput } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { AppColors, AppFonts, lifted } from '@/theme';

import type { Measure, MonthRecord } from './months';
import { useMonths } from './useMonths';

/**
 * The field names the property of MonthRecord that is read for the input and also the one that
 * handleInputChange writes, so a further measure needs its entry in the units of months.ts too.
 */
const fields: { field: Measure; label: string; placeholder: string; picture: PictureName }[] = [
  { field: 'bellySize', label: 'BELLY SIZE', placeholder: 'Enter belly size', picture: 'belly_size' },
  { field: 'Weight', label: 'WEIGHT', placeholder: 'Enter Weight', picture: 'belly_weight' },
];

/** Her belly's size and her weight, month by month. */
export default function BellySize({ navigation }: ScreenProps<'BellySize'>) {
  const { monthsData, handleInputChange, handleSubmit } = useMonths();

  // The inputs are controlled, so the text handed to handleInputChange still carries the unit.
  // With " KG 58" shown, adding ".5" sends " KG 58.5"; measured drops the unit, splits at the
  // point and sets the unit before the digits again. The promise of handleSubmit can be dropped,
  // since it catches a failed write itself and reports it in a snackbar.
  const renderMonthItem = ({ item }: { item: MonthRecord }) => (
    <View style={styles.card} role="group" aria-label={item.month}>
      <View style={styles.head}>
        <Image source={pictures[item.monthImage]} style={styles.monthImage} />
        <View style={styles.names}>
          <Text style={styles.month} role="heading">
            {item.month}
          </Text>
          <Text style={styles.days}>{item.daysRange}</Text>
        </View>
      </View>
      {fields.map(({ field, label, placeholder, picture }) => (
        <View key={field} style={styles.measure}>
          <Image source={pictures[picture]} style={styles.icon} />
          <Text style={styles.label}>{label}</Text>
          <TextInput
            aria-label={`${label}, ${item.month}`}
            value={item[field]}
            placeholder={placeholder}
            placeholderTextColor={AppColors.PAYMENT_HEAD_TEXT}
            inputMode="decimal"
            style={styles.input}
            onChangeText={(text) => handleInputChange(item.id, field, text)}
          />
        </View>
      ))}
      <GradientButton
        title="Submit"
        style={styles.submit}
        textStyle={styles.submitText}
        onPress={() => void handleSubmit(item)}
      />
    </View>
  );

  // The list stays empty until the stored months have been read. With taps "handled", a press on
  // Submit counts at once while the keyboard is open; otherwise the first tap would only close the
  // keyboard.
  return (
    <SafeAreaView style={styles.page}>
      <ToolBarNew
        titleName={
          <>
            <Text style={styles.strong}>Belly</Text> <Text style={styles.light}>Size</Text>
          </>
        }
        onLeftImagePress={() => navigation.goBack()}
      />
      <AboveKeyboard style={styles.page}>
        <FlatList
          data={monthsData}
          keyExtractor={({ id }) => id}
          renderItem={renderMonthItem}
          initialNumToRender={4}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.list}
        />
      </AboveKeyboard>
    </SafeAreaView>
  );
}

/**
 * The input takes half of its row, and the label's flex fills what the icon and the gaps leave
 * over.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.WHITE },
  strong: { fontFamily: AppFonts.FONT_FAMILY_BOLD },
  light: { fontFamily: AppFonts.FONT_FAMILY_EN_300 },
  list: { gap: 16, padding: 16 },
  card: { gap: 12, padding: 16, borderRadius: 20, backgroundColor: AppColors.white_pure, ...lifted(2) },
  head: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  monthImage: { width: 64, height: 64 },
  names: { flexShrink: 1, gap: 2 },
  month: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 17, color: AppColors.DARL_GRAY },
  days: { fontFamily: AppFonts.FONT_FAMILY_EN_300, fontSize: 12, color: AppColors.LIGHT_GRAY },
  measure: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: 26, height: 26 },
  label: { flex: 1, fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 13, color: AppColors.DARL_GRAY },
  input: {
    width: '50%',
    height: 46,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: AppColors.borderS,
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 14,
    color: AppColors.DARL_GRAY,
  },
  submit: { height: 46, justifyContent: 'center', marginVertical: 0, paddingVertical: 0 },
  submitText: { fontSize: 15 },
});
