export interface Focusable {
  focus(): void;
}

/** For a field that was under another window. */
export const takeFocus = (field: Focusable | null | undefined) => field?.focus();
