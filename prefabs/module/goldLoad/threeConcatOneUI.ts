/*
 * Builds one dialog that serves several situations around a ship: its picture and pay, its owner,
 * a revenge notice, a hint with a plunder count, the spoils and a list of threeConcatOneItem rows.
 * The sections are stacked in one modal, and the larger ones are named blocks that can be
 * addressed as a whole. A single button at the bottom calls `act`, and its caption has its own
 * name, `action`.
 */
import threeConcatOneUI from '~/contests/goldRoad/threeConcatOneUI';
import { prefab } from '~/engine';
import { button, column, flow, label, list, modal, skin, sprite } from '~/ui/kit';
import { portrait, rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

/**
 * The name is limited to these three, so a mistyped one fails type checking.
 */
const line = (name: 'owner' | 'power' | 'legion') =>
  label<threeConcatOneUI>(name, '', { size: 22, w: 360, h: 32, fit: true });

/**
 * The inner flow height follows from the block around it: 178 less 8 of padding above and below
 * leaves 162. The `safe` message is pinned over the list area and starts hidden.
 */
export default prefab(
  threeConcatOneUI,
  modal(
    '',
    { title: 'title' },
    skin(
      'panelInset',
      { name: 'shipBlock', h: 178, pad: [8, 16] },
      flow(
        { h: 162, gap: 24, align: 'center' },
        column(
          { w: 158, align: 'center' },
          sprite('ship', '', { w: 147, h: 130 }),
          label('shipTitle', '', { size: 20, align: 'center' }),
        ),
        rewardStrip('pay', { size: 88, named: true, w: 290 }),
      ),
    ),
    skin(
      'card',
      { name: 'ownerBlock', dir: 'row', h: 130, pad: [12, 16], gap: 16, align: 'center' },
      portrait('head', { size: 96 }),
      column({ gap: 2 }, line('owner'), line('power'), line('legion')),
    ),
    column(
      { name: 'revengeBlock', h: 34, justify: 'center' },
      label('', '复仇成功可取回奖励并全服广播！', { size: 22, quality: 5, align: 'center' }),
    ),
    flow(
      { h: 32, gap: 24, self: 'center', align: 'center' },
      label('hint', '', { size: 22, quality: 5 }),
      label('plunders', '', { size: 20 }),
    ),
    rewardStrip('spoils', { size: 96, named: true, side: 'center' }),
    column(
      { name: 'ownBlock', h: 156 },
      list('list', 'module/goldLoad/threeConcatOneItem'),
      column(
        { name: 'safe', hidden: true, at: { left: 0, right: 0, top: 50 } },
        label('', Lang[101504], { size: 22, quality: 2, align: 'center' }),
      ),
    ),
    button('actionButton', '掠夺', 'act', { caption: 'action', self: 'center', w: 200 }),
  ),
);
