/*
 * Shows the rewards of one altar level at a time and lets the player leaf through levels 1 to 10.
 * `init` has to come before `start`, which draws from the row and level it stored. Leafing
 * replaces both and draws again.
 */
import { readItems } from '~/data/kit/textLists';
import type { AltarLevelRow } from '~/data/rows';
import altarData from '~/data/stores/altarData';
import { Component, type Label, type Node, type Sprite } from '~/engine';
import type RewardStrip from '~/ui/kit/RewardStrip';
import Lang from '~/words/Lang';
import { showTheme } from './AltarUI';

const LAST = 10;

/** What the boxes and casts of each level give. */
export default class AltarAwardUI extends Component {
  emblem!: Sprite;
  levelT!: Label;
  full!: Node;
  theme!: Node;
  needs: Label[] = [];
  boxes: RewardStrip[] = [];
  casts!: RewardStrip;
  left!: Node;
  right!: Node;
  private row!: AltarLevelRow;
  private level = 1;

  init(row: AltarLevelRow): void {
    this.row = row;
    // The level in the store wins; that of the row serves only while there is no altar info.
    this.level = altarData.altarInfo?.level ?? row.level;
  }
  start(): void {
    // Once is enough, since `turn` looks up rows of the same type.
    showTheme(this.row.type, this.theme);
    this.draw();
  }

  draw(): void {
    const { row, level } = this;
    this.emblem.setFrame('tavrin_altar', `altar_level_icon-${level}`);
    this.levelT.string = `${level}级`;
    this.full.active = level >= LAST;
    [row.box1Exp, row.box2Exp].forEach((need, i) => {
      this.needs[i]!.string = `${[Lang[100600], Lang[100601]][i]}（${need}${Lang[100602]}`;
    });
    [row.box1Reward, row.box2Reward].forEach((reward, i) => void this.boxes[i]!.show(reward));
    this.casts.show(readItems(row.castRewards).map(({ id, num }) => ({ id, count: num })));
    this.left.active = level > 1;
    this.right.active = level < LAST;
  }

  turn(_touch: unknown, by: number): void {
    const level = this.level + by;
    // From level 10 a step of 1 asks for 11, which ends below with the page unchanged.
    const row = altarData.getAltarVo(this.row.type, level);
    if (!row || level < 1 || level > LAST) return;
    // Row and level change together, or the emblem would show one level and the rewards another.
    Object.assign(this, { row, level });
    this.draw();
  }
}
