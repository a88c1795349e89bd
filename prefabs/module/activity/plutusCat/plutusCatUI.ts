/*
 * Builds a tab with an inset line for the collected amount and the VIP text above a list of
 * ladderRow cells.
 */
import { tabPage } from '~/events/hub/TabPage';
import PlutusCatUI from '~/events/ladders/PlutusCatUI';
import { flow, label, list, skin } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * Both labels in the inset start empty, and the line keeps its height of 56 regardless.
 */
export default tabPage(
  PlutusCatUI,
  { title: '招财猫', picture: 'bg/activePanel/active_74BG', time: Lang[100507], help: true },
  skin(
    'panelInset',
    { h: 56, dir: 'row', pad: [10, 16], align: 'center' },
    flow(
      { grow: 1, h: 34, gap: 16, justify: 'center', align: 'center' },
      label('collected', '', { size: 24, quality: 5 }),
      label('vip', '', { size: 20 }),
    ),
  ),
  list('list', 'cell/ladderRow'),
);
