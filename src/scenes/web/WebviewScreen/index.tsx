/*
 * Shows a web address under a title bar, with a loader over it until the first page reports that
 * it has loaded. An address that isWebAddress refuses gets the Unopened page instead, with the
 * same way back. Each load also passes its address to isLandingPage, and a match takes her out of
 * the screen.
 */
import { useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { Loader } from '@/components/overlays/Loader';
import { Unopened } from '@/components/pages/Unopened';
import { leave } from '@/core/navigation/navHelpers';
import type { ScreenProps } from '@/core/navigation/routes';
import { isWebAddress } from '@/platform/outsideLinks';
import { WebPage } from '@/platform/WebPage';
import { AppColors } from '@/theme';
import { WebviewStyle } from '@/theme/sheets/WebviewStyle';

import { isLandingPage } from './landingPage';

/** One page of the web, and the pages that its links lead to. */
export default function WebviewScreen({
  navigation,
  route,
}: ScreenProps<'WebviewScreen' | 'WebviewScreenQuize'>) {
  const { module_name, redirect_url = '' } = route.params ?? {};
  const [isLoading, setLoading] = useState(true);
  // Stays below useState, since React needs the same hooks in the same order on each render.
  if (!isWebAddress(redirect_url)) return <Unopened title={module_name} onBack={navigation.goBack} />;

  const loaded = (address: string) => {
    // Nothing sets this to true again, so pages opened from links load without the loader.
    setLoading(false);
    if (isLandingPage(address)) leave(navigation, route);
  };

  return (
    <SafeAreaView
      style={[
        WebviewStyle.containerArticle,
        { alignItems: 'stretch', backgroundColor: AppColors.white_pure },
      ]}
    >
      <ToolBarNew titleName={module_name} onLeftImagePress={() => navigation.goBack()} />
      <WebPage url={redirect_url} onLoad={loaded} style={WebviewStyle.bgContainer} />
      <Loader isLoading={isLoading} />
    </SafeAreaView>
  );
}
