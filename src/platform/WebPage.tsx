import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import type { WebView } from 'react-native-webview';

import { AppColors } from '@/theme';

import { htmlDocument } from './htmlDocument';
import { LastingWebView } from './LastingWebView';
import { openOutside } from './links';
import { isWebAddress } from './outsideLinks';
import { useSpoken } from './spoken';

export interface WebPageHandle {
  /** One page back in the visit; false on its first page. A browser does this with its own back button. */
  goBack(): boolean;
}

export interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  url: string;
  /** A shop may open her payment apps. A browser leaves that to the page. */
  isShop?: boolean;
  /** A page has loaded, or failed to: the first, or one that a link led to. */
  onLoad?: (address: string) => void;
  style?: StyleProp<ViewStyle>;
}

export interface HtmlPageProps {
  html: string;
  /** The height of the content, each time it changes: the page doesn't scroll by itself. */
  onHeight: (height: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Keeps web addresses in the page; others open outside, where they may. */
function staysInside(url: string, isShop?: boolean): boolean {
  if (isWebAddress(url) || url.startsWith('about:')) return true;
  void openOutside(url, isShop);
  return false;
}

/** The camera that she has allowed the app is not the page's: the library would grant it without a question. */
const hideCamera = `
  for (const name of ['mediaDevices', 'getUserMedia', 'webkitGetUserMedia'])
    Object.defineProperty(Navigator.prototype, name, { value: undefined });
  true;
`;

/** A web page with its scripts and its own storage. */
export function WebPage({ ref, url, isShop, onLoad, style }: WebPageProps) {
  const spoken = useSpoken();
  const view = useRef<WebView>(null);
  const canGoBack = useRef(false);
  useImperativeHandle(ref, () => ({
    goBack() {
      if (canGoBack.current) view.current?.goBack();
      return canGoBack.current;
    },
  }));

  return (
    <LastingWebView
      ref={view}
      source={{ uri: isWebAddress(url) ? url : 'about:blank' }}
      originWhitelist={['*']}
      setSupportMultipleWindows={false}
      injectedJavaScriptBeforeContentLoaded={hideCamera}
      onShouldStartLoadWithRequest={(request) => staysInside(request.url, isShop)}
      onNavigationStateChange={(now) => {
        canGoBack.current = now.canGoBack;
      }}
      onLoadEnd={({ nativeEvent }) => onLoad?.(nativeEvent.url)}
      renderError={() => (
        <View style={styles.failed}>
          <Text allowFontScaling={false} style={styles.words}>
            {spoken('This page could not be opened.')}
          </Text>
        </View>
      )}
      style={style}
    />
  );
}

/** Runs for the app and not for the page, whose own scripts its policy forbids. */
const reportHeight = `
  new ResizeObserver(() => ReactNativeWebView.postMessage(String(document.body.offsetHeight))).observe(document.body);
  true;
`;

/** HTML that came from the server, without scripts; its links open outside. */
export function HtmlPage({ html, onHeight, style }: HtmlPageProps) {
  return (
    <LastingWebView
      source={{ html: htmlDocument(html) }}
      originWhitelist={['*']}
      setSupportMultipleWindows={false}
      scrollEnabled={false}
      textZoom={100}
      injectedJavaScript={reportHeight}
      onMessage={({ nativeEvent }) => onHeight(Number(nativeEvent.data) || 0)}
      onShouldStartLoadWithRequest={({ url }) => {
        if (url.startsWith('about:')) return true;
        void openOutside(url);
        return false;
      }}
      containerStyle={styles.ownHeight}
      style={[styles.ownHeight, styles.clear, style]}
    />
  );
}

const styles = StyleSheet.create({
  failed: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: AppColors.white_pure,
  },
  words: { fontSize: 16, textAlign: 'center', color: AppColors.DARL_GRAY },
  // The library's `flex: 1` would count for more than the height that the page is given.
  ownHeight: { flex: 0 },
  clear: { backgroundColor: 'transparent' },
});
