/*
 * Fetches the message and picture for the day given in the route and shows them above a strip of
 * all the days. `Unready` stands for the answer while there is nothing to show, and the content
 * appears once the answer holds a first entry. The strip doesn't move to another day: it can only
 * reload the current one or say that the others are locked.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { getPregnancyDayInfo } from '@/api';
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/routes';
import { useAnswer, whenOffline } from '@/core/useAnswer';
import { usePress } from '@/core/usePress';
import { whenOnline } from '@/core/whenOnline';
import { asLanguage } from '@/domain/language';
import { courseLength } from '@/domain/pregnancy';
import NoData from '@/features/content/NoData';
import { Unready } from '@/features/content/Unready';
import { osName } from '@/platform/device';
import { getString } from '@/texts/tools';
import { AppColors, facesOf, height_layout } from '@/theme';
import { PregnancyDayStyle as sheet } from '@/theme/sheets/PregnancyDayStyle';

import { DayRemaining } from './DayRemaining';
import { ChipStrip } from '../shared/ChipStrip';

/**
 * The end of the strip and the base of the countdown. The days left are held at 0, so a day past
 * the end doesn't show a negative number.
 */
const lastDay = courseLength('pregnant');

/** Today's word and picture for her day of pregnancy, and the days to come. */
export default function PregnancyDayGoodie({
  navigation,
  route: { params = {} },
}: ScreenProps<'PregnancyDay'>) {
  const { current_day = '', user_lang } = params;
  const language = asLanguage(user_lang);
  // The request takes the day as text, while the countdown and the strip need a number. A missing
  // day is the empty string, which becomes 0 here.
  const day = Number(current_day);
  const content = useAnswer(
    (token) => getPregnancyDayInfo(token, current_day),
    ({ data }) => data,
    { opening: 300, say: whenOffline },
  );
  // `busy` drives the loader at the bottom of the screen while a reload started through `press` is
  // under way.
  const { busy, press } = usePress();

  useEffect(() => void analyticsForScreen('pregnancy_day_tools', 'pregnancy_day_tools', osName), []);

  // On day 100, chip 100 asks for the content again, while 99 or 101 leads to the red notice that
  // the day is locked, by way of `whenOnline`. Neither path changes `day`.
  const choose = (chip: number) =>
    chip === day
      ? press(content.retry)
      : whenOnline(() => fireSnackbar(getString(language, 'locked_day'), AppColors.red_color));

  // Undefined both before an answer has come and when the answer is an empty list, so the scroll
  // view is left out in either case.
  const shown = content.value?.[0];
  return (
    <SafeAreaView style={sheet.rootContainer}>
      <ToolBarNew titleName="Pregnancy Day" onLeftImagePress={() => navigation.goBack()} />
      <Unready
        of={content}
        empty={<NoData statusCode={1} currentDay={current_day} segment="pregnancy_day" />}
      />
      {shown && (
        <ScrollView contentContainerStyle={sheet.container}>
          <Text style={[sheet.titleText, { fontFamily: facesOf(language).bold }]}>{shown.message}</Text>
          <DayRemaining
            currentPregnancyDay={day}
            remainingDays={Math.max(lastDay - day, 0)}
            pregnancyDayImage={shown.thumbnail_image ?? ''}
          />
          <View style={{ height: height_layout(10) }} />
          <ChipStrip current={day} last={lastDay} word="day" color={AppColors.accent18} onPress={choose} />
        </ScrollView>
      )}
      <Loader isLoading={busy} />
    </SafeAreaView>
  );
}
