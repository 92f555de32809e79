/*
 * Shows the expected due date, the baby's length, weight and picture, and a strip of week chips.
 * The due date is worked out from the route's lmp_label, while the measures come from the global
 * user info. Without a babyInfo there, NoData takes the place of everything, the due date
 * included.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import { useGlobal } from '@/core/globalState';
import type { ScreenProps } from '@/core/navigation/routes';
import { readDay, showDay } from '@/domain/day';
import { calculateEDD } from '@/domain/pregnancy';
import NoData from '@/features/content/NoData';
import { useOpening } from '@/lib/useOpening';
import { osName } from '@/platform/device';
import { getString } from '@/texts/tools';
import { AppColors, height_layout } from '@/theme';
import { PregnancyDayStyle as sheet } from '@/theme/sheets/PregnancyDayStyle';

import { BabySizeDetails } from './BabySizeDetails';
import { ChipStrip } from '../shared/ChipStrip';

const lastWeek = 40;

/** When the baby is due, and how large it is this week. */
export default function BabySizeGoodie({ navigation, route: { params = {} } }: ScreenProps<'BabySize'>) {
  const { current_week, current_day, user_lang, lmp_label } = params;
  const isOpening = useOpening();
  const baby = useGlobal('userInfo')?.babyInfo;
  // An unreadable or missing lmp_label ends as an empty string here, and the due date box is drawn
  // only when the result is not empty.
  const dueDate = showDay(calculateEDD(readDay(lmp_label) ?? ''), 'DD/MM/YYYY');
  // A week given as text becomes a number, "12" turning into 12, because choose compares strictly
  // with the chip's number.
  const week = Number(current_week);

  // The void makes the effect return undefined; React would take any other returned value for a
  // cleanup.
  useEffect(() => void analyticsForScreen('babysize_tools', 'babysize_tools', osName), []);

  // Pressing the current week's chip does nothing; another one only brings the locked message, and
  // the week shown stays.
  const choose = (chip: number) => {
    if (chip !== week) fireSnackbar(getString(user_lang, 'locked_week'), AppColors.red_color);
  };

  return (
    <SafeAreaView style={sheet.rootContainer}>
      <ToolBarNew titleName="Baby Size" onLeftImagePress={() => navigation.goBack()} />
      {!isOpening && !baby && <NoData statusCode={1} currentDay={current_day} segment="baby_size" />}
      {!isOpening && baby && (
        <ScrollView contentContainerStyle={sheet.container}>
          {!!dueDate && (
            <View style={sheet.infoContainer}>
              <Text style={[sheet.titleText, { marginBottom: 12 }]}>Expected Due Date</Text>
              <View style={sheet.dateViewBox}>
                <Text style={sheet.dateText}>{dueDate}</Text>
              </View>
            </View>
          )}
          <BabySizeDetails
            length={baby.baby_height ?? ''}
            weight={baby.baby_weight ?? ''}
            babyImage={baby.thumbnail_image ?? ''}
          />
          <View style={{ height: height_layout(8) }} />
          <ChipStrip current={week} last={lastWeek} word="week" color={AppColors.accent16} onPress={choose} />
        </ScrollView>
      )}
      <Loader isLoading={isOpening} />
    </SafeAreaView>
  );
}
