import type { Goal } from '../shared/story/GoalSlide';

/** A goal's title ends at the first colon of its text. */
export function goalOf(id: Goal['id'], text: string): Goal {
  const [title = '', ...rest] = text.split(':');
  return { id, title: title.trim(), description: rest.join(':').trim() };
}
