/*
 * Drives the controls through the shared `touch`, `director` and `screen` objects, with no real
 * canvas to draw on. A test puts nodes under `director.canvas`, adds a control, feeds it touches
 * by coordinates and then compares what its handlers logged or where nodes came to stand. Time
 * passes just when a test calls `director.step` or `director.run`, so whatever is expected without
 * such a call must happen at once. Since those objects outlive a test, a new scene is set before
 * it begins.
 */
import type { Container } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { Component } from '../component';
import { director } from '../director';
import { listenTo } from '../input/pointer';
import { touch } from '../input/touch';
import { Node } from '../node';
import { screen } from '../screen';
import { Sprite } from '../sprite';
import { Label } from '../text';
import { Button } from './button';
import { Catcher } from './catcher';
import { EditBox } from './editBox';
import { EventHandler } from './handler';
import { HoleLayer } from './holeLayer';
import { Layout } from './layout';
import { Mask } from './mask';
import { ProgressBar } from './progressBar';
import { type ScrollEvent, ScrollView } from './scrollView';
import { Slider } from './slider';
import { Toggle, ToggleGroup } from './toggle';
import { type Margin, Widget } from './widget';

/**
 * The position is that of the node's middle, seen from its parent, and y grows upwards. Nodes put
 * later lie in front of earlier ones, which the tests with catchers depend on.
 */
const put = (parent: Node, width: number, height: number, x = 0, y = 0): Node =>
  parent.addChild(new Node('', width, height).setPosition(x, y));
/**
 * No step runs between the two calls, so a tap takes no time at all. Without a place of its own,
 * the end happens where the finger last was.
 */
const tap = (x: number, y: number) => {
  touch.begin(1, x, y);
  touch.end(1);
};

beforeEach(() => {
  director.setScene(new Node());
  // The last test's taps are over
  director.run(0.5);
});

test('every tap on a button counts, also those of several fingers; it can be shut', () => {
  const taps: unknown[] = [];
  class Panel extends Component {
    sell(_event: unknown, data?: string) {
      taps.push(data);
    }
  }
  const panel = director.canvas.addComponent(Panel);
  const button = put(director.canvas, 100, 50).addComponent(Button);
  // Two ways to name the same method: by the component itself, or by its node and the name of its
  // class. One tap must therefore log 'own' and then 'found', in the order of the list.
  button.clickEvents.push(
    new EventHandler(panel, '', 'sell', 'own'),
    new EventHandler(director.canvas, 'Panel', 'sell', 'found'),
  );
  // The second finger comes down before the first one lifts. The button keeps finger ids in a set,
  // so both releases find their id and click: two taps with two handlers make four entries.
  touch.begin(1, 0, 0);
  touch.begin(2, 10, 0);
  touch.end(1);
  touch.end(2);
  expect(taps).toEqual(['own', 'found', 'own', 'found']);

  // The box reaches only 25 up from its middle, so letting go at 40 is no tap.
  touch.begin(1, 0, 0);
  touch.end(1, 0, 40);
  touch.begin(1, 0, 0);
  // Shutting the button forgets the finger that is still down, so its release finds no id to
  // delete and clicks nothing. The tap after it is turned away when it begins.
  button.interactable = false;
  touch.end(1);
  tap(0, 0);
  expect(taps).toHaveLength(4);
  // The press had sunk the drawing by 4, and shutting must lift it again. `toBe` tells 0 from -0,
  // so the pivot has to be computed as `0 - by` rather than `-by`.
  expect(button.node.view.pivot.y).toBe(0);
});

test('a button with nothing to do has no colour, but answers; one that is off has neither', () => {
  const taps: boolean[] = [];
  const button = put(director.canvas, 100, 50).addComponent(Button);
  const ground = button.node.addComponent(Sprite);
  button.greyWhenOff = true;
  // Notes the colour at the moment of the click. The press has just run `setGrey(node, false)` by
  // then, so an idle ground is still grey only because `show` sets `isIdle` anew.
  button.clickEvents.push(() => taps.push(ground.grey));
  button.isIdle = true;
  tap(0, 0);
  button.interactable = false;
  tap(0, 0);
  button.interactable = true;
  tap(0, 0);
  button.isIdle = false;
  tap(0, 0);
  // Four taps but three entries: the second one met a shut button. The last finds colour, as the
  // button is neither idle nor off.
  expect(taps).toEqual([true, true, false]);
});

