import { prefab } from '~/engine';
import SelectRewardItem from '~/events/race/SelectRewardItem';
import { flow, label, list, row, skin } from '~/ui/kit';

export default prefab(
  SelectRewardItem,
  skin(
    'card',
    { w: 608, h: 166, pad: [8, 12, 10, 12], gap: 4 },
    row(
      { h: 30, align: 'center' },
      flow(
        { grow: 1, h: 30, gap: 10, justify: 'start', align: 'center' },
        label('caption', '', { size: 22, quality: 5 }),
        label('most', '', { size: 20 }),
      ),
      label('chosen', '', { size: 20, w: 170, align: 'right', quality: 2 }),
    ),
    list('gifts', 'module/activity/theGodsRace/showRewardItem', { across: true }),
  ),
);
