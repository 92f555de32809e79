/*
 * Runs an HTTP server on the local machine that answers the app's endpoints, the controls of the
 * tests, media files and the pages of the app or site. Each request is given a world by its
 * x-world header, and its path then decides who answers: a known endpoint comes first, pages come
 * last. For an endpoint the call is read and recorded, a waiting rule is taken, the route or the
 * rule makes the answer, and the rule may still change it before it is sent. Routes and controls
 * work on the same world object, which is how a control reaches later answers.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';

import { endpoints, type EndpointName } from '@/api/endpoints';

import { MEDIA_HOST, upload } from './addresses';
import type { Fields } from './call';
import { openChat } from './chat';
import { answerTest } from './control';
import { distorted } from './distort';
import { allowOtherOrigins, readFields, send, sendJson, sendPart } from './http';
import { newKey } from './keys';
import { routes } from './routes';
import { staticFile } from './static';
import { worldOf, type Rule, type World } from './world';

/**
 * Longest path first, so that the most specific address wins: with /a and /a/b both known, /a/b/7
 * belongs to /a/b.
 */
const places = (Object.keys(endpoints) as EndpointName[])
  .map((name) => ({ name, path: new URL(endpoints[name], 'http://localhost').pathname }))
  .sort((a, b) => b.path.length - a.path.length);

/**
 * The number of calls that a world keeps; beyond it the oldest is dropped.
 */
const LONGEST_MEMORY = 1000;

/** Endpoints that share their address with another one. */
const chosenWhen: Partial<Record<EndpointName, (method: string, rest: string[]) => boolean>> = {
  showcommet: (_, rest) => rest.length > 0,
  getyourpostdelete: (method, rest) => method === 'DELETE' || rest.length > 0,
};

function endpointAt(method: string, pathname: string) {
  // The slash added to both sides makes whole segments match: /a/b fits /a/b/7, but not /a/bc.
  const path = places.find((place) => `${pathname}/`.startsWith(`${place.path}/`))?.path;
  if (path === undefined) return undefined;
  // What follows the path, decoded piece by piece: 7/x/ gives ['7', 'x']. A malformed escape
  // throws, which ends as a 500 in startServer.
  const rest = pathname
    .slice(path.length + 1)
    .split('/')
    .filter(Boolean)
    .map(decodeURIComponent);
  const names = places.filter((place) => place.path === path).map(({ name }) => name);
  // Among endpoints at one address, the first whose condition holds is chosen, otherwise the first
  // that has no condition. If neither exists, the request counts as no endpoint at all.
  const name =
    names.find((each) => chosenWhen[each]?.(method, rest)) ?? names.find((each) => !chosenWhen[each]);
  return name && { name, rest };
}

/**
 * Takes the oldest rule in the list that fits and counts it down at once, before anything is
 * awaited, so two requests can't share its last use. With times 2 it stays after the first answer
 * (1 left) and is removed at the second (0 left).
 */
function takeRule(world: World, endpoint: EndpointName): Rule | undefined {
  const rule = world.rules.find((each) => (each.endpoint ?? endpoint) === endpoint);
  if (rule && --rule.times < 1) world.rules.splice(world.rules.indexOf(rule), 1);
  return rule;
}

/**
 * Merges records at every depth and replaces everything else, lists included: { data: { a: 1, b: 2
 * } } changed by { data: { b: 3 } } gives { data: { a: 1, b: 3 } }.
 */
function merged(target: unknown, change: unknown): unknown {
  const isRecord = (value: unknown): value is Fields =>
    !!value && typeof value === 'object' && !Array.isArray(value);
  if (!isRecord(target) || !isRecord(change)) return change;
  const entries = Object.entries(change).map(([name, value]) => [name, merged(target[name], value)]);
  return { ...target, ...Object.fromEntries(entries) };
}

async function answerApp(
  world: World,
  found: NonNullable<ReturnType<typeof endpointAt>>,
  request: IncomingMessage,
  url: URL,
  response: ServerResponse,
) {
  const body = await readFields(request, (file) => {
    const key = newKey('file');
    // Nothing that she sends may run as a page of ours.
    const type = /^(image\/(png|jpeg|webp|gif)|video\/|audio\/)/.test(file.type)
      ? file.type
      : 'application/octet-stream';
    world.uploads.set(key, { ...file, type });
    return upload(key);
  });
  const { uuid, authorization, e_platform } = request.headers as Record<string, string | undefined>;
  // Recorded before the rule is applied, so that a test also finds the calls whose answers were
  // delayed, replaced or dropped.
  world.calls.push({
    endpoint: found.name,
    method: request.method ?? 'GET',
    path: url.pathname,
    query: Object.fromEntries(url.searchParams),
    headers: { uuid, authorization, e_platform },
    body,
  });
  if (world.calls.length > LONGEST_MEMORY) world.calls.shift();

  const rule = takeRule(world, found.name);
  // The delay comes first, so a rule with both delay and drop cuts the connection only after the
  // wait.
  if (rule?.delay) await wait(rule.delay);
  if (rule?.drop) return void request.socket.destroy();

  let answer: unknown;
  // A ready body goes before a status, and a status before an HTTP error. In these three cases the
  // route doesn't run, so the call changes nothing that the route would have changed in the world.
  if (rule?.body !== undefined) answer = rule.body;
  else if (rule?.status)
    answer = { status: rule.status, message: rule.message ?? 'Please try again', data: '' };
  else if (rule?.http) answer = { message: 'The server has a problem' };
  else {
    const token = authorization?.replace(/^Bearer /, '') ?? '';
    const session = world.sessions.get(token);
    // A session that isn't proven gives the route its token but no user.
    answer = await routes[found.name]({
      world,
      token,
      user: session?.proven ? world.users.get(session.userKey) : undefined,
      method: request.method ?? 'GET',
      rest: found.rest,
      query: url.searchParams,
      body,
    });
  }
  // Merged before it is distorted, so the distortion also reaches the values that the rule has put
  // in.
  if (rule?.merge) answer = merged(answer, rule.merge);
  if (rule?.distort) answer = distorted(answer, rule.distort);
  const written = typeof answer === 'string' ? answer : JSON.stringify(answer);
  // Media addresses are replaced in the finished text, wherever they stand in the answer. They
  // take the host the client itself has used, so it can reach them.
  sendJson(response, written.replaceAll(MEDIA_HOST, `${url.origin}/media`), rule?.http);
}

