// The app holds no location service: these say so. Connecting the SOS dialog, which nothing opens yet, takes
// - such a service behind these two calls,
// - SEND_SMS, ACCESS_COARSE_LOCATION and ACCESS_FINE_LOCATION among the permissions in app.config.js. The manifest names
//   none of them until then, so Android refuses each without a question; the two of the location it wants asked together.
// - a store's leave to ask for SEND_SMS, or an alert without it: the server sends the messages.

export interface Position {
  latitude: number;
  longitude: number;
}

/** Whether the phone's location services are on for the app. */
export const promptEnableGPS = async (): Promise<boolean> => false;

export const tryFetchLocation = async (): Promise<Position | null> => null;
