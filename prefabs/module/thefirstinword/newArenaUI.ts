/*
 * Lays out the arena page for `NewArenaUI`: a list of `newArenaItem` rows over a panel. The panel
 * shows the own standing, the count with a plus button, and the reward, and below them a row of
 * four buttons.
 */
import NewArenaUI from '~/contests/arena/NewArenaUI';
import { prefab } from '~/engine';
import { button, column, gap, iconButton, label, list, page, row, skin } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

/**
 * Width and least width are equal, so the four buttons match: 528 with four gaps of 10 makes 568.
 */
const more = { look: 'Blue', w: 132, minW: 132 } as const;

/**
 * Two buttons share the handler `btn_arenaInfoUI` and are told apart by `arg`, 1 or 2.
 */
export default prefab(
  NewArenaUI,
  page(
    '',
    { underBar: true, ground: 'bg/tavrin_arena_bk' },
    list('list', 'module/thefirstinword/newArenaItem'),
    skin(
      'panel',
      { pad: 16, gap: 12 },
      row(
        { h: 96, gap: 12, align: 'center' },
        column(
          { grow: 1, gap: 4 },
          label('own', '', { size: 24, quality: 5, w: 240, h: 34, fit: true }),
          row(
            { h: 40, align: 'center' },
            label('', Lang[101013], { size: 20 }),
            label('count', '', { size: 22, w: 70, h: 30, fit: true }),
            iconButton('', 'ui:btnPlus', 'bugBtn', { w: 48, h: 48 }),
          ),
        ),
        column(
          { name: 'earns', gap: 4 },
          label('', Lang[102228], { size: 20 }),
          rewardStrip('reward', { w: 256, size: 72 }),
        ),
      ),
      row(
        { h: 60, gap: 10 },
        button('', '商店', 'openShop', more),
        gap(),
        button('', '排行榜', 'rankBtn', more),
        button('', '奖励', 'btn_arenaInfoUI', { ...more, arg: 1 }),
        button('', '日志', 'btn_arenaInfoUI', { ...more, arg: 2 }),
      ),
    ),
  ),
);
