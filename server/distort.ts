/**
 * Spoils an answer on purpose, to show how its reader copes with values of the wrong kind. A
 * caller names one of the changes; distorted runs it through the whole answer by way of throughout
 * and then puts the original status back. The answer that was passed in isn't altered, since lists
 * and objects are built anew on the way.
 */
type Change = (value: unknown) => unknown;

/**
 * The first test also catches null, whose typeof is "object". Empty lists and objects are no
 * leaves.
 */
const isLeaf = (value: unknown) => !value || typeof value !== 'object';

/**
 * Each change sees leaves and lists, and returns what it isn't meant for untouched. With nulls,
 * {a: 1, b: [2]} becomes {a: null, b: [null]}; with listsAsObjects, ['x', 'y'] becomes {0: 'x', 1:
 * 'y'}.
 */
export const changes = {
  nulls: (value) => (isLeaf(value) ? null : value),
  numbers: (value) => (typeof value === 'string' ? 108 : value),
  listsAsObjects: (value) => (Array.isArray(value) ? { ...value } : value),
  listsAsTexts: (value) => (Array.isArray(value) ? '' : value),
} satisfies Record<string, Change>;

export type Distortion = keyof typeof changes;

/**
 * Works from the inside out: the members of a list are changed before the list itself. An object's
 * fields are changed, but the object is never handed to `change`.
 */
function throughout(value: unknown, change: Change): unknown {
  if (isLeaf(value)) return change(value);
  if (Array.isArray(value)) return change(value.map((each) => throughout(each, change)));
  const fields = Object.entries(value as object).map(([name, each]) => [name, throughout(each, change)]);
  return Object.fromEntries(fields);
}

/** An answer with the wrong kind of value all through it. Its status stays, so it still claims success. */
export function distorted(answer: unknown, how: Distortion): unknown {
  if (isLeaf(answer)) return answer;
  const { status } = answer as { status?: unknown };
  // The status comes last so that it replaces the changed one; a status deeper in the answer stays
  // changed.
  return { ...(throughout(answer, changes[how]) as object), status };
}
