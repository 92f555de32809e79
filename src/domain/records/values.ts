/** The whole number that a value begins with: 10 of "10 min"; 0 where there is none. */
export const wholeNumber = (value: unknown): number => Number.parseInt(String(value), 10) || 0;

/** A flag of the server: off when missing and for "", 0 and "0". */
export const isOn = (flag: unknown): boolean => !!flag && flag !== '0';
