/*
 * Measures how long scripts need to build, change and draw texts, and gives the results as rows.
 * The helpers share one stage, the current panel, the labels in it and a turn number that makes
 * the texts differ from run to run. Clearing swaps the panel and draws the empty stage, so that
 * this work falls outside the measured time. Filling leaves its labels behind, and the later
 * measurements of changes write into them.
 */
import { Container, type Renderer, Text } from 'pixi.js';
import { Node } from '../node';
import { families } from './families';
import { glyphs } from './glyphs';
import { Label } from './label';
import { RichText } from './richText';
import './glyphPipe';

export interface BenchRow {
  name: string;
  value: number;
  unit: string;
}

const LABELS = 124;
const WORDS = ['攻击', '物防', '生命', '等级', '战力', '领取', '前往', '强化', '精炼', '云中行者'];

/** The quickest of several runs, in which nothing else kept the machine, in milliseconds; `before` isn't counted. */
function time(run: () => void, before: () => void = () => {}, runs = 15): number {
  let least = Number.POSITIVE_INFINITY;
  for (let i = 0; i < runs; i++) {
    before();
    const begun = performance.now();
    run();
    least = Math.min(least, performance.now() - begun);
  }
  return least;
}

/** Script time of texts, drawn by the given renderer; the library's own texts stand beside ours. */
export async function benchText(renderer: Renderer): Promise<BenchRow[]> {
  const stage = new Container();
  let panel = new Node('panel');
  let labels: Label[] = [];
  let turn = 0;
  // The number has four digits, from 1000 to 9999, so texts stay about equally long. With turn 0,
  // label 1 gets 1000 + 7919 = 8919 and label 2 gets 1000 + 15838 % 9000 = 7838; the next turn
  // adds one to each, and 9999 goes back to 1000.
  const words = (i: number) => `${WORDS[i % WORDS.length]}：${1000 + ((i * 7919 + turn) % 9000)}`;
  const clear = () => {
    panel.destroy();
    panel = new Node('panel');
    stage.addChild(panel.view);
    renderer.render(stage);
    turn++;
  };
  const fill = () => {
    labels = [];
    for (let i = 0; i < LABELS; i++) {
      const node = new Node('label');
      const label = node.addComponent(Label);
      label.fontSize = 22;
      label.outline = { color: 0x280f0f, width: 2 };
      label.string = words(i);
      node.setPosition((i % 4) * 150, i * 9);
      panel.addChild(node);
      labels.push(label);
    }
    renderer.render(stage);
  };
  const fillRich = () => {
    for (let i = 0; i < LABELS; i++) {
      const node = new Node('rich');
      node.addComponent(RichText).string = `<color=#e7e5dd>${WORDS[i % 9]}</c><color=#64ed88>${i + turn}</c>`;
      panel.addChild(node);
    }
    renderer.render(stage);
  };
  const change = (count: number) => () => {
    // Without a new turn the labels would be given the texts they already have.
    turn++;
    for (let i = 0; i < count; i++) labels[i]!.string = words(i);
    renderer.render(stage);
  };
  /** Somebody writes in the chat what nobody has written before. */
  let rare = 0x5000;
  const news = () => {
    // The count runs on between runs: 15 runs of 12 take 180 different characters, so no run meets
    // those of an earlier one.
    labels[0]!.string = String.fromCharCode(...Array.from({ length: 12 }, () => rare++));
    renderer.render(stage);
  };
  const library = () => {
    const style = {
      fontSize: 22,
      fontFamily: families('text'),
      fill: 0xffffff,
      stroke: { color: 0x280f0f, width: 4 },
    };
    for (let i = 0; i < LABELS; i++) panel.view.addChild(new Text({ text: words(i), style }));
    renderer.render(stage);
  };

  // The first panel was never on the stage; this puts one there before anything is measured.
  clear();
  // The rows are measured in the order they stand in. The first has to come before other labels
  // have drawn the same characters, and the changes need the labels of the last filling, whose
  // panel the rich texts' clearing destroys.
  const rows = [
    { name: 'first labels, with their characters drawn', value: time(fill, undefined, 1), unit: 'ms' },
    { name: `${LABELS} fresh labels`, value: time(fill, clear), unit: 'ms' },
    { name: 'one label changed', value: time(change(1)), unit: 'ms' },
    { name: 'a label with 12 new characters (aim 3)', value: time(news), unit: 'ms' },
    { name: `${LABELS} labels changed`, value: time(change(LABELS)), unit: 'ms' },
    { name: 'the same picture drawn again', value: time(() => renderer.render(stage)), unit: 'ms' },
    { name: `${LABELS} fresh rich texts`, value: time(fillRich, clear), unit: 'ms' },
    { name: `${LABELS} of the library's own texts`, value: time(library, clear, 5), unit: 'ms' },
    { name: 'pages of characters', value: glyphs.pageCount, unit: '' },
  ];
  panel.destroy();
  stage.destroy();
  return rows;
}
