/*
 * Chooses how a video address is played: known kinds other than Vimeo go to LinkPlayer, while
 * Vimeo and unrecognised addresses open in a web frame, to which messages are posted.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { embedPage, videoLink } from '@/domain/videoLink';
import { LinkPlayer } from '@/features/video/LinkPlayer';
import { isWebAddress } from '@/platform/outsideLinks';
import { WebFrame, type WebFrameHandle } from '@/platform/WebFrame';

const fullScreen = JSON.stringify({ method: 'requestFullscreen' });
const tellPlay = JSON.stringify({ method: 'addEventListener', value: 'play' });

/**
 * Allows spaces around the colon, so both "event":"play" and "event" : "play" match.
 */
const isPlay = (message: string) => /"event"\s*:\s*"play"/.test(message);

/** The page of a video. Vimeo's player is asked for the whole screen as soon as it is there, and at every start. */
export function VideoPage({ address }: { address: string }) {
  const frame = useRef<WebFrameHandle>(null);
  const video = videoLink(address);
  if (video && video.kind !== 'vimeo') return <LinkPlayer link={address} height="fill" />;

  const url = video ? embedPage({ ...video, kind: 'vimeo' }) : address;
  // What isn't a web address gets no frame at all, and the page stays empty.
  if (!isWebAddress(url)) return null;
  return (
    <WebFrame
      ref={frame}
      title="Video"
      url={url}
      onLoad={() => {
        // Subscribes to 'play' first; onMessage depends on it to ask for the whole screen again at
        // later starts.
        frame.current?.post(tellPlay);
        frame.current?.post(fullScreen);
      }}
      onMessage={(message) => {
        if (isPlay(message)) frame.current?.post(fullScreen);
      }}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
