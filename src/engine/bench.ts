import { Container, Sprite as Drawing, type Renderer, updateRenderGroupTransforms } from 'pixi.js';
import { forever, moveBy, sequence } from './actions';
import { director } from './director';
import { Figure, makeFigure } from './figure';
import { Node } from './node';
import { frame } from './pictures';
import { Prefab, type Tree, tree } from './prefab';
import { actions } from './running';
import { Sprite } from './sprite';
import { Label } from './text';

interface BenchRow {
  name: string;
  value: number;
  unit: string;
}

const SPRITES = 500;
const LABELS = 150;
const FIGURES = 20;
const STEPS = 200;
const ROUNDS = 40;
const place = (i: number) => [((i * 37) % 600) - 300, ((i * 91) % 1000) - 500] as const;

/** Milliseconds a step of each: the quickest of many rounds, run in turns, in which nothing else kept the machine. */
function compare(ours: () => void, plain: () => void): [number, number] {
  const least: [number, number] = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];
  for (let round = 0; round < ROUNDS; round++) {
    [ours, plain].forEach((run, which) => {
      const begun = performance.now();
      for (let i = 0; i < STEPS; i++) run();
      least[which] = Math.min(least[which]!, (performance.now() - begun) / STEPS);
    });
  }
  return least;
}

/** The layer's own cost: one picture through nodes and actions, and the same made with the renderer alone. */
function benchScene(): BenchRow[] {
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
    node.runAction(forever(sequence(moveBy(1, 100, 20), moveBy(1, -100, -20))));
    root.addChild(node);
  }
  const before = director.scene;
  director.setScene(root);
  const stage = new Container({ isRenderGroup: true });
  stage.addChild(before.view);

  const plain = new Container({ isRenderGroup: true });
  const star = frame('ui', 'star')!.texture;
  for (let i = 0; i < SPRITES + LABELS; i++) {
    const sprite = new Drawing(star);
    sprite.position.set(...place(i));
    plain.addChild(sprite);
  }
  const figures = Array.from({ length: FIGURES }, (_, i) => {
    const made = makeFigure(`fight/spine/${(i % 24) + 1}`)!;
    made.play('idle', true);
    plain.addChild(made.view);
    return made;
  });
  let time = 0;
  const [ours, alone] = compare(
    () => {
      director.step();
      updateRenderGroupTransforms(stage.renderGroup, true);
    },
    () => {
      time += 1 / 60;
      const share = time % 2 < 1 ? time % 1 : 1 - (time % 1);
      figures.forEach((figure, i) => {
        const [x, y] = place(i * 3);
        figure.view.position.set(x + 100 * share, y + 20 * share);
        figure.update(1 / 60);
      });
      updateRenderGroupTransforms(plain.renderGroup, true);
    },
  );
  actions.stopAll(root);
  return [
    { name: '500 sprites, 150 labels, 20 figures: a step', value: ours, unit: 'ms' },
    { name: 'the same by the renderer alone', value: alone, unit: 'ms' },
    { name: 'ratio (aim 1.15)', value: ours / alone, unit: '' },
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
  const panel = new Prefab(undefined, tree('', {}, [], Array.from({ length: 20 }, row)));
  const stage = new Container();
  stage.position.set(320, 568);
  stage.addChild(director.scene.view);
  const times: number[] = [];
  const scripts: number[] = [];
  for (let i = 0; i < 12; i++) {
    const begun = performance.now();
    const node = panel.instantiate();
    director.canvas.addChild(node);
    director.step();
    scripts.push(performance.now() - begun);
    renderer.render(stage);
    times.push(performance.now() - begun);
    node.destroy();
  }
  const middle = (list: number[]) => list.slice(1).sort((a, b) => a - b)[Math.floor(list.length / 2)]!;
  return [
    { name: '300 nodes opened and drawn, first time', value: times[0]!, unit: 'ms' },
    { name: '300 nodes opened and drawn, later (aim under 16)', value: middle(times), unit: 'ms' },
    { name: 'of that without the drawing', value: middle(scripts), unit: 'ms' },
  ];
}

export async function benchEngine(renderer: Renderer): Promise<BenchRow[]> {
  return [...benchPrefab(renderer), ...benchScene()];
}
