import timeUtil from '~/data/timeUtil';
import type { Component } from '~/engine';

/**
 * Tells the whole seconds left until an instant of the server's clock: at once and whenever they change, also
 * after the page or the panel was hidden. At the end it tells 0, then `over` runs. Answers what stops it.
 */
export function countDown(
  owner: Component,
  until: number,
  show: (left: number) => void,
  over?: () => void,
): () => void {
  const tick = () => {
    const exact = until - timeUtil.getCurTime();
    const left = Math.max(0, Math.ceil(exact)) || 0;
    // The next change comes with the next whole second
    if (left) owner.scheduleOnce(tick, exact - left + 1);
    show(left);
    if (!left) over?.();
  };
  tick();
  return () => owner.unschedule(tick);
}
