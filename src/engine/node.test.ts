/*
 * Runs small node trees against the one shared director and checks what they do as its clock
 * moves. Probes write their lifecycle calls into a common log, and a test hangs nodes under the
 * canvas, advances time with `step` or `run`, then compares what was logged since the last `take`.
 * Other tests read positions, child order, lookups or step counts directly. A fresh scene before
 * each test keeps nodes from leaking into the next.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { call, delay, moveTo, sequence } from './actions';
import { Component } from './component';
import { director } from './director';
import { isValid, Node } from './node';

let log: string[] = [];

class Probe extends Component {
  label = '';
  onLoad() {
    log.push(`${this.node.name} load`);
  }
  onEnable() {
    log.push(`${this.node.name} on`);
  }
  start() {
    log.push(`${this.node.name} start`);
  }
  update() {
    // Repeated updates of one node in a row leave a single line, so a probe running alone logs the
    // same for one step as for sixty. Two probes taking turns are still logged each time.
    if (log.at(-1) !== `${this.node.name} update`) log.push(`${this.node.name} update`);
  }
  onDisable() {
    log.push(`${this.node.name} off`);
  }
  onDestroy() {
    log.push(`${this.node.name} end`);
  }
}

const probe = (name: string, ...children: Node[]) => {
  const node = new Node(name, 100, 50);
  node.addComponent(Probe);
  for (const child of children) node.addChild(child);
  return node;
};
/**
 * Empties the log as it reads it, so each expectation covers just what happened since the one
 * before.
 */
const take = () => log.splice(0);

beforeEach(() => {
  // Comes before the log is emptied: replacing the scene ends the probes of the last test, and
  // they still write "off" and "end".
  director.setScene(new Node('test'));
  log = [];
});

test('a tree loads and starts in order, sleeps and wakes, and ends once', () => {
  const child = probe('b');
  const root = probe('a', child);
  expect(take()).toEqual([]);
  director.canvas.addChild(root);
  expect(take()).toEqual(['a load', 'a on', 'b load', 'b on']);
  director.step();
  expect(take()).toEqual(['a start', 'b start', 'a update', 'b update']);
  root.active = false;
  expect(take()).toEqual(['a off', 'b off']);
  director.step();
  expect(take()).toEqual([]);
  root.active = true;
  expect(take()).toEqual(['a on', 'b on']);
  root.removeFromParent();
  director.canvas.addChild(root);
  // Moving a loaded tree out and back switches it off and on but doesn't load it again.
  expect(take()).toEqual(['a off', 'b off', 'a on', 'b on']);
  let heard: unknown;
  child.on('destroyed', node => (heard = node));
  root.destroy();
  // Switching off goes from the parent down, ending from the children up, so a parent still exists
  // while its children end.
  expect(take()).toEqual(['a off', 'b off', 'b end', 'a end']);
  expect([heard, isValid(root), isValid(child), director.canvas.children.length]).toEqual([
    child,
    false,
    false,
    0,
  ]);
});

test('what a step attaches has started when it ends, also what was loaded', () => {
  const parent = director.canvas.addChild(new Node('parent'));
  parent.runAction(call(() => void parent.addChild(probe('a'))));
  director.events.on('step', () => void parent.addChild(probe('b')), {}, true);
  director.step();
  // Both start before the step returns, but neither gets an update in it.
  expect(take()).toEqual(['a load', 'a on', 'b load', 'b on', 'a start', 'b start']);
});

test('a child that is switched off loads when it is switched on', () => {
  const child = probe('b');
  child.active = false;
  director.canvas.addChild(probe('a', child));
  director.step();
  expect(take().filter(line => line.startsWith('b'))).toEqual([]);
  child.active = true;
  director.step();
  expect(take().filter(line => line.startsWith('b'))).toEqual(['b load', 'b on', 'b start', 'b update']);
});

test('actions and timers wait while a node is off and go on where they stopped', () => {
  const node = probe('a');
  const c = node.getComponent(Probe)!;
  const ticks: number[] = [];
  node.runAction(
    sequence(
      moveTo(1, 60, 0),
      call(() => ticks.push(-1)),
    ),
  );
  c.schedule(() => ticks.push(node.x), 0.5);
  director.run(1);
  expect([node.x, ticks]).toEqual([0, []]);
  director.canvas.addChild(node);
  director.run(0.5);
  expect(Math.round(node.x)).toBe(30);
  node.active = false;
  director.run(2);
  expect(Math.round(node.x)).toBe(30);
  node.active = true;
  director.run(0.6);
  expect(node.x).toBe(60);
  // The node was active for 0.5 + 0.6 = 1.1 seconds: the timer fired at 0.5 and 1.0, and the
  // finished move added -1. The spare 0.1 absorbs rounding in the steps.
  expect(ticks).toHaveLength(3);
  node.destroy();
  director.run(2);
  expect(ticks).toHaveLength(3);
});

