import type { TextInputProps } from 'react-native';

/** What the system calls a field for the city. */
export const cityField: TextInputProps['autoComplete'] = 'postal-address-locality';
