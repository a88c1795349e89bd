import type { startWorld } from '../world/main';
import type { Play } from './play';

/** Runs in the page: sets the game's clock, which it otherwise keeps from its first login on. */
function setClock(seconds: number): void {
  const { getModule } = globalThis as unknown as { getModule(name: string): never };
  (getModule('timeUtil') as { initServerTime(seconds: number): void }).initServerTime(seconds);
}

/**
 * Sets both clocks to so many seconds before midnight, and answers the player's new line: the login that follows a broken
 * one winds the game's timer up again.
 */
export async function toEvening(
  play: Play,
  { world }: Awaited<ReturnType<typeof startWorld>>,
  before: number,
) {
  const userId = (await play.value('gameRoleDataManager', 'roleVo.userId')) as number;
  const line = world.lines.get(userId)!;
  world.state.ahead += new Date(world.now()).setHours(24, 0, -before, 0) - world.now();
  await play.page.evaluate(setClock, world.seconds());
  line.cut();
  await play.until('the new login', () => ![undefined, line].includes(world.lines.get(userId)));
  return world.lines.get(userId)!;
}
