/*
 * Draws one cell of the fragment grid: the face of an item with a node for light at its centre.
 */
import { prefab } from '~/engine';
import GeneralSoldierResolveItem from '~/heroes/GeneralSoldierResolveItem';
import { column } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';
import { CELL, CELLS } from '~/ui/kit/places';

/**
 * Shared by both sides of the square and by the light's position.
 */
const SIDE = CELL + CELLS;

export default prefab(
  GeneralSoldierResolveItem,
  column(
    { w: SIDE, h: SIDE, justify: 'center', align: 'center' },
    itemFace('face'),
    column({ name: 'light', w: 0, h: 0, at: { left: SIDE / 2, top: SIDE / 2 } }),
  ),
);
