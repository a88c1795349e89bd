/*
 * Lays out one kind of offering: a figure or an altar picture, the level, the materials needed and
 * the growth step with its price. The modal's title is empty here and filled through 'titleT', so
 * one tree serves different kinds.
 */
import { prefab } from '~/engine';
import type heroAndEquiDeadItem from '~/support/heroAndEquiDeadItem';
import heroAndEquiDeadUI from '~/support/heroAndEquiDeadUI';
import { studyPrice } from '~/support/studyPrice';
import { column, flow, label, modal, sprite, use } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import need from './heroAndEquiDeadItem';

/**
 * The modal's 600 less its side padding; the altar is centred from it at 270 - 75 = 195.
 */
const WIDTH = 540;
/** Rarities of which something may be asked for. */
const RARITIES = 3;

/**
 * The altar starts hidden, since it shares its place with the figure. Three needs of 160 with gaps
 * of 12 take 504 of the 540, and their row has the height of the item, 136.
 */
export default prefab(
  heroAndEquiDeadUI,
  modal(
    '',
    { w: 600, title: 'titleT', pad: [52, 30, 24, 30] },
    column(
      { h: 180, align: 'center' },
      column({ name: 'figure', at: { left: WIDTH / 2, top: 172 } }),
      sprite('@altar', 'sign/sword', {
        hidden: true,
        w: 150,
        h: 150,
        at: { left: WIDTH / 2 - 75, top: 16 },
      }),
      column({ name: 'light', w: 0, h: 0, at: { left: WIDTH / 2, top: 90 }, z: 9 }),
    ),
    label('level', '', { size: 24, quality: 5, align: 'center', self: 'center' }),
    flow(
      { gap: 12, justify: 'center', self: 'center', h: 136 },
      ...Array.from({ length: RARITIES }, () =>
        use<heroAndEquiDeadUI, heroAndEquiDeadItem>('needs[]', () => need),
      ),
    ),
    growthStep('step', { w: WIDTH, lines: 3, price: studyPrice }),
  ),
);
