import type { Leave, Ongoing } from './ongoing';

/** A page goes on by itself while it is open. */
export const showOngoing = async (_ongoing: Ongoing): Promise<void> => undefined;
export const endOngoing = async (): Promise<void> => undefined;
export const askForOngoing = async (): Promise<Leave> => 'granted';
export const openAppSettings = () => undefined;
