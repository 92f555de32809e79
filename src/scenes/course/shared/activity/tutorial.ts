import type { ModuleLaunchParams } from '@/domain/records/activities';
import { videoLink } from '@/domain/videoLink';

/** The first address that a tip card's video names. */
export function tutorialLink(video: ModuleLaunchParams['qcard_video_details']): string {
  const links = typeof video === 'string' ? [video] : [video?.video_url, video?.url, video?.link];
  return links.map((link) => link?.trim()).find(Boolean) ?? '';
}

/** Why the address can't be shown; null when it can. */
export function tutorialProblem(link: string): string | null {
  const kind = videoLink(link)?.kind;
  if (kind === 'youtube' || kind === 'gumlet') return null;
  return !kind && /youtu\.?be/i.test(link)
    ? 'Could not extract YouTube video id.'
    : 'Only YouTube and Gumlet URLs are supported.';
}
