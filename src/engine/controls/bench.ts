/*
 * Measures a long list under load: frames while a finger throws it, jumps to far places, and the
 * search for what lies under a point. The rows come from `cell`, which builds each one in full,
 * and `init` then only fills in texts for an index. The parts run in a fixed order on one scene:
 * the 3,000 extra nodes join after the jumps are timed, so they burden only the search. An empty
 * scene stands before and after.
 */
import type { Renderer } from 'pixi.js';
import tableView from '~/ui/list/tableView';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { director } from '../director';
import { compareFrames } from '../film';
import { touch } from '../input/touch';
import { Node } from '../node';
import { Sprite } from '../sprite';
import { Label } from '../text';
import type { BenchRow } from '../text/bench';
import { Button } from './button';

const ITEMS = 10_000;
const HEIGHT = 110;

/** A row as rankings have it: portrait, name, power, guild and a button with its caption. */
class Row extends viewCell {
  /**
   * Filled by `build` from left to right; `init` writes by these places, so `build` has to come
   * first.
   */
  private readonly texts: Label[] = [];

  build(): void {
    this.node.addComponent(Sprite).setFrame('ui', 'card');
    for (const [x, look] of [
      [-250, 'quality3'],
      [220, 'btnGold'],
    ] as const)
      this.node
        .addChild(new Node('', 80, 80).setPosition(x, 0))
        .addComponent(Sprite)
        .setFrame('ui', look);
    for (const x of [-180, -40, 90]) {
      this.texts.push(this.node.addChild(new Node().setPosition(x, 0)).addComponent(Label));
    }
    // The second child is the gold picture at 220, as the labels were added after both pictures.
    const button = this.node.children[1]!;
    button.addComponent(Button);
    button.addChild(new Node()).addComponent(Label).string = '挑战';
  }

  override init(index: number, data: ListData): void {
    const item = data.array[index];
    // Compared with undefined because the data holds plain numbers: a test for truth would hide
    // the first row, whose item is 0.
    this.node.active = item !== undefined;
    this.texts[0]!.string = `云中行者${index}`;
    this.texts[1]!.string = `战力：${index * 7919}`;
    this.texts[2]!.string = `第${index + 1}名`;
  }
}

const cell = {
  path: 'bench/row',
  width: 620,
  height: HEIGHT,
  instantiate(): Node {
    // The size is read through `this`, so the method must be called on the cell itself.
    const node = new Node('row', this.width, this.height);
    node.addComponent(Row).build();
    return node;
  },
};

/** Milliseconds a turn: single ones are too short for the clock. */
function each(count: number, run: (i: number) => void): number {
  const begun = performance.now();
  for (let i = 0; i < count; i++) run(i);
  // The mean over all turns: 200 turns in 100 ms give 0.5. A count of 0 would give NaN.
  return (performance.now() - begun) / count;
}

const FRAMES = 48;

/** A long list that is thrown up and down, jumps, and finding what is touched. */
export async function benchList(renderer: Renderer): Promise<BenchRow[]> {
  director.setScene(new Node());
  const list = director.canvas.addChild(new Node('list', 620, 900)).addComponent(tableView);
  list.ScrollModel = 1;
  list.cell = cell;
  list.initTableView(ITEMS, { array: Array.from({ length: ITEMS }, (_, i) => i) }, true, false);

  // A finger draws the list up and lets it go, then down again
  const { ours, alone } = compareFrames(renderer, FRAMES, i => {
    // Frames 0 to 23 throw one way, 24 to 47 the other.
    const way = i < FRAMES / 2 ? 1 : -1;
    const turn = i % (FRAMES / 2);
    if (!turn) {
      // Each half starts from a set row, so where the last throw ended doesn't matter.
      list.scrollToIndex(way > 0 ? 100 : 200, true);
      touch.begin(1, 0, -300 * way);
    }
    // Six moves of 100 each, from -200 to 300 in the first half and mirrored in the second. The
    // finger lifts at turn 6, and the 17 frames left have no touch.
    if (turn < 6) touch.move(1, 0, (turn * 100 - 200) * way);
    else if (turn === 6) touch.end(1);
  });

  // Goes to 0, 7919, 5838 and so on: far apart, and no row twice in 200 turns.
  const jump = each(200, i => list.scrollToIndex((i * 7919) % ITEMS, true));
  // Sixty to a line and only 10 apart at a width of 40, so neighbours overlap.
  for (let i = 0; i < 3000; i++) list.node.addChild(new Node('', 40, 40).setPosition((i % 60) * 10, i / 5));
  const tap = each(1000, i => touch.at(i % 300, i % 500));
  director.setScene(new Node());
  return [
    { name: 'a list of 10,000 rows thrown: a frame, step and drawing', value: ours, unit: 'ms' },
    { name: 'the same by the renderer alone', value: alone, unit: 'ms' },
    { name: 'ratio (aim 2)', value: ours / alone, unit: '' },
    { name: 'list: jump to any place', value: jump, unit: 'ms' },
    { name: 'finding what is touched among 3,000 nodes', value: tap, unit: 'ms' },
  ];
}
