/*
 * Measures what a battle's steps cost and sets it against the cost of moving the same picture
 * without the game. A battle is first played with a watcher that films each step, and then the
 * battle and its film are timed in turn, several times over. Both timings add their milliseconds
 * to an array by step index, so the film must hold one entry for each step played.
 */
import { Container, Sprite as Drawing, type Renderer, Texture, updateRenderGroupTransforms } from 'pixi.js';
import modelData from '~/data/modelData';
import { Digits, director, Figure, makeFigure, type Node, Sprite, seeded, useRandom } from '~/engine';
import { recipes } from '../../world/accounts/recipes';
import { fight, sideOf } from '../../world/battle';
import { emptyPlayer } from '../../world/player';
import { tables } from '../../world/tables';
import { beginBattle } from './testing';

interface BenchRow {
  name: string;
  value: number;
  unit: string;
}

const STEP = 1 / 60;
const RUNS = 6;

/** What is seen of one node in one step. */
interface Seen {
  node: Node;
  x: number;
  y: number;
  /** A figure and its clip; otherwise so many plain sprites. */
  path?: string;
  clip?: string;
  sprites: number;
}

function look(node: Node, seen: Seen[]): void {
  if (!node.active) return;
  const figure = node.getComponent(Figure);
  // Digits count one sprite per character, and the Sprite is asked only where there are no Digits.
  // Zero sprites without a figure means that the node isn't filmed, though its children still are.
  const sprites = node.getComponent(Digits)?.text.length ?? (node.getComponent(Sprite)?.shown ? 1 : 0);
  if (figure || sprites) {
    const { x, y } = node.toWorld();
    seen.push({ node, x, y, path: figure?.path, clip: figure?.clip, sprites });
  }
  for (const child of node.children) look(child, seen);
}

/** Five heroes and a pet on either side. */
function makeRecord() {
  const me = emptyPlayer('bench', 1, 1, 0);
  recipes.max!(me);
  const side = { ...sideOf(me), petId: 11 };
  const times: number[] = [];
  for (let seed = 0; seed < 40; seed++) {
    const begun = performance.now();
    fight(3, sideOf(me), side, seed);
    times.push(performance.now() - begun);
  }
  return { record: fight(3, side, side, 3), making: percentile(times, 0.95) };
}

/**
 * Takes the nearest rank from a sorted copy: of 40 times with a share of 0.95 it is index 38 - 1 =
 * 37, the 38th smallest. The list must not be empty.
 */
const percentile = (times: readonly number[], share: number): number =>
  [...times].sort((a, b) => a - b)[Math.ceil(share * times.length) - 1]!;

/** The steps of one battle; `watch` looks at each when its time has been taken. */
function play(
  record: ReturnType<typeof makeRecord>['record'],
  times: number[],
  watch?: (seen: Seen[]) => void,
) {
  // Each run starts from the same seed, so that step i of one run can be added to step i of the
  // next.
  useRandom(seeded(1));
  const battle = beginBattle(record);
  // Steps before the first round are played but not timed or filmed.
  while (!battle.context.curRoundIndex) director.step();
  const stage = new Container({ isRenderGroup: true });
  // The scene hangs under a render group of its own, so its transforms can be updated and timed
  // without drawing a frame.
  stage.addChild(director.scene.view);
  for (let i = 0; battle.context.curRoundIndex < record.roundList!.length; i++) {
    const begun = performance.now();
    director.step();
    updateRenderGroupTransforms(stage.renderGroup, true);
    // Adds to what earlier runs left at this index; after six runs the entry is the sum of six
    // steps.
    times[i] = (times[i] ?? 0) + performance.now() - begun;
    if (!watch) continue;
    const seen: Seen[] = [];
    look(director.scene, seen);
    watch(seen);
  }
  battle.scene.onFightOverHandler();
  useRandom();
}

/** The same picture without nodes, actions and rules: plain drawings are put where the battle had them. */
function replay(film: readonly Seen[][], times: number[]): void {
  const stage = new Container({ isRenderGroup: true });
  type Shown = { view: Container; figure?: ReturnType<typeof makeFigure>; clip?: string };
  const shown = new Map<Node, Shown>();
  film.forEach((seen, i) => {
    const begun = performance.now();
    // Begins with every node drawn so far. Those seen in this step are struck off, and what
    // remains has left the picture and is destroyed below.
    const left = new Set(shown.keys());
    for (const { node, x, y, path, clip, sprites } of seen) {
      left.delete(node);
      let one = shown.get(node);
      if (!one) {
        const figure = path ? makeFigure(path) : undefined;
        one = { view: figure?.view ?? new Container(), figure };
        for (let n = 0; n < sprites; n++) one.view.addChild(new Drawing(Texture.WHITE));
        stage.addChild(one.view);
        shown.set(node, one);
      }
      // The nodes' y axis points up and Pixi's points down.
      one.view.position.set(x, -y);
      // A clip is started only when it differs from the last one; otherwise each step would begin
      // it anew.
      if (clip && clip !== one.clip) one.figure?.play(clip, clip === 'idle' || clip === 'run');
      one.clip = clip;
      one.figure?.update(STEP);
    }
    for (const node of left) {
      const gone = shown.get(node)!;
      if (gone.figure) gone.figure.destroy();
      else gone.view.destroy({ children: true });
      shown.delete(node);
    }
    updateRenderGroupTransforms(stage.renderGroup, true);
    times[i] = (times[i] ?? 0) + performance.now() - begun;
  });
  stage.destroy({ children: true });
}

export async function benchBattle(_renderer: Renderer): Promise<BenchRow[]> {
  // The client's data gets a copy, so that changes made there can't reach the world's tables.
  modelData.addData(structuredClone(tables));
  const { record, making } = makeRecord();
  const film: Seen[][] = [];
  // The times of this run and of the first replay go into arrays that are thrown away; only the
  // runs in the loop count.
  play(record, [], seen => film.push(seen));
  replay(film, []);
  const ours: number[] = [];
  const plain: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    play(record, ours);
    replay(film, plain);
  }
  // The percentile is taken over sums of all runs, so it is divided by their number to give one
  // step.
  const [step, alone] = [ours, plain].map(times => percentile(times, 0.95) / RUNS) as [number, number];
  return [
    { name: 'battle of 10 heroes and 2 pets: 95 % of the steps under', value: step, unit: 'ms' },
    { name: 'the same picture moved by the renderer alone', value: alone, unit: 'ms' },
    { name: 'ratio', value: step / alone, unit: '' },
    { name: 'record made by the world, 95 % under (aim 20)', value: making, unit: 'ms' },
  ];
}
