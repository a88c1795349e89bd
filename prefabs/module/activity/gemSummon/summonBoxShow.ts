import { prefab } from '~/engine';
import summonBoxShow from '~/ui/items/summonBoxShow';
import { button, modal, scroll } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';

export default prefab(
  summonBoxShow,
  modal(
    '奖励预览',
    { w: 540, h: 420, title: 'T_title', close: 'close' },
    scroll('', {}, rewardStrip('rewards', { size: 104, named: true, side: 'center', wraps: true, w: 484 })),
    button('', '确 定', 'close', { caption: 'T_sure', self: 'center', w: 200 }),
  ),
);
