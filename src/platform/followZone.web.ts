/** A browser does so by itself. */
export const followZone = (): void => undefined;
export const hasLeftZone = () => false;
