/** The records of a list that is stored as JSON; none where the text is damaged. */
export function parsedList<Item extends object>(text: string): Partial<Item>[] {
  try {
    const list: unknown = JSON.parse(text);
    return Array.isArray(list) ? list.filter((item) => item && typeof item === 'object') : [];
  } catch {
    return [];
  }
}
