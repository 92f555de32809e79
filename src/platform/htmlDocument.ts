const policy =
  "default-src 'none'; img-src * data:; media-src *; font-src * data:; style-src * 'unsafe-inline'";
const style = `
  html, body { margin: 0; }
  body { display: flow-root; font-family: sans-serif; overflow-wrap: anywhere; }
  img, video, table { max-width: 100%; height: auto; }
`;

/** A page around HTML that came from the server: it may show pictures and styles, and run nothing. */
export const htmlDocument = (html: string): string => `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<meta http-equiv="Content-Security-Policy" content="${policy}">
<base target="_blank">
<style>${style}</style>
<body>${html}`;
