/*
 * Checks who gets a touch, when scrolling takes it over and which presses count. The tests build
 * nodes on a fresh canvas, feed fingers by id through the shared `touch` and compare what
 * listeners or buttons wrote down. Rests between touches are run as game steps and chosen around
 * two limits: 333 ms for which a thing must have been seen, and 600 ms after which taps no longer
 * belong together. Places have their origin in the middle of the canvas, with y upwards.
 */
import { beforeEach, describe, expect, test } from 'vitest';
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

// `touch` is one object for the whole module, so what it remembers of one test would reach into
// the next.
beforeEach(() => {
  log = [];
  director.setScene(new Node());
  touch.forget();
});

test('a touch belongs to the topmost listening node and rises from there', () => {
  const back = listener('back', director.canvas, 0, 0, 400, 400);
  listener('under', director.canvas, 0, 0).rotation = 45;
  const box = listener('box', director.canvas, 0, 0);
  const inner = listener('inner', box, 200, 0);
  // On top of all the others but without listeners: touches have to go through it.
  director.canvas.addChild(new Node('glass', 400, 400));

  // At (49, 49) the finger lifts at x 51, outside the box's edge at 50, which turns the end into a
  // cancel. (-60, 0) misses the box but hits `under`, whose corner reaches out to 70.7 when turned
  // by 45 degrees.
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
  // Stopping counts for that one event: `box` misses the start but hears the end, which `inner`
  // misses because it is no longer active.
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
  // The cell reaches from y 30 to 130, the view from -50 to 50. So 45 hits both, and 60 is cut off
  // until the view is 200 high and reaches up to 100.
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
    // Taken from 0 instead of negated: an offset of 0 would become -0, which `toEqual` tells apart
    // from 0.
    const moved = [Math.round(0 - strip.getScrollOffset().x), Math.round(list.getScrollOffset().y)];
    list.scrollToTop();
    strip.scrollToLeft();
    return moved;
  };
  // 6 units are still a tap. Of the longer pulls the stronger direction gets everything: 80
  // sideways moves the strip alone, 80 upwards the list alone.
  expect(drag(-5, 6)).toEqual([0, 0]);
  expect(taps).toBe(1);
  expect(drag(-80, 30)).toEqual([80, 0]);
  expect(drag(-30, 80)).toEqual([0, 80]);
  expect(taps).toBe(1);

  log = [];
  // This starts above the strip, which covers y -25 to 25. After 4 units the cell still hears the
  // move; at 10 the list takes the touch, and the cell gets a cancel in place of an end.
  touch.begin(1, 0, 80);
  touch.move(1, 0, 84);
  touch.move(1, 0, 90);
  touch.end(1);
  expect(log).toEqual(['cell start', 'cell move', 'cell cancel']);
});

/** A list of buttons, 50 high each, that tell which one was pressed. */
function buttonList() {
  const list = director.canvas.addChild(new Node('list', 200, 200)).addComponent(ScrollView);
  list.content.height = 5000;
  const pressed: number[] = [];
  for (let i = 0; i < 100; i++) {
    // With the list at its top, row i covers y 100 - 50i down to 50 - 50i: a touch at 75 hits row
    // 0, one at 25 row 1.
    const node = list.content.addChild(new Node('row', 200, 50).setPosition(0, -25 - 50 * i));
    node.addComponent(Button).clickEvents.push(() => pressed.push(i));
  }
  director.run(0.1);
  return { list, pressed };
}

/**
 * Lifts right after the last step, without a rest, so that the list rolls on. A fling by 100 is
 * five moves of 20, one step apart.
 */
function fling(by: number): void {
  touch.begin(1, 0, -50);
  for (let i = 1; i <= 5; i++) {
    touch.move(1, 0, -50 + (by * i) / 5);
    director.run(1 / 60);
  }
  touch.end(1);
}

