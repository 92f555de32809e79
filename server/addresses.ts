/** Stands for the server's own address in the content; each answer puts in the host that it was asked under. */
export const MEDIA_HOST = 'tavomi-media:/';

const address = (folder: string, name: string) => `${MEDIA_HOST}/${folder}/${encodeURIComponent(name)}`;

/** A wide picture: the first icon large, the others around it. */
export const scene = (...icons: string[]) => address('scenes', `${icons.join(',')}.png`);
/** The same as a square. */
export const portrait = (...icons: string[]) => address('portraits', `${icons.join(',')}.png`);
/** The same upright, like a film from a phone. */
export const poster = (...icons: string[]) => address('posters', `${icons.join(',')}.png`);
/** The same as SVG, for the places that draw it themselves. */
export const drawing = (icon: string) => address('drawings', `${icon}.svg`);
/** An upright page with a text on it, its first line as the heading. */
export const card = (text: string) => address('cards', `${text}.png`);
export const video = (name: string) => address('videos', `${name}.mp4`);
/** The same film over and over, for an hour. */
export const stream = (name: string) => address('streams', `${name}.m3u8`);
export const sound = (name: string) => address('sounds', `${name}.wav`);
/** A small page that stands for something outside the app: a live class, a workshop, a shop. */
export const page = (title: string) => address('pages', title);
/** One sheet with this title. */
export const pdf = (title: string) => address('documents', `${title}.pdf`);
export const upload = (key: string) => address('uploads', key);
