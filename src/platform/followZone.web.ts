/** A browser does so by itself. */
export const followZone = (): void => undefined;
