/*
 * Shows one of two reward ladders for draws: the hero one, unless `init` is given the equipment
 * event. The rest follows `ladder`: `draw` asks for the time of its event, and `go` opens the
 * matching desk before it closes the panel. The record it reads is the shared
 * `activeData.serverData`.
 */
import { type ClaimLadder, ladders } from '~/data/events/ladders';
import activeData from '~/data/stores/activeData';
import type EventHub from '~/events/hub/EventHub';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import LadderPage from './LadderPage';

/** Pages of the desk for draws. */
const HEROES = 1;
const GEAR = 2;

/** Rewards for drawing heroes, or equipment. */
export default class SummonRebateUI extends LadderPage {
  ladder: ClaimLadder = ladders.heroRebate;

  override init(type?: number | EventHub): void {
    // A hub, or no argument, fails this test as well and leaves the hero ladder.
    if (type !== ladders.gearRebate.event) return;
    this.ladder = ladders.gearRebate;
    this.heading.string = '装备返利';
  }

  protected override get store() {
    const { follow, serverData: told } = activeData;
    const changed = () => {
      activeData.refreshSummonHeroRebateRed();
      activeData.refreshSummonEquipRebateRed();
    };
    return { follow, told, changed };
  }

  protected override draw(): void {
    super.draw();
    this.time?.of(activeData.getInfoByType(this.ladder.event), 'span');
  }

  override go(): void {
    uicreator.showSummon(this.ladder === ladders.heroRebate ? HEROES : GEAR);
    gameContext.closePanel(this.node);
  }
}
