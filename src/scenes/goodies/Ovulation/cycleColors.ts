/** The palette of the ovulation calculator. */
export const CycleToolColors = {
  primary: '#E75B82',
  background: '#ffffff',
  textPrimary: '#000000',
  textSecondary: '#666666',
  textTertiary: '#ffffff',
  border: '#D9D9D9',
};
