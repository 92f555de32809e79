/** Screens that are still to be built, by route: each opens the placeholder that names it. */
export const unbuilt = ['DashboardHome'] as const;

export type Unbuilt = (typeof unbuilt)[number];
