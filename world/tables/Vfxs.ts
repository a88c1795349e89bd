/*
 * Lists the animations with their ids, building each row from shared defaults so that an entry
 * names only what differs.
 */
import type { VfxRow } from '~/data/rows';
import { table } from './kit';

/**
 * `more` is spread last and so wins over the defaults: `star` gets shake 1 and scale 1.2 but still
 * plays once. Since it may hold any column, an `id` or `path` in it would replace the arguments
 * too.
 */
const vfx = (id: number, path: string, more: Partial<VfxRow> = {}): VfxRow => ({
  id,
  path,
  aniName: 'play',
  isLoop: 0,
  scale: 1,
  position: '',
  shake: 0,
  ...more,
});

/** Animations by name, as "vfx/" has them. */
export default table([
  vfx(1, 'slash'),
  vfx(2, 'arrow'),
  vfx(3, 'fire', { shake: 1 }),
  vfx(4, 'ice'),
  vfx(5, 'thunder', { shake: 1 }),
  vfx(6, 'heal'),
  vfx(7, 'dark'),
  vfx(8, 'smash', { shake: 1 }),
  vfx(9, 'wind'),
  vfx(10, 'star', { shake: 1, scale: 1.2 }),
  vfx(11, 'claw'),
  vfx(20, 'hit'),
  vfx(21, 'buff', { isLoop: 1 }),
  vfx(22, 'guard', { isLoop: 1 }),
  vfx(23, 'debuff', { isLoop: 1 }),
  vfx(24, 'hudun100', { isLoop: 1 }),
  vfx(31, 'bulletArrow', { isLoop: 1 }),
  vfx(32, 'bulletMagic', { isLoop: 1 }),
  vfx(33, 'bulletLight', { isLoop: 1 }),
  vfx(2001, 'attack01'), // strength gathers before a special skill
]);
