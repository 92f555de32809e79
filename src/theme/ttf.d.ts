declare module '*.ttf' {
  /** The address of the font's file in the browser build. */
  const url: string;
  export default url;
}

declare module '*.woff2' {
  /** The address of the font's file in the browser build. */
  const url: string;
  export default url;
}
