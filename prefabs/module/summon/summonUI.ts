/*
 * Lays out the summoning page for `SummonUI`. Tabs and side buttons stand at the top, a growing
 * empty column takes up the spare height, and the line about the sure draw and two cards are
 * thereby pushed to the bottom. The first card leads to `drawOne` and `drawTen`, the second to
 * `drawOrbs`, and each has a preview button with its own handler. The picture lies behind all
 * this, and the question above it.
 */
import { drawButton } from '~/draws/DrawButton';
import { drawQuestion } from '~/draws/DrawQuestion';
import SummonUI from '~/draws/SummonUI';
import { prefab } from '~/engine';
import { button, card, column, flow, iconButton, label, page, skin, sprite, tabs } from '~/ui/kit';
import { advertButton } from '~/ui/kit/AdvertButton';
import { timeLine } from '~/ui/kit/TimeLine';

/**
 * Fixed width and height with `fit`, so that a long text stays within the 190 of its column.
 */
const buys = { size: 20, w: 190, h: 28, fit: true } as const;
/**
 * Look of the two preview buttons; kept in one place so the cards match.
 */
const pool = { look: 'Blue', size: 20, w: 110, h: 48 } as const;

/**
 * The picture is anchored 330 from the bottom while the two cards take 138 each, 276 together.
 * Changing a card's height, or adding one, means moving the picture too. The `event` strip has its
 * own position at the top left and so takes no room from the column of buttons beside it.
 */
export default prefab(
  SummonUI,
  page(
    '',
    {
      underBar: true,
      closeButton: 'close',
      pad: [0, 16, 12, 16],
      // Its floor lies on the cards, however high the screen is
      behind: [sprite('picture', '', { cover: true, at: { left: 0, right: 0, bottom: 330 }, h: 850 })],
      above: [drawQuestion('question')],
    },
    tabs('tabs', ['召唤', '寻宝'], 'selectHander', { dots: 'dots[]' }),
    column(
      { gap: 12, align: 'end' },
      iconButton('', 'ui:btnHelp', 'detilBtn'),
      button('', '阵容推荐', 'show_zrtj', { look: 'Blue', size: 20, w: 120, h: 48 }),
      advertButton('advert'),
      // What is drawn stands in the middle
      skin(
        'tip',
        { name: 'event', at: { left: 0, top: 0 }, w: 240, h: 44, justify: 'center', align: 'center' },
        timeLine('eventTime', '剩余时间: ', { centred: true }),
      ),
    ),
    column({ grow: 1 }),
    column(
      { align: 'center' },
      skin(
        'sign',
        { pad: [0, 32], h: 56, minW: 380, justify: 'center', align: 'center' },
        flow(
          { h: 34, gap: 6, justify: 'center', align: 'center' },
          label('sureVerb', '再召唤', { size: 22 }),
          label('sureCount', '10', { size: 28, quality: 2 }),
          label('', '次可得', { size: 22 }),
          label('', 'SR', { size: 28, quality: 6 }),
          label('sureKind', '英雄', { size: 22 }),
        ),
      ),
    ),
    card(
      { light: true, h: 138 },
      column(
        { w: 190, gap: 6 },
        label('buysDiamonds', '', { ...buys, quality: 5 }),
        label('freeTime', '', { size: 20, w: 190, h: 28, fit: true }),
        button('', '预览', 'showDiamondsPool', pool),
      ),
      column({ grow: 1 }),
      drawButton('one', 'drawOne', { w: 166 }),
      drawButton('ten', 'drawTen', { w: 166, look: 'Blue' }),
    ),
    card(
      { h: 138 },
      column(
        { w: 190, gap: 6 },
        label('buysOrbs', '', { ...buys, quality: 5 }),
        flow(
          { h: 28, gap: 4, justify: 'start', align: 'center' },
          sprite('orb', '', { w: 28, h: 28 }),
          label('held', '', { size: 20 }),
        ),
        button('', '预览', 'showOrbsPool', pool),
      ),
      column({ grow: 1 }),
      drawButton('orbs', 'drawOrbs', { w: 166, look: 'Blue' }),
    ),
  ),
);
