/*
 * Draws the line icons of the photo screens from one table of path strings. `PhotoIcon` looks its
 * path up by name and hands it to `Outline` together with the colour and the size.
 */
import { Outline } from '@/components/illustrations/LineIcon';

/**
 * A path may hold several strokes, each begun by an M. The points lie between 2.5 and 21.5 on both
 * axes, so a new icon should keep to that square to match the others in size.
 */
const outlines = {
  back: 'M20 12H5M11 5.5L4.5 12L11 18.5',
  camera:
    'M4.5 7.5H8L9.6 5H14.4L16 7.5H19.5A1.5 1.5 0 0 1 21 9V18A1.5 1.5 0 0 1 19.5 19.5H4.5A1.5 1.5 0 0 1 3 18V9A1.5 1.5 0 0 1 4.5 7.5M12 9.6A3.7 3.7 0 1 1 12 17A3.7 3.7 0 1 1 12 9.6',
  gallery:
    'M8.5 3.5H19A1.5 1.5 0 0 1 20.5 5V15.5A1.5 1.5 0 0 1 19 17H8.5A1.5 1.5 0 0 1 7 15.5V5A1.5 1.5 0 0 1 8.5 3.5M7 13.5L11.5 9L19.5 16.8M16 7.5H16.1M3.5 7.5V19A1.5 1.5 0 0 0 5 20.5H16.5',
  flashOn: 'M13 3L6 13.5H11.5L10.5 21L18 10H12.5L13 3',
  flashOff: 'M13 3L10.6 6.6M8.6 9.6L6 13.5H11.5L10.5 21L14.3 15.4M16.2 12.6L18 10H13.5M4 4L20 20',
  flip: 'M4.5 12A7.5 7.5 0 0 1 17.6 7M18 3.2V7.4H13.8M19.5 12A7.5 7.5 0 0 1 6.4 17M6 20.8V16.6H10.2',
  flipIos:
    'M4.5 7.5H8L9.6 5H14.4L16 7.5H19.5A1.5 1.5 0 0 1 21 9V18A1.5 1.5 0 0 1 19.5 19.5H4.5A1.5 1.5 0 0 1 3 18V9A1.5 1.5 0 0 1 4.5 7.5M8.8 13.1A3.2 3.2 0 0 1 14.7 11.7M14.9 10.2V11.9H13.2M15.2 13.7A3.2 3.2 0 0 1 9.3 15.1M9.1 16.6V14.9H10.8',
  crop: 'M7 2.5V15.5A1.5 1.5 0 0 0 8.5 17H21.5M2.5 7H15.5A1.5 1.5 0 0 1 17 8.5V21.5',
  sticker: 'M12 3A9 9 0 1 1 12 21A9 9 0 1 1 12 3M8 14Q12 18.6 16 14M9 9.4V9.6M15 9.4V9.6',
  text: 'M5 7.5V5H19V7.5M12 5V19M9 19H15',
  reset: 'M4 5V10H9M4.6 10A8 8 0 1 1 4.4 14.5',
} as const;

/**
 * Derived from the table, so a new outline makes its name valid, and a removed one turns its
 * remaining uses into type errors.
 */
export type PhotoIconName = keyof typeof outlines;

interface Props {
  name: PhotoIconName;
  color: string;
  size?: number;
}

/** The signs of the camera and the editor. */
export const PhotoIcon = ({ name, ...line }: Props) => <Outline d={outlines[name]} {...line} />;
