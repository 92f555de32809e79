/** A picture as large as it is shown; `density` pixels are drawn for each of its units. */
export type Picture = { width: number; height: number; art: string; density: number };

export const picture = (width: number, height: number, art: string, density = 2): Picture => ({
  width,
  height,
  art,
  density,
});

export type Pictures = Record<string, Picture>;
