/*
 * Builds the dialog of one group: time, its bouts, and three buttons leading to past bouts, the
 * ranking and the server view.
 */
import HeroKingXiaoZuSaiUI from '~/contests/heroKing/HeroKingXiaoZuSaiUI';
import { prefab } from '~/engine';
import { button, column, HIGHEST, list, modal, row } from '~/ui/kit';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';

/**
 * The title is named `head`, and the text given here is its starting value. Three 192 buttons take
 * 576 of the 608 inside, leaving 16 between neighbours.
 */
export default prefab(
  HeroKingXiaoZuSaiUI,
  modal(
    '第1组',
    { w: 640, h: HIGHEST, title: 'head', pad: [56, 16, 20, 16] },
    timeLine('time', '', { centred: true }),
    column({ name: 'listArea', grow: 1 }, list('bouts', 'module/heroKing/kingBoutItem')),
    row(
      { h: 60, justify: 'between' },
      button('', Lang[105212], 'showPast', { look: 'Blue', w: 192, size: 22 }),
      button('', Lang[105217], 'showRanking', { look: 'Blue', w: 192, size: 22 }),
      button('', Lang[105196], 'showServer', { look: 'Blue', w: 192, size: 22 }),
    ),
  ),
);
