/*
 * Lays out the announcement of an activated shield: a title, an emblem and a line of text over a
 * backdrop that calls onClose.
 */
import { prefab } from '~/engine';
import ShieldActivateUI from '~/gear/shield/ShieldActivateUI';
import { column, label, skin, sprite, title } from '~/ui/kit';
import { backdrop } from '~/ui/kit/templates';
import Lang from '~/words/Lang';

/**
 * The shine is 560 wide and starts at -150, so its middle falls at 130, the middle of the 260 box.
 */
export default prefab(
  ShieldActivateUI,
  column<ShieldActivateUI>(
    { justify: 'center', align: 'center', gap: 40 },
    backdrop('onClose', 225),
    column<ShieldActivateUI>({ name: 'parts[]' }, title('', '护盾激活', { size: 56 })),
    column<ShieldActivateUI>(
      { name: 'parts[]', w: 260, h: 260 },
      skin('shine', { at: { left: -150, top: -150 }, w: 560, h: 560, z: -1 }),
      sprite('', 'shield/emblem'),
    ),
    label('', Lang[101556], { size: 22, align: 'center' }),
  ),
);
