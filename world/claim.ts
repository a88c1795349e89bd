import { createHash } from 'node:crypto';
import { rmSync } from 'node:fs';
import { connect, createServer, type Server } from 'node:net';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

const isWindows = process.platform === 'win32';

const listen = (path: string): Promise<Server> =>
  new Promise((done, fail) => {
    const server = createServer(socket => socket.destroy()).once('error', fail);
    server.listen(path, () => done(server.unref()));
  });

const answers = (path: string): Promise<boolean> =>
  new Promise(done => {
    const socket = connect(path, () => {
      socket.destroy();
      done(true);
    }).once('error', () => done(false));
  });

/**
 * Keeps a file for this process, as two worlds would overwrite each other. What tells the others is a local socket: the
 * system closes it with the process, however that ends. Answers how to let go of the file.
 */
export async function claim(file: string): Promise<() => void> {
  const name = `world-${createHash('sha256').update(resolve(file)).digest('hex').slice(0, 16)}`;
  const path = isWindows ? `\\\\.\\pipe\\${name}` : join(tmpdir(), name);
  const server = await listen(path).catch(async error => {
    if (error.code !== 'EADDRINUSE') throw error;
    if (await answers(path))
      throw Object.assign(new Error(`The game runs already: another world keeps ${file}.`), {
        code: 'EBUSY',
      });
    // Left behind by a process that was killed
    rmSync(path, { force: true });
    return listen(path);
  });
  return () => void server.close();
}
