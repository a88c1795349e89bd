/*
 * Builds one row for the share list, with its rewards on the left and a description and a received
 * stamp on the right.
 */
import { prefab } from '~/engine';
import HolidayShareItem from '~/events/holiday/HolidayShareItem';
import { card, column, label } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import { BETWEEN } from '~/ui/kit/places';
import { stamp } from '~/ui/kit/stamp';

/**
 * Height of the card alone. The outer column adds BETWEEN, so the gap to the next row is part of
 * the row itself.
 */
const HEIGHT = 128;

export default prefab(
  HolidayShareItem,
  column(
    { w: 608, h: HEIGHT + BETWEEN },
    card(
      { h: HEIGHT, align: 'center' },
      rewardStrip('content', { size: 76, named: true, w: 360 }),
      label('desc', '', { size: 20, w: 200, h: 30, fit: true, align: 'center', at: { right: 12, top: 48 } }),
      stamp('已领取', { name: 'alBuy', at: { right: 40, top: 36 } }),
    ),
  ),
);