test('what a tap has asked for still answers it when it comes late', () => {
  const busy: boolean[] = [];
  const note = () => busy.push(touch.busy);
  let answers: (() => void)[] = [];
  put(director.canvas, 100, 50).on('touchend', () => {
    // The same function twice, bare and wrapped during the touch. Called after the tap is over,
    // only the wrapped one sees `touch.busy` as true; one wrapped outside a tap sees false, so the
    // wrapping itself isn't what counts.
    answers = [note, touch.answering(note)];
  });
  tap(0, 0);
  for (const answer of [...answers, touch.answering(note)]) answer();
  expect(busy).toEqual([false, true, false]);
});

test('toggles of a group: one is on, a tap on it does nothing, code changes them quietly', () => {
  const told: number[] = [];
  const group = director.canvas.addComponent(ToggleGroup);
  const toggles = [0, 1, 2].map(i => {
    const toggle = put(director.canvas, 50, 50, i * 60).addComponent(Toggle);
    toggle.checkMark = put(toggle.node, 10, 10);
    toggle.checkEvents.push(() => told.push(i));
    return toggle;
  });
  const cell = put(put(director.canvas, 0, 0, 0, 100), 50, 50).addComponent(Toggle);
  // This toggle sits under another parent than the group's node, so it is joined by hand.
  group.join(cell);
  const marks = () => [...toggles, cell].map(t => (t.isChecked ? 1 : 0)).join('');

  toggles[1]!.isChecked = true;
  expect([marks(), told]).toEqual(['0100', []]);
  // The second toggle is on already, so this tap must neither switch it off nor tell anyone; only
  // the tap at 120 adds to `told`.
  tap(60, 0);
  tap(120, 0);
  expect([marks(), told]).toEqual(['0010', [2]]);
  expect(toggles.map(t => t.checkMark!.active)).toEqual([false, false, true]);
  tap(0, 100);
  expect(marks()).toBe('0001');
  group.allowSwitchOff = true;
  tap(0, 100);
  expect(marks()).toBe('0000');
});

test('a slider follows the finger and stays within its ends', () => {
  const slider = put(director.canvas, 200, 20).addComponent(Slider);
  slider.handle = put(slider.node, 40, 40);
  const told: number[] = [];
  slider.slideEvents.push((s: Slider) => told.push(s.progress));
  slider.progress = 0.25;
  // The slider runs from -100 to 100, so a quarter of its 200 is -100 + 50 = -50.
  expect(slider.handle.x).toBe(-50);
  // At y 18 the finger misses the slider's own box, which ends at 10, but hits the handle, which
  // reaches to 20. Once begun, the slide goes on though y 60 is outside both: x 50 gives 150 / 200
  // = 0.75, and x 500 is held at 1.
  touch.begin(1, -50, 18);
  touch.move(1, 50, 60);
  touch.move(1, 500, 60);
  touch.end(1);
  expect(told).toEqual([0.75, 1]);
});

test('progress by width keeps the left edge', () => {
  const bar = put(director.canvas, 200, 20, 10).addComponent(ProgressBar);
  bar.byWidth = true;
  // The left edge is at 10 - 100 = -90 and must stay there: half the width puts the middle at -90
  // + 50 = -40. Too large a value counts as full, NaN as empty. Going from 100 back to 200 shows
  // that the full width isn't read from the narrowed node.
  for (const [progress, width, x] of [
    [0.5, 100, -40],
    [7, 200, 10],
    [Number.NaN, 0, -90],
  ] as const) {
    bar.progress = progress;
    expect([bar.node.width, bar.node.x]).toEqual([width, x]);
  }
});

