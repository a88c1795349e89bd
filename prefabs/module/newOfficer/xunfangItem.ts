/*
 * Lays out one row of a list: a card with a darkened picture behind, rewards on the left and a
 * button on the right that can give way to a tag.
 */
import { prefab } from '~/engine';
import XunFangItem from '~/officer/XunFangItem';
import { button, clip, column, label, row, skin, sprite } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

/**
 * Height of the card alone. The row is 144 high, and the 12 left over keep neighbouring cards
 * apart.
 */
const H = 132;
/**
 * Pins a child to all four edges of its parent, so that picture, dark layer and content lie over
 * one another instead of stacking.
 */
const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

export default prefab(
  XunFangItem,
  column(
    { w: 608, h: H + 12 },
    skin(
      'card',
      { h: H },
      clip(
        { at: { left: 5, right: 5, top: 5, bottom: 7 } },
        sprite('ground', '', { cover: true, ...FULL }),
        skin('dark', { ...FULL, opacity: 90 }),
      ),
      row(
        { ...FULL, pad: [0, 20, 4, 20], gap: 12, align: 'center' },
        rewardStrip('rewards', { grow: 1, size: 80 }),
        column(
          { w: 140, h: 60, justify: 'center', align: 'center' },
          button('@goBtn', Lang[101915], 'showXunFang', { w: 140 }),
          skin(
            'tag',
            { name: 'locked', hidden: true, at: { right: 0, top: 12 }, w: 140, h: 36, align: 'center' },
            label('title', '', { size: 18, w: 116, h: 28, fit: true, align: 'center' }),
          ),
        ),
      ),
    ),
  ),
);
