// The app holds no location service: these say so, and are where one would be connected.

export interface Position {
  latitude: number;
  longitude: number;
}

/** Whether the phone's location services are on for the app. */
export const promptEnableGPS = async (): Promise<boolean> => false;

export const tryFetchLocation = async (): Promise<Position | null> => null;
