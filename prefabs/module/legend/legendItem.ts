/*
 * Lays out one stage of the legend path: a tappable stage in the middle and two sets of stones,
 * `upper[]` and `lower[]`, around it.
 */
import legendItem from '~/contests/legends/legendItem';
import legendStone from '~/contests/legends/legendStone';
import { prefab } from '~/engine';
import { column, digits, row, skin, sprite, tapArea, use } from '~/ui/kit';

const WIDTH = 608;
const HEIGHT = 216;

const stone = prefab(legendStone, column({ w: 132, h: 62 }, sprite('', 'legend/stone')));
/**
 * Stacks a set's stones on one spot, at left (608 - 132) / 2 = 238. Nothing here spreads them out,
 * so their final places must be set on the instances.
 */
const stones = (name: 'upper[]' | 'lower[]', count: number, top: number) =>
  Array.from({ length: count }, () =>
    use<legendItem, legendStone>(name, () => stone, { at: { left: (WIDTH - 132) / 2, top } }),
  );

/**
 * The stage shares the stones' left edge, and `z` 2 keeps it above them. Its parts are centred by
 * hand on 132: the picture, for instance, is 14 + 104 + 14.
 */
export default prefab(
  legendItem,
  column(
    { w: WIDTH, h: HEIGHT },
    ...stones('upper[]', 3, 12),
    ...stones('lower[]', 4, 136),
    tapArea(
      '@stage',
      'choose',
      { w: 132, h: 170, at: { left: (WIDTH - 132) / 2, top: 26 }, z: 2, pressed: 0.96 },
      skin('selected', { name: 'chosen', at: { left: 4, top: 20 }, w: 124, h: 146 }),
      sprite('picture', 'legend/place_0', { w: 104, h: 96, at: { left: 14, top: 34 } }),
      digits('number', 'tavrin_legend', 'legend_checkpoint_num-', '', {
        align: 'center',
        scale: 0.8,
        at: { left: 66, top: 144 },
      }),
      row(
        { at: { left: 0, right: 0, top: 24 }, h: 28, gap: 2, justify: 'center' },
        [0, 1, 2].map(() => sprite<legendItem>('stars[]', 'ui:star')),
      ),
      skin('lock', { name: 'locked', at: { left: 46, top: 62 } }),
      sprite('@arrow', 'sign/fight', { w: 48, h: 48, at: { left: 42, top: -22 } }),
    ),
  ),
);
