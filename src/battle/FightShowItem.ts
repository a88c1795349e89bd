import { Component, findPrefab, type Label, type Node, type Sprite } from '~/engine';
import uiUtils from '~/ui/uiUtils';
import Lang from '~/words/Lang';
import FightShowItemItem from './FightShowItemItem';
import type { Source } from './strength/sources';

const ICONS = [
  'gem',
  'assistant',
  'rune',
  'contract',
  'forge',
  'shield',
  'magicweapon',
  'relic',
  'star',
  'stance',
  'sacrifice',
];
const LINE = 35;
/** Height of a block without lines, and the least that its icon needs. */
const ROOM = 52;
const LEAST = 122;

/** One source of strength: what the team has of it, and what that gives. */
export default class FightShowItem extends Component {
  icon!: Sprite;
  titleT!: Label;
  /** Its upper left corner is the place of the first line. */
  lines!: Node;

  init({ type, titleInfo, figures }: Source): void {
    uiUtils.loadItemIcon(`plate/${ICONS[type - 1]}`, this.icon);
    this.icon.grey = !titleInfo;
    this.titleT.string = titleInfo || Lang[100666];
    const count = Math.ceil(figures.length / 2);
    for (let i = 0; i < count; i++) {
      const line = findPrefab('fight/fightShowItemItem')!.instantiate();
      line.getComponent(FightShowItemItem)!.init(figures.slice(2 * i, 2 * i + 2));
      line.y = -LINE * i;
      this.lines.addChild(line);
    }
    this.node.height = Math.max(LEAST, ROOM + LINE * count);
  }
}
