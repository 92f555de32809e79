import { useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { Loader } from '@/components/overlays/Loader';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { isWebAddress } from '@/platform/outsideLinks';
import { WebPage } from '@/platform/WebPage';
import { useSpoken } from '@/texts/spoken';
import { AppColors } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';
import { WebviewStyle } from '@/theme/sheets/WebviewStyle';

import { isLandingPage } from './landingPage';

/** One page of the web, and the pages that its links lead to. */
export default function WebviewScreen({
  navigation,
  route,
}: ScreenProps<'WebviewScreen' | 'WebviewScreenQuize'>) {
  const spoken = useSpoken();
  const { module_name, redirect_url = '' } = route.params ?? {};
  const isAddress = isWebAddress(redirect_url);
  const [isLoading, setLoading] = useState(true);

  const loaded = (address: string) => {
    setLoading(false);
    if (isLandingPage(address) && navigation.isFocused()) navigation.goBack();
  };

  return (
    <SafeAreaView
      style={[
        WebviewStyle.containerArticle,
        { alignItems: 'stretch', backgroundColor: AppColors.white_pure },
      ]}
    >
      <ToolBarNew titleName={module_name} onLeftImagePress={() => navigation.goBack()} />
      {isAddress ? (
        <WebPage url={redirect_url} onLoad={loaded} style={WebviewStyle.bgContainer} />
      ) : (
        <Text style={[HomeStyle.chatDescription, { marginTop: 40 }]}>
          {spoken('This page could not be opened.')}
        </Text>
      )}
      <Loader isLoading={isAddress && isLoading} />
    </SafeAreaView>
  );
}
