/** The family under which the phone knows a face. */
export const face = (name: string): string => name;
