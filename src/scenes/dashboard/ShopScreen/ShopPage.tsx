/*
 * Shows the web shop and rebuilds it under a new key on each return to the screen, which discards
 * the old page together with its loading state.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/components/overlays/Loader';
import { webPages } from '@/features/support/webPages';
import { useHardwareBack } from '@/lib/useHardwareBack';
import { WebPage, type WebPageHandle } from '@/platform/WebPage';

/** Our shop on the web. Whoever comes back to the screen starts at its first page again. */
export function ShopPage() {
  const isFocused = useIsFocused();
  const [visit, setVisit] = useState({ number: 0, isFocused });
  // Setting state while rendering makes React render again at once, and the comparison stops the
  // repetition. Leaving adds 0 and returning adds 1, so the page survives while she is away and is
  // replaced when she comes back.
  if (visit.isFocused !== isFocused) setVisit({ number: visit.number + Number(isFocused), isFocused });
  return <Visit key={visit.number} isFocused={isFocused} />;
}

function Visit({ isFocused }: { isFocused: boolean }) {
  const page = useRef<WebPageHandle>(null);
  const [isLoading, setLoading] = useState(true);

  useHardwareBack(() => page.current?.goBack() ?? false, isFocused);

  return (
    <View style={styles.page}>
      <WebPage isShop ref={page} url={webPages.shop} onLoad={() => setLoading(false)} style={styles.page} />
      <Loader isLoading={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
