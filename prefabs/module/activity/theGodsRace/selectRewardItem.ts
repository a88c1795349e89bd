/*
 * Builds one group in the reward choice list: a head line with caption, limit and chosen text,
 * above a list across of showRewardItem cells. Of the height of 150, padding, head and gap leave
 * 112 for that list.
 */
import { prefab } from '~/engine';
import SelectRewardItem from '~/events/race/SelectRewardItem';
import { flow, label, list, row, skin } from '~/ui/kit';

export default prefab(
  SelectRewardItem,
  skin(
    'card',
    { w: 608, h: 150, pad: [4, 12, 4, 12], gap: 2 },
    row(
      { h: 28, align: 'center' },
      flow(
        { grow: 1, h: 28, gap: 10, justify: 'start', align: 'center' },
        label('caption', '', { size: 22, quality: 5 }),
        label('most', '', { size: 20 }),
      ),
      label('chosen', '', { size: 20, w: 170, align: 'right', quality: 2 }),
    ),
    list('gifts', 'module/activity/theGodsRace/showRewardItem', { across: true }),
  ),
);
