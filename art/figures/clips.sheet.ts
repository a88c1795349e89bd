import type { Sheet } from '../gallery/board';
import { figures } from './index';
import { still } from './still';

/** One hero for each way to fight, in every clip at several moments. */
const sheet: Sheet = board => {
  for (const id of [1, 9, 6, 3, 16, 8, 20]) {
    board.heading(`${id}`);
    for (const clip of figures.figure('fight/spine/1')!.clips)
      for (const time of clip === 'attack' || clip === 'skill'
        ? [0.12, 0.22, 0.3, 0.38, 0.46, 0.56]
        : [0.08, 0.2, 0.32])
        board.add(still(`fight/spine/${id}`, 0.5, clip, time), 112, 140, `${clip} ${time}`);
  }
};
export default sheet;
