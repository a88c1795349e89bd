import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startWorld } from '../world/main';

/** Starts a world that was closed anew, at its old address and with all that it knew. */
export async function startAgain({ port, world }: Awaited<ReturnType<typeof startWorld>>) {
  const folder = mkdtempSync(join(tmpdir(), 'world-'));
  const file = join(folder, 'state.json');
  writeFileSync(file, JSON.stringify(world.state));
  const again = await startWorld({ port, file });
  const close = async () => {
    await again.close();
    rmSync(folder, { recursive: true });
  };
  return { ...again, close };
}
