/*
 * A window with a countdown, the gifts as shared goods rows and a note beneath. Its height is
 * fixed, so a long list has to scroll.
 */
import { prefab } from '~/engine';
import everydayGiftsUI from '~/events/packs/everydayGiftsUI';
import { label, list, modal } from '~/ui/kit';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';

export default prefab(
  everydayGiftsUI,
  modal(
    '每日礼包',
    { w: 632, h: 640, pad: [56, 12, 16, 12] },
    timeLine('time', Lang[100401], { centred: true }),
    list('list', 'cell/goodsRow'),
    label('', Lang[100403], { size: 18, align: 'center', color: 0xb9c4e4 }),
  ),
);
