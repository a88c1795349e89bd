/*
 * Shows one stage that was picked on the map and starts its battle. The row and the map are only
 * stored by init, and start reads them, so init has to come first. While the battle runs, the
 * stage's id stands in the shared legendData; when it ends, control goes back to the map through
 * goOn.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import type { HistoryDungeonRow } from '~/data/rows';
import { Component, type Digits, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import { playBattle } from '~/ui/kit/playBattle';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import legendData, { ALL_STARS } from './LegendData';
import type legendUI from './legendUI';

/** A stage on the way of legends: both powers, what the first victory gives, and the challenge. */
export default class legendCityInfoUI extends Component {
  number!: Digits;
  own!: Digits;
  enemy!: Digits;
  rewards!: RewardStrip;
  received!: Node;
  perfect!: Node;
  challengeButton!: Node;
  private row!: HistoryDungeonRow;
  private map!: legendUI;

  init(row: HistoryDungeonRow, map: legendUI): void {
    Object.assign(this, { row, map });
  }

  start(): void {
    const { id, power, fixedReward } = this.row;
    const star = legendData.starOf(id);
    this.number.text = `-${id}z`;
    this.own.text = `-${convertMoneyNum2Str(gameRoleDataManager.roleVo.capacity)}`;
    this.enemy.text = `-${convertMoneyNum2Str(power)}`;
    this.rewards.show(fixedReward);
    this.received.active = star > 0;
    this.perfect.active = star >= ALL_STARS;
    // A stage won with one or two stars can be fought again for the rest; at three the button
    // disappears.
    this.challengeButton.active = star < ALL_STARS;
  }

  challengeRequest(): void {
    const { row, map } = this;
    playBattle(this, {
      send: ['hdFight', { id: row.id }],
      // The result panel leads back to the map by these
      as: () => ({ currcustom: row.id, legendUI: map }) as object,
      ok: () => {
        legendData.fightingId = row.id;
      },
      ended: () => {
        // Closes before the map goes on, since goOn may open this same kind of panel for another
        // stage. Panel and map are checked separately because either may be gone by then.
        legendData.fightingId = 0;
        if (this.isValid) gameContext.closePanel(this.node);
        if (map.isValid) map.goOn();
      },
      toasts: { [-3]: '完美通关无需挑战' },
    });
  }
}
