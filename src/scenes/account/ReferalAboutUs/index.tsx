import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { getReferalAboutUs } from '@/api';
import { pictures } from '@/assets/pictures';
import { ToolBarMain } from '@/components/bars/ToolBarMain';
import CustomWebView from '@/components/pages/CustomWebView';
import type { ScreenProps } from '@/core/navigation/routes';
import { useAccountCall } from '@/core/session/session';
import type { AgentPage } from '@/domain/records/content';
import { useLater } from '@/lib/useLater';
import { useSpoken } from '@/texts/spoken';

import { Page } from '../shared/Page';
import { WidePicture } from '../shared/WidePicture';

/** How the referral agent through whom she came presents herself. */
export default function ReferalAboutUs({ navigation, route }: ScreenProps<'ReferalAboutUs'>) {
  const spoken = useSpoken();
  const { agent_key = '' } = route.params ?? {};
  const [page, setPage] = useState<AgentPage>({});
  const [isLoading, setLoading] = useState(true);
  const { run } = useAccountCall();
  const later = useLater();

  const _getAboutUsAPI = useEffectEvent(async () => {
    const answer = await run(({ token }) => getReferalAboutUs(token, agent_key));
    setLoading(false);
    if (answer?.data) setPage(answer.data);
  });
  useEffect(() => later(500, () => _getAboutUsAPI()), [later]);

  return (
    <Page
      name="referal_aboutus"
      toolbar={
        <ToolBarMain
          titleName="connect with us"
          leftImage={pictures.arrow_left}
          onLeftImagePress={() => navigation.goBack()}
        />
      }
      busy={isLoading}
    >
      <ScrollView
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {!!page.description && <CustomWebView html={page.description} />}
        {!!page.banner_image && <WidePicture uri={page.banner_image} label={spoken('Banner')} />}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({ content: { gap: 20, paddingVertical: 15, paddingHorizontal: 16 } });
