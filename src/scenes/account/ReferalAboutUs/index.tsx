/*
 * Loads the page of one referral agent, chosen by the `agent_key` of the route, and shows its HTML
 * description above its banner. An answer with neither counts as empty, so `Unready` gets the text
 * for a missing page and the scroll view isn't rendered.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { getReferalAboutUs } from '@/api';
import { pictures } from '@/assets/pictures';
import { ToolBarMain } from '@/components/bars/ToolBarMain';
import CustomWebView from '@/components/pages/CustomWebView';
import type { ScreenProps } from '@/core/navigation/routes';
import { useAnswer } from '@/core/useAnswer';
import { Unready } from '@/features/content/Unready';
import { useLanguage } from '@/lib/language';
import { getString } from '@/texts/profile';
import { useSpoken } from '@/texts/spoken';

import { Page } from '../shared/Page';
import { WidePicture } from '../shared/WidePicture';

/** How the referral agent through whom she came presents herself. */
export default function ReferalAboutUs({ navigation, route }: ScreenProps<'ReferalAboutUs'>) {
  const spoken = useSpoken();
  const language = useLanguage();
  // The route may come without params; the request is then made with an empty key.
  const { agent_key = '' } = route.params ?? {};
  // Either part is enough: a banner without a description keeps the data, while two empty fields
  // turn it into null. Without that step, an answer holding only blanks would render an empty
  // scroll view.
  const loaded = useAnswer(
    (token) => getReferalAboutUs(token, agent_key),
    ({ data }) => data && (data.description || data.banner_image ? data : null),
    { opening: 500 },
  );
  const page = loaded.value;

  // Each part is tested with `!!`, because an empty string left in the JSX would be a bare string
  // outside a `Text`, which React Native doesn't allow.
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
    >
      <Unready of={loaded} empty={getString(language, 'no_agent_page')} />
      {page && (
        <ScrollView
          nestedScrollEnabled
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          {!!page.description && <CustomWebView html={page.description} />}
          {!!page.banner_image && <WidePicture uri={page.banner_image} label={spoken('Banner')} />}
        </ScrollView>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ content: { gap: 20, paddingVertical: 15, paddingHorizontal: 16 } });
