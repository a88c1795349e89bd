import { type ClaimLadder, ladders, type Step } from '~/data/events/ladders';
import raceData from '~/data/stores/TheGodsRaceData';
import type { Component } from '~/engine';
import LadderPage from '~/events/ladders/LadderPage';
import gameContext from '~/ui/gameContext';
import { keyLadders } from './keyLadders';

/** The page of a pool, which shows how many keys there are. */
type PoolUI = Component & { showInfo?(): void; refreshFatherItem?(): void };

/** What recharging gives for the draws of an event: tickets and keys, once for each amount. */
export default class SixBoxPanel extends LadderPage {
  ladder: ClaimLadder = ladders.luckyKeys;
  private from?: PoolUI;

  override init(from?: unknown, event = this.ladder.event): void {
    this.from = from as PoolUI | undefined;
    this.ladder = keyLadders[event] ?? this.ladder;
  }

  /** The race has dots of its own. */
  protected override note(step: Step): void {
    super.note(step);
    if (this.ladder === ladders.raceTickets) raceData.changed();
  }

  /** It gives way to the recharge panel. */
  override go(): void {
    gameContext.closePanel(this.node);
    super.go();
  }

  afterClose(): void {
    if (!this.from?.isValid) return;
    this.from.showInfo?.();
    this.from.refreshFatherItem?.();
  }
}
