/*
 * Builds one result cell with two faces side by side above four lines of text.
 */
import { prefab } from '~/engine';
import SuccessItem from '~/pets/SuccessItem';
import { column, label, row } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

/**
 * The entries of faces[] and values[] follow the order here, so the left face comes first. The
 * faces take 88 + 14 + 88 = 190 of the 230 width.
 */
export default prefab(
  SuccessItem,
  column(
    { w: 230, h: 250, gap: 10, align: 'center' },
    row(
      { gap: 14 },
      itemFace<SuccessItem>('faces[]', { size: 88, untouched: true }),
      itemFace<SuccessItem>('faces[]', { size: 88, untouched: true }),
    ),
    Array.from({ length: 4 }, () =>
      label<SuccessItem>('values[]', '', { size: 20, w: 210, h: 28, fit: true }),
    ),
  ),
);
