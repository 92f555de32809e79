/** Plays in the page of a service. */
export interface EmbeddedVideo {
  kind: 'youtube' | 'vimeo' | 'gumlet';
  id: string;
}
/** Plays in the app's own player; `id` is its address. */
export interface MediaFile {
  kind: 'hls' | 'file';
  id: string;
}
export type VideoLink = EmbeddedVideo | MediaFile;

// Looks ahead, so that markers may follow each other directly.
const YOUTUBE_ID = /(?=(?:[?&]vi?=|\/(?:vi?|e|embed|shorts|live|u\/\d+)\/)([\w-]+))/g;
const VIMEO_ID =
  /^\/(?:video\/|channels\/[^/]+\/|groups\/[^/]+\/videos\/)?(\d+)(?=\/|$)(?:\/([\da-z]+)(?=\/|$))?/i;

const youtubeId = (path: string, query: string) => [...(path + query).matchAll(YOUTUBE_ID)].pop()?.[1];

function vimeoId(path: string, query: string): string | undefined {
  const [, number, hash] = VIMEO_ID.exec(path) ?? [];
  return number && (hash ? `${number}?h=${hash}${query.replace('?', '&')}` : number + query);
}

function gumletId(path: string, query: string): string | undefined {
  const segment = path.split('/').find((part) => part && part !== 'embed');
  return segment && segment + query;
}

/** Embed pages under hosts of their own. */
function otherId(path: string, query: string): string | undefined {
  const segment = path.split('/')[2];
  return segment && /^\d+$/.test(segment) ? segment + query : undefined;
}

const SERVICES = [
  { kind: 'youtube', host: 'youtu.be', idOf: (path: string) => /^\/([\w-]+)/.exec(path)?.[1] },
  { kind: 'youtube', host: 'youtube.com', idOf: youtubeId },
  { kind: 'youtube', host: 'youtube-nocookie.com', idOf: youtubeId },
  { kind: 'gumlet', host: 'play.gumlet.io', idOf: gumletId },
  { kind: 'vimeo', host: 'vimeo.com', idOf: vimeoId },
] as const;

/**
 * What a link of the server plays; null when it is no video. `strict` takes no more than a complete YouTube id
 * and no service under a host of its own.
 */
export function videoLink(link: unknown, strict = false): VideoLink | null {
  const text = typeof link === 'string' ? link.replace(/`/g, '').trim() : '';
  const [, scheme, host, path = '', query = ''] =
    /^(https?:)?(?:\/\/)?([^/?#:]+)(?::\d+)?([^?#]*)(\?[^#]*)?/i.exec(text) ?? [];
  if (!host || (!scheme && /^[^/?#]*:/.test(text))) return null;

  const media = /\.(m3u8|mp4)(?=\?|$)/i.exec(text)?.[1]?.toLowerCase();
  if (media) {
    const address = scheme ? text : `https://${text.replace(/^\/\//, '')}`;
    return { kind: media === 'mp4' ? 'file' : 'hls', id: address };
  }

  const service = SERVICES.find((s) => `.${host.toLowerCase()}`.endsWith(`.${s.host}`));
  const kind = service?.kind ?? 'vimeo';
  const id = service ? service.idOf(path, query) : strict ? undefined : otherId(path, query);
  if (!id) return null;
  if (!strict || kind !== 'youtube') return { kind, id };
  return id.length < 11 ? null : { kind, id: id.slice(0, 11) };
}

const EMBED_PAGES = {
  youtube: (id: string) => `https://www.youtube.com/embed/${id}?playsinline=1&enablejsapi=1`,
  vimeo: (id: string) => `https://player.vimeo.com/video/${id}`,
  gumlet: (id: string) => `https://play.gumlet.io/embed/${id}`,
};

export function embedPage({ kind, id }: EmbeddedVideo, autoPlay = false): string {
  const page = EMBED_PAGES[kind](id);
  return autoPlay ? `${page}${page.includes('?') ? '&' : '?'}autoplay=1` : page;
}
