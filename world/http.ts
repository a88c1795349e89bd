import { createHash } from 'node:crypto';
import type { IncomingHttpHeaders, IncomingMessage, ServerResponse } from 'node:http';
import { packConfig, packTables } from '../scripts/pack';
import { control, page } from './control';
import { play } from './httpGame';
import { exchange } from './login';
import { servers } from './servers';
import { sendLetter } from './shared/letters';
import type { World } from './world';

const LONGEST_BODY = 100_000;

type Plain = Record<string, unknown>;
interface Call {
  world: World;
  query: URLSearchParams;
  body: Plain;
  /** Where this world listens. */
  port: number;
}
/** Answers are records, sent as JSON, or texts; nothing when there is none. */
type Route = (call: Call) => object | string | undefined;

const plain = (value: unknown) => (value && typeof value === 'object' ? value : {}) as Plain;

async function readBody(request: IncomingMessage): Promise<Plain> {
  let text = '';
  // Signs of several bytes may arrive in two pieces
  request.setEncoding('utf8');
  for await (const piece of request) {
    text += piece;
    if (text.length > LONGEST_BODY) throw new Error('the body is too long');
  }
  return plain(text && JSON.parse(text));
}

const login: Route = ({ world, body }) => exchange(world, plain(body.body));
const list: Route = ({ port }) => ({
  ret: 0,
  server: servers.map(server => ({ ...server, ip: '127.0.0.1', port })),
});

const board = { tm: 1, content: '欢迎来到旅途的起点。\n\n路还很长，慢慢走，别忘了看看风景。' };

/** Gifts by their codes. */
const gifts = new Map([['hello', '10002_100,20016_1,20015_1']]);
const GIFT_LETTER = 5;
const NO_SUCH_GIFT = 20_030;
const USED = 20_032;

/** Sends what a code stands for, once to each role. */
const redeem: Route = ({ world, query }) => {
  const code = query.get('card') ?? '';
  const rewards = gifts.get(code);
  const role = world.state.players[Number(query.get('userid'))];
  if (!rewards || !role) return { ret: NO_SUCH_GIFT, type: -1 };
  if (role.own.codes.includes(code)) return { ret: USED, type: -1 };
  world.edit(role.userId, me => void me.own.codes.push(code));
  sendLetter(world, role.userId, { mail: GIFT_LETTER, values: [code], rewards });
  return { ret: 0, type: 1 };
};

/** Signed calls of the publisher's interface, by `mod`. */
const publisher: Record<string, Route> = {
  gamemsg: list,
  bulletinboard: () => ({ ret: 0, data: board }),
  gift: redeem,
  mobilesync: () => ({ ret: 0 }),
};

/** The key that the game was built with. */
const signingKey = process.env.VITE_SIGNING_KEY ?? '';
const FORGED = { ret: 10_001 };

/** Whether whoever asks has the key: a gift's code is signed along. */
function isSigned(query: URLSearchParams): boolean {
  const told = (name: string) => query.get(name) ?? '';
  const text = [told('cmd'), signingKey, told('card'), told('randnum')].join('');
  return createHash('md5').update(text).digest('hex') === told('key');
}

/** The answer of a route that is there. */
const ask = (all: Record<string, Route>, name: string, call: Call) =>
  Object.hasOwn(all, name) ? all[name](call) : undefined;

let packed: string | undefined;

const routes: Record<string, Route> = {
  '/login/loginGame': login,
  '/login/loginByGM/loginGame': login,
  '/login/login/loginGame': login,
  '/gameServer': list,
  '/openapi.php': call => (isSigned(call.query) ? ask(publisher, call.query.get('mod') ?? '', call) : FORGED),
  '/common/GetLyId/index': () => ({ code: 200, data: { ly_id: 1 } }),
  '/gameNotice': () => ({ ret: 0, data: board }),
  '/flag': () => ({ status: 1 }),
  '/game/': ({ world, body }) => play(world, body),
  '/data.pack': () => {
    packed ??= packTables();
    return packed;
  },
  '/config.pack': packConfig,
  '/control': page,
};

const local = /^(https?:\/\/)?(localhost|127\.\d+\.\d+\.\d+|\[::1\])(:\d+)?$/;

/** Only pages of this machine may talk to the world, and only by its own name: a foreign one can be led here. */
export const isLocal = ({ origin, host }: IncomingHttpHeaders): boolean =>
  (!origin || local.test(origin)) && (!host || local.test(host));

/** Serves everything but the game's own connection. */
export async function serve(
  world: World,
  port: number,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const { origin } = request.headers;
  if (!isLocal(request.headers)) {
    response.writeHead(403).end();
    return;
  }
  response.setHeader('Access-Control-Allow-Origin', origin ?? '*');
  response.setHeader('Access-Control-Allow-Headers', 'content-type');
  response.setHeader('Cache-Control', 'no-store');
  if (request.method === 'OPTIONS') {
    response.writeHead(204).end();
    return;
  }
  const { pathname, searchParams: query } = new URL(request.url ?? '/', 'http://127.0.0.1');
  const call = { world, port, query, body: await readBody(request) };
  // A link or picture on any page can ask; only the control page can post
  const [, name] = (request.method === 'POST' && /^\/control\/(\w+)$/.exec(pathname)) || [];
  const answer = name ? control(name, call) : ask(routes, pathname, call);
  if (answer === undefined) response.writeHead(404).end();
  else if (typeof answer === 'object')
    response.setHeader('Content-Type', 'application/json').end(JSON.stringify(answer));
  else response.setHeader('Content-Type', pathname === '/control' ? 'text/html' : 'text/plain').end(answer);
}
