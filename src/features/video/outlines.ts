/** Signs on the buttons over a video, as lines on a square of 24. */
export const expandOutline = 'M14 4H20V10M20 4L13.5 10.5M10 20H4V14M4 20L10.5 13.5';
const speaker = 'M4 9.5V14.5H7.5L12 18.5V5.5L7.5 9.5H4';
export const soundOutline = `${speaker}M15.5 9A4.2 4.2 0 0 1 15.5 15M18 6.5A7.8 7.8 0 0 1 18 17.5`;
export const muteOutline = `${speaker}M16 9.5L21 14.5M21 9.5L16 14.5`;
