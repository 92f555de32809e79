/** The phone has all of the app's code from the start. */
export const loadSharedCodeOnDemand = (): void => undefined;
