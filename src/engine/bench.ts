/*
 * Times the engine on two loads and answers rows of figures. The panel comes first, on the scene
 * that already stands, because the second load puts its own crowded scene in place and would weigh
 * on it. The panel is timed by hand around one step and one drawing; the crowd is left to
 * `compareFrames`, which gives the two times that the ratio is made of.
 */
import { Container, type Renderer } from 'pixi.js';
import { forever, moveBy, sequence } from './actions';
import { director } from './director';
import { Figure } from './figure';
import { compareFrames } from './film';
import { Node } from './node';
import { Prefab, type Tree, tree } from './prefab';
import { actions } from './running';
import { Sprite } from './sprite';
import { Label } from './text';

interface BenchRow {
  name: string;
  value: number;
  unit: string;
}

/**
 * The row name in `benchScene` spells these counts out, so it has to change with them.
 */
const SPRITES = 500;
const LABELS = 150;
const FIGURES = 20;
const FRAMES = 60;
/**
 * Scattered but the same on every run: x from -300 to 299, y from -500 to 499. For 10 it gives 70
 * and 410.
 */
const place = (i: number) => [((i * 37) % 600) - 300, ((i * 91) % 1000) - 500] as const;

/** The layer's own cost. */
function benchScene(renderer: Renderer): BenchRow[] {
  const root = new Node('bench', 640, 1136);
  for (let i = 0; i < SPRITES; i++) {
    const node = new Node('s', 32, 32).setPosition(...place(i));
    node.addComponent(Sprite).setFrame('ui', 'star');
    root.addChild(node);
  }
  for (let i = 0; i < LABELS; i++) {
    const node = new Node('l').setPosition(...place(i + 7));
    node.addComponent(Label).string = `第${i}关`;
    root.addChild(node);
  }
  for (let i = 0; i < FIGURES; i++) {
    const node = new Node('f').setPosition(...place(i * 3));
    node.addComponent(Figure).load(`fight/spine/${(i % 24) + 1}`);
    // The second move undoes the first, so the figures stay near their places however long it
    // runs.
    node.runAction(forever(sequence(moveBy(1, 100, 20), moveBy(1, -100, -20))));
    root.addChild(node);
  }
  director.setScene(root);
  const { ours, alone } = compareFrames(renderer, FRAMES);
  actions.stopAll(root);
  return [
    { name: '500 sprites, 150 labels, 20 figures: a frame', value: ours, unit: 'ms' },
    { name: 'the same by the renderer alone', value: alone, unit: 'ms' },
    { name: 'ratio', value: ours / alone, unit: '' },
  ];
}

/** Opening a panel of 300 nodes, its first drawing included. */
function benchPrefab(renderer: Renderer): BenchRow[] {
  const leaf = (i: number): Tree =>
    tree('', { w: 40, h: 40 }, [
      { type: Sprite, setup: part => (part as Sprite).setFrame('ui', i % 2 ? 'star' : 'card') },
    ]);
  const row = (): Tree =>
    tree(
      '',
      { dir: 'row', gap: 4 },
      [],
      Array.from({ length: 14 }, (_, i) => leaf(i)),
    );
  // 20 rows of 14 leaves, with the rows and the root, make 301 nodes.
  const panel = new Prefab(undefined, tree('', {}, [], Array.from({ length: 20 }, row)));
  const stage = new Container();
  stage.position.set(320, 568);
  // Adding the view here takes it from any parent it had.
  stage.addChild(director.scene.view);
  const times: number[] = [];
  const scripts: number[] = [];
  for (let i = 0; i < 12; i++) {
    const begun = performance.now();
    const node = panel.instantiate();
    director.canvas.addChild(node);
    director.step();
    // Taken before the drawing, from the same start as the full time below.
    scripts.push(performance.now() - begun);
    renderer.render(stage);
    times.push(performance.now() - begun);
    // Outside both times; each round then opens a fresh panel.
    node.destroy();
  }
  // Leaves out the first round, which has a row of its own, and takes place 6 of the eleven sorted
  // rest. `slice` copies, so the list itself keeps its order.
  const middle = (list: number[]) => list.slice(1).sort((a, b) => a - b)[Math.floor(list.length / 2)]!;
  return [
    { name: '300 nodes opened and drawn, first time', value: times[0]!, unit: 'ms' },
    { name: '300 nodes opened and drawn, later (aim under 16)', value: middle(times), unit: 'ms' },
    { name: 'of that without the drawing', value: middle(scripts), unit: 'ms' },
  ];
}

export async function benchEngine(renderer: Renderer): Promise<BenchRow[]> {
  return [...benchPrefab(renderer), ...benchScene(renderer)];
}
