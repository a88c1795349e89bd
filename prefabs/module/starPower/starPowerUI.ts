/*
 * Lays out the star power window for `StarPowerUI`: two rows of beads on top, then the chosen bead
 * with its ten stars, its gains, and an area for the next step. The beads are nested prefabs with
 * a class of their own, `StarPowerItem`, and reach the window as `beads[]`. Texts and icons that
 * start empty are filled from outside the layout.
 */
import { prefab } from '~/engine';
import StarPowerItem from '~/heroes/StarPowerItem';
import StarPowerUI from '~/heroes/StarPowerUI';
import { button, column, dot, flow, label, modal, row, skin, sprite, tapArea, use } from '~/ui/kit';
import { attributes } from '~/ui/kit/Attributes';
import { growthStep } from '~/ui/kit/GrowthStep';
import Lang from '~/words/Lang';

/**
 * Inner width shared by the blocks under the title. Six beads of 86 with five gaps of 6 take 546,
 * so a seventh would not fit in a row.
 */
const WIDTH = 548;
/**
 * Split by the layout into rows of 6 and 5; the second row takes whatever remains of this count.
 */
const BEADS = 11;
const LEVELS = 10;
/** More conditions than one bead ever has. */
const CONDITIONS = 4;
/**
 * Edge of the bead icon. The tap area adds 8 in width and 30 in height, giving 86 by 108 and
 * leaving room for the name below.
 */
const SIDE = 78;

/**
 * The level and the lock share the lower right corner of the icon, at tops of 50 and 44. The lock
 * starts hidden.
 */
const bead = prefab(
  StarPowerItem,
  tapArea<StarPowerItem>(
    '',
    'tap',
    { w: SIDE + 8, h: SIDE + 30, align: 'center', pressed: 0.94 },
    skin('selected', { name: 'selected', hidden: true, at: { left: 0, right: 0, top: -4, bottom: -4 } }),
    sprite('icon', '', { w: SIDE, h: SIDE }),
    label('beadName', '', { size: 18, h: 26, align: 'center' }),
    label('level', '', {
      size: 20,
      outline: 4,
      align: 'right',
      quality: 5,
      at: { right: 8, top: SIDE - 28 },
    }),
    sprite('@lock', 'ui:lock', { hidden: true, scale: 0.8, at: { right: 2, top: SIDE - 34 } }),
    dot('dot', { at: { right: 0, top: 0 } }),
  ),
);
/**
 * Every call adds to the same `beads[]`, so the upper row must be built first for the order to run
 * on into the lower one.
 */
const beads = (count: number) =>
  row<StarPowerUI>(
    { justify: 'center', gap: 6 },
    ...Array.from({ length: count }, () => use<StarPowerUI, StarPowerItem>('beads[]', () => bead)),
  );

export default prefab(
  StarPowerUI,
  modal<StarPowerUI>(
    '星力',
    { w: 604 },
    skin<StarPowerUI>('panelInset', { w: WIDTH, pad: [12, 0], gap: 10 }, beads(6), beads(BEADS - 6)),
    row<StarPowerUI>(
      { w: WIDTH, gap: 18, align: 'center' },
      sprite('icon', '', { w: 96, h: 96 }),
      column<StarPowerUI>(
        { grow: 1, gap: 6 },
        label('beadName', '', { size: 26, quality: 5 }),
        flow<StarPowerUI>(
          { gap: 2, justify: 'start', h: 34 },
          label('', `${Lang[102163]} `, { size: 20 }),
          ...Array.from({ length: LEVELS }, () => sprite<StarPowerUI>('stars[]', 'ui:starOff')),
        ),
      ),
    ),
    skin<StarPowerUI>(
      'panelInset',
      { w: WIDTH, pad: [8, 16], gap: 4 },
      label('caption', Lang[102164], { size: 20, quality: 5 }),
      attributes('gains', { w: WIDTH - 32, lines: 2 }),
    ),
    column<StarPowerUI>(
      { w: WIDTH, h: 190 },
      growthStep('step', { w: WIDTH, price: true, at: { left: 0, top: 0 } }),
      button('@more', Lang[101154], 'getMore', {
        look: 'Blue',
        size: 20,
        h: 48,
        at: { right: 0, top: 92 },
      }),
      column<StarPowerUI>(
        { name: 'waits', at: { left: 0, right: 0, top: 0 }, align: 'center', gap: 4 },
        label('', Lang[102167], { size: 22, quality: 5 }),
        ...Array.from({ length: CONDITIONS }, () =>
          label<StarPowerUI>('conditions[]', '', { size: 20, h: 28, align: 'center' }),
        ),
        label('', Lang[102166], { size: 18, color: 0xb9c4e4 }),
      ),
      label('@note', Lang[102165], { size: 20, align: 'center', at: { left: 0, right: 0, top: 40 } }),
    ),
  ),
);
