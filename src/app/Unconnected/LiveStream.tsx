import { SITE_HOST } from '@/api/endpoints';
import { SafePage } from '@/components/pages/SafePage';
import { StreamPlayer } from '@/features/video/StreamPlayer';

/** The player of a class that is live, over the whole page, two minutes into the local server's stream. */
export default function LiveStream() {
  return (
    <SafePage style={{ flex: 1 }}>
      <StreamPlayer
        isLive
        isFullScreen
        sourceUri={`${SITE_HOST}/media/streams/yoga.m3u8`}
        startAtSec={120}
        resumePolicy="ignore-resume"
      />
    </SafePage>
  );
}
