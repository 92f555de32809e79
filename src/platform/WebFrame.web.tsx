import { useEffect, useEffectEvent, useImperativeHandle, useRef, type CSSProperties } from 'react';
import { View } from 'react-native';

import type { WebFrameProps } from './WebFrame';

export type { WebFrameHandle, WebFrameProps } from './WebFrame';

const fill: CSSProperties = { display: 'block', border: 0, width: '100%', height: '100%' };

/** A page of the app's own host that could reach its own frame would escape from it. */
function rights(url: string): string {
  const ownHost = new URL(url, location.href).origin === location.origin;
  return ownHost ? 'allow-scripts allow-popups' : 'allow-scripts allow-same-origin allow-popups';
}

/** The player of a video service: a page with scripts, storage, full screen and playback in its place. */
export function WebFrame({ url, title, onLoad, onMessage, onTouch, style, ref }: WebFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const received = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source !== frame.current?.contentWindow) return;
    onMessage?.(typeof data === 'string' ? data : JSON.stringify(data));
  });
  // A touch inside a frame is only seen as the focus that moves there.
  const left = useEffectEvent(() => document.activeElement === frame.current && onTouch?.());

  useImperativeHandle(ref, () => ({
    post: (message) => frame.current?.contentWindow?.postMessage(message, new URL(url).origin),
  }));

  useEffect(() => {
    window.addEventListener('message', received);
    window.addEventListener('blur', left);
    return () => {
      window.removeEventListener('message', received);
      window.removeEventListener('blur', left);
    };
  }, []);

  return (
    <View style={style}>
      <iframe
        ref={frame}
        title={title}
        src={url}
        sandbox={rights(url)}
        allow="autoplay; encrypted-media; fullscreen"
        referrerPolicy="strict-origin-when-cross-origin"
        onLoad={onLoad}
        style={fill}
      />
    </View>
  );
}
