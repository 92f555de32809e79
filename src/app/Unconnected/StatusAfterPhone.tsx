import PregnancySelectionIntermidiate from '@/scenes/onboarding/earlierFlow/PregnancySelectionIntermidiate';

import type { UnconnectedProps } from './table';

const name = 'PregnancySelectionIntermidiate';

export const ForKnownNumber = ({ navigation }: UnconnectedProps) => (
  <PregnancySelectionIntermidiate
    navigation={navigation}
    route={{ name, params: { isFromRegistration: false } }}
  />
);

const typed = {
  country_dial_code: '91',
  mobile_number: '9812300099',
  full_name: 'Asha Patel',
  city_update: 'Surat',
};

export const ForNewNumber = ({ navigation }: UnconnectedProps) => (
  <PregnancySelectionIntermidiate
    navigation={navigation}
    route={{ name, params: { ...typed, isFromRegistration: true } }}
  />
);
