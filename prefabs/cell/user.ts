/*
 * Builds a small square head with two borders, a VIP frame and number at the middle of its lower
 * edge, and a name plate above.
 */
import User from '~/city/player/User';
import { prefab } from '~/engine';
import { column, label, skin, sprite } from '~/ui/kit';

/**
 * The name plate depends on this value: 140 wide from -42, it has its middle at 28, half of 56. A
 * new SIDE needs a new left there.
 */
const SIDE = 56;
/**
 * Reaches 3 past the head on each side, from -3 to 59.
 */
const round = { at: { left: -3, top: -3 }, w: SIDE + 6, h: SIDE + 6 };

/** A player on the world map. */
export default prefab(
  User,
  column(
    { w: SIDE, h: SIDE },
    skin('quality3', { at: { left: 0, top: 0 }, w: SIDE, h: SIDE }),
    sprite('headIcon', '', { at: { left: 2, top: 2 }, w: SIDE - 4, h: SIDE - 4 }),
    skin('selected', { name: 'border', ...round }),
    skin('selected', { name: 'border_select', ...round, color: 0xffd257 }),
    sprite('vipFrame', '', { scale: 0.7, at: { left: '50%', top: SIDE } }),
    column({ name: 'vipNode', scale: 0.7, at: { left: '50%', top: SIDE } }),
    skin(
      'tip',
      { name: 'name_bg', at: { left: -42, top: -34 }, w: 140, h: 30, justify: 'center', align: 'center' },
      label('nameT', '', { size: 18, w: 128, h: 26, align: 'center', fit: true }),
    ),
  ),
);
