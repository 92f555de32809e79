import { Share } from 'react-native';

/** Opens the share sheet; `false` where there is none. */
export const shareText = (message: string): Promise<boolean> =>
  Share.share({ message }).then(
    () => true,
    () => false,
  );
