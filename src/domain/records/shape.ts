import type { Answer, Flag, Num } from './envelope';

// A record's shape is written once: it gives the record's type, and makes what the server sends true to that type.

type Reader<Value> = (sent: unknown) => Value;
type Fields = Record<string, Reader<unknown>>;
type Always = { isAlways: true };

/** The type that a shape stands for. */
export type Read<Shape extends Reader<unknown>> = NonNullable<ReturnType<Shape>>;

/** A record as the server may write it: with "" or null where it has none. */
export type Sent<T> = { [Name in keyof T]: T[Name] | '' | null };

type Flat<T> = { [Name in keyof T]: T[Name] };
type RecordOf<F extends Fields> = Flat<
  { [Name in keyof F as F[Name] extends Always ? never : Name]?: ReturnType<F[Name]> } & {
    [Name in keyof F as F[Name] extends Always ? Name : never]: NonNullable<ReturnType<F[Name]>>;
  }
>;

export const isRecord = (sent: unknown): sent is Record<string, unknown> =>
  typeof sent === 'object' && sent !== null && !Array.isArray(sent);

/** A number or a text as it came; anything else counts as missing. */
export const num: Reader<Num | undefined> = (sent) =>
  typeof sent === 'number' || typeof sent === 'string' ? sent : undefined;

/** Like `num`, where null says something of its own. */
export const flag: Reader<Flag> = (sent) => (typeof sent === 'boolean' ? Number(sent) : (num(sent) ?? null));

/** On with whatever the server writes for a yes. */
export const yesOrNo: Reader<boolean> = (sent) => !!sent && sent !== '0' && sent !== 'false';

/** A number becomes its text, anything else that is no text the empty one. */
export const text: Reader<string> = (sent) => String(num(sent) ?? '');

/** Where a number in a text's place means "none". */
export const onlyText: Reader<string> = (sent) => (typeof sent === 'string' ? sent : '');

/** A field that is there even when the server leaves it out: as the empty text. */
export const always = <Value extends Num | undefined>(read: Reader<Value>) =>
  Object.assign((sent: unknown) => read(sent) ?? '', { isAlways: true } as const);

/** The server writes a list with gaps as a record of numbered fields, and an empty one as "", {} or null. */
function entriesOf(sent: unknown): unknown[] {
  if (Array.isArray(sent)) return sent;
  return isRecord(sent) && Object.keys(sent).every((key) => /^\d+$/.test(key)) ? Object.values(sent) : [];
}

/** Holds only the entries that can be read. */
export const list =
  <Item>(item: Reader<Item>) =>
  (sent: unknown) =>
    entriesOf(sent)
      .map(item)
      .filter((entry): entry is NonNullable<Item> => entry != null && entry !== '');

function readFields(fields: Fields, sent: Record<string, unknown>) {
  const read = { ...sent };
  for (const [name, field] of Object.entries(fields)) {
    if (sent[name] !== undefined || 'isAlways' in field) read[name] = field(sent[name]);
  }
  return read;
}

/** Null where the server sends an empty text, list or record. A field that it leaves out stays out. */
export const record = <F extends Fields>(fields: F) =>
  Object.assign(
    (sent: unknown) =>
      isRecord(sent) && Object.keys(sent).length > 0 ? (readFields(fields, sent) as RecordOf<F>) : null,
    { fields },
  );

/** A record whose fields have names of the server's choice and one shape. */
export const named =
  <Item>(item: Reader<Item>) =>
  (sent: unknown): Partial<Record<string, Item>> =>
    Object.fromEntries(
      Object.entries(isRecord(sent) ? sent : {}).map(([name, entry]) => [name, item(entry)]),
    );

/** For a field that comes in two forms. */
export const recordOr =
  <One, Other>(one: Reader<One>, other: Reader<Other>) =>
  (sent: unknown): One | Other =>
    isRecord(sent) ? one(sent) : other(sent);

/** For a list of which a single entry may come alone. */
export const oneOrMore =
  <Item>(item: Reader<Item>) =>
  (sent: unknown) =>
    list(item)(Array.isArray(sent) ? sent : [sent]);

/** For what nobody reads. */
export const anything: Reader<unknown> = (sent) => sent;

/** Reads an answer: its `data`, which is missing where the server sends none, and the fields beside it. */
export const withData =
  <Data, Beside extends Fields = Record<never, never>>(data: Reader<Data>, beside?: Beside) =>
  (answer: Answer) =>
    readFields(
      { ...beside, data: (sent) => (sent === null ? undefined : (data(sent) ?? undefined)) },
      answer as Record<string, unknown>,
    ) as Answer<NonNullable<Data>, RecordOf<Beside>>;
