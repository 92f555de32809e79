import { useState, type ComponentProps, type Ref } from 'react';
import { WebView } from 'react-native-webview';

/** A web view that begins anew where Android has ended its process; without that it would stay blank. */
export function LastingWebView(props: ComponentProps<typeof WebView> & { ref?: Ref<WebView> }) {
  const [ended, setEnded] = useState(0);
  return <WebView key={ended} {...props} onRenderProcessGone={() => setEnded(ended + 1)} />;
}
