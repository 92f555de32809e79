import { fireSnackbar } from '@/components/overlays/snackbar';

/** The Learn tab has its own words for a press without a connection. */
export const tellOffline = () => fireSnackbar('No internet connection');
