/** A short film without buttons of its own. */
export { VideoView as Clip } from './VideoView';
