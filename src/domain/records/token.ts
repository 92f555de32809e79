import { text } from './shape';

/** What proves to the server who asks: a text of its own kind, so that no other one takes its place unseen. */
export type Token = string & { readonly isToken: true };

export const token = (sent: unknown) => text(sent) as Token;

/** Who has none is refused. */
export const noToken = '' as Token;
