import { prefab } from '~/engine';
import OtherLegionMemberInfo from '~/legion/home/OtherLegionMemberInfo';
import { titleBadge } from '~/officer/TitleBadge';
import { button, column, digits, flow, label, list, modal, row, skin, sprite } from '~/ui/kit';
import { portrait } from '~/ui/kit/faces';
import Lang from '~/ui/Lang';

const wide = { w: 232, look: 'Blue' } as const;

export default prefab(
  OtherLegionMemberInfo,
  modal(
    '成员信息',
    { w: 580, gap: 16 },
    row(
      { gap: 16, h: 132 },
      portrait('head', { size: 104, vip: ['vipFrame', 'vipNumber'] }),
      column(
        { grow: 1, gap: 6 },
        label('nameT', '', { size: 22, h: 32, fit: true }),
        label('levelT', '', { size: 20, h: 28 }),
        label('legionT', '', { size: 20, h: 28, fit: true }),
      ),
      column(
        { name: 'rank', w: 130, h: 132, align: 'center' },
        label('', Lang[100297], { size: 18 }),
        titleBadge('badge', { scale: 0.46, at: { left: -45, top: -40 } }),
      ),
    ),
    flow(
      { h: 40, gap: 8, align: 'center' },
      sprite('', 'icon/power', { w: 36, h: 36 }),
      digits('power', 'tavrin_mainCity', 'main_fight_num-', '', { spacing: -7 }),
    ),
    skin(
      'panelInset',
      { h: 140, justify: 'center', align: 'center' },
      list('heroes', 'module/friend/friendShowItem', { w: 500, h: 120, grow: 0 }),
    ),
    flow(
      { h: 60, gap: 24, self: 'center' },
      button('@friend', Lang[101235], 'changeFriend', { ...wide, caption: 'friendT' }),
      button('', Lang[101230], 'battleInfo', wide),
    ),
    flow(
      { h: 60, gap: 24, self: 'center' },
      button('@mute', Lang[101763], 'shieldingSpeak', { ...wide, caption: 'muteT' }),
      button('@impeach', Lang[101766], 'dismissCorpsLeaderRequest', wide),
      button('@manage', Lang[101767], 'managementMethod', { ...wide, look: 'Gold' }),
      button('@kick', Lang[101771], 'kickOutCorpsRequest', { ...wide, look: 'Red' }),
      button('@leave', Lang[101764], 'outDetail', { ...wide, look: 'Red' }),
    ),
    flow(
      { name: 'funcList_bg', h: 60, gap: 12, self: 'center' },
      button('', Lang[101768], 'playDetial', { look: 'Blue', arg: 1, w: 160, size: 22 }),
      button('@appoint_btn', Lang[101770], 'playDetial', { look: 'Blue', arg: 2, w: 160, size: 22 }),
      button('@recall_btn', Lang[101769], 'playDetial', { look: 'Blue', arg: 3, w: 160, size: 22 }),
      button('', Lang[101771], 'kickOutCorpsRequest', { look: 'Red', w: 160, size: 22 }),
    ),
  ),
);
