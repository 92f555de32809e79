import Stepcounter from '@/scenes/goodies/Stepcounter';

import type { UnconnectedProps } from './table';

export default function SosContacts({ navigation }: UnconnectedProps) {
  return <Stepcounter opensSos navigation={navigation} route={{ name: 'Stepcounter', params: undefined }} />;
}
