/*
 * Lays out one donation choice: an icon, three gains with their captions, and on the right a price
 * above the action slot. That slot holds the donate button, a stamp and a lock text in one place,
 * and LegionDonateItem picks between them.
 */
import { prefab } from '~/engine';
import LegionDonateItem from '~/legion/home/LegionDonateItem';
import { button, card, column, flow, gap, label, sprite } from '~/ui/kit';
import { stamp } from '~/ui/kit/stamp';
import Lang from '~/words/Lang';

/**
 * Card height; the outer column adds 12 as the gap to the next item.
 */
const H = 156;

/**
 * The captions and gains are separate labels that must keep the same size and line height, or the
 * rows drift apart: three lines at 34 make 102 in both.
 */
export default prefab(
  LegionDonateItem,
  column(
    { w: 608, h: H + 12 },
    card(
      { h: H, gap: 20 },
      sprite('icon', '', { w: 112, h: 112 }),
      label('', Lang[101716] + Lang[101717] + Lang[101718], { size: 20, lineHeight: 34, w: 88 }),
      label('gains', '+0\n+0\n+0', { size: 20, lineHeight: 34, w: 100, quality: 2 }),
      gap(),
      column(
        { w: 150, gap: 8, align: 'center' },
        flow(
          { name: 'priceLine', h: 36, gap: 6 },
          sprite('currency', '', { w: 34, h: 34 }),
          label('price', '', { size: 22 }),
        ),
        column(
          { w: 150, h: 60, align: 'center' },
          button('@donate', '捐 献', 'press', { w: 150, at: { left: 0, top: 0 } }),
          stamp('已捐献', { name: 'given', at: { left: 9, top: 2 } }),
          label('lock', '', { size: 22, quality: 6, align: 'center', at: { left: 0, right: 0, top: 14 } }),
        ),
      ),
    ),
  ),
);
