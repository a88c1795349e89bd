import { beforeEach, expect, test } from 'vitest';
import { Button } from '../controls/button';
import { Mask } from '../controls/mask';
import { ScrollView } from '../controls/scrollView';
import { director } from '../director';
import { Node } from '../node';
import { touch } from './touch';

const TYPES = ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const;
let log: string[];

/** A node that writes down its touch events. */
function listener(name: string, parent: Node, x = 0, y = 0, width = 100, height = 100): Node {
  const node = parent.addChild(new Node(name, width, height).setPosition(x, y));
  for (const type of TYPES) node.on(type, () => log.push(`${name} ${type.slice(5)}`));
  return node;
}

beforeEach(() => {
  log = [];
  director.setScene(new Node());
});

test('a touch belongs to the topmost listening node and rises from there', () => {
  const back = listener('back', director.canvas, 0, 0, 400, 400);
  listener('under', director.canvas, 0, 0).rotation = 45;
  const box = listener('box', director.canvas, 0, 0);
  const inner = listener('inner', box, 200, 0);
  director.canvas.addChild(new Node('glass', 400, 400));

  const cases: [number, number, string[]][] = [
    [0, 0, ['box start', 'box move', 'box end']],
    [49, 49, ['box start', 'box move', 'box cancel']],
    [-60, 0, ['under start', 'under move', 'under end']],
    [190, 0, ['inner start', 'box start', 'inner move', 'box move', 'inner end', 'box end']],
    [-190, -190, ['back start', 'back move', 'back end']],
    [300, 300, []],
  ];
  for (const [x, y, expected] of cases) {
    log = [];
    touch.begin(1, x, y);
    touch.end(1, x + 2, y);
    expect(log, `${x}, ${y}`).toEqual(expected);
  }

  log = [];
  inner.on('touchstart', finger => finger.stopPropagation());
  touch.begin(1, 200, 0);
  touch.begin(2, -190, 0);
  inner.active = false;
  touch.end(1);
  touch.cancel();
  expect(log).toEqual(['inner start', 'back start', 'box end', 'back cancel']);
  back.destroy();
});

test('a mask keeps touches from what it cuts off', () => {
  const view = director.canvas.addChild(new Node('view', 100, 100));
  const cell = listener('cell', view, 0, 80);
  view.addComponent(Mask);
  expect(touch.at(0, 45)).toBe(cell);
  expect(touch.at(0, 60)).toBeUndefined();
  view.setSize(100, 200);
  expect(touch.at(0, 60)).toBe(cell);
});

test('a list takes the touch from a cell once it scrolls; a strip inside it only when pulled its own way', () => {
  const list = director.canvas.addChild(new Node('list', 200, 200)).addComponent(ScrollView);
  list.content.height = 1000;
  const cell = listener('cell', list.content, 0, -100, 200, 200);
  const strip = cell.addChild(new Node('strip', 200, 50)).addComponent(ScrollView);
  strip.horizontal = true;
  strip.vertical = false;
  strip.content.width = 600;
  strip.scrollToLeft();
  let taps = 0;
  const button = strip.content.addChild(new Node('button', 600, 50).setPosition(0, -25)).addComponent(Button);
  button.clickEvents.push(() => taps++);
  director.run(0.1);

  const drag = (x: number, y: number) => {
    touch.begin(1, 0, 0);
    for (let i = 1; i <= 4; i++) touch.move(1, (x * i) / 4, (y * i) / 4);
    director.run(0.2);
    touch.end(1);
    const moved = [Math.round(0 - strip.getScrollOffset().x), Math.round(list.getScrollOffset().y)];
    list.scrollToTop();
    strip.scrollToLeft();
    return moved;
  };
  expect(drag(-5, 6)).toEqual([0, 0]);
  expect(taps).toBe(1);
  expect(drag(-80, 30)).toEqual([80, 0]);
  expect(drag(-30, 80)).toEqual([0, 80]);
  expect(taps).toBe(1);

  log = [];
  touch.begin(1, 0, 80);
  touch.move(1, 0, 84);
  touch.move(1, 0, 90);
  touch.end(1);
  expect(log).toEqual(['cell start', 'cell move', 'cell cancel']);
});
