import { Container } from 'pixi.js';
import { figures } from './index';

/** A figure frozen at a moment of a clip, for contact sheets. */
export function still(path: string, scale: number, clip = 'idle', time = 0): Container {
  const box = new Container();
  const figure = figures.figure(path);
  if (!figure) return box;
  figure.play(clip, false);
  for (let left = time; left > 0; left -= 1 / 60) figure.update(Math.min(left, 1 / 60));
  figure.view.scale.set(scale);
  figure.view.position.set(85 * scale, 228 * scale);
  box.addChild(figure.view);
  return box;
}