// Expected are x, y, width and height in a parent of 600 by 400. With top 10, y is 200 - 10 - 25 =
// 165; a bottom of 10% is 40, so y is -200 + 40 + 25 = -135. Two opposite edges stretch the child:
// 600 - 20 - 30 = 550, its middle at -5.
test.each<[Record<string, Margin>, number[]]>([
  [{ top: 10 }, [0, 165, 100, 50]],
  [{ bottom: '10%', right: 0 }, [250, -135, 100, 50]],
  [{ left: 20, right: 30, centerY: -5 }, [-5, -5, 550, 50]],
  [{ left: 0, right: 0, top: 0, bottom: 0 }, [0, 0, 600, 400]],
])('aligned by %o', (edges, expected) => {
  const parent = put(director.canvas, 300, 200);
  const child = put(parent, 100, 50);
  Object.assign(child.addComponent(Widget), edges);
  // The size changes after the edges are set and no step follows, so the widget has to answer the
  // change itself.
  parent.setSize(600, 400);
  expect([child.x, child.y, child.width, child.height]).toEqual(expected);
});

test('what is aligned to the canvas follows the window', () => {
  const bar = new Node('', 640, 100);
  bar.addComponent(Widget).top = 0;
  director.canvas.addChild(bar);
  screen.measure(375, 812);
  expect(bar.y).toBeCloseTo(screen.height / 2 - 50);
  screen.measure(640, 1136);
  expect(bar.y).toBe(518);
});

test('a layout follows its children with the next step', () => {
  const node = put(director.canvas, 100, 50);
  const layout = node.addComponent(Layout);
  Object.assign(layout, { resize: true, spacingX: 10, spacingY: 10 });
  layout.padding.left = 20;
  const [a, b, c] = [put(node, 40, 40), put(node, 40, 40), put(node, 60, 40)] as const;
  const places = () => [a, b, c].map(n => n.x - node.left);
  director.run(0.02);
  // 20 padding + 40 + 10 + 40 + 10 + 60 = 180. The places are middles measured from the left edge,
  // so the first is 20 + 20 = 40.
  expect([node.width, ...places()]).toEqual([180, 40, 90, 150]);
  b.active = false;
  c.width = 80;
  director.run(0.02);
  // A hidden child takes neither width nor spacing: 20 + 40 + 10 + 80 = 150.
  expect([node.width, a.x - node.left, c.x - node.left]).toEqual([150, 40, 110]);
  a.siblingIndex = 2;
  director.run(0.02);
  expect(c.x).toBeLessThan(a.x);

  Object.assign(layout, { type: 'grid' });
  b.active = true;
  layout.updateNow();
  // The order is now b, c, a, and a falls into a second row: 40 + 10 + 40 = 90. The rows' middles
  // are 45 - 20 = 25 and 50 below that.
  expect(node.height).toBe(90);
  expect([b.y, c.y, a.y]).toEqual([25, 25, -25]);
});

test('what a step brings is laid out when it ends, rows within rows too', () => {
  class Filled extends Component {
    start(): void {
      this.node.width = 100;
    }
  }
  const row = (parent: Node) => {
    const node = put(parent, 0, 40);
    node.addComponent(Layout).resize = true;
    return node;
  };
  const outer = row(new Node());
  const leaf = put(row(row(outer)), 20, 40);
  leaf.addComponent(Filled);
  const last = put(outer, 30, 40);
  // The rows join the scene in the middle of a step, and the leaf widens itself in `start`. A
  // single step must still carry its 100 through both inner rows to the outer one: 100 + 30 = 130,
  // with the last child's middle at 115.
  director.events.on('step', () => void director.canvas.addChild(outer), {}, true);
  director.step();
  expect([outer.width, last.x - outer.left]).toEqual([130, 115]);
  leaf.width = 60;
  director.step();
  expect([outer.width, last.x - outer.left]).toEqual([90, 75]);
});

