import { createHash } from 'node:crypto';
import { rmSync } from 'node:fs';
import { connect, createServer, type Server } from 'node:net';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

const isWindows = process.platform === 'win32';

/** Milliseconds for an answer: a process that was halted gives none. */
const PATIENCE = 5000;

const listen = (path: string, address: () => string): Promise<Server> =>
  new Promise((done, fail) => {
    const server = createServer(socket => socket.on('error', () => {}).end(address())).once('error', fail);
    server.listen(path, () => done(server.unref()));
  });

/** Where the world is played that keeps the file; nothing when there is none. */
const ask = (path: string): Promise<string | undefined> =>
  new Promise(done => {
    let told: string | undefined;
    const socket = connect(path, () => {
      told = '';
    })
      .setEncoding('utf8')
      .setTimeout(PATIENCE, () => socket.destroy())
      .on('data', piece => {
        told = (told ?? '') + piece;
      })
      .on('error', () => {})
      .once('close', () => done(told));
  });

/**
 * Keeps a file for this process, as two worlds would overwrite each other. What tells the others is a local socket: the
 * system closes it with the process, however that ends. Answers how to let go of the file.
 */
export async function claim(file: string, address = () => ''): Promise<() => void> {
  const name = `world-${createHash('sha256').update(resolve(file)).digest('hex').slice(0, 16)}`;
  const path = isWindows ? `\\\\.\\pipe\\${name}` : join(tmpdir(), name);
  const server = await listen(path, address).catch(async error => {
    if (error.code !== 'EADDRINUSE') throw error;
    const other = await ask(path);
    if (other !== undefined)
      throw Object.assign(new Error(`The game runs already: ${other || `another world keeps ${file}.`}`), {
        code: 'EBUSY',
      });
    // Left behind by a process that was killed
    rmSync(path, { force: true });
    return listen(path, address);
  });
  return () => void server.close();
}
