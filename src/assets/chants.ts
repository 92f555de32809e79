/** Om, sung again and again: slowly, at an even pace, and fast. */
export const chants: Readonly<Record<'short' | 'medium' | 'long', number>> = {
  short: require('./sounds/small_om_chant.mp3'),
  medium: require('./sounds/medium_om_chant.mp3'),
  long: require('./sounds/long_om_chant.mp3'),
};
