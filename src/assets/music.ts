/** The quiet pieces that go with a practice. */
export const music: number[] = [
  require('./sounds/pm1.mp3'),
  require('./sounds/pm2.mp3'),
  require('./sounds/pm3.mp3'),
  require('./sounds/pm4.mp3'),
  require('./sounds/pm5.mp3'),
  require('./sounds/pm6.mp3'),
];
