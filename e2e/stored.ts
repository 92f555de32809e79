// What a phone holds on which the app has been before.
export const seenBefore = { HAS_SEEN_FIRST_SPLASH: 'yes' };
export const onboarded = {
  ...seenBefore,
  islog: 'Yes',
  intermidiatenew: 'yes',
  onboardingchoose_option: 'yes',
};
