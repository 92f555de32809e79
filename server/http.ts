import type { IncomingMessage, ServerResponse } from 'node:http';

import type { Fields } from './call';
import type { Upload } from './world';

const LARGEST_BODY = 25 * 1024 * 1024;

async function bytesOf(request: IncomingMessage): Promise<Buffer> {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of request as AsyncIterable<Buffer>) {
    size += part.length;
    if (size > LARGEST_BODY) throw new Error('The request is too large');
    parts.push(part);
  }
  return Buffer.concat(parts);
}

/** The fields of a JSON or form body; `keep` takes an uploaded file and gives the address it can be read from. */
export async function readFields(request: IncomingMessage, keep: (file: Upload) => string): Promise<Fields> {
  const bytes = await bytesOf(request);
  const type = request.headers['content-type'] ?? '';
  if (!bytes.length) return {};
  if (!type.startsWith('multipart/')) {
    const body: unknown = JSON.parse(bytes.toString());
    return body && typeof body === 'object' ? (body as Fields) : {};
  }
  const answer = new Response(new Uint8Array(bytes), { headers: { 'content-type': type } });
  // The types in scope are the phone's, whose form data can't be read.
  const form = (await answer.formData()) as unknown as Iterable<[string, string | Blob]>;
  const fields: Fields = {};
  for (const [name, value] of form) {
    fields[name] =
      typeof value === 'string'
        ? value
        : keep({ type: value.type, bytes: new Uint8Array(await value.arrayBuffer()) });
  }
  return fields;
}

/** The app's development server and its browser build live on other ports. */
export function allowOtherOrigins(request: IncomingMessage, response: ServerResponse) {
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, DELETE, OPTIONS');
  response.setHeader(
    'Access-Control-Allow-Headers',
    request.headers['access-control-request-headers'] ?? '*',
  );
  response.setHeader('Access-Control-Max-Age', '600');
}

export function sendJson(response: ServerResponse, body: unknown, http = 200) {
  const written = typeof body === 'string' ? body : JSON.stringify(body);
  send(response, 'application/json; charset=utf-8', written, http);
}

export function send(response: ServerResponse, type: string, body: string | Uint8Array, http = 200) {
  response.writeHead(http, {
    'Content-Type': type,
    'Content-Length': Buffer.byteLength(body),
  });
  response.end(body);
}

/** Players ask for a part of a film or a sound, to jump in it. */
export function sendPart(request: IncomingMessage, response: ServerResponse, { type, bytes }: Upload) {
  response.setHeader('Accept-Ranges', 'bytes');
  const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(request.headers.range ?? '') ?? [];
  if (first === undefined || Number(first) >= bytes.length) return send(response, type, bytes);
  const end = Math.min(last ? Number(last) : Infinity, bytes.length - 1);
  response.setHeader('Content-Range', `bytes ${first}-${end}/${bytes.length}`);
  send(response, type, bytes.subarray(Number(first), end + 1), 206);
}
