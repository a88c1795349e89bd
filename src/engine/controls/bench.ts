import tableView from '~/ui/list/tableView';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { director } from '../director';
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
  private readonly texts: Label[] = [];

  build(): void {
    for (const x of [-250, 220])
      this.node.addChild(new Node('', 80, 80).setPosition(x, 0)).addComponent(Sprite);
    for (const x of [-180, -40, 90]) {
      this.texts.push(this.node.addChild(new Node().setPosition(x, 0)).addComponent(Label));
    }
    const button = this.node.children[1]!;
    button.addComponent(Button);
    button.addChild(new Node()).addComponent(Label).string = '挑战';
  }

  override init(index: number, data: ListData): void {
    const item = data.array[index];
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
    const node = new Node('row', this.width, this.height);
    node.addComponent(Row).build();
    return node;
  },
};

const at = (times: number[], share: number): number =>
  times.sort((a, b) => a - b)[Math.floor(times.length * share)]!;

/** Script time of a long list that is thrown up and down, without the drawing. */
export async function benchList(): Promise<BenchRow[]> {
  director.setScene(new Node());
  const list = director.canvas.addChild(new Node('list', 620, 900)).addComponent(tableView);
  list.ScrollModel = 1;
  list.cell = cell;
  list.initTableView(ITEMS, { array: Array.from({ length: ITEMS }, (_, i) => i) }, true, false);

  const steps: number[] = [];
  const step = () => {
    const begun = performance.now();
    director.step();
    steps.push(performance.now() - begun);
  };
  for (let turn = 0; turn < 24; turn++) {
    const way = turn % 4 === 3 ? -1 : 1;
    touch.begin(1, 0, -300 * way);
    for (let i = 1; i <= 6; i++) {
      touch.move(1, 0, (i * 100 - 300) * way);
      step();
    }
    touch.end(1);
    for (let i = 0; i < 60; i++) step();
  }

  const jumps: number[] = [];
  for (let i = 0; i < 100; i++) {
    const begun = performance.now();
    list.scrollToIndex((i * 7919) % ITEMS, true);
    jumps.push(performance.now() - begun);
  }

  for (let i = 0; i < 3000; i++) list.node.addChild(new Node('', 40, 40).setPosition((i % 60) * 10, i / 5));
  const taps: number[] = [];
  for (let i = 0; i < 200; i++) {
    const begun = performance.now();
    touch.at(i, i);
    taps.push(performance.now() - begun);
  }
  director.setScene(new Node());
  return [
    { name: 'list of 10,000 thrown: step, 95th percentile', value: at(steps, 0.95), unit: 'ms' },
    { name: 'list: jump to any place', value: at(jumps, 0.5), unit: 'ms' },
    { name: 'finding what is touched among 3,000 nodes', value: at(taps, 0.5), unit: 'ms' },
  ];
}