test('catchers keep touches from what is behind or let them through; a hole opens a layer', () => {
  const log: string[] = [];
  const say = (name: string) => (node: Node) => node.on('touchend', () => log.push(name));
  const under = put(director.canvas, 400, 400);
  say('under')(under);
  const catcher = put(director.canvas, 200, 200).addComponent(Catcher);
  say('catcher')(catcher.node);
  tap(0, 0);
  catcher.swallow = false;
  tap(0, 0);
  // The catcher's own listener hears both taps, as stopping a touch only keeps it from what lies
  // behind.
  expect(log).toEqual(['catcher', 'catcher', 'under']);

  const layer = put(director.canvas, 600, 600).addComponent(HoleLayer);
  // The hole moves away from the middle, so the layer catches the tap at 0. At 100 both nodes
  // below hear it, which adds two entries.
  layer.hole.setPosition(100, 0);
  tap(0, 0);
  expect(log).toHaveLength(3);
  tap(100, 0);
  expect(log).toHaveLength(5);
});

test('a text field: limits, and text set while it tells of a change', () => {
  const box = put(director.canvas, 300, 50).addComponent(EditBox);
  const log: string[] = [];
  box.maxLength = 4;
  box.beganEvents.push(() => log.push('began'));
  box.endedEvents.push(() => log.push('ended'));
  // Changes the text from within its own change event. The nested `type` must not tell again, or
  // the handler would call itself.
  box.changedEvents.push((text: string, field: EditBox) => {
    log.push(text);
    field.string = text.replace('x', '');
    field.type(`${field.string}!`);
  });
  box.string = 'code';
  // Phones open their keyboard only within the touch itself
  touch.isShut = () => true;
  tap(0, 0);
  touch.isShut = undefined;
  // The limit counts whole characters, so the emoji is one and 'a😀bc' remains. After 'ax' the
  // handler sets 'a' and types 'a!', which stays without being told.
  box.type('a😀bcde');
  box.type('ax');
  expect(box.string).toBe('a!');
  director.run(0.1);
  expect(box.isFocused()).toBe(true);
  put(director.canvas, 600, 600).addComponent(Catcher);
  director.run(0.1);
  expect(log, 'a panel comes to lie over it').toEqual(['began', 'a😀bc', 'ax', 'ended']);
});

test('a long text fills a field for several lines from the top on', () => {
  const box = put(director.canvas, 300, 200).addComponent(EditBox);
  box.maxLength = 60;
  box.string = '每天捐献，周日一起打公会战。'.repeat(3);
  const [text] = box.node.children;
  const [top, line] = [() => text!.y + (1 - text!.anchorY) * text!.height, text!.height];
  // One line is centred over the whole height of 200. With several lines the text hangs 12 below
  // the top, at 88, and has 300 - 24 = 276 for its width.
  expect([top(), line]).toEqual([100, 200]);
  box.multiline = true;
  expect([top(), text!.width]).toEqual([88, 276]);
  expect(text!.height).toBeLessThan(176);
  const { fontSize } = text!.getComponent(Label)!;
  box.string = '一\n二\n三\n四\n五\n六\n七\n八';
  expect(text!.height).toBeLessThanOrEqual(176);
  box.string = '短';
  // Fitting starts from the field's own font size again, so letters shrunk for eight lines grow
  // back.
  expect(text!.getComponent(Label)!.fontSize).toBe(fontSize);
  box.string = '\n'.repeat(9);
  box.focus();
  text!.destroy();
  expect(() => box.node.destroy(), 'closed while it is written in').not.toThrow();
});

