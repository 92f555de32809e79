type Listener = () => boolean;

/**
 * Entries laid into the page's history, each of which takes one press of the back button. A browser passes over those
 * that a page adds without having been touched: the first touch lays them, and each later one fills them up.
 */
const laid = 8;

let listeners: Listener[] = [];
let takeDefault: Listener = () => false;
let depth: number | undefined;

const depthOf = (state: { depth?: number } | null) => state?.depth ?? 0;

function lay() {
  for (depth ??= 0; depth < laid;) history.pushState({ depth: ++depth }, '');
}

function moved({ state }: PopStateEvent) {
  const before = depth ?? 0;
  depth = depthOf(state);
  if (depth >= before) return;
  if ([...listeners].reverse().some((listener) => listener()) || takeDefault()) return;
  history.go(-1 - depth);
}

function start() {
  if (depth !== undefined) return;
  depth = depthOf(history.state);
  window.addEventListener('popstate', moved);
  window.addEventListener('pointerdown', lay, { capture: true });
  window.addEventListener('keydown', lay, { capture: true });
}

/** Asks the newest listener first, until one says that it took the press. */
export function onHardwareBack(listener: Listener): () => void {
  start();
  listeners = [...listeners, listener];
  return () => {
    listeners = listeners.filter((each) => each !== listener);
  };
}

/** For a press that no listener takes. If this one doesn't either, the browser leaves the app. */
export function onDefaultBack(listener: Listener): () => void {
  start();
  takeDefault = listener;
  return () => {
    takeDefault = () => false;
  };
}
