/*
 * Opens the step counter with opensSos set, under a rebuilt route that keeps the key.
 */
import Stepcounter from '@/scenes/goodies/Stepcounter';

import type { UnconnectedProps } from './table';

export default function SosContacts({ navigation, route: { key } }: UnconnectedProps) {
  const route = { key, name: 'Stepcounter', params: undefined } as const;
  return <Stepcounter opensSos navigation={navigation} route={route} />;
}
