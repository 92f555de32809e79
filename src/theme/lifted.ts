/** Lifts a view off the page; Android draws the shadow from these two values. */
export const lifted = (elevation: number, shadowColor?: string) => ({ elevation, shadowColor });
