/*
 * Mounts the same onboarding screen in two ways, told apart by isFromRegistration in the route
 * params.
 */
import PregnancySelectionIntermidiate from '@/scenes/onboarding/earlierFlow/PregnancySelectionIntermidiate';

import type { UnconnectedProps } from './table';

const name = 'PregnancySelectionIntermidiate';

export const ForKnownNumber = ({ navigation, route: { key } }: UnconnectedProps) => (
  <PregnancySelectionIntermidiate
    navigation={navigation}
    route={{ key, name, params: { isFromRegistration: false } }}
  />
);

/**
 * Params that go along only in the registration case.
 */
const typed = {
  country_dial_code: '91',
  mobile_number: '9812300099',
  full_name: 'Asha Patel',
  city_update: 'Surat',
};

/**
 * The flag comes after the spread, so typed can't override it.
 */
export const ForNewNumber = ({ navigation, route: { key } }: UnconnectedProps) => (
  <PregnancySelectionIntermidiate
    navigation={navigation}
    route={{ key, name, params: { ...typed, isFromRegistration: true } }}
  />
);
