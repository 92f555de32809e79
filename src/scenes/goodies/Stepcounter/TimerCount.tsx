import { View } from 'react-native';

import { PinkButton } from '@/components/PinkButton';
import { Text } from '@/components/Text';
import type { StepCountRecord } from '@/domain/walk';

import { sheet } from './sheet';
import { WalkCard } from './WalkCard';

/** Her last walk, and the way to the others. */
export const TimerCount = ({ walk, onViewAll }: { walk: StepCountRecord; onViewAll(): void }) => (
  <View>
    <Text style={sheet.heading} role="heading">
      Recent Activity
    </Text>
    <WalkCard walk={walk}>
      <PinkButton plain title="View all" onPress={onViewAll} />
    </WalkCard>
  </View>
);
