/*
 * Draws one dungeon stage by comparing its id with the id of the stage now under attack: lower is
 * beaten, equal is fought, higher is ahead. The figures come from `legionData` at the time of
 * `init`, so a change shows only when the list is renewed. Taps on the buttons are passed to the
 * panel that owns the list.
 */
import type BossFigure from '~/contests/bosses/BossFigure';
import type { CorpsDungeonRow } from '~/data/rows';
import legionData from '~/data/stores/legionData';
import type { Label, Node, ProgressBar } from '~/engine';
import type RewardStrip from '~/ui/kit/RewardStrip';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import Lang from '~/words/Lang';
import { bossOf } from './bosses';
import type LegionCopy from './LegionCopy';

interface Data extends ListData<CorpsDungeonRow> {
  fatherUI: LegionCopy;
}

/** A stage of the legion's dungeon: beaten, under attack, or still ahead. */
export default class LegionCopyItem extends viewCell {
  titleT!: Label;
  nameT!: Label;
  boss!: BossFigure;
  life!: ProgressBar;
  lifeT!: Label;
  best!: Label;
  awardList!: RewardStrip;
  fightButton!: Node;
  chestButton!: Node;
  yijibai!: Node;
  yilingqu!: Node;
  weilingqu!: Node;
  private row?: CorpsDungeonRow;
  private panel!: LegionCopy;

  init(index: number, { array, fatherUI }: Data): void {
    const row = array[index];
    this.node.active = !!row;
    // Stored before the early return, so that a cell used again without a row doesn't keep the
    // former one and claim its chest.
    Object.assign(this, { row, panel: fatherUI });
    if (!row) return;
    const { id, hpPercent, rewardLog, dungeonVoList } = legionData.corpsDungeonInfo;
    const isOpened = rewardLog.includes(row.id);
    const [isBeaten, isNow] = [row.id < id, row.id === id];
    // `hpPercent` is a share from 0 to 1 and belongs to the current stage only; the others count
    // as full. Rounding down turns 0.456 into 45%, and 0.999 into 99% rather than 100%.
    const share = isNow ? hpPercent : 1;
    this.titleT.string = Lang[101681] + row.id + Lang[101682];
    this.nameT.string = row.name;
    this.boss.show(bossOf(row.bossTeamId));
    this.boss.node.color = id < row.id ? 0x777777 : 0xffffff;
    this.life.node.active = !isBeaten;
    this.life.progress = share;
    this.lifeT.string = `${Math.floor(100 * share)}%`;
    const best = dungeonVoList.find(one => one.id === row.id)?.maxDamageUserName;
    this.best.string = best ? Lang[101680] + best : '';
    this.awardList.show(row.fixReward);
    this.fightButton.active = isNow;
    // A beaten stage shows either the chest or the sign that it was taken, depending on whether
    // its id is in `rewardLog`.
    this.chestButton.active = isBeaten && !isOpened;
    this.yijibai.active = isBeaten;
    this.yilingqu.active = isBeaten && isOpened;
    this.weilingqu.active = row.id > id;
  }

  fight(): void {
    this.panel.fight();
  }
  getReward(): void {
    if (this.row) this.panel.getReward(this.row.id);
  }
}
