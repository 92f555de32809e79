export interface Report {
  kind: 'crash log' | 'error' | 'event' | 'screen' | 'user' | 'app event' | 'trace' | 'http';
  name: string;
  details?: object;
}

declare global {
  interface Window {
    /** What this page has reported, oldest first; nothing leaves the browser. */
    __reports?: Report[];
  }
}

const kept = 500;

export function report(kind: Report['kind'], name: string, details?: object) {
  const reports = (window.__reports ??= []);
  reports.push({ kind, name, ...(details && { details }) });
  if (reports.length > kept) reports.shift();
}
