import { useState } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { videoLink } from '@/domain/videoLink';

/** The video that a list's taps open above it. A link that is no video says so and leaves the open player as it is. */
export function useVideoLink(strict = false) {
  const [link, setLink] = useState('');
  return {
    /** For `LinkPlayer`; empty while none is open. */
    link,
    open: (next: string | undefined) => {
      const isVideo = videoLink(next, strict) !== null;
      if (isVideo) setLink(next!);
      else fireSnackbar('Unsupported video type');
      return isVideo;
    },
    close: () => setLink(''),
  };
}