test("the page's input keeps the caret and half-made characters, whatever becomes of the text", async () => {
  const writes: string[] = [];
  class Input extends EventTarget {
    style = {};
    selectionEnd = 0;
    private text = '';
    get value() {
      return this.text;
    }
    set value(text: string) {
      // Only writes by code pass here; `write` below changes the text directly, as a player would.
      // `writes` thus shows when the field touched the input.
      writes.push(text);
      this.text = text;
      this.selectionEnd = text.length;
    }
    setSelectionRange(_: number, to: number) {
      this.selectionEnd = to;
    }
    /** The player writes where the caret stands. */
    write(text: string, at = this.text.length, isComposing = false) {
      this.text = this.text.slice(0, at) + text + this.text.slice(at);
      this.selectionEnd = at + text.length;
      this.dispatchEvent(Object.assign(new Event('input'), { isComposing }));
    }
    press(keyCode: number) {
      this.dispatchEvent(Object.assign(new Event('keydown'), { key: 'Enter', keyCode }));
    }
    focus() {}
    remove() {}
    select = vi.fn();
  }
  let input = new Input();
  vi.stubGlobal('window', new EventTarget());
  vi.stubGlobal('HTMLInputElement', Input);
  vi.stubGlobal('document', {
    createElement() {
      input = new Input();
      return input;
    },
  });
  const page = {
    style: {},
    parentElement: { append() {} },
    // What stands beside it in the page pushes the canvas up
    getBoundingClientRect: () => ({ left: 0, top: 'position' in input.style ? 0 : -10 }),
  };
  const stop = listenTo(Object.assign(new EventTarget(), page) as unknown as HTMLElement);
  const box = put(director.canvas, 300, 50).addComponent(EditBox);
  box.maxLength = 6;
  box.focus();
  expect(input.style, 'it lies over the field').toMatchObject({ top: `${screen.height / 2 - 25}px` });
  // Sets the texts one after another and waits for the microtask in which the field tells the
  // input, then hands over and clears what was written.
  const write = async (...texts: string[]) => {
    for (const text of texts) box.string = text;
    await Promise.resolve();
    return writes.splice(0);
  };
  await write();
  input.write('你好');
  // Emptied and refilled with the same text, the input isn't touched; of two different texts only
  // the last one arrives.
  expect([await write('', '你好'), await write('你', '')]).toEqual([[], ['']]);
  input.write('一二三四五六七');
  expect(await write()).toEqual(['一二三四五六']);
  // The input holds eight characters with the caret at 5. The three after the caret are kept,
  // leaving room for three before it, so the new ones are dropped. The caret goes to 6 - 8 + 5 =
  // 3.
  input.write('七八', 3);
  expect([await write(), input.selectionEnd]).toEqual([['一二三四五六'], 3]);

  await write('在吗');
  input.dispatchEvent(new Event('compositionstart'));
  input.write('n', 2, true);
  box.whenComposed(() => {
    box.string = box.string.replace('在吗', '');
  });
  expect([box.string, await write()], 'while characters are put together').toEqual(['在吗', []]);
  input.dispatchEvent(new Event('compositionend'));
  expect([box.string, await write()]).toEqual(['n', ['n']]);

  const log: string[] = [];
  box.returnEvents.push(() => log.push('sent'));
  input.press(229);
  expect(log, 'the key that ends a composition').toEqual([]);
  input.press(13);
  expect([log, box.isFocused()]).toEqual([['sent'], false]);

  expect(input.select).not.toHaveBeenCalled();
  box.keyboard = 'numeric';
  box.focus();
  expect(input.select, 'an amount is written anew').toHaveBeenCalled();

  input.dispatchEvent(new Event('compositionstart'));
  input.write('12');
  box.whenComposed(() => {
    box.string = '2';
  });
  // The first event runs the waiting call, which sets '2', but the input still holds 'n12' as its
  // microtask hasn't run. The blur must not read that old text back; it doesn't, because it equals
  // what was last agreed on.
  for (const end of ['compositionend', 'blur']) input.dispatchEvent(new Event(end));
  expect(box.string, 'a tap beside the field ends both at once').toBe('2');
  stop();
  vi.unstubAllGlobals();
});

test('what follows the box of a node also follows its anchor', () => {
  const node = put(director.canvas, 200, 100);
  node.addComponent(Mask);
  const text = put(director.canvas, 200, 100).addComponent(EditBox).node;
  for (const box of [node, text]) box.setAnchor(1, 0);
  const { x, y } = (node.view.mask as Container).position;
  // The box now spans -200 to 0 across and 0 to 100 upwards. Pixi counts y downwards, so the
  // mask's top left corner is at -100.
  expect([x, y]).toEqual([-200, -100]);
  expect(text.children.map(({ x, y }) => [x, y])).toEqual([
    [-188, 50],
    [-188, 50],
  ]);
});

