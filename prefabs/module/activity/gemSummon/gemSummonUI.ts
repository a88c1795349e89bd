/*
 * Lays out the gem summoning screen: the prize on its floor, a strip of possible prizes, the
 * boxes, the counts and the draw buttons. Two small prefabs are made here as well, the strip and
 * the cell it shows, and are joined when the strip is created. The lower part, filled, starts
 * hidden, so gemSummonUI has to reveal it before anyone can draw.
 */
import { drawButton } from '~/draws/DrawButton';
import { drawQuestion } from '~/draws/DrawQuestion';
import gemSummonItem from '~/draws/gemSummonItem';
import gemSummonUI from '~/draws/gemSummonUI';
import { prefab } from '~/engine';
import awardShow from '~/ui/items/awardShow';
import { button, clip, column, flow, iconButton, label, page, row, skin, sprite, title, use } from '~/ui/kit';
import { advertButton } from '~/ui/kit/AdvertButton';
import { boxBar } from '~/ui/kit/BoxBar';
import { itemFace } from '~/ui/kit/faces';

/**
 * The name under the face may be 98 wide, just inside the cell of 100, so neighbouring names do
 * not run into each other.
 */
const cell = prefab(
  gemSummonItem,
  column({ w: 100, h: 120, align: 'center' }, itemFace('face', { size: 88, named: 98 })),
);
/** Its cells stand on its left end. */
const strip = prefab(awardShow, clip({ w: 608, h: 124, anchor: [0, 0.5] }));
/**
 * Look shared by the shop and log buttons at the top right.
 */
const small = { look: 'Blue', size: 20, w: 96, h: 48 } as const;

/**
 * The background hangs from the bottom edge, like the prize in the growing middle, so both keep
 * together on screens of different height. The prize has no size and stands at 304, half of 608;
 * what is put there is centred by its own origin. The rechargeNode is likewise an empty point at
 * the middle of the screen, with z 30 to lift it. The festive banner starts hidden and needs both
 * its title and its visibility set.
 */
export default prefab(
  gemSummonUI,
  page(
    '',
    {
      title: 'title',
      close: 'closeBtn',
      purse: true,
      pad: [8, 16, 12, 16],
      // The prize stands on its floor, however high the screen is
      behind: [
        sprite('', 'bg/allSummon/summon_bg', { cover: true, at: { left: 0, right: 0, bottom: 490 }, h: 780 }),
      ],
      above: [
        drawQuestion('question'),
        column({ name: 'rechargeNode', w: 0, h: 0, z: 30, at: { left: '50%', top: '50%' } }),
      ],
    },
    row(
      { h: 170 },
      column(
        { grow: 1, gap: 8 },
        skin(
          'sign',
          { w: 260, h: 52, self: 'start', justify: 'center', align: 'center' },
          label('eventTime', '', { size: 20, w: 210, h: 28, fit: true, align: 'center' }),
        ),
        column(
          { name: 'festive', w: 244, h: 66, hidden: true },
          sprite('', 'banner/welcome', { at: { left: 0, right: 0, top: 0, bottom: 0 } }),
          title('festiveT', '', { size: 24, align: 'left', at: { left: 12, top: 16 } }),
        ),
      ),
      column(
        { gap: 10, align: 'end' },
        iconButton('', 'ui:btnHelp', 'detilBtn'),
        button('', '商店', 'showShop', small),
        button('', '记录', 'showLuckyRank', small),
      ),
    ),
    column({ grow: 1 }, column({ name: 'prize', w: 0, h: 0, scale: 1.5, at: { left: 304, bottom: 30 } })),
    label('prizeName', '', { size: 28, quality: 6, align: 'center', self: 'center' }),
    column(
      { name: 'filled', hidden: true, gap: 10, align: 'center' },
      skin(
        'panelInset',
        { w: 608, h: 132, justify: 'center' },
        use(
          'prizes',
          () => strip,
          {},
          made => {
            // Gives the new strip the prefab for its cells; the strip's own tree names none, so
            // without this line it would have no cell from here to show.
            made.showItem = cell;
          },
        ),
      ),
      boxBar('boxes', 'openBox'),
      row(
        { h: 30, w: 608, justify: 'between' },
        row({ gap: 6 }, label('', '召唤次数：', { size: 20 }), label('score', '0', { size: 20, quality: 2 })),
        label('freeTime', '', { size: 20, align: 'right' }),
      ),
      flow(
        { h: 98, gap: 40, align: 'end', justify: 'center' },
        drawButton('one', 'drawOne', { w: 190 }),
        drawButton('ten', 'drawTen', { w: 190, look: 'Blue' }),
        advertButton('advert'),
      ),
    ),
  ),
);
