/*
 * Puts pictures on a board for viewing, captioned with their names: first the panels, then four
 * plots, then single frames of one atlas. The bare import runs './index' for its side effects
 * alone.
 */
import type { Sheet } from '../gallery/board';
import { pictures } from '../index';
import './index';
import { panels } from './panels';

const sheet: Sheet = board => {
  // A panel 900 wide is shown 300 wide; at 640 or less the condition is false, and spreading false
  // adds no size at all.
  for (const [name, { width, height }] of Object.entries(panels))
    board.put(pictures.picture(`plot/${name}`), {
      caption: name,
      ...(width > 640 && { width: width / 3, height: height / 3 }),
    });
  for (const name of ['page', 'folk_200x90_135', 'shade_160x80_0', 'shout_220x110_0'])
    board.put(pictures.picture(`plot/${name}`), {
      caption: name,
      ...(name === 'page' && { width: 240, height: 466 }),
    });
  for (const frame of [
    'hand_point',
    'hand_flame_1',
    'hand_flame_2',
    'hand_ring',
    'start_normal',
    'start_selected',
  ])
    board.put(pictures.frame('tavrin_mainCity', frame), { caption: frame });
};
export default sheet;
