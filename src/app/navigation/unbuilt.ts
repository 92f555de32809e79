/** Screens that are still to be built, by route: each opens the placeholder that names it. */
export const unbuilt = [
  'ProblemSeletion',
  'Registerscreen',
  'LanguageSelectionScreen',
  'PregnancyStatusSelection',
  'ProminentScreen',
  'NewLMPSelectionScreen',
  'DashboardHome',
] as const;

export type Unbuilt = (typeof unbuilt)[number];
