/*
 * Shows the success view of a pet, with a title, the model on a shining stand, its name and six
 * stars, in front of a backdrop wired to onClose.
 */
import { prefab } from '~/engine';
import BeastStarSuccess from '~/pets/BeastStarSuccess';
import { column, label, row, skin, sprite, title } from '~/ui/kit';
import { backdrop } from '~/ui/kit/templates';

/**
 * The model node has no size, so its left of 280 marks the middle of the 560 wide stand. The shine
 * is centred on the same point: -100 + 760 / 2 = 280.
 */
export default prefab(
  BeastStarSuccess,
  column(
    { justify: 'center', align: 'center', gap: 24 },
    backdrop('onClose', 225),
    title('titleText', '激活成功', { size: 56 }),
    column(
      { name: 'stand', w: 560, h: 400 },
      skin('shine', { at: { left: -100, top: -140 }, w: 760, h: 760, z: -1 }),
      column({ name: 'model', w: 0, h: 0, scale: 2, at: { left: 280, top: 340 } }),
    ),
    label('petName', '', { size: 32, align: 'center' }),
    row(
      { name: 'starRow', gap: 4, h: 40 },
      Array.from({ length: 6 }, () => sprite<BeastStarSuccess>('stars[]', 'ui:star', { w: 36, h: 36 })),
    ),
  ),
);
