/*
 * Lays out one hero card of a two-part design: a clipped scene on top with the figure, name and a
 * dark strip, and below it the chance, the cost and the button. A tag that starts hidden lies over
 * the lower part.
 */
import { prefab } from '~/engine';
import ZhaoXiangItem from '~/officer/ZhaoXiangItem';
import { button, clip, column, flow, label, row, skin, sprite } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * Width of the card. The item is 304 wide, which leaves 6 beside it; the clip is 12 narrower, 286,
 * for a rim of 6 on each side.
 */
const W = 298;
/**
 * Height of the card without the 12 that the item adds below it as a gap to the next one.
 */
const H = 304;
/**
 * Height of the clipped scene. What lies below is measured from it: the lower row starts at 204
 * and ends 12 above the card's edge, at 292.
 */
const HALL = 190;

/**
 * The general node has no size and serves as a point to hang the figure on, at 143, half the
 * clip's 286, and 156 down.
 */
export default prefab(
  ZhaoXiangItem,
  column(
    { w: 304, h: H + 12 },
    skin(
      'card',
      { w: W, h: H },
      clip(
        { w: W - 12, h: HALL, at: { left: 6, top: 6 } },
        sprite('', 'bg/ZhengZhaoBG/zhengzhao_Body', {
          cover: true,
          at: { left: 0, right: 0, top: -80, bottom: -20 },
        }),
        column({ name: 'general', w: 0, h: 0, at: { left: W / 2 - 6, top: HALL - 34 } }),
        label('heroName', '', {
          size: 22,
          lineHeight: 26,
          align: 'center',
          anchor: [0.5, 1],
          at: { left: 24, top: 8 },
        }),
        sprite('line', '', { anchor: [1, 1], at: { right: 6, top: 8 } }),
        skin('dark', { h: 28, at: { left: 0, right: 0, bottom: 0 }, opacity: 150 }),
        label('away', '', { size: 18, align: 'center', at: { left: (W - 12) / 2, top: HALL - 26 } }),
      ),
      row(
        { at: { left: 14, right: 10, top: HALL + 14, bottom: 12 }, align: 'center', gap: 8 },
        column(
          { grow: 1, gap: 6 },
          label('chance', Lang[101957], { size: 20, quality: 2 }),
          flow(
            { h: 30, gap: 4, justify: 'start', align: 'center' },
            label('cost', Lang[101954], { size: 20 }),
            sprite('@prestige', 'icon/prestige', { w: 30, h: 30 }),
          ),
        ),
        column(
          { w: 120, h: 60 },
          button('@getBtn', Lang[101914], 'get', {
            w: 120,
            minW: 120,
            pad: [0, 4, 6, 4],
            caption: 'caption',
          }),
        ),
      ),
      skin(
        'tag',
        { name: 'notOpen', hidden: true, at: { right: 10, bottom: 28 }, w: 140, h: 36, align: 'center' },
        label('openDes', '', { size: 18, w: 116, h: 28, fit: true, align: 'center' }),
      ),
    ),
  ),
);
