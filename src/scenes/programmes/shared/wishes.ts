import { LiveValue } from '@/lib/liveValue';

/** How the saving of her wishes stands; the screen that prepares her plan opens before the server has answered. */
export const wishes = new LiveValue<{ saving: 'running' | 'done' | 'failed' }>({ saving: 'done' });
