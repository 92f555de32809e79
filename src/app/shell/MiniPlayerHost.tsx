import { lazy, Suspense } from 'react';

import { useGlobal } from '@/core/globalState';

import { patiently } from '../navigation/lazyScreen';

const MiniPlayer = lazy(() => patiently(() => import('@/features/video/MiniPlayer')));

/** Over every screen: the stream that plays on after she has left its own. */
export function MiniPlayerHost() {
  const stream = useGlobal('miniPlayer');
  return (
    !!stream?.videoUrl && (
      <Suspense fallback={null}>
        <MiniPlayer key={`${stream.videoUrl} ${stream.capturedAtMs}`} stream={stream} />
      </Suspense>
    )
  );
}
