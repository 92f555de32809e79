import { Vacant } from '@/components/pages/Vacant';

/** Stands in place of a list of questions that has none. */
export default function EmptyData() {
  return <Vacant title="Trust me, it is empty!" text="No question found." />;
}
