/*
 * Shows the siege outside its fight, from the shared siege data. `draw` reads the phase, fills the
 * guards and the countdown, and leaves for the city panel once the siege is near; it first stops
 * the timer of the `draw` before, so that two never run at once.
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
    // A second timer beside the visible one: for a siege at 1000 it aims at 940, where `isNear`
    // turns true and `draw` gives way.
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
      // Before the choice the guards in the data are passed over, even if there are some.
      const guard = isChosen ? imperialCityData.guardOf(post) : undefined;
      const value = posts[post];
      if (!guard) return { name: isChosen ? '无人入选' : '（候选）', hero: 0, value };
      const { userName, vipLv, heroXmlId, head } = guard;
      return { name: vipLv ? `${userName} VIP${vipLv}` : userName, hero: heroXmlId || head, value };
    });
    const now = JSON.stringify(winners);
    if (now !== this.shown) this.guards.show(winners);
    this.shown = now;
  }

  showAwards(): void {
    // The list button is active just while the siege is awaited, so what the last `draw` set
    // decides here too.
    if (this.listButton.active) uicreator.showImperialCityBigAward();
    else uicreator.showImperialCityLockAward();
  }
}
