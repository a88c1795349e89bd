/*
 * Shows the success view of a rebirth, with a title and the hero on a shining stand, in front of a
 * backdrop wired to onClose.
 */
import { prefab } from '~/engine';
import GeneralAdvanceEffect from '~/heroes/GeneralAdvanceEffect';
import { column, skin, title } from '~/ui/kit';
import { heroHeader } from '~/ui/kit/HeroHeader';
import { backdrop } from '~/ui/kit/templates';

/**
 * The shine is centred on the hero: -100 + 760 / 2 = 280, half of the header's 560. Its z of -1
 * keeps it behind.
 */
export default prefab(
  GeneralAdvanceEffect,
  column(
    { justify: 'center', align: 'center', gap: 40 },
    backdrop('onClose', 225),
    title('', '转生成功', { size: 56 }),
    column(
      { name: 'stand' },
      skin('shine', { at: { left: -100, top: -120 }, w: 760, h: 760, z: -1 }),
      heroHeader('header', { w: 560, h: 440, size: 1.8, voice: 'always' }),
    ),
  ),
);