test('a touch on a rolling list stops it, presses nothing, and can scroll on; on one that creeps it presses', () => {
  const { list, pressed } = buttonList();
  fling(100);
  director.run(0.1);
  touch.begin(1, 0, 0);
  expect(list.isScrolling()).toBe(false);
  const at = list.getScrollOffset().y;
  touch.move(1, 0, 40);
  touch.end(1);
  expect(list.getScrollOffset().y).toBeCloseTo(at + 40);
  expect(pressed).toEqual([]);

  director.run(3);
  fling(100);
  let last = list.getScrollOffset().y;
  // Steps on until the list does 90 units a second or less, which is 1.5 a step. It still counts
  // as scrolling then, yet a touch presses.
  for (let pace = 1000; pace > 90; last = list.getScrollOffset().y) {
    director.step();
    pace = (list.getScrollOffset().y - last) * 60;
  }
  expect(list.isScrolling()).toBe(true);
  touch.begin(1, 0, 0);
  touch.end(1);
  expect(pressed).toHaveLength(1);
});

test('who has just scrolled or stopped a list takes a price with his first tap; one tap that slips ends no others', () => {
  const { list, pressed } = buttonList();
  const hasty: boolean[] = [];
  const ask = (amount: number) => {
    for (const row of list.content.children) touch.price(row, amount);
  };
  for (const row of list.content.children) row.on('click', () => hasty.push(touch.isHasty));
  const tap = (slip = 0) => {
    // 0.4 s is longer than the 333 ms that a price must be seen, but shorter than the 600 ms that
    // end a series of taps.
    director.run(0.4);
    touch.begin(1, 0, -50);
    touch.move(1, 0, -50 + slip);
    touch.end(1);
    return pressed.length;
  };
  touch.begin(1, 0, -50);
  touch.move(1, 0, 0);
  ask(20);
  director.run(0.1);
  touch.end(1);
  expect(tap(), 'scrolled').toBe(1);
  director.run(1);
  fling(100);
  // The first tap only stops the list, so the count stays at 1; the second one presses.
  expect([tap(), list.isScrolling(), tap()], 'stopped').toEqual([1, false, 2]);
  expect(hasty).toEqual([false, false]);

  ask(0);
  expect(tap()).toBe(3);
  ask(20);
  // The price has come amid the taps, so none of them takes it. The one that slips by 10 doesn't
  // press, but it doesn't start a new series either: the two after it are still refused.
  expect([tap(), tap(10), tap(), tap()]).toEqual([3, 3, 3, 3]);
});

test('a thumb that rests on a list leaves it to the other hand, and presses nothing once it has moved', () => {
  const { list, pressed } = buttonList();
  touch.begin(1, 50, -50);
  touch.begin(2, -50, -50);
  touch.move(2, -50, 0);
  touch.move(2, -50, 50);
  touch.end(2);
  // Finger 2 went from -50 to 50, which makes 100; the thumb's own 50 come on top below.
  expect(list.getScrollOffset().y).toBeCloseTo(100);
  touch.move(1, 50, 0);
  touch.end(1);
  expect(list.getScrollOffset().y, 'then the thumb scrolls as well').toBeCloseTo(150);
  expect(pressed).toEqual([]);
});

/** A button, on a panel of its own unless it shares one, that tells when it is pressed. */
function button(name: string, pressed: string[], on?: Node): Node {
  // These panels stack: the one made last hides the buttons of those before it until it is
  // destroyed.
  const panel = on ?? director.canvas.addChild(new Node(name, 400, 400));
  if (!on) panel.resName = name;
  const node = panel.addChild(new Node(name, 100, 50));
  node.addComponent(Button).clickEvents.push(() => pressed.push(name));
  return node;
}