test('scrolling: pull over the edge, come back, glide on, stop at the end', () => {
  const view = put(director.canvas, 100, 300).addComponent(ScrollView);
  view.content.height = 1300;
  const log: ScrollEvent[] = [];
  view.scrollEvents.push((_: ScrollView, event: ScrollEvent) => {
    if (event !== 'scrolling') log.push(event);
  });
  const offset = () => Math.round(view.getScrollOffset().y);
  const pull = (dy: number, steps: number) => {
    touch.begin(1, 0, 0);
    for (let i = 1; i <= steps; i++) {
      touch.move(1, 0, (dy * i) / steps);
      director.step();
    }
  };
  pull(-100, 10);
  // Past the edge the list follows at half the finger's way: 100 pulled, 50 moved.
  expect(offset()).toBe(-50);
  touch.end(1);
  director.run(2);
  // Adding 0 turns a rounded -0 into 0, which `toBe` would otherwise refuse.
  expect(offset() + 0).toBe(0);
  expect(log).toEqual(['began', 'start', 'ended']);

  pull(100, 5);
  touch.end(1);
  const atRelease = offset();
  director.run(3);
  const glided = offset();
  expect(atRelease).toBe(100);
  expect(glided).toBeGreaterThan(250);
  expect(view.isScrolling()).toBe(false);

  // A finger that rests before it lets go throws nothing.
  pull(100, 5);
  director.run(0.2);
  touch.end(1);
  director.run(1);
  expect(offset()).toBe(glided + 100);

  for (let i = 0; i < 3; i++) {
    pull(280, 3);
    touch.end(1);
  }
  director.run(3);
  // The content is 1300 high in a view of 300, so 1000 is the furthest offset, though the pulls
  // add up to more.
  expect(offset()).toBe(1000);

  view.scrollToTop(0.5);
  director.run(0.25);
  expect(offset()).toBeGreaterThan(0);
  // Hidden halfway, the list must be at its goal at once instead of staying between.
  view.node.active = false;
  expect(offset() + 0).toBe(0);
  view.node.active = true;

  log.length = 0;
  view.inertia = view.elastic = false;
  pull(-100, 5);
  expect(offset() + 0).toBe(0);
  touch.end(1);
  touch.wheel(0, 0, 0, 120);
  expect(offset()).toBe(120);
  expect(log.slice(-2)).toEqual(['began', 'ended']);
});

test('a touch brings a list that is led somewhere to its end; one that was thrown, or comes back, stops', () => {
  const view = put(director.canvas, 100, 300).addComponent(ScrollView);
  view.content.height = 1300;
  const taps = vi.fn();
  put(view.content, 100, 1300, 0, -650).on('touchend', taps);
  const log: ScrollEvent[] = [];
  view.scrollEvents.push((_: ScrollView, event: ScrollEvent) => log.push(event));
  const offset = () => Math.round(view.getScrollOffset().y);
  // Reads the offset while the finger is down, before its release can change anything.
  const touched = () => {
    touch.begin(1, 0, 0);
    const at = offset();
    touch.end(1);
    return at;
  };
  view.scrollToOffset({ y: 700 }, 0.5);
  director.run(0.1);
  // The touch jumps to the goal of 700 and is used up by that: the node in the content hears no
  // tap.
  expect([touched(), log.at(-1), taps.mock.calls.length]).toEqual([700, 'ended', 0]);
  // Before it has moved at all
  view.scrollToOffset({ y: 100 }, 0.5);
  expect([touched(), taps.mock.calls.length]).toEqual([100, 0]);

  const pull = (dy: number) => {
    touch.begin(1, 0, 0);
    for (let i = 1; i <= 5; i++) {
      touch.move(1, 0, (dy * i) / 5);
      director.step();
    }
    touch.end(1);
    director.run(0.1);
  };
  pull(100);
  const thrown = offset();
  expect(touched()).toBe(thrown);
  view.scrollToTop();
  pull(-200);
  const back = offset();
  // Still below 0, so the touch held the list on its way back rather than sending it to the edge.
  expect([touched(), back < 0]).toEqual([back, true]);
});
