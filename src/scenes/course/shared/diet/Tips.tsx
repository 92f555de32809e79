import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import CustomWebView from '@/components/pages/CustomWebView';
import { Text } from '@/components/Text';
import { loadUserInfo } from '@/core/session/session';
import { asLanguage } from '@/domain/language';
import { recordOf } from '@/domain/records/listOf';
import type { UserInfo } from '@/domain/records/user';
import { AppColors, facesOf } from '@/theme';
import { DietStyle } from '@/theme/sheets/DietStyle';

import { TabPage } from './TabPage';
import type { DietTabProps } from './tabs';
import { useTab } from './useTab';
import { useActivity } from '../activity/ActivityProvider';

/** Advice about eating, which comes with the user information. */
export function Tips({ plan, isPlain }: DietTabProps) {
  const { launch } = useActivity();
  const [tips, setTips] = useState<ReturnType<typeof tipsOf>>(null);
  const isBusy = useTab('diettipstab', isPlain, async () => {
    if (isPlain) void plan.load();
    const answer = await loadUserInfo({
      memory: isPlain && tips ? 'yes' : 'no',
      endsOn: isPlain ? [302] : [],
    });
    setTips(typeof answer === 'object' && answer.status === 200 ? tipsOf(answer.data) : null);
  });

  return (
    <TabPage isBusy={isBusy} hasFailed={!tips} segment="diet_tips" hasDoneBar={isPlain}>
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

const tipsOf = (info: UserInfo | undefined) => recordOf(info?.dietTips);
