interface Pull {
  moved(distance: number): void;
  released(distance: number): void;
}

type Pointer = TouchEvent | MouseEvent;

function placeOf(event: Pointer) {
  const { clientX: x, clientY: y } = 'touches' in event ? event.changedTouches[0]! : event;
  return { x, y };
}

/** Tells how far a finger, or the mouse, pulls a scrolling element down from its top. Gives the way to stop. */
export function onPullDown(node: HTMLElement, pull: Pull): () => void {
  let start: ReturnType<typeof placeOf> | null = null;
  let distance = 0;

  const begin = (event: Pointer) => {
    start = node.scrollTop <= 0 ? placeOf(event) : null;
    distance = 0;
  };
  const follow = (event: Pointer) => {
    if (!start) return;
    const { x, y } = placeOf(event);
    const down = y - start.y;
    // The first movement decides: scrolling and swipes to the side stay the browser's.
    if (!distance && (down <= Math.abs(x - start.x) || !event.cancelable)) {
      start = null;
      return;
    }
    event.preventDefault();
    distance = Math.max(down, 1);
    pull.moved(distance);
  };
  const release = () => {
    if (start && distance) pull.released(distance);
    start = null;
  };
  /** The mouse clicks where it lets go; a pull is no press. */
  const click = (event: MouseEvent) => distance && event.stopPropagation();

  // The browser's own pulling would load the whole app anew, and a mouse would mark text.
  node.style.overscrollBehaviorY = 'contain';
  node.style.userSelect = 'none';

  // While a listener may refuse a touch, the browser asks it before it scrolls: only a page at its top has one.
  const atTop = { passive: false };
  const watch = () =>
    node.scrollTop <= 0
      ? node.addEventListener('touchmove', follow, atTop)
      : node.removeEventListener('touchmove', follow);
  watch();

  const whole = new AbortController();
  const { signal } = whole;
  signal.addEventListener('abort', () => node.removeEventListener('touchmove', follow));
  const usual = { passive: true, signal };
  node.addEventListener('scroll', watch, usual);
  node.addEventListener('touchstart', begin, usual);
  node.addEventListener('touchend', release, usual);
  node.addEventListener('touchcancel', release, usual);
  node.addEventListener('mousedown', begin, usual);
  node.addEventListener('mousemove', follow, { signal });
  window.addEventListener('mouseup', release, usual);
  node.addEventListener('click', click, { capture: true, signal });
  return () => whole.abort();
}
