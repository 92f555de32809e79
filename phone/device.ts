import { randomUUID } from 'node:crypto';

/** The phone that the app runs on: a small one, with the three-button bar. */
export const size = { width: 360, height: 800 };
export const insets = { top: 37, bottom: 47, left: 0, right: 0 };
/** It lies over the window, above the navigation bar. */
export const keyboard = { isUp: false, height: 300, top: size.height - insets.bottom - 300 };

export const serverUrl = process.env.EXPO_PUBLIC_API_HOST!;
/** Each test file has a world of its own on the local server. */
export const world = randomUUID();

/** What the app has asked of the status bar. Its icons are light until it asks for dark ones. */
export const statusBar = { style: 'default' };

/** The requests that are still waiting for their answer. */
export const underWay = new Set<Promise<unknown>>();
