/*
 * A panel with a caption, a step with a star, and four values, used on either side of a pet's
 * growth. One heading of 34, four rows of 28 and the gaps of 2 take 154 of the 156 inside the
 * padding.
 */
import { prefab } from '~/engine';
import AttrItem from '~/pets/AttrItem';
import { flow, label, row, skin } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The rows share 'values[]', so the order of the words below decides which number belongs to which
 * name.
 */
const gift = (name: string) =>
  row<AttrItem>(
    { h: 28, gap: 8, align: 'center' },
    label('', name, { size: 20 }),
    label('values[]', '0', { size: 20, quality: 2 }),
  );

/** What a pet gives, on either side of its growth. */
export default prefab(
  AttrItem,
  skin(
    'panelInset',
    { w: 250, h: 176, pad: [10, 18], gap: 2 },
    flow(
      { h: 34, gap: 8, align: 'center' },
      label('caption', '', { size: 22, quality: 5 }),
      label('step', '', { size: 22, quality: 5 }),
      skin('star', { name: 'star' }),
    ),
    [Lang[104338], Lang[104339], Lang[104340], Lang[104341]].map(gift),
  ),
);
