/*
 * Wraps a named item face in a cell with some room around it.
 */
import { prefab } from '~/engine';
import BackGeneralItem from '~/heroes/BackGeneralItem';
import { column } from '~/ui/kit';
import { CAPTION, itemFace } from '~/ui/kit/faces';
import { CELL, CELLS } from '~/ui/kit/places';

/**
 * The width adds CELLS on both sides; the height adds CAPTION for the name and CELLS once.
 */
export default prefab(
  BackGeneralItem,
  column(
    { w: CELL + 2 * CELLS, h: CELL + CAPTION + CELLS, justify: 'center', align: 'center' },
    itemFace('face', { named: true }),
  ),
);
