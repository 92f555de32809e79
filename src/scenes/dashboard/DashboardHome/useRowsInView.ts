import { useRef, useState } from 'react';
import type { View } from 'react-native';

import { width_layout } from '@/theme';

/** Of a row of the activity grid, the gap below it included. */
export const rowHeight = Math.round(width_layout(50)) + 36;
export const rowGap = 10;

/** From the first row that is wholly in view up to, but without, the first after it that is not. */
export type Rows = [from: number, to: number];

/** Which rows of the `grid` the `page` shows whole; `look` finds out anew. */
export function useRowsInView() {
  const page = useRef<View>(null);
  const grid = useRef<View>(null);
  const [rowsInView, setRows] = useState<Rows>([0, 0]);

  const look = () =>
    page.current?.measureInWindow((_x, top, _width, height) =>
      grid.current?.measureInWindow((_left, gridTop) => {
        const from = Math.max(Math.ceil((top - gridTop) / rowHeight), 0);
        const to = Math.max(Math.floor((top + height - gridTop + rowGap) / rowHeight), 0);
        setRows((rows) => (rows[0] === from && rows[1] === to ? rows : [from, to]));
      }),
    );

  return { page, grid, rowsInView, look };
}
