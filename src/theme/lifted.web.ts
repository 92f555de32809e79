/** Browsers know no elevation: the shadow that Android would draw, as a box shadow. */
export const lifted = (elevation: number, shadowColor = 'black') => ({
  boxShadow: `0px ${elevation / 2}px ${elevation * 1.5}px color-mix(in srgb, ${shadowColor} 25%, transparent)`,
});
