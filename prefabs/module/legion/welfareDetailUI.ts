/*
 * Shows the guessing records in a dialog, with a tab strip that calls welfareInfoShow and a list
 * below it.
 */
import { prefab } from '~/engine';
import WelfareDetailUI from '~/legion/days/WelfareDetailUI';
import { column, list, modal } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import { tabStrip } from '~/ui/kit/TabStrip';

/**
 * The tab strip is given no captions here, unlike the tabs of legionRankUI.
 */
export default prefab(
  WelfareDetailUI,
  modal(
    '竞猜记录',
    { w: 640, h: 800, pad: [56, 16, 20, 16] },
    tabStrip('tabs', 'welfareInfoShow'),
    column(
      { grow: 1 },
      list('list', 'module/legion/welfareDetailItem'),
      nothing('empty', '这个福袋还没有人竞猜', { icon: 'sign/bag' }),
    ),
  ),
);