/** Where no built app is served, the server also stands for our web site and its shop. */
async function sendSite(world: World, url: URL, response: ServerResponse) {
  const { media } = await import('./media');
  const title = url.searchParams.has('view_mode') ? '/shop' : url.pathname;
  const page = await media(world, `pages/${encodeURIComponent(`Tavomi ${title}`)}`);
  if (page) send(response, page.type, page.bytes);
}

/** The controls tell tokens and codes: no page that happens to be open in her browser may ask for them. */
function isFromAnotherSite({ headers }: IncomingMessage, url: URL) {
  // A page elsewhere could reach this server under a name of its own, and its origin would then
  // equal the address; so the name must be local too. A request without an origin, as from the
  // test client, passes.
  const isLocal = ['localhost', '127.0.0.1', '[::1]'].includes(url.hostname);
  return !isLocal || (headers.origin ?? url.origin) !== url.origin;
}

async function answer(request: IncomingMessage, response: ServerResponse, staticRoot?: string) {
  allowOtherOrigins(request, response);
  // A browser's preflight needs only the headers set just above, so it ends before a world is
  // looked up or made.
  if (request.method === 'OPTIONS') return void response.writeHead(204).end();

  const url = new URL(request.url ?? '/', `http://${request.headers.host ?? 'localhost'}`);
  const world = worldOf(String(request.headers['x-world'] ?? ''));
  const found = endpointAt(request.method ?? 'GET', url.pathname);
  if (found) return answerApp(world, found, request, url, response);

  if (url.pathname.startsWith('/test/')) {
    if (isFromAnotherSite(request, url)) return sendJson(response, { message: 'Only for tests' }, 403);
    // Files sent to a control are not kept: the callback puts an empty text in their place.
    const result = answerTest(world, request.method ?? 'GET', url, await readFields(request, () => ''));
    return sendJson(response, result ?? { message: 'No such control' }, result ? 200 : 404);
  }
  if (url.pathname.startsWith('/media/')) {
    // Loaded when first asked for: the drawing library is large.
    const { media } = await import('./media');
    const file = await media(world, url.pathname.slice('/media/'.length));
    // Set only for a file that was found, so that a "Not found" isn't kept for a day.
    if (file) response.setHeader('Cache-Control', 'public, max-age=86400');
    return file ? sendPart(request, response, file) : send(response, 'text/plain', 'Not found', 404);
  }
  const [, logo] = /^\/assets\/image\/brand\/(\d{1,2})\.png$/.exec(url.pathname) ?? [];
  if (logo) return send(response, 'image/png', await (await import('./pictures')).logoOf(Number(logo)));
  // An unknown call gets a 404 in JSON. Without this, a path such as /v2/nothing would be answered
  // with a page, as it has no extension.
  const isCall =
    !['GET', 'HEAD'].includes(request.method ?? '') || /^\/(v\d+|community)\//.test(url.pathname);
  if (isCall) return sendJson(response, { message: 'Nothing answers here' }, 404);
  if (!staticRoot) return sendSite(world, url, response);
  const file = await staticFile(staticRoot, url.pathname);
  if (!file) return send(response, 'text/plain; charset=utf-8', 'Not found', 404);
  response.setHeader('Cache-Control', file.lasting ? 'public, max-age=31536000, immutable' : 'no-cache');
  send(response, file.type, file.bytes);
}

export type Running = { url: string; close: () => Promise<void> };

/** Starts the server; port 0 takes any free one. */
export async function startServer(options: { port: number; staticRoot?: string }): Promise<Running> {
  // Never closes an idle connection: the client may be using it again at that moment.
  const server = createServer({ keepAliveTimeout: 0 }, (request, response) => {
    answer(request, response, options.staticRoot).catch((error: unknown) => {
      console.error(request.method, request.url, error);
      // Once the headers are out, no other status can be sent; cutting the connection is the only
      // way left to show the failure.
      if (!response.headersSent) sendJson(response, { message: String(error) }, 500);
      else response.destroy();
    });
  });
  const chat = openChat(server);
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(options.port, '127.0.0.1', resolve);
  });
  // Known only after listening has begun; with port 0 this is the port that the system has picked.
  const { port } = server.address() as AddressInfo;
  return {
    url: `http://localhost:${port}`,
    close: () =>
      new Promise((resolve) => {
        // Resolves when the chat has closed. Open connections are cut as well, since idle ones are
        // never timed out here and could hold up the end.
        void chat.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}