test('a scene ends whole, whatever its components do at their end', () => {
  class Rude extends Component {
    onDestroy() {
      // Destroys a sibling while the scene is itself being taken down, then throws; neither may
      // keep the rest from ending.
      director.canvas.getChildByName('b')?.destroy();
      throw new Error('no');
    }
  }
  const complaint = vi.spyOn(console, 'error').mockImplementation(() => {});
  director.canvas.addChild(new Node('a')).addComponent(Rude);
  const last = director.canvas.addChild(probe('b'));
  director.setScene(new Node('next'));
  expect([last.isValid, director.scene.children.length]).toEqual([false, 1]);
  expect(complaint).toHaveBeenCalledOnce();
  complaint.mockRestore();
});

test('an action may destroy its own node', () => {
  const node = probe('a');
  director.canvas.addChild(node);
  node.runAction(
    sequence(
      delay(0.1),
      call(() => node.destroy()),
      moveTo(1, 5, 5),
    ),
  );
  director.run(1);
  expect(node.isValid).toBe(false);
});

test('children stand in order of z, then of insertion; both can change', () => {
  const root = director.canvas;
  const add = (name: string, z?: number) => root.addChild(new Node(name), z);
  const order = () => {
    const drawn = root.view.children.map(v => root.children.find(c => c.view === v)!.name);
    // The drawn views must stand in the same order as the nodes, whichever way that was changed.
    expect(drawn).toEqual(root.children.map(c => c.name));
    return drawn.join('');
  };
  add('a');
  const b = add('b', 5);
  const c = add('c');
  add('d', 5);
  expect(order()).toBe('acbd');
  c.zIndex = 9;
  expect(order()).toBe('abdc');
  b.zIndex = 0;
  expect(order()).toBe('abdc');
  // An index set by hand wins over z: c goes first although its z of 9 is the highest.
  c.siblingIndex = 0;
  expect(order()).toBe('cabd');
  root.addChild(b);
  expect(order()).toBe('cabd');
});

test('places follow anchors, scale and rotation, with y upwards', () => {
  const parent = new Node('p', 200, 100);
  parent.setPosition(10, 20);
  parent.rotation = 90;
  parent.scale = 2;
  const child = new Node('c', 40, 20);
  child.setPosition(5, 0);
  child.setAnchor(0, 0.5);
  parent.addChild(child);
  director.canvas.addChild(parent);
  const p = child.toWorld(0, 0);
  // The child's (5, 0) doubles to (10, 0), turns clockwise to (0, -10), and lands at (10, 10) from
  // the parent's (10, 20).
  expect([Math.round(p.x), Math.round(p.y)]).toEqual([10, 10]);
  const back = child.toLocal({ x: 10, y: 10 });
  // Adding 0 turns -0 into 0, which `toEqual` tells apart.
  expect([Math.round(back.x) + 0, Math.round(back.y) + 0]).toEqual([0, 0]);
  // The child's width of 40, doubled, now runs downwards from y 10 to -70, so -60 is inside and 20
  // is above it.
  expect(child.contains({ x: 10, y: -60 })).toBe(true);
  expect(child.contains({ x: 10, y: 20 })).toBe(false);
});

test('components are found by class, by name and by the name of a base class', () => {
  class Special extends Probe {}
  const node = new Node('n');
  const made = node.addComponent(Special);
  expect([node.getComponent(Probe), node.getComponent('Special'), node.getComponent('Probe')]).toEqual([
    made,
    made,
    made,
  ]);
  expect(node.getComponent('Other')).toBeUndefined();
});

test('a slow frame catches up at most four steps', () => {
  expect(director.frame(1)).toBe(4);
  // Time beyond the four steps is dropped, not owed: otherwise this short frame would still have
  // steps to make up.
  expect(director.frame(0.002)).toBe(0);
  director.speed = 5;
  expect(director.frame(1 / 60)).toBe(5);
  // The director outlives the test, so its speed is put back by hand.
  director.speed = 1;
});
