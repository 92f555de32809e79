type Listener = () => boolean;

/**
 * Entries laid into the page's history, each of which takes one press of the back button. A browser passes over those
 * that a page adds without having been touched: the first touch lays them, and each later one fills them up.
 */
const laid = 8;

let listeners: Listener[] = [];
let takeDefault: Listener = () => false;

const depthOf = (state: { depth?: number } | null) => state?.depth ?? 0;
let depth = depthOf(history.state);

function lay() {
  while (depth < laid) history.pushState({ depth: ++depth }, '');
}

function moved({ state }: PopStateEvent) {
  const before = depth;
  depth = depthOf(state);
  if (depth >= before) return;
  // Firefox passes over those of one touch, down to the page's first entry: this goes back to where one press leads.
  const passed = before - 1 - depth;
  if ([...listeners].reverse().some((listener) => listener()) || takeDefault()) {
    if (passed) history.go(passed);
    return;
  }
  history.go(-1 - depth);
}

window.addEventListener('popstate', moved);
window.addEventListener('pointerdown', lay, { capture: true });
window.addEventListener('keydown', lay, { capture: true });

/** Asks the newest listener first, until one says that it took the press. */
export function onHardwareBack(listener: Listener): () => void {
  listeners = [...listeners, listener];
  return () => {
    listeners = listeners.filter((each) => each !== listener);
  };
}

/** For a press that no listener takes. If this one doesn't either, the browser leaves the app. */
export function onDefaultBack(listener: Listener): () => void {
  takeDefault = listener;
  return () => {
    takeDefault = () => false;
  };
}
