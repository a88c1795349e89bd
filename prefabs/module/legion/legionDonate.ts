/*
 * Lays out the donation page: a progress and donor line with a row of boxes below it, then the
 * list of legionDonateItem cards.
 */
import { prefab } from '~/engine';
import LegionDonate from '~/legion/home/LegionDonate';
import { iconButton, label, list, page, row, skin } from '~/ui/kit';
import { boxBar } from '~/ui/kit/BoxBar';

/**
 * Box taps go to openBox through boxBar, while the donations themselves are made from the buttons
 * inside the list items.
 */
export default prefab(
  LegionDonate,
  page(
    '',
    { underBar: true, ground: 'bg/legion/Legion_Donate_bg' },
    skin(
      'cardLight',
      { pad: [14, 16], gap: 14 },
      row(
        { h: 44, justify: 'between', align: 'center' },
        label('progressT', '', { size: 22, w: 200, quality: 5 }),
        label('donorsT', '', { size: 20, w: 240 }),
        iconButton('', 'ui:btnHelp', 'showTips'),
      ),
      boxBar('boxs', 'openBox'),
    ),
    list('list', 'module/legion/legionDonateItem'),
  ),
);
