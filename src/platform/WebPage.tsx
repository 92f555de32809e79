import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

import { htmlDocument } from './htmlDocument';
import { openOutside } from './links';
import { isWebAddress } from './outsideLinks';

export interface WebPageHandle {
  /** One page back in the visit; false on its first page. A browser does this with its own back button. */
  goBack(): boolean;
}

export interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  url: string;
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
function staysInside(url: string): boolean {
  if (isWebAddress(url) || url.startsWith('about:')) return true;
  void openOutside(url);
  return false;
}

/** A web page with its scripts and its own storage. */
export function WebPage({ ref, url, onLoad, style }: WebPageProps) {
  const view = useRef<WebView>(null);
  const canGoBack = useRef(false);
  useImperativeHandle(ref, () => ({
    goBack() {
      if (canGoBack.current) view.current?.goBack();
      return canGoBack.current;
    },
  }));

  return (
    <WebView
      ref={view}
      source={{ uri: isWebAddress(url) ? url : 'about:blank' }}
      originWhitelist={['*']}
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={(request) => staysInside(request.url)}
      onNavigationStateChange={(now) => {
        canGoBack.current = now.canGoBack;
      }}
      onLoadEnd={({ nativeEvent }) => onLoad?.(nativeEvent.url)}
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
    <WebView
      source={{ html: htmlDocument(html) }}
      originWhitelist={['*']}
      setSupportMultipleWindows={false}
      scrollEnabled={false}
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
  // The library's `flex: 1` would count for more than the height that the page is given.
  ownHeight: { flex: 0 },
  clear: { backgroundColor: 'transparent' },
});
