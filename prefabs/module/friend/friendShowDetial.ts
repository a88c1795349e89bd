import { prefab } from '~/engine';
import { titleBadge } from '~/officer/TitleBadge';
import FriendShowDetial from '~/social/FriendShowDetial';
import { button, column, digits, flow, label, list, modal, row, skin, sprite } from '~/ui/kit';
import { portrait } from '~/ui/kit/faces';
import Lang from '~/ui/Lang';

const wide = { w: 232, look: 'Blue' } as const;

export default prefab(
  FriendShowDetial,
  modal(
    Lang[101229],
    { w: 580, gap: 16 },
    row(
      { gap: 16, h: 132 },
      portrait('head', { size: 104, vip: ['vipFrame', 'vipNumber'] }),
      column(
        { grow: 1, gap: 4 },
        label('nameT', '', { size: 22, h: 32, fit: true }),
        label('levelT', '', { size: 20, h: 28 }),
        label('legionT', '', { size: 20, h: 28, fit: true }),
        row({ h: 36 }, sprite('designation', '', { w: 116, h: 36 })),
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
      button('@main', Lang[101235], 'btn_remove', { ...wide, look: 'Gold', caption: 'mainT' }),
      button('@part', Lang[101234], 'btn_remove', { ...wide, look: 'Red' }),
      button('@chat', Lang[102288], 'btn_chat', wide),
    ),
    flow(
      { h: 60, gap: 24, self: 'center' },
      button('@block', Lang[101238], 'btn_pingbi', { ...wide, caption: 'blockT' }),
      button('', Lang[101230], 'btn_checkDetial', wide),
    ),
  ),
);
