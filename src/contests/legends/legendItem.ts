/*
 * Draws one row of the map as a list cell. The row's index and difficulty pick the stone pattern,
 * init shows and spreads that many stones and sets the stage over the marked one, and tell paints
 * how far the player has come with it. A tap goes back to the map panel, which decides whether the
 * stage may be opened.
 */
import type { HistoryDungeonRow } from '~/data/rows';
import { type Digits, forever, moveBy, type Node, type Sprite, sequence } from '~/engine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import legendData from './LegendData';
import type legendStone from './legendStone';
import { stonesOf } from './legendStones';
import type legendUI from './legendUI';

const GREY = 0x70737f;
const WHITE = 0xffffff;
/** Pictures of stages. */
const PLACES = 5;

/** Places of so many stones beside one another, from the middle. */
const spread = (count: number, at: number, step: number): number => (at - (count - 1) / 2) * step;

/** A piece of the way of legends: floating stones, one of which carries the stage. */
export default class legendItem extends viewCell {
  static readonly STEP = 148;
  upper: legendStone[] = [];
  lower: legendStone[] = [];
  /** The stage with all that belongs to it. */
  stage!: Node;
  picture!: Sprite;
  number!: Digits;
  stars: Sprite[] = [];
  locked!: Node;
  chosen!: Node;
  arrow!: Node;
  private row?: HistoryDungeonRow;
  private panel?: legendUI;

  onLoad(): void {
    // The two moves cancel out, so the arrow is back in its place after each round and doesn't
    // drift.
    this.arrow.runAction(forever(sequence(moveBy(0.3, 0, -5), moveBy(0.3, 0, 5))));
  }

  init(index: number, { array, fatherUI }: ListData<HistoryDungeonRow> & { fatherUI: legendUI }): void {
    const row = array[index];
    this.node.active = !!row;
    Object.assign(this, { row, panel: fatherUI });
    if (!row) return;
    const [upper, lower, marked] = stonesOf(row.difficulty, index);
    for (const [stones, count] of [
      [this.upper, upper],
      [this.lower, lower],
    ] as const)
      stones.forEach((stone, i) => {
        // Surplus stones are hidden, not removed, so a later init can show them again.
        stone.node.active = i < count;
        // Three stones stand at -148, 0 and 148, two at -74 and 74.
        stone.node.x = spread(count, i, legendItem.STEP);
        // The one below the stage lies still
        if (stones === this.lower && i === marked - 1) stone.node.stopAllActions();
        else if (i < count) stone.init(i);
      });
    // The mark counts from 1, the places from 0: with two lower stones and mark 2 the stage stands
    // at x = 74.
    this.stage.x = spread(lower, marked - 1, legendItem.STEP);
    this.tell(row.id, fatherUI.chosenId === row.id);
  }

  private tell(id: number, isChosen: boolean): void {
    const star = legendData.starOf(id);
    // With three stages beaten the next is 4, so stage 4 is lit and stage 5 is grey and locked.
    const isAhead = id > legendData.next;
    this.number.text = `-${id}z`;
    // The remainder runs from 0 to 4, so stage 5 shows place_0 and stage 6 place_1 again.
    this.picture.setPicture(`legend/place_${id % PLACES}`);
    this.picture.node.color = isAhead ? GREY : WHITE;
    this.locked.active = isAhead;
    this.stars.forEach((one, i) => {
      one.node.active = !isAhead;
      one.grey = i >= star;
    });
    this.chosen.active = this.arrow.active = isChosen;
  }

  choose(): void {
    if (this.row) this.panel?.choose(this.row);
  }
}
