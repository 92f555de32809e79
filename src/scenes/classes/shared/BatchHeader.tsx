import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { GradientButton } from '@/components/GradientButton';
import { askSignIn } from '@/core/session/guest';
import { AppColors, AppFonts, scale } from '@/theme';

interface Props {
  title: string;
  isGuest?: boolean;
  /** The way to another yoga batch. */
  changesBatch?: boolean;
}

/** The header of the class screens. */
export function BatchHeader({ title, isGuest, changesBatch = true }: Props) {
  const navigation = useNavigation();
  const changeBatch = () =>
    isGuest
      ? void askSignIn()
      : navigation.navigate('ChnageBatch', { from_screen: 'dashboard', isShow: 'yoga' });
  return (
    <View style={styles.bar}>
      <View style={styles.title}>
        <ToolBarNew titleName={title} onLeftImagePress={navigation.goBack} />
      </View>
      {changesBatch && (
        <GradientButton
          title="Change Batch"
          style={styles.button}
          textStyle={styles.label}
          onPress={changeBatch}
        />
      )}
    </View>
  );
}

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
