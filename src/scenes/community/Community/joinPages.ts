/** Two pages after one another. What was written meanwhile moves records to later pages: each is shown once. */
export function joinPages<Item>(first: Item[], rest: Item[], keyOf: (item: Item) => unknown): Item[] {
  const known = new Set(first.map(keyOf));
  return [...first, ...rest.filter((item) => !known.has(keyOf(item)))];
}
