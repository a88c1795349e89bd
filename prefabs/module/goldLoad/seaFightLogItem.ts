/*
 * Lays out one row of the sea fight log: time and text on the left, a dash in the middle and the
 * outcome on the right.
 */
import SeaFightLogItem from '~/contests/goldRoad/SeaFightLogItem';
import { prefab } from '~/engine';
import { button, column, label, skin } from '~/ui/kit';

const WIDTH = 564;
/**
 * The outer column is 10 taller than the card, so stacked rows are 122 high and keep a strip
 * between cards.
 */
const HEIGHT = 112;

/**
 * The result label and the revenge button are both pinned inside the same 140 by 60 slot, so they
 * overlap if shown together.
 */
export default prefab(
  SeaFightLogItem,
  column(
    { w: WIDTH, h: HEIGHT + 10 },
    skin(
      'card',
      { dir: 'row', w: WIDTH, h: HEIGHT, pad: [10, 16], gap: 8, align: 'center' },
      column(
        { grow: 1, gap: 6 },
        label('time', '', { size: 18, color: 0xb9c4e4 }),
        label('text', '', { size: 20, w: 336, h: 30, fit: true }),
      ),
      label('', '——', { size: 18, color: 0xb9c4e4 }),
      column(
        { w: 140, h: 60 },
        label('result', '', { size: 22, align: 'center', at: { left: 0, right: 0, top: 12 } }),
        button('@revengeButton', '我要复仇', 'revenge', {
          look: 'Red',
          w: 140,
          size: 22,
          at: { left: 0, top: 0 },
        }),
      ),
    ),
  ),
);
