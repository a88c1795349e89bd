/*
 * Lays out stills of the effects for the gallery, each stopped at four fractions of its length,
 * then three larger figures stopped at half a second.
 */
import { Container } from 'pixi.js';
import { figures } from '../figures';
import type { Sheet } from '../gallery/board';
import { effects } from './effects';

const sheet: Sheet = board => {
  const put = (name: string, time: number, scale = 0.62, width = 118, height = 112) => {
    const figure = figures.figure(`vfx/${name}`)!;
    figure.play('play', false);
    // Steps never exceed 1/60 s, and the last takes just the remainder, so the still stops at the
    // asked time.
    for (let left = time; left > 0; left -= 1 / 60) figure.update(Math.min(left, 1 / 60));
    figure.view.scale.set(scale);
    figure.view.position.set(width / 2, height * 0.55);
    const box = new Container();
    box.addChild(figure.view);
    board.add(box, width, height, `${name} ${time.toFixed(2)}`);
  };
  for (const [name, { seconds }] of Object.entries(effects))
    for (const part of [0.16, 0.34, 0.52, 0.76]) put(name, seconds * part);
  board.line();
  for (const name of [
    'effect_zhandoushengli/tx_zhandoushengli',
    'effect_zhandoushengli/tx_zhandoushibai',
    'gongxihuode',
  ])
    put(name, 0.5, 0.9, 390, 260);
};
export default sheet;
