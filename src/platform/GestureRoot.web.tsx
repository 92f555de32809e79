/** A browser needs no root for its gestures. */
export { View as GestureRoot } from 'react-native';
