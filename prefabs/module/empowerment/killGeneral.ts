/*
 * Builds the tower page, with the best record and power above a list of floors, and ranking,
 * drops, reset and sweep buttons below.
 */
import KillGeneral from '~/contests/killGeneral/KillGeneral';
import { prefab } from '~/engine';
import { button, digits, dot, gap, iconButton, label, list, page, row, skin } from '~/ui/kit';

/**
 * The sweep button passes an empty options object because its red dot, 'sweepDot', is a child and
 * has to come after the options.
 */
export default prefab(
  KillGeneral,
  page(
    '',
    { underBar: true, ground: 'bg/killGeneralbg/killGeneralbg' },
    skin(
      'panelInset',
      { dir: 'row', h: 60, pad: [0, 16], gap: 8, align: 'center' },
      label('', '最高通关记录：', { size: 22 }),
      label('best', '', { size: 24, quality: 5, w: 60 }),
      iconButton('', 'ui:btnHelp', 'showRules'),
      gap(),
      digits('power', 'tavrin_mainCity', 'main_fight_num-', '', { spacing: -9, align: 'right' }),
    ),
    list('list', 'module/empowerment/killGeneralItem'),
    row(
      { h: 64, align: 'center', gap: 12 },
      button('', '英雄榜', 'showRanking', { look: 'Blue' }),
      button('', '掉落', 'showDrops', { look: 'Blue' }),
      gap(),
      button('', '重置', 'reset', { look: 'Blue' }),
      button('', '一键扫荡', 'sweep', {}, dot('sweepDot')),
    ),
  ),
);
