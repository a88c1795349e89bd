/*
 * Fills the lower part of the pet page with one of two views: the totals of all active pets with
 * five slots, or the text, price and button for activating a pet. Both use the same box, so
 * BeastInfo must show only one at a time.
 */
import BeastInfo from '~/pets/BeastInfo';
import { button, column, dot, label, pair, row } from '~/ui/kit';
import { attributes } from '~/ui/kit/Attributes';
import { slotCell } from '~/ui/kit/SlotCell';
import { costLine } from '~/ui/kit/trade';
import { petPage } from './fightingBeastUI';

/**
 * Both views spread this, so they cover the same area and swapping them shifts nothing around
 * them.
 */
const full = { at: { left: 24, right: 24, top: 18, bottom: 20 }, align: 'center' } as const;
const TIP = '未出战的战宠也能提高全军属性，激活战宠越多，战斗力越高';

export default petPage(
  BeastInfo,
  column(
    { name: 'beastActivated', ...full, gap: 10 },
    label('', '累计全队加成 : ', { size: 24, quality: 5 }),
    attributes('attributes', { w: 540, lines: 4 }),
    row(
      { w: 540, justify: 'between', h: 34 },
      pair('已激活：', 'awake'),
      pair('已出战：', 'fighting'),
      pair('战宠总战力：', 'power', '0000000'),
    ),
    row(
      { gap: 16, h: 96 },
      Array.from({ length: 5 }, () => slotCell<BeastInfo>('balls[]', '', { size: 88 })),
    ),
    label('@noBalls', 'SR以上战宠可装备龙珠', {
      size: 20,
      quality: 3,
      align: 'center',
      at: { left: 0, right: 0, bottom: 40 },
    }),
  ),
  column(
    { name: 'beastNoActivated', ...full, justify: 'between' },
    label('told', '', { size: 22, w: 540, align: 'center', wrap: true, h: 60 }),
    costLine('price'),
    button('', '激活', 'toActivate', { w: 200 }, dot('red')),
    label('', TIP, { size: 18, w: 540, h: 26, fit: true, align: 'center', quality: 5 }),
  ),
);
