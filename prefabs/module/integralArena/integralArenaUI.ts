/*
 * Builds the main arena page. A row of sign buttons opens the side views; below it, `season` holds
 * the player's badge, place and time, the rivals and the remaining turns. The `over` part stands
 * beside `season` rather than inside it, so either can be shown without the other, while the sign
 * buttons belong to neither.
 */
import { danBadge } from '~/contests/integral/DanBadge';
import { rivalCell } from '~/contests/integral/IntegralArenaItem';
import IntegralArenaUI from '~/contests/integral/IntegralArenaUI';
import { seasonOver } from '~/contests/seasonOver';
import { turnsLine } from '~/contests/TurnsLine';
import { prefab } from '~/engine';
import { button, column, dot, flow, gap, label, page, row, skin } from '~/ui/kit';
import { signButton } from '~/ui/kit/signButton';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';

/**
 * Builds one row of rival cells. They share the name `rivals[]` across calls, so the rows of 3 and
 * 2 below form one run of five: 0 to 2 in the first row, 3 and 4 in the second.
 */
const rivals = (count: number) =>
  flow<IntegralArenaUI>(
    { h: 240, gap: 12 },
    Array.from({ length: count }, () => rivalCell<IntegralArenaUI>('rivals[]', 'fight')),
  );

/**
 * The red dot is handed to the reward sign as a child, so it moves with that button. The closing
 * message joins two texts with a line break.
 */
export default prefab(
  IntegralArenaUI,
  page(
    '',
    { underBar: true, ground: 'bg/integralBg', pad: [12, 16, 12, 16], gap: 8 },
    row(
      { h: 100, justify: 'center', gap: 8 },
      signButton('gift', '奖励', 'showAwards', {}, dot('awardRed')),
      signButton('ranking', '排行', 'showRanking'),
      signButton('shop', '商店', 'openShop'),
      signButton('scroll', '战报', 'showLog'),
      signButton('flag', '分区', 'showPartition'),
      signButton('book', '规则', 'showRules'),
    ),
    column(
      { name: 'season', grow: 1, gap: 8 },
      skin(
        'panelInset',
        { dir: 'row', h: 226, pad: [8, 16, 6, 8], gap: 8 },
        column({ w: 190 }, label('', Lang[101567], { size: 18, h: 24, align: 'center' }), danBadge('dan')),
        column(
          { grow: 1, gap: 6, justify: 'center' },
          flow(
            { h: 32, gap: 8, justify: 'start', align: 'center' },
            label('', Lang[101568], { size: 22 }),
            label('place', '', { size: 26, quality: 5 }),
          ),
          label('hint', '', { size: 18, w: 370, h: 26, fit: true }),
          timeLine('time', Lang[101569]),
          row({ h: 64, align: 'center' }, gap(), button('riseButton', Lang[101565], 'rise', { w: 190 })),
        ),
      ),
      rivals(3),
      rivals(2),
      skin(
        'panelInset',
        { dir: 'row', h: 72, pad: [0, 12], align: 'center' },
        turnsLine('turns', 'buy', { before: Lang[101564] }),
        button('', Lang[101559], 'exchange', { look: 'Blue', at: { right: 8, top: 6 } }),
      ),
    ),
    seasonOver('over', `${Lang[101570]}\n${Lang[100909]}`, 'sign/ranking'),
  ),
);
