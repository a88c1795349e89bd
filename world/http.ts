import type { IncomingMessage, ServerResponse } from 'node:http';
import { packConfig, packTables } from '../scripts/pack';
import { exchange } from './login';
import { servers } from './servers';
import type { World } from './world';

const LONGEST_BODY = 100_000;

export async function readBody(request: IncomingMessage): Promise<unknown> {
  let text = '';
  for await (const piece of request) {
    text += piece;
    if (text.length > LONGEST_BODY) throw new Error('the body is too long');
  }
  return text ? JSON.parse(text) : {};
}

export interface Call {
  world: World;
  url: URL;
  body: unknown;
  port: number;
}

/** Answers are records, sent as JSON, or texts. */
type Route = (call: Call) => unknown;

const record = (value: unknown) =>
  (value && typeof value === 'object' ? value : {}) as Record<string, unknown>;

const login: Route = ({ world, body }) => exchange(world, record(record(body).body));
const list: Route = ({ port }) => ({
  ret: 0,
  server: servers.map(server => ({ ...server, ip: '127.0.0.1', port })),
});

let packed: string | undefined;

const notice = {
  tm: 1,
  content: '欢迎来到旅途的起点。\n\n路还很长，慢慢走，别忘了看看风景。',
};

/** Signed calls of the publisher's interface, by `op`. */
const open: Record<string, Route> = {
  detailgame: list,
  detailnotice: () => ({ ret: 0, data: notice }),
};

const routes: Record<string, Route> = {
  '/login/loginGame': login,
  '/login/loginByGM/loginGame': login,
  '/gameServer': list,
  '/openapi.php': call =>
    (open[call.url.searchParams.get('op') ?? ''] ?? (() => ({ ret: 0, data: notice })))(call),
  '/data.pack': () => (packed ??= packTables()),
  '/config.pack': () => packConfig(),
};

/** Serves everything that isn't the game connection itself. */
export async function serve(world: World, port: number, request: IncomingMessage, response: ServerResponse) {
  const url = new URL(request.url ?? '/', 'http://127.0.0.1');
  response.setHeader('Access-Control-Allow-Origin', request.headers.origin ?? '*');
  response.setHeader('Access-Control-Allow-Headers', 'content-type');
  response.setHeader('Cache-Control', 'no-store');
  if (request.method === 'OPTIONS') {
    response.writeHead(204).end();
    return;
  }
  const route = Object.hasOwn(routes, url.pathname) ? routes[url.pathname] : undefined;
  const answer = route?.({ world, url, port, body: await readBody(request) });
  if (answer === undefined) response.writeHead(404).end();
  else if (typeof answer === 'string') response.end(answer);
  else response.setHeader('Content-Type', 'application/json').end(JSON.stringify(answer));
}
