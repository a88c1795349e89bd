import { wallClock } from '~/engine';

const PAUSE = 3000;
const known = new Set<string>();
const fresh: string[] = [];

/**
 * Notes that something was asked for that is still to be built. Players hear nothing of it; while developing, one
 * line names what came together.
 */
export function noteUnbuilt(name: string): void {
  if (!import.meta.env.DEV || known.has(name)) return;
  known.add(name);
  if (fresh.push(name) > 1) return;
  wallClock.after(PAUSE, () => console.info(`not built yet: ${fresh.splice(0).join(', ')}`));
}
