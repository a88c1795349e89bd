import { prefab } from '~/engine';
import GeneralAdvanceEffect from '~/heroes/GeneralAdvanceEffect';
import { column } from '~/ui/kit';
import { heroHeader } from '~/ui/kit/HeroHeader';
import { notice } from '~/ui/kit/notices';

export default prefab(
  GeneralAdvanceEffect,
  notice(
    {},
    column({ name: 'stand' }, heroHeader('header', { w: 560, h: 420, mode: 4, size: 1.8, voice: 'always' })),
  ),
);
