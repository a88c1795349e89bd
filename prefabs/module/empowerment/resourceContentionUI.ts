/*
 * Builds the contention page: chest progress on top, the opponent list, the rules, the remaining
 * turns, and a bottom row with shop, power and refresh.
 */
import ResourceContentionUI from '~/contests/rob/ResourceContentionUI';
import { turnsLine } from '~/contests/TurnsLine';
import { prefab } from '~/engine';
import { button, digits, gap, label, list, page, row, skin } from '~/ui/kit';
import { boxBar } from '~/ui/kit/BoxBar';

/**
 * The text has two lines, which at a line height of 24 fill the label's height of 48 exactly. A
 * third line needs a taller label.
 */
const RULES =
  '1.每次击败一个敌人，扣除一次挑战次数，胜利宝箱累计次数+1;\n2.每次刷新会刷出6名敌人和清空胜利宝箱累计次数;';

/**
 * The refresh button's caption is named 'refreshText', so its wording can change at run time.
 */
export default prefab(
  ResourceContentionUI,
  page(
    '',
    { underBar: true, ground: 'bg/snatchResource/snatchResource_bg' },
    skin(
      'panel',
      { h: 170, pad: [10, 16], gap: 6, align: 'center' },
      label('', '击败足够的敌人即可开启宝箱！', { size: 22, quality: 5 }),
      boxBar('boxes', 'claim', { w: 540 }),
    ),
    list('list', 'module/empowerment/resourceContentionItem'),
    skin('tip', { pad: [6, 14] }, label('', RULES, { size: 18, h: 48, lineHeight: 24 })),
    turnsLine('turns', 'buy'),
    row(
      { h: 64, align: 'center' },
      button('', '商店', 'openShop', { look: 'Blue', w: 160 }),
      gap(),
      digits('power', 'tavrin_mainCity', 'main_fight_num-', '', { spacing: -9, align: 'center' }),
      gap(),
      button('refreshButton', '刷新', 'tryRefresh', { look: 'Blue', caption: 'refreshText', w: 160 }),
    ),
  ),
);
