/*
 * Shows the eating advice found in the user information. useTab decides when to load and calls
 * content.retry, the answer gives a title and HTML, and TabPage holds them back until the wait is
 * over and the content is ready. With isPlain, a load also refreshes the day's plan.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import CustomWebView from '@/components/pages/CustomWebView';
import { Text } from '@/components/Text';
import { askUserInfo } from '@/core/session/session';
import { useAnswer } from '@/core/useAnswer';
import { asLanguage } from '@/domain/language';
import { AppColors, facesOf } from '@/theme';
import { DietStyle } from '@/theme/sheets/DietStyle';

import { TabPage } from './TabPage';
import type { DietTabProps } from './tabs';
import { useTab } from './useTab';
import { useActivity } from '../activity/ActivityProvider';

/** Advice about eating, which comes with the user information. */
export function Tips({ plan, isPlain }: DietTabProps) {
  const { launch } = useActivity();
  // Starts false, so the first question goes out with memory 'no'; once a value has come, onValue
  // turns the later ones to 'yes'.
  const [isKnown, setKnown] = useState(false);
  // isWanted is false because the loading is started by useTab below.
  const content = useAnswer(
    () => askUserInfo({ memory: isKnown ? 'yes' : 'no', endsOn: isPlain ? [302] : [] }),
    ({ data }) => data?.dietTips ?? undefined,
    { isWanted: false, onValue: () => setKnown(true) },
  );
  // The children below are built even when TabPage shows none of them, so tips can still be
  // undefined there; hence the "?." at its title and description.
  const tips = content.value;
  const isBusy = useTab('diettipstab', isPlain, () => {
    // Nobody waits for the plan: the returned promise is that of content.retry, so a slow plan
    // does not keep this tab busy.
    if (isPlain) void plan.retry();
    return content.retry();
  });

  return (
    <TabPage isBusy={isBusy} content={content} hasDoneBar={isPlain}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[DietStyle.insideScrollView, { paddingBottom: isPlain ? 100 : 20 }]}
      >
        <View style={DietStyle.verticleImageView}>
          <Text
            role="heading"
            style={[
              DietStyle.dietTipsHead,
              { fontFamily: facesOf(asLanguage(launch.user_lang)).bold },
              !isPlain && { color: AppColors.THEME_PINK },
            ]}
          >
            {tips?.title}
          </Text>
          <CustomWebView html={tips?.description ?? ''} />
        </View>
      </ScrollView>
    </TabPage>
  );
}
