/*
 * Lays out a gallery page of still pictures: pets at full and reduced size, beasts, then sample
 * clips, each requested by its path.
 */
import type { Sheet } from '../gallery/board';
import { beasts, pets } from './beasts';
import { still } from './still';

const sheet: Sheet = board => {
  board.heading('Pets');
  for (const { id, key } of pets) board.add(still(`fight/spine/${id}`, 1, 'idle', 0.1), 210, 220, key);
  for (const { id } of pets) board.add(still(`fight/spine/${id}`, 0.4), 90, 94);
  board.heading('Beasts');
  for (const { id, key } of beasts) board.add(still(`fight/spine/${id}`, 1), 230, 240, key);
  board.heading('Clips');
  // Four ids, six clips and two moments give 48 pictures, labelled like "run 0.2".
  for (const id of [201, 204, 205, 206])
    for (const clip of ['run', 'attack', 'skill', 'hit', 'ok', 'die'])
      for (const time of [0.2, 0.32])
        board.add(still(`fight/spine/${id}`, 0.5, clip, time), 112, 130, `${clip} ${time}`);
};
export default sheet;
