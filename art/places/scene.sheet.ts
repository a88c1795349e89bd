/*
 * Builds two road scenes for the board, each a backdrop with five figures standing on it. A
 * figure's index in the list picks its place and its direction, and figures added later cover
 * earlier ones.
 */
import { Container, Sprite } from 'pixi.js';
import { figures } from '../figures';
import type { Sheet } from '../gallery/board';
import { pictures } from '../index';
import './index';

/** Heroes and foes on the road, as the city shows them. */
const sheet: Sheet = board => {
  for (const [map, actors] of [
    [10001, [1, 3, 2, 104, 105]],
    [10008, [17, 14, 22, 111, 114]],
  ] as const) {
    const scene = new Container();
    const back = new Sprite(pictures.picture(`fight/field/${map}`)!.texture);
    back.position.set(-40, -132);
    scene.addChild(back);
    const places = [
      [130, 800],
      [100, 960],
      [230, 890],
      [470, 720],
      [540, 840],
    ] as const;
    // From index 3 on the negative x scale mirrors a figure, so the two groups face each other. A
    // sixth actor would have no place and throw.
    actors.forEach((id, i) => {
      const { view } = figures.figure(`fight/spine/${id}`)!;
      view.position.set(...places[i]!);
      view.scale.set(i > 2 ? -0.8 : 0.8, 0.8);
      scene.addChild(view);
    });
    const frame = new Container();
    frame.addChild(scene);
    board.add(frame, 590, 1136);
  }
};
export default sheet;
