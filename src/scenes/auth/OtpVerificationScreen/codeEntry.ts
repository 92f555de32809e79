export const CODE_LENGTH = 4;

export interface Entry {
  code: string;
  /** The box that she goes on in. */
  box: number;
}

/** What a box holds now goes into it and, when it is more than one digit, into those behind it. */
export function typed(code: string, box: number, text: string): Entry {
  const digits = text.replace(/\D/g, '').slice(0, CODE_LENGTH - box);
  const boxes = [...code];
  boxes.splice(box, Math.max(digits.length, 1), ...digits);
  return { code: boxes.join(''), box: Math.min(box + digits.length, CODE_LENGTH - 1) };
}

/** Backspace in an empty box takes the digit before it. */
export function erased(code: string, box: number): Entry | null {
  if (code[box] || box === 0) return null;
  return { code: code.slice(0, box - 1) + code.slice(box), box: box - 1 };
}

/** The code in a text message: its first four digits in a row. */
export const codeIn = (message: string): string | undefined => /\d{4}/.exec(message)?.[0];
