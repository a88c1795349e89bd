/*
 * Draws the panel from the present phase of the siege. A draw first ends its old countdown, then
 * gives way to the fight panel if the siege is near, and otherwise fills outcome, guards and time.
 * While the defenders wait, a countdown to SOON before the beginning calls draw again, so the
 * panel can give way without a press.
 */
import type { Label, Node } from '~/engine';
import { countDown } from '~/ui/kit/countDown';
import type Podium from '~/ui/kit/Podium';
import type TimeLine from '~/ui/kit/TimeLine';
import uicreator from '~/ui/uicreator';
import imperialCityData, { Siege, SOON } from './imperialCityData';
import SiegePanel from './SiegePanel';
import { outcomes, posts } from './words';

/** The palace stands in the middle. */
const steps = [3, 2, 1];

/** Until the siege: who guards the city, and when it begins. After it: how it ended. */
export default class ImperialCityLockUI extends SiegePanel {
  outcome!: Label;
  guards!: Podium;
  time!: TimeLine;
  listButton!: Node;
  private shown = '';
  private stop?: () => void;

  draw(): void {
    // Without this, each draw would leave one more countdown running that draws again at its end.
    this.stop?.();
    if (imperialCityData.isNear()) {
      this.giveWay(() => uicreator.showImperialCityFightShowUI(this.hub));
      return;
    }
    const { type } = imperialCityData.getActiveTime();
    const { selectDefenderTime, beginTime, lastSeasonResult } = imperialCityData;
    const isChosen = type === Siege.WAIT;
    this.listButton.active = isChosen;
    this.outcome.string = outcomes[lastSeasonResult] ?? '';
    this.showGuards(isChosen);
    this.time.node.active = type !== Siege.OVER;
    if (type !== Siege.OVER) {
      this.time.caption.string = isChosen ? '距离攻城开始：' : '距离守卫选拔：';
      this.time.until(isChosen ? beginTime : selectDefenderTime, () => this.askLater());
    }
    if (isChosen)
      this.stop = countDown(
        this,
        beginTime - SOON,
        () => {},
        () => this.draw(),
      );
  }

  private showGuards(isChosen: boolean): void {
    const winners = steps.map(post => {
      const guard = isChosen ? imperialCityData.guardOf(post) : undefined;
      const name = guard?.userName ?? (isChosen ? '无人入选' : '（候选）');
      const vip = guard?.vipLv ? ` VIP${guard.vipLv}` : '';
      // The hero's id goes before the head if it is set; 0 stands for an empty post.
      return { name, hero: guard ? guard.heroXmlId || guard.head : 0, value: `${posts[post]}${vip}` };
    });
    // Compared as text, so that a redraw with the same guards leaves the podium alone.
    const now = JSON.stringify(winners);
    if (now !== this.shown) this.guards.show(winners);
    this.shown = now;
  }

  showAwards(): void {
    // The button doubles as the phase: draw makes it active only once the defenders are chosen.
    if (this.listButton.active) uicreator.showImperialCityBigAward();
    else uicreator.showImperialCityLockAward();
  }
}
