export interface Focusable {
  focus(): void;
  blur(): void;
}

/** For a field that was under another window: that took the keyboard away, but left the field its focus. */
export function takeFocus(field: Focusable | null | undefined) {
  field?.blur();
  field?.focus();
}
