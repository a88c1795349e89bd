/*
 * Lays out a page with the stock card, the list of heroes and a one-line ticker at the bottom, and
 * sets it into the newOfficer frame at otherPanel.
 */
import { prefab } from '~/engine';
import { stockCard } from '~/officer/RoadPage';
import ZhaoXiangUI from '~/officer/ZhaoXiangUI';
import { clip, column, list, rich, skin } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import Lang from '~/words/Lang';
import newOfficer from './newOfficer';

/**
 * The ticker text does not wrap and sits in a clip, so a long message is cut at the edges instead
 * of growing the panel.
 */
export default prefab(
  ZhaoXiangUI,
  column(
    { gap: 12 },
    stockCard(Lang[101967]),
    column(
      { grow: 1 },
      list('heroes', 'module/newOfficer/zhaoxiangItem'),
      nothing('nobody', '英雄们都上路了，过一会儿再来看看', { icon: 'sign/recruit' }),
    ),
    skin(
      'panelInset',
      { h: 44, pad: [0, 16], justify: 'center' },
      clip({ h: 30, justify: 'center' }, rich('desc', '', { size: 18, wrap: false })),
    ),
  ),
  newOfficer,
  'otherPanel',
);
