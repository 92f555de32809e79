/*
 * Groups the login, registration and pregnancy status screens in one stack that opens at
 * `Loginscreen` and slides, except for `GeneratingPlanScreen`.
 */
import { flow, still } from './flow';

export default flow({
  routes: [
    'Loginscreen',
    'Registerscreen',
    'LanguageSelectionScreen',
    'PregnancyStatusSelection',
    'GeneratingPlanScreen',
    'OtpVerificationScreen',
    'ProminentScreen',
    'NewLMPSelectionScreen',
    'PregnancySelectionIntermidiate',
    'PregnancySelectionIntermidiateLMPNew',
  ],
  options: { animation: 'slide_from_right' },
  own: { GeneratingPlanScreen: still },
});
