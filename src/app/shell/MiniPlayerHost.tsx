import { useGlobal } from '@/core/globalState';

import { lazyComponent } from '../navigation/lazyScreen';

const MiniPlayer = lazyComponent(() => import('@/features/video/MiniPlayer'));

/** Over every screen: the stream that plays on after she has left its own. */
export function MiniPlayerHost() {
  const stream = useGlobal('miniPlayer');
  return (
    !!stream?.videoUrl && <MiniPlayer key={`${stream.videoUrl} ${stream.capturedAtMs}`} stream={stream} />
  );
}
