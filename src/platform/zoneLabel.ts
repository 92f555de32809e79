/** "(IST)": the phone's time zone at a moment; "" where it has no name. */
export function zoneLabel(time: Date): string {
  try {
    const parts = new Intl.DateTimeFormat('en-IN', { timeZoneName: 'short' }).formatToParts(time);
    const name = parts.find(({ type }) => type === 'timeZoneName')?.value;
    return name ? `(${name})` : '';
  } catch {
    return '';
  }
}
