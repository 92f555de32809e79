/** Screens that are still to be built, by route: each opens the placeholder that names it. */
export const unbuilt = [
  'ProblemSeletion',
  'LandingScreen',
  'SmartTools',
  'Registerscreen',
  'LanguageSelectionScreen',
  'PregnancyStatusSelection',
  'ProminentScreen',
  'NewLMPSelectionScreen',
  'DashboardHome',
  'LiveWorkshop',
  'ProblemLanding',
  'HealthHubdashborad',
] as const;

export type Unbuilt = (typeof unbuilt)[number];
