/*
 * Puts a toolbar with a back arrow and a "Change Batch" button side by side in one row. The caller
 * says whether she is a guest, and that alone decides where the button leads.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { GradientButton } from '@/components/GradientButton';
import { AppColors, AppFonts, scale } from '@/theme';

import { useBatchChange } from './useBatchChange';

/** A header with the way to another yoga batch. */
export function BatchHeader({ title, isGuest }: { title: string; isGuest: boolean }) {
  const navigation = useNavigation();
  // For a guest the returned function asks her to sign in; otherwise it navigates to the batch
  // choice with yoga shown.
  const changeBatch = useBatchChange(isGuest);
  return (
    <View style={styles.bar}>
      <View style={styles.title}>
        <ToolBarNew titleName={title} onLeftImagePress={navigation.goBack} />
      </View>
      <GradientButton
        title="Change Batch"
        style={styles.button}
        textStyle={styles.label}
        onPress={changeBatch}
      />
    </View>
  );
}

/**
 * The title takes the width the button leaves, and the button's zero margins keep it centred on
 * the toolbar's line.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: scale(12),
    backgroundColor: AppColors.white_pure,
  },
  title: { flex: 1 },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    marginTop: 0,
    marginBottom: 0,
    paddingHorizontal: 14,
    borderRadius: 22,
  },
  label: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 12 },
});
