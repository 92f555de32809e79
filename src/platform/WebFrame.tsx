import { applicationId } from 'expo-application';
import { useImperativeHandle, useRef, type Ref } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { WebView } from 'react-native-webview';

import { AppColors } from '@/theme';

import { LastingWebView } from './LastingWebView';
import { openOutside } from './links';

export interface WebFrameHandle {
  /** Sends a message to the page's window. */
  post: (message: string) => void;
}

export interface WebFrameProps {
  /** The embed page of a video service. */
  url: string;
  title: string;
  /** The page has loaded, or will not. */
  onLoad?: () => void;
  /** A message of this page and no other. */
  onMessage?: (message: string) => void;
  onTouch?: () => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<WebFrameHandle>;
}

/** A text as a script inside a page may hold it. */
export const inScript = (text: string) => JSON.stringify(text).replace(/</g, '\\u003c');

/** Video services refuse a page that doesn't say where it stands, so their player stands in a page of the app's. */
const host = `https://${applicationId}`;

const pageAround = (url: string) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, iframe { display: block; width: 100%; height: 100%; margin: 0; border: 0; background: #000; }</style>
<iframe allow="autoplay; encrypted-media; fullscreen" allowfullscreen referrerpolicy="strict-origin-when-cross-origin"></iframe>
<script>
  const frame = document.querySelector('iframe');
  const post = (message) => frame.contentWindow.postMessage(message, new URL(frame.src).origin);
  addEventListener('message', ({ source, data }) => {
    if (source !== frame.contentWindow) return;
    ReactNativeWebView.postMessage(typeof data === 'string' ? data : JSON.stringify(data));
  });
  frame.src = ${inScript(url)};
</script>`;

/** The player of a video service: a page with scripts, storage, full screen and playback in its place. */
export function WebFrame({ url, title, onLoad, onMessage, onTouch, style, ref }: WebFrameProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    post: (message) => view.current?.injectJavaScript(`post(${inScript(message)}); true;`),
  }));

  return (
    <View style={style} onTouchStart={onTouch}>
      <LastingWebView
        ref={view}
        accessibilityLabel={title}
        source={{ html: pageAround(url), baseUrl: host }}
        originWhitelist={['*']}
        javaScriptEnabled
        domStorageEnabled
        allowsFullscreenVideo
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction={false}
        setSupportMultipleWindows={false}
        scrollEnabled={false}
        onLoadEnd={onLoad}
        onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
        onShouldStartLoadWithRequest={({ url: next, isTopFrame }) => {
          // iOS asks about the player's own frame too.
          if (Platform.OS === 'ios' && !isTopFrame) return true;
          if (next === host || next.startsWith(`${host}/`) || next.startsWith('about:')) return true;
          void openOutside(next);
          return false;
        }}
        style={styles.page}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: AppColors.BLACK } });
