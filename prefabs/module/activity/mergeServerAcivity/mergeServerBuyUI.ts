/*
 * Builds the tab for packs limited across the server, with a heading above one list of goodsRow
 * cells.
 */
import { tabPage } from '~/events/hub/TabPage';
import MergeServerBuyUI from '~/events/merge/MergeServerBuyUI';
import { list } from '~/ui/kit';
import Lang from '~/words/Lang';

export default tabPage(
  MergeServerBuyUI,
  {
    title: '限量礼包',
    text: '全服限量，售完即止',
    picture: 'bg/mergeServerActivities/limit_bg',
    time: Lang[100507],
  },
  list('list', 'cell/goodsRow'),
);
