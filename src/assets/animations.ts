// Written by scripts/art/draw.ts: add an animation to its table and run it.
import type { AnimationObject } from 'lottie-react-native';

/**
 * Takes an import already under way and hands on its default export, the animation itself. The
 * delay comes from the arrow function around each entry below: passing the import without it would
 * start every load as soon as this table is built.
 */
const load = async (module: Promise<{ default: AnimationObject }>) => (await module).default;

/** The app's animations by name. Each is loaded when it is first asked for, so that none weighs on the start. */
export const animations = {
  // The path is a literal in each entry because the bundler has to find the file at build time; a
  // path put together from the name could not be resolved. A second call gets the module already
  // loaded, so callers share one animation object.
  LandingPlayAnimation: () => load(import('./animations/LandingPlayAnimation.json')),
  splash: () => load(import('./animations/splash.json')),
  live: () => load(import('./animations/live.json')),
  empty: () => load(import('./animations/empty.json')),
  reassurance: () => load(import('./animations/reassurance.json')),
  baby_calling_module: () => load(import('./animations/baby_calling_module.json')),
  baby_calling_none: () => load(import('./animations/baby_calling_none.json')),
  baby_calling_some: () => load(import('./animations/baby_calling_some.json')),
  baby_calling_all: () => load(import('./animations/baby_calling_all.json')),
  success: () => load(import('./animations/success.json')),
  celebration: () => load(import('./animations/celebration.json')),
  BookNowAnimation: () => load(import('./animations/BookNowAnimation.json')),
  letter_baby_1: () => load(import('./animations/letter_baby_1.json')),
  letter_baby_2: () => load(import('./animations/letter_baby_2.json')),
  letter_baby_3: () => load(import('./animations/letter_baby_3.json')),
  letter_baby_4: () => load(import('./animations/letter_baby_4.json')),
  quality_idle: () => load(import('./animations/quality_idle.json')),
  quality_picked: () => load(import('./animations/quality_picked.json')),
  preparing: () => load(import('./animations/preparing.json')),
  preparing_steps: () => load(import('./animations/preparing_steps.json')),
  glass_fills: () => load(import('./animations/glass_fills.json')),
  glass_empties: () => load(import('./animations/glass_empties.json')),
};

/**
 * Derived from the table's keys, so a new entry becomes a valid name by itself and a removed one
 * fails type checking where it is still used.
 */
export type AnimationName = keyof typeof animations;
