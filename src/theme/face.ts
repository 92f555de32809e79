/** The family under which the phone knows a face. */
export const face = (name: string): string => name;

/** What a page inside the app needs to show the app's faces; the phone's own serve it. */
export const faceRules = '';