describe('what has just come up or been uncovered under the finger takes no press', () => {
  let pressed: string[];
  // Answers the names pressed since the last call and empties the list; a press that was ignored
  // gives ''.
  const tap = (x = 0, rest = 0.1) => {
    director.run(rest);
    touch.begin(1, x, 0);
    touch.end(1, x, 0);
    return pressed.splice(0).join();
  };
  const taps = (count: number) => Array.from({ length: count }, () => tap());
  beforeEach(() => {
    pressed = [];
  });

  test.each<[string, (first: Node, panel: Node) => void, string]>([
    ['a panel comes up', () => void button('next', pressed), 'next'],
    ['a panel is uncovered', (_, panel) => panel.destroy(), 'below'],
    ['a button takes the place of one that is gone', first => first.destroy(), 'behind'],
  ])('%s', (_, change, next) => {
    button('below', pressed);
    const behind = button('behind', pressed);
    const panel = behind.parent!;
    const first = button('first', pressed, panel);
    expect([tap(), tap()], 'nothing has changed').toEqual(['first', 'first']);
    first.getComponent(Button)!.clickEvents.push(() => change(first, panel));
    // This tap brings the change. The next four follow 0.1, 0.2, 0.3 and 0.4 s after it, and only
    // the last is past 333 ms.
    expect(tap()).toBe('first');
    // Taps that are ignored don't make it longer
    expect(taps(4)).toEqual(['', '', '', next]);
  });

  test.each([
    ['after a touch: only there', 0.7, ['', 'offer', 'offer', 'offer']],
    ['by itself: wherever the next touch falls', 1, ['', '', '', 'offer']],
  ])('whoever brings it up, %s', (_, rest, expected) => {
    button('first', pressed);
    tap();
    director.run(rest);
    button('offer', pressed).width = 400;
    // The tap before was at 0, so 45 lies within its 60 units and 150 does not. After 0.7 s the
    // offer still counts as brought by that tap, and 150 is free at once; after 1 s a touch has to
    // wait everywhere.
    expect([tap(45), tap(150), tap(150), tap(150)]).toEqual(expected);
  });

  test('where something was free a price needs a pause; who pays may pay on, but not twice with a doubled tap', () => {
    const panel = director.canvas.addChild(new Node('panel', 400, 400));
    const [price, other] = [0, 200].map(x => {
      const column = panel.addChild(new Node('column', 100, 200).setPosition(x, 0));
      button(`${x}`, pressed, column);
      // The button stands beside `line`, not beside the price, so the search for what the price is
      // for has to climb one level. It ends there and doesn't reach the other column.
      return column.addChild(new Node('line')).addChild(new Node('price'));
    }) as [Node, Node];
    const ask = (amount: number) => touch.price(price, amount);
    const hold = (seconds: number, amount: number) => {
      touch.begin(1, 0, 0);
      director.run(seconds);
      ask(amount);
      touch.end(1);
      return pressed.splice(0).join();
    };
    touch.price(other, 20);
    expect([tap(), tap(200)], 'each button has its own price').toEqual(['0', '200']);
    tap(0, 1);
    ask(20);
    // Rests of 0.5, 0.1 and 0.5 s keep one series going that began before the price came. 0.7 s is
    // a pause, so a new series begins, and that one may pay on quickly.
    expect([tap(0, 0.5), tap(0, 0.1), tap(0, 0.5), tap(0, 0.7), tap()]).toEqual(['', '', '', '0', '0']);
    ask(40);
    // A price that rises from 20 to 40 only has to be seen for long enough: 0.1 and 0.2 s are too
    // short, 0.4 s will do.
    expect([tap(), tap(0, 0.1), tap(0, 0.2)], 'a doubled tap').toEqual(['', '', '0']);
    director.run(0.35);
    // 40 has long been known when the first touch begins, and 60 comes just before it lifts. The
    // second begins before a frame has shown that 60, and holding on for 0.5 s doesn't help it.
    expect([hold(0.2, 60), hold(0.5, 80)], 'under the finger').toEqual(['0', '']);
    ask(0);
    director.run(1);
    expect(hold(0.1, 20), 'free under the finger').toBe('');
    ask(0);
    director.run(2);
    ask(20);
    // After 2 s without a touch the price is there before the first tap, so only its age counts:
    // 0.1 s is refused, 0.4 s is not.
    expect([tap(0, 0.1), tap(0, 0.3)], 'come in place of nothing').toEqual(['', '0']);
  });

  test('what only skips or closes takes every tap', () => {
    for (const name of ['a', 'b', 'c']) {
      const node = button(name, pressed);
      touch.rule(node).harmless = true;
      node.on('click', () => node.parent!.destroy());
    }
    // Each tap uncovers the next button only 0.1 s before it is pressed, which would be too soon
    // without the rule.
    expect(taps(3)).toEqual(['c', 'b', 'a']);
  });

  test('a slow display counts by the time that passes for the player', () => {
    const { frame } = touch;
    let now = 1000;
    touch.frame = () => now;
    const frames = (count: number, ms: number) => {
      for (; count > 0; count--) {
        now += ms;
        director.run(4 / 60);
      }
    };
    button('first', pressed).on('click', () => button('next', pressed));
    frames(1, 200);
    tap(0, 0);
    // Drawing it for the first time takes long: nobody has seen it yet
    frames(1, 500);
    // `next` came up at 1200, and the frame at 1700 is the first to draw it, so its time runs from
    // the one at 1900. At 2100 that makes 200 ms, at 2300 it makes 400. The 16 steps run meanwhile
    // are only 0.27 s of game time.
    expect(tap(0, 0)).toBe('');
    frames(2, 200);
    expect(tap(0, 0)).toBe('');
    frames(1, 200);
    expect(tap(0, 0)).toBe('next');
    touch.frame = frame;
  });
});

