import { type Component, touch, wallClock } from '~/engine';
import { onConnectionLost } from '~/net/waiting';
import uicreator from '../uicreator';

/** Milliseconds for which an answer is waited for at most. */
const PATIENCE = 5000;
/** They change nothing. */
const onlyAsks = /^find|^get\w*(Rival|Enemy)$|(Info|Log|Rank|Record|List)$/;

/** What was pressed and isn't answered, by its callback: in which panel, and until when that matters. */
const awaited = new Map<unknown, { panel: Component; end: number }>();

/** The player sees that the game waits, until the last answer is there. */
export function awaitAnswer(request: string, callback: unknown, panel: Component): void {
  if (!onlyAsks.test(request)) awaited.set(callback, { panel, end: wallClock.now() + PATIENCE });
  uicreator.showWaiting(callback);
}
export function answered(callback: unknown): void {
  awaited.delete(callback);
  uicreator.hideWaiting(callback);
}

onConnectionLost(() => {
  // Nobody knows any more what a press that waits would take
  if (awaited.size) touch.cancel();
  awaited.clear();
  uicreator.hideWaiting();
});

/**
 * A panel that was left before the answer, and is opened anew, would show prices and things from before it. So the tap waits
 * that would open it, or that would buy what stands there.
 */
touch.isShut = () => {
  const now = wallClock.now();
  return [...awaited.values()].some(({ panel, end }) => !panel.node.live && now < end);
};
