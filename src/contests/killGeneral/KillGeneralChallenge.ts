/*
 * Presents the keeper of one layer and runs the battle against him. The tower panel and the row
 * are handed over in init and must be there before start reads them. A victory is written into the
 * tower's record at once, while the tower itself is drawn again only when the battle has ended.
 */
import modelData from '~/data/modelData';
import type { KillGeneralRow } from '~/data/rows';
import { Component, type Digits, type Label, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import { playBattle } from '~/ui/kit/playBattle';
import type RewardStrip from '~/ui/kit/RewardStrip';
import uiUtils from '~/ui/uiUtils';
import type KillGeneral from './KillGeneral';

/** After this result the layer can still be looked at. */
const REFUSED = -2;

/** A layer of a tower: who keeps it, how strong he is, and what he guards. */
export default class KillGeneralChallenge extends Component {
  layer!: Digits;
  hero!: Node;
  heroName!: Label;
  power!: Digits;
  first!: RewardStrip;
  drops!: RewardStrip;
  private tower!: KillGeneral;
  private row!: KillGeneralRow;

  init(tower: KillGeneral, row: KillGeneralRow): void {
    Object.assign(this, { tower, row });
  }

  start(): void {
    const { layer, showHero, showPower, firstRewardShow, rewardShow } = this.row;
    const hero = modelData.getHeroXmlInfo(showHero);
    this.layer.text = layer;
    this.heroName.string = hero?.name ?? '';
    if (hero) uiUtils.loadGeneralAnimation(hero.model, this.hero);
    this.power.text = `-${showPower}`;
    this.first.show(firstRewardShow);
    this.drops.show(rewardShow);
  }

  fight(): void {
    const { tower, row } = this;
    const close = () => {
      // The node may be gone by the time a battle or an answer comes to its end.
      if (this.isValid) gameContext.closePanel(this.node);
    };
    playBattle(this, {
      send: ['killGeneral', { type: row.type }],
      ok: (_, isWon) => {
        const { info } = tower;
        if (!isWon) return;
        // Read from the tower now and raised by one: from layer 2 with a record of 5 it becomes 3
        // and 5, from layer 5 it becomes 6 and 6. A lost battle changes nothing.
        info.layer = (info.layer ?? 0) + 1;
        info.maxLayer = Math.max(info.maxLayer ?? 0, info.layer);
      },
      failed: result => {
        if (result !== REFUSED) close();
      },
      ended: () => {
        if (tower.isValid) tower.draw();
        close();
      },
    });
  }
}
