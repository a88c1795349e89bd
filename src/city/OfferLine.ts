import taskData, { LAST_GUIDED } from '~/data/stores/TaskData';
import { touch } from '~/engine';
import { guard } from '~/engine/guard';
import { holdsTouches } from '~/ui/kit/holdTouches';
import type MainCityNew from './MainCityNew';

/** Seconds between two looks, and so between two offers. */
const PAUSE = 1;

/**
 * Offers that open by themselves: one after the other, to a player who stands in the city with nothing open, no battle
 * and the first guide behind him, and never under his finger. Whatever else wants to open by itself joins them:
 * `gameContext.mainCity?.offer?.('wings', () => uicreator.showMoneyWingsUI())`.
 */
export default class OfferLine {
  private readonly waiting = new Map<string, () => void>();

  constructor(private readonly city: MainCityNew) {}

  /** Lines an offer up, once under each name. `open` looks itself whether it still holds by then. */
  readonly add = (name: string, open: () => void): void => {
    if (!this.waiting.size) this.city.schedule(this.look, PAUSE);
    this.waiting.set(name, open);
  };

  private look = (): void => {
    if (!this.isFree) return;
    const [first] = this.waiting;
    if (!first) return;
    const [name, open] = first;
    this.waiting.delete(name);
    if (!this.waiting.size) this.city.unschedule(this.look);
    guard(open, undefined);
  };

  private get isFree(): boolean {
    const { battles, panels, roleVo } = this.city;
    const [task] = taskData.ordinaryTask;
    const isGuided = !roleVo.userName || !!roleVo.firstBattle || (!!task && task.taskId <= LAST_GUIDED);
    const isBusy = battles.isFighting || !!panels.open.length || holdsTouches(this.city);
    return !isGuided && !isBusy && touch.isAtRest;
  }
}
