/*
 * Lays an off look and an on look over each other in one tap area. The on look starts hidden, and
 * each has its own label, so a caption has to be set on both.
 */
import { prefab } from '~/engine';
import { label, skin, tapArea } from '~/ui/kit';
import toggleItem from '~/ui/widgets/toggleItem';

/**
 * Stretching both skins over the cell keeps the text in place when they are swapped. Without as
 * const, 'center' would widen to string.
 */
const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 }, justify: 'center', align: 'center' } as const;

export default prefab(
  toggleItem,
  tapArea(
    '',
    'onClickToggleHandler',
    { w: 140, h: 56 },
    skin('tabOff', { name: 'black', ...FULL }, label('black_name', '', { size: 24, align: 'center' })),
    skin(
      'tabOn',
      { name: 'light', hidden: true, ...FULL },
      label('light_name', '', { size: 24, align: 'center' }),
    ),
  ),
);
