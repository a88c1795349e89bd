import WildBossUI from '~/bosses/WildBossUI';
import { prefab } from '~/engine';
import { turnsLine } from '~/modes/TurnsLine';
import { button, column, gap, label, list, page, row, skin } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';

export default prefab(
  WildBossUI,
  page(
    '',
    { underBar: true, ground: 'bg/wildboss_Bg/wildboss_BG' },
    skin(
      'panelInset',
      { h: 100, pad: [8, 16], gap: 4 },
      row(
        { h: 48, align: 'center' },
        turnsLine('turns', 'onBuy', { before: '次数回复：' }),
        gap(),
        button('', '规则', 'playerdescBtn', { look: 'Blue', w: 110, minW: 110, h: 52 }),
      ),
      label('hours', '每天早上8点-凌晨2点每30分钟刷新一次BOSS', { size: 20 }),
    ),
    column({ grow: 1 }, list('list', 'module/wildboss/wildbossItem'), nothing('empty', '野外暂时没有首领')),
  ),
);
