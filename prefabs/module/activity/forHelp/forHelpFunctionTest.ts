/*
 * Lays out the help event: a card with the chests opened and the two kinds of coin held, then tabs
 * over a reward list and a list of friends. Both lists fill the same area, so showTab has to leave
 * just one of them visible.
 */
import { prefab } from '~/engine';
import ForHelpFunctionTest from '~/events/help/ForHelpFunctionTest';
import { shareHint } from '~/events/help/shareHint';
import { button, column, flow, label, list, page, row, skin } from '~/ui/kit';
import { rewardList } from '~/ui/kit/rewardList';
import { tabStrip } from '~/ui/kit/TabStrip';
import Lang from '~/words/Lang';

/**
 * One coin count with a button to its shop. The handler is a function instead of a name so that it
 * can pass the number on: the first entry calls openShop(1), the second openShop(2). The cast is
 * needed because the owner arrives with a wider type.
 */
const shop = (held: 'helps' | 'assists', caption: string, number: number) =>
  row<ForHelpFunctionTest>(
    { grow: 1, gap: 10, align: 'center' },
    flow(
      { grow: 1, h: 30, gap: 6, justify: 'start', align: 'center' },
      label('', caption, { size: 20 }),
      label(held, '0', { size: 22, quality: 5 }),
    ),
    button<ForHelpFunctionTest>('', '前往兑换', owner => (owner as ForHelpFunctionTest).openShop(number), {
      look: 'Blue',
      size: 20,
      h: 52,
    }),
  );

/**
 * The caption wraps at 608 and stands between the tabs and the lists, so a longer text takes
 * height from the lists.
 */
export default prefab(
  ForHelpFunctionTest,
  page(
    Lang[100421],
    {},
    skin(
      'card',
      { pad: [14, 16, 16, 16], gap: 12 },
      row(
        { gap: 12, align: 'center' },
        column(
          { grow: 1, gap: 8 },
          label('', Lang[100423], { size: 20 }),
          flow(
            { h: 30, gap: 6, justify: 'start', align: 'center' },
            label('', Lang[100424], { size: 20 }),
            label('opened', '', { size: 22, quality: 5 }),
            label('wait', '', { size: 20, quality: 6 }),
          ),
        ),
        button('', Lang[100431], 'getBoxGifts', { w: 176 }),
      ),
      row({ gap: 16 }, shop('helps', '求助币', 1), shop('assists', '助力币', 2)),
    ),
    tabStrip('tabs', 'showTab'),
    label('caption', '', { size: 20, w: 608, wrap: true, align: 'center' }),
    column(
      { grow: 1 },
      rewardList('times', {}, { at: { left: 0, right: 0, top: 0, bottom: 0 } }),
      list('friends', 'module/activity/forHelp/friendnum_items', {
        at: { left: 0, right: 0, top: 0, bottom: 0 },
      }),
    ),
    shareHint(),
  ),
);
