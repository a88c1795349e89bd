import CrossServerWildbossUI from '~/bosses/CrossServerWildbossUI';
import { prefab } from '~/engine';
import { turnsLine } from '~/modes/TurnsLine';
import { button, column, gap, label, list, page, row, skin } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';

export default prefab(
  CrossServerWildbossUI,
  page(
    '',
    { underBar: true, ground: 'bg/wildboss_Bg/wildboss_BG' },
    skin(
      'panelInset',
      { h: 100, pad: [8, 16], gap: 4 },
      row(
        { h: 48, align: 'center' },
        turnsLine('turns', 'onBuy'),
        gap(),
        button('', '规则', 'playerdescBtn', { look: 'Blue', w: 110, minW: 110, h: 52 }),
      ),
      label('hours', '每天8点-次日2点开放跨服BOSS', { size: 20 }),
    ),
    column(
      { grow: 1 },
      list('list', 'module/crossServerWildboss/crossServerWildbossItem'),
      nothing('empty', '暂时没有跨服首领'),
    ),
  ),
);
