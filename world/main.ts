import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { fileURLToPath } from 'node:url';
import { WebSocketServer } from 'ws';
import modelData from '~/data/modelData';
import { readRequest, writeReply } from '~/net/frame';
import { sampleLegions } from './accounts/legions';
import { populate } from './accounts/others';
import { claim } from './claim';
import { liveAmongPlayers } from './folk';
import { isLocal, serve } from './http';
import { Line } from './line';
import { playerOf, signOut } from './login';
import { answer } from './requests';
import { tables } from './tables';
import { World } from './world';

const LONGEST_FRAME = 1_000_000;
/** A server's own address, and the gateway that stands before all of them. */
const GAME_LINE = /^\/(websocket|connect_ups)(\?|$)/;

export interface Options {
  /** 0 takes a free one. */
  port?: number;
  /** Forgets all players and begins anew. */
  reset?: boolean;
  /** Where the world is kept; '' keeps nothing. */
  file?: string;
  /** Where it is played, once that is known: whoever starts the same world again is told. */
  address?: () => string;
}

/** The usual file. */
export const keptIn = fileURLToPath(new URL('../build/world/state.json', import.meta.url));

/** Starts the local game server. It serves this machine only. */
export async function startWorld({ port = 9100, reset = false, file = keptIn, address }: Options = {}) {
  modelData.addData(structuredClone(tables));
  const letGo = file ? await claim(file, address) : undefined;
  const server = createServer();
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(port, '127.0.0.1', resolve);
  }).catch(error => {
    letGo?.();
    throw error;
  });
  const bound = (server.address() as AddressInfo).port;

  // Port and file are ours: nothing of a running game is touched before
  const world = new World(file, reset);
  if (!world.players().length) {
    populate(world);
    // Takes part in contests that begin before anybody signs in
    playerOf(world, 'max');
  } else if (!world.state.legions.last) sampleLegions(world);
  // Much may have become due while the world stood still
  liveAmongPlayers(world);

  server.on('request', (request, response) => {
    serve(world, bound, request, response).catch(error => {
      console.error(`${request.method} ${request.url?.replace(/\?.*/s, '')}:`, error);
      response.writeHead(400).end();
    });
  });
  const sockets = new WebSocketServer({
    server,
    maxPayload: LONGEST_FRAME,
    verifyClient: ({ req }: { req: IncomingMessage }) =>
      GAME_LINE.test(req.url ?? '') && isLocal(req.headers),
  });
  sockets.on('connection', socket => {
    const line = new Line(
      ({ cmd, result, body }) => socket.send(writeReply(cmd, result, body)),
      () => socket.terminate(),
    );
    // A socket with a broken or too long frame closes by itself
    socket.on('error', () => {});
    socket.on('message', (data, isBinary) => {
      const request = isBinary ? readRequest(data as Buffer) : undefined;
      if (request) answer(world, line, request.cmd, request.body);
    });
    socket.on('close', () => {
      signOut(world, line);
    });
  });

  /** Signs everybody out and writes the file at once: the process may end next. */
  const finish = (): void => {
    for (const line of [...world.lines.values()]) signOut(world, line);
    world.flush();
  };

  return {
    port: bound,
    world,
    finish,
    async close(): Promise<void> {
      for (const socket of sockets.clients) socket.terminate();
      sockets.close();
      server.closeAllConnections();
      await new Promise(resolve => server.close(resolve));
      finish();
      letGo?.();
    },
  };
}
