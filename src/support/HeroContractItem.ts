import { growth } from '~/data/growth';
import type { AttrMap, DeedRow } from '~/data/rows';
import type HeroContractVo from '~/data/vo/HeroContractVo';
import { forever, type Label, type Node, type Sprite, scaleTo, sequence } from '~/engine';
import { showheroHeadAndLabel } from '~/ui/badges';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import { cardLine, contractGives } from './contracts';
import type HeroContractUI from './HeroContractUI';

type Contracts = ListData<HeroContractVo> & {
  /** Without it the cards are only looked at, and show what they are. */
  panel?: HeroContractUI;
};

/** The card of a contract: locked, to be activated, or with what it gives. */
export default class HeroContractItem extends viewCell {
  card!: Sprite;
  heroName!: Label;
  stars!: Sprite;
  level!: Label;
  attribute!: Label;
  locked!: Node;
  canOpen!: Node;
  canGrow!: Node;
  dot!: Node;
  showVo?: HeroContractVo;
  panel?: HeroContractUI;

  init(index: number, { array, panel }: Contracts): void {
    this.node.active = !!array[index];
    this.panel = panel;
    if (array[index]) this.show(array[index]);
  }

  show(contract: HeroContractVo): void {
    const { xmlInfo, level, num, isRed, enhanceLevel } = contract;
    const isOwn = !!this.panel;
    const waits = isOwn && !level && num > 0;
    const grows = isOwn && isRed > 0 && xmlInfo.star >= 5 && level > 0;
    // What it will give is worth knowing before it is activated
    const told = isOwn && !level ? growth.contract.next(contract) : contract;
    this.showVo = contract;
    this.showRow(xmlInfo, level, contractGives(told));
    // What it gives has one line, and the next step may raise something else
    if (level && enhanceLevel) this.level.string += `+${enhanceLevel}`;
    this.card.grey = isOwn && !level;
    this.locked.active = isOwn && !level && !num;
    this.canOpen.active = waits;
    this.canGrow.active = grows;
    this.dot.active = waits || grows;
  }

  /** A kind of contract, as it will be once it is activated. */
  preview(row: DeedRow): void {
    this.showRow(row, 1, row.baseAttr);
    for (const node of [this.locked, this.canOpen, this.canGrow, this.dot]) node.active = false;
  }

  private showRow(row: DeedRow, level: number, given: AttrMap): void {
    this.heroName.string = row.name;
    showheroHeadAndLabel(row.rarity, this.heroName, row.star);
    uiUtils.loadDeedIcon(row.cardIcon, this.card);
    this.stars.setFrame('tavrin_common', `generalRank_${row.star}`);
    this.level.string = level && row.maxLevel !== 1 ? `Lv.${level}` : '';
    this.attribute.string = cardLine(given);
  }

  onLoad(): void {
    const beat = sequence(scaleTo(0.7, 0.9), scaleTo(0.9, 1));
    this.canOpen.runAction(forever(beat));
  }

  tap(): void {
    if (this.panel && this.showVo) uicreator.showHeroContractLvUp(this.showVo, this);
  }
}
