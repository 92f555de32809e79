import { quizResultItem, type QuizResultItem } from '@/domain/records/content';
import { list, record } from '@/domain/records/shape';

export interface QuizResultSection {
  /** "good", "bad" or "low" */
  title: string;
  listdata: (QuizResultItem & { isOpen: 0 })[];
}

/** One section a status, in the order in which they first occur. */
export function sectionsOf(items: QuizResultItem[]): QuizResultSection[] {
  const titles = [...new Set(items.map(({ type = '' }) => type))];
  return titles.map((title) => ({
    title,
    listdata: items.filter(({ type = '' }) => type === title).map((item) => ({ ...item, isOpen: 0 })),
  }));
}

const storedSections = list(record({ listdata: list(quizResultItem) }));

/** What the phone has kept of an earlier result. */
export function readSections(stored = ''): QuizResultSection[] {
  try {
    return sectionsOf(storedSections(JSON.parse(stored)).flatMap(({ listdata = [] }) => listdata));
  } catch {
    return [];
  }
}
