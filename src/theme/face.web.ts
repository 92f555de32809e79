/** Until a face has arrived, text shows in the system's own sans-serif instead of the browser's default serif. */
export const face = (name: string): string => `${name}, System`;
