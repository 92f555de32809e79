/**
 * Declares the part of harfbuzzjs that turns text into placed glyphs. A font is made from bytes by
 * way of a blob and a face; a buffer takes the text, is shaped with that font and then lists its
 * glyphs.
 */
declare module 'harfbuzzjs' {
  export interface Glyph {
    /** Its number in the font. */
    g: number;
    /** How far it moves the pen. */
    ax: number;
    /**
     * dx and dy shift the drawn glyph from the pen's place without moving the pen, as marks above
     * or below a letter need.
     */
    dx: number;
    dy: number;
  }
  export interface Font {
    glyphToPath(glyph: number): string;
  }
  export interface Buffer {
    addText(text: string): void;
    /**
     * Sets script, direction and language from the text; it belongs between addText and shape.
     */
    guessSegmentProperties(): void;
    json(): Glyph[];
    /**
     * Frees memory of the WebAssembly module, which the garbage collector doesn't reach.
     */
    destroy(): void;
  }
  export interface Shaper {
    createBlob(bytes: ArrayBuffer): object;
    /**
     * upem is the number of font units in an em; divide by it to scale advances and paths.
     */
    createFace(blob: object, index: number): { upem: number };
    createFont(face: object): Font;
    createBuffer(): Buffer;
    shape(font: Font, buffer: Buffer): void;
  }
  const shaper: Promise<Shaper>;
  export default shaper;
}
