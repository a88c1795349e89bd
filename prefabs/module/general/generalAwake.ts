/*
 * Builds the awakening dialog: the hero before and after side by side, a list of awakening
 * details, a growth step with its price and a button to turn back. hero builds either side, and
 * its two calls fill figures[] and names[] with the left one first.
 */
import { prefab } from '~/engine';
import GeneralAwake from '~/heroes/GeneralAwake';
import { button, clip, column, label, list, modal, skin, sprite } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import Lang from '~/words/Lang';

const WIDTH = 544;
const HALL = 284;
/**
 * The right hero starts at 272, and the sun image hangs at 1.5 x 272 = 408, the middle of that
 * half.
 */
const HALF = WIDTH / 2;

/**
 * The figure hangs on a point with no size in the middle of its half, 284 - 22 = 262 from the top.
 * The name keeps 12 free on either side: 12 + 248 + 12 = 272.
 */
const hero = (left: number) =>
  column<GeneralAwake>(
    { w: HALF, h: HALL, at: { left, top: 0 } },
    column({ name: 'figures[]', w: 0, h: 0, at: { left: HALF / 2, top: HALL - 22 } }),
    label('names[]', '', {
      size: 24,
      w: HALF - 24,
      h: 32,
      fit: true,
      align: 'center',
      at: { left: 12, top: 14 },
    }),
  );

/**
 * The dark band spans 10 to 50 and backs the names, which span 14 to 46, so it has to come before
 * the heroes. The list finds generalAwakeItem by its path, so the string has to change when that
 * module moves.
 */
export default prefab(
  GeneralAwake,
  modal(
    Lang[101327],
    { w: 600 },
    clip(
      { w: WIDTH, h: HALL },
      sprite('', 'bg/general/tavrin_general_awake', {
        cover: true,
        at: { left: 0, top: 0, right: 0, bottom: 0 },
      }),
      skin('dark', { h: 40, opacity: 120, at: { left: 0, right: 0, top: 10 } }),
      hero(0),
      sprite('', 'ui:arrowRight', { at: { left: HALF - 20, top: 140 } }),
      hero(HALF),
      column(
        { w: 0, h: 0, at: { left: 1.5 * HALF, top: 120 } },
        sprite('@icon_Awake', 'sign/sun', { hidden: true, w: 96, h: 96 }),
      ),
    ),
    skin(
      'panelInset',
      { w: WIDTH, h: 270, pad: [8, 12] },
      list('tableView_awakeInfo', 'module/general/generalAwakeItem'),
    ),
    label('@costs', Lang[100736], { size: 20, quality: 5, self: 'center' }),
    growthStep('step', { w: WIDTH, price: true, rows: 2 }),
    button('', Lang[101146], 'btn_return', { look: 'Blue', h: 52, size: 22, at: { left: 28, bottom: 34 } }),
  ),
);
