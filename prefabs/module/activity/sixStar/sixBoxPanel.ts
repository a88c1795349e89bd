import { prefab } from '~/engine';
import SixBoxPanel from '~/events/pools/SixBoxPanel';
import { label, list, modal } from '~/ui/kit';
import Lang from '~/ui/Lang';

export default prefab(
  SixBoxPanel,
  modal(
    '充值领券',
    { w: 632, h: 820, pad: [56, 12, 16, 12] },
    label('', Lang[100564], { size: 20, align: 'center', quality: 5 }),
    list('list', 'cell/ladderRow'),
  ),
);