test('a press waits while all is shut; what is harmless or scrolls does not, and a new touch takes its place', () => {
  let isShut = true;
  touch.isShut = () => isShut;
  const { list, pressed } = buttonList();
  const closed: string[] = [];
  const cross = button('cross', closed);
  // Its panel would otherwise lie over the list and keep the touches from the rows.
  cross.parent!.setPosition(250, 0).setSize(0, 0);
  touch.rule(cross).harmless = true;
  const tap = (x: number, y: number) => {
    touch.begin(1, x, y);
    touch.end(1);
    director.run(0.1);
  };

  tap(0, 75);
  expect(pressed).toEqual([]);
  tap(0, 25);
  tap(250, 0);
  expect([pressed, closed]).toEqual([[], ['cross']]);
  fling(100);
  expect(list.isScrolling()).toBe(true);
  director.run(3);
  list.scrollToTop();

  tap(0, 75);
  isShut = false;
  director.step();
  // Only the latest press was kept: those on rows 0 and 1 from the start of the test don't come
  // after it.
  expect(pressed).toEqual([0]);

  isShut = true;
  for (const id of [1, 2]) touch.begin(id, 0, 75 - 50 * id);
  for (const id of [1, 2]) touch.end(id);
  director.run(0.1);
  expect([pressed.length, touch.isAtRest], 'two thumbs together').toEqual([1, false]);
  isShut = false;
  director.run(0.1);
  // `splice` takes the 2 out again, so that `pressed` is back at [0] for the last check below.
  expect([pressed.splice(1), touch.isAtRest]).toEqual([[2], false]);
  director.run(0.8);
  expect(touch.isAtRest).toBe(true);

  isShut = true;
  tap(0, 75);
  list.node.destroy();
  isShut = false;
  director.step();
  expect(pressed, 'what has gone').toEqual([0]);
  touch.isShut = undefined;
});

test('the mouse learns what can be pressed', () => {
  listener('ground', director.canvas, 0, 0, 400, 400);
  const button = director.canvas.addChild(new Node('button', 100, 50));
  button.addComponent(Button);
  // The ground listens to touches at 190 but has no button, so it earns no hand.
  expect([touch.hover(0, 0), touch.hover(10, 0), touch.hover(190, 0), touch.hover(300, 0)]).toEqual([
    true,
    true,
    false,
    false,
  ]);
});
