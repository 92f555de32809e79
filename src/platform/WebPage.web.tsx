import { useEffect, useImperativeHandle, useRef, type CSSProperties } from 'react';
import { View } from 'react-native';

import { htmlDocument } from './htmlDocument';
import { openOutside } from './links';
import { isWebAddress } from './outsideLinks';
import { useSpoken } from './spoken';
import type { HtmlPageProps, WebPageProps } from './WebPage';

export type { HtmlPageProps, WebPageHandle, WebPageProps } from './WebPage';

const fill: CSSProperties = { display: 'block', border: 0, width: '100%', height: '100%' };
const pageRights = 'allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox';
/** The app may look into the frame; nothing in it runs. */
const contentRights = 'allow-same-origin allow-popups allow-popups-to-escape-sandbox';

/** The address of the page in the frame. A browser tells it only where the page comes from the app's own host. */
function addressIn(frame: HTMLIFrameElement): string {
  try {
    return frame.contentWindow?.location.href ?? '';
  } catch {
    return '';
  }
}

/** A web page with its scripts and its own storage. */
export function WebPage({ ref, url, onLoad, style }: WebPageProps) {
  const spoken = useSpoken();
  useImperativeHandle(ref, () => ({ goBack: () => false }));
  return (
    <View style={style}>
      <iframe
        title={spoken('Web page')}
        src={isWebAddress(url) ? url : 'about:blank'}
        sandbox={pageRights}
        allow="autoplay; fullscreen"
        onLoad={({ currentTarget }) => onLoad?.(addressIn(currentTarget) || url)}
        style={fill}
      />
    </View>
  );
}

function openLink(event: MouseEvent) {
  const address = (event.target as Element).closest('a[href]')?.getAttribute('href');
  if (!address) return;
  event.preventDefault();
  void openOutside(address);
}

/** HTML that came from the server, without scripts; its links open outside. */
export function HtmlPage({ html, onHeight, style }: HtmlPageProps) {
  const spoken = useSpoken();
  const watcher = useRef<ResizeObserver>(null);
  useEffect(() => () => watcher.current?.disconnect(), []);

  const watch = ({ contentDocument }: HTMLIFrameElement) => {
    if (!contentDocument) return;
    const { body } = contentDocument;
    watcher.current?.disconnect();
    watcher.current = new ResizeObserver(() => onHeight(body.offsetHeight));
    watcher.current.observe(body);
    contentDocument.addEventListener('click', openLink);
  };

  return (
    <View style={style}>
      <iframe
        title={spoken('Text')}
        srcDoc={htmlDocument(html)}
        sandbox={contentRights}
        scrolling="no"
        onLoad={({ currentTarget }) => watch(currentTarget)}
        style={fill}
      />
    </View>
  );
}
