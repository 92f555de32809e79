import type { Focusable } from './takeFocus';

/** Gives a field the focus once no window lies over it: in a browser one keeps it until it has slid away. */
export function takeFocus(field: Focusable | null | undefined) {
  const element = field as Focusable & Element;
  if (!element?.isConnected) return;
  const windows = Array.from(document.querySelectorAll('[aria-modal]'));
  const isCovered = windows.some((window) => !window.contains(element));
  if (isCovered) setTimeout(() => takeFocus(field), 100);
  else element.focus();
}
