import { afterAll, beforeAll, beforeEach } from 'vitest';
import WebSocket from 'ws';
import modelData from '~/data/modelData';
import cmdConfig, { type CommandName, replyMessage } from '~/net/cmdConfig';
import { type Body, decode, encode, type Fields } from '~/net/codec';
import { readReply, writeRequest } from '~/net/frame';
import { handlers } from './commands';
import { nameSpent } from './events/ledger';
import type { Handler } from './handler';
import { Line } from './line';
import { playerOf, signOut } from './login';
import type { Player } from './player';
import { Refusal } from './refusal';
import { answer } from './requests';
import { HOME } from './servers';
import { tables } from './tables';
import { World } from './world';

interface Received {
  name: CommandName | undefined;
  result: number;
  body: object;
}

/** A player at the other end of a real socket, for tests. */
export class Peer {
  readonly received: Received[] = [];
  private readonly waiting: (() => void)[] = [];

  private constructor(readonly socket: WebSocket) {
    socket.on('message', data => {
      const { cmd, result, body } = readReply(data as Buffer)!;
      const name = cmdConfig[cmd];
      this.received.push({ name, result, body: name && body ? decode(replyMessage(cmd)!, body) : {} });
      for (const wake of this.waiting.splice(0)) wake();
    });
  }

  static async connect(port: number): Promise<Peer> {
    const socket = new WebSocket(`ws://127.0.0.1:${port}/websocket`);
    await new Promise((resolve, reject) => socket.once('open', resolve).once('error', reject));
    return new Peer(socket);
  }

  /** Signs in over the login server and the game connection. */
  static async signIn(port: number, openid: string, serverId = HOME) {
    const secret = await exchange(port, openid);
    const peer = await Peer.connect(port);
    const { body } = await peer.ask('login', { secret, serverId });
    return Object.assign(peer, { role: body });
  }

  /** Sends a command and waits for its answer; what came before it stays in `received`. */
  async ask<N extends CommandName>(name: N, body: Fields<N>) {
    this.received.length = 0;
    this.write(cmdConfig[name], encode(name, body));
    return (await this.next(name)) as Received & { body: Body<`${N}Back`> };
  }

  write(cmd: number, body: Uint8Array): void {
    this.socket.send(writeRequest(cmd, body));
  }

  /** Waits until a frame of some name has come. */
  async next(name: CommandName | undefined): Promise<Received> {
    for (;;) {
      const found = this.received.find(one => one.name === name);
      if (found) return found;
      await new Promise<void>(resolve => this.waiting.push(resolve));
    }
  }

  get names() {
    return this.received.map(one => one.name);
  }
}

/** Another player, signed in to a world in the same process: every answer is there at once. */
export function visit(world: World, login: string, serverId = HOME) {
  /** What the world told since the last command was sent. */
  const received: Received[] = [];
  const line = new Line(
    ({ cmd, result, body }) =>
      received.push({ name: cmdConfig[cmd], result, body: decode(replyMessage(cmd)!, body) }),
    () => signOut(world, line),
  );
  const ask = <N extends CommandName>(name: N, body: Fields<N>) => {
    received.length = 0;
    answer(world, line, cmdConfig[name], encode(name, body));
    return received.at(-1) as Received & { body: Body<`${N}Back`> };
  };
  ask('login', { secret: world.accountOf(login).secret, serverId });
  return { received, ask, me: () => world.state.players[line.userId!]!, leave: line.cut };
}

/** The secret that the login server gives to an account. */
export async function exchange(port: number, openid: string): Promise<string> {
  const response = await fetch(`http://127.0.0.1:${port}/login/loginGame`, {
    method: 'POST',
    body: JSON.stringify({ head: { cmd: 'login' }, body: { openid, platform: 0 } }),
  });
  return (await response.json()).secret;
}

/** A world without a file, at ten in the morning: some hours pay double, and at night most modes rest. */
export function morning(): World {
  const world = new World();
  world.state.ahead = new Date().setHours(10, 0, 0, 0) - Date.now();
  return world;
}

/**
 * For tests of commands without a connection: before each test a new world, and a copy of a sample account's record
 * that may be changed at will.
 */
export function desk(login = 'mid') {
  const made = {
    world: undefined as unknown as World,
    me: undefined as unknown as Player,

    /** What a command answers, or the result with which it is refused. */
    ask<N extends CommandName>(name: N, body?: Fields<N>): Body<`${N}Back`> | number {
      const handler = handlers[name] as Handler<N>;
      const request = decode(name, encode(name, (body ?? {}) as Fields<N>)) as Body<N>;
      const { world, me } = made;
      const { players } = world.state;
      players[me.userId] = structuredClone(me);
      try {
        const bytes = world.edit(me.userId, draft => {
          const reply = handler(draft, request, world) ?? {};
          nameSpent(draft, name);
          return encode(`${name}Back`, reply as Fields<`${N}Back`>);
        });
        made.me = structuredClone(players[me.userId]);
        return decode(`${name}Back`, bytes);
      } catch (error) {
        if (error instanceof Refusal) return error.result;
        throw error;
      }
    },
  };
  const { data } = modelData;
  beforeAll(() => modelData.addData(structuredClone(tables)));
  afterAll(() => {
    modelData.data = data;
  });
  beforeEach(() => {
    made.world = new World();
    made.me = structuredClone(playerOf(made.world, login));
  });
  return made;
}
