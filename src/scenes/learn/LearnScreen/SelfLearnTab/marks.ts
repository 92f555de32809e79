/** Places of a list, each as the name of a member that is true. */
export type Marks = Partial<Record<string, true>>;

/** What is no record of marks counts as none. */
export function safeParseMap(text: string): Marks {
  try {
    const marks: unknown = JSON.parse(text);
    return marks && typeof marks === 'object' && !Array.isArray(marks) ? marks : {};
  } catch {
    return {};
  }
}

/** A list may have become shorter since then. */
export const countMarks = (marks: Marks, length: number): number =>
  Array.from({ length }, (_, place) => marks[place]).filter((mark) => mark === true).length;
