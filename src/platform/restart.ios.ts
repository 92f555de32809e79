import { reloadAppAsync } from 'expo';

import { quietly } from './quietly';

/** iOS lets no app close itself: it starts afresh on the spot. */
export const restartApp = () => void quietly(() => reloadAppAsync());
