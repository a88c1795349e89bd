/*
 * Lays out a competition page with a strip of days that calls choose, a description, a countdown,
 * the rank holders and the player's own rank at the bottom.
 */
import { subscribing } from '~/channels/MyRadio';
import { prefab } from '~/engine';
import newopenserCompetitionUI from '~/events/newServer/newopenserCompetitionUI';
import { column, label, page, skin } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import { rankHolders } from '~/ui/kit/RankHolders';
import { tabStrip } from '~/ui/kit/TabStrip';
import { timeLine } from '~/ui/kit/TimeLine';

/**
 * The holders and the notice for an ended contest share the growing column, which keeps the bottom
 * strip in its place whichever is shown.
 */
export default prefab(
  newopenserCompetitionUI,
  page(
    '开服竞技',
    {},
    tabStrip('days', 'choose'),
    label('desc', '', { size: 24, h: 34, align: 'center' }),
    timeLine('time', '剩余倒计时：', { centred: true }),
    column({ grow: 1 }, rankHolders('ranks'), nothing('empty', '开服竞技已经结束', { icon: 'sign/glory' })),
    skin(
      'cardLight',
      { name: 'mine', h: 60, dir: 'row', pad: [0, 20], align: 'center', justify: 'between' },
      label('myRank', '', { size: 22, w: 300, quality: 5 }),
      subscribing('radio'),
    ),
  ),
);
