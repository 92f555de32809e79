/*
 * Plays a short film on iOS, WebM in a page of its own and the rest in `VideoView`. Page and
 * component talk both ways: the page posts `loaded`, `ended` and `error` as JSON, which `typeOf`
 * and `heard` turn into callbacks, and the component calls the page's `mute` by an injected
 * script.
 */
import { useEffect, useRef, useState } from 'react';
import { WebView } from 'react-native-webview';

import { VideoView, type VideoViewProps } from './VideoView';
import { inScript } from './WebFrame';

type ClipProps = Pick<VideoViewProps, 'uri' | 'muted' | 'onFirstFrame' | 'onEnd' | 'onError' | 'style'>;

/** The player of iOS doesn't know WebM, but its web view does. */
export const Clip = (props: ClipProps) =>
  /\.webm(\?|$)/i.test(props.uri) ? <WebClip {...props} /> : <VideoView {...props} />;

/** It starts without sound, which needs no touch, and stays so where the sound is refused. */
const pageOf = (uri: string) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, video { display: block; width: 100%; height: 100%; margin: 0; background: #000; }</style>
<video playsinline autoplay muted></video>
<script>
  const video = document.querySelector('video');
  const tell = (type) => ReactNativeWebView.postMessage(JSON.stringify({ type }));
  const play = () => video.play().catch(() => undefined);
  const mute = (muted) => {
    video.muted = muted;
    video.play().catch(() => {
      video.muted = true;
      play();
    });
  };
  video.onloadeddata = () => tell('loaded');
  video.oncanplay = play;
  video.onended = () => tell('ended');
  video.addEventListener('error', () => tell('error'), true);
  video.append(Object.assign(document.createElement('source'), { type: 'video/webm', src: ${inScript(uri)} }));
</script>`;

/**
 * Text that is no JSON gives undefined, and so does "null", thanks to the `?.`; `heard` then
 * matches nothing and calls nobody.
 */
function typeOf(message: string): unknown {
  try {
    return JSON.parse(message)?.type;
  } catch {
    return undefined;
  }
}

function WebClip({ uri, muted = false, onFirstFrame, onEnd, onError, style }: ClipProps) {
  const view = useRef<WebView>(null);
  const [isLoaded, setLoaded] = useState(false);
  useEffect(() => {
    // Waits for `loaded`, since only then is it sure that the page's script has defined `mute`.
    // Later changes of `muted` go out at once. The closing `true` gives the script a plain result
    // to hand back.
    if (isLoaded) view.current?.injectJavaScript(`mute(${muted}); true;`);
  }, [isLoaded, muted]);

  const heard = (type: unknown) => {
    if (type === 'loaded') {
      // Sets off the effect above, which brings the page from its silent start to the wanted
      // `muted`.
      setLoaded(true);
      onFirstFrame?.();
    }
    if (type === 'ended') onEnd?.();
    if (type === 'error') onError?.();
  };
  return (
    <WebView
      ref={view}
      source={{ html: pageOf(uri) }}
      originWhitelist={['*']}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      scrollEnabled={false}
      onMessage={({ nativeEvent }) => heard(typeOf(nativeEvent.data))}
      onError={() => onError?.()}
      style={style}
    />
  );
}
