/*
 * Builds the rune robbery page: treasure progress and own power on top, a sideways list of
 * opponents, the remaining turns and a refresh button.
 */
import RuneRobUI from '~/contests/rob/RuneRobUI';
import { turnsLine } from '~/contests/TurnsLine';
import { prefab } from '~/engine';
import { button, column, digits, gap, label, list, page, skin, tapArea } from '~/ui/kit';
import { rewardBox } from '~/ui/kit/BoxBar';

/**
 * The list's fixed height of 550 equals that of a runeRobItem, so both have to change together.
 * With grow set to 0, the gaps below take up the spare space.
 */
export default prefab(
  RuneRobUI,
  page(
    '',
    { underBar: true, ground: 'bg/runeRob/runeRob_top_bg' },
    skin(
      'panel',
      { dir: 'row', h: 148, pad: [12, 24], gap: 20, align: 'center' },
      rewardBox('box'),
      tapArea(
        '',
        'showTreasure',
        { grow: 1, gap: 6 },
        label('', '成功抢夺', { size: 24, quality: 5 }),
        label('progress', '', { size: 30 }),
      ),
      column(
        { gap: 6, align: 'end' },
        label('', '我的战力', { size: 20 }),
        digits('power', 'tavrin_mainCity', 'main_fight_num-', '', { spacing: -9, align: 'right' }),
      ),
    ),
    list('list', 'module/empowerment/runeRobItem', { across: true, grow: 0, h: 550 }),
    gap(),
    turnsLine('turns', 'buy', { after: '后恢复一次挑战次数' }),
    gap(),
    button('', '刷新', 'refreshRobRuneRequest', { look: 'Blue', w: 200, self: 'center' }),
  ),
);
