import type { askFor as askOnPhone } from './permissions';

/** A browser asks by itself, at the moment when a page uses something. */
export const askFor: typeof askOnPhone = async () => 'granted';
